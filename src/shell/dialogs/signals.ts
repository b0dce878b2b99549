import { shallowReactive } from 'vue'

interface Notice {
  title: string
  content: string
  tapped(): void
}

/** What the app tells without a question: one of each kind at a time. */
export const signals = shallowReactive({
  toast: '',
  loading: '',
  notice: undefined as Notice | undefined,
})

const noticeTime = 5000

let toastTimer: ReturnType<typeof setTimeout> | undefined
/** The app's one road for toasts; without a text, as of a reply that has none, nothing shows. */
export const showToast = (text: string, duration = 2000) => {
  if (!text) return
  clearTimeout(toastTimer)
  signals.toast = text
  toastTimer = setTimeout(() => {
    signals.toast = ''
  }, duration)
}

/** Takes back a toast that no longer holds. */
export const hideToast = () => {
  signals.toast = ''
}

/** Shows that work is under way; until `hideLoading` nothing on the page can be tapped. */
export const showLoading = (title = '加载中') => {
  signals.loading = title
}

export const hideLoading = () => {
  signals.loading = ''
}

let noticeTimer: ReturnType<typeof setTimeout> | undefined
/** A notice at the top of the app. */
export const showNotice = (notice: Notice) => {
  clearTimeout(noticeTimer)
  signals.notice = notice
  noticeTimer = setTimeout(() => {
    signals.notice = undefined
  }, noticeTime)
}
