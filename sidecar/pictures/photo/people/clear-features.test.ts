/*
 * Checks on three painted scenes what clearFeatures darkens and what it must leave: small dark
 * places change, while broad shade, lips and white paper don't. Lightness is compared before and
 * after in single cells.
 */
import { expect, it } from 'vitest'
import type { Lab } from '../../../../src/shared/threads/colour'
import { faceAreas } from '../faces/face-areas'
import { faceCells } from '../faces/faces'
import { LIPS, MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { clearFeatures } from './clear-features'

const FACE = { x: 50, y: 50, height: 80, parts: null }
const EYE = { x: 62, y: 42 }
/** Skin at the edge of the shaded half, beside the wall. */
const EDGE = { x: 76, y: 50 }

const isNear = (x: number, y: number, place: typeof EYE) =>
  Math.abs(x - place.x) < 4 && Math.abs(y - place.y) < 1.5

/** Its right half lies in the shade, before a bright wall. */
function face(x: number, y: number): Lab {
  if (Math.hypot((x - FACE.x) / 0.75, y - FACE.y) > 40) return { L: 95, a: 0, b: 0 }
  const L = x < 50 ? 75 : 50
  // The eye is 30 in skin of 50 and only three cells high, so filling closes it. It gets darker by
  // 0.65 * (50 - 30 - 4), about 10 steps where focus is 1; the shaded half is too broad to be
  // filled.
  if (isNear(x, y, EYE)) return { L: L - 20, a: 12, b: 15 }
  return { L, a: 12, b: 15 }
}

it('makes eyes darker, and leaves the shaded half of a face as it is', () => {
  const photo = rowsOf(100, face)
  const clear = clearFeatures(photo, faceCells(photo, [FACE]), [FACE])
  const change = ({ x, y }: typeof EYE) => colourAt(clear, x, y).L - colourAt(photo, x, y).L
  expect(change(EYE)).toBeLessThan(-4)
  expect(change(EDGE)).toBeCloseTo(0, 1)
})

// Within lips only the narrower reach counts, 0.015 * 60 = 0.9. It fills the line from 30 to 45,
// which makes it about 7 steps darker, but doesn't fill the lips up to the skin's 70, or they
// would get darker, too.
it('makes the line between lips darker, and leaves the lips', () => {
  const { lips } = faceAreas(PARTS)
  const mouth = rowsOf(60, (x, y) => {
    if (lips(x, y) === 0) return { L: 70, a: 16, b: 16 }
    return Math.abs(y - LIPS.y) < 1 ? { L: 30, a: 20, b: 10 } : { L: 45, a: 35, b: 15 }
  })
  const clear = clearFeatures(mouth, Float32Array.from(mouth.inside), [
    { ...MIDDLE, height: 60, parts: PARTS },
  ])
  const change = (y: number) => colourAt(clear, LIPS.x, y).L - colourAt(mouth, LIPS.x, y).L
  expect(change(LIPS.y)).toBeLessThan(-4)
  expect(change(LIPS.y + 2)).toBeCloseTo(0, 1)
})

// Paper of 100 is above LIGHTEST, so the upper limit has to give way to a cell's own lightness; a
// fixed 98 would make it grey. With no face found, the reach comes from FEATURE_MM.
it('leaves white paper white where a face may be', () => {
  const paper = rowsOf(20, () => ({ L: 100, a: 0, b: 0 }))
  const clear = clearFeatures(paper, Float32Array.from(paper.inside), [])
  expect(colourAt(clear, 10, 10).L).toBeCloseTo(100, 1)
})
