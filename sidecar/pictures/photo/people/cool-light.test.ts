/*
 * Paints flat faces, warms them and compares colours before and after at single points. Each photo
 * is made into a portrait first, as `warmedPeople` takes both the faces and the person's cells
 * from it. Purple skin is told by its yellow beside its red, grey skin also needs a face with some
 * redder cells.
 */
import { expect, it } from 'vitest'
import type { Lab } from '../../../../src/shared/threads/colour'
import { LIPS, MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { warmedPeople } from './cool-light'
import { portraitOf } from './portrait'

const FOREHEAD = { x: 30, y: 16 }
const WALL = { x: 3, y: 3 }

/** How much yellower a forehead and the wall behind it get. */
function changes(skin: Lab): number[] {
  const isHead = (x: number, y: number) => Math.hypot((x - 30) / 19, (y - 30) / 25) < 1
  const photo = rowsOf(60, (x, y) => (isHead(x, y) ? skin : { L: 90, a: 4, b: -4 }))
  const portrait = portraitOf(photo, [{ ...MIDDLE, height: 60, parts: PARTS }])
  if (!portrait) throw new Error('There is a face.')
  const warmed = warmedPeople(photo, portrait)
  return [FOREHEAD, WALL].map(({ x, y }) => colourAt(warmed, x, y).b - colourAt(photo, x, y).b)
}

it('makes purple skin yellower, and leaves walls, warm skin and what is painted blue', () => {
  // With b at 0.15 of a, below 0.45, this counts as fully purple: the forehead gets about 0.6 ×
  // (0.8 × 20 − 3) = 7.8.
  const [forehead, wall] = changes({ L: 66, a: 20, b: 3 })
  expect(forehead).toBeGreaterThan(5)
  expect(wall).toBeCloseTo(0, 1)
  expect(changes({ L: 66, a: 16, b: 16 })[0]).toBeCloseTo(0, 1)
  expect(changes({ L: 60, a: -4, b: -20 })[0]).toBeCloseTo(0, 1)
})

it('gives grey skin the colour of pale skin, unless the photo has no colours', () => {
  const skin = { L: 79, a: 2, b: -3 }
  const forehead = (lips: Lab) => {
    // The lips must fill more than the twentieth of the face that is left out as a few cells, or
    // their red wouldn't count.
    const photo = rowsOf(60, (x, y) => (Math.hypot(x - LIPS.x, (y - LIPS.y) * 2) < 8 ? lips : skin))
    const portrait = portraitOf(photo, [{ ...MIDDLE, height: 60, parts: PARTS }])
    if (!portrait) throw new Error('There is a face.')
    return colourAt(warmedPeople(photo, portrait), FOREHEAD.x, FOREHEAD.y)
  }
  const warm = forehead({ L: 65, a: 22, b: 4 })
  // Grey skin is brought to about 0.09 × (79 + 16) = 8.6 in a, and to 0.8 of that, 6.8, in b.
  expect(warm.a).toBeGreaterThan(6)
  expect(warm.b).toBeGreaterThan(6)
  expect(forehead({ L: 65, a: 2, b: -3 }).b).toBeCloseTo(skin.b, 1)
})
