import { computed, inject, onBeforeUnmount, provide, shallowReactive, type ComputedRef, type InjectionKey } from 'vue'

type IsBusy = () => boolean

const sendButtons: InjectionKey<Set<IsBusy>> = Symbol('sendButtons')

/**
 * For the frame around forms, in `setup`: whether a button inside is sending its form. The frame makes its content
 * `inert` then, so that the shopper sees what the mall gets.
 */
export const useFormLock = (): ComputedRef<boolean> => {
  const buttons = shallowReactive(new Set<IsBusy>())
  provide(sendButtons, buttons)
  return computed(() => [...buttons].some((isBusy) => isBusy()))
}

/** For a button that sends a form, in `setup`: locks the frame around it while it is busy. */
export const locksForm = (isBusy: IsBusy) => {
  const buttons = inject(sendButtons, undefined)
  buttons?.add(isBusy)
  onBeforeUnmount(() => buttons?.delete(isBusy))
}
