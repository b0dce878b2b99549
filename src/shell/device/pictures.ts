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
  // A canvas with another host's picture can't be read, so the file is fetched first. Past the cache, because a copy
  // that was loaded for a page may lack the CORS headers.
  const address = URL.createObjectURL(await (await fetch(source, { cache: 'reload' })).blob())
  return decode(address).finally(() => URL.revokeObjectURL(address))
}

/** Milliseconds to wait for a picture at most. */
const patience = 2000

/**
 * For content that is useless without its picture. Waits until the picture is loaded, has failed or takes too long;
 * returns whether it is loaded.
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

/** Shows pictures full-screen, starting with the one at index `current`. */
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

/** Saves a picture to the phone's album or, in a browser, to the downloads. Rejects if that fails. */
export const savePicture = async (path: string): Promise<void> => {
  const answer = await fetch(path)
  if (!answer.ok) throw new Error(`The picture can't be read: ${path}`)
  await putIntoAlbum(await answer.blob())
}

const downloads = new Map<string, Promise<{ status: number; path: string }>>()

/** Loads a picture in advance. `path` is still its address, as the browser's own cache keeps the file. */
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
