import type { Page } from '@playwright/test'
import { expect, test } from './phone'

interface Case {
  what: string
  /** The call that the mall carries out although its reply is lost. */
  call: string
  open: string
  act: (page: Page) => Promise<unknown>
  /** The text that tells the shopper of the success. */
  told: string
}

const confirm = (page: Page) => page.getByRole('dialog').getByRole('button', { name: '确定' }).click()

const cases: Case[] = [
  {
    what: 'a receipt is confirmed, and brings its reward',
    call: '/order/op/finish',
    open: '/pagesOrder/detail?order_id=1010',
    async act(page) {
      await page.getByRole('button', { name: '确认收货' }).click()
      await confirm(page)
    },
    told: '购物奖励',
  },
  {
    what: 'goods lie in the cart',
    call: '/goods/cart/change-total',
    open: '/pagesGoods/detail/index?goods_id=1021',
    act: (page) => page.getByText('加入购物车').click(),
    told: '成功添加购物车',
  },
  {
    what: 'a coupon is received',
    call: '/member/coupon/get-coupon',
    open: '/pagesMember/coupon/detail/index?id=5',
    act: (page) => page.getByRole('button', { name: '立即领取' }).click(),
    told: '领取成功',
  },
  {
    what: 'a new address is saved',
    call: '/member/address/create',
    open: '/pagesMember/address/index',
    async act(page) {
      await page.getByLabel('智能填写').fill('林小满 13800000005 浙江省杭州市西湖区文三路478号')
      await page.getByText('提交').click()
      await page.locator('.long-btn').click()
    },
    told: '保存成功',
  },
  {
    what: 'an address is edited',
    call: '/member/address/save',
    open: '/pagesMember/address/index?id=1',
    async act(page) {
      await page.getByPlaceholder('请输入姓名').fill('林大满')
      await page.locator('.long-btn').click()
    },
    told: '保存成功',
  },
  {
    what: 'the member has a new nickname',
    call: '/member/index/change-user-info',
    open: '/pagesMember/memberInfo/changeNickname',
    async act(page) {
      await page.getByLabel('昵称').fill('大满')
      await page.locator('.long-btn').click()
    },
    told: '修改成功',
  },
  {
    what: 'the account for payouts is saved',
    call: '/member/index/set-withdrawal-info',
    open: '/pagesMember/memberInfo/collectionInfo',
    async act(page) {
      await page.getByLabel('姓名').fill('林大满')
      await page.locator('.long-btn').click()
    },
    told: '保存成功',
  },
  {
    what: 'a form that may be sent once is sent',
    call: '/apps/diyform/page/submit',
    open: '/pagesCustom/index/index?pageId=9',
    async act(page) {
      const form = page.locator('.diyform').nth(1)
      await form.getByPlaceholder('请输入您的称呼').fill('李雷')
      await form.getByPlaceholder('请输入手机号').fill('13800000005')
      await form.getByRole('radio').first().click()
      await form.getByRole('button', { name: '提交' }).click()
    },
    told: '提交成功',
  },
  {
    what: 'the password is the new one',
    call: '/member/index/change-password',
    open: '/pagesMember/password/index?type=1',
    async act(page) {
      const passwords = { 原密码: 'mall2026', 新密码: 'mall2027', 确认密码: 'mall2027' }
      for (const [label, password] of Object.entries(passwords)) await page.getByLabel(label).fill(password)
      await page.locator('.long-btn').click()
    },
    told: '修改成功',
  },
  {
    what: 'an account is closed',
    call: '/member/account/remove-account',
    open: '/pagesMember/setting/closeAccount/index',
    async act(page) {
      await page.getByText('我已阅读并知晓注销账号一切后果。').click()
      await page.locator('.long-btn').click()
      await page.getByText('确认注销').click()
      await page.getByPlaceholder('请输入登录密码').fill('mall2026')
      // The dialog before has the same button, and takes a moment to close.
      await expect(page.getByText('确认注销')).toHaveCount(1)
      await page.getByText('确认注销').click()
    },
    told: '注销成功',
  },
]

for (const { what, call, open, act, told } of cases) {
  test(`${what} although the reply is lost`, async ({ phone, page }) => {
    await phone.openAs('13800000001', open)
    await phone.order({ path: call, lost: true })
    await act(page)
    await expect(page.getByText(told).first()).toBeVisible()
    const [first, ...later] = (await phone.calls(call)).map(({ data }) => data)
    expect(later).not.toContainEqual(first)
  })
}
