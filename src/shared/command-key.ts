// Which key of a command was pressed. Commands go by what is printed on the key, as the menus name them; on keyboards of
// other scripts, by the Latin letter that the key has there too.

/** What names the key; a KeyboardEvent has it. */
export interface PressedKey {
  key: string
  /** Discouraged, yet nothing else knows the Latin letter of an Arabic or Hebrew key, or the digit under "à". */
  keyCode: number
}

/** Signs that other scripts put elsewhere, by the number of their key. */
const SIGNS: Readonly<Record<number, string>> = { 187: '=', 188: ',', 189: '-' }

/** A letter, a digit or a sign in lower case, "=" also for "+"; or the key's name, such as "pageup". */
export function commandKey({ key, keyCode }: PressedKey): string {
  if (/^[a-z\d,=-]$/i.test(key)) return key.toLowerCase()
  if (key === '+') return '='
  // The capital of the Turkish letter is what stands in the menu.
  if (key === 'ı') return 'i'
  const isLatin = /\p{Script=Latin}/u.test(key)
  const known = /\p{L}/u.test(key) && !isLatin && SIGNS[keyCode]
  if (known) return known
  const printed = String.fromCharCode(keyCode)
  return (isLatin ? /\d/ : /[A-Z\d]/).test(printed) ? printed.toLowerCase() : key.toLowerCase()
}
