import { randomUUID } from 'node:crypto'
import { extname } from 'node:path'
import { refuse, replies } from '../reply'
import { memory } from '../state'

const image = { max_size: 1024, extensions: ['jpg', 'jpeg', 'png', 'gif', 'webp'] }

export const upload = replies('orderApi', {
  getUploadSet: () => ({ settings: { image } }),

  uploadFile({ file }) {
    if (!file) throw refuse(100201, '请选择要上传的文件')
    // Pictures from the camera may have a name without an extension.
    const extension = extname(file.name).slice(1).toLowerCase() || 'jpg'
    if (!image.extensions.includes(extension)) throw refuse(100202, '不支持该文件格式')
    if (file.size > image.max_size * 1024) throw refuse(100203, `文件大小不能超过${image.max_size}KB`)
    const path = `uploads/${randomUUID()}.${extension}`
    memory().uploads.set(path, file)
    return { path }
  },
})
