/// <reference types="vite/client" />

interface ImportMetaEnv {
  readonly VITE_APP_NAME: string
  readonly VITE_BASE_URL?: string
  readonly VITE_ATTACHMENT_URL?: string
  readonly VITE_PUBLIC_URL?: string
  readonly VITE_WAP_DIST_URL?: string
  readonly VITE_WAP_URL?: string
  readonly VITE_SHOP_ID?: string
  readonly VITE_ENTERPRISE_CHAT_HOST?: string
  readonly VITE_MAP_TILES_URL?: string
  readonly VITE_PAY_RESULT_ORIGIN?: string
  readonly VITE_PUSH_MESSAGES?: string
}

declare module 'virtual:icons.css' {}

declare module 'virtual:replyShapes/*' {
  const shapes: import('../build/replyShapes').ReplyShapes
  export default shapes
}
