import { replies } from '../reply'

export const share = replies('individuationShareApi', {
  getShare: () => ({
    data: {
      share_status: 1,
      share_image_type: 1,
      share_background_type: 1,
      share_color: '#ff3c29',
      share_image: '',
      is_activity_goods: 1,
      marketing_information: '好物推荐',
      share_title_type: 2,
      marketing_verbal_trick: '我发现了好东西：',
    },
  }),
})

export const download = replies('downloadApi', {
  downloadAppUrl: ({ state, origin }) => ({
    app_info: { name: state.settings.basic.name, logo: `${origin}/mall/attachment/${state.settings.basic.logo}` },
    download_url: { android: `${origin}/?from=android`, ios: `${origin}/?from=ios` },
  }),
})
