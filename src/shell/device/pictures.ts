import { hideLoading, showActionSheet, showLoading } from '../dialogs'
import { openSheet } from '../dialogs/layers'
import { facility } from './facility'
import { platformName } from './platform'

interface Size {
  width: number
  height: number
}

export interface PickedPicture {
  path: string
  /** Bytes. */
  size: number
}

/** Shorter edge of a picture that the app sends (a long screenshot stays readable), and the weight that needs no less. */
const shorterEdge = 1080
const lightWeight = 400 * 1024

const decode = (source: string) =>
  new Promise<HTMLImageElement>((resolve, reject) => {
    const picture = new Image()
    picture.onload = () => resolve(picture)
    picture.onerror = () => reject(new Error(`The picture can't be read: ${source}`))
    picture.src = source
  })

const isElsewhere = (source: string) => source.startsWith('http') && new URL(source).origin !== location.origin

export const loadPicture = async (source: string, forCanvas = false) => {
  if (!forCanvas || !isElsewhere(source)) return decode(source)
  // Another host's picture would lock the canvas. What the browser has kept of it for a page may lack the host's consent.
  const address = URL.createObjectURL(await (await fetch(source, { cache: 'reload' })).blob())
  return decode(address).finally(() => URL.revokeObjectURL(address))
}

/** Milliseconds for which something waits for its picture. */
const patience = 2000

/**
 * Ends when the picture can show at once, cannot be had, or takes too long: what is nothing without it opens then. Tells
 * whether it can.
 */
export const pictureReady = async (source: string): Promise<boolean> => {
  if (!source) return false
  const late = new Promise<false>((resolve) => setTimeout(resolve, patience, false))
  const loaded = loadPicture(source).then(
    () => true,
    () => false,
  )
  return Promise.race([loaded, late])
}

const fileName = (file: Blob) => `picture.${file.type.replace('image/', '').replace('jpeg', 'jpg')}`

/** The ending tells the kind of picture; by "_doc/" the app knows a local file, whatever the web view's own scheme is. */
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

/** A photo of today's phones is far heavier than the mall accepts. An animation would stand still: it stays as it is. */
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

const sources = ['camera', 'album'] as const
type Source = (typeof sources)[number]

const pick = async (source: Source, count: number) => {
  const { Camera } = await import('@capacitor/camera')
  if (source === 'camera') return [await Camera.takePhoto({ webUseInput: true })]
  const { results } = await Camera.chooseFromGallery({ allowMultipleSelection: count > 1, limit: count })
  return results.slice(0, count)
}

/** Pictures from the camera or the album, made light enough to be sent; none when the shopper cancels. */
export const choosePictures = async (options: { count: number; source?: Source }): Promise<PickedPicture[]> => {
  const source = options.source ?? sources[await showActionSheet(['拍照', '从相册选择'])]
  if (!source) return []
  try {
    const picked = await pick(source, options.count)
    showLoading()
    return await Promise.all(
      picked.map(async ({ webPath = '' }) => {
        const file = await compress(await (await fetch(webPath)).blob())
        return { path: addressOf(file), size: file.size }
      }),
    )
  } catch (error) {
    if (error instanceof Error && /cancel/i.test(error.message)) return []
    throw error
  } finally {
    hideLoading()
  }
}

/** Shows pictures on the whole screen, beginning with the one at `current`. */
export const previewPictures = (pictures: string[], current = 0) => {
  void openSheet(() => import('./PictureViewer.vue'), { pictures, current }, undefined)
}

export const pictureInfo = async (source: string): Promise<Size & { path: string }> => {
  const { naturalWidth, naturalHeight } = await loadPicture(source)
  return { width: naturalWidth, height: naturalHeight, path: source }
}

/** Draws a picture in the given size into a local file and gives its path. */
export const drawPicture = async (source: string, size: Size): Promise<string> =>
  addressOf(await draw(await loadPicture(source, true), size, 'image/png'))

const putIntoAlbum = facility(
  async (content: Blob): Promise<void> => {
    const file = new File([content], fileName(content), { type: content.type })
    // iOS keeps downloads away from the album; its share sheet reaches it.
    if (platformName() === 'ios' && navigator.canShare?.({ files: [file] })) return navigator.share({ files: [file] })
    const link = document.createElement('a')
    link.href = URL.createObjectURL(file)
    link.download = file.name
    link.click()
    setTimeout(() => URL.revokeObjectURL(link.href), 60000)
  },
  (phone) => phone.savePicture,
)

/** Puts a picture into the phone's album; a browser puts it among its downloads. Rejects when it could not be saved. */
export const savePicture = async (path: string): Promise<void> => {
  const answer = await fetch(path)
  if (!answer.ok) throw new Error(`The picture can't be read: ${path}`)
  await putIntoAlbum(await answer.blob())
}

const downloads = new Map<string, Promise<{ status: number; path: string }>>()

/** Fetches a picture ahead. It then lies in the web view's own cache, so its address stays its path, after a reload too. */
export const download = (url: string): Promise<{ status: number; path: string }> => {
  const known = downloads.get(url)
  if (known) return known
  const running = loadPicture(url).then(
    () => ({ status: 200, path: url }),
    (error) => {
      downloads.delete(url)
      throw error
    },
  )
  downloads.set(url, running)
  return running
}
