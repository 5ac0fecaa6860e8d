// Which key press an accelerator of the menu means, and which ones a text field keeps for itself.

/** What of a key press matters; a KeyboardEvent is one. */
export interface KeyPress {
  key: string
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
  const pressed = pressedKey(press)
  return (
    pressed === key &&
    press.ctrlKey === (has('ctrl', 'control') || (either && !isMac)) &&
    press.metaKey === (has('cmd', 'command', 'meta', 'super') || (either && isMac)) &&
    press.altKey === has('alt', 'option') &&
    // Where "+" and "=" lie differs between keyboards, and with it whether Shift is held.
    (key === '=' || press.shiftKey === has('shift'))
  )
}

/** The key's name; on keyboards of other scripts, the Latin letter that is printed beside. */
function pressedKey({ key, code }: KeyPress): string {
  if (key === '+') return '='
  const letter = /^Key([A-Z])$/.exec(code)?.[1]
  return key.length === 1 && key > '\x7f' && letter ? letter.toLowerCase() : key.toLowerCase()
}

/** Copy, paste, undo, the caret's moves: a text field's own, whatever the menu says. */
export function isTextKey(press: KeyPress, isMac: boolean): boolean {
  const { ctrlKey, metaKey, altKey } = press
  if (!ctrlKey && !metaKey && !altKey) return !/^F\d+$/.test(press.key)
  if (/^(Arrow|Home$|End$|Backspace$|Delete$)/.test(press.key)) return true
  const isCommand = isMac ? metaKey && !ctrlKey : ctrlKey && !metaKey
  return isCommand && !altKey && 'acvxyz'.includes(pressedKey(press))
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
