// @vitest-environment jsdom
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { FormField, FormFieldKind, FormParams } from '@/api/records/form'
import { showToast } from '@/shell'
import { formChecker } from './formChecker'
import { validDiyForm } from './validDiyForm'

const { multipleUpload } = vi.hoisted(() => ({ multipleUpload: vi.fn() }))
vi.mock('@/common/files', () => ({ multipleUpload }))
vi.mock('@/shell', () => ({ hideKeyboard: vi.fn(), hideLoading: vi.fn(), showLoading: vi.fn(), showToast: vi.fn() }))

beforeEach(() => vi.clearAllMocks())

const field = (id: string, params: FormParams): FormField => ({ id: id as FormFieldKind, _sortId: id, params })
const range = (from: string, to: string) => ({ start: { value: from }, end: { value: to } })

describe('a field', () => {
  it.each<[string, FormParams, string]>([
    ['singlelinetext', { title: '称呼', required: 1, value: '' }, '请填写称呼'],
    ['checkboxes', { title: '品类', required: true, value: [] }, '请填写品类'],
    ['pictures', { title: '照片', value: [] }, ''],
    ['city', { required: 1, status: 0, province: '浙江省' }, '请正确填写省市信息'],
    ['city', { required: 1, status: '1', province: '浙江省', city: '杭州市' }, '请正确填写省市区信息'],
    ['city', { required: 1, status: 2 }, '请填写正确的省份信息'],
    ['city', { status: 2 }, ''],
    ['daterange', { required: 1, ...range('2026-05-02', '') }, '请正确填写日期范围'],
    ['daterange', range('2026-05-02', ''), ''],
    ['daterange', range('2026-05-02', '2026-05-02'), ''],
    ['daterange', range('2026-05-02', '2026-05-01'), '开始日期应该小于结束日期'],
    ['datetimerange', range('2026-05-02 08:30', '2026-05-02 08:29'), '开始日期时间应该小于结束日期时间'],
    ['timerange', range('22:00', '06:00'), ''],
    ['timerange', { required: 1, ...range('', '06:00') }, '请正确填写时间范围'],
    ['telephone', { required: 1 }, '请填写手机号码'],
    ['telephone', { value: '12800000001' }, '请正确填写手机号码'],
    ['telephone', { value: '0571-88001234' }, ''],
    ['telephone', { value: '057188001234' }, ''],
    ['identity', {}, ''],
    ['identity', { required: 1, value: '' }, '请正确填写身份证号'],
    ['identity', { value: '11010519491231002' }, '请正确填写身份证号'],
    ['identity', { value: '110105194912310021' }, '请填写正确的身份证号'],
    ['identity', { value: '11010519491231002x' }, ''],
    ['identity', { value: '11010518991231002X' }, '请填写正确的身份证号'],
    ['identity', { value: '110105194902300026' }, '请填写正确的身份证号'],
    ['identity', { value: '110105491231002' }, ''],
    ['identity', { value: '111111111111111' }, '请填写正确的身份证号'],
  ])('%s with %o: "%s"', (id, params, message) => {
    expect(formChecker(field(id, params))).toBe(!message)
    expect(vi.mocked(showToast).mock.calls.flat()).toEqual(message ? [message] : [])
  })
})

describe('a form', () => {
  const local = (name: string) => `blob:http://localhost/${name}#_doc/picture.jpg`
  const onWrong = vi.fn()
  const check = (content: FormField[]) => validDiyForm({ id: 3, content, onWrong })

  it('is returned with the stored paths of its new pictures, also if one was removed meanwhile', async () => {
    const pictures = field('pictures', { value: [local('a'), 'uploads/old.jpg', local('b')] })
    multipleUpload.mockImplementationOnce(async () => {
      pictures.params.value = ['uploads/old.jpg', local('b')]
      return ['uploads/a.jpg', 'uploads/b.jpg']
    })
    const sent = field('pictures', { value: ['uploads/old.jpg', 'uploads/b.jpg'] })
    expect(await check([pictures])).toEqual({ form_id: 3, content: JSON.stringify([sent]) })
    expect(multipleUpload.mock.calls).toEqual([[[local('a'), local('b')]]])
  })

  it('is not returned if a field is wrong or unknown, or an upload fails', async () => {
    const name = field('singlelinetext', { title: '称呼', required: 1 })
    expect(await check([field('identity', {}), name, field('telephone', { required: 1 })])).toBeUndefined()
    expect(showToast).toHaveBeenCalledOnce()
    expect(onWrong.mock.calls).toEqual([[1]])
    expect(await check([field('signature', {})])).toBeUndefined()
    multipleUpload.mockRejectedValueOnce('文件上传失败')
    expect(await check([field('pictures', { value: [local('a')] })])).toBeUndefined()
  })
})
