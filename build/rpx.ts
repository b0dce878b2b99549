import type { Plugin } from 'postcss'

/** Translates rpx, of which the screen is 750 wide, into CSS. The app's renderer does the same for inline styles. */
const length = (value: string) => value.replace(/(-?[\d.]+)rpx\b/g, 'calc($1 * var(--rpx))')

export const rpxStyles: Plugin = {
  postcssPlugin: 'rpx',
  Declaration(declaration) {
    if (declaration.value.includes('rpx')) declaration.value = length(declaration.value)
  },
}
