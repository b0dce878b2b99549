import { fromNow } from '../clock'
import { vary } from '../vary'
import type { Goods } from './goods'

const texts = [
  '包装很用心，收到没有一点磕碰，用了两天来评价，和描述完全一致。',
  '第二次回购了，质量一如既往地稳定，客服也很耐心。',
  '颜色比图片还好看，家里人都说选得好，下次还来。',
  '发货很快，头天下单第二天就到了，性价比很高。',
  '整体不错，就是快递慢了一天，东西本身没得挑。',
  '做工扎实，细节处理得干净，这个价位很值。',
]
const names = ['小*鱼', '清*风', '今天也要早睡', 'L***a', '半夏微凉', '南山南', '阿*布', '一颗糖']

/** The reviews of a product; some products have none. */
export const commentsOn = (goods: Goods) =>
  Array.from({ length: goods.extras.comments ?? vary(goods.id, 0, 4) * 7 }, (_, index) => {
    const seed = goods.id * 31 + index
    return {
      avatar: `avatars/${String(vary(seed, 1, 30)).padStart(2, '0')}.png`,
      nickname: names[vary(seed, 0, names.length - 1)],
      member_level_name: ['普通会员', '银卡会员', '金卡会员'][vary(seed, 0, 2)],
      level: vary(seed, 0, 5) ? 5 : 4,
      create_time: fromNow({ days: -index * 3 - 1, minutes: -vary(seed, 5, 700) }),
      content: texts[vary(seed, 0, texts.length - 1)],
      option_title: goods.specs.map(({ items }) => items[index % items.length].title).join('，'),
      images: index % 3 ? [] : [goods.thumb],
    }
  })
