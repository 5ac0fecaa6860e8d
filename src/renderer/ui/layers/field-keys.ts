// Which keys a field needs for itself, so that typing never works a tool.
import { commandKey } from '../../../shared/command-key'

const PLAIN_TYPES = ['range', 'checkbox', 'radio', 'button', 'submit', 'reset', 'color', 'file', 'image']
const PRESS_KEYS = [' ', 'Space', 'Enter']
const STEP_KEYS = ['ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight', 'Home', 'End', 'PageUp', 'PageDown']

type FieldKey = Pick<KeyboardEvent, 'target' | 'key' | 'keyCode' | 'code'> &
  Partial<Pick<KeyboardEvent, 'ctrlKey' | 'metaKey' | 'altKey'>>

const isLetter = ({ key, ctrlKey, metaKey, altKey }: FieldKey) =>
  /^\p{L}$/u.test(key) && !(ctrlKey || metaKey || altKey)

/** With Ctrl, a number needs only the letters that mark, copy and replace it. */
const isCommand = (event: FieldKey) =>
  (event.ctrlKey || event.metaKey) && /^(?![acvx])[a-z]$/.test(commandKey(event))

const isUndo = (event: FieldKey) => (event.ctrlKey || event.metaKey) && /^[zy]$/.test(commandKey(event))

const isAllMarked = ({ value, selectionStart, selectionEnd }: HTMLInputElement) =>
  selectionStart === 0 && selectionEnd === value.length

/**
 * Any key in a field for text; what presses or steps the other ones. A number field that says it is unedited has nothing of its
 * own to undo: the browser would change the field before it. Nor does it need the keys of other commands, or a letter that would take
 * the place of its number. A text that comes to the design while it is typed says that its undo is the design's.
 */
export function keyBelongsToField(event: FieldKey): boolean {
  const { target, key, code } = event
  const { tagName, type, isContentEditable, dataset } = (target ?? {}) as HTMLInputElement
  if (dataset?.unedited && isCommand(event)) return false
  if (dataset?.unedited && isLetter(event) && isAllMarked(target as HTMLInputElement)) return false
  if (dataset?.undo === 'design' && isUndo(event)) return false
  if (tagName === 'TEXTAREA' || isContentEditable) return true
  if (tagName !== 'INPUT') return false
  const isOneOf = (keys: string[]) => keys.includes(key) || keys.includes(code)
  const steps = type === 'range' || type === 'radio'
  return !PLAIN_TYPES.includes(type) || isOneOf(PRESS_KEYS) || (steps && isOneOf(STEP_KEYS))
}
