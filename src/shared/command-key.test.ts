import { expect, it } from 'vitest'
import { commandKey } from './command-key'

// As Chromium reports the keys with Ctrl held. The number is the key's, as the browser knows it.
it.each([
  ['German Z, in the place of Y', 'z', 90, 'z'],
  ['French A with Caps Lock', 'A', 65, 'a'],
  ['French 0, without Shift', 'à', 48, '0'],
  ['French minus, on the 6', '-', 54, '-'],
  ['Swiss plus, on the 1', '+', 49, '='],
  ['Dvorak comma, in the place of W', ',', 188, ','],
  ['Dvorak apostrophe, in the place of Q', "'", 222, "'"],
  ['German semicolon, over the comma', ';', 188, ';'],
  ['Turkish I, without a dot', 'ı', 186, 'i'],
  ['Turkish Ğ, in the place of E', 'ğ', 221, 'ğ'],
  ['French É, in the place of W', 'é', 87, 'é'],
  ['a dead accent, in the place of Y', 'Dead', 89, 'dead'],
  ['Turkish Ö, in the place of the comma', 'ö', 188, 'ö'],
  ['Russian Я, which is Z', 'я', 90, 'z'],
  ['Russian Б, which is the comma', 'б', 188, ','],
  ['Greek Σ, which is S', 'Σ', 83, 's'],
  ['Hebrew apostrophe, which is W', "'", 87, 'w'],
  ['Arabic Lam with Alef, which is G', 'لأ', 71, 'g'],
  ['Arabic tilde, which is Z with Shift', '~', 90, 'z'],
  ['Thai Kho, which is minus', 'ข', 189, '-'],
  ['Page Up', 'PageUp', 33, 'pageup'],
  ['F1', 'F1', 112, 'f1'],
])('%s', (_name, key, keyCode, meant) => expect(commandKey({ key, keyCode })).toBe(meant))
