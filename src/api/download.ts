import { get, type Nothing } from './endpoint'

/** The shop's app for phones; its links are complete addresses. */
export interface PhoneApp {
  app_info: { name: string; logo: string }
  download_url: { android: string; ios: string }
}

export const downloadApi = {
  downloadAppUrl: get<Nothing, PhoneApp>('/apps/uniapp/download'),
}
