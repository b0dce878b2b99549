import { pagePaths } from '@/shell'

/** The text of a button that calls `$Router.back()`, which leads home if no other page is open. */
export const wayBack = () => (pagePaths().length > 1 ? '返回' : '去首页')
