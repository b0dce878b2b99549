import type { GoodsQuery } from '@/api/records/goods'
import type { VerifyPointRecord } from '@/api/records/verifyPoint'
import { piecesOf } from '../asked'
import { flatten, findItem, nextId, pageOf, remove } from '../lists'
import { metres } from '../position'
import { listOf, refuse, replies, type Sent, type Visit } from '../reply'
import { commentsOn } from '../seed/comments'
import type { Goods } from '../seed/goods'
import type { Member } from '../seed/members'
import type { State } from '../state'
import { earnsDraw } from '../trade/draws'
import { checkForCart } from '../trade/purchase'
import { activityOf, statusOf } from '../views/activities'
import { cartOf, cartRows, isSoldIn } from '../views/cart'
import { detail, listed, listedForTeams, optionsOf, paidPrices } from '../views/goods'
import { favor } from './favorite'

const goodsOf = (state: State, id: string | undefined): Goods => {
  const goods = state.goods.find((candidate) => candidate.id === Number(id))
  if (!goods) throw refuse(200420, '商品已下架')
  return goods
}

const orders: Record<string, (goods: Goods, state: State, shopper?: Member) => number> = {
  sales: ({ sales }) => Number(sales),
  price: (goods, state, shopper) => Number(paidPrices(state, goods, shopper).price),
  create_time: ({ id }) => id,
}

/** The products that match a query. If it names ids, they come in that order. */
const wanted = (state: State, query: Sent<GoodsQuery>, shopper?: Member, isOfActivity = query.activity_id === '') => {
  const ids = listOf(query.id).map(Number)
  const categories = listOf(query.category_id)
  const sales = state.activities.filter((activity) => statusOf(activity) >= 0)
  const inCategories = flatten([...state.categories, ...state.merchantGroups]).filter(({ id }) =>
    categories.includes(String(id)),
  )
  const tests: ((goods: Goods) => unknown)[] = [
    ({ id }) => !ids.length || ids.includes(id),
    ({ id }) => !categories.length || inCategories.some(({ goods }) => goods.includes(id)),
    // There are no records of goods groups: each group holds every third product.
    ({ id }) => !Number(query.group_id) || id % 3 === Number(query.group_id) % 3,
    ({ title, sub_title }) => !query.title || `${title}${sub_title}`.includes(query.title.trim()),
    ({ sub_shop_id }) => state.shop !== 2 || !Number(query.sub_shop_id) || sub_shop_id === Number(query.sub_shop_id),
    ({ is_new }) => query.is_new !== '1' || is_new,
    ({ is_hot }) => query.is_hot !== '1' || is_hot,
    ({ is_recommand }) => query.is_recommand !== '1' || is_recommand,
    ({ id }) => !Number(query.consume_draw_id) || earnsDraw(id),
    ({ id }) =>
      !Number(query.activity_id) ||
      sales.some((sale) => sale.id === Number(query.activity_id) && sale.goods.includes(id)),
    ({ id }) => !isOfActivity || sales.some(({ name, goods }) => name === query.activity_type && goods.includes(id)),
  ]
  const found = state.goods.filter((goods) => tests.every((test) => test(goods)))
  const order = orders[query.sort ?? '']
  if (order) {
    const place = (goods: Goods) => order(goods, state, shopper) * (query.by === 'asc' ? 1 : -1)
    found.sort((one, other) => place(one) - place(other))
  } else if (ids.length) found.sort((one, other) => ids.indexOf(one.id) - ids.indexOf(other.id))
  return found
}

const list = ({ data, state, shopper }: Visit<GoodsQuery>, isOfActivity?: boolean) => {
  const record = data.activity_type?.startsWith('groups') ? listedForTeams : listed
  const goods = wanted(state, data, shopper, isOfActivity).map((item) => record(state, item, shopper))
  return pageOf(goods, data.page, Number(data.pagesize ?? 20))
}

const ownItems = ({ state, member }: Pick<Visit, 'state' | 'member'>) =>
  state.cart.filter(({ member_id }) => member_id === member.id)

export const good = replies('goodApi', {
  categoryList: ({ state }) => ({
    level: state.shop === 3 ? 2 : 1,
    style: 1,
    template_type: state.shop === 1 ? '0' : '1',
    title: '商品分类',
    list: state.categories,
  }),

  goodList: (visit) => list(visit),
  getActivityGoods: (visit) => list(visit, true),

  goodDetail({ data, state, shopper, origin }) {
    const goods = goodsOf(state, data.id)
    if (shopper) {
      const seen = state.footprints.filter((item) => item.member_id !== shopper.id || item.goods_id !== goods.id)
      state.footprints = [{ member_id: shopper.id, goods_id: goods.id, time: Date.now() }, ...seen]
    }
    return detail(state, goods, origin, shopper, data.team_id)
  },

  getGoodOptions({ data, state, shopper }) {
    const goods = goodsOf(state, data.goods_id)
    return optionsOf(
      state,
      goods,
      data.is_original_buy === '1' ? undefined : activityOf(state, goods, data.team_id),
      shopper,
    )
  },

  getComments({ data, state }) {
    const goods = goodsOf(state, data.goods_id)
    const written = state.comments.filter(({ goods_id }) => goods_id === goods.id)
    return pageOf([...written, ...commentsOn(goods)], data.page, 10)
  },

  changeFavor({ data, state, member }) {
    return favor({ state, member }, goodsOf(state, data.goods_id).id, data.is_add === '1')
  },

  cartList(visit) {
    const { state, member, subShop } = visit
    for (const item of ownItems(visit)) item.is_selected &&= isSoldIn(state, item, subShop)
    return cartOf(state, member, subShop)
  },

  changeCartNum(visit) {
    const { data, state, member, subShop } = visit
    const goods = goodsOf(state, data.goods_id)
    if (data.mode !== '0') checkForCart(state, goods)
    const option_id = Number(data.option_id ?? 0)
    const option = Object.values(goods.options).find(({ id }) => id === option_id)
    if (goods.has_option === '1' && !option) throw refuse(200501, '请选择商品规格')
    const own = ownItems(visit)
    const rechosen = data.is_reelect === '1' ? findItem(own, data.id) : undefined
    const item = own.find(
      (row) =>
        row !== rechosen && row.goods_id === goods.id && row.option_id === option_id && isSoldIn(state, row, subShop),
    )
    const asked = piecesOf(data.total ?? '1', '商品数量不能少于1')
    const held = item?.total ?? 0
    const total = data.mode === '2' ? asked : data.mode === '0' ? held - asked : held + asked
    if (total > Number(option?.stock ?? goods.stock)) throw refuse(200502, '商品库存不足')
    if (total < 1) throw refuse(200503, '商品数量不能少于1')
    const { buy_limit, max_buy } = goods.ext_field
    if (Number(buy_limit) === 1 && total > Number(max_buy || Infinity)) throw refuse(200504, `最多限购${max_buy}件`)
    // No two rows hold the same option: a row whose option is chosen anew is merged into the row that has it.
    if (rechosen && item) remove(state.cart, rechosen)
    const answers = data.form_data?.content ? { answers: { content: data.form_data.content } } : {}
    if (item) Object.assign(item, { total, ...answers })
    else if (rechosen) Object.assign(rechosen, { goods_id: goods.id, option_id, total, is_selected: true, ...answers })
    else {
      state.cart.unshift({
        id: nextId(state.cart),
        member_id: member.id,
        goods_id: goods.id,
        option_id,
        total,
        is_selected: true,
        chain_shop_id: Number(subShop) || undefined,
        ...answers,
      })
    }
    return {}
  },

  /** Toggles the named rows; without any, all rows take the wanted state. */
  selectCart(visit) {
    const ids = listOf(visit.data.id).map(Number)
    for (const item of ownItems(visit)) {
      if (!ids.length) item.is_selected = visit.data.select_all === '1'
      else if (ids.includes(item.id)) item.is_selected = !item.is_selected
    }
    return {}
  },

  getCartNum({ state, shopper }) {
    const rows = shopper ? cartRows(state, shopper).filter(({ isValid }) => isValid) : []
    return { count: rows.reduce((sum, { item }) => sum + item.total, 0) }
  },

  delCart(visit) {
    const { data, state, member } = visit
    const ids = listOf(data.id).map(Number)
    const leaving = ownItems(visit).filter(({ id, goods_id, option_id }) =>
      ids.length ? ids.includes(id) : goods_id === Number(data.goods_id) && option_id === Number(data.option_id ?? 0),
    )
    state.cart = state.cart.filter((item) => !leaving.includes(item))
    if (data.favorite === '1') for (const { goods_id } of leaving) favor({ state, member }, goods_id, true)
    return {}
  },

  removeLose({ data, state, member }) {
    const ids = listOf(data.id).map(Number)
    state.cart = state.cart.filter(({ id, member_id }) => member_id !== member.id || !ids.includes(id))
    return {}
  },

  getActivity({ data, state }) {
    const activity = state.activities.find(({ id }) => id === Number(data.activity_id))
    if (!activity) throw refuse(200814, '活动不存在')
    const { id, start_time, end_time } = activity
    return { id, start_time, end_time, is_preheat: '1', status: statusOf(activity) }
  },

  getFullReduceActivity({ data, state, shopper }) {
    const activity = findItem(state.reductions, data.activity_id, '活动不存在')
    const taking = state.goods.filter(({ extras }) => extras.offers?.fullReduce?.id === activity.id)
    const goods = taking.map((item) => listed(state, item, shopper))
    return { activity, goods: pageOf(goods, data.page) }
  },

  getGoodsLiver({ data, state }) {
    const { thumb } = goodsOf(state, data.goods_id)
    const room = state.liveRooms.find(
      ({ status, goods_list }) => status === 101 && goods_list.some((item) => item.thumb === thumb),
    )
    if (!room) throw refuse(404, '暂无直播')
    return { room_id: room.id, broadcast_room_id: room.broadcast_room_id }
  },

  /** The shop's video channel has only products with a video. */
  getVideoCheck({ data, state }) {
    if (!goodsOf(state, data.goods_id).video) throw refuse(404, '视频号没有该商品')
    return {}
  },
  getVideoPre: () => ({}),
  getVideoGet: ({ data, origin }) => ({ mp_url: `${origin}/pagesGoods/detail/index?goods_id=${data.goods_id}` }),

  getgroupsFissionActivity: () => ({
    data: '<p>1. 邀请好友参团，满员即成团。</p><p>2. 成团后按规则返还订单金额至余额。</p>',
  }),

  /** Sorted by distance if the caller sends a place. */
  getVerifyPoint({ data: { lat, lng }, state }) {
    const distanceTo = ({ latitude, longitude }: Pick<VerifyPointRecord, 'latitude' | 'longitude'>) =>
      lat && lng ? metres({ lat, lng }, { lat: latitude, lng: longitude }) : 0
    const points = state.pickUpPoints.map((point) => ({ ...point, distance: distanceTo(point) }))
    return { data: points.sort((one, other) => one.distance - other.distance) }
  },
})
