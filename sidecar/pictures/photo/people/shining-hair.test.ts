/*
 * Draws a head as two ellipses, skin within a ring of hair, before a plain wall. The hair is brown
 * up to a given column and of another colour from there on. The first test expects dullHair to
 * darken that other part and nothing else; the table then changes one condition at a time, and the
 * hair must keep its lightness.
 */
import { expect, it } from 'vitest'
import type { Lab } from '../../../../src/shared/threads/colour'
import { MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { dullHair } from './shining-hair'

const SKIN = { L: 72, a: 16, b: 20 }
const BROWN = { L: 32, a: 12, b: 15 }
const SHINE = { L: 86, a: 5, b: 6 }
const WINDOW = { L: 92, a: 0, b: 0 }
const [LEFT, RIGHT, FOREHEAD] = [
  { x: 14, y: 13 },
  { x: 45, y: 13 },
  { x: 30, y: 10 },
]

/** How light the left and the right half of some hair and the forehead get. */
function lightness({
  right = SHINE,
  wall = WINDOW,
  shinesFrom = 34,
}: {
  right?: Lab
  wall?: Lab
  shinesFrom?: number
}) {
  // Both ellipses share the centre 30, 27. The hair is what lies between them, 4 cells wide at the
  // sides and 2 at the top.
  const isWithin = (x: number, y: number, wide: number, high: number) =>
    Math.hypot((x - 30) / wide, (y - 27) / high) < 1
  const photo = rowsOf(60, (x, y) => {
    if (isWithin(x, y, 18, 23)) return SKIN
    if (!isWithin(x, y, 22, 25)) return wall
    return x < shinesFrom ? BROWN : right
  })
  const person = Float32Array.from(photo.inside, (_, cell) =>
    isWithin((cell % 60) + 0.5, Math.floor(cell / 60) + 0.5, 22, 25) ? 1 : 0,
  )
  const found = [{ ...MIDDLE, height: 60, parts: PARTS }]
  const nowhere = new Float32Array(person.length)
  const dull = dullHair(photo, { found, faces: nowhere, features: nowhere, body: person, person })
  return [LEFT, RIGHT, FOREHEAD].map(({ x, y }) => Math.round(colourAt(dull, x, y).L))
}

it('takes the shine from half a head of dark hair before a window', () => {
  const [left, right, forehead] = lightness({})
  // Fully dulled towards brown, a lightness of 86 loses three quarters of its 54 steps and ends at
  // 45.5, well below the limit of 66.
  expect(right).toBeLessThan(SHINE.L - 20)
  expect([left, forehead]).toEqual([BROWN.L, SKIN.L])
})

// The dark wall counts against an open direction, shine from column 44 on cuts open too few
// directions, and hair with the tint of skin isn't pale enough to count as shining.
it.each([
  ['before a dark wall', { wall: { L: 30, a: 0, b: 0 } }, SHINE.L],
  ['on a small part of the head', { shinesFrom: 44 }, SHINE.L],
  ['that is skin by its tint', { right: SKIN }, SKIN.L],
])('leaves what shines %s', (_, photo, own) => {
  expect(lightness(photo)[1]).toBe(own)
})
