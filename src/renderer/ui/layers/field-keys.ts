// Which keys a field needs for itself, so that typing never works a tool.

const PLAIN_TYPES = ['range', 'checkbox', 'radio', 'button', 'submit', 'reset', 'color', 'file', 'image']
const UNDO_KEYS = ['KeyZ', 'KeyY']
const PRESS_KEYS = [' ', 'Space', 'Enter']
const STEP_KEYS = ['ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight', 'Home', 'End', 'PageUp', 'PageDown']

type FieldKey = Pick<KeyboardEvent, 'target' | 'key' | 'code'> &
  Partial<Pick<KeyboardEvent, 'ctrlKey' | 'metaKey'>>

/**
 * Any key in a field for text; what presses or steps the other ones. A field that says it is unedited has nothing of its
 * own to undo: the browser would change the field before it.
 */
export function keyBelongsToField({ target, key, code, ctrlKey, metaKey }: FieldKey): boolean {
  const { tagName, type, isContentEditable, dataset } = (target ?? {}) as HTMLInputElement
  if ((ctrlKey || metaKey) && UNDO_KEYS.includes(code) && dataset?.unedited) return false
  if (tagName === 'TEXTAREA' || isContentEditable) return true
  if (tagName !== 'INPUT') return false
  const isOneOf = (keys: string[]) => keys.includes(key) || keys.includes(code)
  const steps = type === 'range' || type === 'radio'
  return !PLAIN_TYPES.includes(type) || isOneOf(PRESS_KEYS) || (steps && isOneOf(STEP_KEYS))
}
