import { goodsGroup } from './goodsGroup'
import { customPage, heading } from './page'

const groups: [title: string, goods: number[]][] = [
  ['选规格、限购、填表单', [1001, 1002, 1017, 1024]],
  ['秒杀与预售', [1003, 1004, 1008, 1019, 1020]],
  ['一起买更便宜', [1018, 1005, 1006, 1007]],
  ['到店使用', [1009, 1025, 1013]],
  ['虚拟商品', [1011, 1012, 1010]],
  ['配送方式各不相同', [1021, 1022, 1023]],
  ['还有这些', [1014, 1015, 1016]],
]

/** All products that show one case each, on one page for whoever tries the app. */
export const cases = customPage(
  61,
  '各种买法',
  groups.flatMap(([title, goods], index) => [
    heading(`${index}`, title),
    goodsGroup(`${index}`, { style: { liststyle: 'list' }, goods }),
  ]),
)
