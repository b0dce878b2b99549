import { Hono } from 'hono'
import { html, raw } from 'hono/html'

/** The answers of the customer service. The pattern finds the questions that an answer is for. */
const answers: [about: RegExp, answer: string][] = [
  [/退|换|售后/, '签收后7天内都可以申请：打开「我的—全部订单」，进入订单后点“申请售后”，商家通常当天处理。'],
  [/发货|快递|物流|多久|到货/, '付款后48小时内发货，杭州市内当天送达。打开订单点“查看物流”，就能看到包裹到哪里了。'],
  [
    /优惠|券|满减|便宜|折/,
    '优惠券可以在「我的—优惠券」领取，下单时会自动选用最划算的一张；满减活动也会在购物车里提示。',
  ],
  [/发票/, '提交订单前点“发票信息”填写抬头，电子发票会在确认收货后发到您的邮箱。'],
  [/自提|门店|地址|营业/, '各门店每天9:00至21:00营业，下单时选择“到店自提”，带上提货码就可以取货。'],
  [/积分|会员|等级/, '每消费1元积1分，积分可以在积分商城兑换，也可以在下单时抵扣。'],
  [/付款|支付|余额|礼品卡/, '支持微信、支付宝、余额和礼品卡支付。如果付款后订单还没有更新，请稍等一分钟再看。'],
  [/谢|好的|没有了/, '不客气，祝您购物愉快！'],
  [/你好|您好|在吗|hi|hello/i, '您好，我在的，请讲。'],
]

const answerTo = (question: string) =>
  answers.find(([about]) => about.test(question))?.[1] ??
  '这个问题我需要核实一下，稍后会有同事联系您。您也可以拨打客服电话400-820-2026。'

const questions = ['什么时候发货？', '怎么退换货？', '有什么优惠？', '可以开发票吗？']

const style = `
body { display: flex; flex-direction: column; height: 100dvh; margin: 0; background: #f5f6f8; color: #1f2329; font: 15px/1.6 sans-serif }
main { flex: 1; overflow-y: auto; padding: 16px }
p { width: fit-content; max-width: 80%; box-sizing: border-box; margin: 0 0 12px; padding: 10px 14px; border-radius: 4px 16px 16px; background: #fff; overflow-wrap: anywhere }
p.own { margin-left: auto; border-radius: 16px 4px 16px 16px; background: #d5e8ff }
nav { display: flex; gap: 8px; overflow-x: auto; padding: 8px 16px }
nav button { flex: none; padding: 6px 12px; border: 1px solid #d8dbe0; border-radius: 16px; background: #fff; color: #5c626b; font: inherit; font-size: 13px }
form { display: flex; gap: 8px; padding: 8px 16px 12px; background: #fff }
input { flex: 1; min-width: 0; padding: 8px 14px; border: 0; border-radius: 20px; background: #f5f6f8; font: inherit; font-size: 16px }
form button { padding: 0 18px; border: 0; border-radius: 20px; background: #2b6de0; color: #fff; font: inherit }`

const script = `
const [talk, form, field] = ['main', 'form', 'input'].map((name) => document.querySelector(name))
const say = (text, look) => {
  const line = talk.appendChild(document.createElement('p'))
  line.className = look
  line.textContent = text
  line.scrollIntoView({ behavior: 'smooth' })
}
const ask = async (text) => {
  say(text, 'own')
  const answer = await fetch('answer?question=' + encodeURIComponent(text)).then((reply) => reply.text(), () => '网络不太顺畅，请再发一次。')
  setTimeout(say, 600, answer, '')
}
form.addEventListener('submit', (event) => {
  event.preventDefault()
  const text = field.value.trim()
  field.value = ''
  if (text) ask(text)
})
document.querySelector('nav').addEventListener('click', ({ target }) => target.matches('button') && ask(target.textContent))`

/** The chat with the shop's customer service: a site of its own, which the app shows in a frame. */
export const chat = new Hono()
  .get('/answer', (context) => context.text(answerTo(context.req.query('question') ?? '')))
  .get('/h5', (context) => {
    const name = context.req.query('nickname') || '您'
    return context.html(
      html`<!doctype html>
        <html lang="zh-CN">
          <meta name="viewport" content="width=device-width" />
          <title>在线客服</title>
          <style>
            ${raw(style)}
          </style>
          <main aria-live="polite">
            <p>${name}好，我是客服小特，很高兴为您服务。</p>
            <p>请问有什么可以帮您？</p>
          </main>
          <nav>${questions.map((question) => html`<button type="button">${question}</button>`)}</nav>
          <form>
            <input aria-label="消息" placeholder="请输入您的问题" autocomplete="off" maxlength="200" />
            <button>发送</button>
          </form>
          <script>
            ${raw(script)}
          </script>
        </html>`,
    )
  })
