import { defineAsyncComponent, type Component } from 'vue'
import Btn from './components/btn/index.vue'
import ButtonGroup from './components/buttonGroup/index.vue'
import Cell from './components/cell/index.vue'
import DefaultPage from './components/defaultPage/index.vue'
import Field from './components/field/index.vue'
import qvModal from './components/qvModal/index.vue'

/** The rest of the kit. No page has needed these yet: they load with the first that does. */
type Rest = 'DefaultDialog' | 'Item' | 'Modal' | 'Num' | 'QvuiImg'
const rest: Record<Rest, Component> = {
  DefaultDialog: defineAsyncComponent(() => import('./components/defaultDialog/index.vue')),
  Item: defineAsyncComponent(() => import('./components/goodsItem/index.vue')),
  Modal: defineAsyncComponent(() => import('./components/modal/index.vue')),
  Num: defineAsyncComponent(() => import('./components/num/index.vue')),
  QvuiImg: defineAsyncComponent(() => import('./components/img/index.vue')),
}

/** The kit by the names under which every page uses it. */
export const components = { Btn, ButtonGroup, Cell, DefaultPage, Field, qvModal, ...rest }

// Templates check the properties of the registered components.
declare module 'vue' {
  interface GlobalComponents extends Record<Rest, Component> {
    Btn: typeof Btn
    ButtonGroup: typeof ButtonGroup
    Cell: typeof Cell
    DefaultPage: typeof DefaultPage
    Field: typeof Field
    qvModal: typeof qvModal
  }
}
