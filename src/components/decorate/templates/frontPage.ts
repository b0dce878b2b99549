import type { ComponentPublicInstance } from 'vue'
import { router } from '@/router'
import { homePage } from '@/routes/route'
import { pageOf } from '@/shell'

/** Whether a block is part of the home page, even if another page is open by now. */
export const isOnFrontPage = (block: Pick<ComponentPublicInstance, '$parent'>) =>
  (pageOf(block)?.route ?? router.currentRoute.value).path === homePage
