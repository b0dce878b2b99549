import { describe, expect, it, vi } from 'vitest'
import { ImgCompressor, multipleUpload } from './files'

const { uploadFile, pictureInfo, drawPicture } = vi.hoisted(() => ({
  uploadFile: vi.fn(),
  pictureInfo: vi.fn(),
  drawPicture: vi.fn(),
}))
vi.mock('@/api', async () => ({ ...(await import('@/api/endpoint')), api: { orderApi: { uploadFile } } }))
vi.mock('@/shell', () => ({ pictureInfo, drawPicture }))

describe('multipleUpload', () => {
  it('returns the paths in the order of the files, or rejects if one fails', async () => {
    uploadFile.mockImplementation(async (file: string) =>
      file === 'bad' ? { error: 1 } : { error: 0, path: `stored/${file}` },
    )
    expect(await multipleUpload(['a', 'b'])).toEqual(['stored/a', 'stored/b'])
    await expect(multipleUpload(['a', 'bad', 'b'])).rejects.toBe('文件上传失败')
    await expect(multipleUpload([])).rejects.toBe('文件上传失败')
  })
})

describe('ImgCompressor', () => {
  it.each([
    [
      { width: 400, height: 200 },
      { width: 100, height: 50 },
    ],
    [
      { width: 150, height: 450 },
      { width: 33, height: 100 },
    ],
    [
      { width: 80, height: 60 },
      { width: 80, height: 60 },
    ],
  ])('shrinks %j to %j', async (size, small) => {
    pictureInfo.mockResolvedValue(size)
    drawPicture.mockResolvedValue('small.png')
    expect(await new ImgCompressor().getWxFilePath('logo.png')).toBe('small.png')
    expect(drawPicture).toHaveBeenLastCalledWith('logo.png', small)
  })

  it('rejects when the picture can not be read', async () => {
    pictureInfo.mockRejectedValue(new Error('unreadable'))
    await expect(new ImgCompressor().getWxFilePath('logo.png')).rejects.toThrow('unreadable')
  })
})
