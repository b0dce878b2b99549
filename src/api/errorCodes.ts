/** The refusals of the back end that the app reacts to. */
export const apiErrorCodes = {
  NEED_LOGIN_CODE: 211223,
  INVALID_CODE: 211223,
  NEED_BIND_MOBILE_CODE: 211222,
  /** The shopper can log in, or bind his number, and go on. */
  NEED_ACCOUNT_CODE: [211223, 211222],
  MALL_CLOSE_CODE: [133019, 350000, 211239, 350002, 350001],
  MEMBER_DELETE_CODE: [211237, 211247, 211294],
  /** The page frame shows no toast for these. */
  NO_TOAST: [333201, 211305, 211303, 211302, 211301, 531027],
  /** The shop audits its members and the shopper is logged out. */
  MEMBER_AUDIT_NOT_LOGIN: 211305,
  MEMBER_AUDIT_AUDIT: [211303, 211302],
  CHAIN_SHOP_CLOSE: [121025, 121026, 121027, 121028, 121029, 121030],
  INVALID_GOODS_CODE: 200420,
  CREDIT_GOODS_INVALID_CODE: 520005,
  CREDIT_STATUS_CODE: 520006,
  /** The feature is not available to the shopper. */
  CREDIT_PERM_CODE: -10004,
  /** The shopper may not read this article. */
  ARTICLE_PERM_CODE: 531027,
  /** The shop has no distributors. */
  COMMISSION_CLOSE_CODE: 333201,
  /** The shopper is no distributor. */
  NOT_AGENT_CODE: 331200,
} as const

export const includesCode = (codes: readonly number[], code: unknown) => codes.some((known) => known === code)
