import { hideLoading, showActionSheet, showLoading } from '../dialogs'
import { facility } from './facility'
import type { PickedPicture } from './photos'
import type { PictureSource } from './types'

const sources: PictureSource[] = ['camera', 'album']

/** Milliseconds that a phone may need to open its album or camera. */
const openingTime = 1000

/** Asks for picture files; returns none if the shopper cancels. */
const pick = facility(
  // Safari only opens this during a tap, so nothing may be loaded before.
  (source: PictureSource, count: number) =>
    new Promise<Blob[]>((resolve) => {
      const field = document.createElement('input')
      Object.assign(field, { type: 'file', accept: 'image/*', multiple: count > 1, hidden: true })
      if (source === 'camera') field.setAttribute('capture', 'environment')
      const end = () => {
        document.removeEventListener('pointerdown', end, true)
        field.remove()
        resolve([...(field.files ?? [])])
      }
      field.addEventListener('change', end)
      field.addEventListener('cancel', end)
      document.body.append(field)
      field.click()
      // Safari below 16.4 and Chromium below 113 don't tell when the shopper cancels, but he goes on with a tap. One that
      // comes at once belongs to a double tap.
      setTimeout(() => field.isConnected && document.addEventListener('pointerdown', end, true), openingTime)
    }),
  (phone) => phone.pickPictures,
)

/**
 * Takes pictures from the camera or the album, small enough to be sent. Returns an empty list if the shopper cancels.
 */
export const choosePictures = async (options: { count: number; source?: PictureSource }): Promise<PickedPicture[]> => {
  const source = options.source ?? sources[await showActionSheet(['拍照', '从相册选择'])]
  const files = source ? (await pick(source, options.count)).slice(0, options.count) : []
  if (!files.length) return []
  showLoading()
  try {
    const { prepare } = await import('./photos')
    return await Promise.all(files.map(prepare))
  } finally {
    hideLoading()
  }
}
