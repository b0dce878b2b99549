import type { Code, Flag, Id, MediaPath, Money, Numeric } from './common'

/**
 * The plugins that the shop has. Read them from `store.state.setting.pluginsPerms`, which leaves out those that are
 * off.
 */
export type PluginsPerms = Partial<Record<Plugin, unknown>>

type Plugin =
  | 'article'
  | 'broadcast'
  | 'chainShop'
  | 'commission'
  | 'commissionAssessment'
  | 'competeCommission'
  | 'consumeDraw'
  | 'consumeReward'
  | 'corvalyn'
  | 'creditShop'
  | 'creditSign'
  | 'customerService'
  | 'diyform'
  | 'dropShip'
  | 'giftCard'
  | 'groups'
  | 'groupsFission'
  | 'groupsRebate'
  | 'individuationShare'
  | 'memberAudit'
  | 'newGifts'
  | 'performanceAward'
  | 'presell'
  | 'rechargeReward'
  | 'seckill'
  | 'shoppingReward'
  | 'verify'
  | 'verifyCounting'
  | 'warehouse'
  | 'wxapp'

export interface BasicSetting {
  name: string
  logo: MediaPath
  /** Shown while pictures of products load. */
  loading: MediaPath
  /** The sign for sold-out products. */
  sale_out: MediaPath
  agreement_name: string
  /** HTML. */
  agreement_content: string
  /** Whether tapped pictures open in full screen. */
  photo_preview: Flag
  /** "0": the mall is closed. */
  mall_status: Flag
}

export interface ArticleSettings {
  title: string
  /** "1" a list with small pictures, "2" two columns. */
  template_type: Code
  banner?: { imgurl: string; linkurl: string }[]
  /** How many seconds a shared article has to be read until it earns its reward. */
  reward_time_limit: Numeric
}

/** The floating buttons. */
export interface LayerGroupSetting {
  status: Numeric
  /** The number 0 places the buttons in a row; the text "0" does not. */
  button_style: Numeric
  /** 1: the menu is open at first. */
  expansion_method: Numeric
}

export interface LoginAuthSetting {
  /** "0" a built-in picture, "1" the operator's own, with areas for the two buttons. */
  type: Code
  /** Number of the built-in picture. */
  style: string
  thumb: MediaPath
  /** The areas of "立即登录" and "暂不登录", in percent of the picture. */
  diy_data: { x: Numeric; y: Numeric; w: Numeric; h: Numeric }[] | ''
}

interface LoadingLook {
  /** 0: pages show a skeleton screen in place of the indicator. */
  type: Numeric
  /** Number of the spinner. */
  style: Numeric
  color: string
  imgUrl?: string
}

export interface CopyrightStyle {
  /** "10" the shop's logo, "20" the operator's own. */
  logo_switch: Code
  logo: MediaPath
  message: string
  /** "20" shows `message_vip`. */
  message_switch: Code
  /** HTML. */
  message_vip: string
}

/** One way to reach the shop. */
export interface ShopContact {
  id: Id
  name: string
  content: string
  open: Numeric
}

export interface Copyright {
  open: Flag
  /** One of three looks. */
  style_model: '1' | '2' | '3'
  advanced_copyright: Flag
  /** What a tap on the footer opens: "1" `url`, which the app ignores; "2" the contact page. */
  url_type?: '1' | '2'
  url?: string
  style1: CopyrightStyle
  style2: CopyrightStyle
  style3: CopyrightStyle
  /** The name of this field differs between malls. */
  contacts?: ShopContact[]
}

export interface CoreSettings {
  mobile_loading: LoadingLook
  copyright?: Copyright
}

interface StorageProvider {
  image_compression: Numeric
  image_compression_rule?: { rule: string }
}

/** Where uploaded files are stored. The rules of a storage provider are in the field with its name. */
interface StorageSetting {
  /** "local" or the name of a provider. */
  type: string
  /** 20: the shop's own storage. */
  storage_model: Numeric
  [provider: string]: StorageProvider | Numeric
}

/** The shop as its operator configured it. */
export interface SystemSetting {
  basic: BasicSetting
  plugins: PluginsPerms
  /** 20: a mall of several merchants. */
  shop_type: Numeric
  shop_domain: string
  is_chain_shop: boolean
  /** "0": the platform has closed the mall. */
  admin_status: Flag
  member_audit_status?: Numeric
  /** The shop's words for balance and points. */
  balance_text: string
  credit_text: string
  recharge_state: Flag
  withdraw_state: Flag
  theme_color: string
  show_comment: string
  share: { title: string; description: string; logo: MediaPath }
  article?: ArticleSettings
  storage: StorageSetting
  shop_attachment_url: string
  login_auth_setting?: LoginAuthSetting
  registry_settings: {
    /** The scenes that need a bound mobile number. */
    bind_scene: Partial<Record<string, Flag>>
    h5_login_method: Numeric
  }
  suspension_button_setting?: LayerGroupSetting
  /** The shop's words for free orders in teams. */
  groups_fission?: { mian: string; miandan: string; pintuanjia: string; pintuanmiandan: string }
  /** Names of the ways of dispatch ("10", "20", "30"), and their order, joined by commas. */
  dispatch_name: Record<string, string>
  dispatch_sort: string
  core_settings: CoreSettings
  amap_key: string
  /** Whether the home page reminds the member of his unpaid order. */
  strengthen_state: Flag
  appointment_setting?: { remind: Numeric }
  corvalyn?: { api_key: string; domain: string }
}

export interface ChannelStatus {
  h5: Numeric
  wechat: Numeric
  wxapp_setting: { maintain: Flag }
}

/** How products are picked up and verified. */
export interface VerifySetting {
  /** Whether the buyer has to choose a point. */
  verify_compulsive_buyers: Numeric
  /** 1: the buyer is shown the text in the next field. */
  verify_order_remind: Numeric
  verify_order_remind_content: string
  /** Whether the buyer may confirm the pick-up himself. */
  verify_buyers_independent: Numeric
}

export interface AppSettings {
  enable_wechat_login: Numeric
  /** `content` is HTML. */
  privacy_agreement: { title: string; content: string }
}

export interface AddressComponent {
  province: string
  city: string
  district: string
  adcode: string
}

export interface UploadSetting {
  /** In KB. */
  max_size: number
  extensions: string[]
}

/** The points rules: `basic_credit_num` points are worth `credit_num` yuan. */
export interface CreditSetting {
  credit_text: string
  /** "2": a member collects at most `credit_limit` points. */
  credit_limit_type: string
  credit_limit: Numeric
  basic_credit_num: Numeric
  credit_num: Money
  /** "0": orders can't be paid with points. */
  credit_state: Flag
}
