import { beforeEach, expect, it, vi } from 'vitest'
import type { Command } from '../../shared/document/commands'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape, sampleText } from '../../shared/document/design-fixtures'
import type { Shape } from '../../shared/document/shape'
import { openDesigns } from '../document/open-designs'
import { getSelection, setHiddenShapes, setSelection } from '../document/selection'
import { armTool, getTool } from '../tools/armed-tool'
import { copy, cut, paste } from './clipboard'
import { cornerRadiusSteps } from './corner-radius'
import { duplicateSelection } from './duplicate'
import { paintStyle, stylePainter } from './paint-style'
import { selectAll } from './select'

const sent: { command: Command; tabId: string }[] = []
vi.mock('../bridge', () => ({
  appBridge: {
    dispatch: async (command: Command, tabId: string) => {
      sent.push({ command, tabId })
      return { ok: true }
    },
  },
}))

const letter = (id: string, word: string) => sampleShape({ id, textGroupId: word, glyphIndex: 0 })
const shapes = [
  letter('r1', 'rose'),
  letter('r2', 'rose'),
  letter('l1', 'lily'),
  letter('l2', 'lily'),
  sampleShape({ id: 'leaf', groupId: 'leaves' }),
]
const textObjects = [sampleText({ id: 'rose' }), sampleText({ id: 'lily' })]

const show = (tabId: string) =>
  openDesigns.setState({ tabs: [], tabId, design: { ...emptyDocument(), shapes, textObjects } })
const payload = <T extends Command['type']>(_type: T) =>
  sent.at(-1)!.command.payload as unknown as Extract<Command, { type: T }>['payload']

beforeEach(() => {
  sent.length = 0
  show('a')
  armTool('select')
})

it('duplicates a whole word as a word, and a part of one as a group', async () => {
  setSelection(['r1', 'r2', 'l1', 'leaf'])
  await duplicateSelection()
  const { newIds, newTextIds, newGroupIds } = payload('DuplicateShapes')
  expect(Object.keys(newTextIds!)).toEqual(['rose'])
  expect(Object.keys(newGroupIds!)).toEqual(['lily', 'leaves'])
  expect(new Set(Object.values(newGroupIds!)).size).toBe(2)
  expect(newIds).toHaveLength(4)
})

it('pastes beside what is there already, and in another design at the same place', async () => {
  const left = () => Math.min(...payload('PasteShapes').shapes[0].points.map(({ x }) => x))
  setSelection(['leaf'])
  copy()
  await paste()
  expect(left()).toBe(20)
  await paste()
  expect(left()).toBe(40)
  show('b')
  await paste()
  expect([left(), sent.at(-1)!.tabId]).toEqual([0, 'b'])
  setSelection(['leaf'])
  await cut()
  expect(payload('CompositeEdit').commands).toEqual([{ type: 'DeleteShape', payload: { shapeId: 'leaf' } }])
  await paste()
  expect(left()).toBe(0)
})

it('selects what can be seen, with a tool that shows it', () => {
  armTool('measure')
  setHiddenShapes(new Set(['leaf', 'r1']))
  selectAll()
  expect([getTool(), getSelection()]).toEqual(['select', ['r2', 'l1', 'l2']])
})

it('paints the style of the first object onto the others of its kind', async () => {
  const line = sampleShape({ id: 'line', type: 'runningPattern' })
  openDesigns.setState(({ design }) => ({ design: { ...design, shapes: [...shapes, line] } }))
  armTool('stylePainter')
  await paintStyle('leaf')
  await paintStyle('leaf')
  await paintStyle('line')
  expect([sent, stylePainter.getState()]).toEqual([
    [],
    { sourceId: 'leaf', error: expect.stringContaining('line') },
  ])
  await paintStyle('r1')
  await paintStyle('r2')
  expect(sent.map(({ command }) => command.type)).toEqual(['CompositeEdit', 'CompositeEdit'])
  expect(payload('CompositeEdit').commands[0].payload).toMatchObject({ shapeId: 'r2' })
  armTool('select')
  expect(stylePainter.getState().sourceId).toBeNull()
})

const corner = (node: number) => ({ shapeId: 'shape-1', node })
const round = { shape: 'round', radiusMm: 4 }
it.each<[string, Partial<Shape>, number[], number[], unknown[]]>([
  ['an object as a whole, once', {}, [0, 1], [2], [{ shapeIds: ['shape-1'], corners: round }]],
  [
    'a corner with a setting of its own',
    { cornersAt: [{ node: 1, shape: 'bevel', radiusMm: 2 }] },
    [1],
    [],
    [{ shapeId: 'shape-1', nodes: [1], corners: { shape: 'bevel', radiusMm: 4 } }],
  ],
  [
    'every picked corner when one of them is dragged',
    {},
    [2],
    [0, 2],
    [0, 2].map((node) => ({ shapeId: 'shape-1', nodes: [node], corners: round })),
  ],
])('sets the radius of %s', (_name, shape, dragged, picked, payloads) => {
  const steps = cornerRadiusSteps([sampleShape(shape)], dragged.map(corner), picked.map(corner), 4)
  expect(steps.map((step) => step.payload)).toEqual(payloads)
})
