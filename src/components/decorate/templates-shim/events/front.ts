import type { Id } from '@/api/records/common'
import type { DiymenuEntry, DiymenuItem } from '@/api/records/design/diymenu'
import type { Link } from '@/api/records/design/shared'
import type { DecorateComponent } from '@/api/records/design/types'
import { decorator } from '@/decorator'
import { openLiver } from '@/mall/chatApp'
import { media } from '@/mall/media'
import { router } from '@/router'
import { askForLogin, openEntry, openLink, openPage, toPage } from '@/router/open'
import { homePage } from '@/routes/route'
import { previewPictures, scrollPageTo, showToast } from '@/shell'

const openItem = ({ item }: { item: Link }) => openEntry(item)

/** Events of blocks with pictures, menus, texts and search boxes. Most of them open the link set by the operator. */
export const frontEvents = {
  'advs/clickImg': ({ target_url, wxappid }: { target_url?: string; wxappid?: string }) =>
    openLink(target_url, wxappid),
  'article/detail': ({ item }: { item: { id: Id } }) => openPage('/pagesArticle/detail/index', { id: item.id }),
  'banner/clickImg'({ items, index, linkurl, wxappid }: Link & { items: string[]; index: number }) {
    if (linkurl) openLink(linkurl, wxappid)
    else previewPictures(media(items), index)
  },
  'blockgroup/clickItem': openEntry,
  'cube/clickItem': openEntry,
  'customer/clickItem'({ params }: { params: { customer: string; link_url?: string; wxappid?: string } }) {
    // The chat platform's own button opens its chat by itself.
    if (params.customer === 'wx') return
    const { merchant_service = ['corvalyn'] } = decorator.getPage('goodDetail').data.detailInfo ?? {}
    if (params.customer === 'qv' && !merchant_service.includes('corvalyn')) showToast('暂未开启')
    else openLink(params.link_url, params.wxappid)
  },
  'danmu/clickItem': ({ params }: { params: Link }) => openEntry(params),
  'diymenu/clickItem'([item, , child]: [DiymenuItem, number, DiymenuEntry?, number?]) {
    // A tap on an item with a sub-menu only opens the sub-menu.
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
  'gotop/clickGoTop'({ params }: DecorateComponent<'gotop'>) {
    if (Number(params.gotopclick) === 1 && params.linkurl) openLink(params.linkurl, params.wxappid)
    else scrollPageTo(0)
  },
  'hot_area/clickItem': openEntry,
  'icongroup/clickItem': openEntry,
  'layer/clickItem': ({ link_url, wxappid }: { link_url?: string; wxappid?: string; showImg?: boolean }) =>
    openLink(link_url, wxappid),
  'listmenu/clickSubtitle': openEntry,
  'liver/clickItem': ({ item }: { item: { id: Id; broadcast_room_id: Id } }) =>
    openLiver({ liverId: String(item.id), broadId: String(item.broadcast_room_id ?? '') }),
  'menu/clickItem': openItem,
  'menu2/clickItem': openItem,
  'notice/clickNotice'({ item }: { item: Link & { id?: Id } }) {
    if (item.linkurl) openEntry(item)
    else openPage('/pagesOthers/notice/detail', { id: item.id })
  },
  /** The button of the notice that replaces a page the shopper may not see. */
  'noticeModules/toIndex'({ type }: { type?: string }) {
    if (type === 'login') askForLogin()
    else void router.replaceAll(homePage)
  },
  'picture/clickItem': openEntry,
  'pictures/clickItem': openEntry,
  'search/clickInput': toPage('/pagesGoods/search/index'),
  'title/clickSubtitle': openEntry,
  'topmenu/toPage': ({ value }: { value: Link }) => openEntry(value),
}
