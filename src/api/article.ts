import { get, post, type ListReply, type Nothing } from './endpoint'
import type { ArticleDetail, ArticleRecord } from './records/article'
import type { Id, Switch } from './records/common'

export const articleApi = {
  /** Articles: those of a group, page by page, or those with the given ids. */
  getArticleList: get<
    { page: number; pagesize: number; group_id: Id; status: 1 } | { id: Id[] },
    ListReply<ArticleRecord>
  >('/apps/article/list/list'),
  getGroupList: get<Nothing, { data: { list: { id: Id; name: string }[] } }>('/apps/article/group/list'),
  articleThumpsUp: post<{ id: Id; status: Switch }>('/apps/article/article/thumps-up', { inPlace: true }),
  getArticleDetail: get<{ id: Id }, { data: ArticleDetail }>('/apps/article/article/detail'),
  /** Requests the reward for the member who has shared the article. He gets it only once for each reader. */
  sendReward: post<{ id: Id; article_share_member_id: Id }, { data: ArticleDetail }>(
    '/apps/article/article/send-reward',
    { changes: false },
  ),
  increaseShare: post<{ id: Id }>('/apps/article/article/increase-share', { changes: false }),
}
