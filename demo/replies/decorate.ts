import { replies } from '../reply'
import { designs, menus } from '../seed/designs'

export const decorate = replies('decorateApi', {
  /** A shop's page of the wanted type; a page without a design has no `page`. */
  decorateNewIndex({ data, state }) {
    const page = designs[state.shop].find(({ type, id }) => type === (data.type ?? '10') && (!data.id || id === Number(data.id)))
    return { page }
  },
  decorateNewMenu: ({ data }) => ({ menu: { content: data.type === '0' ? menus.custom : menus.mall } }),
  getNotice: ({ data, state }) => ({ list: state.notices.slice(0, Number(data.limit ?? 10)) }),
})
