import { closePage } from '@/routes/route'

/** Pages that pass every step of a navigation untouched: the mini-program jump and the closed mall. */
const WHITE_BLANK = ['/pagesOthers/middle/wxapp', closePage]

export const whiteBlankRoute = ({ path }: { path: string }) => WHITE_BLANK.includes(path)
