// What is needed of a line's glyphs to set them on a curve, letter by letter.
import { inkedPairs } from './inked-pairs'
import { clearanceRings, LETTER_CLEARANCE_MM } from './letter-clearance'
import { ringSetClearance } from './ring-clearance'
import type { TextLine } from './text-block'
import { isJoined, type PlanPoint, type PlanRing } from './text-plan'

export interface CurvedGlyph {
  /** What is sewn of it, in its line. */
  rings: readonly PlanRing[]
  /** The left and the right end of that; null for a blank. */
  ink: PlanPoint | null
  /** How far it stands to the right of its place in the plan. */
  shift: number
}

export const curvedGlyphs = ({ glyphs, shifts }: TextLine, asColumns: boolean): CurvedGlyph[] =>
  glyphs.map((glyph, i) => {
    const rings = clearanceRings(glyph, asColumns)
    const xs = rings.flatMap((ring) => ring.map(([x]) => x))
    return { rings, ink: xs.length > 0 ? [Math.min(...xs), Math.max(...xs)] : null, shift: shifts[i] }
  })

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
