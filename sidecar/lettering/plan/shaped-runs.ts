// Letters of Latin, Greek or Chinese stand as they are, each by itself. Those of Arabic join, and signs of Thai or Hindi are
// placed and changed by what is beside them: whole runs of these are shaped at once.

export interface TextRun {
  run: string
  isShaped: boolean
}

/** The scripts whose letters don't depend on their neighbours. */
const SINGLE = [
  ...['Latin', 'Greek', 'Cyrillic', 'Armenian', 'Georgian', 'Cherokee'],
  ...['Han', 'Hiragana', 'Katakana', 'Bopomofo', 'Hangul', 'Common'],
]
  .map((script) => `\\p{Script_Extensions=${script}}`)
  .join('')
const SHAPED = `(?![${SINGLE}])\\p{L}`
/** With its marks, and the signs that join letters or keep them apart. */
const SHAPED_RUN = new RegExp(`(${SHAPED}(?:${SHAPED}|[\\p{M}\\u200c\\u200d])*)`, 'u')
const TO_THE_LEFT = /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc\u{10800}-\u{10fff}\u{1e800}-\u{1efff}]/u

export const isShaped = (text: string): boolean => SHAPED_RUN.test(text)

export const shapedRuns = (text: string): TextRun[] =>
  text.split(SHAPED_RUN).flatMap((run, i) => (run ? [{ run, isShaped: i % 2 === 1 }] : []))

const letters = new Intl.Segmenter()

/**
 * Where each code point of a run stands in it, in the order in which they are read: a line comes as it is seen from left to
 * right, with the marks behind their letter.
 */
export function readingOrder(run: string): number[] {
  let place = 0
  const clusters = [...letters.segment(run)].map(({ segment }) => [...segment].map(() => place++))
  return (TO_THE_LEFT.test(run) ? clusters.reverse() : clusters).flat()
}
