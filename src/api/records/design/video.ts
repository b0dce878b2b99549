import type { MediaPath } from '@/api/records/common'
import type { BoxStyle } from './shared'

declare module './types' {
  interface DecorateKinds {
    /** A single video, played within the page. */
    video: {
      params: {
        /** If empty, a picture is shown in place of the video. */
        videourl?: MediaPath | { type: 'local' | 'network'; path: MediaPath }
      }
      style: BoxStyle & {
        /** "0" 16:9, "1" 4:3, "2" 1:1. */
        ratio?: string
      }
    }
  }
}
