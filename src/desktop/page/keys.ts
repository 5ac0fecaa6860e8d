// Which key press an accelerator of the menu means, and which ones a text field keeps for itself.
import { commandKey, type PressedKey } from '../../shared/command-key'

/** What of a key press matters; a KeyboardEvent is one. */
export interface KeyPress extends PressedKey {
  code: string
  ctrlKey: boolean
  metaKey: boolean
  altKey: boolean
  shiftKey: boolean
}

const KEY_NAMES: Record<string, string> = {
  plus: '=',
  space: ' ',
  esc: 'escape',
  return: 'enter',
  del: 'delete',
}

/** "CmdOrCtrl+Shift+S" pressed on this system. */
export function matchesAccelerator(accelerator: string, press: KeyPress, isMac: boolean): boolean {
  const words = accelerator.toLowerCase().split('+')
  const word = words.pop() || '='
  const key = KEY_NAMES[word] ?? word
  const has = (...names: string[]) => names.some((name) => words.includes(name))
  const either = has('cmdorctrl', 'commandorcontrol')
  return (
    commandKey(press) === key &&
    press.ctrlKey === (has('ctrl', 'control') || (either && !isMac)) &&
    press.metaKey === (has('cmd', 'command', 'meta', 'super') || (either && isMac)) &&
    press.altKey === has('alt', 'option') &&
    // Where signs and digits lie differs between keyboards, and with it whether Shift is held.
    (/^[\d+=,-]$/.test(press.key) || press.shiftKey === has('shift'))
  )
}

/** What types, moves the caret, copies, pastes or undoes: a text field's own, whatever the menu says. */
export function isTextKey(press: KeyPress, isMac: boolean): boolean {
  const { key, code, ctrlKey, metaKey, altKey } = press
  if (!ctrlKey && !metaKey && !altKey) return !/^F\d+$/.test(key)
  if (/^(Arrow|Home$|End$|Backspace$|Delete$|Insert$)/.test(key)) return true
  // On a Mac, Option types "@" and "€", and Ctrl moves the caret. AltGr types them elsewhere, and can look like Ctrl+Alt.
  if (isMac ? !metaKey : ctrlKey && altKey) return key.length === 1 || key === 'Dead'
  // Windows types a character by its number on the keypad.
  if (altKey) return !ctrlKey && code.startsWith('Numpad')
  return ctrlKey !== metaKey && metaKey === isMac && 'acvxyz'.includes(commandKey(press))
}

/** Types a key into the field that has the focus, as the browser would. */
export function typeInField(press: KeyPress) {
  const { key, ctrlKey, metaKey, altKey } = press
  const edit = { Backspace: 'delete', Delete: 'forwardDelete' }[key]
  if (edit) document.execCommand(edit)
  else if (key.length > 1) return
  else if (altKey || !(ctrlKey || metaKey)) document.execCommand('insertText', false, key)
  else if (commandKey(press) === 'a') document.execCommand('selectAll')
}

const NOT_TEXT = new Set([
  'button',
  'checkbox',
  'color',
  'file',
  'image',
  'radio',
  'range',
  'reset',
  'submit',
])

export function isTextField(target: EventTarget | null): boolean {
  if (!(target instanceof HTMLElement)) return false
  if (target instanceof HTMLInputElement) return !NOT_TEXT.has(target.type)
  return target instanceof HTMLTextAreaElement || target.isContentEditable
}
