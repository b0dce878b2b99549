/*
 * Makes the surfaces that the shapes wear, either plain or with a picture drawn on a canvas. The
 * path is the same for the drawn ones: `canvas` draws a sheet, `texture` or `coloured` turns it
 * into a map, and `solid` puts that into a physical material. `coloured` is for pictures that are
 * seen, `texture` for heights that only bend the light. Chance comes from `dice` with a fixed
 * seed, so a surface looks the same each time, but only while the calls keep their number and
 * order. The code needs a browser's `document`.
 */
import * as THREE from 'three'

export type Colour = string

/**
 * The family names contain spaces and so carry their own quotes inside the string. The generic
 * name at the end steps in where the font is not installed.
 */
export const sans = '"Noto Sans CJK SC", sans-serif'
export const serif = '"Noto Serif CJK SC", serif'
export type Pen = CanvasRenderingContext2D

/** Random numbers that are the same at every rendering. */
export const dice = (seed: number) => () => {
  // The product stays below 2 to the power 53, so it is exact in a plain number; a much larger
  // factor would lose the low digits. Seed 7 becomes 1025555898, and the first throw is about
  // 0.239.
  seed = (seed * 1664525 + 1013904223) % 4294967296
  // The remainder is below the divisor, so a throw can be 0 but not 1.
  return seed / 4294967296
}

/** A colour between two others, with a soft step from `low` to `high`. */
export const between = (one: Colour, other: Colour, value: number, low = 0, high = 1) =>
  new THREE.Color(one).lerp(new THREE.Color(other), THREE.MathUtils.smoothstep(value, low, high))

/**
 * The size has to be set before drawing, because setting a canvas's width or height wipes it and
 * resets its pen.
 */
export const canvas = (width: number, height: number, draw: (pen: Pen) => void) => {
  const sheet = Object.assign(document.createElement('canvas'), { width, height })
  draw(sheet.getContext('2d')!)
  return sheet
}

const texture = (image: HTMLCanvasElement, repeat?: [number, number]) => {
  const result = new THREE.CanvasTexture(image)
  result.anisotropy = 8
  if (repeat) {
    // Without wrapping, a repeat above one would only smear the last row of pixels.
    result.wrapS = result.wrapT = THREE.RepeatWrapping
    result.repeat.set(...repeat)
  }
  return result
}

const coloured = (image: HTMLCanvasElement, repeat?: [number, number]) => {
  const result = texture(image, repeat)
  // Canvas colours are sRGB and must be marked so, or they come out too pale in the light
  // calculation. Bump maps hold heights and therefore skip this step.
  result.colorSpace = THREE.SRGBColorSpace
  return result
}

/**
 * `more` is spread last, so it can also override the colour and the roughness.
 */
const solid = (color: Colour, roughness: number, more: THREE.MeshPhysicalMaterialParameters = {}) =>
  new THREE.MeshPhysicalMaterial({ color, roughness, ...more })

export const matte = (color: Colour) => solid(color, 0.72)
export const satin = (color: Colour) => solid(color, 0.42)
export const gloss = (color: Colour) => solid(color, 0.3, { clearcoat: 0.9, clearcoatRoughness: 0.06 })
export const metal = (color: Colour, roughness = 0.24) => solid(color, roughness, { metalness: 1 })
export const gold = () => metal('#ecc48c')
/** Clear things let the scene behind them through; a darker colour makes tinted glass. */
export const glass = (color: Colour = '#ffffff', opacity = 0.22) =>
  solid(color, 0.04, {
    transparent: true,
    opacity,
    clearcoat: 1,
    clearcoatRoughness: 0.02,
    side: THREE.DoubleSide,
    depthWrite: false,
    envMapIntensity: 1.6,
  })

/**
 * Height drawings for `cloth`, which has already filled the sheet of 256 by 256 with middle grey.
 * Lighter marks stand out, darker ones sink in.
 */
const weaves = {
  linen: (pen: Pen) => {
    const chance = dice(7)
    for (let line = 0; line < 64; line++) {
      // Odd threads are white and even ones black, at a strength between 0.12 and 0.37, so raised
      // and sunken threads alternate.
      pen.fillStyle = `rgba(${line % 2 ? 255 : 0},${line % 2 ? 255 : 0},${line % 2 ? 255 : 0},${0.12 + chance() * 0.25})`
      pen.fillRect(line * 4, 0, 2 + chance() * 2, 256)
      pen.fillRect(0, line * 4, 256, 2 + chance() * 2)
    }
  },
  knit: (pen: Pen) => {
    for (let x = 0; x < 8; x++)
      for (let y = 0; y < 8; y++)
        for (const side of [-1, 1]) {
          pen.save()
          // Two stitches lie 7 left and right of the middle of a cell of 32 and tilt opposite
          // ways, which gives the V of knitting.
          pen.translate(x * 32 + 16 + side * 7, y * 32 + 16)
          pen.rotate(side * 0.5)
          const light = pen.createRadialGradient(0, 0, 1, 0, 0, 15)
          light.addColorStop(0, '#fff')
          light.addColorStop(1, '#222')
          pen.fillStyle = light
          pen.beginPath()
          // The end angle of 7 is more than a full turn of about 6.28, and the canvas then draws
          // the whole ellipse.
          pen.ellipse(0, 0, 7, 17, 0, 0, 7)
          pen.fill()
          pen.restore()
        }
  },
  leather: (pen: Pen) => {
    const chance = dice(3)
    for (let spot = 0; spot < 900; spot++) {
      pen.fillStyle = `rgba(255,255,255,${0.1 + chance() * 0.25})`
      const [x, y] = [chance() * 256, chance() * 256]
      for (const [dx, dy] of [
        [0, 0],
        [-256, 0],
        [0, -256],
        [-256, -256],
      ]) {
        pen.beginPath()
        pen.ellipse(x + dx + 6, y + dy + 6, 3 + chance() * 4, 3 + chance() * 3, chance() * 3, 0, 7)
        pen.fill()
      }
    }
  },
  fluff: (pen: Pen) => {
    const chance = dice(5)
    // About half the hairs are white and half black, so the mean height stays near the grey
    // ground.
    for (let hair = 0; hair < 5000; hair++) {
      pen.strokeStyle = `rgba(${chance() > 0.5 ? '255,255,255' : '0,0,0'},.35)`
      const [x, y, angle] = [chance() * 256, chance() * 256, chance() * 7]
      pen.beginPath()
      pen.moveTo(x, y)
      pen.lineTo(x + Math.cos(angle) * 9, y + Math.sin(angle) * 9)
      pen.stroke()
    }
  },
}

/** Woven and other rough stuffs, `density` repeats to a length of one. */
export const cloth = (color: Colour, weave: keyof typeof weaves = 'linen', density = 3, depth = 1.6) => {
  // The weave goes into the bump map alone; the colour stays even, and so `patterned` can add a
  // map of its own later.
  const image = canvas(256, 256, (pen) => {
    pen.fillStyle = '#808080'
    pen.fillRect(0, 0, 256, 256)
    weaves[weave](pen)
  })
  const leather = weave === 'leather'
  return solid(color, leather ? 0.46 : 0.92, {
    bumpMap: texture(image, [density, density]),
    bumpScale: depth,
    clearcoat: leather ? 0.15 : 0,
    clearcoatRoughness: 0.4,
  })
}

/** A woven stuff with a repeated pattern. */
export const patterned = (stuff: THREE.MeshPhysicalMaterial, density: number, draw: (pen: Pen) => void) =>
  Object.assign(stuff, { map: coloured(canvas(256, 256, draw), [density, density]), color: new THREE.Color('#fff') })

/** Boards with grain, light or dark. */
export const wood = (color: Colour, repeat: [number, number] = [1, 1], boards = 4, seed = 11) => {
  // All boards draw from this one series of throws. An extra throw in one board changes the grain
  // of those after it.
  const chance = dice(seed)
  const image = canvas(1024, 1024, (pen) => {
    pen.fillStyle = color
    pen.fillRect(0, 0, 1024, 1024)
    const width = 1024 / boards
    for (let board = 0; board < boards; board++) {
      pen.save()
      pen.beginPath()
      pen.rect(board * width, 0, width, 1024)
      // The grain lines begin a tenth of a width before the board and run past its far side. The
      // clip keeps them off the neighbours, and only `restore` lifts it again.
      pen.clip()
      pen.fillStyle = `rgba(${chance() > 0.5 ? '255,240,215' : '60,25,5'},${chance() * 0.12})`
      pen.fillRect(board * width, 0, width, 1024)
      const [knot, size] = [chance() * 1024, 30 + chance() * 60]
      for (let line = 0; line < 70; line++) {
        const x = board * width + (line / 70) * width * 1.2 - width * 0.1
        pen.strokeStyle = `rgba(70,30,8,${0.03 + chance() * 0.13})`
        pen.lineWidth = 0.6 + chance() * 2.6
        pen.beginPath()
        for (let y = 0; y <= 1024; y += 16) {
          // Bends the grain around a knot. The first factor fades with the distance from `knot`
          // along the board, and `tanh` gives the side, so lines left and right of the middle
          // part. With `size` 60, a line near the edge moves 30 pixels at the knot's height, and
          // the middle line does not move.
          const bulge =
            Math.exp(-(((y - knot) / size / 2.4) ** 2)) * size * Math.tanh((x - board * width - width / 2) / 26)
          pen.lineTo(x + bulge * 0.5 + Math.sin(y / 190 + board * 2 + line / 40) * 7, y)
        }
        pen.stroke()
      }
      pen.restore()
      // Comes after `restore`, since the joint of 3 pixels also covers the edge of the board
      // before, which the clip would cut off.
      if (boards > 1) {
        pen.fillStyle = 'rgba(50,20,5,.5)'
        pen.fillRect(board * width - 1.5, 0, 3, 1024)
      }
    }
  })
  // The material is white because three.js multiplies its colour with the map; the wood's colour
  // is already in the picture.
  return solid('#ffffff', 0.55, { map: coloured(image, repeat) })
}

/** Glazed squares with joints. */
export const tiles = (color: Colour, joint: Colour, repeat: [number, number], brickwork = false) => {
  // Drawn twice with the same outlines: once in colour, once with white faces on black joints, so
  // that the joints lie lower.
  const draw = (face: string, gap: string) =>
    canvas(512, 512, (pen) => {
      pen.fillStyle = gap
      pen.fillRect(0, 0, 512, 512)
      pen.fillStyle = face
      // One sheet holds two rows. In brickwork the second row is shifted by half a tile, and the
      // tile cut at the right edge goes on at the left of the next repeat. Without it there are
      // two tiles across, so a repeat of 11 shows 22.
      for (const [x, y, width] of brickwork
        ? [
            [0, 0, 512],
            [-256, 256, 512],
            [256, 256, 512],
          ]
        : [
            [0, 0, 256],
            [256, 0, 256],
            [0, 256, 256],
            [256, 256, 256],
          ]) {
        pen.beginPath()
        pen.roundRect(x + 6, y + 6, width - 12, 244, 10)
        pen.fill()
      }
    })
  return solid('#ffffff', 0.24, {
    map: coloured(draw(color, joint), repeat),
    bumpMap: texture(draw('#fff', '#000'), repeat),
    bumpScale: 3,
  })
}

/** Polished stone with veins. */
export const marble = (color: Colour, vein: string) => {
  const chance = dice(23)
  const image = canvas(1024, 1024, (pen) => {
    pen.fillStyle = color
    pen.fillRect(0, 0, 1024, 1024)
    for (let line = 0; line < 26; line++) {
      pen.strokeStyle = vein
      pen.beginPath()
      // Veins start above the sheet and run on past its lower edge, so no loose ends show.
      let [x, y] = [chance() * 1400 - 200, -40]
      const slope = 0.4 + chance() * 0.7
      while (y < 1080) {
        pen.lineTo(x, y)
        // The throw pushes left or right by up to 30, and `slope` adds a steady drift to the right
        // of about 10 to 26 a step.
        x += (chance() - 0.5 + slope * 0.4) * 60
        y += 14 + chance() * 34
      }
      const width = 1 + chance() * 5
      // Strokes the same path four times, ever wider and on the whole fainter, which gives the
      // vein a soft edge.
      for (let halo = 1; halo < 5; halo++) {
        pen.globalAlpha = 0.05 + (chance() * 0.12) / halo
        pen.lineWidth = width * halo
        pen.stroke()
      }
    }
  })
  return solid('#ffffff', 0.2, { map: coloured(image, [1, 1]) })
}

/** Chips of several colours in one ground. */
export const terrazzo = (color: Colour, chips: Colour[], repeat: [number, number]) => {
  const chance = dice(31)
  return solid('#ffffff', 0.4, {
    map: coloured(
      canvas(1024, 1024, (pen) => {
        pen.fillStyle = color
        pen.fillRect(0, 0, 1024, 1024)
        for (let chip = 0; chip < 330; chip++) {
          // The colours take turns, so three of them get 110 chips each. An empty list would leave
          // no colour to set.
          pen.fillStyle = chips[chip % chips.length]
          // Squaring the throw favours small chips: 0.5 gives a size of 11.5, not 18, in a range
          // from 5 to 31.
          const [x, y, size] = [chance() * 1024, chance() * 1024, 5 + chance() ** 2 * 26]
          pen.beginPath()
          for (let corner = 0; corner < 6; corner++)
            pen.lineTo(
              x + Math.cos(corner + chance()) * size * (0.6 + chance() * 0.5),
              y + Math.sin(corner + chance()) * size,
            )
          pen.fill()
        }
      }),
      repeat,
    ),
  })
}

/** A drawing as a surface. Size in pixels; `pen` works on a sheet of this size. */
export const printed = (
  width: number,
  height: number,
  draw: (pen: Pen) => void,
  roughness = 0.5,
  more: THREE.MeshPhysicalMaterialParameters = {},
) => solid('#ffffff', roughness, { map: coloured(canvas(width, height, draw)), transparent: true, ...more })

/** A skin for balls, coloured by the direction in which a point lies from the middle. */
export const globe = (
  colourAt: (x: number, y: number, z: number) => [number, number, number],
  roughness = 0.4,
  more: THREE.MeshPhysicalMaterialParameters = {},
) =>
  printed(
    1536,
    768,
    (pen) => {
      const image = pen.createImageData(1536, 768)
      for (let row = 0; row < 768; row++)
        for (let column = 0; column < 1536; column++) {
          // Follows the way three.js lays a picture on a sphere, with the upper pole in row 0.
          // Column 384 in row 384 gives the direction (0, 0, 1), towards the front.
          const [around, down] = [(column / 768) * Math.PI, (row / 768) * Math.PI]
          const colour = colourAt(-Math.cos(around) * Math.sin(down), Math.cos(down), Math.sin(around) * Math.sin(down))
          // A pixel takes four places, and the array clamps values to 0 to 255. `colourAt` runs
          // over a million times for one skin, so it should stay cheap.
          image.data.set([...colour, 255], (row * 1536 + column) * 4)
        }
      pen.putImageData(image, 0, 0)
    },
    roughness,
    { transparent: false, ...more },
  )
