import type { ListReply } from '@/api/endpoint'
import type { Id } from '@/api/records/common'
import { refuse } from './refusal'

/** One page of a list, in the form in which the back end sends it. */
export const pageOf = <Item>(items: Item[], page: string | undefined, size = 20): ListReply<Item> => {
  const start = (Number(page ?? 1) - 1) * size
  return { list: items.slice(start, start + size), total: items.length, page_size: size }
}

/** The items that belong to a member; none for a guest. */
export const ownedBy = <Item extends { member_id: number }>(items: Item[], member?: { id: number }) =>
  items.filter(({ member_id }) => member_id === member?.id)

/** The item with this id. Refuses the call when there is none. */
export const findItem = <Item extends { id: Id }>(items: Item[], id: Id | undefined, missing = '内容不存在'): Item => {
  const item = items.find((candidate) => String(candidate.id) === String(id))
  if (!item) throw refuse(404, missing)
  return item
}

/**
 * The same among the member's own items. Another member's item is refused like a missing one, so that nobody learns
 * that it exists.
 */
export const findOwnItem = <Item extends { id: Id; member_id: number }>(
  items: Item[],
  member: { id: number },
  id: Id | undefined,
  missing?: string,
) => findItem(ownedBy(items, member), id, missing)

const given = new WeakMap<object, number>()

/** An id that no item of the list has, or had before it was removed. */
export const nextId = (items: { id: Id }[]) => {
  const id = Math.max(given.get(items) ?? 0, ...items.map((item) => Number(item.id))) + 1
  given.set(items, id)
  return id
}

/** Removes an item from its list. Returns the empty reply of most deletions. */
export const remove = <Item>(items: Item[], item: Item) => {
  items.splice(items.indexOf(item), 1)
  return {}
}

/** The nodes of a tree as a flat list, each before its children. */
export const flatten = <Node extends { children: Node[] }>(nodes: Node[]): Node[] =>
  nodes.flatMap((node) => [node, ...flatten(node.children)])
