import { markRaw, shallowReactive, watch, type Component, type ComponentPublicInstance } from 'vue'
import { cover } from '@/tessaroLib/covers'
import { stack, topPage } from '../openPages'
import { hideLoading, showLoading, showToast, signals } from './signals'

/** What a component takes as properties and event handlers. */
type Inputs<Box> = Box extends new (...parameters: never) => { $props: infer Props } ? Props : never
/** What it gives with its event `close`. */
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
  /** What is drawn of it. */
  box?: ComponentPublicInstance
}

/** Questions and sheets above the pages, the topmost last. */
export const layers = shallowReactive<Layer[]>([])
let nextId = 0

/**
 * Shows a component above the page on screen until it emits `close`; `dismissed` is the answer of a shopper who goes back,
 * or whose page closes. Other pages don't show it.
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
      // It answers a tap on whatever lies on top.
      rank: 3,
      dismiss() {
        if (!isOnScreen()) return false
        close(dismissed)
        return true
      },
      isOnScreen,
      element: () => layer.box?.$el as Element | undefined,
    })
    // They would cover the question.
    hideLoading()
    signals.toast = ''
    const inputs = { ...props, style, onClose: close }
    const layer: Layer = { id, component: markRaw(component), inputs, isCovered, isOnScreen }
    layers.push(layer)
  })

/** Opens a layer whose code is fetched first; when that fails, the shopper is told and the layer counts as dismissed. */
export const openSheet = async <Box extends Component>(
  load: () => Promise<{ default: Box }>,
  props: Omit<Inputs<Box>, 'onClose'>,
  dismissed: Answer<Box>,
): Promise<Answer<Box>> => {
  showLoading()
  try {
    const { default: component } = await load()
    return await openLayer(component, props, dismissed)
  } catch (error) {
    console.error('A sheet could not be loaded', error)
    hideLoading()
    showToast('网络不给力，请稍后再试')
    return dismissed
  }
}
