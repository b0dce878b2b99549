import { defineComponent } from 'vue'
import { replyOrReason } from '@/api'
import type { BlockEvent, DecorateComponent } from '@/api/records/design/types'
import type { GoodsRecord } from '@/api/records/goods'
import type { MerchantRecord } from '@/api/records/merchant'
import { unasked } from '@/api/request/unasked'
import { titledBy } from '@/common/titledBy'
import { LazyListMixin } from '@/components/decorate/lazyList/LazyListMixin'
import { answerEvent } from '@/components/decorate/templates-shim/answerEvent'
import type { PageAnswers } from '@/components/decorate/templates-shim/blockEvents'
import { BuyMixin } from '@/components/goods/BuyMixin'
import { merchantPreview } from '@/components/goods/openMerchant'
import { CommonPageMixin } from '@/components/page/CommonPageMixin'
import { decorator, loadDecoratePage } from '@/decorator'
import { designIdOf } from '@/decorator/parameters'
import { pageCover } from '@/mall/pageCover'
import { isOnScreen, localStorage, pageOf, showToast, type ChatShare } from '@/shell'
import { store } from '@/store'
import { merchantPageState } from '@/store/decorate/states'
import { posterOfShop, store as posterStore } from '@/store/posterData'
import type { ShopFrame } from './MerchantPage.vue'
import { chatShareOf } from './shareMessage'

const closedNotice: DecorateComponent<'notice_modules'> = {
  id: 'notice_modules',
  _comIndex_: 'notice_modules_closed',
  imgName: 'decorate/merchant_shop_closed.png',
  tip: '店铺已打烊',
  showBtn: true,
}

/** Blocks with the products that the merchant recommends appear on the shop's front page alone. */
const isOfFrontPage = ({ _comIndex_ }: DecorateComponent) => _comIndex_.endsWith('_merchant')

/** Shared by the four pages of a merchant's shop: loads the merchant and his design, and shares the shop. */
export const MerchantMixin = defineComponent({
  mixins: [CommonPageMixin, LazyListMixin, BuyMixin, titledBy('title')],
  waitsForData: true,
  data() {
    const shop = designIdOf('merchant', this.$Route.query)
    return {
      shop,
      preview: merchantPreview(shop),
      merchant: undefined as MerchantRecord | undefined,
      /** The mall's message if it refused to send the merchant. */
      reason: '',
      isUnknown: false,
      /** A copy of the shop's design: the store holds that of one shop, and another may open above this page. */
      shopPage: merchantPageState(),
      isSharing: false,
      isHidden: false,
    }
  },
  computed: {
    isLogin: () => store.state.login.isLogin,
    storedPage: () => ({ ...store.state.decorate.merchantPage }),
    title(): string {
      return (
        this.shopPage.pageInfo.merchantInfo?.params?.name || this.preview || (this.isUnknown ? '店铺' : '加载中...')
      )
    },
    isClosed(): boolean {
      return String(this.merchant?.sub_shop_status) === '0'
    },
    pageList(): DecorateComponent[] {
      const { pageList, styleType } = this.shopPage
      const isFront = this.$options.name === 'MerchantIndexPage'
      const hasTitles = isFront || (styleType === 1 && !this.isClosed)
      const blocks = isFront ? pageList : pageList.filter((block) => !isOfFrontPage(block))
      const shown = hasTitles ? blocks : blocks.filter(({ id }) => id !== 'title')
      if (!this.isClosed) return shown
      // The notice stands right below the shop's head, where nobody misses it.
      const head = shown.findIndex(({ id }) => id === 'merchantInfo') + 1
      return [...shown.slice(0, head), closedNotice, ...shown.slice(head)]
    },
    isDesignLost(): boolean {
      const { pageLoading, designId } = this.storedPage
      return !pageLoading && designId !== this.shop && !this.shopPage.pageList.length
    },
    frame(): ShopFrame {
      const isLost = this.isUnknown || this.isDesignLost
      // Nothing is drawn before the merchant's name is there, and the page's own content follows the last block:
      // whatever came later would push down what the shopper is reading.
      const blocks = isLost || !this.shopPage.pageInfo.merchantInfo ? [] : this.getPageList
      const isWhole = this.shopPage.designId === this.shop && blocks.length === this.pageList.length
      return {
        page: this.shopPage,
        blocks,
        state: isLost ? 'lost' : isWhole ? 'shown' : 'loading',
        reason: this.reason,
        isSharing: this.isSharing,
      }
    },
    isCovered(): boolean {
      return this.frame.state === 'loading' && !this.frame.blocks.length
    },
  },
  watch: {
    storedPage: {
      immediate: true,
      handler(page: ReturnType<typeof merchantPageState>) {
        if (this.isHidden || page.designId !== this.shop) return
        // The store drops the data of the blocks when another shop opens, but this page still shows them.
        this.shopPage = { ...page, pageInfo: { ...this.shopPage.pageInfo, ...page.pageInfo } }
      },
    },
    isCovered: {
      immediate: true,
      handler(isCovered: boolean) {
        if (isCovered) pageCover.show()
        else pageCover.hide()
      },
    },
  },
  mounted() {
    // Links within the shop may leave out its id, which then comes from here.
    if (this.$Route.query.shop) localStorage.setItem('merchant__id', this.shop)
  },
  beforeUnmount() {
    pageCover.hide()
  },
  onShow(wasAway) {
    this.isHidden = false
    void this.loadMerchant(wasAway)
  },
  onHide() {
    this.isHidden = true
  },
  onShareToChat(): ChatShare {
    const path = `/pagesMerchant/index/index?${this.$_shareQuery({ shop: this.shop })}`
    return this.merchant ? chatShareOf(this.merchant) : { ...this.$_shareCard(), path }
  },
  methods: {
    async loadMerchant(isUnasked = false) {
      const page = pageOf(this)
      if (!page) return
      const { path, query } = page.route
      const ask = async () => {
        const module = await decorator.loadModule('merchantInfo')
        const load = () => module.getMerchantInfo(this.shop, { path, query }, () => isOnScreen(this))
        return isUnasked ? unasked(load) : load()
      }
      const { reply, reason } = await replyOrReason(ask())
      this.reason = reason
      this.isUnknown = !reply && !this.merchant
      if (!reply) return
      this.merchant = reply.data
    },
    /** Loads everything again, with `loadOwn` the page's own content. */
    async retry(loadOwn: () => unknown) {
      await Promise.all([this.loadMerchant(), loadDecoratePage(this.$Route.path, this.$Route.query, true), loadOwn()])
    },
    /** For a list that starts anew: scrolls up to its beginning if the shopper is further down. */
    scrollUpTo(start: unknown) {
      const { scroller } = pageOf(this) ?? {}
      if (!scroller || !(start instanceof HTMLElement)) return
      const top = start.getBoundingClientRect().top - scroller.getBoundingClientRect().top
      if (top < 0) scroller.scrollTop += top
    },
    buyListed(goods: GoodsRecord) {
      void this.buyGoods(goods)
    },
    share() {
      if (!this.merchant) return
      posterStore.commit('posterData/setPosterData', posterOfShop(this.merchant))
      this.isSharing = true
    },
    eventHandler(event: BlockEvent) {
      const answers: PageAnswers = {
        'goods/clickBuyBtn': ({ value }) => (this.isClosed ? showToast('商户已打烊') : this.buyGoods(value)),
        'merchantInfo/onShare': () => this.share(),
      }
      return answerEvent(event, answers)
    },
  },
})
