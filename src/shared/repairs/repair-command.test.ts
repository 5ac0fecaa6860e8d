import { expect, it } from 'vitest'
import { square } from '../document/design-fixtures'
import { defaultSewAttributes } from '../document/settings/sew-attributes'
import { changedShapeIds, type RepairChange } from './change'
import { repairCommand } from './repair-command'

const fill = { color: '#ff0000', sewAttributes: defaultSewAttributes('straightBlock') }
const piece = { points: square() }
const rails = { railA: square().slice(0, 2), railB: square(50).slice(0, 2) }
const made = (changes: readonly RepairChange[]) => {
  const { command, made } = repairCommand(changes, 'Mend', ['a', 'b', 'c', 'd'], 7)
  return { ids: made, steps: command?.payload.commands ?? [] }
}
const ofType = (changes: readonly RepairChange[], type: string) =>
  made(changes).steps.flatMap((step) => (step.type === type ? [step.payload] : []))

it('nothing to change is no command, nor is a change of a kind that nobody knows', () => {
  expect(made([])).toEqual({ ids: [], steps: [] })
  expect(made([{ kind: 'polish', shapeId: 'a' } as never]).steps).toEqual([])
})

it.each<[string, RepairChange[], string[]]>([
  [
    'pieces take the place of what they were cut from',
    [
      { kind: 'split', shapeId: 'b', pieces: [piece, piece] },
      { kind: 'convertToColumn', shapeId: 'c', ...rails },
    ],
    ['a', 'autofix-7-0-0', 'autofix-7-0-1', 'autofix-col-7-1-0', 'd'],
  ],
  [
    'a column takes the place of its fill, after another object went',
    [
      { kind: 'delete', shapeId: 'a' },
      { kind: 'convertToColumn', shapeId: 'c', ...rails },
    ],
    ['b', 'autofix-col-7-1-0', 'd'],
  ],
  [
    'a mesh is sewn before what lies on it, when others have become one',
    [
      { kind: 'merge', shapeIds: ['b', 'c'], contours: [piece] },
      { kind: 'createRegion', beforeShapeId: 'd', ...piece, ...fill },
    ],
    ['a', 'autofix-7-0-0', 'autofix-7-1-0', 'd'],
  ],
])('%s', (_, changes, order) => {
  expect(ofType(changes, 'ReorderShapes').at(-1)).toEqual({ order })
})

it('new columns stay in the group of their fills, and none is grouped alone', () => {
  const columns = ['a', 'b'].map(
    (shapeId): RepairChange => ({ kind: 'convertToColumn', shapeId, groupId: 'word', ...rails }),
  )
  const { ids } = made(columns)
  expect(ofType(columns, 'GroupShapes')).toEqual([{ shapeIds: ids, groupId: 'word' }])
  expect(ofType(columns.slice(1), 'GroupShapes')).toEqual([])
})

it('tells each touched object once, and no new one', () => {
  expect(
    changedShapeIds([
      { kind: 'translate', shapeIds: ['a', 'b'], dx: 1, dy: 0 },
      { kind: 'sew', shapeId: 'a', sewAttributes: fill.sewAttributes },
      { kind: 'createRegion', ...piece, ...fill },
    ]),
  ).toEqual(['a', 'b'])
})
