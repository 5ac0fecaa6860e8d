/*
 * Runs clearMouths on a painted mouth: an ellipse of pale lips in even skin, with a dark line
 * across it and one bright fleck. Each test passes one photo both as the plain and as the cleared
 * one, so what changes comes from the reddening and the smoothing of flecks, not from darkened
 * features.
 */
import { expect, it } from 'vitest'
import type { Lab } from '../../../src/shared/threads/colour'
import { clearMouths } from './clear-mouths'
import { LIPS, MIDDLE, PARTS } from './test-face'
import { colourAt, rowsOf } from './test-rows'

const FACE = { ...MIDDLE, height: 60, parts: PARTS }
const SKIN: Lab = { L: 70, a: 14, b: 18 }
/**
 * Its colourfulness is hypot(16, 12) = 20, and 0.6 of that is 12, just the most that lips may
 * gain.
 */
const LIP: Lab = { L: 60, a: 16, b: 12 }
const LINE: Lab = { L: 40, a: 10, b: 8 }
const FLECK: Lab = { L: 80, a: 5, b: 8 }
const LOWER_LIP = { x: LIPS.x, y: LIPS.y + 2 }

/** Pale lips with the line between them, and a fleck of light on the lower one. */
function face(x: number, y: number): Lab {
  if (Math.hypot((x - LIPS.x) / 7, (y - LIPS.y) / 3) > 1) return SKIN
  if (Math.floor(y) === LIPS.y) return LINE
  return Math.floor(x) === LOWER_LIP.x && Math.floor(y) === LOWER_LIP.y ? FLECK : LIP
}

it('makes pale lips redder and even, and leaves the line between them and the skin', () => {
  const photo = rowsOf(60, face)
  const mouth = clearMouths(photo, photo, [FACE])
  const lip = colourAt(mouth, LOWER_LIP.x, LOWER_LIP.y)
  expect(lip.a).toBeGreaterThan(LIP.a + 5)
  expect(lip.L).toBeLessThan(LIP.L + 3)
  expect(colourAt(mouth, LIPS.x, LIPS.y).L).toBeCloseTo(colourAt(photo, LIPS.x, LIPS.y).L, 0)
  expect(colourAt(mouth, LIPS.x, LIPS.y + 6).a).toBeCloseTo(SKIN.a, 0)
})

it('leaves photos without colours grey', () => {
  // Reddening is a share of colourfulness, so with none there is nothing to add.
  const photo = rowsOf(60, (x, y) => ({ L: face(x, y).L, a: 0, b: 0 }))
  const { a } = colourAt(clearMouths(photo, photo, [FACE]), LOWER_LIP.x, LOWER_LIP.y)
  expect(a).toBeCloseTo(0, 0)
})
