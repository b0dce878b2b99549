/** A length in pixels of a design as the app writes it: 10 gives "10rpx". */
export const px2rpx = (value?: number | string | false, scale = 1, fallback: number | string = 0) =>
  `${(Number(value ?? fallback) || 0) * scale}rpx`

/** An rpx length in pixels of this screen. */
export const parsePx = (length: string | number) =>
  (Number.parseFloat(String(length)) * (document.querySelector('#app')?.clientWidth ?? window.innerWidth)) / 750
