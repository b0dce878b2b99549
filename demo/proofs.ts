import { refuse } from './refusal'

const smsCode = '123456'
const pictureCode = '2468'

const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="44" viewBox="0 0 120 44">
<rect width="120" height="44" fill="#f4f5f6"/>
<g fill="none" stroke="#c7ccd6"><path d="M0 30Q30 4 60 26T120 14"/><path d="M0 12Q36 40 70 16T120 34"/></g>
<g font-family="Georgia,serif" font-size="28" font-weight="700" text-anchor="middle">${[...pictureCode]
  .map((digit, place) => {
    const x = 21 + place * 26
    const colour = ['#c2452d', '#2b5c9e', '#2f7d4f', '#7a4a9c'][place]
    return `<text x="${x}" y="32" fill="${colour}" transform="rotate(${place % 2 ? 12 : -10} ${x} 24)">${digit}</text>`
  })
  .join('')}</g></svg>`

export const checkPictureCode = (code: string | undefined) => {
  if (code !== pictureCode) throw refuse(211206, '图形验证码错误')
}
export const checkSmsCode = (code: string | undefined) => {
  if (code !== smsCode) throw refuse(211207, '短信验证码错误或已过期')
}

/** The picture with the code that has to be typed before an SMS is sent. */
export const drawPictureCode = () =>
  new Response(picture, { headers: { 'content-type': 'image/svg+xml', 'cache-control': 'no-store' } })
