/*
 * Paints a face of plain ellipses and checks that its eyes and lips are found within 2 mm, upright
 * or leaning, while tiles in two of its colours give null. What is found is turned back into the
 * face's own axes, so one set of places serves all leans.
 */
import { expect, it } from 'vitest'
import type { Point } from '../../../../src/shared/geometry/point'
import { rowsOf } from '../test-rows'
import { faceParts } from './face-parts'

const SKIN = { L: 75, a: 15, b: 20 }
const DARK = { L: 30, a: 15, b: 15 }
const GROUND = { L: 55, a: -5, b: -15 }
const MIDDLE = { x: 50, y: 50 }
/** Beside and below the middle, and half as wide and high as each is. */
const BROW = [8, -8, 5, 1.5]
const EYE = [8, -4, 4, 2]
const NOSE = [0, 7, 3, 1]
const MOUTH = [0, 14, 7, 2]

/**
 * Undoes the lean about the middle: at 0.3, the mouth painted at about (45.9, 63.4) comes back as
 * (0, 14).
 */
const turned = ({ x, y }: Point, lean: number) => {
  const [right, down] = [x - MIDDLE.x, y - MIDDLE.y]
  return {
    x: right * Math.cos(lean) + down * Math.sin(lean),
    y: down * Math.cos(lean) - right * Math.sin(lean),
  }
}

const middle = (places: readonly Point[]) => ({
  x: places.reduce((sum, { x }) => sum + x, 0) / places.length,
  y: places.reduce((sum, { y }) => sum + y, 0) / places.length,
})

it.each([0, 0.3, -0.3])('finds eyes and lips of a face that leans by %d', (lean) => {
  const photo = rowsOf(100, (x, y) => {
    const at = turned({ x, y }, lean)
    // The absolute value mirrors a part, so one entry paints both eyes.
    const isIn = ([right, down, wide, high]: number[]) =>
      Math.hypot((Math.abs(at.x) - right) / wide, (at.y - down) / high) < 1
    if ([BROW, EYE, NOSE, MOUTH].some(isIn)) return DARK
    return isIn([0, 0, 19, 26]) ? SKIN : GROUND
  })
  // Off the middle and without the lean, so the looks must correct a rough start.
  const parts = faceParts(photo, { x: 48, y: 51, height: 48 })
  // Null parts end in the middle of no places, which is NaN and fails the first comparison.
  const found = [...(parts?.eyes ?? []), parts?.lips ?? []].map((part) => turned(middle(part), lean))
  for (const [i, [x, y]] of [
    [-8, -4],
    [8, -4],
    [0, 14],
  ].entries()) {
    expect(Math.hypot(found[i].x - x, found[i].y - y)).toBeLessThan(2)
  }
})

it('finds no parts where there is no face', () => {
  const tiles = rowsOf(100, (x, y) => (Math.sin(x / 3) * Math.sin(y / 4) > 0 ? SKIN : DARK))
  expect(faceParts(tiles, { ...MIDDLE, height: 48 })).toBeNull()
})
