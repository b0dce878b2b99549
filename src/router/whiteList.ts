import { closePage } from '@/routes/route'

/** Pages that open without any checks: the jump to a mini program and the page of a closed mall. */
const WHITE_BLANK = ['/pagesOthers/middle/wxapp', closePage]

export const whiteBlankRoute = ({ path }: { path: string }) => WHITE_BLANK.includes(path)
