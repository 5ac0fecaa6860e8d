/*
 * Builds a small labelled picture by hand and checks that a part is laid on a line only when that
 * line holds more than half its border.
 */
import { expect, it } from 'vitest'
import { PartGroups } from './part-groups'
import type { FoundParts } from './parts'

const [GROUND, LINE, PANEL] = [1, 2, 3]
const SIDE = 30

/** A panel of 20 pixels on a ground, with a line along some of its sides. */
function panel(isLine: (x: number, y: number) => boolean): FoundParts {
  const pixels = Int32Array.from({ length: SIDE * SIDE }, (_, i) => {
    const [x, y] = [i % SIDE, Math.floor(i / SIDE)]
    if (x >= 5 && x < 25 && y >= 5 && y < 25) return PANEL
    return isLine(x, y) ? LINE : GROUND
  })
  // The ground's area stays finite here, unlike from `findParts`, so only its side of 30, above
  // the 25 passed below, keeps it from being a small part.
  const areas = Float64Array.from(
    [0, GROUND, LINE, PANEL],
    (part) => pixels.filter((each) => each === part).length,
  )
  const threads = Uint8Array.of(0, 1, 2, 3)
  return { width: SIDE, height: SIDE, pixels, threads, areas, joinsBefore: (one, other) => one < other }
}

// The panel's border has 80 pixel edges: the ring touches all of them, the shadow exactly 40,
// which isn't more than half.
it.each([
  ['on a ring round it', (x: number, y: number) => x >= 4 && x < 26 && y >= 4 && y < 26, LINE],
  [
    'on no shadow along two of its sides',
    (x: number, y: number) => x >= 5 && x < 26 && y >= 5 && y < 26,
    undefined,
  ],
])('lays a part %s', (_, isLine, on) => {
  const hexes = ['#ffffff', '#a37d64', '#4d4d4d', '#89664c']
  expect(new PartGroups(panel(isLine), (part) => hexes[part], 25, 4).parents.get(PANEL)).toBe(on)
})
