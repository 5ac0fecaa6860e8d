/*
 * Puts small squares on a red and a white half, and counts how many are taken for soft edges by
 * their colour, place and number.
 */
import { expect, it } from 'vitest'
import { boxRing } from '../../geometry/box'
import type { TracedRegion } from '../traced/traced-picture'
import { softEdges } from './soft-edges'

const BOX = { minX: 0, minY: 0, maxX: 200, maxY: 100 }
const area = (hex: string, minX: number, minY: number, maxX: number, maxY: number): TracedRegion => ({
  role: 'fill',
  hex,
  points: boxRing({ minX, minY, maxX, maxY }),
})

it.each<[string, string, number, number, number]>([
  ['pink between red and white is a soft edge', '#ff8080', 100, 5, 5],
  ['a lone one was drawn on purpose', '#ff8080', 100, 1, 0],
  ['so was one that lies on red alone', '#ff8080', 40, 5, 0],
  ['and one in another colour', '#0080ff', 100, 5, 0],
])('%s', (_, hex, x, count, soft) => {
  // At x = 100 each square reaches 5 into both halves, at 40 it has red all round. Gaps of 10 keep
  // the squares out of each other's surroundings.
  const pieces = Array.from({ length: count }, (_, i) => area(hex, x - 5, 20 * i + 5, x + 5, 20 * i + 15))
  const shapes = [area('#ff0000', 0, 0, 100, 100), area('#ffffff', 100, 0, 200, 100), ...pieces]
  expect(softEdges(shapes, BOX).size).toBe(soft)
})
