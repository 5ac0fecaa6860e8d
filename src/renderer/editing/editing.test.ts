import { beforeEach, expect, it, vi } from 'vitest'
import type { Command } from '../../shared/document/commands'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape, sampleText } from '../../shared/document/design-fixtures'
import { designUpdate } from '../../shared/document/edits/design-update'
import { shadowId } from '../../shared/document/edits/shadows'
import type { Shape } from '../../shared/document/shape'
import { alignSelection, mirrorSelection, turnSelection } from '../actions/arrange/arrange'
import { bringSelection } from '../document/coming-selection'
import { colourObjects } from '../document/edit-objects'
import { inTurn } from '../document/edits-in-turn'
import { openDesigns } from '../document/open-designs'
import { getSelection, setHiddenShapes, setSelection } from '../document/selection'
import { armTool, getTool } from '../tool-kit/armed-tool'
import { setToolState } from '../tool-kit/current-state'
import { redoForUser, undoForUser } from '../tool-kit/take-back'
import { pickingCorners } from '../tools/corners/picking-corners'
import { deselectNode, selectNode } from '../tools/edit-nodes/selected-node'
import { selectByClick } from '../tools/move-objects/select-objects'
import { nudgeSelection } from '../tools/nudge'
import { deleteSelection, selecting } from '../tools/select/selecting'
import { beginTyping, cancelTyping } from '../tools/text-place/typed-text'
import { pointerAt } from '../tools/tool-fixtures'
import { followAddedShapes } from './added-shapes'
import { copy, cut, paste } from './clipboard'
import { duplicateSelection } from './duplicate'
import { selectAll, selectMade, selectObjects } from './select'
import { moveSelection } from './sewing-order'

const steps: string[] = []
const sent: { command: Command; tabId: string }[] = []
vi.mock('../bridge', () => ({
  appBridge: {
    dispatch: async (command: Command, tabId: string) => {
      sent.push({ command, tabId })
      if (command.type === 'ReorderShapes') reordered(command.payload.order)
      if (command.type === 'DuplicateShapes') added(command.payload.newIds)
      return { ok: true }
    },
    getState: async () => ({ update: designUpdate(null, { ...emptyDocument(), shapes, textObjects }) }),
    undo: async () => steps.push('undo'),
    redo: async () => steps.push('redo'),
    onShapesAdded(listener: typeof told) {
      told = listener
    },
  },
}))
let told: (ids: string[], tabId: string) => void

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
const reordered = (order: readonly string[]) =>
  openDesigns.setState(({ design }) => ({
    design: { ...design, shapes: order.map((id) => design.shapes.find((shape) => shape.id === id)!) },
  }))
const added = (ids: readonly string[]) =>
  openDesigns.setState(({ design }) => ({
    design: { ...design, shapes: [...design.shapes, ...ids.map((id) => sampleShape({ id }))] },
  }))
const payload = <T extends Command['type']>(_type: T) =>
  sent.at(-1)!.command.payload as unknown as Extract<Command, { type: T }>['payload']

/** The objects that one step deleted. */
const deleted = () =>
  payload('CompositeEdit').commands.map(({ payload }) => (payload as { shapeId: string }).shapeId)

beforeEach(() => {
  sent.length = 0
  show('a')
  armTool('select')
  deselectNode()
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
  void copy()
  await paste()
  expect(left()).toBe(20)
  const [before] = sent.splice(0)
  // The key is pressed again before the first answer.
  await Promise.all([paste(), paste()])
  expect(left()).toBe(60)
  const ids = [before, ...sent].map(({ command }) => (command.payload as { shapes: Shape[] }).shapes[0].id)
  expect(new Set(ids).size).toBe(3)
  show('b')
  await paste()
  expect([left(), sent.at(-1)!.tabId]).toEqual([0, 'b'])
  setSelection(['leaf'])
  await cut()
  expect(payload('CompositeEdit').commands).toEqual([{ type: 'DeleteShape', payload: { shapeId: 'leaf' } }])
  openDesigns.setState({ design: emptyDocument() })
  await paste()
  expect(left()).toBe(0)
  // The cut is undone.
  show('b')
  await paste()
  expect(left()).toBe(40)
})

it('pastes what was copied just before it in another design, however late', async () => {
  void inTurn(() => new Promise((resolve) => setTimeout(resolve)))
  setSelection(['r1', 'r2'])
  void copy()
  show('b')
  await paste()
  expect(payload('PasteShapes').shapes).toHaveLength(2)
})

it('pastes what was copied last, also when an older copy comes after it', async () => {
  void inTurn(() => new Promise((resolve) => setTimeout(resolve)))
  setSelection(['r1', 'r2'])
  const late = copy()
  show('b')
  setSelection(['leaf'])
  void copy()
  await late
  await paste()
  expect(payload('PasteShapes').shapes).toHaveLength(1)
  // Where nothing is selected, nothing is copied.
  setSelection([])
  void copy()
  await paste()
  expect(payload('PasteShapes').shapes).toHaveLength(1)
})

it('deletes, cuts, pastes and duplicates a word with its shadow, and selects the word', async () => {
  const shades = ['r1', 'r2'].map((id) => letter(shadowId(7, id), 'shadowtext-7-rose'))
  openDesigns.setState(({ design }) => ({ design: { ...design, shapes: [...shades, ...shapes] } }))
  const all = [...shades.map(({ id }) => id), 'r1', 'r2']

  setSelection(['r1', 'r2'])
  await duplicateSelection()
  const copy = payload('DuplicateShapes')
  const [, , ...letters] = copy.newIds
  expect(copy.shapeIds).toEqual(all)
  expect(copy.newIds.slice(0, 2)).toEqual(letters.map((id) => shadowId(7, id)))
  expect(copy.newTextIds!['shadowtext-7-rose']).toBe(`shadowtext-7-${copy.newTextIds!.rose}`)
  expect(getSelection()).toEqual(letters)

  setSelection(['r1', 'r2'])
  deleteSelection()
  await inTurn(async () => {})
  expect(deleted()).toEqual(all)

  setSelection(['r1', 'r2'])
  await cut()
  expect(deleted()).toEqual(all)
  await paste()
  const pasted = payload('PasteShapes').shapes.map(({ id }) => id)
  expect(pasted).toHaveLength(4)
  expect(getSelection()).toEqual(pasted.slice(2))
})

it('cuts an object with the edit that is still on its way', async () => {
  setSelection(['leaf'])
  const edited = [sampleShape({ id: 'leaf', color: '#123456' })]
  void inTurn(async () => openDesigns.setState({ design: { ...emptyDocument(), shapes: edited } }))
  await Promise.all([cut(), paste()])
  expect(payload('PasteShapes').shapes[0].color).toBe('#123456')
})

it.each([
  ['duplicates', () => duplicateSelection(), () => payload('DuplicateShapes').shapeIds],
  ['cuts', cut, deleted],
  [
    'deletes',
    async () => {
      deleteSelection()
      await inTurn(async () => {})
    },
    deleted,
  ],
])('%s a word with the wording that it was just given', async (_, act, ids) => {
  setSelection(['r1', 'r2'])
  let answer = () => {}
  const rebuild = new Promise<void>((resolve) => {
    answer = resolve
  })
  void inTurn(() => rebuild)
  const acted = act()
  await new Promise((resolve) => setTimeout(resolve))
  openDesigns.setState(({ design }) => ({ design: { ...design, shapes: [...shapes, letter('r3', 'rose')] } }))
  answer()
  await acted
  expect(ids()).toEqual(['r1', 'r2', 'r3'])
})

it('works on the copies that are on their way, not on what they were copied from', async () => {
  setSelection(['leaf'])
  void duplicateSelection()
  nudgeSelection(5, 0)
  deleteSelection()
  await inTurn(async () => {})
  const [{ command }, ...others] = sent
  const [copy] = (command.payload as { newIds: string[] }).newIds
  expect(others.map(({ command: { type, payload } }) => [type, payload])).toEqual([
    ['TranslateShapes', { shapeIds: [copy], dx: 5, dy: 0 }],
    ['DeleteShape', { shapeId: copy }],
  ])
})

it.each([
  ['on the canvas', () => selectByClick('l1', { shift: false, alt: false, ctrl: false })],
  ['in a list', () => selectObjects(['l1', 'l2'])],
])(
  'leaves copies that come late unselected, once the user has chosen another object %s',
  async (_, choose) => {
    setSelection(['leaf'])
    void duplicateSelection()
    choose()
    deleteSelection()
    await inTurn(async () => {})
    expect(deleted()).toEqual(['l1', 'l2'])
    expect(getSelection()).toEqual([])
  },
)

it('deletes no word that was begun after the key', async () => {
  setSelection(['leaf'])
  void inTurn(async () =>
    openDesigns.setState({ design: { ...emptyDocument(), shapes: shapes.slice(0, 2) } }),
  )
  deleteSelection()
  beginTyping({ x: 0, y: 0 })
  setSelection(['r1', 'r2'])
  await inTurn(async () => {})
  expect(sent).toEqual([])
  cancelTyping()
})

it('leaves the user the tool that was taken up before all was selected', async () => {
  void inTurn(async () => added(['new']))
  selectAll()
  armTool('textPlace')
  await inTurn(async () => {})
  expect(getTool()).toBe('textPlace')
})

it('changes the copies on their way when the panel still shows what they were copied from', async () => {
  const [leaf] = shapes.slice(-1)
  setSelection(['leaf'])
  void duplicateSelection()
  await colourObjects([leaf], { color: '#123456' })
  const [{ command }] = sent
  const shapeIds = (command.payload as { newIds: string[] }).newIds
  expect(payload('SetShapeColor')).toEqual({ shapeIds, color: '#123456' })
})

it('gives a thread to the letters that a word has by then', async () => {
  setSelection(['r1', 'r2'])
  let answer = () => {}
  void inTurn(() => new Promise<void>((resolve) => (answer = resolve)))
  const coloured = colourObjects(shapes.slice(0, 2), { color: '#123456' })
  openDesigns.setState(({ design }) => ({ design: { ...design, shapes: [...shapes, letter('r3', 'rose')] } }))
  answer()
  await coloured
  expect(payload('SetShapeColor').shapeIds).toEqual(['r1', 'r2', 'r3'])
})

it('copies and duplicates a word once its letters come, and leaves the user what was taken up meanwhile', async () => {
  let come = (_: readonly string[]) => {}
  const letters = new Promise<readonly string[]>((resolve) => {
    come = resolve
  })
  setSelection([])
  void bringSelection(() => letters)
  const done = Promise.all([duplicateSelection(), duplicateSelection(), copy(), paste()])
  setSelection(['leaf'])
  armTool('straightBlock')
  setToolState({ draft: { kind: 'outline' } })
  come(['r1', 'r2'])
  await done
  expect([getTool(), getSelection()]).toEqual(['straightBlock', ['leaf']])
  setToolState({})
  const [first, second, pasted] = sent.map(({ command }) => command.payload as Record<string, string[]>)
  expect([first.shapeIds, second.shapeIds]).toEqual([['r1', 'r2'], first.newIds])
  expect(pasted.shapes).toHaveLength(2)
})

it('keeps what was copied last, though a word that was copied before still gets its letters', async () => {
  let come = (_: readonly string[]) => {}
  const letters = new Promise<readonly string[]>((resolve) => {
    come = resolve
  })
  setSelection([])
  void bringSelection(() => letters)
  void copy()
  void paste()
  selectObjects(['leaf'])
  void copy()
  come(['r1', 'r2'])
  await paste()
  const pasted = sent.map(({ command }) => (command.payload as { shapes: Shape[] }).shapes)
  expect(pasted.map(({ length }) => length)).toEqual([2, 1])
})

it.each<[string, () => unknown]>([
  ['copies', duplicateSelection],
  ['the object that was finished just before', () => inTurn(async () => added(['new']))],
])('selects all with %s, still on the way', async (_, begin) => {
  setSelection(['leaf'])
  void begin()
  selectAll()
  await inTurn(async () => {})
  expect(getSelection()).toEqual(openDesigns.getState().design.shapes.map(({ id }) => id))
  expect(getSelection()).toHaveLength(shapes.length + 1)
})

it('moves and deletes what was finished just before all was selected', async () => {
  setSelection([])
  void inTurn(async () => added(['new']))
  selectAll()
  nudgeSelection(5, 0)
  selecting.remove?.()
  await inTurn(async () => {})
  const all = [...shapes.map(({ id }) => id), 'new']
  expect(sent.map(({ command: { payload } }) => payload)).toMatchObject([
    { shapeIds: all },
    { commands: all.map((shapeId) => ({ payload: { shapeId } })) },
  ])
})

it('deletes all that was selected for it, though Escape came before that', async () => {
  setSelection([])
  void inTurn(async () => added(['new']))
  selectAll()
  deleteSelection()
  selecting.cancel?.()
  await inTurn(async () => {})
  expect(deleted()).toEqual([...shapes.map(({ id }) => id), 'new'])
  expect(getSelection()).toEqual([])
})

it('deletes the copy that is on its way, not the node that was selected in the original', async () => {
  selectNode('leaf', 1)
  void duplicateSelection()
  selecting.remove?.()
  await inTurn(async () => {})
  const [{ command }, deletion] = sent
  const [shapeId] = (command.payload as { newIds: string[] }).newIds
  expect(deletion.command).toMatchObject({ type: 'DeleteShape', payload: { shapeId } })
})

it('drags the copy that is on its way, not the node of the original under the pointer', async () => {
  setSelection(['leaf'])
  void duplicateSelection()
  const drag = selecting.press?.(pointerAt(1, 1))
  drag?.move(pointerAt(31, 41, { alt: true }))
  drag?.end(null, true)
  await inTurn(async () => {})
  const [{ command }, move] = sent
  const { newIds } = command.payload as { newIds: string[] }
  expect(move.command).toMatchObject({
    type: 'TranslateShapes',
    payload: { shapeIds: newIds, dx: 30, dy: 40 },
  })
})

it.each([
  ['mirrors', () => mirrorSelection('horizontal')],
  ['turns', () => turnSelection(90)],
  ['lines up', () => alignSelection('alignLeft')],
])('%s the copies that are on their way', async (_, arrange) => {
  setSelection(['leaf'])
  void duplicateSelection()
  arrange()
  await inTurn(async () => {})
  const [{ command }, ...others] = sent
  const { newIds } = command.payload as { newIds: string[] }
  expect(others).toMatchObject([{ command: { payload: { shapeIds: newIds } } }])
})

it('moves an object on in the sewing order with each press of the keys, however fast', async () => {
  setSelection(['leaf'])
  await Promise.all([moveSelection('earlier'), moveSelection('earlier')])
  expect(payload('ReorderShapes').order[0]).toBe('leaf')
})

it('does again what was undone just before', async () => {
  void inTurn(() => new Promise((resolve) => setTimeout(resolve)))
  await Promise.all([undoForUser(), redoForUser()])
  expect(steps).toEqual(['undo', 'redo'])
})

it('selects what can be seen with its hidden parts, and a tool that shows it', () => {
  armTool('measure')
  setHiddenShapes(new Set(['leaf', 'r1']))
  selectAll()
  expect([getTool(), getSelection()]).toEqual(['select', ['r1', 'r2', 'l1', 'l2']])
})

it('selects what came from a file, unless the user is drawing or typing by then', () => {
  followAddedShapes()
  setSelection([])
  armTool('straightBlock')
  setToolState({ draft: { kind: 'outline' } })
  told(['leaf'], 'a')
  expect([getTool(), getSelection()]).toEqual(['straightBlock', []])
  setToolState({})
  armTool('textPlace')
  beginTyping({ x: 0, y: 0 })
  told(['leaf'], 'a')
  expect([getTool(), getSelection()]).toEqual(['textPlace', []])
  cancelTyping()
  told(['leaf'], 'a')
  expect([getTool(), getSelection()]).toEqual(['select', ['leaf']])
})

it('selects what an action made of the objects whose corners are marked', () => {
  setSelection([])
  armTool('corners')
  setToolState(pickingCorners())
  selectMade(['leaf'], 'a')
  expect([getTool(), getSelection()]).toEqual(['corners', ['leaf']])
  setToolState({})
})
