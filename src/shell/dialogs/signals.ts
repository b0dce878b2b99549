import { shallowReactive } from 'vue'

interface Notice {
  title: string
  content: string
  tapped(): void
}

/** The toast, loading text and notification on screen. There is never more than one of each. */
export const signals = shallowReactive({
  toast: '',
  loading: '',
  notice: undefined as Notice | undefined,
})

const noticeTime = 5000

let toastTimer: ReturnType<typeof setTimeout> | undefined
/** Shows a toast. An empty text, such as a missing `message` of a reply, is ignored. */
export const showToast = (text: string, duration = 2000) => {
  if (!text) return
  clearTimeout(toastTimer)
  signals.toast = text
  toastTimer = setTimeout(() => {
    signals.toast = ''
  }, duration)
}

/** Removes a toast that is no longer true. */
export const hideToast = () => {
  signals.toast = ''
}

/** Shows the loading box. The page can't be tapped until `hideLoading`. */
export const showLoading = (title = '加载中') => {
  signals.loading = title
}

export const hideLoading = () => {
  signals.loading = ''
}

let noticeTimer: ReturnType<typeof setTimeout> | undefined
/** Shows a notification at the top of the app. */
export const showNotice = (notice: Notice) => {
  clearTimeout(noticeTimer)
  signals.notice = notice
  noticeTimer = setTimeout(() => {
    signals.notice = undefined
  }, noticeTime)
}
