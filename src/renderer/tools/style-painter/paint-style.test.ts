/*
 * Plays the clicks of the style painter by calling `paintStyle` directly, then checks what reached
 * the fake bridge and what the `stylePainter` store holds. The first click after a reset picks the
 * source, so the order of the calls decides which object gives and which takes. `takeSent` also
 * empties the record, so a check sees just the edits since the one before.
 */
import { beforeAll, expect, it, vi } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { defaultAppliqueAttributes } from '../../../shared/document/settings/applique-attributes'
import { loadLaterTexts } from '../../localisation'
import { armTool } from '../../tool-kit/armed-tool'
import { takeSent } from '../../tool-kit/fake-bridge'
import { followTools } from '../follow-tools'
import { show } from '../tool-fixtures'
import { forgetStyle, paintStyle, stylePainter } from './paint-style'

vi.mock('../../bridge', () => import('../../tool-kit/fake-bridge'))
beforeAll(loadLaterTexts)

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
  // With `followTools` running, the change of tool puts the painter away through `forgetStyle`, so
  // the click on the line below picks a new source.
  armTool('select')
  expect(stylePainter.getState().sourceId).toBeNull()
  await paintStyle('line')
  await paintStyle('imported')
  expect(takeSent().types).toEqual([])
  expect(stylePainter.getState().error).toContain('stitches')
  stop()
})

it('makes an appliqué of what is painted like one, and leaves an appliqué its own style', async () => {
  const patch = { ...defaultAppliqueAttributes(), coverWidthMm: 4, fabricColor: '#00aa44' }
  show([sampleShape({ id: 'patch', appliqueAttributes: patch }), sampleShape({ id: 'star' })])
  // The store still holds the line as source from the test before; without this reset the click on
  // the patch would not pick it.
  forgetStyle()
  await paintStyle('patch')
  await paintStyle('star')
  const { fabricColor: _, ...sewn } = patch
  const { payload } = takeSent()
  expect(payload).toMatchObject({
    commands: [
      { type: 'SetSewAttributes' },
      { type: 'SetAppliqueAttributes', payload: { shapeId: 'star', appliqueAttributes: sewn } },
    ],
  })
  // `toMatchObject` lets extra keys pass, so that the cloth colour stays behind needs a check of
  // its own.
  expect(JSON.stringify(payload)).not.toContain('fabricColor')

  forgetStyle()
  await paintStyle('star')
  await paintStyle('patch')
  expect(takeSent().types).toEqual([])
  expect(stylePainter.getState().error).toContain('appliqué')
})
