import { ringsMapped } from './glyph-map'
import { inkedPairs } from './inked-pairs'
import { clearanceRings } from './letter-clearance'
import type { PlacedGlyph } from './placed-text'
import { ringSetClearance } from './ring-clearance'
import { isJoined } from './text-plan'

/** Nearer than this, thread touches thread. */
const TOUCH_MM = 0.3

/** The pairs of neighbours, as two characters, that stood apart in their straight line and do no longer. */
export function lettersTouching(
  straight: readonly PlacedGlyph[],
  bent: readonly PlacedGlyph[],
  asColumns: boolean,
): string[] {
  const glyphs = straight.map(({ glyph }) => glyph)
  const ringsOf = (placed: readonly PlacedGlyph[]) =>
    placed.map(({ glyph, place }) => ringsMapped(clearanceRings(glyph, asColumns), place))
  const before = ringsOf(straight)
  const after = ringsOf(bent)
  return inkedPairs(glyphs, before)
    .filter(
      ({ left, right, join }) =>
        !isJoined(join) &&
        ringSetClearance(before[left], before[right], 0, TOUCH_MM) >= TOUCH_MM &&
        ringSetClearance(after[left], after[right], 0, TOUCH_MM) < TOUCH_MM,
    )
    .map(({ left, right }) => glyphs[left].char + glyphs[right].char)
}
