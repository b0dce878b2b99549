// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { dismissTopmost, pageOnScreen } from '../../covers'
import DefaultDialog from '../defaultDialog/index.vue'
import qvModal from '../qvModal/index.vue'

const provide = (onScreen: boolean) => ({ global: { provide: { [pageOnScreen]: () => onScreen } } })

it('going back closes the dialog that opened last, and none of a page below', async () => {
  const sheet = mount(DefaultDialog, { props: { isShowDialog: true }, ...provide(true) })
  const question = mount(qvModal, { ...provide(true) })
  const below = mount(DefaultDialog, { props: { isShowDialog: true }, ...provide(false) })
  await question.setProps({ value: true })

  expect(dismissTopmost()).toBe(true)
  expect([question.emitted('handlerCancel'), sheet.emitted('on-close')]).toEqual([[[]], undefined])
  await question.setProps({ value: false })
  expect(dismissTopmost()).toBe(true)
  expect(sheet.emitted('on-close')).toEqual([[false]])
  await sheet.setProps({ isShowDialog: false })
  expect(dismissTopmost()).toBe(false)
  expect(below.emitted('on-close')).toBeUndefined()
  for (const open of [sheet, question, below]) open.unmount()
})
