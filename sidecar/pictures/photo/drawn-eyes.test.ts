/*
 * Paints a small face with known eyes, lets drawnEyes find and repaint them, and hands the result
 * to wholeEyes, which gives their cells the light of single threads. Places are in millimetres,
 * and helpers turn them into pixels of 0.25 mm or into cells of rows. The second group shares one
 * drawing, made before its tests run, so they must not change it.
 */
import { describe, expect, it } from 'vitest'
import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import { sewnThread } from './chosen-threads'
import { drawnEyes } from './drawn-eyes'
import { labOfLight, lightOfLab } from './lab-of-light'
import { photoRows } from './photo-rows'
import type { LightField } from './resampled'
import { EYES, MIDDLE, PARTS } from './test-face'
import { wholeEyes } from './whole-eyes'

const PIXEL_MM = 0.25
const PIXELS = 240
const [left, right] = EYES
const SKIN = { L: 75, a: 14, b: 18 }
const SHADED = { L: 66, a: 13, b: 16 }
const BLUISH_WHITE = { L: 68, a: -2, b: -8 }
const IRIS = { L: 25, a: 4, b: 6 }
const BLACK = { L: 4, a: 0, b: 0 }
/** Both eyes look to the side. */
const LOOK = 0.6

/** Bluish whites in shaded sockets. */
function open(x: number, y: number): Lab {
  // The first match wins: iris, then white, then socket, so the lids cut the iris off.
  for (const eye of EYES) {
    const isOpen = Math.hypot((x - eye.x) / 3, (y - eye.y) / 1.5) < 1
    if (isOpen && Math.hypot(x - eye.x - LOOK, y - eye.y) < 1.3) return IRIS
    if (isOpen) return BLUISH_WHITE
    if (Math.hypot((x - eye.x) / 5, (y - eye.y) / 3) < 1) return SHADED
  }
  return SKIN
}
const shut = (x: number, y: number): Lab =>
  EYES.some((eye) => Math.abs(x - eye.x) < 3 && Math.abs(y - eye.y - 1.4) < 0.3) ? IRIS : SKIN
/**
 * Within the band all is equally black, so no disc there is darker than what lies beside it.
 */
const behindDarkGlass = (_: number, y: number): Lab => (Math.abs(y - 26) < 6 ? BLACK : SKIN)

function drawn(colour: (x: number, y: number) => Lab) {
  const light = new Float32Array(PIXELS ** 2 * 4).fill(1)
  for (let i = 0; i < PIXELS ** 2; i++) {
    const [x, y] = [((i % PIXELS) + 0.5) * PIXEL_MM, (Math.floor(i / PIXELS) + 0.5) * PIXEL_MM]
    light.set(lightOfLab(colour(x, y)), i * 4)
  }
  const photo = { width: PIXELS, height: PIXELS, light }
  return { photo, ...asDrawn(photo) }
}
function asDrawn(photo: LightField) {
  const { photo: after, eyes } = drawnEyes(photo, PIXEL_MM, [{ ...MIDDLE, height: 48, parts: PARTS }])
  return { after, eyes: eyes.flat() }
}
const at = ({ light }: LightField, x: number, y: number): Lab => {
  const pixel = (Math.floor(y / PIXEL_MM) * PIXELS + Math.floor(x / PIXEL_MM)) * 4
  return labOfLight(light[pixel], light[pixel + 1], light[pixel + 2])
}

describe('drawnEyes', () => {
  it('finds where both eyes look', () => {
    const { eyes } = drawn(open)
    expect(eyes).toHaveLength(2)
    for (const { iris } of eyes) {
      // Eyes come sorted by clearness, not from left to right, so the side is told by the middle
      // of the face.
      const eye = iris.x < MIDDLE.x ? left : right
      // The look is 0.6 to the side, so an iris placed in the middle of its eye would miss by more
      // than 0.5.
      expect(Math.hypot(iris.x - eye.x - LOOK, iris.y - eye.y)).toBeLessThan(0.5)
    }
  })

  it('makes the white as light as skin', () => {
    const { after } = drawn(open)
    expect(at(after, left.x - 1.5, left.y).L).toBeGreaterThan(SKIN.L - 2)
    expect(at(after, left.x + LOOK, left.y).L).toBeLessThan(IRIS.L + 1)
  })

  it.each([
    ['dark glass', behindDarkGlass],
    ['shut lids', shut],
  ])('draws none behind %s', (_, colour) => {
    const { photo, after, eyes } = drawn(colour)
    expect(eyes).toHaveLength(0)
    // A doubtful eye is still painted in part though it isn't listed, so an empty list alone
    // doesn't show that the photo kept its colours.
    expect(labDistance(at(after, left.x, left.y), at(photo, left.x, left.y))).toBeLessThan(2)
  })
})

const thread = (rgb: string) => sewnThread({ code: rgb, name: '', rgb })
/** A white, a light blue, one for skin, two for shades, and a black. */
const THREADS = ['#f0ece8', '#9fc4ee', '#dbb098', '#a07860', '#5a4034', '#101010'].map(thread)
const [white, , skin, , , black] = THREADS

describe('wholeEyes', () => {
  const { after, eyes } = drawn(open)
  // The second pair is turned round, so that the corners go round the square: (0, 0), (60, 0),
  // (60, 60), (0, 60).
  const corners = [0, 60].flatMap((y) => (y ? [60, 0] : [0, 60]).map((x) => ({ x, y })))
  const rows = photoRows(after, corners, {
    widthMm: 60,
    heightMm: 60,
    angleDeg: 0,
    rowMm: 0.4,
    cellMm: 0.2,
    isFeathered: false,
  })
  // Row 75 at 0.4 mm begins at 30 mm, so the cheeks are about the lower half.
  const cheeks = Float32Array.from(rows.inside, (_, cell) => (cell > 75 * rows.columns ? 1 : 0))
  const sewn = wholeEyes(rows, after, PIXEL_MM, [eyes], THREADS, cheeks)
  // Holds only for the row and cell sizes given above, 0.4 and 0.2 mm, and has to change with
  // them.
  const cellAt = (x: number, y: number) => Math.floor(y / 0.4) * rows.columns + Math.floor(x / 0.2)

  it.each([
    ['the white without blue', left.x - 1.5, left.y, white],
    ['the iris', left.x + LOOK + 0.9, left.y, black],
    ['shaded skin', left.x, left.y + 2.2, skin],
  ])('sews %s with one thread', (_, x, y, { light }) => {
    const cell = cellAt(x, y)
    // The photo holds 32-bit floats, so the thread's light is rounded likewise before an exact
    // comparison.
    expect([...sewn.photo.light.slice(cell * 3, cell * 3 + 3)]).toEqual([...Float32Array.from(light)])
  })

  it('leaves the rest of the face as it is', () => {
    const cell = cellAt(left.x, left.y + 9)
    expect(sewn.photo.light.slice(cell * 3, cell * 3 + 3)).toEqual(rows.light.slice(cell * 3, cell * 3 + 3))
  })
})
