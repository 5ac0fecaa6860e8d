import { expect, it } from 'vitest'
import { sampleShape } from '../design-fixtures'
import type { Shape } from '../shape'
import { pastedHalts, withHaltsKept } from './kept-halts'
import { copySelection } from './paste'

const ring = (id: string, x: number, size: number, more: Partial<Shape> = {}) =>
  sampleShape({
    id,
    type: 'runningPattern',
    points: [
      { x: x - size, y: -size },
      { x: x + size, y: -size },
      { x: x + size, y: size },
      { x: x - size, y: size },
    ],
    ...more,
  })
const stop = { stitchLeadKind: 'stop' } as const

// On the left a patch: its place, what holds it, its cover and a detail. On the right raised letters.
const SHAPES = [
  ring('ground', 0, 300),
  ring('place', 0, 100),
  ring('tack', 0, 102, stop),
  ring('cover', 0, 105),
  ring('detail', 0, 20),
  ring('A', 300, 30, { type: 'satinColumn', ...stop }),
  ring('B', 400, 30, { type: 'satinColumn' }),
]

it.each([
  ['deleting what holds the fabric', 'ground place cover detail A B', 'cover A'],
  ['deleting the whole patch', 'ground detail A B', 'A'],
  ['deleting the first letter', 'ground place tack cover detail B', 'tack B'],
  ['deleting all letters', 'ground place tack cover detail', 'tack'],
  ['sewing the cover first', 'ground place cover tack detail A B', 'cover A'],
  ['sewing the letters the other way round', 'ground place tack cover detail B A', 'tack B'],
  ['sewing the patch last but for the letters', 'ground detail place tack cover A B', 'tack A'],
  ['putting another object in the place of a letter', 'ground place tack cover detail new B', 'tack new'],
  ['adding one', 'ground place tack cover detail A B new', 'tack A'],
])('the machine waits where it has to after %s', (_, order, waiting) => {
  const byId = new Map(SHAPES.map((shape) => [shape.id, shape]))
  const after = order.split(' ').map((id) => byId.get(id) ?? ring(id, 300, 30))
  const kept = withHaltsKept(SHAPES, after)
  expect(kept.map(({ id }) => id).join(' ')).toBe(order)
  expect(
    kept
      .filter(({ stitchLeadKind }) => stitchLeadKind === 'stop')
      .map(({ id }) => id)
      .join(' '),
  ).toBe(waiting)
})

it.each([
  ['a letter', 'B', [], ['B']],
  ['what holds the fabric', 'tack', [], ['tack']],
  ['the whole patch', 'place tack cover', ['tack'], ['tack']],
])('%s that is pasted waits only for what does not lie there yet', (_, copied, inItsDesign, elsewhere) => {
  const { shapes } = copySelection(SHAPES, [], copied.split(' '))
  const waiting = (design: readonly Shape[]) =>
    pastedHalts(design, shapes).flatMap(({ id, stitchLeadKind }) => (stitchLeadKind === 'stop' ? id : []))
  expect(waiting(SHAPES)).toEqual(inItsDesign)
  expect(waiting(SHAPES.slice(0, 1))).toEqual(elsewhere)
})
