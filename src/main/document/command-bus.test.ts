/*
 * Drives a CommandBus through its public methods and checks three things together: the design it
 * holds, the steps its history can undo or redo, and what its listeners are told. Most tests start
 * from a few shapes made by real commands, which therefore are undo steps themselves. States are
 * often compared by identity, since a command that is refused must leave the very same object in
 * place.
 */
import { afterEach, describe, expect, it, vi } from 'vitest'
import type { Command } from '../../shared/document/commands'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import { setUserThreadCharts } from '../../shared/threads/charts'
import { log } from '../log'
import { CommandBus } from './command-bus'

const create = (id: string): Command => ({
  type: 'CreateShapeWithPoints',
  payload: { id, type: 'straightBlock', color: '#ff0000', points: square(), closed: true },
})
const addPoint = (x: number, undoGroup?: string): Command => ({
  type: 'AddPointToShape',
  payload: { shapeId: 'a', x, y: 0 },
  undoGroup,
})
const rename = (name: string): Command => ({ type: 'SetDocumentName', payload: { name } })
const ids = (doc: DesignDocument) => doc.shapes.map(({ id }) => id)

/**
 * The listener is added after the shapes are made, so `told` starts empty and counts only what the
 * test does. The history does hold one step for each shape, which is why undoing in busWith('a',
 * 'b') gives ['a'].
 */
function busWith(...shapeIds: string[]) {
  const bus = new CommandBus()
  for (const id of shapeIds) expect(bus.dispatch(create(id)).ok).toBe(true)
  const told: DesignDocument[] = []
  bus.on('stateChange', (state) => told.push(state))
  return { bus, told }
}

afterEach(() => setUserThreadCharts([]))

describe('refused commands', () => {
  // 'toString' is a name that plain objects inherit, so looking up a command must not find it.
  // 1e308 is still a finite number: the move is refused for its distance, not for a malformed
  // payload.
  it.each<[unknown, string]>([
    [null, 'Command must be an object with a string "type" field.'],
    ['RotateShapes', 'Command must be an object with a string "type" field.'],
    [{ type: 'RotateShape' }, 'Unknown command type: "RotateShape"'],
    [{ type: 'toString' }, 'Unknown command type: "toString"'],
    [
      { type: 'CreateShape', payload: { id: '', type: 'straightBlock', color: '' } },
      'Invalid payload for "CreateShape": Shape id cannot be empty; Colour cannot be empty',
    ],
    [create('a'), 'A shape with id "a" already exists.'],
    [
      { type: 'TranslateShapes', payload: { shapeIds: ['a'], dx: 1e308, dy: 0 } },
      "Nothing was changed: objects can't lie that far away.",
    ],
  ])('%j', (raw, error) => {
    const { bus, told } = busWith('a')
    const before = bus.getState()
    expect(bus.dispatch(raw)).toEqual({ ok: false, error })
    expect(bus.getState()).toBe(before)
    expect(told).toEqual([])
  })

  it('a command that fails half way leaves the design and its history as they were', () => {
    const { bus, told } = busWith()
    // Pasting lets this wrong value through, but deleting a point trips over it. That gives a
    // composite whose first command works and whose second throws.
    const damaged = { ...sampleShape({ id: 'b' }), cornersAt: 'none' }
    const pasted = { shapes: [sampleShape({ id: 'a' }), damaged] }
    expect(bus.dispatch({ type: 'PasteShapes', payload: pasted }).ok).toBe(true)
    const before = bus.getState()
    // The failure is logged as an error, which would clutter the output of the tests.
    const logged = vi.spyOn(log, 'error').mockImplementation(() => {})
    const commands = [
      { type: 'TranslateShapes', payload: { shapeIds: ['a'], dx: 5, dy: 5 } },
      { type: 'DeletePoint', payload: { shapeId: 'b', pointIndex: 0 } },
    ]
    const result = bus.dispatch({ type: 'CompositeEdit', payload: { label: 'Several', commands } })
    logged.mockRestore()
    expect(result).toMatchObject({ ok: false, error: expect.stringContaining('could not be changed') })
    expect(bus.getState()).toBe(before)
    // The one telling is that of the paste. Undoing then leads straight to the empty design, so
    // the failed composite left no step behind.
    expect(told).toHaveLength(1)
    expect(ids(bus.undo()!)).toEqual([])
  })
})

describe('undo steps', () => {
  it('take in the commands of one group, as long as they follow one another', () => {
    const { bus } = busWith('a')
    for (const x of [1, 2, 3]) bus.dispatch(addPoint(x, 'draw:a'))
    // The square has 4 points and the group added 3 in one step, so a single undo goes from 7 back
    // to 4.
    expect(bus.undo()?.shapes[0].points).toHaveLength(4)
    bus.redo()
    // Undo and redo end a group as well: this point makes a step of its own although the name is
    // the same. Later the undos give 8 points without the fifth, 8 without the name, and then 7.
    bus.dispatch(addPoint(4, 'draw:a'))
    bus.dispatch(rename('between'))
    bus.dispatch(addPoint(5, 'draw:a'))
    expect(bus.undo()?.shapes[0].points).toHaveLength(8)
    bus.undo()
    expect(bus.undo()?.shapes[0].points).toHaveLength(7)
  })

  it('are as they were when an object was begun and dropped', () => {
    const { bus } = busWith('a', 'c')
    // Leaves the making of c to be redone. Beginning b hides that, and dropping b within the same
    // group has to bring it back, with no step left for b.
    bus.undo()
    const undoGroup = 'draw:b'
    const payload = { id: 'b', type: 'runningPattern', color: '#ff0000' } as const
    bus.dispatch({ type: 'CreateShape', payload, undoGroup })
    expect(bus.canRedo()).toBe(false)
    bus.dispatch({ type: 'DeleteShape', payload: { shapeId: 'b' }, undoGroup })
    expect(ids(bus.redo()!)).toEqual(['a', 'c'])
    bus.undo()
    expect(ids(bus.undo()!)).toEqual([])
  })

  it('come back step by step, until something new is done', () => {
    const { bus, told } = busWith('a', 'b')
    expect(ids(bus.undo()!)).toEqual(['a'])
    expect(ids(bus.redo()!)).toEqual(['a', 'b'])
    bus.undo()
    bus.dispatch(create('c'))
    expect(bus.canRedo()).toBe(false)
    expect(bus.redo()).toBeNull()
    // Undo, redo, undo and the new shape make four. A redo that finds nothing tells nobody.
    expect(told).toHaveLength(4)
    expect(new CommandBus().undo()).toBeNull()
  })

  it('are made by commands that find nothing to change too', () => {
    const { bus, told } = busWith('a')
    bus.dispatch({ type: 'SetShapeName', payload: { shapeId: 'gone', name: 'x' } })
    expect(told).toHaveLength(1)
    // The undo takes back the empty step, not the making of a.
    expect(ids(bus.undo()!)).toEqual(['a'])
  })

  it('are forgotten beyond the limits, but never the last one', () => {
    const { bus } = busWith()
    bus.setHistoryLimits({ maxSteps: 10 })
    // Eleven steps with room for ten: the first is forgotten, and with it the state before it. Ten
    // undos therefore end at 'Name 0' and not at the name the document began with.
    for (let i = 0; i < 11; i++) bus.dispatch(rename(`Name ${i}`))
    let undone = 0
    while (bus.undo()) undone++
    expect(undone).toBe(10)
    expect(bus.documentName()).toBe('Name 0')

    // No step fits into one byte, yet the latest is kept so that the last edit can be undone. From
    // B that leads to A, and no further.
    bus.setHistoryLimits({ maxBytes: 1 })
    bus.dispatch(rename('A'))
    bus.dispatch(rename('B'))
    expect(bus.undo()?.name).toBe('A')
    expect(bus.canUndo()).toBe(false)
  })

  it('keep a large picture once, and what a step changed', () => {
    const { bus } = busWith('a', 'b')
    // Builds the text anew at each call, so the bus can't rely on being handed the same string
    // again.
    const picture = () => `data:image/png;base64,${'A'.repeat(1_000_000)}`
    bus.dispatch({ type: 'SetSourceImage', payload: { imageData: picture() } })
    const before = bus.historyBytes()
    for (let i = 0; i < 50; i++) bus.dispatch(addPoint(i))
    bus.dispatch({ type: 'SetSourceImage', payload: { imageData: null } })
    bus.dispatch({ type: 'SetSourceImage', payload: { imageData: picture() } })
    // The first picture is already counted in `before`. A second copy of it would add about a
    // million bytes, far beyond this limit, and so would a copy for each of the 50 points.
    expect(bus.historyBytes() - before).toBeLessThan(200_000)
    bus.loadDocument(emptyDocument())
    expect(bus.historyBytes()).toBeLessThan(5000)
  })
})

it('goes back to an earlier state as though nothing had been done since', () => {
  const { bus, told } = busWith('a')
  const before = bus.getState()
  bus.dispatch(create('b'))
  bus.dispatch(addPoint(1, 'drag'))
  bus.dispatch(addPoint(2, 'drag'))
  bus.takeBackTo(before)
  expect(bus.getState()).toBe(before)
  expect(told.at(-1)).toBe(before)
  expect(bus.canRedo()).toBe(false)
  // The step that made a came before that state and is still there to be undone.
  expect(ids(bus.undo()!)).toEqual([])
  // It is no longer in the history.
  bus.dispatch(create('c'))
  // Making c after the undo dropped that state for good, so this call changes nothing.
  bus.takeBackTo(before)
  expect(ids(bus.getState())).toEqual(['c'])
})

it('takes back a group of commands that comes last, and gives back what could be done again before it', () => {
  const { bus } = busWith('a', 'b')
  bus.undo()
  bus.dispatch({ ...create('c'), undoGroup: 'import' })
  bus.dispatch({ ...create('d'), undoGroup: 'import' })
  // The last step belongs to another group, so nothing is taken back.
  bus.takeBackGroup('drag')
  expect(ids(bus.getState())).toEqual(['a', 'c', 'd'])
  bus.takeBackGroup('import')
  expect(ids(bus.getState())).toEqual(['a'])
  // The import had put an end to redoing b. Taking it back must restore that too, as though the
  // import had never begun.
  expect(ids(bus.redo()!)).toEqual(['a', 'b'])
})

describe('a bulk edit', () => {
  it('is one step and is told once, at its very end', () => {
    const { bus, told } = busWith('a')
    bus.beginBulk()
    // Bulk edits nest: the first end closes the inner one, and listeners wait for the outer. The
    // state itself can be read with its changes in the meantime.
    bus.beginBulk()
    bus.dispatch(create('b'))
    bus.dispatch(create('c'))
    bus.endBulk()
    expect(told).toEqual([])
    expect(ids(bus.getState())).toEqual(['a', 'b', 'c'])
    bus.endBulk()
    expect(told).toEqual([bus.getState()])
    expect(ids(bus.undo()!)).toEqual(['a'])
  })

  it('in which nothing was done leaves no trace', () => {
    const { bus, told } = busWith('a')
    bus.undo()
    const bytes = bus.historyBytes()
    bus.beginBulk()
    bus.endBulk()
    bus.endBulk()
    expect(told).toHaveLength(1)
    expect(bus.historyBytes()).toBe(bytes)
    expect(ids(bus.redo()!)).toEqual(['a'])
  })
})

describe('unsaved changes', () => {
  it('are told by what the design holds, not by how it came there', () => {
    const { bus } = busWith()
    expect(bus.isDirty()).toBe(false)
    bus.dispatch(create('a'))
    expect(bus.isDirty()).toBe(true)
    bus.undo()
    expect(bus.isDirty()).toBe(false)
    bus.redo()
    bus.markSaved()

    // Putting the saved border back is an edit of its own, not an undo. The design is two steps
    // further on but holds the same as when it was saved, so it counts as unchanged.
    const border = bus.getState().shapes[0].borderAttributes
    const enabled = {
      enabled: true,
      sewType: 'satin' as const,
      density: 2,
      pullCompensation: 0,
    }
    bus.dispatch({ type: 'SetBorderAttributes', payload: { shapeId: 'a', borderAttributes: enabled } })
    expect(bus.isDirty()).toBe(true)
    bus.dispatch({ type: 'SetBorderAttributes', payload: { shapeId: 'a', borderAttributes: border } })
    expect(bus.isDirty()).toBe(false)
    // The clone shares no object with the saved design, so this passes only if contents are
    // compared. Loading doesn't count as saving either: the empty document after it is unsaved.
    bus.loadDocument(structuredClone(bus.getState()) as DesignDocument)
    expect(bus.isDirty()).toBe(false)
    bus.loadDocument(emptyDocument())
    expect(bus.isDirty()).toBe(true)
  })

  it('stay when the design was edited while it was written', () => {
    const { bus } = busWith('a')
    // The mark stands for the design as it was handed out for writing. Marking the current one as
    // saved would lose sight of the new name, which isn't in the file.
    const { state, mark } = bus.savePoint()
    bus.dispatch(rename('Later'))
    bus.markSaved(mark)
    expect(state.name).toBe('Untitled')
    expect(bus.isDirty()).toBe(true)
    bus.undo()
    expect(bus.isDirty()).toBe(false)
  })
})

it('hands out designs that nobody can change under its feet', () => {
  const points = square()
  const bus = new CommandBus()
  expect(Object.isFrozen(bus.getState().shapes)).toBe(true)
  const shapes = [sampleShape({ id: 'a', points, holes: [square(20)] })]
  bus.dispatch({ type: 'PasteShapes', payload: { shapes } } satisfies Command)
  // This assignment works, so the caller's own points aren't frozen, and the 0 below shows that
  // the bus holds a copy.
  points[0].x = 999
  const [shape] = bus.getState().shapes
  expect(shape.points[0].x).toBe(0)
  // The cast gets past the readonly type, so that the freeze is tested at run time, down to a
  // point within a hole.
  expect(() => {
    ;(shape.holes![0][0] as { x: number }).x = 5
  }).toThrow(TypeError)
})

it('brings every colour onto the chart of the design, in the step that changed the colour or the chart', () => {
  const { bus } = busWith('a')
  expect(bus.getState().shapes[0].color).toBe('#ff0000')
  bus.dispatch({ type: 'SetThreadChart', payload: { settings: { chartId: 'brotherPec' } } })
  const [matched] = bus.getState().shapes
  // The shape takes the colour of the thread, while matchedFrom keeps the one that was asked for.
  // One undo removes the match together with the chart.
  expect(matched.thread).toMatchObject({ chart: 'brotherPec', rgb: matched.color, matchedFrom: '#ff0000' })
  expect(bus.undo()?.shapes[0].thread).toBeUndefined()
  bus.redo()
  // The chart is in force again after the redo, so a newly chosen colour must get its thread
  // within the same command.
  bus.dispatch({ type: 'SetShapeColor', payload: { shapeIds: ['a'], color: '#0e1f7a' } })
  expect(bus.getState().shapes[0].thread?.name).toBe('Prussian Blue')
})
