// Lettering as a monogram measures and places it: in millimetres.
import { type Box, boxCentre, boxHeight, boxWidth, pointsBox } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { vectorBetween, vectorScaled } from '../../shared/geometry/vector'
import type { TextSettings } from '../../shared/lettering/text-request'
import type { FontRef } from '../../shared/monogram/template'
import { type BuiltWord, lettersBox, wordMoved } from '../lettering/build-word'

/** Letters are measured at this height: where they are sewn as they are drawn. */
export const MEASURING_EM = 40

export interface WordLook {
  readonly text: string
  readonly font: FontRef
  readonly heightMm: number
  readonly color: string
  readonly letterSpacingMm?: number
  readonly arc?: TextSettings['arc']
}

/** With its baseline at 0. Another wording has its middle in the same place, and so stays in the frame. */
export const wordSettings = ({ font, letterSpacingMm = 0, arc, ...look }: WordLook): TextSettings => ({
  ...look,
  fontFamily: font.family,
  fontPath: font.path,
  faceIndex: font.faceIndex,
  letterSpacingMm,
  sewStyle: 'satinColumns',
  position: { x: 0, y: 0 },
  ...(arc ? { arc } : { alignment: 'center' }),
})

export function inkBox({ shapes }: Pick<BuiltWord, 'shapes'>): Box {
  const { minX, minY, maxX, maxY } = lettersBox(shapes)!
  return {
    minX: minX / UNITS_PER_MM,
    minY: minY / UNITS_PER_MM,
    maxX: maxX / UNITS_PER_MM,
    maxY: maxY / UNITS_PER_MM,
  }
}

export const wordMovedMm = (word: BuiltWord, way: Point): BuiltWord =>
  wordMoved(word, vectorScaled(way, UNITS_PER_MM))

/** The word with the middle of its ink at a place. */
export const wordCentredOn = (word: BuiltWord, place: Point): BuiltWord =>
  wordMovedMm(word, vectorBetween(boxCentre(inkBox(word)), place))

/** The ink of a letter, and how much of it stands above and below the baseline. */
export interface LetterSize {
  readonly w: number
  readonly h: number
  readonly ascent: number
  readonly descent: number
  /** How far the ink under the baseline reaches out to the right of the rest, as the tail of a Q does. */
  readonly tail: number
}

export function letterSize(letter: BuiltWord): LetterSize {
  const box = inkBox(letter)
  const baseline = letter.word.position.y / UNITS_PER_MM
  const standing = pointsBox(
    letter.shapes.flatMap(({ points }) => points.filter(({ y }) => y <= letter.word.position.y)),
  )
  return {
    w: boxWidth(box),
    h: boxHeight(box),
    ascent: baseline - box.minY,
    descent: box.maxY - baseline,
    tail: standing ? box.maxX - standing.maxX / UNITS_PER_MM : 0,
  }
}

export const sizeScaled = ({ w, h, ascent, descent, tail }: LetterSize, factor: number): LetterSize => ({
  w: w * factor,
  h: h * factor,
  ascent: ascent * factor,
  descent: descent * factor,
  tail: tail * factor,
})
