import { defineAsyncComponent, type Component } from 'vue'
import Btn from './components/btn/index.vue'
import DefaultPage from './components/defaultPage/index.vue'

/** Parts of the kit that no page uses yet. They are only loaded if a page does. */
type Spare = 'DefaultDialog' | 'Item' | 'Modal' | 'Num' | 'QvuiImg'
const spare: Record<Spare, Component> = {
  DefaultDialog: defineAsyncComponent(() => import('./components/defaultDialog/index.vue')),
  Item: defineAsyncComponent(() => import('./components/goodsItem/index.vue')),
  Modal: defineAsyncComponent(() => import('./components/modal/index.vue')),
  Num: defineAsyncComponent(() => import('./components/num/index.vue')),
  QvuiImg: defineAsyncComponent(() => import('./components/img/index.vue')),
}

/** Components that are registered globally. All other parts of the kit have to be imported. */
export const components = { Btn, DefaultPage, ...spare }

// Templates check the properties of the registered components.
declare module 'vue' {
  interface GlobalComponents extends Record<Spare, Component> {
    Btn: typeof Btn
    DefaultPage: typeof DefaultPage
  }
}
