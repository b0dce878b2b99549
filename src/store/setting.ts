import { api, succeeded, successOf, type ApiResult } from '@/api'
import { apiErrorCodes } from '@/api/errorCodes'
import type { GiftCardSetting } from '@/api/records/giftCard'
import type {
  AppSettings,
  ArticleSettings,
  ChannelStatus,
  LayerGroupSetting,
  LoginAuthSetting,
  PluginsPerms,
  SystemSetting,
  VerifySetting,
} from '@/api/records/setting'
import { chooseStore } from '@/api/request/chosenStore'
import { attachment, type ShopStorage } from '@/common/attachment'
import { download } from '@/shell'
import { localStorage } from '@/shell/storage'
import { isOn, isThere } from '@/util/isOn'
import { readJson } from '@/util/objects'
import { staticImg } from '@/util/staticPicture'
import { store } from './instance'
import { themePresets, type ThemePreset } from './themePresets'

export interface City {
  name: string
  code?: string
}

const cacheTime = 10000
const storedReply = 302

const giftBanner = () => staticImg('activity/gift_card/covert-banner.png')
const giftBackground = () => staticImg('activity/gift_card/gift_bg.png')

const storedCity = (): City[] | '' => readJson<City[]>(localStorage.getItem('showCity') ?? '') ?? ''

const state = () => ({
  /** The last successful settings reply; empty until then. */
  systemSetting: {} as Partial<SystemSetting>,
  /** The plugins that the shop has; those that are off are left out. */
  pluginsPerms: {} as PluginsPerms,
  show_comment: '0',
  theme_color: 'default',
  wapUrl: '',
  is_merchant: false,
  is_chain_shop: false,
  shopStorage: { attachmentUrl: '', attachmentSuffix: '' } as ShopStorage,
  articleSettings: { banner: [], title: '专题文章', template_type: '1', reward_time_limit: '' } as ArticleSettings,
  layerGroup: { status: 1, button_style: 1, expansion_method: 0 } as LayerGroupSetting,
  giftSetting: {
    active_center_banner: giftBanner(),
    active_center_title: '激活中心',
    card_center_banner: giftBackground(),
    card_center_title: '礼品卡中心',
    card_title: '礼品卡',
  } as GiftCardSetting,
  dropSettings: { wap_template: 0, status: 0 },
  wareSetting: 0,
  cacheLoadingImg: '',
  login_bg_path: '',
  appSettings: {} as Partial<AppSettings>,
  channelStatus: {} as Partial<ChannelStatus>,
  verifySetting: {} as Partial<VerifySetting> & { verify_perm?: boolean },
  /** The mall is closed: all pages redirect to `closePage`. */
  closeStatus: false,
  /** The shop hasn't admitted this member yet: the home page opens the audit page. */
  isForceToaudit: false,
  signModelShow: false,
  locationPosition: { lat: localStorage.getItem('lat') ?? '', lng: localStorage.getItem('lng') ?? '' },
  showCity: storedCity(),
  /** A distributor's picture, for all his posters; empty until he has opened his distributor's poster. */
  avatar: '',
})
type State = ReturnType<typeof state>

export const isMerchantMall = (settings: Partial<SystemSetting>) => Number(settings.shop_type) === 20

const mutations = {
  setSystemSetting(state: State, settings: Partial<SystemSetting>) {
    state.systemSetting = settings
    state.pluginsPerms = Object.fromEntries(
      Object.entries(settings.plugins || {}).filter(([, value]) => isThere(value)),
    )
    state.wapUrl = settings.shop_domain ?? ''
    state.theme_color = settings.theme_color ?? ''
  },
  setIsMerchant(state: State, settings: Partial<SystemSetting>) {
    state.is_merchant = isMerchantMall(settings)
  },
  setIsChainShop(state: State, flag: boolean) {
    state.is_chain_shop = flag
  },
  setShopStorage(state: State, settings: Partial<SystemSetting>) {
    const { storage, shop_attachment_url } = settings
    const isOwn = Number(storage?.storage_model) === 20
    const rules = storage && storage.type !== 'local' ? storage[storage.type] : undefined
    const compresses = typeof rules === 'object' && Number(rules.image_compression) === 1
    state.shopStorage = {
      attachmentUrl: isOwn ? (shop_attachment_url ?? '') : '',
      attachmentSuffix: isOwn && compresses ? (rules.image_compression_rule?.rule ?? '') : '',
    }
  },
  setAvatar(state: State, avatar: string) {
    state.avatar = avatar
  },
  setComment(state: State, flag: string) {
    state.show_comment = flag
  },
  setArticleSettings(state: State, settings: ArticleSettings) {
    state.articleSettings = settings
  },
  setLayerGroup(state: State, setting: LayerGroupSetting) {
    state.layerGroup = setting
  },
  setDropSetting(state: State, settings: State['dropSettings']) {
    state.dropSettings = settings
  },
  setWareSetting(state: State, status: number) {
    state.wareSetting = status
  },
  setAppSettings(state: State, settings: Partial<AppSettings>) {
    state.appSettings = settings
  },
  setChannelStatus(state: State, status: Partial<ChannelStatus>) {
    state.channelStatus = status
  },
  setVerifySetting(state: State, setting: State['verifySetting']) {
    state.verifySetting = setting
  },
  setCloseStatus(state: State, flag: boolean) {
    state.closeStatus = flag
  },
  setForceToaudit(state: State, flag: boolean) {
    state.isForceToaudit = flag
  },
  signModelShow(state: State, flag: boolean) {
    state.signModelShow = flag
  },
  setCacheLoadingImg(state: State, path: string) {
    state.cacheLoadingImg = path
  },
  setPath(state: State, path: string) {
    state.login_bg_path = path
  },
  setGiftCardSetting(state: State, setting: Partial<GiftCardSetting>) {
    state.giftSetting = {
      ...state.giftSetting,
      ...setting,
      active_center_banner: setting.active_center_banner || giftBanner(),
      card_center_banner: setting.card_center_banner || giftBackground(),
    }
  },
  setLocationPosition(state: State, position: { lat: string | number; lng: string | number }) {
    const { lat, lng } = position
    state.locationPosition = { lat: String(lat), lng: String(lng) }
    localStorage.setItem('lat', String(lat))
    localStorage.setItem('lng', String(lng))
  },
  setShowCity(state: State, city: City[]) {
    localStorage.setItem('showCity', JSON.stringify(city))
    state.showCity = city
  },
}

/** Writes a successful reply with the shop's settings into the store, and loads the settings of its plugins. */
const applySettings = (settings: SystemSetting) => {
  store.commit('setting/setComment', settings.show_comment)
  store.commit('setting/setSystemSetting', settings)
  store.commit('setting/setIsMerchant', settings)
  store.commit('setting/setShopStorage', settings)
  if (settings.article) store.commit('setting/setArticleSettings', settings.article)
  store.commit('setting/setIsChainShop', settings.is_chain_shop)
  if (!settings.is_chain_shop) chooseStore('')
  if (settings.suspension_button_setting) store.commit('setting/setLayerGroup', settings.suspension_button_setting)
  const { plugins } = settings
  // After `setShopStorage`, which tells where the loading picture is stored.
  const loads = [
    store.dispatch('setting/getLoginImg', settings.login_auth_setting),
    store.dispatch('setting/getLoadingImg', settings.basic?.loading),
    store.dispatch('setting/getGiftCardSetting', plugins),
    store.dispatch('setting/getDropSetting', plugins),
    store.dispatch('setting/getWareSetting', plugins),
  ]
  for (const load of loads) load.catch((failure) => console.log('Some settings could not be loaded', failure))
}

const downloaded = async (address: string, commit: (path: string) => void) => {
  const answer = await download(address).catch(() => undefined)
  if (answer?.status === 200) commit(answer.path)
}

const actions = {
  async getSysSetting(): Promise<ApiResult<SystemSetting> & SystemSetting> {
    const reply = await api.settingApi.getSysSetting({}, { cache: cacheTime })
    if (succeeded(reply)) {
      // A cached reply has been applied before; applying it again would load all plugins' settings again.
      if (reply.StatusCode !== storedReply) applySettings(reply)
      return reply
    }
    if (reply.error === apiErrorCodes.CREDIT_PERM_CODE) store.commit('setting/setSystemSetting', {})
    throw reply
  },
  async getAppSettings(): Promise<ApiResult<{ settings?: AppSettings }>> {
    const reply = await api.settingApi.getAppSettings()
    if (succeeded(reply)) store.commit('setting/setAppSettings', reply.settings ?? {})
    return reply
  },
  async getChannelStatus(): Promise<ApiResult<ChannelStatus> & ChannelStatus> {
    const reply = await api.settingApi.getChannelStatus({}, { cache: cacheTime })
    if (!succeeded(reply)) throw reply.message
    store.commit('setting/setChannelStatus', reply)
    return reply
  },
  async getVerifySetting(): Promise<VerifySetting> {
    const reply = await api.settingApi.getVerifySetting({}, { cache: cacheTime })
    if (succeeded(reply)) {
      store.commit('setting/setVerifySetting', { ...reply.data, verify_perm: true })
      return reply.data
    }
    if (reply.error !== apiErrorCodes.CREDIT_PERM_CODE) return Promise.reject()
    store.commit('setting/setVerifySetting', { verify_perm: false })
    throw reply.error
  },
  async getChainShopOpen(): Promise<ApiResult<{ data: unknown }>> {
    const reply = await api.chainShopApi.getChainShopOpen()
    if (succeeded(reply)) store.commit('setting/setIsChainShop', isOn(reply.data))
    return reply
  },
  /** Fetches the login picture of the shop's style ahead, so that the login request can show it at once. */
  async getLoginImg(_: unknown, setting?: LoginAuthSetting): Promise<void> {
    // Style 1 has a picture for each theme, which isn't fetched ahead.
    if (setting?.type !== '0' || Number(setting.style) === 1) return
    await downloaded(staticImg(`login/style${setting.style}.png`), (path) => store.commit('setting/setPath', path))
  },
  async getLoadingImg(_: unknown, loading?: string): Promise<void> {
    const address = loading
      ? attachment(store.state.setting.shopStorage, loading)
      : staticImg('decorate/goods_col2.png')
    await downloaded(address, (path) => store.commit('setting/setCacheLoadingImg', path))
  },
  async getGiftCardSetting(_: unknown, plugins?: PluginsPerms): Promise<void> {
    if (plugins?.giftCard === undefined) return
    const reply = await api.giftCardApi.giftCardSetting({}, { errorToast: false })
    if (succeeded(reply)) store.commit('setting/setGiftCardSetting', reply.data)
  },
  async getDropSetting(_: unknown, plugins?: PluginsPerms): Promise<void> {
    if (!plugins?.dropShip) return store.commit('setting/setDropSetting', { wap_template: 0, status: 0 })
    const reply = await api.dropShopApi.getDropSet({}, { errorToast: false })
    if (!succeeded(reply)) return
    const { wap_template, status } = reply.data
    store.commit('setting/setDropSetting', { wap_template: Number(wap_template), status: Number(status) })
  },
  async getWareSetting(_: unknown, plugins?: PluginsPerms): Promise<void> {
    if (!plugins?.warehouse) return store.commit('setting/setWareSetting', 0)
    const reply = await api.settingApi.getWareSetting({}, { errorToast: false })
    if (succeeded(reply)) store.commit('setting/setWareSetting', Number(reply.data.status))
  },
  /** Lets the member centre show its sign-in button if the shop has a daily sign-in at present. */
  async offerSignIn(): Promise<void> {
    const { login, setting } = store.state
    if (!setting.pluginsPerms.creditSign) return
    const call = api.signInApi.getSignInfo({ uid: login.userInfo.id ?? '' }, { errorToast: false })
    if (await successOf(call)) store.commit('setting/signModelShow', true)
  },
}

const getters = {
  getThemeColor: (state: State): Partial<ThemePreset> => themePresets[state.theme_color || 'default'] ?? {},
  appSettingGetter: (state: State) => ({
    ...state.appSettings,
    service_agreement: { ...state.systemSetting.basic },
  }),
  /** The shopper's position, for calls that sort by distance; an empty record while it is unknown. */
  knownPosition: ({ locationPosition: { lat, lng } }: State): { lat?: string; lng?: string } =>
    lat && lng ? { lat, lng } : {},
}

export const setting = { namespaced: true as const, state, mutations, actions, getters }
