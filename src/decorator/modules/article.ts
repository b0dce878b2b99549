import { api, succeeded } from '@/api'
import type { DecorateComponent, PageKey } from '@/api/records/design/types'
import { media } from '@/mall/media'
import { ModuleMixin } from '../base/ModuleMixin'

const noArticles = 200705

/** Loads the articles that the operator chose. */
class ArticleModule extends ModuleMixin<'article'> {
  override async beforeCreate(block: DecorateComponent<'article'>, page: PageKey) {
    await this.fillBlock(block, page, await this.getArticleList(block).catch(() => undefined))
  }

  private async getArticleList({ data }: DecorateComponent<'article'>) {
    const query = { id: data.map(({ id }) => id) }
    const reply = await api.articleApi.getArticleList(query, { cache: 10000, errorToast: false })
    if (Number(reply.error) === noArticles) return []
    if (!succeeded(reply)) return undefined
    return reply.list.map(({ id, title, cover, read_number, thumps_up_number }) => ({
      id,
      title,
      thumb: media(cover),
      read_number,
      thumps_up_number,
    }))
  }
}

export const article = new ArticleModule()
