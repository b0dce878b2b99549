import { markRaw, shallowReactive, type Component, type ComponentPublicInstance } from 'vue'
import { cover } from '@/tessaroLib/covers'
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
  /** What is drawn of it. */
  box?: ComponentPublicInstance
}

/** Questions and sheets above the pages, the topmost last. */
export const layers = shallowReactive<Layer[]>([])
let nextId = 0

/** Shows a component above the pages until it emits `close`; `dismissed` is the answer of a shopper who goes back. */
export const openLayer = <Box extends Component>(
  component: Box,
  props: Omit<Inputs<Box>, 'onClose'>,
  dismissed: Answer<Box>,
): Promise<Answer<Box>> =>
  new Promise((resolve) => {
    const id = nextId++
    const close = (answer: Answer<Box>) => {
      const index = layers.findIndex((layer) => layer.id === id)
      if (index >= 0) layers.splice(index, 1)
      uncover()
      resolve(answer)
    }
    const { style, isCovered, uncover } = cover({
      // It answers a tap on whatever lies on top.
      rank: 3,
      dismiss() {
        close(dismissed)
        return true
      },
      element: () => layer.box?.$el as Element | undefined,
    })
    // They would cover the question.
    hideLoading()
    signals.toast = ''
    const layer: Layer = { id, component: markRaw(component), inputs: { ...props, style, onClose: close }, isCovered }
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
