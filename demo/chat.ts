import { Hono } from 'hono'
import { html } from 'hono/html'

/** The shop's customer service, as a site of its own. */
export const chat = new Hono().get('/h5', (context) => {
  const name = context.req.query('nickname') || '您'
  return context.html(
    html`<!doctype html>
      <html lang="zh-CN">
        <meta name="viewport" content="width=device-width" />
        <title>在线客服</title>
        <style>
          body {
            margin: 0;
            padding: 16px;
            background: #f5f6f8;
            font: 15px/1.6 sans-serif;
          }
          p {
            width: fit-content;
            max-width: 80%;
            margin: 0 0 12px;
            padding: 10px 14px;
            border-radius: 4px 16px 16px;
            background: #fff;
          }
        </style>
        <p>${name}好，我是客服小特，很高兴为您服务。</p>
        <p>请问有什么可以帮您？</p>
      </html>`,
  )
})
