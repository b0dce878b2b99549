const environment = import.meta.env
const origin = globalThis.location?.origin ?? ''

/** Where the shop's back end, files and web build live, and which shop this app serves; set for each deployment. */
export const config = {
  app_name: environment.VITE_APP_NAME,
  base_url: environment.VITE_BASE_URL ?? `${origin}/mall`,
  attachment_url: environment.VITE_ATTACHMENT_URL ?? `${origin}/mall/attachment/`,
  public_url: environment.VITE_PUBLIC_URL ?? `${origin}/mall/`,
  wap_dist_url: environment.VITE_WAP_DIST_URL ?? `${origin}/`,
  wap_url: environment.VITE_WAP_URL ?? origin,
  shop_id: Number(environment.VITE_SHOP_ID ?? 1),
  static_prefix: '/static/',
  /** Host of the enterprise-chat customer service; links to it open a conversation. */
  enterprise_chat_host: environment.VITE_ENTERPRISE_CHAT_HOST ?? '',
  /** Origin of the pay platform's page of results; without it that page hears nothing of ours. */
  pay_result_origin: environment.VITE_PAY_RESULT_ORIGIN ?? '',
  /** Map tiles, with {x}, {y} and {z}; without it maps show their marks on a plain ground. */
  map_tiles_url: environment.VITE_MAP_TILES_URL ?? '',
}
