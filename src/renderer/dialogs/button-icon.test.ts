/*
 * Checks that a button's icon follows its meaning in the window's language, not its spelling.
 */
import { afterAll, expect, it } from 'vitest'
import { lookup } from '../localisation/window-texts'
import { buttonIcon } from './button-icon'

// The language is shared state, so it is put back.
afterAll(() => lookup.changeLanguage('en'))

it.each([
  ['en', "Don't Save", 'bin'],
  ['en', 'Not now', 'turnBack'],
  ['es', 'No guardar', 'bin'],
  ['es', 'Cancelar', 'turnBack'],
  ['de', 'Speichern', 'disk'],
])('%s: "%s" has the icon "%s"', async (language, label, icon) => {
  await lookup.changeLanguage(language)
  expect(buttonIcon(label)).toBe(icon)
})
