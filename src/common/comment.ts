import type { GoodsComment } from '@/api/records/comment'
import type { DetailComment } from '@/api/records/design/goodsDetail'
import { readJson } from '@/util/objects'

const picturesOf = (images: GoodsComment['images']): string[] =>
  (typeof images === 'string' ? readJson<string[]>(images) : images) ?? []

/** A comment in the form that the block of comments takes. */
export const shownComment = (comment: GoodsComment): DetailComment => ({
  avart: comment.avatar,
  username: comment.nickname,
  levelname: comment.member_level_name,
  starnum: comment.level,
  time: comment.create_time,
  content: comment.content,
  spec: comment.option_title,
  images: picturesOf(comment.images),
  reply_content: comment.reply_content,
})
