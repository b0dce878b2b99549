import { get, type Nothing } from './endpoint'

export const downloadApi = {
  downloadAppUrl: get<
    Nothing,
    { app_info: { name: string; logo: string }; download_url: { android: string; ios: string } }
  >('/apps/uniapp/download'),
}
