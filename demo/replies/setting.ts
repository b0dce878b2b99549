import { codeOf } from '../codes'
import { metres } from '../position'
import { replies } from '../reply'
import { places } from '../seed/cities'
import { privacyPolicy } from '../seed/settings'

export const setting = replies('settingApi', {
  getSysSetting: ({ state, origin }) => ({
    ...state.settings,
    shop_domain: origin,
    corvalyn: { api_key: 'demo', domain: `${origin}/mall/chat` },
  }),

  getAddress({ data }) {
    const [lng = 0, lat = 0] = (data.location ?? '').split(',')
    const [nearest] = [...places].sort((one, other) => metres({ lat, lng }, one) - metres({ lat, lng }, other))
    return { addressComponent: nearest.addressComponent }
  },

  getChannelStatus: () => ({ h5: 1, wechat: 1, wxapp_setting: { maintain: '0' } }),

  getWxCode: ({ origin }) => ({ url: codeOf(origin, '/') }),

  runAsyncTask: () => ({}),

  getVerifySetting: () => ({
    data: {
      verify_compulsive_buyers: '1',
      verify_order_remind: '1',
      verify_order_remind_content: '请在营业时间内凭提货码到店提货，提货码请勿转发他人。',
      verify_buyers_independent: '0',
    },
  }),

  getAppSettings: () => ({
    settings: { enable_wechat_login: '1', privacy_agreement: { title: '隐私政策', content: privacyPolicy } },
  }),

  getWareSetting: () => ({ data: { status: '0' } }),
})
