import { createRenderer, nodeOps, patchProp, type App, type Component } from 'vue'

const toCss = (value: string) => value.replace(/(-?[\d.]+)rpx\b/g, 'calc($1 * var(--rpx))')

const convert = (style: unknown): unknown => {
  if (typeof style === 'string') return toCss(style)
  if (!style || typeof style !== 'object') return style
  return Object.fromEntries(
    Object.entries(style).map(([name, value]) => [name, typeof value === 'string' ? toCss(value) : value]),
  )
}

const renderer = createRenderer<Node, Element>({
  ...nodeOps,
  // Converts lengths in rpx, which browsers don't know. This is the only place that does so.
  patchProp: (element, key, previous, next, ...rest) =>
    key === 'style'
      ? patchProp(element, key, convert(previous), convert(next), ...rest)
      : patchProp(element, key, previous, next, ...rest),
})

export const createPhoneApp = (root: Component): App<Element> => renderer.createApp(root)
