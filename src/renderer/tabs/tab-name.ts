// The name in a tab, and the field for another: what it begins with, and what comes of it.
import { commandKey } from '../../shared/command-key'
import { cleanDesignName } from '../../shared/document/design-name'

/** A design without a name of its own shows its file's, and is offered the stem of it. */
export const renameStartText = (title: string): string => title.replace(/\.qndl$/i, '')

/** "Untitled" and " 12": the number at the end of a name, which is all that tells some designs apart. */
export function nameParts(title: string): [name: string, number: string] {
  const number = /(?<=\D)\s*\(?\d{1,4}\)?$/.exec(title)?.[0] ?? ''
  return [title.slice(0, title.length - number.length), number]
}

/** The new name, or null when nothing but white space has changed. */
export function renameOutcome(start: string, typed: string): string | null {
  const name = cleanDesignName(typed)
  return name === cleanDesignName(start) ? null : name
}

/** With Ctrl or Cmd held, any other key is a command and ends the typing. AltGr, which types, can look like Ctrl+Alt. */
const FIELD_CTRL_KEYS = new Set([
  ...['a', 'c', 'v', 'x', 'z', 'y'],
  ...['arrowleft', 'arrowright', 'backspace', 'delete', 'home', 'end'],
  ...['control', 'meta', 'shift', 'alt'],
])

type FieldKey = Pick<KeyboardEvent, 'key' | 'keyCode' | 'ctrlKey' | 'metaKey' | 'altKey'>

export const endsTyping = (event: FieldKey): boolean =>
  (event.ctrlKey || event.metaKey) && !event.altKey && !FIELD_CTRL_KEYS.has(commandKey(event))
