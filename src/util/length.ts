/** Converts a length of a design to a CSS length: 10 becomes "10rpx". */
export const px2rpx = (value?: number | string | false, scale = 1, fallback: number | string = 0) =>
  `${(Number(value ?? fallback) || 0) * scale}rpx`

/** The size of something that can't be without one, such as a text; `usual` if the operator has emptied the field. */
export const sizeInRpx = (size: number | string | undefined, usual: number, scale = 1) =>
  px2rpx(Number(size) || usual, scale)

/** Converts an rpx length to pixels on this screen. */
export const parsePx = (length: string | number) =>
  (Number.parseFloat(String(length)) * (document.querySelector('#app')?.clientWidth ?? window.innerWidth)) / 750
