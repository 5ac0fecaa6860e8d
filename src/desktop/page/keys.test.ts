/*
 * Checks which key presses match an accelerator of the menu and which ones a text field keeps for
 * itself, on a Mac and elsewhere. Both tests write their keys as short texts, which `press` turns
 * into the fields of a keyboard event.
 */
import { expect, it } from 'vitest'
import { isTextKey, type KeyPress, matchesAccelerator } from './keys'

/** "ctrl+shift+s" as a keyboard reports it; `code` is the key's place, `keyCode` its number. */
function press(text: string, code = '', keyCode = 0): KeyPress {
  const words = text.split('+')
  // A plus as the key itself leaves an empty last word: "ctrl++" splits into "ctrl" and two empty
  // texts, and the empty one becomes "+" again.
  const key = words.pop() || '+'
  const has = (name: string) => words.includes(name)
  const modifiers = { ctrlKey: has('ctrl'), metaKey: has('meta'), altKey: has('alt'), shiftKey: has('shift') }
  return { key, code, keyCode, ...modifiers }
}

// Each row holds the accelerator, the press, whether it is a Mac, and the expected answer. The
// Cyrillic row has to match by the key's place or number, as its letter isn't an O.
it.each([
  ['CmdOrCtrl+S', press('ctrl+s'), false, true],
  ['CmdOrCtrl+S', press('ctrl+shift+S'), false, false],
  ['CmdOrCtrl+Shift+S', press('ctrl+shift+S'), false, true],
  ['CmdOrCtrl+S', press('ctrl+s'), true, false],
  ['CmdOrCtrl+S', press('meta+s'), true, true],
  ['Ctrl+Tab', press('ctrl+Tab'), true, true],
  ['CmdOrCtrl+,', press('ctrl+,'), false, true],
  ['CmdOrCtrl+=', press('ctrl+='), false, true],
  ['CmdOrCtrl+=', press('ctrl++'), false, true],
  ['CmdOrCtrl+=', press('ctrl+shift++'), false, true],
  ['CmdOrCtrl+-', press('ctrl+-'), false, true],
  ['CmdOrCtrl+0', press('ctrl+shift+0', 'Digit0', 48), false, true],
  ['CmdOrCtrl+0', press('ctrl+shift+)', 'Digit0', 48), false, false],
  ['CmdOrCtrl+O', press('ctrl+щ', 'KeyO', 79), false, true],
  ['CmdOrCtrl+O', press('alt+ctrl+o'), false, false],
  ['CmdOrCtrl+E', press('ctrl+alt+€', 'KeyE', 69), false, false],
  ['F1', press('F1'), false, true],
])('%s is pressed with %o (mac: %s): %s', (accelerator, pressed, isMac, matches) =>
  expect(matchesAccelerator(accelerator, pressed, isMac)).toBe(matches),
)

it('leaves a text field what belongs to typing', () => {
  // Gives back the keys that count as typing, so a failure shows which ones are wrong: the whole
  // list is expected where all belong to the field, an empty one where none do.
  const isText = (isMac: boolean, keys: (string | KeyPress)[]) =>
    keys.filter((key) => isTextKey(typeof key === 'string' ? press(key) : key, isMac))

  const typing = [
    ...['a', 'Enter', 'ctrl+z', 'ctrl+shift+Z', 'ctrl+v', 'alt+ArrowLeft', 'ctrl+Backspace', 'ctrl+Insert'],
    ...['ctrl+alt+@', 'ctrl+alt+€', 'ctrl+alt+Dead', press('alt+1', 'Numpad1', 97)],
  ]
  expect(isText(false, typing)).toEqual(typing)
  expect(isText(false, ['ctrl+s', 'ctrl+w', 'F1', 'ctrl+Tab', 'meta+c', 'alt+f'])).toEqual([])

  const typingOnMac = ['meta+c', 'alt+@', 'alt+shift+Ç', 'alt+Dead', 'ctrl+a', 'alt+Backspace']
  expect(isText(true, typingOnMac)).toEqual(typingOnMac)
  expect(isText(true, ['meta+s', 'meta+alt+i', 'ctrl+Tab', 'meta+q'])).toEqual([])
})
