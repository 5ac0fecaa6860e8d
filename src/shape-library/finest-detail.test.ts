/*
 * Pins the smallest sewable size of drawn shapes, from plain outlines to ones with a thin wall, a
 * small hole or a slit.
 */
import { expect, it } from 'vitest'
import { band, box, disc, type Pieces, rect, solo, star } from './drawing'

// The frame is 2 units wide, so a slit of 0.06 that must stay 0.8 mm open needs 2 * 0.8 / 0.06,
// rounded to 27.
it.each<[shape: string, draw: () => Pieces, minSizeMm?: number]>([
  ['a square', () => rect(1)],
  ['a star, whose tips are no thin walls', () => star(5, 1, 0.45)],
  ['a broad frame', () => band(0.2, rect(1)), 10],
  ['a fine frame', () => band(0.1, rect(1)), 20],
  ['a plate with a small hole', () => rect(1).holed(disc(0.05)), 16],
  ['two plates with a slit between them', () => [box(-1, -1, -0.03, 1), box(0.03, -1, 1, 1)], 27],
  ['a fine line on a plate, which only its border shows', () => [rect(1), band(0.05, rect(0.6))]],
])('knows how small %s can be sewn', (label, draw, minSizeMm) => {
  // Rows without a size expect exactly undefined: no detail limits them.
  expect(solo('drawn', label, draw).minSizeMm).toBe(minSizeMm)
})
