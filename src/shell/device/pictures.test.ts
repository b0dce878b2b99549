// @vitest-environment jsdom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { choosePictures } from './photos'
import { download } from './pictures'

const camera = vi.hoisted(() => ({ chooseFromGallery: vi.fn() }))
vi.mock('@capacitor/camera', () => ({ Camera: camera }))

/** Pictures with "missing" in their address fail to load. */
class Picture {
  static loads = 0
  onload?: () => void
  onerror?: () => void
  set src(address: string) {
    Picture.loads++
    setTimeout(() => (address.includes('missing') ? this.onerror?.() : this.onload?.()))
  }
}

beforeEach(() => {
  Picture.loads = 0
  vi.stubGlobal('Image', Picture)
  vi.stubGlobal('fetch', (path: string) =>
    Promise.resolve({ blob: async () => new Blob(['picture'], { type: `image/${path}` }) }),
  )
  URL.createObjectURL = () => 'blob:capacitor://localhost/1'
})
afterEach(() => vi.unstubAllGlobals())

it('returns local addresses that tell the type of each picture, and no more than wanted', async () => {
  camera.chooseFromGallery.mockResolvedValue({ results: [{ webPath: 'jpeg' }, { webPath: 'png' }, { webPath: 'gif' }] })
  const pictures = await choosePictures({ count: 2, source: 'album' })
  expect(pictures).toEqual([
    { path: 'blob:capacitor://localhost/1#_doc/picture.jpg', size: 7 },
    { path: 'blob:capacitor://localhost/1#_doc/picture.png', size: 7 },
  ])
})

it('returns nothing when the shopper cancels, and rejects when the album is forbidden', async () => {
  camera.chooseFromGallery.mockRejectedValueOnce(new Error('User cancelled photos app'))
  expect(await choosePictures({ count: 1, source: 'album' })).toEqual([])
  camera.chooseFromGallery.mockRejectedValueOnce(new Error("Access wasn't provided"))
  await expect(choosePictures({ count: 1, source: 'album' })).rejects.toThrow('Access')
})

it('downloads a picture once, and again only after a failure', async () => {
  const answers = await Promise.all([download('/logo.png'), download('/logo.png')])
  expect(answers).toEqual([answers[0], { status: 200, path: '/logo.png' }])
  expect(Picture.loads).toBe(1)
  await expect(download('/missing.png')).rejects.toThrow()
  await expect(download('/missing.png')).rejects.toThrow()
  expect(Picture.loads).toBe(3)
})
