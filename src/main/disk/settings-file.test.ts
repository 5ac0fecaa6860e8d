import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { beforeEach, expect, it, vi } from 'vitest'
import type { Unwritten } from '../../bridge/files'
import { folders } from '../folders'
import { loadAppPreferences } from '../preferences/app-preferences'
import { openTestWindow } from '../window-fixtures'
import { settingsFile, untoldDamage } from './settings-file'

vi.mock('../folders')

const file = path.join(folders.userData, 'preferences.json')

beforeEach(() => {
  rmSync(folders.userData, { recursive: true, force: true })
  mkdirSync(folders.userData, { recursive: true })
})

it('keeps a damaged file beside the new one', async () => {
  const { page } = openTestWindow()
  const damaged = '{"uiZoom": 1.5, "language'
  writeFileSync(file, damaged)
  await loadAppPreferences(folders.userData)
  await page.setPreferences({ toolTips: false })
  expect(JSON.parse(readFileSync(file, 'utf8'))).toMatchObject({ toolTips: false })
  const aside = readdirSync(folders.userData).find((name) => name.startsWith('preferences.damaged-'))
  expect(readFileSync(path.join(folders.userData, aside!), 'utf8')).toBe(damaged)
  expect([untoldDamage(), untoldDamage()]).toEqual([[aside], []])
})

it('tells of settings that can’t be written, and tries again until they are', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  const { page } = openTestWindow()
  const told: (Unwritten | null)[] = []
  page.onUnwritten((unwritten) => told.push(unwritten))
  mkdirSync(path.join(file, 'in the way'), { recursive: true })
  await page.setPreferences({ toolTips: false })
  await page.setPreferences({ toolTips: true })
  expect(told.at(-1)).toEqual({ what: 'settings', reason: 'There is a folder with that name.' })

  rmSync(file, { recursive: true })
  vi.advanceTimersByTime(10_000)
  await vi.waitFor(() => expect(told.at(-1)).toBeNull())
  expect(JSON.parse(readFileSync(file, 'utf8'))).toMatchObject({ toolTips: true })
  vi.useRealTimers()
})

it('comes back as it was saved, and as defaults from no file or a broken one', async () => {
  const folder = folders.userData
  const sizes = settingsFile('sizes.json', (stored) => (Array.isArray(stored) ? stored : [100]))
  expect(await sizes.load(folder)).toEqual([100])
  await sizes.save(path.join(folder, 'first start'), [80, 120])
  expect(await sizes.load(path.join(folder, 'first start'))).toEqual([80, 120])
  writeFileSync(path.join(folder, 'sizes.json'), '[80,')
  expect(await sizes.load(folder)).toEqual([100])
})
