import { expect, it } from 'vitest'
import { isTextKey, type KeyPress, matchesAccelerator } from './keys'

/** "ctrl+shift+s" as a keyboard reports it; `code` is the key's place. */
function press(text: string, code = ''): KeyPress {
  const words = text.split('+')
  const key = words.pop() || '+'
  const has = (name: string) => words.includes(name)
  return { key, code, ctrlKey: has('ctrl'), metaKey: has('meta'), altKey: has('alt'), shiftKey: has('shift') }
}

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
  ['CmdOrCtrl+O', press('ctrl+щ', 'KeyO'), false, true],
  ['CmdOrCtrl+O', press('alt+ctrl+o'), false, false],
  ['F1', press('F1'), false, true],
])('%s is pressed with %o (mac: %s): %s', (accelerator, pressed, isMac, matches) =>
  expect(matchesAccelerator(accelerator, pressed, isMac)).toBe(matches),
)

it('leaves a text field what belongs to typing', () => {
  for (const key of ['a', 'Enter', 'ctrl+z', 'ctrl+shift+Z', 'ctrl+v', 'alt+ArrowLeft', 'ctrl+Backspace'])
    expect([key, isTextKey(press(key), false)]).toEqual([key, true])
  for (const key of ['ctrl+s', 'ctrl+w', 'F1', 'ctrl+Tab', 'meta+c'])
    expect([key, isTextKey(press(key), false)]).toEqual([key, false])
  expect(isTextKey(press('meta+c'), true)).toBe(true)
})
