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

export const put = <Thing extends THREE.Object3D>(
  thing: Thing,
  { at = [0, 0, 0], turn = 0, tip = 0, lean = 0, size = 1 }: Pose,
) => {
  thing.position.set(...at)
  thing.rotation.set(...([tip, turn, lean].map(THREE.MathUtils.degToRad) as Point), 'YXZ')
  if (typeof size === 'number') thing.scale.setScalar(size)
  else thing.scale.set(...size)
  return thing
}

export const group = (...things: THREE.Object3D[]) => new THREE.Group().add(...things)

/** Copies of a thing in several poses. */
export const several = (thing: THREE.Object3D, poses: Pose[]) => group(...poses.map((pose) => put(thing.clone(), pose)))

/** Marks a thing as decoration: the camera doesn't frame it. */
export const prop = <Thing extends THREE.Object3D>(thing: Thing) => {
  thing.traverse((part) => {
    part.userData.prop = true
  })
  return thing
}

/** Marks a thing as invisible: it only casts a shadow on the scene. */
export const shade = <Thing extends THREE.Object3D>(thing: Thing) => {
  thing.traverse((part) => {
    part.userData.shade = true
  })
  return prop(thing)
}

const mesh = (geometry: THREE.BufferGeometry, material: THREE.Material) => new THREE.Mesh(geometry, material)

/** A line with rounded corners. The third value of a point is the radius of its corner. */
const rounded = (points: [number, number, number?][], usual: number) =>
  points.flatMap(([x, y, round = usual], index) => {
    const corner = new THREE.Vector2(x, y)
    const [before, after] = [points[index - 1], points[index + 1]].map(
      (point) => point && new THREE.Vector2(point[0], point[1]),
    )
    if (!before || !after || !round) return [corner]
    const towards = (end: THREE.Vector2) => corner.clone().lerp(end, Math.min(0.48, round / corner.distanceTo(end)))
    return new THREE.QuadraticBezierCurve(towards(before), corner, towards(after)).getPoints(6)
  })

/** A body of revolution, as bottles, bowls and lids. Its outline runs from the foot upwards, as radius and height. */
export const turned = (outline: [number, number, number?][], material: THREE.Material, round = 0.03) =>
  mesh(new THREE.LatheGeometry(rounded(outline, round), 72), material)

export const drum = (radius: number, height: number, material: THREE.Material, round = 0.03) =>
  turned(
    [
      [0, 0],
      [radius, 0],
      [radius, height],
      [0, height],
    ],
    material,
    round,
  )

export const box = (width: number, height: number, depth: number, material: THREE.Material, round = 0.04) => {
  const geometry = new RoundedBoxGeometry(
    width,
    height,
    depth,
    5,
    Math.min(round, width / 2.01, height / 2.01, depth / 2.01),
  )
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
  const curve = new THREE.CatmullRomCurve3(
    points.map((point) => new THREE.Vector3(...point)),
    closed,
    'centripetal',
  )
  const line = mesh(new THREE.TubeGeometry(curve, points.length * 14, radius, 16, closed), material)
  return closed ? line : group(line, ...[points[0], points.at(-1)!].map((at) => put(ball(radius, material), { at })))
}

export const outline = (points: Spot[], smooth = true) =>
  smooth
    ? new THREE.SplineCurve([...points, points[0]].map((point) => new THREE.Vector2(...point))).getPoints(
        points.length * 8,
      )
    : points.map((point) => new THREE.Vector2(...point))

/** A flat thing cut along an outline, lying on its back towards the viewer. */
export const plate = (edge: THREE.Vector2[], thickness: number, material: THREE.Material, round = 0.03) => {
  const bevel = Math.min(round, thickness / 2.1)
  const geometry = new THREE.ExtrudeGeometry(new THREE.Shape(edge), {
    depth: thickness - 2 * bevel,
    bevelThickness: bevel,
    bevelSize: bevel,
    bevelOffset: -bevel,
    bevelSegments: 4,
    curveSegments: 24,
  })
  return mesh(geometry.translate(0, 0, bevel - thickness / 2), material)
}

/** A flat thing with round corners that stands up: phones, cards, boards. */
export const slab = (
  width: number,
  height: number,
  thickness: number,
  corner: number,
  material: THREE.Material,
  round = 0.03,
) => {
  const shape = new THREE.Shape()
  const [x, y] = [width / 2, height]
  shape
    .moveTo(-x + corner, 0)
    .lineTo(x - corner, 0)
    .absarc(x - corner, corner, corner, -Math.PI / 2, 0, false)
    .lineTo(x, y - corner)
  shape
    .absarc(x - corner, y - corner, corner, 0, Math.PI / 2, false)
    .lineTo(-x + corner, y)
    .absarc(-x + corner, y - corner, corner, Math.PI / 2, Math.PI, false)
  shape.lineTo(-x, corner).absarc(-x + corner, corner, corner, Math.PI, 1.5 * Math.PI, false)
  return plate(shape.getPoints(10), thickness, material, round)
}

/** A round board, lying flat: its grain runs straight, where that of a drum runs to the middle. */
export const disc = (radius: number, thickness: number, material: THREE.Material, round = 0.03) => {
  const edge = Array.from(
    { length: 64 },
    (_, index) =>
      new THREE.Vector2(Math.cos((index / 32) * Math.PI) * radius, Math.sin((index / 32) * Math.PI) * radius),
  )
  const board = plate(edge, thickness, material, round)
  board.geometry.rotateX(-Math.PI / 2).translate(0, thickness / 2, 0)
  return board
}

/** A print bent around a bottle of this radius, or around a cup that widens: its middle faces the viewer. */
export const wrap = (
  radius: number,
  bottom: number,
  height: number,
  material: THREE.Material,
  degrees = 150,
  top = radius,
) => {
  const angle = THREE.MathUtils.degToRad(degrees)
  const geometry = new THREE.CylinderGeometry(top + 0.005, radius + 0.005, height, 64, 1, true, -angle / 2, angle)
  return mesh(geometry.translate(0, bottom + height / 2, 0), material)
}

/** A print on a flat front. */
export const sticker = (width: number, height: number, material: THREE.Material) =>
  mesh(new THREE.PlaneGeometry(width, height), material)

/** A thin sheet bent freely: `point` tells where each spot between (0, 0) and (1, 1) lies. */
export const sheet = (point: (across: number, up: number) => Point, material: THREE.Material, cells = 32) => {
  const geometry = new THREE.PlaneGeometry(1, 1, cells, cells)
  const positions = geometry.getAttribute('position')
  for (let index = 0; index < positions.count; index++)
    positions.setXYZ(index, ...point(positions.getX(index) + 0.5, positions.getY(index) + 0.5))
  geometry.computeVertexNormals()
  material.side = THREE.DoubleSide
  return mesh(geometry, material)
}
