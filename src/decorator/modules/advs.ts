import type { DecorateComponent } from '@/api/records/design/types'
import { localStorage } from '@/shell'
import { advsState } from '@/store/decorate/states'
import { ModuleMixin } from '../base/ModuleMixin'
import { DataSetter } from '../DataSetter'

const closeTimeKey = 'advsCloseTime'

const isDue = ({ show_type, intervals }: DecorateComponent<'advs'>) =>
  Number(show_type) !== 1 || Date.now() - Number(localStorage.getItem(closeTimeKey)) > Number(intervals) * 60000

/** Seconds until the advert closes by itself. 0 means never; only a full-screen advert closes by itself. */
const closingTime = ({ shudown_time, style }: DecorateComponent<'advs'>) =>
  style === 'default' ? Math.max(0, Number(shudown_time) || 0) : 0

/** The pop-up advert. Decides once for each start of the app whether it shows, and closes it when its time is up. */
class AdvsModule extends ModuleMixin<'advs'> {
  readonly data = advsState()
  private readonly dataSetter = new DataSetter('decorate/advsModule/updateState', this.data)
  private timer?: ReturnType<typeof setInterval>

  /** Called for each design that is shown, with its advert if it has one. */
  init(advert?: DecorateComponent<'advs'>) {
    // Without pictures the advert would be an empty layer that a shopper can't see to close.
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

  /** Closes the advert for the shopper or the countdown, and notes the time for its next appearance. */
  hideAdvs() {
    localStorage.setItem(closeTimeKey, String(Date.now()))
    this.setShow(false)
  }

  /** Starts or stops the countdown, which runs only while the shopper sees the advert. */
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
