/*
 * Paints a head whose hair has the very colour of the wall, and measures how much yellower each
 * gets. The portrait is put together by hand, so the test decides which cells are body.
 * `goldenHair` takes the tones of cheeks and crown from it, then changes what is like the crown.
 */
import { expect, it } from 'vitest'
import type { Lab } from '../../../../src/shared/threads/colour'
import { MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { goldenHair } from './golden-hair'

const SKIN = { L: 72, a: 14, b: 16 }
const BLOND = { L: 72, a: 9, b: 24 }
const FOREHEAD = { x: 30, y: 16 }
const CROWN = { x: 30, y: 2 }
const WALL = { x: 2, y: 30 }

/** How much yellower forehead, hair and a wall like it get. */
function changes(hair: Lab): number[] {
  const isHead = (x: number, y: number) => Math.hypot((x - 30) / 24, (y - 27) / 30) < 1
  const isFace = (x: number, y: number) => Math.hypot((x - 30) / 18, (y - 27) / 23) < 1
  const photo = rowsOf(60, (x, y) => (isFace(x, y) ? SKIN : hair))
  // Colour can't tell this wall from hair, so only the 0 here keeps it as it is. Cells are counted
  // row by row, 60 to a row.
  const body = photo.inside.map((_, cell) => (isHead((cell % 60) + 0.5, Math.floor(cell / 60) + 0.5) ? 1 : 0))
  const nowhere = new Float32Array(photo.inside.length)
  const people = Float32Array.from(body)
  const found = [{ ...MIDDLE, height: 60, parts: PARTS }]
  const golden = goldenHair(photo, { found, faces: people, features: nowhere, body: people, person: people })
  return [FOREHEAD, CROWN, WALL].map(({ x, y }) => colourAt(golden, x, y).b - colourAt(photo, x, y).b)
}

it('makes blond hair yellower, and leaves skin, walls, and hair that is dark or redder than skin', () => {
  const [forehead, crown, wall] = changes(BLOND)
  // In the same light as the skin, the hair is 8 steps yellower and gets up to 0.9 × 8 = 7.2.
  expect(crown).toBeGreaterThan(4)
  expect(forehead).toBeCloseTo(0, 1)
  expect(wall).toBeCloseTo(0, 1)
  // Yellower than skin in such light, but darker than 38.
  expect(changes({ L: 24, a: 7, b: 14 })[1]).toBeCloseTo(0, 1)
  // Its extra red outweighs its extra yellow, so it isn't blond.
  expect(changes({ L: 60, a: 32, b: 30 })[1]).toBeCloseTo(0, 1)
})
