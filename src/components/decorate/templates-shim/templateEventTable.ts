import type { ChainShopRecord } from '@/api/records/chainShop'
import type { Id } from '@/api/records/common'
import { decorator } from '@/common/decorator'
import type { DecorateGoodsItem } from '@/common/decorator/kinds/goods'
import type { DiymenuEntry, DiymenuItem } from '@/common/decorator/kinds/diymenu'
import type { DetailNavbarAction } from '@/common/decorator/kinds/goodsDetail'
import type { Link } from '@/common/decorator/kinds/shared'
import type { BlockEvent, Choice, DecorateComponent } from '@/common/decorator/types'
import { logOut } from '@/common/logOut'
import { hasBindBySence, media, openLiver } from '@/common/util'
import { keepPreview } from '@/components/goods/preview'
import { router } from '@/router'
import type { PagePath } from '@/router/address'
import { homePage } from '@/router/route'
import { call, previewPictures, scrollPageTo, showToast } from '@/shell'
import { store } from '@/store'
import { locateChainShops, showChainShop, switchChainShop } from '@/common/chainShop'
import { openLink, openPage } from './open'

const toPage = (path: PagePath, query?: Record<string, string>) => () => openPage(path, query)
const openEntry = ({ linkurl, wxappid }: Link) => openLink(linkurl, wxappid)
const openItem = ({ item }: { item: Link }) => openEntry(item)

const openGoods = ({ value }: { value: DecorateGoodsItem }) => {
  if (value.credit_good) openPage('/pagesCreditShop/detail', { id: value.id })
  else if (value.gid) {
    keepPreview(value.gid, value)
    openPage('/pagesGoods/detail/index', { goods_id: value.gid })
  }
}

/** The rest of an activity's goods; the query says which activity or which goods. */
const openActivity = (path: PagePath) => (query: { type?: string; id?: Id; goodsID?: string }) => {
  if (query.type) openPage(path, query)
}
const openActivityById =
  (path: PagePath) =>
  ({ id }: { id?: Id }) => {
    if (id) openPage(path, { id })
  }

const openMerchant = (shop: Id) => openPage('/pagesMerchant/index/index', { shop })
const askForLogin = () => store.commit('login/setModal', true)

/** What happens when a block reports an event, by its target. What stands in no line is left to the page. */
export const templateEventTable = {
  'advs/clickImg': ({ target_url, wxappid }: { target_url?: string; wxappid?: string }) =>
    openLink(target_url, wxappid),
  'article/detail': ({ item }: { item: { id: Id } }) => openPage('/pagesArticle/detail/index', { id: item.id }),
  'banner/clickImg'({ items, index, linkurl, wxappid }: Link & { items: string[]; index: number }) {
    if (linkurl) openLink(linkurl, wxappid)
    else if (store.state.setting.systemSetting.basic?.photo_preview === '1') {
      previewPictures(
        items.map((picture) => media(picture)),
        index,
      )
    }
  },
  'bindmobile/clickBtn'({ params }: DecorateComponent<'bindmobile'>) {
    if (store.state.login.isLogin)
      openPage(params.mobile ? '/pagesMember/bindTel/index' : '/pagesMember/bindTel/mobile')
    else askForLogin()
  },
  'blockgroup/clickItem': openEntry,
  'chainShop/toDetail': ({ id }: { id: Id }) => openPage('/pagesChainShop/detail/index', { id }),
  'chainShop/toList': toPage('/pagesChainShop/list/index', { switchChainShop: '1' }),
  'chainShop/switchChainShop': ({ chainInfo }: { chainInfo: ChainShopRecord }) => switchChainShop(chainInfo),
  'chainShop/getLocation': locateChainShops,
  'chainShop/openLocation': ({ chainInfo }: { chainInfo: ChainShopRecord }) => showChainShop(chainInfo),
  'chainShop/makePhoneCall': ({ tel }: { tel: string }) => call(tel),
  'coupon/receiveCoupon'({ id, pick_type }: { id: Id; pick_type: string }) {
    if (Number(pick_type) === 1) openPage('/pagesMember/coupon/detail/index', { id })
    else openPage('/pagesMember/coupon/list/index')
  },
  'credit/clickBtn'({ type }: { type: string }) {
    if (type === 'credit') openPage('/pagesMember/credit/index')
    else if (type === 'order') openPage('/pagesOrder/list')
    else if (type === 'rule') openPage('/pagesMember/rules/index', { type: '2' })
    else openPage('/pagesCreditShop/list')
  },
  'credit/clickMemberInfo': toPage('/pagesMember/memberInfo/index'),
  'cube/clickItem': openEntry,
  'customer/clickItem'({ params }: { params: { customer: string; link_url?: string; wxappid?: string } }) {
    // The chat platform's own service button does its work itself.
    if (params.customer === 'wx') return
    const { merchant_service = ['corvalyn'] } = decorator.getPage('goodDetail').data.detailInfo ?? {}
    if (params.customer === 'qv' && !merchant_service.includes('corvalyn')) showToast('暂未开启')
    else openLink(params.link_url, params.wxappid)
  },
  'danmu/clickItem': ({ params }: { params: Link }) => openEntry(params),
  'detail_navbar/clickItem'({ btn, sub_shop_info_id, url }: DetailNavbarAction) {
    if (btn === 'customer') openLink(url)
    else if (btn === 'shop' && sub_shop_info_id) openMerchant(sub_shop_info_id)
    else if (btn === 'shop') void router.replaceAll(homePage)
  },
  'distributor/checkLevel': toPage('/pagesCommission/level'),
  'distributor/goWithDraw': toPage('/pagesCommission/withdraw/index'),
  'distributor/checkCommission': toPage('/pagesCommission/toAccount'),
  'diyform/formFocus'() {
    if (!store.state.login.isLogin || hasBindBySence('submit_form')) askForLogin()
  },
  'diymenu/clickItem'([item, , child]: [DiymenuItem, number, DiymenuEntry?, number?]) {
    // An entry with a sub-menu only opens that.
    if (child) openLink(child.target_url, child.wxappid)
    else if (!item.child.length) openLink(item.target_url, item.wxappid)
  },
  'fixedsearch/clickLeftIcon'({ params }: DecorateComponent<'fixedsearch'>) {
    if (Number(params.leftnav) === 1) openLink(params.lefticonlink, params.lefticon_wxappid)
    else openLink(params.leftimglink, params.leftimg_wxappid)
  },
  'fixedsearch/clickRightIcon'({ params }: DecorateComponent<'fixedsearch'>) {
    if (Number(params.rightnav) === 1) openLink(params.righticonlink, params.righticon_wxappid)
    else openLink(params.rightimglink, params.rightimg_wxappid)
  },
  'fixedsearch/clickInput': toPage('/pagesGoods/search/index'),
  'followbar/clickBtn': (bar: Link & { showImg?: boolean }) => openEntry(bar),
  'followbar/close': ({ showtype }: { showtype?: string }) =>
    decorator.getModule('followbar').close(router.currentRoute.value, showtype),
  'goods/clickGood': openGoods,
  'gotop/clickGoTop'({ params }: DecorateComponent<'gotop'>) {
    if (Number(params.gotopclick) === 1 && params.linkurl) openLink(params.linkurl, params.wxappid)
    else scrollPageTo(0)
  },
  'groups/clickGood': openGoods,
  'groups/clickMore': openActivity('/pagesGoods/activity/groupsList'),
  'groupsFission/clickGood': openGoods,
  'groupsFission/clickMore': openActivityById('/pagesGoods/activity/groupsFissionList'),
  'groupsRebate/clickGood': openGoods,
  'groupsRebate/clickMore': openActivityById('/pagesGoods/activity/groupsRebateList'),
  'hot_area/clickItem': openEntry,
  'icongroup/clickItem': openEntry,
  'layer/clickItem': ({ link_url, wxappid }: { link_url?: string; wxappid?: string; showImg?: boolean }) =>
    openLink(link_url, wxappid),
  'listmenu/clickSubtitle': openEntry,
  'liver/clickItem': ({ item }: { item: { id: Id; broadcast_room_id: Id } }) =>
    openLiver({ liverId: String(item.id), broadId: String(item.broadcast_room_id ?? '') }),
  'logout/logout': logOut,
  'member/clickIcon': ({ value }: { value: { params: { setlink?: string; set_wxappid?: string } } }) =>
    openLink(value.params.setlink, value.params.set_wxappid),
  'member/clickLevelInfo': ({ value }: { value: { params: { levellink?: string; level_wxappid?: string } } }) =>
    openLink(value.params.levellink, value.params.level_wxappid),
  'member/clickMemberInfo': toPage('/pagesMember/memberInfo/index'),
  'member/coupon': toPage('/pagesMember/coupon/list/index', { tabIndex: '2' }),
  'member/credit': toPage('/pagesMember/credit/index'),
  'member/giftCard': toPage('/pagesGiftCard/my/index'),
  'member/money': toPage('/pagesMember/balance/index'),
  'menu/clickItem': openItem,
  'menu2/clickItem': openItem,
  'merchgroup/clickBtn': ({ item }: { item: { merchid: Id } }) => openMerchant(item.merchid),
  'merchgroup/clickGood': ({ good }: { good: { id: Id } }) =>
    openPage('/pagesGoods/detail/index', { goods_id: good.id }),
  'merchgroup/turnTab': ({ index, componentData }: { index: number; componentData: DecorateComponent<'merchgroup'> }) =>
    decorator.getModule('merchgroup').searchMerchantsIndustry(componentData, router.currentRoute.value, index),
  'merchshopentrance/clickBtn'({ params }: DecorateComponent<'merchshopentrance'>) {
    if (params.id) openMerchant(params.id)
  },
  'notice/clickNotice'({ params, item }: { params: { noticedata?: Choice }; item: Link & { id?: Id } }) {
    // The shop's own notices have a page each; those entered on the block are a line only.
    if (item.linkurl || Number(params.noticedata) === 1) openEntry(item)
    else openPage('/pagesOthers/notice/detail', { id: item.id })
  },
  /** The button of a notice that stands in place of a page. */
  'noticeModules/toIndex'({ type }: { type?: string }) {
    if (type === 'login') askForLogin()
    else void router.replaceAll(homePage)
  },
  'picture/clickItem': openEntry,
  'pictures/clickItem': openEntry,
  'search/clickInput': toPage('/pagesGoods/search/index'),
  'seckill/clickGood': openGoods,
  'seckill/clickMore': openActivity('/pagesGoods/activity/seckillList'),
  'tabbar/clickItem': ({ data, key }: { data: DecorateComponent<'tabbar'>; key: number }) =>
    decorator.getModule('tabbar').getTabGoods(data, router.currentRoute.value, key),
  'title/clickSubtitle': openEntry,
  'topmenu/toPage': ({ value }: { value: Link }) => openEntry(value),
}

/** A method type, so that each handler may name the data that its blocks send. */
type Handler = { handle(data: unknown): unknown }['handle']

const handlers: Partial<Record<string, Handler>> = templateEventTable

/** Answers a block's event in the same way on every page; a target unknown here is the page's own. */
export const handleTemplateEvent = (event: BlockEvent) => {
  if (store.state.decorate.pageQuery.previewId) return showToast('预览模式')
  if (!event?.target) throw new Error('模板事件对象错误！')
  const answer = async () => handlers[event.target]?.(event.data)
  answer().catch((error) => console.error(`The event ${event.target} could not be answered`, error))
}
