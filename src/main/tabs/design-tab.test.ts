import { beforeEach, expect, it, vi } from 'vitest'
import { draw, openTestWindow } from '../window-fixtures'
import { designTabs } from './open-designs'
import { noteExportName, renameTab } from './tab-operations'

vi.mock('../folders')

let window: ReturnType<typeof openTestWindow>
beforeEach(() => {
  window = openTestWindow()
})

const names = () => [designTabs.active.title, designTabs.active.exportStem]

it('calls a design by the file that it was made from, then by its export, until it has a name', () => {
  const tab = designTabs.active
  tab.beginWith('/photos/Bella.old.jpg')
  expect(tab.title).toBe('Untitled')
  draw(tab)
  expect(names()).toEqual(['Bella.old', 'Bella.old'])
  tab.beginWith('/photos/grass.jpg')
  expect(names()).toEqual(['Bella.old', 'Bella.old'])
  noteExportName(tab, 'Bella 10 cm')
  expect(names()).toEqual(['Bella 10 cm', 'Bella 10 cm'])
  renameTab(tab.id, 'Our dog')
  expect(names()).toEqual(['Our dog', 'Our dog'])
  noteExportName(tab, 'dog')
  expect(names()).toEqual(['Our dog', 'Our dog'])
})

it('forgets the name of a picture that the user thought better of', async () => {
  designTabs.active.beginWith('/photos/Bella.jpg')
  window.page.setTabsHold(null)
  await window.page.getTabs()
  draw(designTabs.active)
  expect(names()).toEqual(['Untitled', 'design'])
})

it('tells the window what files of the design are called from now on', async () => {
  const told: string[] = []
  window.page.onTabsChanged(({ tabs: [{ exportStem }] }) => told.push(exportStem))
  const tab = designTabs.active
  noteExportName(tab, 'dog')
  renameTab(tab.id, 'Our dog')
  await window.page.getTabs()
  expect(told).toEqual(['dog', 'Our dog'])
})
