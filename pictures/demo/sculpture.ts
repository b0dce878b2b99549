/*
 * Describes soft bodies as distance functions and turns them into meshes. Basic solids return a
 * `Field`, and other functions wrap or combine fields into new ones without evaluating them yet.
 * `sculpted` finally samples the result on a grid and builds its skin, while `front`, `top` and
 * `girth` probe the same field to find where things touch the surface. All of this relies on the
 * sign, negative inside; the size of a value is often only an estimate.
 */
import * as THREE from 'three'
import { outline, sheet, type Point, type Spot } from './shapes'

/** The distance of a point to a solid: below zero inside. Soft things are sculpted from such fields. */
export type Field = (x: number, y: number, z: number) => number

const hypot = (x: number, y: number, z: number) => Math.sqrt(x * x + y * y + z * z)

/**
 * The three sizes are radii: an egg of 1, 2, 1 is 4 high. Scaling by the smallest keeps the value
 * from exceeding the real distance, though along the longer axes it falls short of it.
 */
export const egg = (width: number, height: number, depth: number): Field => {
  const smallest = Math.min(width, height, depth)
  return (x, y, z) => (hypot(x / width, y / height, z / depth) - 1) * smallest
}

export const rod = ([ax, ay, az]: Point, [bx, by, bz]: Point, start: number, end = start): Field => {
  const [dx, dy, dz] = [bx - ax, by - ay, bz - az]
  // This is the squared length. If both ends coincide, the 1 prevents 0 / 0 and the rod becomes a
  // ball with the radius `start`.
  const length = dx * dx + dy * dy + dz * dz || 1
  return (x, y, z) => {
    // The nearest place on the axis, 0 at the first end and 1 at the second. The radius follows
    // it: from 0.2 to 0.1, it is 0.15 halfway.
    const along = Math.min(1, Math.max(0, ((x - ax) * dx + (y - ay) * dy + (z - az) * dz) / length))
    return hypot(x - ax - dx * along, y - ay - dy * along, z - az - dz * along) - start - (end - start) * along
  }
}

export const brick =
  (width: number, height: number, depth: number, round: number): Field =>
  (x, y, z) => {
    // Measures to a core that is smaller by `round`, then grows it back, which rounds the edges.
    // For a cube of 2 with round 0.1, the point (1.5, 0, 0) gives 0.6 - 0.1 = 0.5.
    const [dx, dy, dz] = [
      Math.abs(x) - width / 2 + round,
      Math.abs(y) - height / 2 + round,
      Math.abs(z) - depth / 2 + round,
    ]
    return hypot(Math.max(dx, 0), Math.max(dy, 0), Math.max(dz, 0)) + Math.min(Math.max(dx, dy, dz), 0) - round
  }

export const loop =
  (radius: number, thickness: number): Field =>
  (x, y, z) => {
    const ring = Math.sqrt(x * x + y * y) - radius
    return Math.sqrt(ring * ring + z * z) - thickness
  }

/** A flat thing of any outline with round edges: `side` is the distance to the outline, `rise` that to the faces. */
export const edged = (side: number, rise: number, round: number) =>
  Math.hypot(Math.max(side + round, 0), Math.max(rise + round, 0)) + Math.min(Math.max(side, rise) + round, 0) - round

/** Where a body ends on a line that comes from the front or from above. */
const end = (distance: (way: number) => number, start: number) => {
  let way = start
  // Walks inwards in steps of 0.01. The start must lie outside the body, or it is returned at
  // once; a line that meets nothing ends near -start instead of failing.
  while (distance(way) > 0 && way > -start) way -= 0.01
  return way
}
export const front = (field: Field, x: number, y: number) => end((z) => field(x, y, z), 1.5)
export const top = (field: Field, x: number, z: number) => end((y) => field(x, y, z), 2.5)

/** How far a body reaches from its upright axis at this height. */
export const girth = (field: Field, y: number, angle: number) =>
  end((way) => field(Math.cos(angle) * way, y, Math.sin(angle) * way), 1.5)

/** A print that follows the front of a soft thing. */
export const ironed = (field: Field, width: number, height: number, [x, y]: Spot, material: THREE.Material) =>
  sheet((across, up) => {
    const spot: Spot = [x + (across - 0.5) * width, y + (up - 0.5) * height]
    // The small lift keeps the print from sinking into the surface. The print should lie wholly
    // over the body, since a miss would pull the sheet far back.
    return [...spot, front(field, ...spot) + 0.012]
  }, material)

export const smooth = (points: Spot[]) => outline(points).map(({ x, y }): Spot => [x, y])

const insideOut = (edge: Spot[]) => (x: number, y: number) => {
  let nearest = Infinity
  let inside = false
  // `last` begins at the final point, so the edge that closes the outline counts too.
  for (let index = 0, last = edge.length - 1; index < edge.length; last = index++) {
    const [ax, ay] = edge[index]
    const [bx, by] = edge[last]
    const [dx, dy] = [bx - ax, by - ay]
    // Outlines from `smooth` repeat their first point at the end; the 1 keeps that edge of no
    // length from dividing by zero.
    const along = Math.min(1, Math.max(0, ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy || 1)))
    const [px, py] = [x - ax - dx * along, y - ay - dy * along]
    nearest = Math.min(nearest, px * px + py * py)
    // Counts the edges to the right of the point: an odd number means inside. `dy` can't be zero
    // here, as the two ends lie on different sides of y.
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
    // Falls from 1 at the seam to 0 at `reach` inside, giving a round profile. With thickness and
    // reach 0.4, a spot 0.2 inside is 0.4 * 0.866 + 0.02, about 0.37, thick to either side.
    const rise = 1 - Math.min(1, -side / reach)
    return (Math.abs(z) - seam - thickness * Math.sqrt(1 - rise * rise)) * 0.6
  }
}

export const moved =
  (field: Field, [dx, dy, dz]: Point): Field =>
  (x, y, z) =>
    field(x - dx, y - dy, z - dz)

/** The same on the left and on the right. */
export const both =
  (field: Field): Field =>
  (x, y, z) =>
    field(Math.abs(x), y, z)

/**
 * A minimum with a soft crease. If both values are 0.1 and `soft` is 0.2, the result is 0.05, so
 * the joint fills out; values at least `soft` apart give the plain minimum. A `soft` of 0 gives a
 * sharp joint.
 */
const blend = (soft: number) => (one: number, other: number) => {
  const near = Math.max(soft - Math.abs(one - other), 0) / (soft || 1)
  return Math.min(one, other) - near * near * soft * 0.25
}

/**
 * Starting from Infinity leaves the first field unchanged. With three or more soft fields, their
 * order can slightly alter the joint.
 */
export const joined = (soft: number, ...fields: Field[]): Field => {
  const mix = blend(soft)
  return (x, y, z) => fields.reduce((distance, field) => mix(distance, field(x, y, z)), Infinity)
}

/**
 * Negating before and after turns the minimum into a maximum of the body and the reversed tool. A
 * point at -0.3 in the body and -0.1 in a tool becomes 0.1, outside.
 */
export const carved = (soft: number, body: Field, ...tools: Field[]): Field => {
  const mix = blend(soft)
  return (x, y, z) => tools.reduce((distance, tool) => -mix(-distance, tool(x, y, z)), body(x, y, z))
}

/** Gentle unevenness: folds, dents, crumbs. */
export const uneven =
  (field: Field, depth: number, scale: number): Field =>
  (x, y, z) =>
    field(x, y, z) +
    depth *
      (Math.sin(x * scale + Math.sin(y * scale * 1.3)) * Math.sin(y * scale * 0.9 + 1.7 * Math.sin(z * scale)) +
        0.5 * Math.sin((x + y + z) * scale * 2.1))

/** Gives a field its skin. `tint` colours each point; without it the material's colour holds. */
export const sculpted = (
  field: Field,
  { from, to, cells = 84 }: { from: Point; to: Point; cells?: number },
  material: THREE.Material,
  tint?: (x: number, y: number, z: number) => THREE.ColorRepresentation,
) => {
  // Cells are cubes, sized by the longest side of the box. The box needs some room around the
  // body, as no faces are built in its outermost layer and a body reaching there would be left
  // open.
  const step = Math.max(...to.map((end, axis) => end - from[axis])) / cells
  const [wide, high, deep] = to.map((end, axis) => Math.ceil((end - from[axis]) / step) + 2)
  const grid = new Float32Array(wide * high * deep)
  const slot = (i: number, j: number, k: number) => i + wide * (j + high * k)
  for (let k = 0; k < deep; k++)
    for (let j = 0; j < high; j++)
      for (let i = 0; i < wide; i++) {
        grid[slot(i, j, k)] = field(from[0] + i * step, from[1] + j * step, from[2] + k * step)
      }
  const vertices: number[] = []
  const vertexOf = new Int32Array(grid.length).fill(-1)
  const corners = [0, 1, 2, 3, 4, 5, 6, 7].map((corner) => [corner & 1, (corner >> 1) & 1, corner >> 2] as const)
  const offsets = corners.map(([x, y, z]) => slot(x, y, z))
  // The twelve edges of a cell: each corner is paired with those that have one more bit set, so
  // corner 0 meets 1, 2 and 4.
  const edges = corners.flatMap((_, corner) =>
    [1, 2, 4].filter((bit) => !(corner & bit)).map((bit) => [corner, corner | bit] as const),
  )
  for (let k = 0; k < deep - 1; k++)
    for (let j = 0; j < high - 1; j++)
      for (let i = 0; i < wide - 1; i++) {
        const first = slot(i, j, k)
        const inside = grid[first] < 0
        if (offsets.every((offset) => grid[first + offset] < 0 === inside)) continue
        const values = offsets.map((offset) => grid[first + offset])
        const crossing = [0, 0, 0]
        let count = 0
        for (const [one, other] of edges) {
          if (values[one] < 0 === values[other] < 0) continue
          // Where the field passes zero along this edge: values 0.02 and -0.06 give 0.25. The
          // signs differ, so the divisor isn't zero.
          const part = values[one] / (values[one] - values[other])
          corners[one].forEach((start, axis) => {
            crossing[axis] += start + (corners[other][axis] - start) * part
          })
          count++
        }
        vertexOf[first] = vertices.length / 3
        // Each cell the surface crosses gets one vertex, at the mean of its crossings.
        vertices.push(...[i, j, k].map((cell, axis) => from[axis] + (cell + crossing[axis] / count) * step))
      }
  const faces: number[] = []
  const strides = [1, wide, wide * high]
  for (let k = 1; k < deep - 1; k++)
    for (let j = 1; j < high - 1; j++)
      for (let i = 1; i < wide - 1; i++) {
        const here = slot(i, j, k)
        for (let axis = 0; axis < 3; axis++) {
          const inside = grid[here] < 0
          if (inside === grid[here + strides[axis]] < 0) continue
          const [u, v] = [strides[(axis + 1) % 3], strides[(axis + 2) % 3]]
          // The four cells around a grid edge whose ends differ in sign. Each contains that edge
          // and so has a vertex; -1 can't turn up here.
          const [a, b, c, d] = [here, here - u, here - u - v, here - v].map((cell) => vertexOf[cell])
          // The order depends on which end is inside, so that faces turn outwards.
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
      slope = new THREE.Vector3(
        field(x + near, y, z) - field(x - near, y, z),
        field(x, y + near, z) - field(x, y - near, z),
        field(x, y, z + near) - field(x, y, z - near),
      ).divideScalar(2 * near)
      // Two rounds pull the vertex onto the surface; the third only measures the slope there for
      // the normal.
      if (round === 2) break
      // Dividing by the squared slope corrects fields that are scaled: a value of 0.006 with slope
      // 0.6 moves the point by 0.01. The limits stop a flat or uneven field from throwing it
      // further than needed.
      const way = Math.max(-step, Math.min(step, field(x, y, z) / Math.max(0.3, slope.lengthSq())))
      ;[x, y, z] = [x - slope.x * way, y - slope.y * way, z - slope.z * way]
    }
    vertices[index] = x
    vertices[index + 1] = y
    vertices[index + 2] = z
    slope.normalize()
    normals.push(slope.x, slope.y, slope.z)
    const [ax, ay, az] = slope.toArray().map(Math.abs)
    // The texture is laid on from the front, the side or above, whichever the surface faces most,
    // and in scene units, so its scale doesn't depend on the body's size.
    places.push(...(az > ax && az > ay ? [x, y] : ax > ay ? [z, y] : [x, z]))
    if (tint) colours.push(...colour.set(tint(x, y, z)).toArray())
  }
  const geometry = new THREE.BufferGeometry()
  geometry.setAttribute('position', new THREE.Float32BufferAttribute(vertices, 3))
  geometry.setAttribute('normal', new THREE.Float32BufferAttribute(normals, 3))
  geometry.setAttribute('uv', new THREE.Float32BufferAttribute(places, 2))
  if (tint) geometry.setAttribute('color', new THREE.Float32BufferAttribute(colours, 3))
  geometry.setIndex(faces)
  if (!tint) return new THREE.Mesh(geometry, material)
  // The clone leaves the given material unchanged for its other users. Its colour turns white
  // because it is multiplied with the tint.
  const coloured = material.clone()
  Object.assign(coloured, { vertexColors: true, color: new THREE.Color('#fff') })
  return new THREE.Mesh(geometry, coloured)
}
