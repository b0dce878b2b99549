// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { describe, expect, it } from 'vitest'
import { nextTick } from 'vue'
import Cell from './components/cell/index.vue'
import { formatField } from './components/field/format'
import Field from './components/field/index.vue'
import Modal from './components/modal/index.vue'
import Num from './components/num/index.vue'

describe('quantity stepper', () => {
  const open = () => {
    const stepper = mount(Num)
    const [minus, plus] = stepper.findAll('button')
    const box = stepper.find('input')
    const leaveWith = async (text: string) => {
      await box.trigger('focus')
      await box.setValue(text)
      await box.trigger('blur')
      return box.element.value
    }
    return { minus, plus, leaveWith, reported: () => (stepper.emitted('on-change') ?? []).flat() }
  }

  it('stays within its bounds and reports each value once', async () => {
    const { minus, plus, reported } = open()
    await minus.trigger('click')
    for (let tap = 0; tap < 11; tap++) await plus.trigger('click')
    expect(reported()).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10])
  })

  it('selects its number for the first key, and keeps the end of the tap from moving the caret', async () => {
    const box = mount(Num).find('input')
    await box.trigger('focus')
    expect(box.element.selectionEnd).toBe(1)
    expect(box.element.dispatchEvent(new MouseEvent('mouseup', { cancelable: true }))).toBe(false)
  })

  it('corrects what the shopper has typed', async () => {
    const { plus, leaveWith, reported } = open()
    expect(await leaveWith('123')).toBe('10')
    expect(await leaveWith('')).toBe('1')
    expect(await leaveWith('a5件')).toBe('5')
    expect(await leaveWith('05')).toBe('05')
    await plus.trigger('click')
    expect(reported()).toEqual([10, 1, '5', 6])
  })
})

describe('field', () => {
  it.each([
    ['number', '3.14159', { fixed: 2 }, '3.14'],
    ['number', '-3.9', { fixed: 0 }, -3],
    ['number', '7.50', {}, 7.5],
    ['number', '', { fixed: 2 }, ''],
    ['number', '-', {}, ''],
    ['tel', '86-138', {}, 138],
    ['tel', '86-138-9', {}, 138],
    ['digit', '007个', {}, 7],
    ['digit', '个', {}, ''],
    ['text', 'abcd', { maxLength: 3 }, 'abc'],
    ['text', ' 007 ', {}, ' 007 '],
    ['mobile', ' +86 138-0000-0001', {}, '13800000001'],
    ['mobile', '\u202d0086 138 0000 0001\u202c', {}, '13800000001'],
    ['mobile', '1380000000199', {}, '13800000001'],
    ['phone', '+86 138 0000 0001', {}, '13800000001'],
    ['phone', '13800000001转1234', {}, '13800000001转1234'],
    ['phone', '（0571）8800 1234-801', {}, '0571-88001234-801'],
    ['phone', '+86 571 8800 1234', {}, '0571-88001234'],
    ['phone', '02088001234', {}, '020-88001234'],
    ['phone', '+86 138 0000', {}, '+86 138 0000'],
    ['phone', '+（86）138 0000 0001', {}, '13800000001'],
    ['phone', '+1 650 253 0000', {}, '+1 650 253 0000'],
    ['code', '【商城】１２３ 456', { maxLength: 6 }, '123456'],
    ['account', '+86 138 0000 0001', {}, '13800000001'],
    ['account', ' lin13800000001@mall.example\n', {}, 'lin13800000001@mall.example'],
    ['word', '9133 0100 ＭＡ27', {}, '91330100MA27'],
  ] as const)('makes of %s "%s" %o: %s', (type, text, rules, value) => {
    expect(formatField(text, { type, fixed: -1, maxLength: -1, ...rules })).toBe(value)
  })

  it('does not change the text while the shopper is typing, unless the parent changes the value', async () => {
    const field = mount(Field, { props: { type: 'digit', value: '' } })
    const box = field.find('input')
    // Unlike `setValue`, typing doesn't end with the event `change`.
    box.element.value = '12a'
    await box.trigger('input')
    expect(field.emitted()).toMatchObject({ input: [[12]], change: [[12]] })
    await field.setProps({ value: 12 })
    expect(box.element.value).toBe('12a')
    await box.trigger('blur')
    expect(box.element.value).toBe('12')

    await box.setValue('34')
    await field.setProps({ value: '' })
    expect(box.element.value).toBe('')
  })

  it('leaves a number to the input method until it is written', async () => {
    const field = mount(Field, { props: { type: 'mobile', label: '手机号码' } })
    const box = field.find('input')
    const compose = (text: string) => {
      box.element.value = text
      box.element.dispatchEvent(new InputEvent('input', { isComposing: true }))
    }
    compose('１３')
    compose('１３８')
    // The parent has loaded another one.
    await field.setProps({ value: '13900002266' })
    expect([box.element.value, field.emitted('input')]).toEqual(['１３８', undefined])
    await box.trigger('compositionend')
    expect([box.element.value, field.emitted('input')]).toEqual(['138', [['138']]])
  })

  it.each([
    { data: '5', typed: '1385|00000001', shown: '138|00000001', does: 'takes no further figure into a full number' },
    { data: '5', typed: '138000000015|', shown: '13800000001|', does: 'keeps the cursor behind a full number' },
    { data: 'x', typed: '1380x|0000001', shown: '1380|0000001', does: 'keeps the cursor where a letter was typed' },
    { data: '+86 139', typed: '+86 139-0000-2266|', shown: '13900002266|', does: 'takes the number of a suggestion' },
    { data: null, typed: '13800000001139 0000 2266|', shown: '13900002266|', does: 'takes a number pasted behind' },
    { data: null, typed: '138+86 13900002266|00000001', shown: '13900002266|', does: 'takes one pasted into it' },
  ])('$does', async ({ data, typed, shown }) => {
    const field = mount(Field, { props: { type: 'mobile', value: '13800000001' }, attachTo: document.body })
    const box = field.find('input').element
    box.focus()
    box.value = typed.replace('|', '')
    box.setSelectionRange(typed.indexOf('|'), typed.indexOf('|'))
    box.dispatchEvent(new InputEvent('input', { data }))
    await nextTick()
    const { value, selectionStart } = box
    expect(`${value.slice(0, selectionStart!)}|${value.slice(selectionStart!)}`).toBe(shown)
    field.unmount()
  })

  it('fits its height to a text that its parent sets after the phone has filled in another', async () => {
    const field = mount(Field, { props: { type: 'textarea', autoSize: true } })
    await field.find('textarea').setValue('文三路478号3栋2单元1201室')
    await field.setProps({ value: '文三路478号' })
    expect(field.get('[data-text]').attributes('data-text')).toBe('文三路478号')
  })
})

it('does not report a tap on the button in a cell as a tap on the cell', async () => {
  const cell = mount(Cell, { props: { tith: '链接', buttonContent: '一键复制' } })
  await cell.find('button').trigger('click')
  expect(cell.emitted('item-button-click')).toEqual([[{}]])
  expect(cell.emitted('custom-event')).toBeUndefined()
  await cell.trigger('click')
  expect(cell.emitted('custom-event')).toEqual([[{}]])
})

it('closes a confirmation box by either button', async () => {
  const modal = mount(Modal, { props: { value: true, type: 'radius', okText: '好的' } })
  const [cancel, ok] = modal.findAll('button')
  expect(ok.text()).toBe('确定')
  await cancel.trigger('click')
  await ok.trigger('click')
  expect(modal.emitted()).toMatchObject({ onCancel: [[]], onOK: [[false]], input: [[false], [false]] })
})
