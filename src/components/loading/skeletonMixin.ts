import { defineComponent } from 'vue'
import { pageCover } from '@/mall/pageCover'
import { hideLoading, showLoading, topPage } from '@/shell'
import { store } from '@/store'

const ownSkeletons = [
  '/pagesGoods/goodList/index',
  '/pagesCustom/index/index',
  '/pagesGoods/detail/index',
  '/pagesMember/index/index',
]

/** For pages without a skeleton screen of their own: the system's indicator stands for it. */
export const skeletonMixin = defineComponent({
  created() {
    this.$watch(
      () => store.getters['loading/isSkeleton'],
      (isSkeleton) => {
        const page = topPage()
        // Pages below the top wait in silence.
        if (page?.screen !== this || ownSkeletons.includes(page.route.path)) return
        if (isSkeleton) showLoading('加载中')
        else hideLoading()
      },
      // The page stack knows the page once it is drawn.
      { flush: 'post' },
    )
    pageCover.show()
  },
})
