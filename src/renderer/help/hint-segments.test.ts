import { expect, it } from 'vitest'
import { hintSegments } from './hint-segments'

it.each([
  ['Ctrl+Shift+G ungroups', '[Ctrl]+[Shift]+[G] ungroups'],
  ['Ctrl+click an edge', '[Ctrl]+click an edge'],
  ['Strg+Klick wählt aus', '[Strg]+Klick wählt aus'],
  ['Mayús+clic añade; Intro termina', '[Mayús]+clic añade; [Intro] termina'],
  ['Shift+clique acrescenta', '[Shift]+clique acrescenta'],
  ['Maj+clic en ajoute ; Entrée termine', '[Maj]+clic en ajoute ; [Entrée] termine'],
  ['Ctrl+PgUp/PgDn sews earlier', '[Ctrl]+[PgUp/PgDn] sews earlier'],
  ['Ctrl+Z/Y', '[Ctrl]+[Z/Y]'],
  ['Press Shift+Enter', 'Press [Shift]+[Enter]'],
  ['Ctrl+Click', '[Ctrl]+Click'],
  ['⌘G groups; ⌘Shift+G ungroups', '[⌘]+[G] groups; [⌘]+[Shift]+[G] ungroups'],
  ['⌘click an edge', '[⌘]+click an edge'],
  ['Z/X and Deleted name no key', 'Z/X and Deleted name no key'],
])('%s', (text, marked) => {
  const shown = hintSegments(text).map(({ text: part, isKey }) => (isKey ? `[${part}]` : part))
  expect(shown.join('')).toBe(marked)
})
