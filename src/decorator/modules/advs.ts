import type { DecorateComponent } from '@/api/records/design/types'
import { localStorage } from '@/shell'
import { advsState } from '@/store/decorate/states'
import { ModuleMixin } from '../base/ModuleMixin'
import { DataSetter } from '../DataSetter'

const closeTimeKey = 'advsCloseTime'

const isDue = ({ show_type, intervals }: DecorateComponent<'advs'>) =>
  Number(show_type) !== 1 || Date.now() - Number(localStorage.getItem(closeTimeKey)) > Number(intervals) * 60000

/** Seconds after which it closes by itself, which only a full-screen advert does; 0 for one that stays. */
const closingTime = ({ shudown_time, style }: DecorateComponent<'advs'>) =>
  style === 'default' ? Math.max(0, Number(shudown_time) || 0) : 0

/** The pop-up advert: decides once a run whether it shows, and closes it in time. */
class AdvsModule extends ModuleMixin<'advs'> {
  readonly data = advsState()
  private readonly dataSetter = new DataSetter('decorate/advsModule/updateState', this.data)
  private timer?: ReturnType<typeof setInterval>

  /** A page has come, with this advert or without one. */
  init(advert?: DecorateComponent<'advs'>) {
    // Without a picture there is nothing that a shopper could close.
    const isOn = Boolean(Number(advert?.is_open) && advert?.items?.length)
    if (this.data.show === null) this.setShow(Boolean(advert && isOn && isDue(advert)))
    else if (this.data.show && !isOn) this.setShow(false)
    else return
    if (this.data.show && advert) this.dataSetter.updateState({ leftTime: closingTime(advert) })
  }

  setShow(show: boolean | null) {
    clearInterval(this.timer)
    this.dataSetter.updateState({ show })
  }

  /** The shopper or the countdown closes the advert. */
  hideAdvs() {
    localStorage.setItem(closeTimeKey, String(Date.now()))
    this.setShow(false)
  }

  /** Only while the shopper sees it does its time run out. */
  countDown(isSeen: boolean) {
    clearInterval(this.timer)
    if (!isSeen || !this.data.leftTime) return
    this.timer = setInterval(() => {
      const leftTime = Math.max(0, this.data.leftTime - 1)
      this.dataSetter.updateState({ leftTime })
      if (!leftTime) this.hideAdvs()
    }, 1000)
  }
}

export const advs = new AdvsModule()
