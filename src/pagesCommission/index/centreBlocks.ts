import type { CommissionCentre, CommissionLabel, CommissionSetting } from '@/api/records/commission'
import type { DecorateComponent, PageInfo } from '@/api/records/design/types'
import type { PluginsPerms } from '@/api/records/setting'
import { fixedMoney } from '@/util'

interface CentreData {
  centre: CommissionCentre
  labels: Record<CommissionLabel, string>
  setting?: CommissionSetting
  pluginsPerms: PluginsPerms
}

interface Entry {
  text: CommissionLabel | '达标奖励'
  icon: string
  color: string
  page: string
  /** A figure shown beside the entry, followed by `unit`. */
  figure?: (centre: CommissionCentre) => unknown
  unit?: string
  shown?: (data: CentreData) => unknown
}

/** The number of awards that the shop still has to send. */
export const waitingAwards = ({ wait_performance_award }: CommissionCentre) => Number(wait_performance_award) || 0

const entries: Entry[] = [
  {
    text: 'agent_commission',
    icon: 'yongjin',
    color: '#FFDD44',
    page: '/pagesCommission/statistics',
    figure: ({ total }) => total.commission_total ?? '0.00',
    unit: '元',
  },
  {
    text: 'commission_order',
    icon: 'fenxiaodingdan',
    color: '#54A3FE',
    page: '/pagesCommission/order/list',
    figure: ({ total }) => total.commission_order ?? 0,
    unit: '笔',
  },
  {
    text: 'withdraw_detail',
    icon: 'tixianmingxi',
    color: '#FF8243',
    page: '/pagesCommission/withdraw/list',
    figure: ({ total }) => total.withdraw_count ?? 0,
    unit: '笔',
  },
  {
    text: 'my_down_line',
    icon: 'xiaxian',
    color: '#A46AFF',
    page: '/pagesCommission/downLine',
    figure: ({ total }) => total.commission_child ?? 0,
    unit: '人',
  },
  {
    text: 'level_description',
    icon: 'dengjishuoming',
    color: '#00E28F',
    page: '/pagesCommission/level',
    shown: ({ setting }) => setting?.show_commission_level !== '0',
  },
  { text: 'commission_rank', icon: 'paiming', color: '#FF715F', page: '/pagesCommission/ranking' },
  {
    text: '达标奖励',
    icon: 'yejijiangli',
    color: '#FF8243',
    page: '/pagesPerformanceAward/activity',
    figure: waitingAwards,
    unit: '待发',
    shown: ({ pluginsPerms }) => pluginsPerms.performanceAward,
  },
  {
    text: 'commission_assessment',
    icon: 'yejikaohe',
    color: '#FFDD44',
    page: '/pagesLadder/ladder/index',
    shown: ({ pluginsPerms }) => pluginsPerms.commissionAssessment,
  },
]

const menuOf = (data: CentreData): DecorateComponent<'blockgroup'>['data'] =>
  entries
    .filter(({ shown }) => !shown || shown(data))
    .map(({ text, icon, color, page, figure, unit = '' }) => ({
      text: text === '达标奖励' ? text : data.labels[text],
      textcolor: '#212121',
      iconclass: `iconfont-m- icon-m-${icon}`,
      iconcolor: color,
      linkurl: page,
      tipnum: figure ? String(figure(data.centre)) : '',
      tiptext: unit,
    }))

/** The distributor's data for the blocks of his centre, with the operator's labels. */
export const centreBlocks = (data: CentreData): PageInfo => {
  const { centre, labels, setting } = data
  const { agent_info, commission_price, total } = centre
  return {
    distributor: {
      params: {
        avatar: agent_info.avatar,
        nickname: agent_info.nickname,
        levelname: agent_info.level_name,
        recommender: agent_info.agent_name,
        havemoney: fixedMoney(commission_price.can_withdraw),
        withdraw: fixedMoney(commission_price.commission_pay),
        pending: fixedMoney(total.wait_settlement_commission),
        canwithdrawtext: labels.can_withdraw_commission,
        waitrecordtext: labels.wait_account_commission,
        moneytext: labels.commission,
        withdrawtext: labels.withdraw,
        show_commission_level: setting?.show_commission_level,
      },
    },
    blockgroup: { data: menuOf(data) },
  }
}
