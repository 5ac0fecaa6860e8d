import path from 'node:path'
import { expect, it } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { CommandBus } from '../document/command-bus'
import { DesignTabs } from './design-tabs'

const openTabs = (count: number) => {
  const tabs = new DesignTabs(() => new CommandBus())
  while (tabs.count < count) tabs.create()
  return tabs
}
const order = (tabs: DesignTabs) =>
  tabs
    .all()
    .map(({ id }) => id.replace('tab-', ''))
    .join('')

it('gives a new design the lowest free number, as if a tab that goes were gone', () => {
  const tabs = openTabs(3)
  expect(tabs.all().map(({ title }) => title)).toEqual(['Untitled', 'Untitled 2', 'Untitled 3'])
  tabs.remove('tab-2')
  expect(tabs.newDesignInit().label).toBe('Untitled 2')
  expect(tabs.newDesignInit(tabs.get('tab-1')).label).toBe('Untitled')
})

it.each([
  ['in the middle', 'tab-2', 'tab-3'],
  ['at the end', 'tab-4', 'tab-3'],
])('when the front tab %s goes, its neighbour comes to the front', (_, front, next) => {
  const tabs = openTabs(4)
  tabs.setActive(front)
  expect(tabs.remove(front)).toMatchObject({ next: { id: next }, created: false })
  tabs.remove('tab-1')
  expect(tabs.activeId).toBe(next)
})

it('is never without a tab', () => {
  const tabs = openTabs(1)
  expect(tabs.remove('tab-1')).toMatchObject({ next: { id: 'tab-2', title: 'Untitled' }, created: true })
  expect(tabs.active.id).toBe('tab-2')
  expect(() => tabs.setActive('tab-1')).toThrow('No design tab tab-1')
})

it.each([
  [-5, '2134', true],
  [99, '1342', true],
  [1.6, '1324', true],
  [1, '1234', false],
])('a tab dragged to %d: %s', (to, expected, hasMoved) => {
  const tabs = openTabs(4)
  expect(tabs.move('tab-2', to)).toBe(hasMoved)
  expect(order(tabs)).toBe(expected)
  expect(tabs.move('gone', 0)).toBe(false)
})

it('steps round both ends, and puts new tabs next to others', () => {
  const tabs = openTabs(3)
  expect([tabs.neighbour('tab-3', 1).id, tabs.neighbour('tab-1', -1).id]).toEqual(['tab-1', 'tab-3'])
  tabs.create({}, 'tab-1')
  tabs.replace('tab-2', {})
  expect(order(tabs)).toBe('1453')
  expect(() =>
    tabs.create({}, undefined, () => {
      throw new Error('Broken')
    }),
  ).toThrow('Broken')
  expect(order(tabs)).toBe('1453')
})

it('calls a design by its name, else by its file, else by its label', async () => {
  const tabs = openTabs(1)
  const tab = tabs.create({ label: 'Copy of rose' })
  expect(tab.title).toBe('Copy of rose')
  tab.filePath = path.resolve('designs', 'rose.qndl')
  expect(tab.title).toBe('rose.qndl')
  tab.bus.dispatch({ type: 'SetDocumentName', payload: { name: 'My rose' } })
  expect(tab.title).toBe('My rose')
  expect(await tabs.findByPath(path.join('designs', '.', 'rose.qndl'))).toBe(tab)
})

it('counts only what nobody touched as untouched', () => {
  const tabs = openTabs(1)
  tabs.newDocument = () => ({ ...emptyDocument(), hoopSize: { width: 200, height: 200 } })
  const tab = tabs.create()
  expect([tab.isPristine(), tab.bus.getState().hoopSize.width]).toEqual([true, 200])
  tab.bus.dispatch({ type: 'SetDocumentName', payload: { name: 'Rose' } })
  tab.bus.undo()
  expect([tab.isPristine(), tab.bus.isDirty()]).toEqual([false, false])
  expect(tabs.create({ recoveredFrom: '/rose.qndl' }).isPristine()).toBe(false)
  const viewer = tabs.create()
  viewer.viewedFile = { filePath: '/rose.pes', view: {} as never, openedOn: [], isLeftOut: false }
  expect(viewer.isPristine()).toBe(false)
})
