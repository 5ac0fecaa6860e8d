/*
 * Paints a face in exact Lab colours, has it retouched once when the module loads, and compares
 * small patches before and after. Most tests share that one result and only read it. The last one
 * paints its own photos, since it needs other mouths.
 */
import { expect, it } from 'vitest'
import type { Point } from '../../../src/shared/geometry/point'
import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import { labOfLight, lightOfLab } from './lab-of-light'
import type { LightField } from './resampled'
import { retouched } from './retouched'
import { EYES, LIPS, MIDDLE, PARTS } from './test-face'

const PIXEL_MM = 0.25
/**
 * 240 pixels of 0.25 mm make a photo of 60 by 60 mm, and all places below are in millimetres.
 */
const PIXELS = 240
const [left] = EYES
const SKIN = { L: 75, a: 14, b: 18 }
const BLOND = { L: 78, a: 3, b: 32 }
const GREY = { L: 70, a: 2, b: 5 }
/**
 * Distance from a place in units of an ellipse: below 1 is inside, and 1 is on its rim.
 */
const near = (x: number, y: number, wide: number, high: number, place: Point) =>
  Math.hypot((x - place.x) / wide, (y - place.y) / high)

/**
 * The first match wins, so the order counts: teeth lie within the ellipse of the lips and must be
 * asked for before it, and the grey beard before the strands round it.
 */
function face(x: number, y: number): Lab {
  if (near(x, y, 18, 24, { x: 30, y: 27 }) > 1) return { L: 40, a: -10, b: -20 }
  if (y < 11) return BLOND
  if (y > 46 && Math.abs(x - 30) < 4) return GREY
  // A ring rather than a disc: the rim of a glass, from 4.6 to 5.4 mm round the eye.
  if (Math.abs(near(x, y, 5, 5, left) - 1) < 0.08) return { L: 20, a: 0, b: 0 }
  if (Math.abs(x - 19) < 0.5 && Math.abs(y - 36) < 4) return { ...SKIN, L: 60 }
  if (near(x, y, 1, 1, { x: 30, y: 14 }) < 1) return { L: 95, a: 2, b: 4 }
  // Teeth left of 27 lie in the shade: 66 in place of 88.
  if (near(x, y, 5, 1.5, LIPS) < 1 && x < 27) return { L: 66, a: 2, b: 6 }
  if (near(x, y, 5, 1.5, LIPS) < 1)
    return Math.abs(x - 30) < 0.25 ? { L: 55, a: 6, b: 8 } : { L: 88, a: 3, b: 8 }
  if (near(x, y, 7, 3, LIPS) < 1) return { L: 62, a: 24, b: 14 }
  // Strands of a beard.
  if (y > 46) return { L: Math.floor(4 * x) % 4 < 2 ? 30 : 56, a: 10, b: 14 }
  return SKIN
}

/**
 * `fill(1)` leaves the fourth value of each pixel at 1, as only the colour is set after it.
 * Colours are taken at the middle of a pixel: the first lies at 0.125 mm.
 */
function photoOf(colourAt: (x: number, y: number) => Lab): LightField {
  const light = new Float32Array(PIXELS ** 2 * 4).fill(1)
  for (let i = 0; i < PIXELS ** 2; i++) {
    const [x, y] = [((i % PIXELS) + 0.5) * PIXEL_MM, (Math.floor(i / PIXELS) + 0.5) * PIXEL_MM]
    light.set(lightOfLab(colourAt(x, y)), i * 4)
  }
  return { width: PIXELS, height: PIXELS, light }
}
const photo = photoOf(face)
/**
 * Still the photo as painted when the tests read it, for `retouched` works on a copy.
 */
const { light } = photo
const known = retouched(photo, PIXEL_MM, [{ ...MIDDLE, height: 48, parts: PARTS }])
/**
 * Without a result the photo would be compared with itself, and the tests for fainter places would
 * fail.
 */
const painted = known?.photo ?? photo

/** The mean of a square millimetre. */
function colours(x: number, y: number): { before: Lab; after: Lab } {
  const mean = (of: Float32Array): Lab => {
    const sum = { L: 0, a: 0, b: 0 }
    for (let i = 0; i < 16; i++) {
      // Four columns round the place: x = 30 is pixel 120, so 118 to 121 are read.
      const column = Math.floor(x / PIXEL_MM) - 2 + (i % 4)
      const at = ((Math.floor(y / PIXEL_MM) - 2 + Math.floor(i / 4)) * PIXELS + column) * 4
      const { L, a, b } = labOfLight(of[at], of[at + 1], of[at + 2])
      sum.L += L / 16
      sum.a += a / 16
      sum.b += b / 16
    }
    return sum
  }
  return { before: mean(light), after: mean(painted.light) }
}

it.each([
  ['folds', 19, 36],
  ['shining places', 30, 14],
  ['gaps between teeth', 30, 41],
])('%s are fainter', (_, x, y) => {
  const { before, after } = colours(x, y)
  const beside = colours(x + 2, y)
  // The fold is 15 steps darker than the skin 2 mm beside it, so fewer than 9 may be left.
  expect(Math.abs(after.L - beside.after.L)).toBeLessThan(0.6 * Math.abs(before.L - beside.before.L))
})

it.each([
  ['glasses', 28, 26],
  ['a beard', 24, 47],
  ['the ground', 5, 5],
])('%s stay as dark as they are', (_, x, y) => {
  const { before, after } = colours(x, y)
  // Bounded on one side only: these places may get darker, but hardly lighter.
  expect(after.L).toBeLessThan(before.L + 3)
})

it.each([
  ['blond hair', 30, 9],
  ['a grey beard', 30, 48],
])('%s keeps its colour', (_, x, y) => {
  const { before, after } = colours(x, y)
  expect(labDistance(before, after)).toBeLessThan(3)
})

it('lips keep their red, and teeth have none', () => {
  // The lips were painted with 24 and the teeth with 3, so lips must end up redder than they were
  // and teeth less red.
  expect(colours(30, 43.2).after.a).toBeGreaterThan(24)
  expect(colours(28, 41).after.a).toBeLessThan(3)
})

it.each([
  ['lips', 30, 43.2, [1, 0]],
  ['teeth', 28, 41, [0, 1]],
  ['teeth in the shade', 26.3, 41, [0, 1]],
  ['skin', 30, 37, [0, 0]],
])('%s are told from the rest of a mouth', (_, x, y, shares) => {
  const at = (Math.floor(y / PIXEL_MM) * PIXELS + Math.floor(x / PIXEL_MM)) * 4
  // The first two values of a pixel in `mouths` are its shares of lips and teeth. Rounding asks
  // only which side of a half they are on.
  expect([...(known?.mouths.light.slice(at, at + 2) ?? [])].map(Math.round)).toEqual(shares)
})

/** The inner lines of the lips lie together. */
const CLOSED = PARTS.mouth.map(({ x, y }) => ({ x, y: LIPS.y + 0.3 * (y - LIPS.y) }))

it.each([
  ['whose lips shine', PARTS.mouth, { L: 86, a: 25, b: 15 }],
  ['with something light between its lips', CLOSED, { L: 88, a: 3, b: 8 }],
])('a closed mouth %s has no teeth', (_, mouth, light) => {
  const isLight = (x: number, y: number) => near(x, y, 5, 1.5, LIPS) < 1
  const shining = photoOf((x, y) => (isLight(x, y) ? light : face(x, y)))
  const known = retouched(shining, PIXEL_MM, [{ ...MIDDLE, height: 48, parts: { ...PARTS, mouth } }])
  const teeth = known?.mouths.light.filter((_, i) => i % 4 === 1)
  // `Math.max` of nothing is -Infinity, so this fails, too, when there is no result at all.
  expect(Math.max(...(teeth ?? []))).toBe(0)
  // A face counts as closed only if its mouth was found, so a mouth that was merely missed doesn't
  // pass.
  expect(known?.closed).toHaveLength(1)
})
