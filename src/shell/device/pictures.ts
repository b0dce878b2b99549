import { openSheet } from '../dialogs/layers'
import { facility } from './facility'
import { platformName } from './platform'

export interface Size {
  width: number
  height: number
}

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

export const fileName = (file: Blob) => `picture.${file.type.replace('image/', '').replace('jpeg', 'jpg')}`

/** Shows pictures on the whole screen, beginning with the one at `current`. */
export const previewPictures = (pictures: string[], current = 0) => {
  void openSheet(() => import('./PictureViewer.vue'), { pictures, current }, undefined)
}

export const pictureInfo = async (source: string): Promise<Size & { path: string }> => {
  const { naturalWidth, naturalHeight } = await loadPicture(source)
  return { width: naturalWidth, height: naturalHeight, path: source }
}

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
