import { expect, it, vi } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { armTool } from '../../tool-kit/armed-tool'
import { takeSent } from '../../tool-kit/fake-bridge'
import { followTools } from '../follow-tools'
import { show } from '../tool-fixtures'
import { paintStyle, stylePainter } from './paint-style'

vi.mock('../../bridge', () => import('../../tool-kit/fake-bridge'))

it('paints the style of the first object onto the others of its kind', async () => {
  show([
    ...['leaf', 'petal', 'stem'].map((id) => sampleShape({ id })),
    sampleShape({ id: 'line', type: 'runningPattern' }),
    sampleShape({ id: 'imported', type: 'runningPattern', manualStitches: true }),
  ])
  const stop = followTools()
  armTool('stylePainter')
  await paintStyle('leaf')
  await paintStyle('leaf')
  await paintStyle('line')
  expect(takeSent().types).toEqual([])
  expect(stylePainter.getState()).toEqual({ sourceId: 'leaf', error: expect.stringContaining('line') })
  await paintStyle('petal')
  await paintStyle('stem')
  const { types, payload } = takeSent()
  expect(types).toEqual(['CompositeEdit', 'CompositeEdit'])
  expect(payload).toMatchObject({
    commands: [{ payload: { shapeId: 'stem' } }, { payload: { shapeId: 'stem' } }],
  })
  armTool('select')
  expect(stylePainter.getState().sourceId).toBeNull()
  await paintStyle('line')
  await paintStyle('imported')
  expect(takeSent().types).toEqual([])
  expect(stylePainter.getState().error).toContain('stitches')
  stop()
})
