import type { GoodsGroup } from '@/api/records/design/goods'
import { announcing } from './campaigns'
import { goodsGroup } from './goodsGroup'
import { block, customPage, heading } from './page'

/** The looks of the blocks, which take turns. Each block shows ten products. */
const looks: [GoodsGroup['style'], Partial<GoodsGroup['params']>?][] = [
  [{ liststyle: 'block two' }],
  [{ liststyle: 'list' }],
  [{ liststyle: 'block three' }],
  [{ liststyle: 'block two' }, { goodsscroll: '1' }],
]

/** A page of 60 blocks with 200 products, on which `npm run bench` measures scrolling. */
export const longPage = customPage(
  60,
  '全部好物',
  Array.from({ length: 20 }, (_, index) => {
    const [style, params] = looks[index % looks.length]
    const goods = Array.from({ length: 10 }, (__, place) => ((index * 10 + place) % 120) + 1)
    return [
      heading(`${index}`, `第${index + 1}组`),
      goodsGroup(`${index}`, { style, params, goods }),
      block('picture', `${index}`, {
        style: { paddingtop: 16, paddingleft: 24, topradius: 16, bottomradius: 16 },
        data: [{ ...announcing(index % 2 ? 'fresh-fruit' : 'easy-home'), imgheight: 360 }],
      }),
    ]
  }).flat(),
)
