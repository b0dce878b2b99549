import type { MediaPath } from '@/api/records/common'
import type { BoxStyle } from './shared'

declare module './types' {
  interface DecorateKinds {
    /** One video that plays in its place. */
    video: {
      params: {
        /** Empty: a picture stands in for the video. */
        videourl?: MediaPath | { type: 'local' | 'network'; path: MediaPath }
      }
      style: BoxStyle & {
        /** "0" 16:9, "1" 4:3, "2" 1:1. */
        ratio?: string
      }
    }
  }
}
