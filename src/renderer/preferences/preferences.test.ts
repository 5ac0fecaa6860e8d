/*
 * Plays the main process by hand: push sends a change, and answers holds the resolvers of open
 * calls in the order they were made, so each test decides what arrives first.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { type AppPreferences, DEFAULT_PREFERENCES } from '../../shared/preferences/preferences'

let push: (preferences: AppPreferences) => void
const answers: ((preferences: AppPreferences) => void)[] = []
const ask = () => new Promise((resolve) => answers.push(resolve))
const root = { lang: '' }

vi.stubGlobal('document', { documentElement: root })
vi.mock('../bridge', () => ({
  appBridge: {
    getPreferences: ask,
    setPreferences: ask,
    onPreferencesChanged: (listener: typeof push) => {
      push = listener
      return () => {}
    },
  },
}))

let mirror: typeof import('./preferences')
// The module keeps its store at the top level, so each test imports a fresh copy that starts from
// the defaults.
beforeEach(async () => {
  vi.resetModules()
  answers.length = 0
  mirror = await import('./preferences')
})

it('takes what the main process told, in the order in which it told it', async () => {
  mirror.followPreferences()
  push({ ...DEFAULT_PREFERENCES, nudgeMm: 2, language: 'de' })
  // This answer comes after a pushed change and must lose to it: 2 mm times 10 stays 20.
  answers[0]({ ...DEFAULT_PREFERENCES, nudgeMm: 1 })
  await Promise.resolve()
  expect(mirror.nudgeStepUnits(false)).toBe(20)
  expect(root.lang).toBe('de')
})

it('shows a change at once, and then what became of it', async () => {
  const change = mirror.setPreferences({ nudgeMm: 0.5, machineSpm: 9000 })
  expect(mirror.nudgeStepUnits(true)).toBe(50)
  answers[0]({ ...DEFAULT_PREFERENCES, nudgeMm: 0.5, machineSpm: 1500 })
  expect(await change).toMatchObject({ nudgeMm: 0.5, machineSpm: 1500 })
})
