// Which keys a field needs for itself, so that typing never works a tool.

const PLAIN_TYPES = ['range', 'checkbox', 'radio', 'button', 'submit', 'reset', 'color', 'file', 'image']
const PRESS_KEYS = [' ', 'Space', 'Enter']
const STEP_KEYS = ['ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight', 'Home', 'End', 'PageUp', 'PageDown']

/** Any key in a field for text; what presses or steps the other ones. */
export function keyBelongsToField({
  target,
  key,
  code,
}: Pick<KeyboardEvent, 'target' | 'key' | 'code'>): boolean {
  const { tagName, type, isContentEditable } = (target ?? {}) as HTMLInputElement
  if (tagName === 'TEXTAREA' || isContentEditable) return true
  if (tagName !== 'INPUT') return false
  const isOneOf = (keys: string[]) => keys.includes(key) || keys.includes(code)
  const steps = type === 'range' || type === 'radio'
  return !PLAIN_TYPES.includes(type) || isOneOf(PRESS_KEYS) || (steps && isOneOf(STEP_KEYS))
}
