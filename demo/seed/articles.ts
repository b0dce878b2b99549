import type { ArticleRecord } from '@/api/records/article'
import { fromNow } from '../clock'
import { vary } from '../vary'
import { pictured, type Goods } from './goods'

export interface Article extends Omit<ArticleRecord, 'goods' | 'member_thump_up_status' | 'thumps_up_number'> {
  id: number
  group_id: number
  author: string
  create_time: string
  text: string
  goods_ids: number[]
  thumps_up_number: number
  /** The ids of the members who like it. */
  liked_by: number[]
  /** The ids of the members who came by a shared link and have read the article to its end. */
  read_by: number[]
  shares: number
}

export const articleGroups = [
  { id: 1, name: '好物' },
  { id: 2, name: '生活' },
  { id: 3, name: '视频' },
]

const texts: [group: number, title: string, digest: string, goods: string][] = [
  [1, '通勤包怎么选？这三点比大牌更重要', '分区、承重与自重，背过才知道。', 'bags-backpack bags-handbag bags-tote'],
  [2, '周末早餐的五种松弛做法', '一口平底锅，二十分钟，全家都爱。', 'home-pan home-mugs drinks-juice'],
  [1, '从零开始的咖啡角：不到500元的搭配', '磨豆、滤杯、分享壶，少即是多。', 'drinks-coffee snacks-cookies'],
  [2, '换季收纳：把衣柜变大一倍的办法', '折叠、立放、贴标签，一次就会。', 'clothes-sweaters clothes-t-shirt'],
  [3, '看一把紫砂壶怎样做成', '泥料、拍身、装流，三分钟看完一整天。', 'home-teapot drinks-tea home-mugs'],
]

/** Two short articles on each department, which follow the handwritten ones. */
const guides = (goods: Goods[]) =>
  [...new Set(goods.map(({ department }) => department))].flatMap((department): typeof texts => {
    const pictures = goods
      .filter((item) => item.department === department)
      .slice(0, 3)
      .map(({ thumb }) => thumb.replace(/^goods\/|\.jpg$/g, ''))
      .join(' ')
    return [
      [1, `${department}选购指南：先看这三点`, '看材质、看做工、看售后，少花冤枉钱。', pictures],
      [2, `${department}区的回头客都买了什么`, '翻了三个月的订单，答案有点意外。', pictures],
    ]
  })

const coverOf = (index: number) => `articles/${String((index % 4) + 1).padStart(2, '0')}.jpg`

const video = `
<p><video src="videos/teapot.mp4" poster="videos/01.jpg" controls style="width:100%"></video></p>
<p>片中的壶出自宜兴的一间小工作室，每月只做四十把。</p>`

const story = (digest: string, picture: string, isFilm: boolean) => `
<p style="color:#565656;line-height:1.8">${digest}</p>${isFilm ? video : ''}
<p style="line-height:1.8">我们请了十二位长期使用者，用两周时间试出了这份清单。先想清楚每天会用到的场景，再决定要不要买——好东西是用得上的东西。</p>
<h3>一、看场景</h3>
<p style="line-height:1.8">把一周里真正会用到它的时刻写下来，少于三次的，先放进收藏夹。</p>
<p><img src="${picture}" style="width:100%"></p>
<h3>二、看做工</h3>
<p style="line-height:1.8">接缝、边角和受力处最见功夫。图片放大看，评价翻到第二页看。</p>`

export const articles = (goods: Goods[]): Article[] =>
  [...texts, ...guides(goods)].map(([group_id, title, digest, pictures], index) => ({
    id: index + 1,
    group_id,
    title,
    digest,
    cover: coverOf(index),
    author: '生活志编辑部',
    create_time: fromNow({ days: -index * 3 - 1 }),
    text: story(digest, coverOf(index + 1), group_id === 3),
    goods_ids: pictures.split(' ').map((name) => pictured(goods, name).id),
    is_top: index ? '0' : '1',
    read_number_status: '1',
    read_number: vary(index, 800, 12_000),
    thumps_up_status: '1',
    thumps_up_number: vary(index + 9, 20, 900),
    liked_by: index ? [] : [1],
    read_by: [],
    shares: vary(index + 20, 5, 90),
  }))
