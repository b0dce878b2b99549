import { nextTick } from 'vue'
import { topPage } from '@/shell'

/** The pages below stay in the document, so only the page on screen is searched, once it shows its latest data. */
const find = async (selector: string) => {
  await nextTick()
  const page: ParentNode = topPage()?.scroller ?? document
  return [...page.querySelectorAll(selector)].map((element) => element.getBoundingClientRect())
}

/** Where an element of the page stands; with `all`, every element that matches. */
export function getRect(selector: string): Promise<DOMRect | undefined>
export function getRect(selector: string, all: true): Promise<DOMRect[]>
export async function getRect(selector: string, all = false): Promise<DOMRect | DOMRect[] | undefined> {
  const found = await find(selector)
  return all ? found : found[0]
}

export const querySize = async (selector: string) => {
  if (!selector) throw '请选择元素id'
  return getRect(selector)
}
