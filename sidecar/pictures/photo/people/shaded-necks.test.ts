/*
 * Paints one flat tone above the jaw row and another beneath it, counts the whole inside as skin,
 * and compares lightness before and after shadedNecks at three places in one column.
 */
import { expect, it } from 'vitest'
import { MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { shadedNecks } from './shaded-necks'

const FACE = { ...MIDDLE, height: 60, parts: PARTS }
const CHIN = { x: 30, y: 48 }
const BELOW = { x: 30, y: 53 }
const FAR_BELOW = { x: 30, y: 59 }
const JAW = 51

/** How much lighter each place gets. */
function changes(chin: number, neck: number): number[] {
  const photo = rowsOf(60, (_, y) => ({ L: y < JAW ? chin : neck, a: 12, b: 15 }))
  const shaded = shadedNecks(photo, Float32Array.from(photo.inside), [FACE])
  return [CHIN, BELOW, FAR_BELOW].map(({ x, y }) => colourAt(shaded, x, y).L - colourAt(photo, x, y).L)
}

it('parts a neck from a chin as light, less and less further down', () => {
  const [chin, below, farBelow] = changes(75, 75)
  expect(chin).toBeCloseTo(0, 1)
  expect(below).toBeLessThan(-8)
  // Were the neck 10 steps darker just below the jaw, less than 5 of them may be left further
  // down.
  expect(farBelow).toBeGreaterThan(below / 2)
})

// In both cases the neck's light relative to the chin's falls outside the band in which shadedNeck
// acts: too low in the first, too high in the second.
it.each([
  ['in deep shade', 75, 40],
  ['below a beard', 40, 75],
])('leaves a neck %s', (_, chin, neck) => {
  for (const change of changes(chin, neck)) expect(change).toBeCloseTo(0, 1)
})
