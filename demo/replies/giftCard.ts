import { replies } from '../reply'

export const giftCard = replies('giftCardApi', {
  giftCardSetting: () => ({
    data: {
      active_center_banner: '',
      active_center_title: '激活中心',
      card_center_banner: '',
      card_center_title: '礼品卡中心',
      card_title: '礼品卡',
    },
  }),
})
