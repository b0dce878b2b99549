import { leadsOn } from '@/router/open'

/** The element of an entry: without a link, it is neither a button to tap nor a stop for keyboards. */
export const linkTag = (link?: string) => (leadsOn(link) ? 'button' : 'div')
