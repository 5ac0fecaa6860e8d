// In a script, letters run into one another. Where the drawn outlines of two neighbours touch, they stay together.
import { boxDiagonal, pointsBox } from '../../../src/shared/geometry/box'
import { clearanceRings } from '../../../src/shared/lettering/letter-clearance'
import { ringSetClearance } from '../../../src/shared/lettering/ring-clearance'
import {
  type GlyphJoin,
  letterBefore,
  type PlanRing,
  type TextColumn,
  type TextPlanGlyph,
} from '../../../src/shared/lettering/text-plan'
import { isShaped } from './shaped-runs'
import { meetInStroke } from './written-joins'

/** An exit stroke is no more than this share of its column. */
const MOST_MEETING = 0.6

export function joinLetters(glyphs: readonly TextPlanGlyph[]): void {
  glyphs.forEach((next, i) => {
    const glyph = letterBefore(glyphs, i)
    if (!glyph || next.withLetterBefore) return
    if (!touches([letterRing(glyph)], [letterRing(next)])) return
    if (isShaped(glyph.char) && isShaped(next.char)) {
      glyph.joinsNext = { ...IN_CONTACT, strokeY: meetInStroke(glyph, next) }
    } else glyph.joinsNext = glyphJoin(glyph, next)
    if (!glyph.joinsNext.contact) return
    // Between the columns of letters in contact there is no place for areas.
    for (const joined of [glyph, next]) for (const region of joined.fallbackRegions ?? []) delete region.after
  })
}

/** The outline of the letter itself: where only marks meet, the letters are moved apart. */
const letterRing = (glyph: TextPlanGlyph): PlanRing =>
  clearanceRings(glyph, false).reduce(
    (largest, ring) => (ringSize(ring) > ringSize(largest) ? ring : largest),
    [],
  )

const ringSize = (ring: PlanRing): number => {
  const box = pointsBox(ring.map(([x, y]) => ({ x, y })))
  return box ? boxDiagonal(box) : 0
}

const IN_CONTACT: GlyphJoin = { exit: null, from: null, reversed: false, contact: true }

const touches = (left: readonly PlanRing[], right: readonly PlanRing[]): boolean =>
  ringSetClearance(left, right, 0, 1e-3) === 0

function glyphJoin(glyph: TextPlanGlyph, next: TextPlanGlyph): GlyphJoin {
  const rings = clearanceRings(next, true)
  const columns = glyph.columns ?? []
  const meeting = columns.flatMap((column, index) =>
    touches([[...column.railA, ...column.railB.toReversed()]], rings) ? [index] : [],
  )
  if (meeting.length === 1 && !glyph.fallbackRegions?.length) {
    const exit = exitStroke(columns[meeting[0]], rings)
    if (exit) return { exit: meeting[0], ...exit, contact: false }
  }
  return IN_CONTACT
}

/** The end of a column that meets the next letter; null when it does so along most of its length. */
function exitStroke(
  { railA, railB }: TextColumn,
  next: readonly PlanRing[],
): Pick<GlyphJoin, 'from' | 'reversed'> | null {
  const last = railA.length - 1
  const meets = Array.from({ length: last }, (_, i) =>
    touches([[railA[i], railA[i + 1], railB[i + 1], railB[i]]], next),
  )
  const along = [0]
  for (let i = 1; i <= last; i++) {
    const step = Math.hypot(
      railA[i][0] + railB[i][0] - railA[i - 1][0] - railB[i - 1][0],
      railA[i][1] + railB[i][1] - railA[i - 1][1] - railB[i - 1][1],
    )
    along.push(along[i - 1] + step / 2)
  }
  const first = meets.indexOf(true)
  const end = meets.lastIndexOf(true) + 1
  if (first < 0) return null
  if (along[last] - along[first] <= MOST_MEETING * along[last]) return { from: first, reversed: false }
  if (along[end] <= MOST_MEETING * along[last]) return { from: end, reversed: true }
  return null
}
