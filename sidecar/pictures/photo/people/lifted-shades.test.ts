/*
 * Lights a face from one side, and checks that the lift depends on lightness within the face and
 * is missing outside it.
 */
import { expect, it } from 'vitest'
import { faceCells } from '../faces/faces'
import { colourAt, rowsOf } from '../test-rows'
import { liftedShades } from './lifted-shades'

const FACE = { x: 50, y: 50, height: 60 }
const SHADED = { x: 40, y: 50, L: 30 }
const EYE = { x: 42, y: 42, L: 10 }
const LIT = { x: 60, y: 50, L: 85 }
const WALL = { x: 5, y: 5, L: 30 }

function lightness(x: number, y: number): number {
  if (Math.hypot(x - EYE.x, y - EYE.y) < 3) return EYE.L
  return x < 50 ? SHADED.L : LIT.L
}

it('lifts the shaded half of a face, and keeps its eye dark, its lit half and the wall', () => {
  const photo = rowsOf(100, (x, y) => ({ L: lightness(x, y), a: 5, b: 8 }))
  const faces = faceCells(photo, [FACE])
  const lifted = liftedShades(photo, { faces, person: faces })
  const change = ({ x, y, L }: typeof EYE) => colourAt(lifted, x, y).L - L
  // About 5 × 6.75 × 0.3 × 0.7² = 5, close to the most there is.
  expect(change(SHADED)).toBeGreaterThan(4)
  // At lightness 10 the same sum gives about 2.7, so the eye stands out more than before.
  expect(change(EYE)).toBeLessThan(change(SHADED) - 2)
  expect(Math.abs(change(LIT))).toBeLessThan(2)
  // As dark as the shaded cheek, so only its share of 0 keeps it.
  expect(change(WALL)).toBeCloseTo(0, 1)
})
