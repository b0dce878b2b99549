import { markRaw, shallowReactive, watch, type Component, type ComponentPublicInstance } from 'vue'
import { cover } from '@/tessaroLib/covers'
import { stack, topPage } from '../openPages'
import { hideLoading, showLoading, showToast, signals } from './signals'

/** The properties and event handlers of a component. */
type Inputs<Box> = Box extends new (...parameters: never) => { $props: infer Props } ? Props : never
/** The type of the value that a component emits with `close`. */
type Answer<Box> =
  Inputs<Box> extends { onClose?: (...answer: infer Given) => unknown }
    ? Given extends [infer First]
      ? First
      : void
    : never

interface Layer {
  id: number
  component: Component
  inputs: object
  isCovered(): boolean
  isOnScreen(): boolean
  /** The component's instance while it is drawn. */
  box?: ComponentPublicInstance
}

/** Questions and sheets above the pages. The last one is on top. */
export const layers = shallowReactive<Layer[]>([])
let nextId = 0

/**
 * Shows a component above the current page until it emits `close`, and returns the emitted value. Returns `dismissed`
 * if the shopper goes back or the page closes. The component is hidden while another page is open.
 */
export const openLayer = <Box extends Component>(
  component: Box,
  props: Omit<Inputs<Box>, 'onClose'>,
  dismissed: Answer<Box>,
): Promise<Answer<Box>> =>
  new Promise((resolve) => {
    const id = nextId++
    const page = topPage()
    const isOnScreen = () => !page || page === topPage()
    const close = (answer: Answer<Box>) => {
      const index = layers.findIndex((layer) => layer.id === id)
      if (index >= 0) layers.splice(index, 1)
      uncover()
      stopWatching()
      resolve(answer)
    }
    const stopWatching = watch(
      () => !page || stack.includes(page),
      () => close(dismissed),
    )
    const { style, isCovered, uncover } = cover({
      // Above all layers of the page, as it is the answer to a tap on the topmost of them.
      rank: 3,
      dismiss() {
        if (!isOnScreen()) return false
        close(dismissed)
        return true
      },
      isOnScreen,
      element: () => layer.box?.$el as Element | undefined,
    })
    // The loading box and a toast would cover the question.
    hideLoading()
    signals.toast = ''
    const inputs = { ...props, style, onClose: close }
    const layer: Layer = { id, component: markRaw(component), inputs, isCovered, isOnScreen }
    layers.push(layer)
  })

/**
 * Like `openLayer`, for a component that has to be loaded first. If that fails, it shows a toast. Then, and if the shopper
 * has left the page meanwhile, it returns `dismissed`.
 */
export const openSheet = async <Box extends Component>(
  load: () => Promise<{ default: Box }>,
  props: Omit<Inputs<Box>, 'onClose'>,
  dismissed: Answer<Box>,
): Promise<Answer<Box>> => {
  const page = topPage()
  showLoading()
  try {
    const { default: component } = await load()
    if (topPage() !== page) return dismissed
    return await openLayer(component, props, dismissed)
  } catch (error) {
    console.error('A sheet could not be loaded', error)
    hideLoading()
    showToast('网络不给力，请稍后再试')
    return dismissed
  }
}
