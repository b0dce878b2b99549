import { ModuleMixin } from '../base/ModuleMixin'
import type { DecorateComponent } from '../types'

interface VideoPlayer {
  /** Plays, or pauses what plays. */
  click(): void
  pause(): void
}

/** A video block on screen. */
export interface VideoBlock {
  componentData: DecorateComponent<'video'>
  /** 0 not started, 1 playing, 2 paused. */
  playing: 0 | 1 | 2
  /** Nothing once the block has left the screen. */
  getPlayer(): VideoPlayer | undefined
}

/** Lets one video of the app play at a time. */
export class VideoModule extends ModuleMixin<'video'> {
  /** The videos that were started, by the key of their block. */
  private readonly cacheAllVideo = new Map<string, VideoBlock>()

  /** The shopper taps a video. */
  clickVideo(video: VideoBlock) {
    const { _comIndex_: tapped, params } = video.componentData
    if (!params.videourl) return
    for (const [key, other] of this.cacheAllVideo) {
      if (key === tapped) continue
      other.playing = 0
      const player = other.getPlayer()
      if (player) player.pause()
      else this.cacheAllVideo.delete(key)
    }
    this.cacheAllVideo.set(tapped, video)
    video.playing = 1
    video.getPlayer()?.click()
  }
}

export const video = new VideoModule()
