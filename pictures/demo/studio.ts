import * as THREE from 'three'
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js'

/** The camera's position around the product in degrees, and the part of the frame that the product fills. */
export interface View {
  turn?: number
  rise?: number
  fill?: number
  /** Moves the product within the frame, in parts of its width and height. */
  shift?: [number, number]
  /** The part of the frame's width that the goods may take. */
  room?: number
  /** How far the background blurs. */
  blur?: number
  lens?: number
}

export interface Shot {
  /** Ground, wall and decoration. The camera only frames the product. */
  place: THREE.Object3D
  goods: THREE.Object3D
  view?: View
  /** The colour that the ground reflects onto the product. */
  bounce?: THREE.ColorRepresentation
  light?: { key?: number; sky?: number; softness?: number; warmth?: number; from?: [number, number, number] }
}

export interface Frame {
  width: number
  height: number
  /** How many exposures are added up to one picture. Each has another point of the lamps, the lens and the pixel. */
  exposures?: number
}

// The lamps below light all surfaces with real shadows, so the surroundings only provide reflections.
THREE.ShaderChunk.envmap_physical_pars_fragment = THREE.ShaderChunk.envmap_physical_pars_fragment.replace(
  'return PI * envMapColor.rgb * envMapIntensity;',
  'return 0.12 * PI * envMapColor.rgb * envMapIntensity;',
)

// Lamps are points that move between the exposures. Their highlights are removed: on shiny products they would leave a
// swarm of dots.
THREE.ShaderChunk.lights_physical_pars_fragment = THREE.ShaderChunk.lights_physical_pars_fragment
  .replace('reflectedLight.directSpecular += irradiance * specularBRDF * material.multiScatteringCompensation;', '')
  .replace(/clearcoatSpecularDirect \+= ccIrradiance \* BRDF_GGX_Clearcoat[^;]*;/, '')

const renderer = new THREE.WebGLRenderer({ preserveDrawingBuffer: true, alpha: true })
renderer.shadowMap.enabled = true
renderer.shadowMap.type = THREE.BasicShadowMap

/** A grey room with bright windows, for reflections. */
const surroundings = (() => {
  const room = new THREE.Scene()
  const panel = (light: number, size: [number, number], at: [number, number, number]) => {
    const window = new THREE.Mesh(
      new THREE.PlaneGeometry(...size),
      new THREE.MeshBasicMaterial({ color: new THREE.Color(light, light, light), side: THREE.DoubleSide }),
    )
    window.position.set(...at)
    window.lookAt(0, 0, 0)
    room.add(window)
  }
  room.add(
    new THREE.Mesh(
      new THREE.SphereGeometry(20),
      new THREE.MeshBasicMaterial({ color: new THREE.Color(0.42, 0.42, 0.44), side: THREE.BackSide }),
    ),
  )
  panel(9, [7, 9], [-10, 7, 6])
  panel(4, [3, 11], [11, 5, 3])
  panel(5, [9, 5], [0, 13, 0])
  panel(1.2, [16, 4], [0, -3, 14])
  const generator = new THREE.PMREMGenerator(renderer)
  return generator.fromScene(room, 0.01).texture
})()

const copy = (
  fragmentShader: string,
  uniforms: Record<string, THREE.IUniform>,
  options: THREE.ShaderMaterialParameters = {},
) => {
  const material = new THREE.ShaderMaterial({
    uniforms,
    vertexShader: 'varying vec2 place; void main() { place = uv; gl_Position = vec4(position.xy, 0.0, 1.0); }',
    fragmentShader: `varying vec2 place; ${fragmentShader}`,
    depthTest: false,
    depthWrite: false,
    ...options,
  })
  const scene = new THREE.Scene()
  const sheet = new THREE.Mesh(new THREE.PlaneGeometry(2, 2), material)
  sheet.frustumCulled = false
  scene.add(sheet)
  return { scene, uniforms }
}

const flat = new THREE.OrthographicCamera()

const adding = copy(
  'uniform sampler2D exposure; uniform float part; void main() { gl_FragColor = min(texture2D(exposure, place), vec4(12.0)) * part; }',
  { exposure: { value: null }, part: { value: 1 } },
  {
    blending: THREE.CustomBlending,
    blendSrc: THREE.OneFactor,
    blendDst: THREE.OneFactor,
    blendEquation: THREE.AddEquation,
    transparent: true,
    premultipliedAlpha: true,
  },
)

// Colours stay as they are up to near white; only highlights are compressed.
const developing = copy(
  `uniform sampler2D film; uniform float brightness;
  void main() {
    vec3 colour = texture2D(film, place).rgb * brightness;
    float low = min(colour.r, min(colour.g, colour.b));
    colour -= low < 0.08 ? low - 6.25 * low * low : 0.04;
    float peak = max(colour.r, max(colour.g, colour.b));
    if (peak > 0.84) {
      float bent = 1.0 - 0.0256 / (peak - 0.68);
      colour = mix(colour * bent / peak, vec3(bent), 1.0 - 1.0 / (0.12 * (peak - bent) + 1.0));
    }
    colour = mix(12.92 * colour, 1.055 * pow(max(colour, 0.0), vec3(0.41667)) - 0.055, step(0.0031308, colour));
    colour = mix(vec3(dot(colour, vec3(0.3, 0.59, 0.11))), colour, 1.07);
    gl_FragColor = vec4(colour, 1.0);
  }`,
  { film: { value: null }, brightness: { value: 1.36 } },
)

/** Merges all meshes of one material: a bowl of berries is then drawn as fast as one berry. */
const melted = (things: THREE.Object3D) => {
  things.updateWorldMatrix(true, true)
  const heaps = new Map<string, { material: THREE.Material; data: object; parts: THREE.BufferGeometry[] }>()
  things.traverse((part) => {
    if (!(part instanceof THREE.Mesh)) return
    const geometry = (part.geometry as THREE.BufferGeometry).clone().applyMatrix4(part.matrixWorld)
    for (const name of Object.keys(geometry.attributes))
      if (!['position', 'normal', 'uv', 'color'].includes(name)) geometry.deleteAttribute(name)
    // The faces of a mirrored thing have to be turned around, or its inside would show.
    if (part.matrixWorld.determinant() < 0) {
      const corners =
        geometry.index ??
        geometry.setIndex(Array.from({ length: geometry.getAttribute('position').count }, (_, index) => index)).index!
      for (let corner = 0; corner < corners.count; corner += 3) {
        const first = corners.getX(corner)
        corners.setX(corner, corners.getX(corner + 1))
        corners.setX(corner + 1, first)
      }
    }
    const material = part.material as THREE.Material
    const key = [
      material.uuid,
      !!geometry.index,
      JSON.stringify(part.userData),
      ...Object.keys(geometry.attributes),
    ].join()
    const heap = heaps.get(key) ?? { material, data: part.userData, parts: [] }
    heap.parts.push(geometry)
    heaps.set(key, heap)
  })
  return new THREE.Group().add(
    ...[...heaps.values()].map(({ material, data, parts }) =>
      Object.assign(new THREE.Mesh(mergeGeometries(parts), material), { userData: data }),
    ),
  )
}

/** Moves the camera until the product fills its part of the frame. */
const frameGoods = (
  camera: THREE.PerspectiveCamera,
  goods: THREE.Object3D,
  { turn = 0, rise = 14, fill = 0.74, room = 1, shift = [0, 0] }: View,
) => {
  const points: THREE.Vector3[] = []
  goods.traverse((part) => {
    if (!(part instanceof THREE.Mesh) || part.userData.prop) return
    const positions = (part.geometry as THREE.BufferGeometry).getAttribute('position')
    const step = Math.max(1, Math.floor(positions.count / 2000))
    for (let index = 0; index < positions.count; index += step) {
      points.push(new THREE.Vector3().fromBufferAttribute(positions, index))
    }
  })
  const aim = new THREE.Box3().setFromPoints(points).getCenter(new THREE.Vector3())
  const [around, up] = [THREE.MathUtils.degToRad(turn), THREE.MathUtils.degToRad(rise)]
  const direction = new THREE.Vector3(Math.sin(around) * Math.cos(up), Math.sin(up), Math.cos(around) * Math.cos(up))
  let distance = 12
  for (let round = 0; round < 8; round++) {
    camera.position.copy(aim).addScaledVector(direction, distance)
    camera.lookAt(aim)
    camera.updateMatrixWorld()
    const seen = new THREE.Box2().setFromPoints(
      points.map((point) => {
        const { x, y } = point.clone().project(camera)
        return new THREE.Vector2(x, y)
      }),
    )
    const size = seen.getSize(new THREE.Vector2())
    const centre = seen.getCenter(new THREE.Vector2())
    const half = distance * Math.tan(THREE.MathUtils.degToRad(camera.fov / 2))
    aim.addScaledVector(
      new THREE.Vector3(1, 0, 0).applyQuaternion(camera.quaternion),
      (centre.x - shift[0] * 2) * half * camera.aspect,
    )
    aim.addScaledVector(new THREE.Vector3(0, 1, 0).applyQuaternion(camera.quaternion), (centre.y - shift[1] * 2) * half)
    distance *= Math.max(size.x / 1.14 / room, size.y) / 2 / fill
  }
  camera.position.copy(aim).addScaledVector(direction, distance)
  camera.lookAt(aim)
  return aim
}

/** Points that cover a square evenly, however many are taken. */
const spread = (index: number, seed: number): [number, number] => [
  (index * 0.7548776662 + seed) % 1,
  (index * 0.569840291 + seed * 1.7) % 1,
]

const onDisc = ([u, v]: [number, number]): [number, number] => [
  Math.sqrt(u) * Math.cos(v * 2 * Math.PI),
  Math.sqrt(u) * Math.sin(v * 2 * Math.PI),
]

const lamp = () => {
  const light = new THREE.DirectionalLight('#fff', 1)
  light.castShadow = true
  light.shadow.mapSize.set(1024, 1024)
  light.shadow.bias = -0.0006
  light.shadow.normalBias = 0.012
  Object.assign(light.shadow.camera, { left: -4.5, right: 4.5, top: 4.5, bottom: -4.5, near: 1, far: 40 })
  return light
}

export const photograph = (shot: Shot, { width, height, exposures = 64 }: Frame, view = shot.view ?? {}) => {
  const { light: { key = 2.1, sky = 1.75, softness = 0.16, warmth = 0.04, from = [-0.62, 1, 0.62] } = {} } = shot
  renderer.setSize(width, height, false)
  const scene = new THREE.Scene()
  scene.environment = surroundings
  const [place, goods] = [melted(shot.place), melted(shot.goods)]
  scene.add(place, goods)
  const [sun, dome] = [lamp(), lamp()]
  sun.color.setRGB(1, 1 - warmth, 1 - warmth * 2.4)
  scene.add(sun, sun.target, dome, dome.target, new THREE.HemisphereLight('#fff', shot.bounce ?? '#e8ddd2', 0.55))
  scene.traverse((part) => {
    if (!(part instanceof THREE.Mesh)) return
    const material = part.material as THREE.MeshPhysicalMaterial
    // Prints lie on their things, and cast no shadow of their own.
    part.castShadow = !(material.transparent && material.map)
    part.receiveShadow = true
    material.shadowSide = THREE.DoubleSide
    // The soft light of the sky would give leaves a tangle of faint shadows.
    if (part.userData.shade)
      part.onBeforeShadow = (_renderer, _scene, _camera, lamp, geometry: THREE.BufferGeometry) =>
        geometry.setDrawRange(0, lamp === sun.shadow.camera ? Infinity : 0)
  })
  const camera = new THREE.PerspectiveCamera(view.lens ?? 24, width / height, 0.5, 80)
  const focus = frameGoods(camera, goods, view)
  const stand = camera.position.clone()
  const centre = new THREE.Box3().setFromObject(goods).getCenter(new THREE.Vector3())
  sun.target.position.copy(centre)
  dome.target.position.copy(centre)

  const exposure = new THREE.WebGLRenderTarget(width, height, { type: THREE.HalfFloatType, samples: 0 })
  const film = new THREE.WebGLRenderTarget(width, height, { type: THREE.FloatType })
  renderer.setRenderTarget(film)
  renderer.setClearColor('#000', 0)
  renderer.clear()
  const direction = new THREE.Vector3(...from).normalize()
  const [side, top] = [new THREE.Vector3(), new THREE.Vector3()]
  side.crossVectors(direction, new THREE.Vector3(0, 1, 0)).normalize()
  top.crossVectors(side, direction)
  for (let index = 0; index < exposures; index++) {
    const [a, b] = onDisc(spread(index, 0.13))
    sun.position
      .copy(direction)
      .addScaledVector(side, a * softness)
      .addScaledVector(top, b * softness)
      .normalize()
      .multiplyScalar(16)
      .add(centre)
    sun.intensity = key
    // The sky leans towards the camera, as a studio's front light does.
    const [x, z] = onDisc(spread(index, 0.61))
    const high = Math.sqrt(1 - x * x - z * z)
    dome.position
      .set(x, Math.abs(high * 0.72 - z * 0.69) + 0.06, z * 0.72 + high * 0.69)
      .normalize()
      .multiplyScalar(16)
      .add(centre)
    dome.intensity = sky
    const [lensX, lensY] = onDisc(spread(index, 0.37))
    const opening = view.blur ?? 0.05
    camera.position.copy(stand)
    camera.lookAt(focus)
    camera.translateX(lensX * opening).translateY(lensY * opening)
    camera.lookAt(focus)
    const [pixelX, pixelY] = spread(index, 0.91)
    camera.setViewOffset(width, height, pixelX - 0.5, pixelY - 0.5, width, height)
    renderer.setRenderTarget(exposure)
    renderer.clear()
    renderer.render(scene, camera)
    adding.uniforms.exposure.value = exposure.texture
    adding.uniforms.part.value = 1 / exposures
    renderer.setRenderTarget(film)
    renderer.autoClear = false
    renderer.render(adding.scene, flat)
    renderer.autoClear = true
  }
  developing.uniforms.film.value = film.texture
  renderer.setRenderTarget(null)
  renderer.render(developing.scene, flat)
  if (renderer.getContext().isContextLost()) throw new Error('The renderer gave up under load: take this picture again')
  exposure.dispose()
  film.dispose()
  return renderer.domElement.toDataURL('image/png')
}

/** The goods of a department by name. */
export type Shelf = Record<string, () => Shot>
