/** Converts a length of a design to a CSS length: 10 becomes "10rpx". */
export const px2rpx = (value?: number | string | false, scale = 1, fallback: number | string = 0) =>
  `${(Number(value ?? fallback) || 0) * scale}rpx`

/** Converts an rpx length to pixels on this screen. */
export const parsePx = (length: string | number) =>
  (Number.parseFloat(String(length)) * (document.querySelector('#app')?.clientWidth ?? window.innerWidth)) / 750
