import type { DecorateComponent } from '@/api/records/design/types'
import { getWechatImg, media } from '@/mall/media'
import { formatDate, readTime } from '@/util'

export type Room = DecorateComponent<'liver'>['data'][number]

/** What the card of a live room shows beside its title. */
export interface LiveRoom {
  /** Empty for a placeholder picture. */
  cover: string
  status?: { text: string; icon?: string }
  host?: string
  goods: string[]
  /** A text such as "+3" for the products that are not shown. */
  more?: string
}

const statuses: Partial<Record<string, { text: string; icon?: string }>> = {
  101: { text: '直播中', icon: 'icon-m-zhibozhong' },
  102: { text: '未开始', icon: 'icon-m-yugao' },
  103: { text: '已结束', icon: 'icon-m-zhibojieshu' },
  104: { text: '禁播' },
  105: { text: '暂停' },
  106: { text: '异常' },
  107: { text: '已过期' },
}

const statusOf = ({ status, start_time }: Room) => {
  const known = statuses[String(status)]
  const start = Number(status) === 102 && readTime(start_time)
  return known && start ? { ...known, text: `预告：${formatDate(start, 'MM-dd hh:mm')}` } : known
}

/** Here the operator's "0" means that a part is shown. */
const isShown = (choice: unknown) => choice !== undefined && choice !== '' && Number(choice) === 0

export const liveRoom = (room: Room, { params }: DecorateComponent<'liver'>): LiveRoom => {
  const most = params.liverstyle === 'list' ? 2 : 1
  const rest = Number(room.goods_count) - most
  const goods = isShown(params.showgoods) ? (room.goods_list ?? []).slice(0, most) : []
  return {
    cover: media(room.imgurl) || getWechatImg(room.share_img ?? ''),
    status: isShown(params.showstatus) ? statusOf(room) : undefined,
    host: isShown(params.shownickname) ? `主播：${room.anchor_name ?? ''}` : undefined,
    goods: goods.map(({ thumb }) => media(thumb)),
    more: most === 2 && goods.length === 2 && rest > 0 ? `+${rest}` : undefined,
  }
}

export const hasHeading = ({ params }: DecorateComponent<'liver'>) => ({
  title: isShown(params.showtitle) && Boolean(params.firsttitle),
  subtitle: isShown(params.showsubtitle) && Boolean(params.subtitle),
})
