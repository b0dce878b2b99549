import type { ListPage } from '@/api/endpoint'

/** One page of a list, in the form in which the back end sends it. */
export const pageOf = <Item>(items: Item[], page: string | undefined, size = 20): ListPage<Item> => {
  const start = (Number(page ?? 1) - 1) * size
  return { list: items.slice(start, start + size), total: items.length, page_size: size }
}
