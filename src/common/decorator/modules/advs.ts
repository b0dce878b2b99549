import { localStorage } from '@/shell'
import { advsState } from '@/store/decorate/states'
import { ModuleMixin } from '../base/ModuleMixin'
import { DataSetter } from '../DataSetter'
import type { DecorateComponent } from '../types'

const closeTimeKey = 'advsCloseTime'

const isDue = ({ show_type, intervals }: DecorateComponent<'advs'>) =>
  Number(show_type) !== 1 || Date.now() - Number(localStorage.getItem(closeTimeKey)) > Number(intervals) * 60000

/** The pop-up advert: decides once a run whether it shows, and closes it in time. */
export class AdvsModule extends ModuleMixin<'advs'> {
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
    if (this.data.show && advert) this.countDown(advert)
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

  /** A full-screen advert may close by itself. */
  private countDown({ shudown_time, style }: DecorateComponent<'advs'>) {
    const seconds = Number(shudown_time)
    this.dataSetter.updateState({ leftTime: seconds })
    if (!(seconds > 0) || style !== 'default') return
    const end = Date.now() + seconds * 1000
    this.timer = setInterval(() => {
      const leftTime = Math.max(0, Math.round((end - Date.now()) / 1000))
      this.dataSetter.updateState({ leftTime })
      if (!leftTime) this.hideAdvs()
    }, 1000)
  }
}

export const advs = new AdvsModule()
