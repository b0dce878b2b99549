import { NotPermitted, savePicture, showDialog, showToast } from '@/shell'

/** Saves a picture in the phone's album, and tells the shopper whether it worked. */
export const saveToAlbum = async (path: string, done = '图片已成功保存到相册') => {
  try {
    await savePicture(path)
  } catch (failure) {
    return showToast(failure instanceof NotPermitted ? '无相册读写权限' : '图片没有保存成功')
  }
  await showDialog({ title: '保存成功', content: done, showCancel: false })
}
