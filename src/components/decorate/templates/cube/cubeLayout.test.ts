import { describe, expect, it } from 'vitest'
import type { DecorateComponent } from '@/api/records/design/types'
import { cubeLayout } from './cubeLayout'

const cube = (
  params: DecorateComponent<'cube'>['params'],
  style: DecorateComponent<'cube'>['style'],
  data: DecorateComponent<'cube'>['data'],
): DecorateComponent<'cube'> => ({ id: 'cube', _comIndex_: 'cube', params, style, data })

describe('a cube', () => {
  it('in a row is as high as its pictures', () => {
    const cells = [{ imgurl: 'a' }, { imgurl: 'b' }, { imgurl: 'c' }]
    const row = cubeLayout(
      cube({ cubestyle: 'cell_three', imgwidth: '200', imgheight: '300' }, { marginleft: 10, margininside: 6 }, cells),
    )
    expect(row.height).toBeCloseTo(((730 - 12) / 3) * 1.5)
    expect(row.cells.map(({ box }) => box[0])).toEqual([0, 100 / 3, 200 / 3])
  })

  it('puts the pictures of a free mosaic on its squares, and leaves out cells without one', () => {
    const cells = [
      { startP: '1,1', endP: '1,1' },
      { imgurl: 'b', startP: '2,1', endP: '3,2', linkurl: '/b' },
    ]
    const { height, cells: placed } = cubeLayout(
      cube({ cubestyle: 'custom', cubenum: '4' }, { marginleft: '5' }, cells),
    )
    expect(height).toBe(740)
    expect(placed).toEqual([{ entry: cells[1], box: [25, 0, 50, 50] }])
  })

  it('keeps cells without a picture in a fixed mosaic, as they may have a link', () => {
    const cells = [{ imgurl: 'a' }, { linkurl: '/b' }, { imgurl: 'c' }, { imgurl: 'd' }]
    const { cells: placed } = cubeLayout(cube({ cubestyle: 'left1_right2' }, {}, cells))
    expect(placed.map(({ entry }) => entry)).toEqual(cells.slice(0, 3))
  })
})
