// The settings of a word as the panel shows them: with the usual value wherever the word stores none.
import { sameRecord } from '../../../shared/document/edits/same-record'
import { DEFAULT_LINE_SPACING_PCT } from '../../../shared/document/text-object'
import type { TextChanges, TextSettings } from '../../../shared/lettering/text-request'

type Absent = 'fontStyle' | 'arc' | 'path'

export type WordSettings = Required<Omit<TextSettings, Absent | 'scaledFrom'>> & {
  readonly [K in Absent]: TextSettings[K] | null
}
export type WordChanges = Partial<WordSettings>

const USUAL: WordChanges = {
  fontStyle: null,
  lineSpacingPct: DEFAULT_LINE_SPACING_PCT,
  alignment: 'left',
  rotateDeg: 0,
  mirrored: false,
  transform: { kind: 'none', intensity: 50 },
  direction: 'horizontal',
  wordSpacingMm: 0,
  widthPct: 100,
  arc: null,
  path: null,
}

export const wordSettings = (word: TextSettings, changes: WordChanges = {}): WordSettings =>
  ({ ...USUAL, ...word, ...changes }) as WordSettings

/** As a word stores it: null where it needs no record of its own. */
function stored(key: keyof WordSettings, settings: WordSettings): unknown {
  const isUsual =
    key === 'transform' ? settings.transform.kind === 'none' : sameRecord(settings[key], USUAL[key])
  return isUsual ? null : settings[key]
}

/** What of the changes the word doesn't have already. */
export function realChanges(word: TextSettings, changes: WordChanges): TextChanges {
  const [before, after] = [wordSettings(word), wordSettings(word, changes)]
  return Object.fromEntries(
    (Object.keys(changes) as (keyof WordSettings)[])
      .map((key) => [key, stored(key, after)] as const)
      .filter(([key, value]) => !sameRecord(value, stored(key, before))),
  )
}
