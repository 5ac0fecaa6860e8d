import { beforeAll, expect, it, vi } from 'vitest'
import { loadLaterTexts, t } from '../../localisation'
import { SHORTCUT_GROUPS } from '../../settings/shortcuts'
import { MOD } from '../../ui'
import { COMMAND_KEYS } from './editor-keys'

vi.mock('../../bridge', () => import('../../tool-kit/fake-bridge'))
beforeAll(loadLaterTexts)

const NAMES: Readonly<Record<string, string>> = { PAGEUP: 'PgUp', PAGEDOWN: 'PgDn' }

it('has no key for a command that the settings keep to themselves', () => {
  const listed = SHORTCUT_GROUPS.flatMap(({ shortcuts }) =>
    shortcuts.map(({ keys, keyText }) => keys ?? t(`settings.shortcuts.keys.${keyText}`, { mod: MOD })),
  ).flatMap((keys) => keys.split(/ or | \/ /))
  const own = Object.entries(COMMAND_KEYS).flatMap(([key, { withShift }]) => {
    const name = NAMES[key] ?? key
    return withShift ? [`${MOD}+${name}`, `${MOD}+Shift+${name}`] : `${MOD}+${name}`
  })
  expect(own.filter((keys) => !listed.includes(keys))).toEqual([])
})
