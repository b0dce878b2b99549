import { api, succeeded } from '@/api'
import { drawPicture, pictureInfo } from '@/shell'

/** Uploads one local file. */
export const upload = (file: string) => api.orderApi.uploadFile(file)

/** Uploads local files at the same time and returns their stored paths; rejects if the mall refuses one of them. */
export const multipleUpload = async (files: string[]): Promise<string[]> => {
  const replies = await Promise.all(files.map(upload))
  const paths = replies.filter(succeeded).map(({ path }) => path)
  if (!paths.length || paths.length < files.length) throw '文件上传失败'
  return paths
}

const largest = 100

/** Shrinks pictures to at most 100 × 100 pixels. */
export class ImgCompressor {
  /** The size of the last picture. */
  imgInfo?: { width: number; height: number }

  compressSize() {
    const { width, height } = this.imgInfo ?? { width: largest, height: largest }
    const scale = Math.min(1, largest / Math.max(width, height))
    return { targetWidth: Math.round(width * scale), targetHeight: Math.round(height * scale) }
  }

  getImageInfo(source: string) {
    return pictureInfo(source)
  }

  /** Returns the path of the small picture. */
  async getWxFilePath(source: string) {
    this.imgInfo = await this.getImageInfo(source)
    const { targetWidth: width, targetHeight: height } = this.compressSize()
    return drawPicture(source, { width, height })
  }
}
