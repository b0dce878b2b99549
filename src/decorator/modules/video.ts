import { ModuleMixin } from '../base/ModuleMixin'

interface VideoPlayer {
  /** Plays, or pauses what plays. */
  click(): void
  pause(): void
}

/** Lets one video of the app play at a time. */
class VideoModule extends ModuleMixin<'video'> {
  /** The one that was started last. */
  private latest?: VideoPlayer

  /** The shopper taps a video. */
  clickVideo(player: VideoPlayer) {
    if (this.latest !== player) this.latest?.pause()
    this.latest = player
    player.click()
  }
}

export const video = new VideoModule()
