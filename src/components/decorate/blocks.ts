import type { Component } from 'vue'
import type { ActivityName } from '@/api/records/activity'
import type { BlockKind as Kind, DecorateComponent } from '@/api/records/design/types'
import { lazyComponent } from '@/common/lazyComponent'
import { isChainShop } from '@/mall'
import { store } from '@/store'

/** Kinds of pages, which differ in the blocks that they may draw. */
export type PageKind = 'common' | 'custom' | 'memberCentre' | 'goodsDetail'

interface BlockEntry {
  component: Component
  /** The pages that draw the block; absent for all. */
  pages?: PageKind[]
  /** Whether to draw the block. It is passed the block merged with the changes in `pageInfo`. */
  shown?: (block: DecorateComponent) => boolean
  /** `pageInfo` never has changes for the block, so it is not compared each time that changes. */
  isStatic?: boolean
  /** The entries in the design only name what the block's module has to load: until then the block is loading. */
  loadsData?: boolean
}

/** Keeps the promise of an import, because importing a file again takes a moment. A failed import is repeated. */
const once = <File>(load: () => Promise<File>) => {
  let loading: Promise<File> | undefined
  return () =>
    (loading ??= load().catch((error) => {
      loading = undefined
      throw error
    }))
}

const loaders = new Map<Component, () => Promise<Component>>()

const later = (load: () => Promise<Component>): Component => {
  const component = lazyComponent(load)
  loaders.set(component, load)
  return component
}

const template = (load: () => Promise<{ default: Component }>) => later(once(async () => (await load()).default))

/** Loads the blocks that home pages consist of. */
const loadFront = once(() => import('./templates/front'))

const front = (name: keyof Awaited<ReturnType<typeof loadFront>>) => later(async () => (await loadFront())[name])

/** Loads the blocks of a product's page. */
export const loadDetail = once(() => import('./templates/goodsDetail'))

const detail = (name: keyof Awaited<ReturnType<typeof loadDetail>>): BlockEntry => ({
  component: later(async () => (await loadDetail())[name]),
  pages: ['goodsDetail'],
})

const activityGoods = front('ActivityGoods')
const lineBlank = front('MyLineBlank')

const hasEntries = ({ data }: DecorateComponent) => Array.isArray(data) && data.length > 0

/** A block with the products of an activity. It is hidden while the shop has that kind of activity switched off. */
const activityBlock = (component: Component, name: ActivityName): BlockEntry => ({
  component,
  loadsData: true,
  shown: (block) => Boolean(store.state.setting.pluginsPerms[name]) && hasEntries(block),
})

/** Pages for blocks that belong neither to a product nor to the member. */
const frontPages: PageKind[] = ['common', 'custom']

const isChain = () => isChainShop() && Boolean(store.state.setting.pluginsPerms.chainShop)

/** Every kind of block that the app can draw. Designs may name others, which are left out. */
export const blocks: { [Id in Kind]?: BlockEntry } = {
  advs: { component: front('Advs') },
  article: { component: template(() => import('./templates/Article.vue')), pages: frontPages, loadsData: true },
  banner: { component: front('Banner'), isStatic: true },
  bindmobile: { component: template(() => import('./templates/Bindmobile.vue')), pages: ['memberCentre'] },
  blank: { component: lineBlank, isStatic: true },
  blockgroup: { component: template(() => import('./templates/Blockgroup.vue')) },
  chainlist: {
    component: template(() => import('./templates/Chainlist.vue')),
    pages: frontPages,
    loadsData: true,
    shown: isChain,
  },
  chainswitch: { component: template(() => import('./templates/Chainswitch.vue')), pages: frontPages, shown: isChain },
  commission_sharecode: { component: template(() => import('./templates/CommissionSharecode.vue')) },
  coupon: { component: template(() => import('./templates/Coupon.vue')) },
  credit: { component: template(() => import('./templates/Credit.vue')), pages: ['custom'] },
  cube: { component: front('Cube') },
  customer: { component: template(() => import('./templates/Customer.vue')) },
  danmu: { component: template(() => import('./templates/Danmu.vue')) },
  detail_chainInfo: { ...detail('DetailChainInfo'), shown: isChain },
  detail_comment: detail('DetailComment'),
  detail_info: detail('DetailInfo'),
  detail_navbar: detail('DetailNavbar'),
  detail_pullup: detail('DetailPullup'),
  detail_sale: detail('DetailSale'),
  detail_spec: detail('DetailSpec'),
  detail_swipe: detail('DetailSwipe'),
  distributor: { component: template(() => import('./templates/Distributor.vue')) },
  diyform: {
    component: template(() => import('./templates/Diyform.vue')),
    loadsData: true,
    shown: () => Boolean(store.state.setting.pluginsPerms.diyform),
  },
  diymenu: { component: front('Diymenu') },
  fixedsearch: { component: front('Fixedsearch'), isStatic: true },
  followbar: { component: front('Followbar') },
  goods: {
    component: front('Goods'),
    loadsData: true,
    shown: hasEntries,
  },
  gotop: { component: front('Gotop') },
  groups: activityBlock(activityGoods, 'groups'),
  groupsFission: {
    ...activityBlock(activityGoods, 'groupsFission'),
    pages: ['common', 'custom', 'goodsDetail'],
  },
  groupsRebate: activityBlock(activityGoods, 'groupsRebate'),
  groupsgoods: { component: template(() => import('./templates/Groupsgoods.vue')), isStatic: true },
  hot_area: { component: template(() => import('./templates/HotArea.vue')) },
  icongroup: { component: template(() => import('./templates/Icongroup.vue')) },
  layer: { component: front('Layer') },
  line: { component: lineBlank, isStatic: true },
  listmenu: { component: template(() => import('./templates/Listmenu.vue')), isStatic: true },
  liver: {
    component: template(() => import('./templates/Liver.vue')),
    loadsData: true,
    shown: () => Boolean(store.state.setting.pluginsPerms.broadcast),
  },
  logout: { component: template(() => import('./templates/Logout.vue')), pages: ['memberCentre'], isStatic: true },
  member: { component: template(() => import('./templates/Member.vue')), pages: ['memberCentre'] },
  menu: { component: front('MyMenu'), isStatic: true },
  menu2: { component: front('Menu2'), isStatic: true },
  merchantInfo: { component: template(() => import('./templates/MerchantInfo.vue')) },
  merchgroup: { component: template(() => import('./templates/Merchgroup.vue')), loadsData: true },
  merchshopentrance: detail('Merchshopentrance'),
  notice: { component: front('Notice') },
  notice_modules: { component: template(() => import('./templates/NoticeModules.vue')) },
  picture: { component: front('Picture'), isStatic: true },
  pictures: { component: template(() => import('./templates/Pictures.vue')), isStatic: true },
  presell: activityBlock(
    template(() => import('./templates/Presell.vue')),
    'presell',
  ),
  richtext: { component: template(() => import('./templates/Richtext.vue')) },
  search: { component: front('Search'), isStatic: true },
  seckill: activityBlock(activityGoods, 'seckill'),
  tabbar: { component: front('Tabbar') },
  title: { component: front('MyTitle') },
  topmenu: { component: front('Topmenu') },
  video: { component: template(() => import('./templates/MyVideo.vue')), isStatic: true },
}

export const blockEntry = (id: string, page: PageKind): BlockEntry | undefined => {
  const entry = (blocks as Record<string, BlockEntry | undefined>)[id]
  return entry && (!entry.pages || entry.pages.includes(page)) ? entry : undefined
}

/** Loads the components of the blocks. One that fails does not stop the others. */
export const loadBlocks = (list: DecorateComponent[]) =>
  Promise.allSettled(list.map(({ id }) => blocks[id] && loaders.get(blocks[id].component)?.()))
