/*
 * Builds the surroundings that goods are pictured in: paper backdrops, floors with walls, folded
 * cloth, grass and the shadow of leaves. Its functions return Three.js objects that share one
 * layout: goods stand at height 0, the viewer is on the positive z side, and walls stand at
 * negative z. Larger places are put together from the smaller builders here, such as a ground and
 * a wall in one group. Scattered leaves and blades take their variation from a `dice` sequence
 * started with a seed.
 */
import * as THREE from 'three'
import { cloth, dice, matte, wood, type Colour } from './materials'
import { drum, group, outline, plate, put, several, shade } from './shapes'

/** Paper that sweeps up behind the goods without an edge. */
export const sweep = (material: THREE.Material, { depth = 5, bend = 2 } = {}) => {
  // The paper seen from the side, as depth and height. With the defaults the floor runs from z =
  // 14 back to z = -3, bends, and rises from height 2 at z = -5 up to 16.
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
  // The length walked along the profile. Using it for the texture keeps the pattern from
  // stretching in the bend; dividing by 4 makes one repeat 4 units long in both directions.
  let way = 0
  profile.forEach((point, index) => {
    way += index ? point.distanceTo(profile[index - 1]) : 0
    for (const x of [-16, 16]) {
      positions.push(x, point.y, point.x)
      places.push(x / 4, -way / 4)
    }
    if (index) {
      const first = index * 2
      // Each profile point adds a left and a right vertex, so point 1 closes the strip with 0, 1,
      // 2 and 1, 3, 2. This order turns the faces upwards and towards the viewer; the computed
      // normals follow from it.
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

/**
 * The plane is 60 high, so a centre at 29 puts its lower edge at -1, below the floor, and no gap
 * shows between them.
 */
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
    // Zero up to 1.1 from the middle, so the goods stand on flat cloth, and full from 2.7
    // outwards; at 1.9 it is 0.8 / 1.6 = 0.5.
    const away = Math.min(1, Math.max(0, Math.hypot(x, y) - 1.1) / 1.6)
    const fold =
      Math.sin(x * 1.7 + y * 0.9 + Math.sin(y * 0.8) * 1.6) + 0.6 * Math.sin(x * 0.8 - y * 2.1 + Math.sin(x * 1.1))
    positions.setZ(index, fold * depth * away * away - depth * away * 0.4)
  }
  // Normals have to follow the moved points, or the folds would be lit like a flat sheet.
  geometry.computeVertexNormals()
  const uv = geometry.getAttribute('uv')
  for (let index = 0; index < uv.count; index++) uv.setXY(index, uv.getX(index) * 12, uv.getY(index) * 12)
  return group(put(new THREE.Mesh(geometry, cloth(color, 'linen', 1, 1.2)), { tip: -90 }), wall(matte(color), 5.5))
}

/**
 * A drum grows upwards from its foot, so it is lowered by its height to bring its top to 0.
 */
export const podium = (radius: number, height: number, color: Colour) =>
  put(drum(radius, height, matte(color), 0.05), { at: [0, -height, 0] })

/** Paper with a low round stage on which the goods stand. */
export const stage = (paper: Colour, top: Colour, radius = 1.3) =>
  group(podium(radius, 0.2, top), put(sweep(matte(paper)), { at: [0, -0.2, 0] }))

/** The soft shadow of palm leaves on the wall behind the goods. */
export const leafShade = (seed = 1) => {
  const chance = dice(seed * 77)
  // Writes neither colour nor depth, so the camera sees nothing of the leaves while they can still
  // cast a shadow.
  const unseen = new THREE.MeshBasicMaterial({ colorWrite: false, depthWrite: false })
  const leaf = plate(
    outline([
      [0, 0],
      [0.1, 0.35],
      [0.06, 0.8],
      [0, 1.05],
      [-0.06, 0.8],
      [-0.1, 0.35],
    ]),
    0.01,
    unseen,
  )
  const frond = several(
    leaf,
    Array.from({ length: 15 }, (_, index) => {
      // Leaves 0 to 13 form seven pairs, one leaf to each side, and leaf 14 is the upright tip.
      // Leaf 5 is in pair 2 on side 1 and leans 64 - 10 = 54 degrees, plus up to 8.
      const [pair, side] = [Math.floor(index / 2), index % 2 ? 1 : -1]
      return {
        at: [0, pair * 0.36, 0] as [number, number, number],
        lean: index === 14 ? 0 : side * (64 - pair * 5 + chance() * 8),
        size: 1.15 - Math.abs(pair - 2.5) * 0.1,
      }
    }),
  )
  return shade(
    several(frond, [
      { at: [-2.9, 3.9, -2.75], lean: -124 - chance() * 14 },
      { at: [-2.9, 2.1, -2.75], lean: -88 - chance() * 12, size: 0.7 },
    ]),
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
  // All blades share one geometry and three materials, which lets `melted` in the studio merge
  // them into a few meshes. Their roots lie slightly below the ground, so tipped blades don't
  // float.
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
