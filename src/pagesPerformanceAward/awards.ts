import type {
  AwardActivityDetail,
  AwardActivityItem,
  AwardCondition,
  AwardKind,
  AwardStage,
} from '@/api/records/performanceAward'
import { balanceName, creditName } from '@/mall'
import { fixedMoney } from '@/util'

export interface Standing {
  text: string
  tone?: 'near' | 'reached' | 'missed' | 'lapsed'
}

const sendings: Partial<Record<string, Standing>> = {
  '0': { text: '待发放', tone: 'near' },
  '1': { text: '已发放' },
  '-1': { text: '已失效', tone: 'lapsed' },
}

/**
 * The distributor's progress, or what became of his award if the activity is over. Returns undefined if the activity
 * hasn't started.
 */
export const standingIn = (
  { status, finish_stage, send_award_status }: AwardActivityItem,
  isOver: boolean,
): Standing | undefined => {
  const isReached = String(finish_stage) !== '0'
  if (isOver) return isReached ? sendings[send_award_status] : { text: '未达成', tone: 'missed' }
  if (String(status) === '0') return undefined
  return isReached ? { text: `您已达成${finish_stage}阶奖励`, tone: 'reached' } : { text: '即将达成', tone: 'near' }
}

/** Stages are numbered from 1: these lists begin with the first. */
export const stageNames = ['第一阶', '第二阶', '第三阶']
export const stageTabs = ['一阶奖励', '二阶奖励', '三阶奖励'].map((text, type) => ({ text, type }))

/** A line in the list of a stage's awards. */
export interface AwardRow {
  text: string
  /** Shown in bold after `text`. */
  data: string
}

type Award = AwardStage['award']

const yuan = (amount?: string) => `￥${fixedMoney(amount)}`

/** The lines for each kind of award, in the order in which the page lists them. */
const awardKinds: Record<AwardKind, (award: Award) => AwardRow[]> = {
  credit: ({ credit = '' }) => [{ text: creditName(), data: String(credit) }],
  balance: ({ balance }) => [{ text: balanceName(), data: yuan(balance) }],
  redpack: ({ redpack }) => [{ text: '红包', data: yuan(redpack?.money) }],
  coupon: ({ coupon_info }) => (coupon_info ?? []).map(({ content }) => ({ text: '', data: `${content}优惠券` })),
  upgrade: () => [{ text: '自动升级至下一个分销商等级', data: '' }],
  custom: ({ custom = '' }) => [{ text: custom, data: '' }],
}

const awardRows = ({ award }: AwardStage) =>
  Object.entries(awardKinds).flatMap(([kind, rows]) => (award.select.includes(kind as AwardKind) ? rows(award) : []))

/** A condition of a stage, with the distributor's progress. */
export interface ConditionRow {
  text: string
  unit: string
  icon: string
  num: string
  finish: string
  /** Whether the condition is met. */
  status: boolean
}

const conditionKinds: Record<AwardCondition, Pick<ConditionRow, 'text' | 'unit' | 'icon'>> = {
  order_money_1: { text: '一级分销订单总额达到', unit: '元', icon: 'amount' },
  order_count_1: { text: '一级分销订单总数达到', unit: '单', icon: 'amount' },
  child_agent_count_1: { text: '一级下线分销商达到', unit: '人', icon: 'people' },
  child_count_1: { text: '一级下线人数达到', unit: '人', icon: 'distributor' },
}

const conditionRows = ({ condition: used, record }: AwardActivityDetail, { condition }: AwardStage) =>
  (Object.keys(conditionKinds) as AwardCondition[])
    .filter((kind) => used?.includes(kind))
    .map((kind): ConditionRow => {
      const num = condition[kind] ?? 0
      const finish = record?.[kind] ?? 0
      return {
        ...conditionKinds[kind],
        num: String(num),
        finish: String(finish),
        status: Number(finish) >= Number(num),
      }
    })

const endedEarly = [-2, -3]

/** Turns the reply into what the page shows. */
export const handlerData = (detail: AwardActivityDetail) => {
  const { award_stage, start_time, end_time, stop_time, status, level_type, commission_level, record } = detail
  const end = endedEarly.includes(Number(status)) ? stop_time : end_time
  const levels = Number(level_type) ? (commission_level || []).map(({ name }) => name).join('；') : '全部'
  return {
    ...detail,
    stages: award_stage.map((stage) => ({ awards: awardRows(stage), conditions: conditionRows(detail, stage) })),
    informationList: [
      { title: '业绩统计周期：', content: `${start_time} ~ ${end}` },
      { title: '参与等级：', content: levels },
    ],
    /** The number of stages that the distributor has reached. */
    reached: Number(record?.finish_stage ?? 0),
    isAwaitingAward: Boolean(record) && Number(record?.finish_stage) > 0 && Number(record?.send_award_status) === 0,
    /** Whether the activity is announced or running. */
    isOpen: [0, 1].includes(Number(status)),
  }
}

export type AwardActivity = ReturnType<typeof handlerData>
