import { generate } from 'lean-qr'
import { toSvgSource } from 'lean-qr/extras/svg'

/** The address of a picture with a QR code, which opens a page of the app. */
export const codeOf = (origin: string, page: string) => `${origin}/mall/code?page=${encodeURIComponent(page)}`

export const drawCode = (text: string) => toSvgSource(generate(text), { pad: 2, width: 320, height: 320 })
