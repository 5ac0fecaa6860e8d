import { beforeEach, expect, it, vi } from 'vitest'
import type { MenuEntry } from '../../desktop/menu'
import { doNew } from '../files/new-design'
import { designTabs } from '../tabs/open-designs'
import { holdTabs } from '../tabs/tab-holds'
import { renameTab } from '../tabs/tab-operations'
import { openTestWindow } from '../window-fixtures'
import { buildMenu } from './application-menu'

vi.mock('../folders')

let window: ReturnType<typeof openTestWindow>
const setMenu = vi.fn((_entries: MenuEntry[]) => {})
beforeEach(() => {
  window = openTestWindow()
  Object.assign(window.desktop, { setMenu })
})

const radios = (menu: string) => {
  buildMenu()
  const { submenu = [] } = setMenu.mock.lastCall![0].find(({ label }) => label === menu)!
  return submenu.filter(({ type }) => type === 'radio')
}
const marked = (menu: string) =>
  radios(menu)
    .filter(({ checked }) => checked)
    .map(({ label }) => label)

it('lists the open designs, the first nine with a number to press', async () => {
  for (let count = 1; count < 10; count++) await doNew()
  renameTab(designTabs.all()[1].id, 'Fish & Chips')
  const labels = radios('&Window').map(({ label }) => label)
  expect([labels[1], labels[8], labels[9]]).toEqual(['&2 Fish && Chips', '&9 Untitled 9', 'Untitled 10'])
  expect(marked('&Window')).toEqual(['Untitled 10'])
})

it('brings a chosen design to the front, unless something holds the designs', async () => {
  await doNew()
  const release = holdTabs('Auto-Tune')
  radios('&Window')[0].click?.()
  expect(marked('&Window')).toEqual(['&2 Untitled 2'])
  await vi.waitFor(() => expect(window.shown).toMatchObject([{ message: 'Finish with Auto-Tune first.' }]))
  release()
  radios('&Window')[0].click?.()
  expect(marked('&Window')).toEqual(['&1 Untitled'])
})

it('asks the window for another look, and marks it once the window shows it', async () => {
  const asked = vi.fn()
  window.page.onMenuCommand(asked)
  const [solid, stitch] = radios('&View')
  solid.click?.()
  stitch.click?.()
  expect(asked.mock.calls).toEqual([['view:stitch']])
  expect(marked('&View')).toEqual(['Solid'])
  window.page.sendMenuViewState({ viewMode: 'stitch' })
  expect(marked('&View')).toEqual(['Stitch'])
})
