import {
  computed,
  inject,
  onBeforeUnmount,
  provide,
  shallowReactive,
  watch,
  type ComputedRef,
  type InjectionKey,
} from 'vue'
import { restoreFocus } from '@/shell'

type IsBusy = () => boolean

const formLocks: InjectionKey<Set<IsBusy>> = Symbol('formLocks')

/**
 * For the frame around forms, in `setup`: whether a form inside is being sent. The frame makes its content `inert` then,
 * so that the shopper sees what the mall gets.
 */
export const useFormLock = (): ComputedRef<boolean> => {
  const locks = shallowReactive(new Set<IsBusy>())
  provide(formLocks, locks)
  const isSending = computed(() => [...locks].some((isBusy) => isBusy()))
  // What is `inert` loses the focus.
  watch(isSending, (isLocked) => isLocked || restoreFocus(), { flush: 'post' })
  return isSending
}

/** For what sends a form or fills it in, in `setup`: locks the frame around it while it is busy. */
export const locksForm = (isBusy: IsBusy) => {
  const locks = inject(formLocks, undefined)
  locks?.add(isBusy)
  onBeforeUnmount(() => locks?.delete(isBusy))
}
