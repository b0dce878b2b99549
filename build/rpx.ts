import type { Plugin } from 'postcss'

/** A length in rpx (750 to the width of the screen) as the browser understands it; the app's renderer does the same for inline styles. */
const length = (value: string) => value.replace(/(-?[\d.]+)rpx\b/g, 'calc($1 * var(--rpx))')

export const rpxStyles: Plugin = {
  postcssPlugin: 'rpx',
  Declaration(declaration) {
    if (declaration.value.includes('rpx')) declaration.value = length(declaration.value)
  },
}
