import * as THREE from 'three'
import { cloth, dice, matte, wood, type Colour } from './materials'
import { drum, group, outline, plate, prop, put, several } from './shapes'

/** Paper that sweeps up behind the goods without an edge. */
export const sweep = (material: THREE.Material, { depth = 5, bend = 2 } = {}) => {
  const profile = [
    new THREE.Vector2(14, 0),
    ...new THREE.QuadraticBezierCurve(
      new THREE.Vector2(-depth + bend, 0),
      new THREE.Vector2(-depth, 0),
      new THREE.Vector2(-depth, bend),
    ).getPoints(24),
    new THREE.Vector2(-depth, 16),
  ]
  const [positions, places, faces]: [number[], number[], number[]] = [[], [], []]
  let way = 0
  profile.forEach((point, index) => {
    way += index ? point.distanceTo(profile[index - 1]) : 0
    for (const x of [-16, 16]) {
      positions.push(x, point.y, point.x)
      places.push(x / 4, -way / 4)
    }
    if (index) {
      const first = index * 2
      faces.push(first - 2, first - 1, first, first - 1, first + 1, first)
    }
  })
  const geometry = new THREE.BufferGeometry()
  geometry.setAttribute('position', new THREE.Float32BufferAttribute(positions, 3))
  geometry.setAttribute('uv', new THREE.Float32BufferAttribute(places, 2))
  geometry.setIndex(faces)
  geometry.computeVertexNormals()
  return new THREE.Mesh(geometry, material)
}

/** A plane wider than any view, on which a texture repeats every 24 units. */
const plane = (material: THREE.Material) => {
  const sheet = new THREE.Mesh(new THREE.PlaneGeometry(60, 60), material)
  const places = sheet.geometry.getAttribute('uv')
  for (let index = 0; index < places.count; index++)
    places.setXY(index, places.getX(index) * 2.5, places.getY(index) * 2.5)
  return sheet
}

export const ground = (material: THREE.Material) => put(plane(material), { tip: -90 })

export const wall = (material: THREE.Material, distance = 3.4) => put(plane(material), { at: [0, 29, -distance] })

/** A wooden table before a painted wall. */
export const table = (board: Colour, paint: Colour, distance = 3.2) =>
  group(ground(wood(board, [2, 2])), wall(matte(paint), distance))

/** A soft floor for children and pets. */
export const rug = (wool: Colour, paint: Colour) => group(ground(cloth(wool, 'fluff', 7, 1.6)), wall(matte(paint), 3.2))

/** A cloth that lies in soft folds. */
export const drape = (color: Colour, depth = 0.09) => {
  const geometry = new THREE.PlaneGeometry(16, 16, 200, 200)
  const positions = geometry.getAttribute('position')
  for (let index = 0; index < positions.count; index++) {
    const [x, y] = [positions.getX(index), positions.getY(index)]
    const away = Math.min(1, Math.max(0, Math.hypot(x, y) - 1.1) / 1.6)
    const fold =
      Math.sin(x * 1.7 + y * 0.9 + Math.sin(y * 0.8) * 1.6) + 0.6 * Math.sin(x * 0.8 - y * 2.1 + Math.sin(x * 1.1))
    positions.setZ(index, fold * depth * away * away - depth * away * 0.4)
  }
  geometry.computeVertexNormals()
  const uv = geometry.getAttribute('uv')
  for (let index = 0; index < uv.count; index++) uv.setXY(index, uv.getX(index) * 12, uv.getY(index) * 12)
  return group(put(new THREE.Mesh(geometry, cloth(color, 'linen', 1, 1.2)), { tip: -90 }), wall(matte(color), 5.5))
}

export const podium = (radius: number, height: number, color: Colour) =>
  put(drum(radius, height, matte(color), 0.05), { at: [0, -height, 0] })

/** Paper with a low round stage on which the goods stand. */
export const stage = (paper: Colour, top: Colour, radius = 1.3) =>
  group(podium(radius, 0.2, top), put(sweep(matte(paper)), { at: [0, -0.2, 0] }))

/** The shadow of a plant beside the window, on whatever stands behind the goods. */
export const leafShade = (seed = 1, at: [number, number, number] = [-3.4, 5.6, 1.4]) => {
  const chance = dice(seed * 77)
  const leaf = plate(
    outline([
      [0, 0],
      [0.14, 0.5],
      [0.1, 1.3],
      [0, 1.9],
      [-0.1, 1.3],
      [-0.14, 0.5],
    ]),
    0.01,
    matte('#000'),
  )
  const frond = several(
    leaf,
    Array.from({ length: 11 }, (_, index) => ({
      lean: -75 + index * 15 + chance() * 6,
      at: [0, index * 0.02, 0] as [number, number, number],
      size: 0.8 + chance() * 0.4,
    })),
  )
  return prop(
    put(several(frond, [{ lean: 40 }, { at: [0.6, 0.9, 0.1], lean: -60, size: 0.8 }]), { at, turn: -45, tip: -30 }),
  )
}

/** Short grass around the goods. */
export const lawn = (sky: Colour) => {
  const chance = dice(17)
  const blade = plate(
    outline(
      [
        [-0.012, 0],
        [0.012, 0],
        [0.004, 0.17],
        [0, 0.2],
      ],
      false,
    ),
    0.004,
    matte('#5fae3c'),
    0.001,
  )
  const tufts = [matte('#62b53f'), matte('#4f9f35'), matte('#79c44e')]
  const blades = Array.from({ length: 7000 }, (_, index) => {
    const one = new THREE.Mesh(blade.geometry, tufts[index % 3])
    return put(one, {
      at: [(chance() - 0.5) * 10, -0.02, 2.6 - chance() * 5.4],
      turn: chance() * 360,
      tip: chance() * 40 - 20,
      size: 0.7 + chance() * 0.6,
    })
  })
  return group(ground(matte('#4f9a36')), wall(matte(sky), 5), ...blades)
}
