import { expect, it } from 'vitest'
import { sampleShape, square } from '../../../src/shared/document/design-fixtures'
import { autoFix } from '../auto-fix'

it('leaves pieces on fabric apart from those that were sewn before it was laid', () => {
  const pieces = ['cloth', 'patch', 'rest'].map((id, i) => sampleShape({ id, points: square(100, 90 * i) }))
  const line = sampleShape({ id: 'line', points: square(100, 900), haltAfter: 'layFabric' })
  const shapes = pieces.toSpliced(1, 0, line)
  const { changes } = autoFix({ tool: 'mergeSplitFills', shapes: pieces, context: { shapes } })
  expect(changes).toMatchObject([{ kind: 'merge', shapeIds: ['patch', 'rest'] }])
})
