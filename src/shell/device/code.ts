/** A picture of the text as a code that phones read, sharp up to about 300 points. */
export const codePicture = async (text: string): Promise<string> => {
  const { generate } = await import('lean-qr')
  return generate(text).toDataURL({ scale: 20, pad: 2, on: [0, 0, 0], off: [255, 255, 255] })
}
