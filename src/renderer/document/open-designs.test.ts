import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { TabState } from '../../bridge/document'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { designUpdate } from '../../shared/document/edits/design-update'
import type { Shape } from '../../shared/document/shape'

type Listener = (message: unknown) => void

/** A main process with open designs, whose answers come when the test says so. */
function mainProcess() {
  const listeners = new Map<string, Listener>()
  const push = (name: string) => (listener: Listener) => {
    listeners.set(name, listener)
    return () => listeners.delete(name)
  }
  const states = new Map<string, { revision: number; design: DesignDocument }>()
  const waiting: (() => void)[] = []
  const whole = (tabId: string): TabState => {
    const { revision, design } = states.get(tabId)!
    return JSON.parse(JSON.stringify({ tabId, revision, update: designUpdate(null, design) }))
  }
  const main = {
    activeId: 'a',
    open: (id: string, ...shapes: string[]) =>
      states.set(id, { revision: 1, design: { ...emptyDocument(), shapes: shapes.map(shape) } }),
    /** Changes a design; an update that `isLost` never arrives. */
    edit(id: string, change: (design: DesignDocument) => Partial<DesignDocument>, { isLost = false } = {}) {
      const { revision, design } = states.get(id)!
      const after = { ...design, ...change(design) }
      states.set(id, { revision: revision + 1, design: after })
      const update = JSON.parse(JSON.stringify(designUpdate(design, after)))
      if (!isLost) listeners.get('state')?.({ tabId: id, revision: revision + 1, update })
    },
    list: () => [...states.keys()].map((id) => ({ id, title: id, filePath: null, dirty: false })),
    activate(id: string) {
      main.activeId = id
      listeners.get('activated')?.({ tabs: main.list(), activeId: id, state: whole(id) })
    },
    /** Tells only what has changed since a revision. */
    activateSince(id: string, before: { revision: number; design: DesignDocument }) {
      main.activeId = id
      const { revision, design } = states.get(id)!
      const update = JSON.parse(JSON.stringify(designUpdate(before.design, design)))
      const state = { tabId: id, revision, update, since: before.revision }
      listeners.get('activated')?.({ tabs: main.list(), activeId: id, state })
    },
    state: (id: string) => states.get(id)!,
    close(id: string) {
      states.delete(id)
      listeners.get('tabs')?.({ tabs: main.list() })
    },
    /** Answers the oldest question; what is answered is as it was when it was asked. */
    async answer() {
      waiting.shift()!()
      await new Promise((resolve) => setTimeout(resolve))
    },
  }
  const bridge = {
    onStateUpdate: push('state'),
    onTabActivated: push('activated'),
    onTabsChanged: push('tabs'),
    getTabs: async () => ({ tabs: main.list(), activeId: main.activeId }),
    getState(tabId: string | null) {
      const state = whole(tabId ?? main.activeId)
      return new Promise((resolve) => waiting.push(() => resolve(state)))
    },
  }
  return { main, bridge }
}

const shape = (id: string) => ({ id, points: [{ x: 0, y: 0 }] }) as unknown as Shape
const add = (id: string) => (design: DesignDocument) => ({ shapes: [...design.shapes, shape(id)] })

let main: ReturnType<typeof mainProcess>['main']
let designs: typeof import('./open-designs')
let stop: () => void
const shown = () => [designs.shownTabId(), ...designs.getDesign().shapes.map(({ id }) => id)]

beforeEach(async () => {
  vi.resetModules()
  const { main: process, bridge } = mainProcess()
  main = process
  vi.doMock('../bridge', () => ({ appBridge: bridge }))
  designs = await import('./open-designs')
  main.open('a', 'shape-7')
  main.open('b')
  stop = designs.followDesigns()
})
afterEach(() => stop())

it('begins with the design in front, and with what changed while it was read', async () => {
  main.edit('a', add('shape-8'))
  main.edit('b', add('other'))
  await main.answer()
  await main.answer()
  expect(shown()).toEqual(['a', 'shape-7', 'shape-8'])
  const { nextShapeId } = await import('./shape-ids')
  expect(nextShapeId()).toBe('shape-9')
})

it('keeps the record of every object that did not change, and of a design that comes back', async () => {
  await main.answer()
  const [kept] = designs.getDesign().shapes
  main.edit('a', add('new'))
  expect(designs.getDesign().shapes[0]).toBe(kept)
  const before = designs.getDesign()
  main.activate('b')
  main.activate('a')
  expect(designs.getDesign()).toBe(before)
  main.activate('b')
  main.edit('a', add('late'))
  expect(shown()).toEqual(['b'])
  main.activate('a')
  expect(shown()).toEqual(['a', 'shape-7', 'new', 'late'])
})

it('takes what has changed in a design that comes back, and reads it whole when it lacks the state before', async () => {
  await main.answer()
  const [kept] = designs.getDesign().shapes
  const [a, b] = [main.state('a'), main.state('b')]
  main.activate('b')
  main.edit('a', add('late'))
  main.activateSince('a', a)
  expect(shown()).toEqual(['a', 'shape-7', 'late'])
  expect(designs.getDesign().shapes[0]).toBe(kept)
  main.edit('b', add('new'))
  main.edit('b', add('newer'))
  main.activateSince('b', { ...main.state('b'), revision: b.revision + 1 })
  await main.answer()
  expect(shown()).toEqual(['b', 'new', 'newer'])
})

it('reads the design anew when an update went missing', async () => {
  await main.answer()
  main.edit('a', add('lost'), { isLost: true })
  main.edit('a', add('last'))
  expect(shown()).toEqual(['a', 'shape-7'])
  await main.answer()
  expect(shown()).toEqual(['a', 'shape-7', 'lost', 'last'])
})

it('drops the answer for a design that has gone to the back', async () => {
  main.activate('b')
  await main.answer()
  expect(shown()).toEqual(['b'])
})

it('keeps what is selected and hidden for each design, as far as it is still there', async () => {
  const { getSelection, setSelection, getHiddenShapes, setHiddenShapes } = await import('./selection')
  await main.answer()
  main.edit('a', add('gone'))
  setSelection(['gone', 'shape-7'])
  setHiddenShapes(new Set(['gone']))
  main.activate('b')
  expect(getSelection()).toEqual([])
  main.edit('a', ({ shapes }) => ({ shapes: shapes.slice(0, 1) }))
  main.activate('a')
  expect(getSelection()).toEqual(['shape-7'])
  expect(getHiddenShapes().size).toBe(0)
  main.activate('b')
  main.close('a')
  expect(getSelection('a')).toEqual([])
})
