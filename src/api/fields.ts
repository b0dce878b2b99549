import type { EndpointTable } from './endpoint'
import type { tables } from './tables'

type RepliesOf<Table extends EndpointTable> = {
  [Name in keyof Table]: Table[Name] extends { types?: { reply: infer Reply } } ? Reply : never
}[keyof Table]
type Tables = Omit<typeof tables, 'decorateApi'>
type Replies = { [Name in keyof Tables]: RepliesOf<Tables[Name]> }[keyof Tables]

/**
 * `spared` may be missing, and the app asks whether it is there; untyped fields are read by nobody. `Nothing` says yes
 * by being there, as an empty list too.
 */
type KindOf<Value, Given = NonNullable<Value>> = unknown extends Value
  ? never
  : [Given] extends [object]
    ? KindWithin<Given> | ([string] extends [Given] ? 'other' : KindOfObject<Value>)
    : [Given] extends [boolean]
      ? 'boolean'
      : [Given] extends [`${number}`]
        ? 'code'
        : [Given] extends [number]
          ? 'number'
          : [never[]] extends [Given]
            ? 'other'
            : undefined extends Value
              ? 'note'
              : 'text'

type KindOfObject<Value> = undefined extends Value ? 'spared' : [Value] extends [readonly unknown[]] ? 'list' : 'other'

/** A list may hold codes, and a record may be `keyed` by ids. */
type KindWithin<Given> = Given extends readonly (infer Entry)[]
  ? Extract<KindOf<Entry>, 'code' | 'number'>
  : string extends keyof Given
    ? 'keyed'
    : never

/** Counts down: records may hold themselves, as a category its children. */
type Below = [never, 0, 1, 2, 3, 4, 5, 6, 7]

/** Kind and name of every field, at every depth. */
type FieldsOf<Value, Depth extends number = 8> = [Depth] extends [never]
  ? never
  : Value extends string | number | boolean
    ? never
    : Value extends readonly (infer Entry)[]
      ? FieldsOf<Entry, Depth>
      : {
          [Name in keyof Value & string]:
            | (string extends Name ? never : `${KindOf<Value[Name]>} ${Name}`)
            | FieldsOf<NonNullable<Value[Name]>, Below[Depth]>
        }[keyof Value & string]

type Field = NonNullable<FieldsOf<Replies>>
type Kind = Field extends `${infer Kind} ${string}` ? Kind : never
type Named<Wanted extends Kind, From = Field> = From extends `${Wanted} ${infer Name}` ? Name : never

/** True or false, however the mall says yes and no. */
// prettier-ignore
export const booleans: {
  [Name in Named<'boolean'>]: Name extends Named<Exclude<Kind, 'boolean'>> ? 'is no boolean elsewhere: type it Flag' : 1
} = {
  buy: 1, continuity_status: 1, is_chain_shop: 1, is_receive_award: 1, is_selected: 1, is_sign: 1, notice_status: 1,
  receive: 1, winning: 1,
}

/** Flags and codes, typed as the text of a number; also those that stand in a list. */
// prettier-ignore
export const codes: { [Name in Named<'code'>]: Name extends Named<'number'> ? 'is a number elsewhere' : 1 } = {
  active_status: 1, activity_link: 1, activity_type: 1, admin_status: 1, advanced_copyright: 1, auto_deliver: 1,
  buy_perm: 1, can_invite: 1, coupon_member_status: 1, coupon_sale_type: 1, credit_state: 1,
  deduction_balance_type: 1, deduction_credit_type: 1, delivery_type: 1, dispatch_express: 1, dispatch_intracity: 1,
  dispatch_type: 1, dispatch_verify: 1, exchange: 1, finish_order_refund_type: 1, finish_stage: 1, get_max_type: 1,
  goods_limit: 1, goods_type: 1, has_activity: 1, has_option: 1, image_type: 1, is_credit_shop: 1, is_default: 1,
  is_degrade: 1,
  is_discount: 1, is_free: 1, is_join: 1, is_lose_efficacy: 1, is_preheat: 1, is_reelect: 1, is_refund: 1,
  is_remind: 1, is_self_shop: 1, is_share: 1, is_single_refund: 1, is_top: 1, logo_switch: 1, maintain: 1,
  mall_status: 1, message_switch: 1, open: 1, option_type: 1, order_goods_id: 1, order_type: 1, pay_type: 1,
  photo_preview: 1, popup_type: 1, proof_show: 1, read_number_status: 1, receive_status: 1, recharge_state: 1,
  refund: 1, refund_finish: 1, refund_rule: 1, refund_type: 1, return: 1, reward: 1, reward_array: 1,
  send_award_status: 1, send_type: 1, show_commission_level: 1, single_buy: 1, single_refund_enable: 1, status: 1,
  strengthen_state: 1, style_model: 1, success: 1, template_type: 1, thumps_up_status: 1, time_limit: 1, type: 1,
  update_condition: 1, url_type: 1, use_address: 1, use_coupon: 1, use_description: 1, user_delete: 1,
  verify_buyers_independent: 1, verify_service: 1, virtual_account_mailer_setting: 1, withdraw_state: 1,
  withdraw_type: 1,
}

/**
 * Lists that are always there. One whose name means a text elsewhere may be missing: it is read as `images || []`.
 * `'keyed'` are those whose name means a record by ids elsewhere.
 */
// prettier-ignore
export const lists: {
  [Name in Named<'list'>]: Name extends Named<'text' | 'note'>
    ? 'is a text elsewhere'
    : Name extends Named<'keyed'> ? 'keyed' : 1
} = {
  award: 1, award_stage: 1, can_use_goods_info: 1, coupon_info: 1, coupons: 1, crew_list: 1, dispatch_area: 1,
  extensions: 1, goods: 1, goods_ids: 1, goods_info: 'keyed', goods_list: 1, industry_list: 1, items: 1, label: 1,
  list: 1, log: 1, lose_list: 1, member_card: 1, member_goods_ids: 1, member_group_name: 1, options: 'keyed',
  orderGoods: 1, order_goods: 1, params: 1, pay_list: 1, power_list: 1, preferential_rules: 1, reward: 1,
  reward_array: 1, reward_list: 1, select: 1, span_detail: 1, span_detail_now: 1, spec: 1, thumb_all: 1, type_list: 1,
  warehouse_settings: 1, withdraw_type: 1,
}

/** Lists and records that may be missing; with `'[]'` those whose name means a text elsewhere that is always there. */
// prettier-ignore
export const spared: {
  [Name in Exclude<Named<'spared'>, Named<'list' | 'other'>>]: Name extends Named<'text'> ? '[]' : 1
} = {
  activities: 1, activity_package: 1, activity_return_data: 1, activity_rules: 1, activity_value: 1,
  addressComponent: 1, alipay: '[]', appointment: 1, appointment_info: 1, appointment_setting: 1, apps: 1, article: 1,
  assessment: 1, banner: '[]', bind_user: 1, buy_button_settings: 1, buy_limit_info: 1,
  chain_shop_info: 1, children: 1, code_info: 1, commission: '[]', commission_level: '[]', contact_settings: 1,
  contacts: 1, copyright: 1, corvalyn: 1, coupon: 1, coupon_data: 1, coupon_title: 1, custom_order_data: 1,
  date: '[]', delivery: 1, dispatch_intracity_error: 1, dispatch_template: 1, dispatch_type: 1,
  dispatch_verify_delivery_time_settings: 1, drop_ship_data: 1, end: '[]', every_ladder_min_price: 1, express: 1,
  extend: 1, extra_discount_rules_package: 1, extra_package: 1, extra_price_package: 1, form: 1, form_data: 1,
  free_dispatch: 1, fullReduce: 1, full_deduct: 1, gift_card: 1, goods_coupon: 1, goods_data: 1, groups: 1,
  groupsFission: 1, groupsRebate: 1, groups_data: 1, groups_fission: 1, groups_fission_data: 1,
  groups_fission_team_info: 1, groups_rebate: 1, groups_rebate_data: 1, groups_rebate_team_info: 1,
  groups_team_info: 1, image_compression_rule: 1, invoice_info: 1, labels: 1, ladder_price: 1, location: 1,
  login_auth_setting: 1, member_assessment: 1, member_level_name: '[]', member_price: 1, merchant_form_ids: 1,
  merchant_info: 1, more_goods_info: 1, not_join: 1, page_setup: 1, plan_extend_field: 1, plugin_identification: 1,
  preheat_activity: 1, presell: 1, presell_data: 1, price_range: 1, proof: 1, rebate_balance: 1, rebate_credit: 1,
  rebate_red_package: 1, record: 1, red_package: 1, redpack: 1, refund_rule: 1, refund_setting: 1, rights: 1,
  rule_description: 1, sales: '[]', seckill: 1, settled_merchant: 1, share_info: 1, shop_coupon: 1, shop_goods: 1,
  shoppingReward: 1, single_order_pay_price: 1, start: '[]', sub_shop: 1, sub_shop_info: 1, sub_shop_tag: 1,
  supplementary: 1, suspension_button_setting: 1, team: 1, time_list: 1, user: 1, user_info: 1, verify: 1,
  verify_counting: 1, verify_counting_code: 1, verify_counting_settings: 1, verify_info: 1, verify_point: 1,
  virtual_account_data: 1, warehouseSettings: 1, warehouse_data: 1, wechat: '[]',
}
