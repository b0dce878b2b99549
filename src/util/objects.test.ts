import { describe, expect, it } from 'vitest'
import { clone, deepCompare, deepCopy, deepMerge } from './objects'

describe('deepCopy', () => {
  it('shares no record or list with its source, and keeps functions', () => {
    const run = () => {}
    const source = { goods: [{ id: 1 }], run, nothing: null }
    const copy = deepCopy(source)
    copy.goods[0].id = 2
    expect(source.goods[0].id).toBe(1)
    expect(copy).toEqual({ goods: [{ id: 2 }], run, nothing: null })
  })

  it('turns a date and null into empty records', () => {
    expect(deepCopy({ at: new Date() })).toEqual({ at: {} })
    expect(deepCopy(null)).toEqual({})
  })
})

it.each([
  [{ a: [1, { b: 2 }] }, { a: [1, { b: 2 }] }, true],
  [{ a: 1 }, { a: 1, b: 2 }, false],
  [{ a: 1, b: undefined }, { a: 1, c: 2 }, false],
  [['x'], { 0: 'x' }, false],
  [[1, 2], [2, 1], false],
  ['1', 1, false],
  [undefined, { a: 1 }, false],
])('deepCompare of %j and %j gives %s', (a, b, equal) => {
  expect(deepCompare(a, b)).toBe(equal)
})

describe('deepMerge', () => {
  it('merges records into the target and replaces everything else', () => {
    const target = { style: { color: 'red', size: 12 }, list: [1, 2], title: 'a' }
    const merged = deepMerge(target, { style: { size: 14 }, list: { 0: 3 } })
    expect(merged).toBe(target)
    expect(merged).toEqual({ style: { color: 'red', size: 14 }, list: { 0: 3 }, title: 'a' })
  })

  it('does not change the prototype of all objects', () => {
    deepMerge({}, JSON.parse('{"__proto__": {"isAdmin": true}}'))
    expect({}).not.toHaveProperty('isAdmin')
  })
})

it('clones dates, and throws for other objects', () => {
  const source = { at: new Date(0) }
  expect(clone(source)).toEqual(source)
  expect(clone(source).at).not.toBe(source.at)
  expect(() => clone(new Map())).toThrow("Unable to clone obj! Its type isn't supported.")
})
