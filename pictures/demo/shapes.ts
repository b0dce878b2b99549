import * as THREE from 'three'
import { RoundedBoxGeometry } from 'three/addons/geometries/RoundedBoxGeometry.js'

export type Point = [number, number, number]
export type Spot = [number, number]

interface Pose {
  at?: Point
  /** Degrees around the upright, the sideways and the depth axis. */
  turn?: number
  tip?: number
  lean?: number
  size?: number | Point
}

export const put = <Thing extends THREE.Object3D>(thing: Thing, { at = [0, 0, 0], turn = 0, tip = 0, lean = 0, size = 1 }: Pose) => {
  thing.position.set(...at)
  thing.rotation.set(...([tip, turn, lean].map(THREE.MathUtils.degToRad) as Point), 'YXZ')
  if (typeof size === 'number') thing.scale.setScalar(size)
  else thing.scale.set(...size)
  return thing
}

export const group = (...things: THREE.Object3D[]) => new THREE.Group().add(...things)

/** Copies of a thing in several poses. */
export const several = (thing: THREE.Object3D, poses: Pose[]) => group(...poses.map((pose) => put(thing.clone(), pose)))

/** Company that the camera does not frame. */
export const prop = <Thing extends THREE.Object3D>(thing: Thing) => {
  thing.traverse((part) => { part.userData.prop = true })
  return thing
}

const mesh = (geometry: THREE.BufferGeometry, material: THREE.Material) => new THREE.Mesh(geometry, material)

/** A line with each corner rounded by up to its third value. */
const rounded = (points: [number, number, number?][], usual: number) => points.flatMap(([x, y, round = usual], index) => {
  const corner = new THREE.Vector2(x, y)
  const [before, after] = [points[index - 1], points[index + 1]].map((point) => point && new THREE.Vector2(point[0], point[1]))
  if (!before || !after || !round) return [corner]
  const towards = (end: THREE.Vector2) => corner.clone().lerp(end, Math.min(0.48, round / corner.distanceTo(end)))
  return new THREE.QuadraticBezierCurve(towards(before), corner, towards(after)).getPoints(6)
})

/** A thing of the lathe: bottles, bowls, lids. Its outline runs from the foot up, as radius and height. */
export const turned = (outline: [number, number, number?][], material: THREE.Material, round = 0.03) =>
  mesh(new THREE.LatheGeometry(rounded(outline, round), 72), material)

export const drum = (radius: number, height: number, material: THREE.Material, round = 0.03) =>
  turned([[0, 0], [radius, 0], [radius, height], [0, height]], material, round)

export const box = (width: number, height: number, depth: number, material: THREE.Material, round = 0.04) => {
  const geometry = new RoundedBoxGeometry(width, height, depth, 5, Math.min(round, width / 2.01, height / 2.01, depth / 2.01))
  return mesh(geometry.translate(0, height / 2, 0), material)
}

/** Small balls need fewer corners to look round. */
export const ball = (radius: number, material: THREE.Material) => {
  const corners = Math.round(THREE.MathUtils.clamp(radius * 130, 8, 64))
  return mesh(new THREE.SphereGeometry(radius, corners, Math.ceil(corners * 0.7)), material)
}

export const hoop = (radius: number, thickness: number, material: THREE.Material, arc = 360) =>
  mesh(new THREE.TorusGeometry(radius, thickness, 24, 96, THREE.MathUtils.degToRad(arc)), material)

/** A rope through points, with round ends. */
export const rope = (points: Point[], radius: number, material: THREE.Material, closed = false) => {
  const curve = new THREE.CatmullRomCurve3(points.map((point) => new THREE.Vector3(...point)), closed, 'centripetal')
  const line = mesh(new THREE.TubeGeometry(curve, points.length * 14, radius, 16, closed), material)
  return closed ? line : group(line, ...[points[0], points.at(-1)!].map((at) => put(ball(radius, material), { at })))
}

export const outline = (points: Spot[], smooth = true) =>
  smooth ? new THREE.SplineCurve([...points, points[0]].map((point) => new THREE.Vector2(...point))).getPoints(points.length * 8) : points.map((point) => new THREE.Vector2(...point))

/** A flat thing cut along an outline, lying on its back towards the viewer. */
export const plate = (edge: THREE.Vector2[], thickness: number, material: THREE.Material, round = 0.03) => {
  const bevel = Math.min(round, thickness / 2.1)
  const geometry = new THREE.ExtrudeGeometry(new THREE.Shape(edge), {
    depth: thickness - 2 * bevel, bevelThickness: bevel, bevelSize: bevel, bevelOffset: -bevel, bevelSegments: 4, curveSegments: 24,
  })
  return mesh(geometry.translate(0, 0, bevel - thickness / 2), material)
}

/** A flat thing with round corners that stands up: phones, cards, boards. */
export const slab = (width: number, height: number, thickness: number, corner: number, material: THREE.Material, round = 0.03) => {
  const shape = new THREE.Shape()
  const [x, y] = [width / 2, height]
  shape.moveTo(-x + corner, 0).lineTo(x - corner, 0).absarc(x - corner, corner, corner, -Math.PI / 2, 0, false).lineTo(x, y - corner)
  shape.absarc(x - corner, y - corner, corner, 0, Math.PI / 2, false).lineTo(-x + corner, y).absarc(-x + corner, y - corner, corner, Math.PI / 2, Math.PI, false)
  shape.lineTo(-x, corner).absarc(-x + corner, corner, corner, Math.PI, 1.5 * Math.PI, false)
  return plate(shape.getPoints(10), thickness, material, round)
}

/** A round board, lying flat: its grain runs straight, where that of a drum runs to the middle. */
export const disc = (radius: number, thickness: number, material: THREE.Material, round = 0.03) => {
  const edge = Array.from({ length: 64 }, (_, index) => new THREE.Vector2(Math.cos((index / 32) * Math.PI) * radius, Math.sin((index / 32) * Math.PI) * radius))
  const board = plate(edge, thickness, material, round)
  board.geometry.rotateX(-Math.PI / 2).translate(0, thickness / 2, 0)
  return board
}

/** A print bent around a bottle of this radius, or around a cup that widens: its middle faces the viewer. */
export const wrap = (radius: number, bottom: number, height: number, material: THREE.Material, degrees = 150, top = radius) => {
  const angle = THREE.MathUtils.degToRad(degrees)
  const geometry = new THREE.CylinderGeometry(top + 0.005, radius + 0.005, height, 64, 1, true, -angle / 2, angle)
  return mesh(geometry.translate(0, bottom + height / 2, 0), material)
}

/** A print on a flat front. */
export const sticker = (width: number, height: number, material: THREE.Material) => mesh(new THREE.PlaneGeometry(width, height), material)

/** A thin sheet bent freely: `point` tells where each spot between (0, 0) and (1, 1) lies. */
export const sheet = (point: (across: number, up: number) => Point, material: THREE.Material, cells = 32) => {
  const geometry = new THREE.PlaneGeometry(1, 1, cells, cells)
  const positions = geometry.getAttribute('position')
  for (let index = 0; index < positions.count; index++) positions.setXYZ(index, ...point(positions.getX(index) + 0.5, positions.getY(index) + 0.5))
  geometry.computeVertexNormals()
  material.side = THREE.DoubleSide
  return mesh(geometry, material)
}

/** The distance of a point to a solid: below zero inside. Soft things are sculpted from such fields. */
export type Field = (x: number, y: number, z: number) => number

const hypot = (x: number, y: number, z: number) => Math.sqrt(x * x + y * y + z * z)

export const egg = (width: number, height: number, depth: number): Field => {
  const smallest = Math.min(width, height, depth)
  return (x, y, z) => (hypot(x / width, y / height, z / depth) - 1) * smallest
}

export const rod = ([ax, ay, az]: Point, [bx, by, bz]: Point, start: number, end = start): Field => {
  const [dx, dy, dz] = [bx - ax, by - ay, bz - az]
  const length = dx * dx + dy * dy + dz * dz || 1
  return (x, y, z) => {
    const along = Math.min(1, Math.max(0, ((x - ax) * dx + (y - ay) * dy + (z - az) * dz) / length))
    return hypot(x - ax - dx * along, y - ay - dy * along, z - az - dz * along) - start - (end - start) * along
  }
}

export const brick = (width: number, height: number, depth: number, round: number): Field => (x, y, z) => {
  const [dx, dy, dz] = [Math.abs(x) - width / 2 + round, Math.abs(y) - height / 2 + round, Math.abs(z) - depth / 2 + round]
  return hypot(Math.max(dx, 0), Math.max(dy, 0), Math.max(dz, 0)) + Math.min(Math.max(dx, dy, dz), 0) - round
}

export const loop = (radius: number, thickness: number): Field => (x, y, z) => {
  const ring = Math.sqrt(x * x + y * y) - radius
  return Math.sqrt(ring * ring + z * z) - thickness
}

/** A flat thing of any outline with round edges: `side` is the distance to the outline, `rise` that to the faces. */
export const edged = (side: number, rise: number, round: number) =>
  Math.hypot(Math.max(side + round, 0), Math.max(rise + round, 0)) + Math.min(Math.max(side, rise) + round, 0) - round

/** Where a body ends on a line that comes from the front or from above. */
const end = (distance: (way: number) => number, start: number) => {
  let way = start
  while (distance(way) > 0 && way > -start) way -= 0.01
  return way
}
export const front = (field: Field, x: number, y: number) => end((z) => field(x, y, z), 1.5)
export const top = (field: Field, x: number, z: number) => end((y) => field(x, y, z), 2.5)

/** A print that follows the front of a soft thing. */
export const ironed = (field: Field, width: number, height: number, [x, y]: Spot, material: THREE.Material) =>
  sheet((across, up) => { const spot: Spot = [x + (across - 0.5) * width, y + (up - 0.5) * height]; return [...spot, front(field, ...spot) + 0.012] }, material)

export const smooth = (points: Spot[]) => outline(points).map(({ x, y }): Spot => [x, y])

const insideOut = (edge: Spot[]) => (x: number, y: number) => {
  let nearest = Infinity
  let inside = false
  for (let index = 0, last = edge.length - 1; index < edge.length; last = index++) {
    const [ax, ay] = edge[index]
    const [bx, by] = edge[last]
    const [dx, dy] = [bx - ax, by - ay]
    const along = Math.min(1, Math.max(0, ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy || 1)))
    const [px, py] = [x - ax - dx * along, y - ay - dy * along]
    nearest = Math.min(nearest, px * px + py * py)
    if (ay > y !== by > y && x < (dx * (y - ay)) / dy + ax) inside = !inside
  }
  return Math.sqrt(nearest) * (inside ? -1 : 1)
}

/** A cushion of any outline: as thick as it can be in the middle, thin at the seam. */
export const stuffed = (edge: Spot[], thickness: number, reach = thickness, seam = 0.02): Field => {
  const away = insideOut(edge)
  return (x, y, z) => {
    const side = away(x, y)
    if (side > 0) return Math.hypot(side, Math.max(0, Math.abs(z) - seam)) * 0.9
    const rise = 1 - Math.min(1, -side / reach)
    return (Math.abs(z) - seam - thickness * Math.sqrt(1 - rise * rise)) * 0.6
  }
}

export const moved = (field: Field, [dx, dy, dz]: Point): Field => (x, y, z) => field(x - dx, y - dy, z - dz)

export const spun = (field: Field, axis: 'x' | 'y' | 'z', degrees: number): Field => {
  const [sine, cosine] = [Math.sin(THREE.MathUtils.degToRad(-degrees)), Math.cos(THREE.MathUtils.degToRad(-degrees))]
  if (axis === 'x') return (x, y, z) => field(x, y * cosine - z * sine, y * sine + z * cosine)
  if (axis === 'y') return (x, y, z) => field(x * cosine + z * sine, y, z * cosine - x * sine)
  return (x, y, z) => field(x * cosine - y * sine, x * sine + y * cosine, z)
}

/** The same on the left and on the right. */
export const both = (field: Field): Field => (x, y, z) => field(Math.abs(x), y, z)

const blend = (soft: number) => (one: number, other: number) => {
  const near = Math.max(soft - Math.abs(one - other), 0) / (soft || 1)
  return Math.min(one, other) - near * near * soft * 0.25
}

export const joined = (soft: number, ...fields: Field[]): Field => {
  const mix = blend(soft)
  return (x, y, z) => fields.reduce((distance, field) => mix(distance, field(x, y, z)), Infinity)
}

export const carved = (soft: number, body: Field, ...tools: Field[]): Field => {
  const mix = blend(soft)
  return (x, y, z) => tools.reduce((distance, tool) => -mix(-distance, tool(x, y, z)), body(x, y, z))
}

/** Gentle unevenness: folds, dents, crumbs. */
export const uneven = (field: Field, depth: number, scale: number): Field => (x, y, z) =>
  field(x, y, z) + depth * (Math.sin(x * scale + Math.sin(y * scale * 1.3)) * Math.sin(y * scale * 0.9 + 1.7 * Math.sin(z * scale)) + 0.5 * Math.sin((x + y + z) * scale * 2.1))

/** Gives a field its skin. `tint` colours each point; without it the material's colour holds. */
export const sculpted = (
  field: Field,
  { from, to, cells = 84 }: { from: Point; to: Point; cells?: number },
  material: THREE.Material,
  tint?: (x: number, y: number, z: number) => THREE.ColorRepresentation,
) => {
  const step = Math.max(...to.map((end, axis) => end - from[axis])) / cells
  const [wide, high, deep] = to.map((end, axis) => Math.ceil((end - from[axis]) / step) + 2)
  const grid = new Float32Array(wide * high * deep)
  const slot = (i: number, j: number, k: number) => i + wide * (j + high * k)
  for (let k = 0; k < deep; k++) for (let j = 0; j < high; j++) for (let i = 0; i < wide; i++) {
    grid[slot(i, j, k)] = field(from[0] + i * step, from[1] + j * step, from[2] + k * step)
  }
  const vertices: number[] = []
  const vertexOf = new Int32Array(grid.length).fill(-1)
  const corners = [0, 1, 2, 3, 4, 5, 6, 7].map((corner) => [corner & 1, (corner >> 1) & 1, corner >> 2] as const)
  const offsets = corners.map(([x, y, z]) => slot(x, y, z))
  const edges = corners.flatMap((_, corner) => [1, 2, 4].filter((bit) => !(corner & bit)).map((bit) => [corner, corner | bit] as const))
  for (let k = 0; k < deep - 1; k++) for (let j = 0; j < high - 1; j++) for (let i = 0; i < wide - 1; i++) {
    const first = slot(i, j, k)
    const inside = grid[first] < 0
    if (offsets.every((offset) => grid[first + offset] < 0 === inside)) continue
    const values = offsets.map((offset) => grid[first + offset])
    const crossing = [0, 0, 0]
    let count = 0
    for (const [one, other] of edges) {
      if (values[one] < 0 === values[other] < 0) continue
      const part = values[one] / (values[one] - values[other])
      corners[one].forEach((start, axis) => { crossing[axis] += start + (corners[other][axis] - start) * part })
      count++
    }
    vertexOf[first] = vertices.length / 3
    vertices.push(...[i, j, k].map((cell, axis) => from[axis] + (cell + crossing[axis] / count) * step))
  }
  const faces: number[] = []
  const strides = [1, wide, wide * high]
  for (let k = 1; k < deep - 1; k++) for (let j = 1; j < high - 1; j++) for (let i = 1; i < wide - 1; i++) {
    const here = slot(i, j, k)
    for (let axis = 0; axis < 3; axis++) {
      const inside = grid[here] < 0
      if (inside === grid[here + strides[axis]] < 0) continue
      const [u, v] = [strides[(axis + 1) % 3], strides[(axis + 2) % 3]]
      const [a, b, c, d] = [here, here - u, here - u - v, here - v].map((cell) => vertexOf[cell])
      faces.push(...(inside ? [a, b, c, a, c, d] : [a, c, b, a, d, c]))
    }
  }
  const normals: number[] = []
  const colours: number[] = []
  const places: number[] = []
  const colour = new THREE.Color()
  const near = step * 0.4
  for (let index = 0; index < vertices.length; index += 3) {
    let [x, y, z] = vertices.slice(index, index + 3)
    let slope = new THREE.Vector3()
    for (let round = 0; round < 3; round++) {
      slope = new THREE.Vector3(field(x + near, y, z) - field(x - near, y, z), field(x, y + near, z) - field(x, y - near, z), field(x, y, z + near) - field(x, y, z - near)).divideScalar(2 * near)
      if (round === 2) break
      const way = Math.max(-step, Math.min(step, field(x, y, z) / Math.max(0.3, slope.lengthSq())))
      ;[x, y, z] = [x - slope.x * way, y - slope.y * way, z - slope.z * way]
    }
    vertices[index] = x
    vertices[index + 1] = y
    vertices[index + 2] = z
    slope.normalize()
    normals.push(slope.x, slope.y, slope.z)
    const [ax, ay, az] = slope.toArray().map(Math.abs)
    places.push(...(az > ax && az > ay ? [x, y] : ax > ay ? [z, y] : [x, z]))
    if (tint) colours.push(...colour.set(tint(x, y, z)).toArray())
  }
  const geometry = new THREE.BufferGeometry()
  geometry.setAttribute('position', new THREE.Float32BufferAttribute(vertices, 3))
  geometry.setAttribute('normal', new THREE.Float32BufferAttribute(normals, 3))
  geometry.setAttribute('uv', new THREE.Float32BufferAttribute(places, 2))
  if (tint) geometry.setAttribute('color', new THREE.Float32BufferAttribute(colours, 3))
  geometry.setIndex(faces)
  if (!tint) return mesh(geometry, material)
  const coloured = material.clone()
  Object.assign(coloured, { vertexColors: true, color: new THREE.Color('#fff') })
  return mesh(geometry, coloured)
}
