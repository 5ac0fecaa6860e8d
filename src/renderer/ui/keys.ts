// How key combinations are written for the user: with the symbols of a Mac on a Mac, elsewhere as the keys are labelled
// where the language is spoken.
import { IS_MAC, t } from '../localisation'

export const MOD = IS_MAC ? '⌘' : 'Ctrl'
export const CTRL = MOD

const MAC_KEYS: Readonly<Record<string, string>> = {
  cmdorctrl: '⌘',
  commandorcontrol: '⌘',
  cmd: '⌘',
  command: '⌘',
  meta: '⌘',
  super: '⌘',
  ctrl: '⌃',
  control: '⌃',
  alt: '⌥',
  option: '⌥',
  shift: '⇧',
}

const MAC_KEY_SIGNS: Readonly<Record<string, string>> = {
  Tab: '⇥',
  Escape: '⎋',
  Backspace: '⌫',
  Delete: '⌦',
  Return: '↩',
  Enter: '↩',
}

/** "Ctrl+Shift+S" as "Strg+Umschalt+S" in German, where "+" has a key of its own: "Ctrl+=" is "Strg++". */
export const keyWords = (keys: string): string =>
  IS_MAC
    ? keys
    : keys.replace(/\b(?:Ctrl|Shift|Delete|Del|Enter|Space|Backspace|PgUp|PgDn)\b|=$/g, (key) =>
        t(`settings.shortcuts.keyNames.${key === '=' ? 'plus' : key.toLowerCase()}`),
      )

/** "CmdOrCtrl+Shift+S" as "Ctrl+Shift+S" or "⌘⇧S". */
export function shortcutLabel<T extends string | null | undefined>(accelerator: T): T | string {
  if (!accelerator) return accelerator
  const modifiers = accelerator.split('+').map((part) => part.trim())
  const key = modifiers.pop()!
  if (!IS_MAC) {
    const words = modifiers.map((word) => (/^(cmd|command)(orctrl|orcontrol)?$/i.test(word) ? 'Ctrl' : word))
    return keyWords([...words, key].join('+'))
  }
  const sign = /^(.|f\d+)$/i.test(key) ? key.toUpperCase() : (MAC_KEY_SIGNS[key] ?? key)
  return modifiers.map((word) => MAC_KEYS[word.toLowerCase()] ?? word).join('') + sign
}
