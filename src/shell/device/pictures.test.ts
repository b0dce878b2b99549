// @vitest-environment jsdom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { choosePictures } from './choose'
import { download } from './pictures'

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
  URL.createObjectURL = () => 'blob:capacitor://localhost/1'
})
afterEach(() => vi.unstubAllGlobals())

const field = () => document.querySelector<HTMLInputElement>('input[type=file]')!
const pickFiles = (...types: string[]) => {
  const files = types.map((type) => new File(['picture'], 'IMG_1', { type: `image/${type}` }))
  Object.defineProperty(field(), 'files', { value: files })
  field().dispatchEvent(new Event('change'))
}

it('asks for pictures during the tap, and returns local addresses that tell their types', async () => {
  const opened = vi.spyOn(HTMLInputElement.prototype, 'click')
  const pictures = choosePictures({ count: 2, source: 'album' })
  expect(opened).toHaveBeenCalledOnce()
  pickFiles('jpeg', 'png', 'gif')
  expect(await pictures).toEqual([
    { path: 'blob:capacitor://localhost/1#_doc/picture.jpg', size: 7 },
    { path: 'blob:capacitor://localhost/1#_doc/picture.png', size: 7 },
  ])
})

const tap = () => document.body.dispatchEvent(new Event('pointerdown', { bubbles: true }))

it('returns no pictures when the shopper cancels, also if the browser does not tell', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  for (const sign of [() => field().dispatchEvent(new Event('cancel')), tap]) {
    const pictures = choosePictures({ count: 1, source: 'album' })
    vi.runAllTimers()
    sign()
    expect(await pictures).toEqual([])
    expect(field()).toBeNull()
  }
  vi.useRealTimers()
})

it('takes the second tap of a double tap for no cancel', async () => {
  const pictures = choosePictures({ count: 1, source: 'album' })
  tap()
  pickFiles('png')
  expect(await pictures).toHaveLength(1)
})

it('downloads a picture once, and again only after a failure', async () => {
  const answers = await Promise.all([download('/logo.png'), download('/logo.png')])
  expect(answers).toEqual([answers[0], { status: 200, path: '/logo.png' }])
  expect(Picture.loads).toBe(1)
  await expect(download('/missing.png')).rejects.toThrow()
  await expect(download('/missing.png')).rejects.toThrow()
  expect(Picture.loads).toBe(3)
})
