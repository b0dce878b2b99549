import type { CubeCell } from '@/api/records/design/pictures'
import type { DecorateComponent } from '@/api/records/design/types'

/** Left, top, width and height, in percent of the block. */
type Box = readonly [number, number, number, number]

const mosaics: Partial<Record<string, Box[]>> = {
  top1_bottom2: [
    [0, 0, 100, 50],
    [0, 50, 50, 50],
    [50, 50, 50, 50],
  ],
  left1_right2: [
    [0, 0, 50, 100],
    [50, 0, 50, 50],
    [50, 50, 50, 50],
  ],
  left1_right3: [
    [0, 0, 50, 100],
    [50, 0, 50, 50],
    [50, 50, 25, 50],
    [75, 50, 25, 50],
  ],
}

const columnsOf: Partial<Record<string, number>> = { cell_two: 2, cell_three: 3 }

/** The position of a cell on a grid with `squares` rows and columns. */
const boxOf = ({ startP = '', endP = '' }: CubeCell, squares: number): Box => {
  const [left, top] = startP.split(',').map(Number)
  const [right, bottom] = endP.split(',').map(Number)
  const side = 100 / squares
  return [(left - 1) * side, (top - 1) * side, (right - left + 1) * side, (bottom - top + 1) * side]
}

/** Returns the block's height in rpx, and its cells with their positions. */
export const cubeLayout = ({ params, style, data }: DecorateComponent<'cube'>) => {
  const width = 750 - 2 * (Number(style.marginleft) || 0)
  const columns = columnsOf[params.cubestyle]
  if (columns) {
    const cell = (width - (Number(style.margininside) || 0) * (columns - 1)) / columns
    return {
      height: (Number(params.imgheight) * cell) / Number(params.imgwidth) || cell,
      cells: data.map((entry, index) => ({ entry, box: [(index * 100) / columns, 0, 100 / columns, 100] as const })),
    }
  }
  const boxes = mosaics[params.cubestyle]
  const cells = boxes
    ? data.slice(0, boxes.length).map((entry, index) => ({ entry, box: boxes[index] }))
    : data.filter(({ imgurl }) => imgurl).map((entry) => ({ entry, box: boxOf(entry, Number(params.cubenum)) }))
  return { height: width, cells }
}
