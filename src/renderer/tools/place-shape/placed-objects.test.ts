/*
 * Checks how ready shapes are sewn at given sizes: small drawings go through placedObjects, and
 * each object that comes back is put into a few words. An expected list therefore holds one string
 * for each object, in the order in which the parts are placed.
 */
import { expect, it } from 'vitest'
import { band, disc, k, type Pieces, rect, solo, star } from '../../../shape-library/drawing'
import type { NextObject } from '../../../shared/sewing/next-object'
import { placedObjects } from './placed-objects'

const placed = (draw: () => Pieces, sizeMm: number, next: Partial<NextObject> = {}, splitsBorder = false) => {
  // Ten units across for each millimetre: a size of 40 gives half sides of 200 and a box of 400.
  const box = { centre: { x: 0, y: 0 }, halfWidth: 5 * sizeMm, halfHeight: 5 * sizeMm }
  const choices = {
    next: { stitch: 'fill', border: true, ...next } as const,
    splitsBorder,
    cornerRadiusMm: 3,
  }
  // A border that is switched off adds no word, though the region still carries one; a single
  // direction line does not count as turning.
  return placedObjects(solo('drawn', 'Drawn', draw), box, choices).map((object) => {
    const { sewAttributes, borderAttributes, directionLines = [] } = object
    const words = [sewAttributes?.sewType, directionLines.length > 1 && 'turning']
    if (borderAttributes?.enabled) words.push('bordered', borderAttributes.holeBorders && 'inside, too')
    return words.filter(Boolean).join(', ')
  })
}

const face = () => [rect(1), disc(0.15).at(-0.4, -0.3), disc(0.15).at(0.4, -0.3)]

/**
 * Two slots, each 0.12 wide, run from y 0.6 in to 0.1 and leave three legs.
 */
const chest = k`-0.65 -0.6 c, 0.65 -0.6 c, 0.65 0.6 c, 0.22 0.6 c, 0.22 0.1 c, 0.1 0.1 c, 0.1 0.6 c, -0.1 0.6 c, -0.1 0.1 c,
  -0.22 0.1 c, -0.22 0.6 c, -0.65 0.6 c`

// Size alone can change the result: the same star is satin at 15 mm and fill at 60 mm. The thin
// bar is 0.05 of 40 mm, so 2 mm thick, which is below THIN_STROKE_MM.
it.each<[shape: string, draw: () => Pieces, sizeMm: number, sewn: string[]]>([
  ['a small square', () => rect(1), 15, ['fill, bordered, inside, too']],
  ['a small star, which a border would hide', () => star(5, 1, 0.45), 15, ['satin']],
  ['a star of four tips, whose rows would fan out from a corner', () => star(4, 1, 0.35), 12, ['satin']],
  ['a large star', () => star(5, 1, 0.45), 60, ['fill, bordered, inside, too']],
  ['a narrow ring, round which satin runs', () => band(0.2, disc(1)), 40, ['satin, turning']],
  ['a thin bar, however long its rows would be', () => rect(1, 0.05), 40, ['satin, turning']],
  ['a small box, whose rows would fan out from an edge', () => rect(1, 0.7), 5, ['satin']],
  ['a wide ring', () => band(0.3, disc(1)), 80, ['fill, turning, bordered, inside, too']],
  [
    'a plate round something with legs, which rows would cross',
    () => rect(1).holed(chest),
    80,
    ['fill, bordered, inside, too'],
  ],
  ['a plate whose hole a border would close', () => rect(1).holed(disc(0.05)), 40, ['fill, bordered']],
  ['a plate whose hole would be mostly border', () => rect(1).holed(disc(0.08)), 40, ['fill, bordered']],
  ['a face with small eyes', face, 40, ['fill, bordered, inside, too', 'fill', 'fill']],
])('sews %s as its size allows', (_, draw, sizeMm, sewn) => {
  expect(placed(draw, sizeMm)).toEqual(sewn)
})

it('gives a border to every size that has nothing else, and an object of its own where the user wants that', () => {
  expect(placed(() => star(5, 1, 0.45), 15, { stitch: 'run' })).toEqual(['notSewn, bordered, inside, too'])
  // The body comes first and its border second, as the border is to lie on top of it.
  expect(placed(() => rect(1), 40, {}, true)).toEqual(['fill', 'notSewn, bordered, inside, too'])
})
