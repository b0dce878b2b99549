/*
 * Builds packages that carry a printed label: bags, cartons, cans, bottles, tubes and drink boxes.
 * The bodies are turned outlines, boxes, or three.js geometries whose points are moved one by one.
 * `label` makes the print as a material, which then lies on a flat sticker, a wrapped band or a
 * bent sheet slightly in front of the body. `ornaments` supplies drawings that `label` calls
 * before it writes the words. The packages stand with their foot at y 0, and the sizes of their
 * parts follow from the width or radius and height given.
 */
import * as THREE from 'three'
import { gloss, matte, metal, satin, type Colour } from './materials'
import { label, type Label } from './labels'
import { box, drum, group, hoop, put, rope, sticker, turned, wrap } from './shapes'

type Pen = CanvasRenderingContext2D

/** Grounds for labels: what is drawn under the words. */
export const ornaments = {
  sun: (colour: Colour) => (pen: Pen, width: number, height: number) => {
    pen.fillStyle = colour
    pen.beginPath()
    // The middle lies almost on the lower edge, so only the upper half of the disc shows.
    pen.arc(width / 2, height * 0.98, width * 0.36, 0, 7)
    pen.fill()
  },
  dots:
    (...colours: Colour[]) =>
    (pen: Pen, width: number, height: number) => {
      // Steps of 0.618 across and 0.382 down, wrapped at one, scatter the dots evenly without
      // chance. Dot 1 lands at 0.618 of the width and 0.839 of the height, dot 2 at 0.236 and
      // 0.939.
      for (let dot = 0; dot < 26; dot++) {
        pen.fillStyle = colours[dot % colours.length]
        pen.beginPath()
        pen.arc(
          (dot * 0.618 * width) % width,
          height * (0.74 + ((dot * 0.382) % 1) * 0.26),
          width * (0.03 + (dot % 4) * 0.016),
          0,
          7,
        )
        pen.fill()
      }
    },
  waves:
    (...colours: Colour[]) =>
    (pen: Pen, width: number, height: number) => {
      // A wave is filled down to the bottom and covers the one before, so the colours go from back
      // to front. They start 0.09 lower each time, and a fourth would already lie off the sheet.
      colours.forEach((colour, index) => {
        pen.fillStyle = colour
        pen.beginPath()
        pen.moveTo(0, height)
        for (let x = 0; x <= width; x += 8)
          pen.lineTo(x, height * (0.76 + index * 0.09) + Math.sin(x / (width / 7) + index * 1.8) * height * 0.03)
        pen.lineTo(width, height)
        pen.fill()
      })
    },
  stripes:
    (...colours: Colour[]) =>
    (pen: Pen, width: number, height: number) => {
      // Bands of 0.05 with gaps of 0.02. The fourth starts at 0.99 and is nearly all cut off.
      colours.forEach((colour, index) => {
        pen.fillStyle = colour
        pen.fillRect(0, height * (0.78 + index * 0.07), width, height * 0.05)
      })
    },
  leaves: (colour: Colour) => (pen: Pen, width: number, height: number) => {
    pen.fillStyle = colour
    for (let leaf = 0; leaf < 9; leaf++) {
      pen.save()
      // Moving to the foot before turning makes the leaf tilt about its foot, from -0.8 to 0.8
      // radians over the nine. `restore` keeps the moves from adding up.
      pen.translate(width * (0.1 + leaf * 0.1), height)
      pen.rotate((leaf - 4) * 0.2)
      pen.beginPath()
      pen.ellipse(0, -height * 0.1, width * 0.035, height * (0.1 + (leaf % 3) * 0.03), 0, 0, 7)
      pen.fill()
      pen.restore()
    }
  },
}

/** A sealed bag, filled like a cushion. */
export const pouch = (width: number, height: number, print: Label, bulge = 0.26) => {
  const [across, up] = [48, 64]
  const side = (front: number) => {
    const geometry = new THREE.PlaneGeometry(width, height, across, up)
    const positions = geometry.getAttribute('position')
    for (let index = 0; index < positions.count; index++) {
      // Brings both directions to the range -1 to 1, whatever the size of the bag.
      const [x, y] = [(positions.getX(index) / width) * 2, (positions.getY(index) / height) * 2]
      // Tells how far a point is from the flat seals: 0 from |y| 0.9 outwards, 1 within 0.35. At
      // |y| 0.625 it is 0.275 / 0.55, or 0.5, and the belly on the middle line is then about 0.76.
      const seal = Math.min(1, Math.max(0, 0.9 - Math.abs(y)) / 0.55)
      // The lower limit of 0 keeps rounding at the side edges from putting a negative number under
      // the root.
      const belly = Math.sqrt(Math.max(0, 1 - Math.abs(x) ** 2.6)) * Math.sin((seal * Math.PI) / 2) ** 0.8
      const crease =
        Math.sin(x * 17 + y * 2) * 0.02 * (1 - seal) * (Math.abs(y) < 0.9 ? 1 : 0.25) + Math.sin(x * 5 + y * 7) * 0.008
      // The last 0.008 holds the front and back sheets 0.016 apart where the belly is 0, so that
      // they do not flicker through one another.
      positions.setZ(index, front * (bulge * belly + crease * belly * 2 + 0.008))
      // Draws the sides in by up to 7 per cent where the bag is full. Both sheets use the same
      // formula, so their edges stay together.
      positions.setX(index, positions.getX(index) * (1 - 0.07 * Math.sin((seal * Math.PI) / 2)))
    }
    // Has to follow the moves, or the bag would be lit like a flat sheet.
    geometry.computeVertexNormals()
    const material = label(width, height, print)
    Object.assign(material, {
      side: THREE.DoubleSide,
      transparent: false,
      roughness: 0.3,
      clearcoat: 0.5,
      clearcoatRoughness: 0.25,
    })
    return new THREE.Mesh(geometry, material)
  }
  return group(put(group(side(1), side(-1)), { at: [0, height / 2, 0] }))
}

/**
 * The box takes the label's ground colour, or white, so the narrow rim around the sticker does not
 * stand out. The sticker floats 0.003 before the front to avoid flicker.
 */
export const carton = (width: number, height: number, depth: number, print: Label) => {
  const front = label(width, height, print)
  return group(
    box(width, height, depth, satin(print.ground ?? '#fff'), 0.025),
    put(sticker(width - 0.04, height - 0.04, front), { at: [0, height / 2, depth / 2 + 0.003] }),
  )
}

/**
 * The label is 2.6 radii wide since 150 degrees of the can make an arc of about 2.62. `room`
 * stands before `...print`, so a label may bring its own value.
 */
export const can = (radius: number, height: number, colour: Colour, print: Label) =>
  group(
    turned(
      [
        [0, 0.03],
        [radius * 0.78, 0],
        [radius, 0.1, 0.04],
        [radius, height - 0.14, 0.05],
        [radius * 0.84, height, 0.02],
        [radius * 0.78, height - 0.03],
        [0, height - 0.04],
      ],
      metal('#d8dadd'),
    ),
    turned(
      [
        [radius + 0.002, 0.11],
        [radius + 0.002, height - 0.15],
      ],
      gloss(colour),
    ),
    wrap(radius, 0.12, height - 0.28, label(radius * 2.6, height - 0.28, { room: 0.64, ...print }), 150),
    put(hoop(0.08, 0.018, metal('#c9ccd0')), { at: [0, height - 0.02, 0.1], tip: 88 }),
  )

/**
 * Built from its own foot at y 0. The parts overlap slightly, and the spout starts at 0.47 inside
 * the head, which spans 0.42 to 0.51.
 */
const pump = (colour: Colour) =>
  group(
    drum(0.2, 0.22, satin(colour), 0.03),
    put(drum(0.06, 0.26, satin(colour), 0.01), { at: [0, 0.2, 0] }),
    put(drum(0.13, 0.09, satin(colour), 0.03), { at: [0, 0.42, 0] }),
    put(
      rope(
        [
          [0, 0.47, 0],
          [-0.3, 0.47, 0.05],
          [-0.42, 0.4, 0.07],
        ],
        0.045,
        satin(colour),
      ),
      {},
    ),
  )

/**
 * The neck, 0.18 wide from the axis, runs 0.05 above `height` and hides in the pump's collar of
 * 0.2. The label's 2.4 radii match an arc of 138 degrees, and at height 1.5 it spans 0.21 to 1.14,
 * below the shoulder.
 */
export const pumpBottle = (radius: number, height: number, colour: Colour, print: Label, top: Colour = '#fff') =>
  group(
    turned(
      [
        [0, 0],
        [radius, 0, 0.08],
        [radius, height - 0.12, 0.16],
        [0.18, height, 0.04],
        [0.18, height + 0.05],
      ],
      gloss(colour),
    ),
    wrap(radius, height * 0.14, height * 0.62, label(radius * 2.4, height * 0.62, { room: 0.68, ...print }), 138),
    put(pump(top), { at: [0, height, 0] }),
  )

/** A soft tube that stands on its cap. */
export const tube = (width: number, height: number, colour: Colour, print: Label, cap: Colour = '#fff') => {
  // Open at both ends, with the seam turned to the back by starting at minus half a turn.
  const geometry = new THREE.CylinderGeometry(1, 1, height, 72, 24, true, -Math.PI)
  const positions = geometry.getAttribute('position')
  for (let index = 0; index < positions.count; index++) {
    const [x, y, z] = [positions.getX(index), positions.getY(index) / height + 0.5, positions.getZ(index)]
    // `y` runs from 0 at the cap to 1 at the top. The width grows from 0.84 to 1 while the depth
    // below shrinks to a fiftieth, so a round foot becomes a flat crimp. With width 0.5 the foot
    // has radius 0.21, and the top is 0.25 by about 0.004 from the middle.
    positions.setX(index, x * (width / 2) * (0.84 + 0.16 * y))
    positions.setZ(index, z * (width / 2) * 0.84 * Math.sqrt(Math.max(0.0004, 1 - y ** 2.2)))
  }
  geometry.computeVertexNormals()
  const body = new THREE.Mesh(geometry, gloss(colour))
  body.material.side = THREE.DoubleSide
  const front = new THREE.PlaneGeometry(1, 1, 32, 24)
  const spots = front.getAttribute('position')
  for (let index = 0; index < spots.count; index++) {
    // Bends the label over the same surface, from 0.04 to 0.88 of the height. The formulas repeat
    // those of the body with 0.006 added to the front, so a change of shape has to be made in both
    // places.
    const [across, y] = [spots.getX(index) * 1.25, (spots.getY(index) + 0.5) * 0.84 + 0.04]
    spots.setXYZ(
      index,
      Math.sin(across) * (width / 2) * (0.84 + 0.16 * y),
      (y - 0.5) * height,
      Math.cos(across) * (width / 2) * 0.84 * Math.sqrt(Math.max(0.0004, 1 - y ** 2.2)) + 0.006,
    )
  }
  front.computeVertexNormals()
  return group(
    put(group(body, new THREE.Mesh(front, label(width * 0.95, height * 0.84, print))), {
      at: [0, height / 2 + 0.34, 0],
    }),
    drum(width * 0.41, 0.36, satin(cap), 0.04),
  )
}

/** A drink's box with a gabled top. */
export const gable = (width: number, height: number, print: Label) => {
  const paper = satin(print.ground ?? '#fff')
  // A cylinder with four sides is a pyramid; the eighth of a turn and the factor of root two set
  // its corners on those of the box. The small upper radius matters: it gives the top points an x
  // that is not 0, from which the loop below takes their side.
  const roof = new THREE.CylinderGeometry(0.02, (width / 2) * Math.SQRT2, width * 0.5, 4, 1)
    .rotateY(Math.PI / 4)
    .scale(1, 1, 1)
  const points = roof.getAttribute('position')
  // Pulls the upper points out to a ridge, 0.48 of the width to either side and with no depth.
  for (let index = 0; index < points.count; index++)
    if (points.getY(index) > 0)
      points.setXYZ(index, Math.sign(points.getX(index)) * width * 0.48, points.getY(index), 0)
  // Gives the faces points of their own before the normals are worked out; shared points would
  // round off the folds.
  const sharp = roof.toNonIndexed()
  sharp.computeVertexNormals()
  return group(
    carton(width, height, width, print),
    put(new THREE.Mesh(sharp, paper), { at: [0, height + width * 0.25 - 0.01, 0] }),
    put(box(width * 0.97, 0.18, 0.05, paper, 0.01), { at: [0, height + width * 0.48, 0] }),
    put(group(drum(0.13, 0.1, matte('#fff'), 0.02)), { at: [0, height + width * 0.22, width * 0.25], tip: 45 }),
  )
}
