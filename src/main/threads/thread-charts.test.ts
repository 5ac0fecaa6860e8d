import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { beforeEach, expect, it, vi } from 'vitest'
import type { ThreadChart } from '../../shared/threads/chart'
import { isThreadChartId, setUserThreadCharts, userThreadCharts } from '../../shared/threads/charts'
import { folders } from '../folders'
import { openTestWindow } from '../window-fixtures'
import { uniqueChartName } from './add-chart'
import { MAX_CHART_NAME } from './thread-collector'
import { loadUserThreadCharts } from './user-charts'

vi.mock('../folders')
vi.mock('../menu/application-menu')

const FILE = path.join(folders.userData, 'thread-charts.json')
const PALETTE =
  'GIMP Palette\nName: Isacord Polyester\n255 0 0 Poppy 1902\n0 0 255 Blue 3600\n0 9 0 Leaf \u200b\n'

let window: ReturnType<typeof openTestWindow>
const told: (readonly ThreadChart[])[] = []
beforeEach(() => {
  rmSync(folders.home, { recursive: true, force: true })
  mkdirSync(folders.userData, { recursive: true })
  setUserThreadCharts([])
  window = openTestWindow()
  told.length = 0
  window.page.onThreadChartsChanged((charts) => told.push(charts))
})

const ids = (charts = userThreadCharts()) => charts.map(({ id }) => id)

function choose(text: string, name = 'threads.gpl') {
  const file = path.join(folders.home, name)
  writeFileSync(file, text)
  window.desktop.chooseFile.mockResolvedValueOnce(file)
  return window.page.importThreadChart()
}

it('installs charts one after another, under names of their own, and finds them at the next start', async () => {
  const answers = await Promise.all([choose(PALETTE), choose(PALETTE), choose(PALETTE, 'again.gpl')])
  // Whichever file was read first has the name that was free.
  const reconnected = answers.filter((answer) => 'reconnected' in answer)
  expect(reconnected).toMatchObject([
    { ok: true, chart: { id: 'isacord', label: 'Isacord Polyester', count: 3 }, reconnected: true },
  ])
  expect(ids()).toEqual(['isacord', 'Isacord Polyester (2)', 'Isacord Polyester (3)'])
  expect(ids(told.at(-1))).toEqual(ids())

  expect(await window.page.removeThreadChart('isacord')).toEqual({ ok: true })
  expect(await window.page.removeThreadChart('isacord')).toMatchObject({ ok: false })
  const kept = userThreadCharts()
  setUserThreadCharts([])
  await loadUserThreadCharts(folders.userData)
  expect(userThreadCharts()).toEqual(kept)
})

it('says why a file that is there can not be read', async () => {
  window.desktop.chooseFile.mockResolvedValueOnce(folders.home)
  const answer = await window.page.importThreadChart()
  expect(answer).toMatchObject({
    ok: false,
    error: expect.stringContaining('There is a folder with that name.'),
  })
})

it('reads the template that it writes', async () => {
  const file = path.join(folders.home, 'mine.csv')
  window.desktop.chooseSavePath.mockResolvedValueOnce(file)
  expect(await window.page.saveThreadChartTemplate()).toEqual({ ok: true, file: 'mine.csv' })
  expect(await choose(readFileSync(file, 'utf8'), 'mine.csv')).toMatchObject({
    chart: { id: 'mine', count: 3 },
    unreadable: 0,
  })
  expect(userThreadCharts()[0].entries[1]).toEqual({ code: '1902', name: 'Poppy red', r: 196, g: 30, b: 42 })
})

const thread = { code: '1', name: 'Red', r: 255, g: 0, b: 0 }
it.each([
  ['no JSON', '{"charts": [', []],
  ['no list', '[]', []],
  [
    'a chart with nothing in it',
    {
      charts: [
        { id: 'Mine', entries: [thread] },
        { id: 'b', entries: [] },
      ],
    },
    ['Mine'],
  ],
  ['a colour that is none', { charts: [{ id: 'Mine', entries: [thread, { ...thread, r: 256 }] }] }, ['Mine']],
  ['a built-in chart', { charts: [{ id: 'janomeJef', entries: [thread] }] }, []],
])('keeps a damaged file with %s aside, so that no import writes over it', async (_, content, readable) => {
  const text = typeof content === 'string' ? content : JSON.stringify(content)
  writeFileSync(FILE, text)
  await loadUserThreadCharts(folders.userData)
  expect(ids()).toEqual(readable)
  expect(await choose(PALETTE)).toMatchObject({ ok: true })
  const aside = readdirSync(folders.userData).filter((name) => name.includes('damaged'))
  expect(aside.map((name) => readFileSync(path.join(folders.userData, name), 'utf8'))).toEqual([text])
  await loadUserThreadCharts(folders.userData)
  expect(ids()).toEqual([...readable, 'isacord'])
  expect(window.shown).toMatchObject([
    { title: 'Thread Charts Are Damaged', detail: expect.stringContaining(aside[0]) },
  ])
})

it('never writes over charts that could not be read at the start', async () => {
  mkdirSync(FILE)
  await loadUserThreadCharts(folders.userData)
  expect(await choose(PALETTE)).toMatchObject({
    error: expect.stringContaining('The chart could not be saved'),
  })
  rmSync(FILE, { recursive: true })
  writeFileSync(FILE, JSON.stringify({ charts: [{ id: 'Mine', entries: [thread] }] }))
  expect(await choose(PALETTE)).toMatchObject({ ok: true })
  expect(ids()).toEqual(['Mine', 'isacord'])
})

it('changes nothing when the charts cannot be stored or the file holds none', async () => {
  expect(await window.page.importThreadChart()).toEqual({ ok: false, canceled: true })
  expect(await choose('nothing here')).toMatchObject({ ok: false, file: 'threads.gpl' })
  rmSync(folders.userData, { recursive: true })
  writeFileSync(folders.userData, 'in the way')
  expect(await choose(PALETTE)).toMatchObject({
    error: expect.stringContaining('The chart could not be saved'),
  })
  expect(isThreadChartId('isacord')).toBe(false)
  expect(told).toEqual([])
  rmSync(folders.userData)
  expect(await choose(PALETTE)).toMatchObject({ ok: true })
})

it('keeps numbered names as short as the others', () => {
  const long = 'x'.repeat(MAX_CHART_NAME)
  expect(uniqueChartName(long, (name) => name === long)).toBe(`${'x'.repeat(MAX_CHART_NAME - 4)} (2)`)
  expect(uniqueChartName(' ', () => false)).toBe('Imported chart')
  expect(uniqueChartName(long, () => true).length).toBeLessThanOrEqual(MAX_CHART_NAME)
})
