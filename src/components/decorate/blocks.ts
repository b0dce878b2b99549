import { defineAsyncComponent, type Component } from 'vue'
import type { ActivityName } from '@/api/records/activity'
import type { BlockKind as Kind, DecorateComponent } from '@/common/decorator/types'
import { store } from '@/store'

/** The kinds of designed pages; each draws a set of blocks of its own. */
export type PageKind = 'common' | 'custom' | 'memberCentre' | 'goodsDetail'

interface BlockEntry {
  component: Component
  /** Absent: every kind of page. */
  pages?: PageKind[]
  /** The block is drawn only then; it is tested on the record as merged with the page's patches. */
  shown?: (block: DecorateComponent) => boolean
  /** The running page never changes the block, which spares it a look at every change. */
  isStatic?: boolean
  /** The entries of the design only name what the block's module loads. */
  loadsData?: boolean
}

type Load = () => Promise<{ default: Component }>

const loaders = new Map<Component, Load>()

const template = (load: Load): Component => {
  let loading: ReturnType<Load> | undefined
  // A second import of the same file would take a moment again.
  const loadOnce = () =>
    (loading ??= load().catch((error) => {
      loading = undefined
      throw error
    }))
  const component = defineAsyncComponent(loadOnce)
  loaders.set(component, loadOnce)
  return component
}

const activityGoods = template(() => import('./templates/ActivityGoods.vue'))
const lineBlank = template(() => import('./templates/MyLineBlank.vue'))

const hasEntries = ({ data }: DecorateComponent) => Array.isArray(data) && data.length > 0

/** The goods of an activity, while the shop has that kind of activity. */
const activityBlock = (component: Component, name: ActivityName): BlockEntry => ({
  component,
  loadsData: true,
  shown: (block) => Boolean(store.state.setting.pluginsPerms[name]) && hasEntries(block),
})

/** Every block that the app can draw, by the kind under which designs name it; a kind that is missing draws nothing. */
export const blocks: { [Id in Kind]?: BlockEntry } = {
  advs: { component: template(() => import('./templates/Advs.vue')) },
  banner: { component: template(() => import('./templates/Banner.vue')), isStatic: true },
  blank: { component: lineBlank, isStatic: true },
  cube: { component: template(() => import('./templates/Cube.vue')) },
  customer: { component: template(() => import('./templates/Customer.vue')) },
  danmu: { component: template(() => import('./templates/Danmu.vue')) },
  diyform: {
    component: template(() => import('./templates/Diyform.vue')),
    loadsData: true,
    shown: () => Boolean(store.state.setting.pluginsPerms.diyform),
  },
  diymenu: { component: template(() => import('./templates/Diymenu.vue')) },
  fixedsearch: { component: template(() => import('./templates/Fixedsearch.vue')), isStatic: true },
  followbar: { component: template(() => import('./templates/Followbar.vue')) },
  goods: {
    component: template(() => import('./templates/Goods.vue')),
    loadsData: true,
    shown: hasEntries,
  },
  gotop: { component: template(() => import('./templates/Gotop.vue')) },
  groups: activityBlock(activityGoods, 'groups'),
  groupsFission: {
    ...activityBlock(activityGoods, 'groupsFission'),
    pages: ['common', 'custom', 'goodsDetail'],
  },
  groupsRebate: activityBlock(activityGoods, 'groupsRebate'),
  hot_area: { component: template(() => import('./templates/HotArea.vue')) },
  icongroup: { component: template(() => import('./templates/Icongroup.vue')) },
  layer: { component: template(() => import('./templates/Layer.vue')) },
  line: { component: lineBlank, isStatic: true },
  listmenu: { component: template(() => import('./templates/Listmenu.vue')), isStatic: true },
  menu: { component: template(() => import('./templates/MyMenu.vue')), isStatic: true },
  menu2: { component: template(() => import('./templates/Menu2.vue')), isStatic: true },
  notice: { component: template(() => import('./templates/Notice.vue')) },
  notice_modules: { component: template(() => import('@/components/NoticeModules.vue')) },
  picture: { component: template(() => import('./templates/Picture.vue')), isStatic: true },
  pictures: { component: template(() => import('./templates/Pictures.vue')), isStatic: true },
  richtext: { component: template(() => import('./templates/Richtext.vue')) },
  search: { component: template(() => import('./templates/Search.vue')), isStatic: true },
  seckill: activityBlock(activityGoods, 'seckill'),
  tabbar: { component: template(() => import('./templates/Tabbar.vue')) },
  title: { component: template(() => import('./templates/MyTitle.vue')) },
  topmenu: { component: template(() => import('./templates/Topmenu.vue')) },
  video: { component: template(() => import('./templates/MyVideo.vue')), isStatic: true },
}

export const blockEntry = (id: string, page: PageKind): BlockEntry | undefined => {
  const entry = (blocks as Record<string, BlockEntry | undefined>)[id]
  return entry && (!entry.pages || entry.pages.includes(page)) ? entry : undefined
}

/** Fetches what draws the blocks. One that can't be had holds up no other. */
export const loadBlocks = (list: DecorateComponent[]) =>
  Promise.allSettled(list.map(({ id }) => blocks[id] && loaders.get(blocks[id].component)?.()))
