// Letters that stand next to each other in a line, whatever blanks lie between them.
import { type GlyphJoin, letterBefore, type PlanRing, type TextPlanGlyph } from './text-plan'

export interface InkedPair {
  left: number
  right: number
  /** The width of the blanks between the two, in millimetres. */
  blank: number
  /** How the left one runs into the right one. */
  join?: GlyphJoin
}

/** A combining accent that the face doesn't have in one piece with its letter: it stays where it stands over it. */
export const isAccent = (char: string): boolean => /^\p{M}$/u.test(char)

/** `rings` holds for each glyph what is sewn of it. */
export function inkedPairs(
  glyphs: readonly TextPlanGlyph[],
  rings: readonly (readonly PlanRing[])[],
): InkedPair[] {
  const pairs: InkedPair[] = []
  let left = -1
  let blank = 0
  glyphs.forEach(({ char, advance_mm }, right) => {
    if (isAccent(char)) return
    if (rings[right].length === 0) {
      if (char.trim() === '') blank += Math.max(0, advance_mm)
      return
    }
    if (left >= 0) {
      const isNext = letterBefore(glyphs, right) === glyphs[left]
      pairs.push({ left, right, blank, join: isNext ? glyphs[left].joinsNext : undefined })
    }
    left = right
    blank = 0
  })
  return pairs
}
