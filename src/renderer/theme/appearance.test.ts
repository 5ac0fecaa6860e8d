/*
 * Checks how a stored appearance is read and how the store applies, saves and announces a change.
 * The table feeds texts to parseAppearance and compares each result with the defaults plus the
 * expected differences. The later tests stub the page and the storage first and import the store
 * afterwards, so that it starts from what the stubs hold.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { DEFAULT_APPEARANCE, parseAppearance } from './appearance'

it.each([
  ['no text', null, {}],
  ['text that is not JSON', 'midnight', {}],
  ['a value that is no record', 'null', {}],
  [
    'a stale last dark theme',
    '{"theme":"midnight","lastDark":"slate"}',
    { theme: 'midnight', lastDark: 'midnight' },
  ],
  [
    'a dark theme remembered as the light one',
    '{"lastLight":"graphite","accent":"rose"}',
    { accent: 'rose' },
  ],
  ['ids that name nothing', '{"theme":"toString","accent":7,"lastDark":"linen"}', {}],
])('reads %s', (_, text, expected) => {
  expect(parseAppearance(text)).toEqual({ ...DEFAULT_APPEARANCE, ...expected })
})

let attributes: Record<string, string>
let stored: Record<string, string>

beforeEach(() => {
  // The next import then builds a fresh store instead of reusing the one that an earlier test has
  // changed.
  vi.resetModules()
  attributes = {}
  stored = { 'quendle.appearance': '{"theme":"sage","lastDark":"ink"}' }
  const documentElement = {
    setAttribute: (name: string, value: string) => Object.assign(attributes, { [name]: value }),
  }
  vi.stubGlobal('document', { documentElement })
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored[key] ?? null,
    setItem: (key: string, text: string) => Object.assign(stored, { [key]: text }),
  })
  // Vitest runs a function returned from beforeEach as the cleanup after the test.
  return () => vi.unstubAllGlobals()
})

it('swaps between the favourite themes of both bases, and tells of real changes only', async () => {
  const { getAppearance, onAppearanceChanged, setAccent, setTheme, toggleThemeBase } = await import(
    './appearance-store'
  )
  const seen = vi.fn()
  onAppearanceChanged((appearance) => seen(appearance.theme, attributes['data-ui-theme']))
  // Neither call changes anything: sage is stored and sapphire is the default accent. The first
  // toggle goes to the stored ink, the second back to sage, so two calls are expected.
  setTheme('sage')
  setAccent('sapphire')
  toggleThemeBase()
  toggleThemeBase()
  expect(seen.mock.calls).toEqual([
    ['ink', 'ink'],
    ['sage', 'sage'],
  ])
  expect(attributes).toEqual({ 'data-theme': 'light', 'data-ui-theme': 'sage', 'data-accent': 'sapphire' })
  expect(parseAppearance(stored['quendle.appearance'])).toEqual(getAppearance())
})

it('takes effect even when nothing can be stored', async () => {
  // Reading or writing through an undefined localStorage throws, so the store has to start from
  // the defaults and still switch.
  vi.stubGlobal('localStorage', undefined)
  const { getAppearance, setTheme } = await import('./appearance-store')
  expect(getAppearance()).toEqual(DEFAULT_APPEARANCE)
  setTheme('velvet')
  expect(getAppearance().theme).toBe('velvet')
  expect(attributes['data-theme']).toBe('dark')
})
