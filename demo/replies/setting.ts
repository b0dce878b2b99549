import { replies } from '../reply'
import { privacyPolicy } from '../seed/settings'

export const setting = replies('settingApi', {
  getSysSetting: ({ state }) => state.settings,

  getAddress: () => ({
    addressComponent: { province: '浙江省', city: '杭州市', district: '西湖区', adcode: '330106' },
  }),

  getChannelStatus: () => ({ h5: 1, wechat: 1, wxapp_setting: { maintain: '0' } }),

  getWxCode: () => ({ url: 'codes/mini-program.png' }),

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
