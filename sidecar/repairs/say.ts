// What repairs have to say. They tell texts by their keys: the application words them in its user's language, and every other
// caller reads them in English.
import { autofix } from '../../src/locales/en/autofix'
import {
  type QuotedText,
  type QuotedValues,
  quotedText,
  sectionTexts,
  wordedText,
} from '../../src/shared/localisation'
import type { RepairChange } from '../../src/shared/repairs/change'

const english = sectionTexts('autofix', autofix)
type TextName = Parameters<typeof english>[0]

export const say = (key: TextName, values?: QuotedValues): QuotedText => quotedText(`autofix.${key}`, values)

export const inEnglish = (said: QuotedText): string =>
  wordedText(said, (key, values) => english(key.slice('autofix.'.length) as TextName, values))!

export interface Outcome {
  readonly ok: boolean
  readonly changes: readonly RepairChange[]
  /** What was done, or why nothing was. */
  readonly said: QuotedText
}

export const refused = (said: QuotedText): Outcome => ({ ok: false, changes: [], said })
export const applied = (
  changes: readonly RepairChange[],
  done: QuotedText,
  remark?: QuotedText | null,
): Outcome => ({ ok: true, changes, said: remark ? say('clauses.withRemark', { done, remark }) : done })

/** Lengths as they are told: 0.3, and 0.05 where one decimal says nothing. */
export const told = (mm: number): number => (mm < 0.1 ? Math.round(mm * 100) / 100 : Math.round(mm * 10) / 10)

/** "2 shapes left as they were" */
export const leftNote = (count: number) => (count ? say('clauses.left', { count }) : null)

/** "3 sharp points and 2 column ends" */
export const listed = (parts: readonly QuotedText[]): readonly QuotedText[] =>
  parts.length === 2 ? [say('clauses.both', { first: parts[0], second: parts[1] })] : parts
