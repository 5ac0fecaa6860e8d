/*
 * Tests preferences through a test window, from a change in the page to the designs, the stored
 * file and the news sent back. The preferences live in a module and on the disk, so what one test
 * sets is still there for the next.
 */
import { readFileSync, rmSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { beforeEach, expect, it, vi } from 'vitest'
import type { AppPreferences } from '../../shared/preferences/preferences'
import { folders } from '../folders'
import { designTabs } from '../tabs/open-designs'
import { draw, openTestWindow } from '../window-fixtures'
import { loadAppPreferences } from './app-preferences'

vi.mock('../folders')
vi.mock('../menu/application-menu')

let window: ReturnType<typeof openTestWindow>
const told: AppPreferences[] = []
beforeEach(() => {
  window = openTestWindow()
  // Emptied in place, as the listeners push to this same array.
  told.length = 0
  window.page.onPreferencesChanged((preferences) => told.push(preferences))
})

it('applies a change to open and new designs, tells the window and remembers it', async () => {
  const { page } = window
  await page.setPreferences({ undoSteps: 10 })
  await page.newTab()
  for (const tab of designTabs.all()) {
    // Two more steps than the limit, so the oldest must be dropped. The tab opened before the
    // change is held to it as well.
    for (let i = 0; i < 12; i++) draw(tab, { id: `shape-${i}` })
    let steps = 0
    while (tab.bus.undo()) steps++
    expect(steps).toBe(10)
  }
  // Neither change waits for the other. Each patch is applied to the newest record before its
  // first `await`, so the last answer holds both.
  const answers = await Promise.all([
    page.setPreferences({ machineSpm: 9000 }),
    page.setPreferences({ nudgeMm: 2, language: 'pseudo' }),
  ])
  // 9000 is out of range and comes back as 1500.
  expect(answers.at(-1)).toMatchObject({ undoSteps: 10, machineSpm: 1500, nudgeMm: 2, language: 'pseudo' })
  expect(told.at(-1)).toEqual(answers.at(-1))
  expect(await page.getPreferences()).toEqual(answers.at(-1))
  expect(await loadAppPreferences(folders.userData)).toEqual(answers.at(-1))
  // Back to English, or the later tests would start in another language.
  await page.setPreferences({ language: 'en' })
})

it('calls new designs untitled in the language of the window', async () => {
  const { page } = window
  await page.newTab()
  const titles = async () => (await page.getTabs()).tabs.map(({ title }) => title)
  await page.setPreferences({ language: 'de' })
  expect(await titles()).toEqual(['Unbenannt', 'Unbenannt 2'])
  await page.setPreferences({ language: 'en' })
  expect(await titles()).toEqual(['Untitled', 'Untitled 2'])
})

it('speaks a language of the system until the user has set anything', async () => {
  const load = () => loadAppPreferences(folders.userData, async () => ['it', 'pt-BR', 'de'])
  // The languages of the system count only while nothing is stored.
  rmSync(path.join(folders.userData, 'preferences.json'), { force: true })
  // `it` has no catalogue and is passed over; `pt-BR` is cut to `pt`, which has one and comes
  // before `de`.
  expect(await load()).toMatchObject({ language: 'pt' })
  await window.page.setPreferences({ language: 'en' })
  expect(await load()).toMatchObject({ language: 'en' })
})

it('keeps a change for this run when it cannot be stored, and starts with defaults for a broken file', async () => {
  const file = path.join(folders.userData, 'preferences.json')
  // JSON that breaks off in the middle: even its readable `nudgeMm` of 2 is not taken over.
  writeFileSync(file, '{"nudgeMm": 2, "undoS')
  expect(await loadAppPreferences(folders.userData)).toMatchObject({ nudgeMm: 0.1, undoSteps: 100 })
  rmSync(folders.userData, { recursive: true })
  // A file where the folder should be makes storing fail. The change must still hold and be told
  // to the window.
  writeFileSync(folders.userData, 'in the way')
  expect(await window.page.setPreferences({ nudgeMm: 1 })).toMatchObject({ nudgeMm: 1 })
  expect(told.at(-1)).toMatchObject({ nudgeMm: 1 })
  expect(readFileSync(folders.userData, 'utf8')).toBe('in the way')
})
