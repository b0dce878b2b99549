import type { ComponentPublicInstance } from 'vue'
import { router } from '@/router'
import { homePage } from '@/routes/route'
import { pageOf } from '@/shell'

/** Whether a block stands on the front page, wherever the shopper is meanwhile. */
export const isOnFrontPage = (block: Pick<ComponentPublicInstance, '$parent'>) =>
  (pageOf(block)?.route ?? router.currentRoute.value).path === homePage
