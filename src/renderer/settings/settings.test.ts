import { beforeAll, expect, it, vi } from 'vitest'
import type { AppPreferences } from '../../shared/preferences/preferences'
import { setUserThreadCharts } from '../../shared/threads/charts'
import { loadLaterTexts, t } from '../localisation'
import { withFormat } from '../machine-files/format-groups'
import { getPreferences } from '../preferences/preferences'
import { getAppearance, setTheme } from '../theme/appearance-store'
import { getUiZoom, setUiZoom } from '../theme/ui-zoom'
import { getUnitSystem, setUnitSystem } from '../units/unit-system'
import { getViewToggles, setViewToggle } from '../view/view-toggles'
import { chartStripBackground } from './chart-strip'
import { matchingPages, type SettingsPageId } from './pages'
import { resetToDefaults } from './reset'
import { changePreferences } from './use-preference'

// Hoisted above the imports, so that modules which touch the document while loading already find
// one.
vi.hoisted(() => {
  vi.stubGlobal('document', { documentElement: { setAttribute() {}, style: { setProperty() {} } } })
})
// The promise from setPreferences never settles, so what the tests read back cannot depend on an
// answer from the other side.
vi.mock('../bridge', () => ({
  appBridge: { setPreferences: () => new Promise(() => {}), setUiZoom() {} },
}))

// The search reads these texts, so they have to be loaded before the first test.
beforeAll(loadLaterTexts)

// The blank search finds all eight pages. The apostrophe separates words, so "machine's speed"
// looks for machine, s and speed, and all three must occur on the page.
it.each([
  ['  ', 8],
  ['THREAD chart', 2],
  ['csv brand', 1],
  ["machine's speed", 1],
  ['Real-world pace', 1],
  ['zoom', 2],
  ['corners', 1],
  ['zeppelin', 0],
])('finds pages that hold every word of "%s"', (search, count) => {
  expect(matchingPages(search, t)).toHaveLength(count)
})

/** What somebody types who looks for it. */
const SEARCHES: Readonly<Record<keyof AppPreferences, readonly [search: string, page: SettingsPageId]>> = {
  undoSteps: ['undo steps', 'general'],
  toolTips: ['tool tips', 'general'],
  nudgeMm: ['arrow keys', 'general'],
  startView: ['start view', 'canvas'],
  showEntryExit: ['entry exit', 'canvas'],
  newDesignFrame: ['hoop size', 'newDesigns'],
  newDesignThreadChart: ['new thread chart', 'newDesigns'],
  exportFormats: ['export dst', 'files'],
  machineSpm: ['machine speed', 'general'],
  machineType: ['multi needle', 'general'],
  machineVariance: ['sewing time', 'general'],
  fabricColor: ['fabric', 'canvas'],
  gridSize: ['grid', 'canvas'],
  telemetryEnabled: ['telemetry', 'general'],
  restoreSession: ['reopen last', 'general'],
  language: ['language', 'general'],
}

// Only the first page found is checked, as that is the one the screen opens. Others may match as
// well.
it.each(Object.entries(SEARCHES))('%s is found', (_name, [search, page]) => {
  expect(matchingPages(search, t)[0]).toBe(page)
})

it('shows a chart as bands of its colours, the greys last', () => {
  // The first entry is white and the rest are red, 200 being c8 in hexadecimal. White therefore
  // has to move from the front to the end of the strip.
  const entries = (count: number) =>
    Array.from({ length: count }, (_, i) => ({
      code: `${i}`,
      name: '',
      r: i ? 200 : 255,
      g: i ? 0 : 255,
      b: i ? 0 : 255,
    }))
  setUserThreadCharts([
    { id: 'few', label: 'Few', entries: entries(4) },
    { id: 'many', label: 'Many', entries: entries(1000) },
  ])
  expect(chartStripBackground('few')).toBe(
    'linear-gradient(to right, #c80000 0.00% 25.00%, #c80000 25.00% 50.00%, #c80000 50.00% 75.00%, #ffffff 75.00% 100.00%)',
  )
  // Each band names its colour once, so counting the hash signs counts the bands: 1000 colours are
  // cut to 64.
  expect(chartStripBackground('many').match(/#/g)).toHaveLength(64)
  // An unknown chart has no colours and gets the plain surface instead of a gradient.
  expect(chartStripBackground('gone')).toMatch(/^var/)
})

it('keeps formats in the order in which they are written', () => {
  // Added as dst, qndl, pes, they come back in their fixed order, whatever the order of the
  // clicks.
  expect(withFormat(withFormat(withFormat([], 'dst', true), 'qndl', true), 'pes', true)).toEqual([
    'qndl',
    'pes',
    'dst',
  ])
  expect(withFormat(['pes'], 'pes', false)).toEqual([])
})

it('resets everything but the size and the language of the interface and the word on usage events', () => {
  // Every value is first moved away from what the reset would give, so that both a change and a
  // value left alone can be seen.
  changePreferences({ telemetryEnabled: false, undoSteps: 20, language: 'de' })
  setTheme('ink')
  setUiZoom(1.5)
  setUnitSystem('in')
  setViewToggle('grid', false)
  resetToDefaults()
  // The undo steps go from 20 back to 100, while the language and the refusal of usage events
  // stay.
  expect(getPreferences()).toMatchObject({ telemetryEnabled: false, undoSteps: 100, language: 'de' })
  expect([getAppearance().theme, getUnitSystem(), getUiZoom()]).toEqual(['linen', 'mm', 1.5])
  expect(getViewToggles().grid).toBe(true)
})
