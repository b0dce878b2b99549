import { ModuleMixin } from '../base/ModuleMixin'

interface VideoPlayer {
  /** Starts the video, or pauses it if it is playing. */
  click(): void
  pause(): void
}

/** Lets only one video play at a time. */
class VideoModule extends ModuleMixin<'video'> {
  private latest?: VideoPlayer

  /** Called when the shopper taps a video. */
  clickVideo(player: VideoPlayer) {
    if (this.latest !== player) this.latest?.pause()
    this.latest = player
    player.click()
  }
}

export const video = new VideoModule()
