import { beforeEach, expect, it } from 'vitest'
import type { EndpointDef } from '@/api/endpoint'
import { tables } from '@/api/tables'
import { fromNow } from './clock'
import { shopOf } from './state'
import { shopper, tool } from './testShopper'

const {
  commissionApi,
  consumeDrawApi,
  decorateApi,
  giftCardApi,
  goodApi,
  loginApi,
  memberApi,
  merchantsApi,
  orderApi,
  signInApi,
  verifyApi,
  writeOffApi,
} = tables

const first = '13800000001'
const second = '13800000002'
const turnedDown = '13800000004'
const newcomer = '13800000005'

const proof = { verify_code: '2468', code: '123456' }
const goods = (goods_id: number, more: object = {}) => ({
  dispatch_type: '10',
  goods_info: [{ goods_id, total: 1, ...more }],
})
const inPoints = (goods_id: number, total = 1) => ({ ...goods(goods_id, { total }), app_name: 'creditShop' })
const pickedUp = { dispatch_type: '20', address_id: 1, buyer_name: '小满', buyer_mobile: first }
const day = (days: number) => fromNow({ days }).slice(0, 10)
const booked = (days: number, more: object = {}) => ({
  ...goods(1009),
  ...pickedUp,
  appointment_info: [{ date: day(days), appointment_id: 1, total: 1, ...more }],
})
const inTeam = (team_id: number) => ({
  ...goods(1018, { option_id: 1_018_001 }),
  extend_params: { is_join: 1, team_id },
})
const lastOne = { goods_id: 1001, option_id: 1_001_004, total: 2 }

/**
 * Calls that the mall must refuse. The last value is the mobile number of the caller: the first member's if missing, ""
 * for a guest.
 */
const calls: [refusal: string, endpoint: EndpointDef<unknown, unknown>, data?: object, who?: string][] = [
  // Things that belong to others, or that don't exist.
  ['请先登录', orderApi.createOrder, goods(1015), ''],
  ['订单不存在', orderApi.orderDetail, { order_id: 2000 }],
  ['订单不存在', orderApi.cancelOrder, { id: 2400 }],
  ['订单不存在', orderApi.deleteOrder, { id: 2000 }],
  ['订单不存在', orderApi.finishOrder, { id: 2302 }],
  ['订单不存在', orderApi.getPayList, { order_id: 2400 }],
  ['订单不存在', orderApi.pay, { order_id: 2400, pay_type: 'balance' }],
  ['订单不存在', orderApi.confirmVerify, { order_id: 2100 }],
  ['订单不存在', orderApi.refundInfo, { order_id: 2302 }],
  ['订单不存在', orderApi.refundSubmit, { order_id: 2302, refund_type: 1 }],
  ['售后申请不存在', orderApi.cancelRefund, { order_id: 2200, order_goods_id: 0 }],
  ['订单不存在', decorateApi.saveSettingForm, { order_id: 2302, form_id: 1, content: '[]', type: '1' }],
  ['收货地址不存在', memberApi.editAddress, { id: 100, name: '小满' }],
  ['收货地址不存在', memberApi.deleteAddress, { id: 100 }],
  ['内容不存在', orderApi.deleteContact, { id: 100 }],
  ['消息不存在', memberApi.clearAppMsgCount, { id: 1 }, newcomer],
  ['红包不存在', memberApi.getRedpacket, { id: 1 }, second],
  ['礼品卡不存在', giftCardApi.myCardActive, { id: 4 }],
  ['礼品卡不存在', giftCardApi.myCardShare, { id: 4, type: 1 }],
  ['卡号或密码错误', giftCardApi.accountActiveBind, { card_no: 'GC68031628', account_secret: '1' }],
  ['礼品卡不可用，请重新选择', orderApi.createOrder, { ...goods(1015), select_gift_card_id: 4 }],
  ['奖品不存在', consumeDrawApi.receive, { join_id: 8, remark: '{}' }, second],
  ['请先提交入驻申请', merchantsApi.createOrder, { merchant_id: 1, plan_id: 1 }],
  ['收货地址已失效，请重新选择', orderApi.createOrder, { ...goods(1015), address_id: 100 }],
  ['团不存在', orderApi.createOrder, inTeam(911)],
  ['订单不存在', memberApi.payCoupon, { order_id: '6,11', pay_type: 'balance' }],

  // Things that are too early or too late.
  ['订单已支付，不能取消', orderApi.cancelOrder, { id: 1024 }],
  ['订单已取消', orderApi.cancelOrder, { id: 1023 }],
  ['定金已支付，不能取消', orderApi.cancelOrder, { id: 1002 }],
  ['尾款支付尚未开始', orderApi.pay, { order_id: 1002, pay_type: 'balance' }],
  ['订单尚未完成，不能删除', orderApi.deleteOrder, { id: 1024 }],
  ['订单正在售后中，不能删除', orderApi.deleteOrder, { id: 1032 }],
  ['订单状态已变更', orderApi.finishOrder, { id: 1024 }],
  ['请到店核销该订单', orderApi.finishOrder, { id: 1012 }],
  ['订单当前不能核销', orderApi.confirmVerify, { order_id: 1024 }],
  ['核销码已失效', orderApi.confirmVerify, { order_id: 1028 }],
  ['核销码已使用', orderApi.confirmVerify, { order_id: 1029 }],
  ['该商品已评价', orderApi.submitComment, { order_goods_id: 10_210, level: 5, content: '好' }],
  ['订单完成后才能评价', orderApi.submitComment, { order_goods_id: 10_240, level: 5, content: '好' }],
  ['当前订单不支持售后', orderApi.refundSubmit, { order_id: 1018, refund_type: 1 }],
  ['商品正在配送，暂不支持售后', orderApi.refundSubmit, { order_id: 1011, refund_type: 1 }],
  ['请联系商家申请售后', orderApi.refundSubmit, { order_id: 1013, refund_type: 1 }],
  ['售后正在处理中', orderApi.refundSubmit, { order_id: 1033, refund_type: 1 }],
  ['拼团中的订单不支持售后', orderApi.refundSubmit, { order_id: 1005, refund_type: 1 }],
  ['当前商品不支持该售后类型', orderApi.refundSubmit, { order_id: 1024, refund_type: 2 }],
  ['售后已结束', orderApi.cancelRefund, { order_id: 1037 }],
  ['商家尚未同意退货', orderApi.submitExpress, { order_id: 1032, express_name: '顺达速运', express_sn: '1' }],
  ['商家已收到退货', orderApi.submitExpress, { order_id: 1035, express_name: '顺达速运', express_sn: '1' }],
  ['商家尚未寄出换货商品', orderApi.exchangeSuc, { order_id: 1034 }],
  ['定金支付已截止', orderApi.createOrder, goods(1020)],
  ['该商品仅支持拼团购买', orderApi.createOrder, goods(1018, { option_id: 1_018_001 })],
  ['该商品仅支持拼团购买', orderApi.createOrder, { ...goods(1006), is_original_buy: 1 }],
  ['该商品仅支持拼团购买', goodApi.changeCartNum, { goods_id: 1007, total: 1, mode: 1 }],
  ['该商品不支持加入购物车', goodApi.changeCartNum, { goods_id: 1009, total: 1, mode: 1 }],
  ['该商品不支持加入购物车', goodApi.changeCartNum, { goods_id: 1011, total: 1, mode: 1 }],
  ['活动尚未开始', orderApi.createOrder, { ...goods(7), extend_params: { is_join: 0 } }],
  ['该团已结束，请重新开团', orderApi.createOrder, inTeam(906)],
  ['该日期不可预约', orderApi.createOrder, booked(-1)],
  ['该日期不可预约', orderApi.createOrder, booked(3)],
  ['优惠券不可用，请重新选择', orderApi.createOrder, { ...goods(1015), select_coupon_id: 5 }],
  ['商品已下架', orderApi.createOrder, goods(1010)],
  ['该商品不支持直接购买', orderApi.createOrder, goods(1014)],
  ['该礼品卡已激活', giftCardApi.myCardActive, { id: 1 }],
  ['奖品已领取', consumeDrawApi.receive, { join_id: 6, remark: '{}' }],
  ['奖品已失效', consumeDrawApi.receive, { join_id: 3, remark: '{}' }],
  ['活动已结束', consumeDrawApi.consumeDraw, { draw_id: 9 }],
  ['该日期不可补签', signInApi.supplementSignIn, { time: day(0) }],
  ['该日期已签到', signInApi.supplementSignIn, { time: day(-1) }],
  ['当前无需提交审核', memberApi.changeAuditStatus],
  ['暂无新人礼', memberApi.sendGifts],
  ['暂无活动', memberApi.sendShoppingReward, { order_id: 1018 }],
  ['暂无活动', memberApi.getConsumeRewardActivity, { order_id: 1012 }],
  ['邀请已失效', verifyApi.bindVerify, { uid: 1, time: 1 }, second],

  // Numbers beyond a stock or a limit.
  ['商品已售罄', orderApi.createOrder, goods(1024)],
  ['库存不足', orderApi.createOrder, goods(1015, { total: 99_999 })],
  ['库存不足', orderApi.createOrder, { dispatch_type: '10', goods_info: [lastOne, lastOne] }],
  ['该时段已约满', orderApi.createOrder, booked(1, { appointment_id: 3 })],
  ['商品库存不足', goodApi.changeCartNum, { goods_id: 1015, total: 99_999, mode: 1 }],
  ['商品数量不能少于1', goodApi.changeCartNum, { goods_id: 1015, total: -1, mode: 1 }],
  ['最多还能购买2件', orderApi.createOrder, goods(1002, { option_id: 1_002_001, total: 4 })],
  ['最多还能购买1件', orderApi.createOrder, goods(1003, { option_id: 1_003_001, total: 2 })],
  ['已达到最多购买个数', orderApi.createOrder, inPoints(1012, 2)],
  ['积分不足', orderApi.createOrder, { ...inPoints(1015), address_id: 1 }],
  ['余额不足', memberApi.submitWithdraw, { money: '99999', pay_type: 20 }],
  ['最低提现金额10.00元', memberApi.submitWithdraw, { money: '9.99', pay_type: 20 }],
  ['请输入提现金额', memberApi.submitWithdraw, { money: '-20', pay_type: 20 }],
  ['最低充值金额1.00元', memberApi.rechargeSubmit, { money: '0.99', pay_type: 'wechat' }],
  ['可提现佣金不足', commissionApi.submitWithdraw, { price: '999999', type: 20 }],
  ['可提现奖励不足', merchantsApi.submitCommissionWithdraw, { apply_commission: '999999', type: 20 }],
  ['库存不足', giftCardApi.gifCardSubmit, { id: 7, option_id: 70, total: 9 }],
  ['最多可退45.00元', orderApi.refundSubmit, { order_id: 1025, refund_type: 1, price: '45.01' }],

  // Things that this member may not do.
  ['您的会员申请未通过审核', orderApi.createOrder, goods(1015), turnedDown],
  ['您的会员申请未通过审核', memberApi.getCoupon, { id: 3 }, turnedDown],
  ['您暂时没有购买权限', orderApi.createOrder, inPoints(1016), second],
  ['您的会员等级不可领取', memberApi.getCoupon, { id: 8 }, second],
  ['您已领取过该优惠券', memberApi.getCoupon, { id: 2 }],
  ['该优惠券需要购买', memberApi.getCoupon, { id: 6 }],
  ['您还不是分销商', commissionApi.submitWithdraw, { price: '20', type: 20 }, second],
  ['您已是分销商', commissionApi.submitApply, { name: '小满', mobile: first }],
  ['当前账号尚未绑定核销员', writeOffApi.commitVerify, { code: '1' }, second],
  ['核销码不存在', writeOffApi.commitVerify, { code: '1' }],
  ['您已有核销权限', verifyApi.bindVerify, { uid: 1, time: Date.now() }],
  ['邀请人无核销权限', verifyApi.bindVerify, { uid: 5, time: Date.now() }, newcomer],
  ['该礼品卡已在您的卡包中', giftCardApi.accountActiveBind, { card_no: 'GC68015814', account_secret: 201_954 }],
  ['原密码错误', loginApi.changePW, { old_password: '1', password: '2', confirm_password: '2' }],
  ['请先验证原手机号', loginApi.changeBind, { ...proof, mobile: '13900000000' }],
  ['密码错误', memberApi.closeAppAccount, { password: '1' }],
  ['请设置密码', loginApi.toRegister, { ...proof, mobile: '13900000000', password: '' }, ''],

  // Missing or senseless values.
  ['请选择要购买的商品', orderApi.createOrder, { dispatch_type: '10' }, newcomer],
  ['请选择要购买的商品', orderApi.createOrder, { dispatch_type: '10', app_name: 'creditShop' }],
  ['请选择购买数量', orderApi.createOrder, goods(1015, { total: '1.5' })],
  ['请选择预约数量', orderApi.createOrder, booked(1, { total: -2 })],
  ['请选择拼团人数', orderApi.createOrder, { ...goods(1005), extend_params: { is_join: 0, ladder: 9 } }],
  [
    '活动商品请单独购买',
    orderApi.createOrder,
    { goods_info: [1019, 1015].map((goods_id) => ({ goods_id, total: 1 })) },
  ],
  ['请添加收货地址', orderApi.createOrder, goods(1015), newcomer],
  ['“散养土鸡蛋 仅自提”不支持该配送方式，请分开下单', orderApi.createOrder, goods(1022)],
  ['请选择自提点', orderApi.createOrder, { ...goods(1022), ...pickedUp, address_id: 0 }],
  ['请填写自提联系人信息', orderApi.createOrder, { ...goods(1022), ...pickedUp, buyer_name: '' }],
  ['请输入正确的手机号', orderApi.createOrder, { ...goods(1022), ...pickedUp, buyer_mobile: '1' }],
  ['请选择自提时间', orderApi.createOrder, { ...goods(1022), ...pickedUp }],
  [
    '自提时间已过，请重新选择',
    orderApi.createOrder,
    { ...goods(1022), ...pickedUp, delivery_time: `${day(-1)} 18:00-21:00` },
  ],
  ['请选择配送时间', orderApi.createOrder, { ...goods(1023), dispatch_type: '30' }],
  ['请选择预约时间', orderApi.createOrder, { ...goods(1009), ...pickedUp }],
  ['请选择商品规格', orderApi.createOrder, goods(1001)],
  ['请填写评价内容', orderApi.submitComment, { order_goods_id: 10_160, level: 5, content: ' ' }],
  ['请选择评分', orderApi.submitComment, { order_goods_id: 10_160, level: 9, content: '好' }],
  ['请填写物流信息', orderApi.submitExpress, { order_id: 1033, express_name: '顺达速运' }],
  ['请填写详细地址', memberApi.addAddress, { name: '小满', mobile: first, province: '浙江省', address: ' ' }],
  ['退款金额不能为0', orderApi.refundSubmit, { order_id: 1024, refund_type: 1, price: '0.00' }],
  ['请选择支付方式', orderApi.pay, { order_id: 1001, pay_type: 'gold' }],
  ['订单不支持货到付款', orderApi.pay, { order_id: 14, pay_type: 'delivery' }],
  ['商品已下架', memberApi.changeFavorite, { goods_id: 99_999, is_add: 1 }],
  ['表单不存在', decorateApi.saveDiyForm, { form_id: 99, content: '[]' }],
  ['请设置收款信息', memberApi.setCollection, { value: '{"realname":"小满"}' }],
  ['请输入正确的手机号', loginApi.sendSms, { ...proof, mobile: '1380000', type: 'login' }, ''],
]

const app = shopper()

beforeEach(async () => {
  await tool('reset')
})

/** Fields that are calculated when they are first needed. */
const reckoned = ['earners', 'paid']
const kept = () => JSON.stringify(shopOf('1'), (name, value: unknown) => (reckoned.includes(name) ? undefined : value))

it.each(calls)('refuses with “%s”, and nothing changes', async (message, { api, method }, data = {}, who = first) => {
  await (who ? app.login(who) : app.start())
  const query = new URLSearchParams(Object.entries(data).map(([name, value]) => [name, String(value)]))
  const before = kept()
  const reply = await (method === 'get' ? app.get(`${api}?${query}`) : app.post(api, data))
  expect(reply).toMatchObject({ message })
  expect(reply.error).not.toBe(0)
  expect(kept() === before).toBe(true)
})
