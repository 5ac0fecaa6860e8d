import { beforeEach, expect, it, vi } from 'vitest'
import type { TabActivated } from '../../bridge/tabs'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { updatedDesign } from '../../shared/document/edits/design-update'
import { defaultPuffAttributes } from '../../shared/document/settings/puff-attributes'
import { draw, openTestWindow, titles } from '../window-fixtures'
import { designTabs } from './open-designs'
import { holdTabs } from './tab-holds'
import { openInNewTab } from './tab-operations'

vi.mock('../folders')

let window: ReturnType<typeof openTestWindow>
beforeEach(() => {
  window = openTestWindow()
})

/** Opens a design as a saved file. */
const openSaved = (filePath: string, design: DesignDocument = emptyDocument()) =>
  openInNewTab(
    { filePath },
    {
      fill({ bus }) {
        bus.loadDocument(design)
        bus.markSaved()
      },
    },
  )

it('tells the window what is in front, and then what changes in it', async () => {
  let copy: DesignDocument | null = null
  let activated: TabActivated | undefined
  let revision = 0
  window.page.onTabActivated((told) => {
    activated = told
    copy = updatedDesign(null, told.state.update)
    revision = told.state.revision
  })
  window.page.onStateUpdate((state) => {
    expect(state.revision).toBe(++revision)
    copy = updatedDesign(copy, state.update)
  })
  const rose = openSaved('/designs/rose.qndl', {
    ...emptyDocument(),
    sourceImage: 'data:image/png;base64,AA==',
  })
  expect(activated).toMatchObject({ activeId: rose.id, tabs: [{ title: 'rose.qndl', dirty: false }] })
  expect(copy).toEqual(rose.bus.getState())
  for (const id of ['shape-1', 'shape-2']) draw(rose, { id })
  await window.page.undo(null)
  expect(copy).toEqual(rose.bus.getState())
  expect(copy).toMatchObject({ shapes: [{ id: 'shape-1' }] })
  expect(await window.page.getState(null)).toMatchObject({ tabId: rose.id, revision })
})

it('refuses commands for a design that was closed, and touches no other', async () => {
  const command = { type: 'SetDocumentName', payload: { name: 'Rose' } } as const
  expect(await window.page.dispatch(command, 'tab-0')).toEqual({
    ok: false,
    error: 'That design has been closed.',
  })
  await expect(window.page.getState('tab-0')).rejects.toThrow('That design has been closed.')
  expect(titles()).toEqual(['Untitled'])
})

it('takes back what was done to the design that is named, whichever is in front', async () => {
  const [rose, oak] = ['/designs/rose.qndl', '/designs/oak.qndl'].map((file) => openSaved(file))
  const counts = () => [rose, oak].map(({ bus }) => bus.getState().shapes.length)
  draw(rose)
  draw(oak)
  await window.page.undo(rose.id)
  expect(counts()).toEqual([0, 1])
  await window.page.redo(rose.id)
  await window.page.undo('tab-0')
  expect(counts()).toEqual([1, 1])
})

it('opens in place of an untouched design, but leaves alone what somebody began', () => {
  openSaved('/designs/rose.qndl')
  expect(titles()).toEqual(['rose.qndl'])
  openInNewTab('newDesign')
  draw(designTabs.active)
  openSaved('/designs/oak.qndl')
  expect(titles()).toEqual(['rose.qndl', 'Untitled', 'oak.qndl'])
})

it('duplicates next to the design; the copy of a saved one has nothing to lose', async () => {
  const rose = openSaved('/designs/rose.qndl')
  openSaved('/designs/oak.qndl')
  await window.page.duplicateTab(rose.id)
  expect(titles()).toEqual(['rose.qndl', 'Copy of rose.qndl', 'oak.qndl'])
  expect(designTabs.active).toMatchObject({ filePath: null, saveStem: 'Copy of rose' })
  expect(designTabs.active.bus.isDirty()).toBe(false)

  await window.page.renameTab(rose.id, '  My \n rose ')
  await window.page.duplicateTab(rose.id)
  expect(titles().slice(0, 2)).toEqual(['My rose', 'Copy of My rose'])
  expect(designTabs.active.bus.isDirty()).toBe(true)

  await window.page.newTab()
  await window.page.duplicateTab(designTabs.activeId)
  expect(designTabs.active.bus.isDirty()).toBe(false)
})

it('names a design as one undo step, and without a name calls it by its file again', async () => {
  const rose = openSaved('/designs/rose.qndl')
  const told = vi.fn()
  window.page.onTabsChanged(({ tabs: [tab] }) => told(tab.title, tab.dirty))
  await window.page.renameTab(rose.id, 'My rose')
  await window.page.renameTab(rose.id, ' ')
  await window.page.undo(null)
  await window.page.undo(null)
  expect(told.mock.calls).toEqual([
    ['My rose', true],
    ['rose.qndl', false],
    ['My rose', true],
    ['rose.qndl', false],
  ])
})

it('merges designs as one undo step: objects lie as far from the centre as they did, and before foam', async () => {
  const source = openSaved('/designs/rose.qndl')
  draw(source)
  const satin = { ...sampleShape().sewAttributes, sewType: 'satin' } as const
  const raised = sampleShape({ id: 'raised', sewAttributes: satin, puffAttributes: defaultPuffAttributes() })
  const hoopSize = { width: 200, height: 100 }
  const front = openSaved('/designs/oak.qndl', { ...emptyDocument(), hoopSize, shapes: [raised] })
  const added = vi.fn()
  window.page.onShapesAdded(added)
  expect(await window.page.mergeDesigns([source.id, front.id], 'active')).toEqual({ ok: true })
  const [shape] = front.bus.getState().shapes
  expect(shape.points[0]).toEqual({ x: 500, y: 0 })
  expect(added.mock.calls).toEqual([[[shape.id], front.id]])
  front.bus.undo()
  expect(front.bus.isDirty()).toBe(false)

  expect(await window.page.mergeDesigns([source.id], 'newTab')).toEqual({ ok: true })
  expect(titles()).toEqual(['rose.qndl', 'oak.qndl', 'Merged design'])
  expect([front, designTabs.active].map(({ bus }) => bus.getState().shapes.length)).toEqual([1, 2])
})

it('says why designs were not merged', async () => {
  const empty = openSaved('/designs/empty.qndl')
  const front = openSaved('/designs/oak.qndl')
  expect(await window.page.mergeDesigns([front.id, 'gone'], 'active')).toEqual({
    ok: false,
    error: 'Choose at least one other open design to merge.',
  })
  expect(await window.page.mergeDesigns([empty.id], 'newTab')).toEqual({
    ok: false,
    error: 'Nothing to merge.',
  })
  expect(window.shown.map(({ message }) => message)).toEqual(['“empty.qndl” has no objects to merge.'])
  expect(titles()).toEqual(['empty.qndl', 'oak.qndl'])
})

it('leaves the tabs as they are while a screen or a job works on a design', async () => {
  const { page, shown } = window
  const rose = openSaved('/designs/rose.qndl')
  openSaved('/designs/oak.qndl')
  page.setTabsHold('the import screen')
  const release = holdTabs('Auto-Tune')
  expect(await page.activateTab(rose.id)).toBe(false)
  release()
  await vi.waitFor(() => expect(shown).toHaveLength(1))
  // All of these are refused at once, and told of in one box.
  const refused = [
    page.closeTab(rose.id),
    page.duplicateTab(rose.id),
    page.renameTab(rose.id, 'Rose'),
    page.newTab(),
  ]
  expect(await Promise.all(refused)).toEqual([false, false, false, undefined])
  await vi.waitFor(() => expect(shown).toHaveLength(2))
  expect(shown.map(({ message }) => message)).toEqual([
    'Finish with Auto-Tune first.',
    'Finish with the import screen first.',
  ])
  expect([titles(), designTabs.active.title]).toEqual([['rose.qndl', 'oak.qndl'], 'oak.qndl'])
  page.setTabsHold(null)
  expect(await page.activateTab(rose.id)).toBe(true)
})

it('closes what was settled, and stops where the user keeps a design', async () => {
  const { page, keep } = window
  for (const name of ['rose', 'oak', 'elm']) draw(openSaved(`/designs/${name}.qndl`))
  openSaved('/designs/fern.qndl')
  keep.mockImplementation((title) => (title === 'rose.qndl' ? 'discard' : 'cancel'))
  expect(await page.closeAllTabs()).toBe(false)
  expect(titles()).toEqual(['oak.qndl', 'elm.qndl', 'fern.qndl'])
  expect(designTabs.active.title).toBe('oak.qndl')

  keep.mockReturnValue('discard')
  expect(await page.closeOtherTabs(designTabs.all()[2].id)).toBe(true)
  expect(titles()).toEqual(['fern.qndl'])
  expect(await page.closeAllTabs()).toBe(true)
  expect(await page.getTabs()).toMatchObject({ tabs: [{ title: 'Untitled', dirty: false }] })
})
