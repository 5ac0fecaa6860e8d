// What is needed of a line's glyphs to set them on a curve, letter by letter.
import { pointBetween } from '../geometry/point'
import { type Vector, vectorUnit } from '../geometry/vector'
import { inkedPairs } from './inked-pairs'
import { clearanceRings, LETTER_CLEARANCE_MM } from './letter-clearance'
import { ringSetClearance } from './ring-clearance'
import type { TextLine } from './text-block'
import { isJoined, letterBefore, type PlanPoint, type PlanRing, type TextPlanGlyph } from './text-plan'

export interface CurvedGlyph {
  /** What is sewn of it, in its line. */
  rings: readonly PlanRing[]
  /** The left and the right end of that; null for a blank. */
  ink: PlanPoint | null
  /** How far it stands to the right of its place in the plan. */
  shift: number
  /** How many gaps lie before it that may open or close. Letters written in one stroke have none. */
  gapsBefore: number
  /**
   * The heights at which it is one stroke with its neighbours. Such a letter follows the curve itself; others are only turned.
   */
  strokes: readonly number[]
}

export function gapsBefore(glyphs: readonly TextPlanGlyph[]): number[] {
  let gaps = 0
  return glyphs.map(({ withLetterBefore }, i) => {
    if (i > 0 && !withLetterBefore && letterBefore(glyphs, i)?.joinsNext?.strokeY === undefined) gaps++
    return gaps
  })
}

export function curvedGlyphs({ glyphs, shifts }: TextLine, asColumns: boolean): CurvedGlyph[] {
  const gaps = gapsBefore(glyphs)
  return glyphs.map((glyph, i) => {
    const rings = clearanceRings(glyph, asColumns)
    const xs = rings.flatMap((ring) => ring.map(([x]) => x))
    const ink: PlanPoint | null = xs.length > 0 ? [Math.min(...xs), Math.max(...xs)] : null
    const strokes = [letterBefore(glyphs, i), glyph].flatMap((letter) => letter?.joinsNext?.strokeY ?? [])
    return { rings, ink, shift: shifts[i], gapsBefore: gaps[i], strokes }
  })
}

/**
 * Which way a letter that is one stroke with its neighbours points at a height: at the stroke as the curve does there, and away
 * from it as the letter's middle does, or its stems would open like fans.
 */
export function bentDirection(
  onCurve: Vector,
  inMiddle: Vector,
  { y, strokes, letterWidth }: { y: number; strokes: readonly number[]; letterWidth: number },
): Vector {
  const away = Math.min(...strokes.map((stroke) => Math.abs(y - stroke)))
  return vectorUnit(pointBetween(onCurve, inMiddle, Math.min(1, away / letterWidth) ** 3))
}

/** Two neighbours that don't join, and the clearance that they had on a straight line, as far as it matters. */
export interface HeldPair {
  left: number
  right: number
  target: number
}

export const heldPairs = (line: TextLine, glyphs: readonly CurvedGlyph[]): HeldPair[] =>
  inkedPairs(
    line.glyphs,
    glyphs.map(({ rings }) => rings),
  )
    .filter(({ join }) => !isJoined(join))
    .map(({ left, right, blank }) => {
      const apart = glyphs[right].shift - glyphs[left].shift
      const target = ringSetClearance(
        glyphs[left].rings,
        glyphs[right].rings,
        apart,
        LETTER_CLEARANCE_MM + blank,
      )
      return { left, right, target }
    })
