// @vitest-environment jsdom
import { expect, it, vi } from 'vitest'
import { cleanHtml } from './cleanHtml'

vi.mock('@/store/instance', () => ({
  store: { state: { setting: { shopStorage: { attachmentUrl: 'https://files.test/', attachmentSuffix: 'small' } } } },
}))

const clean = async (html: string) => {
  const box = document.createElement('div')
  box.append(await cleanHtml(html))
  return box.innerHTML
}

it.each([
  ['a script', '<p>好</p><script>steal()</script>', '<p>好</p>'],
  ['an event', '<b onclick="steal()">好</b>', '<b>好</b>'],
  ['a script behind a link', '<a href="javascript:steal()">好</a>', '<a>好</a>'],
  ['a page within the page', '<iframe src="https://a.test"></iframe>好', '好'],
  ['a style sheet', '<p>好</p><style>.page { display: none }</style>', '<p>好</p>'],
  ['a form', '<form action="https://a.test"><b>好</b></form>', '<b>好</b>'],
])('removes %s', async (_what, html, cleaned) => {
  expect(await clean(html)).toBe(cleaned)
})

it('keeps looks, tables, links and plain text', async () => {
  const html =
    '<p style="color: red;">5 &lt; 6</p><table border="1"><tbody><tr><td>好</td></tr></tbody></table>' +
    '<a href="/pagesGoods/detail/index?goods_id=1">好</a><a href="tel:110">好</a>'
  expect(await clean(html)).toBe(html)
})

it('finds pictures and videos where they are stored', async () => {
  expect(await clean('<img src="a.png"><video src="b.mp4"></video>')).toBe(
    '<img src="https://files.test/a.png?small" loading="lazy" alt="">' +
      '<video src="https://files.test/b.mp4" controls="" playsinline=""></video>',
  )
})
