import type { ArticleDetail, ArticleRecord } from '@/api/records/article'
import { book } from '../accounts'
import { sharedBy } from '../links'
import { findItem, pageOf } from '../lists'
import { listOf, replies } from '../reply'
import { articleGroups, type Article } from '../seed/articles'
import { hashedId, type Member } from '../seed/members'
import type { State } from '../state'
import { activityOf } from '../views/activities'
import { isTaken } from '../views/coupons'
import { listed } from '../views/goods'

const recordOf = (state: State, article: Article, shopper?: Member): ArticleRecord => ({
  ...article,
  member_thump_up_status: shopper && article.liked_by.includes(shopper.id) ? 1 : 0,
  goods: state.goods
    .filter(({ id }) => article.goods_ids.includes(id))
    .map((goods) => ({
      ...listed(state, goods, shopper),
      has_activity: activityOf(state, goods) ? 1 : 0,
      activity_type: activityOf(state, goods)?.name,
      has_preheat_activity: 0,
    })),
})

/** `f=1` marks a shared link: only readers who come by one earn the sharer his reward. */
const articlePage = (id?: string | number) => `/pagesArticle/detail/index?id=${id}&f=1`

const detail = (state: State, article: Article, origin: string, shopper?: Member): ArticleDetail => {
  const [coupon] = state.coupons
  return {
    ...recordOf(state, article, shopper),
    author: article.author,
    create_time: article.create_time,
    content: JSON.stringify([
      { type: 'text', value: article.text },
      ...article.goods_ids.map((id) => ({ type: 'goods', id })),
      { type: 'coupon', id: coupon.id },
    ]),
    coupons: [
      {
        ...coupon,
        coupon_id: coupon.id,
        coupon_member_status: '0',
        receive_status: isTaken(state, coupon.id, shopper) ? '1' : '0',
      },
    ],
    share_number: article.shares,
    poster_url: origin + sharedBy(shopper, articlePage(article.id)),
  }
}

export const article = replies('articleApi', {
  getArticleList({ data, state, shopper }) {
    const ids = 'id' in data ? listOf(data.id) : []
    const group = 'group_id' in data ? Number(data.group_id) : 0
    const found = state.articles.filter(({ id, group_id }) =>
      ids.length ? ids.includes(String(id)) : !group || group_id === group,
    )
    const { list, ...page } = pageOf(
      found,
      'page' in data ? data.page : '1',
      Number('pagesize' in data ? data.pagesize : 20),
    )
    return { ...page, list: list.map((item) => recordOf(state, item, shopper)) }
  },

  getGroupList: () => ({ data: { list: articleGroups } }),

  getArticleDetail({ data, state, shopper, origin }) {
    const article = findItem(state.articles, data.id, '文章不存在')
    article.read_number = Number(article.read_number) + 1
    return { data: detail(state, article, origin, shopper) }
  },

  articleThumpsUp({ data, state, member }) {
    const article = findItem(state.articles, data.id, '文章不存在')
    const others = article.liked_by.filter((id) => id !== member.id)
    const liked_by = data.status === '1' ? [...others, member.id] : others
    article.thumps_up_number += liked_by.length - article.liked_by.length
    article.liked_by = liked_by
    return {}
  },

  /** The sharer is rewarded once for each other member who reads his article to the end. */
  sendReward({ data, state, origin, shopper }) {
    const article = findItem(state.articles, data.id, '文章不存在')
    const link = data.article_share_member_id
    const sharer = state.members.find((member) => String(member.id) === link || hashedId(member) === link)
    if (sharer && shopper && sharer !== shopper && !article.read_by.includes(shopper.id)) {
      article.read_by.push(shopper.id)
      book(state, sharer, 'credit', 5, { status: 49, status_text: '文章分享奖励' })
    }
    return { data: detail(state, article, origin, shopper) }
  },

  increaseShare({ data, state }) {
    findItem(state.articles, data.id, '文章不存在').shares++
    return {}
  },
})
