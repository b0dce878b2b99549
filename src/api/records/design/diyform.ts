import type { Id, Numeric } from '@/api/records/common'
import type { FormField } from '@/api/records/form'
import type { BoxStyle, Link } from './shared'

declare module './types' {
  interface DecorateKinds {
    /** A custom form to be filled in on the page. */
    diyform: {
      params: Link & {
        formid: Id
        btntext?: string
        /** What opens after the form was sent: 0 the page that says so, else the link. */
        event?: Numeric
        /** How often a member may send the form. */
        limitSubmit?: boolean
        /** This member has sent it as often as he may. */
        btnDisabled?: boolean | '1'
      }
      style: BoxStyle & { btncolor?: string }
      data: FormField[]
    }
  }
}
