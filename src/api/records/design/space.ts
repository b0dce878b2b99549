import type { Numeric } from '@/api/records/common'

declare module './types' {
  interface DecorateKinds {
    /** A horizontal rule. */
    line: {
      style: { height: Numeric; padding: Numeric; linestyle: 'solid' | 'dashed' | 'dotted'; bordercolor: string }
    }
    /** Empty space. */
    blank: {
      params?: object
      style: { height: Numeric; background?: string }
    }
  }
}
