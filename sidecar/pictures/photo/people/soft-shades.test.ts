/*
 * Paints darker shapes on an evenly light face and compares lightness before and after softShades.
 * A fold must get lighter, while a thin dark line, a broad dark side and a nostril keep their
 * depth. The second test also compares two places within one soft shade, to see that it changes
 * evenly.
 */
import { expect, it } from 'vitest'
import { MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { softShades } from './soft-shades'

const FACE = { ...MIDDLE, height: 60, parts: PARTS }
const FOLD = { x: 20, y: 34 }
const RIM = { x: 30, y: 20 }
const SHADED_SIDE = { x: 55, y: 34 }

/**
 * The order decides where shapes meet: the shaded side covers the end of the rim. That side is
 * darker than the fold, 45 against 50, so darkness alone can't be what tells them apart.
 */
function lightness(x: number, y: number): number {
  if (x > 45) return 45
  if (Math.abs(y - RIM.y - 0.5) < 0.5) return 30
  return Math.abs(x - FOLD.x) < 2 && Math.abs(y - FOLD.y) < 6 ? 50 : 80
}

it('makes a fold fainter, and leaves the rim of glasses and the shaded side of a face', () => {
  const photo = rowsOf(60, (x, y) => ({ L: lightness(x, y), a: 12, b: 15 }))
  const soft = softShades(photo, Float32Array.from(photo.inside), [FACE])
  const change = ({ x, y }: typeof FOLD) => colourAt(soft, x, y).L - colourAt(photo, x, y).L
  expect(change(FOLD)).toBeGreaterThan(8)
  expect(change(RIM)).toBeLessThan(2)
  expect(change(SHADED_SIDE)).toBeCloseTo(0, 1)
})

it('leaves a nostril, and no ring where a soft shade beside it ends', () => {
  const [tip, nostril] = [PARTS.nose[6], PARTS.nose[4]]
  // Two cells above the tip is still inside the shade of radius 2.5, but close to its end.
  const beside = { x: tip.x, y: tip.y - 2 }
  const isNear = (x: number, y: number, place: typeof tip, far: number) =>
    Math.hypot(x - place.x, y - place.y) < far
  const photo = rowsOf(60, (x, y) => {
    // The nostril comes first, so it stays dark even where the soft shade would overlap it.
    if (isNear(x, y, nostril, 1.5)) return { L: 20, a: 6, b: 8 }
    return { L: isNear(x, y, tip, 2.5) ? 65 : 80, a: 12, b: 15 }
  })
  const soft = softShades(photo, Float32Array.from(photo.inside), [FACE])
  const change = ({ x, y }: typeof tip) => colourAt(soft, x, y).L - colourAt(photo, x, y).L
  expect(change(nostril)).toBeLessThan(2)
  // Were the edge of the shade lightened much more or less than its middle, a ring would show; the
  // two changes may differ by less than 1.5 steps.
  expect(Math.abs(change(tip) - change(beside))).toBeLessThan(1.5)
})
