/** Returns a picture with a QR code of the text, sharp up to a width of about 300 pixels. */
export const codePicture = async (text: string): Promise<string> => {
  const { generate } = await import('lean-qr')
  return generate(text).toDataURL({ scale: 20, pad: 2, on: [0, 0, 0], off: [255, 255, 255] })
}
