import { defineComponent } from 'vue'
import type { DecorateGoodsItem } from '@/common/decorator/kinds/goods'

/** Buying straight from a card, on every page that shows goods. */
export const BuyMixin = defineComponent({
  methods: {
    buyGoods({ gid }: DecorateGoodsItem) {
      this.$Router.auto({ path: '/pagesGoods/detail/index', query: { goods_id: String(gid) } })
    },
  },
})
