import { fileName, loadPicture, type Size } from './pictures'

export interface PickedPicture {
  path: string
  /** Bytes. */
  size: number
}

/** Pixels of a sent picture's shorter edge. The longer one is not limited, so that long screenshots stay readable. */
const shorterEdge = 1080
/** Smaller files, in bytes, are sent as they are. */
const lightWeight = 400 * 1024

/**
 * Returns an address for a local file. "_doc/" marks it as local, whatever scheme the browser uses, and the name at its
 * end tells the type of the picture.
 */
export const addressOf = (file: Blob) => `${URL.createObjectURL(file)}#_doc/${fileName(file)}`

export const fileOf = (canvas: HTMLCanvasElement, type: string) =>
  new Promise<Blob>((resolve, reject) => {
    const done = (file: Blob | null) => (file ? resolve(file) : reject(new Error('The picture could not be drawn')))
    canvas.toBlob(done, type, 0.82)
  })

const draw = (picture: HTMLImageElement, { width, height }: Size, type: string) => {
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width, height })
  const context = canvas.getContext('2d')
  if (type === 'image/jpeg' && context) {
    context.fillStyle = '#fff'
    context.fillRect(0, 0, width, height)
  }
  context?.drawImage(picture, 0, 0, width, height)
  return fileOf(canvas, type)
}

/**
 * Shrinks a photo, as phones take larger ones than the back end accepts. GIFs stay as they are, or they would not move.
 */
const compress = async (file: Blob) => {
  if (file.size <= lightWeight || file.type === 'image/gif') return file
  const address = URL.createObjectURL(file)
  try {
    const picture = await loadPicture(address)
    const scale = Math.min(1, shorterEdge / Math.min(picture.naturalWidth, picture.naturalHeight))
    const size = { width: Math.round(picture.naturalWidth * scale), height: Math.round(picture.naturalHeight * scale) }
    const smaller = await draw(picture, size, 'image/jpeg')
    return smaller.size < file.size ? smaller : file
  } catch {
    return file
  } finally {
    URL.revokeObjectURL(address)
  }
}

/** Returns a chosen picture as a local file that is small enough to be sent. */
export const prepare = async (picture: Blob): Promise<PickedPicture> => {
  const file = await compress(picture)
  return { path: addressOf(file), size: file.size }
}

/** Draws a picture in the given size and returns the address of the new local file. */
export const drawPicture = async (source: string, size: Size): Promise<string> =>
  addressOf(await draw(await loadPicture(source, true), size, 'image/png'))
