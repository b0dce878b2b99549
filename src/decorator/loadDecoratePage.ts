import { getDecorateModel } from './getDecorateModel'
import { decorator } from './instance'

type Query = Record<string, unknown>

let preloading: string | undefined

/** Starts to load a product while the navigation to its page is still running. */
const routePreload = ({ path, query = {} }: { path: string; query?: Query }) => {
  if (path !== '/pagesGoods/detail/index') return
  const goodDetail = decorator.getPage('goodDetail')
  const { goods_id, liverId } = goodDetail.getUrlParams({ path, query })
  if (!goods_id || goods_id === preloading) return
  preloading = goods_id
  const end = () => {
    if (preloading === goods_id) preloading = undefined
  }
  goodDetail.getDetail(goods_id, liverId || undefined).then(end, end)
}

/** Sets the current page and loads its design. Called before the page opens and, with `force`, when it is refreshed. */
export const loadDecoratePage = (path: string, query: Query = {}, force = false) => {
  routePreload({ path, query })
  decorator.setCurPagePath({ path, query })
  return getDecorateModel({ pagePath: path, otherdata: query, forceRefresh: force })
}
