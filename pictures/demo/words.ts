/*
 * Builds strings of absolutely placed HTML with inline styles for text over a picture. Both
 * functions choose a type size first, then fill one template.
 */
import type { Words } from './staging'
import type { Card } from './cards'
import { sans, serif } from './materials'

/** The words of a banner, as a page over its photograph. */
export const words = (
  { mark, title, line, button, ink, accent, onAccent = '#fff', serif: old }: Words,
  height: number,
) => {
  // Length counts UTF-16 units: a title of 4 gets 66px, 5 gets 57px, 6 or more 49px.
  const size = title.length > 5 ? 49 : title.length > 4 ? 57 : 66
  // Double quotes in the font list become single, since one would end the style attribute early.
  // An empty mark or button leaves no box behind.
  return `<div style="position:absolute;left:44px;top:0;height:${height}px;display:flex;flex-direction:column;justify-content:center;align-items:flex-start;color:${ink};font-family:${(old ? serif : sans).replaceAll('"', "'")}">
    ${mark ? `<div style="font-size:21px;font-weight:700;letter-spacing:2px;padding:3px 14px 5px;border-radius:20px;border:2px solid ${ink};margin-bottom:14px;opacity:.9">${mark}</div>` : ''}
    <div style="font-size:${size}px;line-height:1.15;font-weight:700;letter-spacing:1px;-webkit-text-stroke:${old ? 0 : 1.2}px ${ink}">${title}</div>
    <div style="font-size:26px;line-height:1.3;margin-top:8px;letter-spacing:1px;opacity:.94">${line}</div>
    ${button ? `<div style="margin-top:20px;font-size:23px;font-weight:700;letter-spacing:1px;padding:8px 26px 10px;border-radius:30px;background:${accent};color:${onAccent}">${button}</div>` : ''}
  </div>`
}

/** The words of a cube's cell. */
export const caption = ({ width, height, title, line, ink }: Card) => {
  const size = width > 700 ? 42 : width > 300 ? 34 : 30
  // A cell of 300 by 300 is taller than 200, so its words hang from the top; 600 by 400 is not
  // above its limit, so they are centred.
  const top = height > width / 1.5 ? 'top:20px' : 'top:50%;transform:translateY(-50%)'
  return `<div style="position:absolute;left:${width > 700 ? 44 : 22}px;${top};color:${ink};font-family:${sans.replaceAll('"', "'")}">
    <div style="font-size:${size}px;line-height:1.2;font-weight:700">${title}</div>
    <div style="font-size:${Math.round(size * 0.62)}px;line-height:1.4;margin-top:4px;opacity:.85">${line}</div>
  </div>`
}
