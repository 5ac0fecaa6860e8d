// One thread through a lettering, as a pen would write it: in which order the columns of each letter are sewn, and where each is
// entered and left, so that the thread is cut as rarely as can be and is seen as little as can be between the letters.
import type { PlacedGlyph } from '../placed-text'
import { columnWithEnds } from './column-ends'
import { bestCourse, type Course, isCutBefore, type LedLetter, strokeOfCourse, throughLetter } from './course'
import { LetterWays } from './letter-ways'
import { type StrokePlace, strokeOf } from './stroke'

/** Punctuation; an ampersand is joined as a letter is. */
const SIGN = /^[^\P{P}&@]/u

/** No letter that is written has more. */
const MOST_STROKES = 30

/** Answers the glyphs of all lines. `isUnderSewn` tells of all their columns. */
export function leadThread(lines: readonly (readonly PlacedGlyph[])[], isUnderSewn: boolean): PlacedGlyph[] {
  const led = lines.flat()
  const letters = ledLetters(lines)
  let courses: readonly Course[] = []
  for (const letter of letters) courses = throughLetter(courses, letter, isUnderSewn)

  for (const { glyph } of letters) led[glyph] = { ...led[glyph], glyph: { ...led[glyph].glyph, columns: [] } }
  let exit: StrokePlace | undefined
  for (let course = bestCourse(courses, letters.length === 1); course; course = course.before) {
    const { letter, join } = course
    const column = columnWithEnds(strokeOfCourse(course).column, join?.entry, exit)
    led[letter.glyph].glyph.columns!.unshift(isCutBefore(course) ? { ...column, cutBefore: true } : column)
    exit = join?.exit
  }
  return led
}

/** The letters that are sewn in strokes alone; all others stay as they are. */
function ledLetters(lines: readonly (readonly PlacedGlyph[])[]): LedLetter[] {
  const letters: LedLetter[] = []
  let glyph = 0
  for (const line of lines) {
    let isApart = true
    for (const {
      glyph: { char, contours, columns = [], fallbackRegions = [] },
      place,
    } of line) {
      if (columns.length > 0 && columns.length <= MOST_STROKES && fallbackRegions.length === 0) {
        letters.push({
          ways: new LetterWays(
            columns.map((column) => strokeOf(column, place)),
            SIGN.test(char),
          ),
          glyph,
          isApart,
        })
        isApart = false
      } else isApart ||= char.trim() === '' || contours.length > 0
      glyph++
    }
  }
  return letters
}
