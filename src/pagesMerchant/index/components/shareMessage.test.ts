// @vitest-environment jsdom
import { expect, it } from 'vitest'
import type { MerchantRecord } from '@/api/records/merchant'
import { store } from '@/store'
import { chatShareOf } from './shareMessage'

const merchant = { id: 8, name: '山雀鞋包铺', logo: 'https://mall/logo.png' } as MerchantRecord
const own = {
  title_type: '2',
  title: '来逛逛',
  logo_type: '1',
  logo: 'https://mall/own.png',
  share_description_type: '2',
  share_description: '一双好鞋',
}

it('links to the shop, with the shopper as inviter', () => {
  store.commit('login/setUserInfo', { id: 5 })
  expect(chatShareOf(merchant)).toEqual({
    title: merchant.name,
    imageUrl: merchant.logo,
    desc: '',
    path: '/pagesMerchant/index/index?shop=8&inviter_id=5',
  })
})

it.each([
  ['https://mall/h5/#/pagesMerchant/index/index?shop=8', '/pagesMerchant/index/index?shop=8'],
  ['/pagesCustom/index/index?pageId=3', '/pagesCustom/index/index?pageId=3'],
  ['https://mall/elsewhere', '/pages/index/index'],
  ['', '/pages/index/index'],
])("turns the merchant's own link %s into %s, and uses his texts", (link, path) => {
  const share = { ...own, link_type: '2', link }
  expect(chatShareOf({ ...merchant, share })).toEqual({
    title: '来逛逛',
    imageUrl: merchant.logo,
    desc: '一双好鞋',
    path,
  })
})
