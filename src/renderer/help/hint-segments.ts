// Finds the keys that a hint names, so that they can be drawn as keys. Each catalogue names them in its language.

const anyOf = (...words: readonly string[]) => `(?:${words.join('|')})`

const MODIFIERS = ['Ctrl', 'Strg', 'Shift', 'Umschalt', 'Mayús', 'Maj', 'Alt']
const CLICKS = ['click', 'Klick', 'clic', 'clique']
const PAGE_KEYS = [
  ...['PgUp/PgDn', 'PgUp', 'PgDn'],
  ...['Bild auf/Bild ab', 'RePág/AvPág', 'Page précédente/Page suivante'],
]
const OTHER_KEYS = [
  ...['Arrow keys', 'Enter', 'Esc', 'Delete', 'Del', 'Backspace'],
  ...['Pfeiltasten', 'Eingabetaste', 'Entf', 'Rücktaste'],
  ...['Intro', 'Supr', 'Retroceso'],
  ...['Entrée', 'Suppr', 'Retour arrière'],
]

const MODIFIER = anyOf(...MODIFIERS)
const CHORD_END = anyOf(...CLICKS, ...PAGE_KEYS, '[A-Z](?:/[A-Z])*')

/** A Mac's key for commands stands before the others with no sign between. */
const COMMAND = '⌘'

const KEY_PATTERN = new RegExp(
  `(?:${COMMAND}|${MODIFIER}\\+)(?:${MODIFIER}\\+)*${CHORD_END}(?!\\p{L})|(?<![\\p{L}\\d_])${anyOf(...OTHER_KEYS, ...MODIFIERS)}(?![\\p{L}\\d_])`,
  'gu',
)

interface HintSegment {
  readonly text: string
  readonly isKey: boolean
}

export function hintSegments(text: string): HintSegment[] {
  const segments: HintSegment[] = []
  const add = (part: string, isKey: boolean) => {
    const last = segments.at(-1)
    if (!isKey && last && !last.isKey) segments[segments.length - 1] = { text: last.text + part, isKey }
    else if (part) segments.push({ text: part, isKey })
  }
  let end = 0
  for (const match of text.matchAll(KEY_PATTERN)) {
    add(text.slice(end, match.index), false)
    match[0]
      .replace(COMMAND, `${COMMAND}+`)
      .split('+')
      .forEach((part, i) => {
        if (i > 0) add('+', false)
        add(part, !CLICKS.includes(part))
      })
    end = match.index + match[0].length
  }
  add(text.slice(end), false)
  return segments
}
