import { commissionDesign } from '@/decorator/designs/commission'
import { customPage } from '../page'

const { content } = commissionDesign().page!

/** The blocks of the distribution centre, without figures. */
export const distribution = customPage(27, '分销中心', Object.values(content ?? {}))
