/*
 * Measures how much lighter a cheek, a beard and a wall get when only the cells of the face are
 * given as places to light.
 */
import { expect, it } from 'vitest'
import { partCells } from '../faces/face-areas'
import { MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { litDarkFaces } from './dark-faces'

const CHIN = PARTS.jaw[8]
const CHEEK = { x: Math.round(CHIN.x), y: Math.round(CHIN.y) - 20 }
const BEARD = { x: CHEEK.x, y: Math.round(CHIN.y) - 4 }
const WALL = { x: 1, y: 1 }

function changes(cheek: number) {
  const photo = rowsOf(60, (_, y) => ({ L: y > CHIN.y - 8 ? cheek / 4 : cheek, a: 5, b: 8 }))
  const lit = litDarkFaces(photo, partCells(photo, [{ ...MIDDLE, height: 60, parts: PARTS }], 'face'))
  return [CHEEK, BEARD, WALL].map(({ x, y }) => colourAt(lit, x, y).L - colourAt(photo, x, y).L)
}

it('gives a dark face light that tells its cheek from its beard, and none to the wall', () => {
  const [cheek, beard, wall] = changes(20)
  expect(cheek).toBeGreaterThan(8)
  // The median of 20 is below 33, so all of the light is given: about 15.6 to the cheek, and 9.9
  // to the beard at lightness 5.
  expect(beard).toBeLessThan(cheek - 2)
  expect(wall).toBeCloseTo(0, 1)
})

it('leaves other faces as they are', () => {
  // A face whose median is above 40 lacks nothing.
  for (const change of changes(50)) expect(change).toBeCloseTo(0, 1)
})
