// Finds the keys that a hint names, so that they can be drawn as keys. The German catalogue names them in German.

const MODIFIER = '(?:Ctrl|Strg|Shift|Umschalt|Alt)'
const CHORD_END = '(?:click|Klick|PgUp/PgDn|Bild auf/Bild ab|PgUp|PgDn|[A-Z](?:/[A-Z])*)'
const WORD =
  '(?:Arrow keys|Pfeiltasten|Enter|Eingabe|Esc|Delete|Del|Entf|Shift|Umschalt|Alt|Ctrl|Strg|Backspace|Rücktaste)'

const KEY_PATTERN = new RegExp(
  `${MODIFIER}(?:\\+${MODIFIER})*\\+${CHORD_END}(?![A-Za-zÄÖÜäöüß])|(?<![A-Za-z0-9_])${WORD}(?![A-Za-z0-9_])`,
  'g',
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
    match[0].split('+').forEach((part, i) => {
      if (i > 0) add('+', false)
      add(part, part !== 'click' && part !== 'Klick')
    })
    end = match.index + match[0].length
  }
  add(text.slice(end), false)
  return segments
}
