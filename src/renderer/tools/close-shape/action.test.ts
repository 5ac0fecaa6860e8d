/*
 * Checks which closing step is chosen for a given set of shapes, and the tip worded from it. The
 * table rows filter one shared list of shapes down to the ids they name, so each row shows the
 * order in which the choices are tried: the drawn object first, then the selection, then the whole
 * design.
 */
import { expect, it } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import type { Shape } from '../../../shared/document/shape'
import { closeShapeAction, closeShapeTip } from './action'

/**
 * Points follow a parabola, so they are distinct and no three lie in line. The choice itself looks
 * at their number, not at their places.
 */
const shape = (id: string, type: Shape['type'], count: number, closed = false) =>
  sampleShape({ id, type, closed, points: Array.from({ length: count }, (_, x) => ({ x, y: x * x })) })

/**
 * The digit in an id is the number of points. A block needs three to be completed and the other
 * patterns two, so `block2` is a stub while `run2` is not.
 */
const SHAPES = [
  shape('block2', 'straightBlock', 2),
  shape('block3', 'curvedBlock', 3),
  shape('feed2', 'feedPattern', 2),
  shape('run2', 'runningPattern', 2),
  shape('run3', 'runningPattern', 3),
  shape('line', 'runningPattern', 5, true),
  { ...shape('imported', 'runningPattern', 9, true), manualStitches: true } as Shape,
]

it.each<[present: string, drawn: string | null, selected: string, kind: string, shapes: string]>([
  ['block3', 'block3', '', 'finish', 'block3'],
  ['block2 block3', 'block2', 'block3', 'none', ''],
  ['run3', 'run3', '', 'closeLine', 'run3'],
  ['run2', 'run2', '', 'none', ''],
  ['feed2', 'feed2', '', 'finishLine', 'feed2'],
  ['block3 line', null, 'line block3', 'complete', 'block3'],
  ['block3 line', null, 'line', 'closeLines', 'line'],
  ['block2 block3', null, '', 'complete', 'block3'],
  ['block3 run2', null, '', 'select', 'block3 run2'],
  ['block2 line', null, 'block2', 'deleteStubs', 'block2'],
  ['block2 line', null, '', 'deleteStubs', 'block2'],
  ['imported', null, 'imported', 'none', ''],
])('%s, drawing %s, with %s selected: %s', (present, drawnId, selected, kind, of) => {
  // In the second row the drawn `block2` lacks one point, and that answer wins even though the
  // selected `block3` could be completed.
  const action = closeShapeAction({
    shapes: SHAPES.filter(({ id }) => present.split(' ').includes(id)),
    drawnId,
    selection: selected.split(' '),
  })
  const shapes = 'shapeIds' in action ? action.shapeIds : 'shapeId' in action ? [action.shapeId] : []
  expect([action.kind, shapes.join(' ')]).toEqual([kind, of])
})

it('counts the pairs of a punched block before anything else', () => {
  // `block3` alone would give 'complete', but a number in `punchPairs` decides first: 1 pair
  // leaves 2 - 1 = 1 missing, 2 pairs are enough.
  const tip = (punchPairs: number) =>
    closeShapeTip(closeShapeAction({ shapes: SHAPES, drawnId: null, selection: ['block3'], punchPairs }))
  expect(tip(1)).toContain('(1 more pair)')
  expect(tip(2)).toContain('finish the block')
})
