// Where the border between two shades of a thing ends at another colour that runs straight on, that was drawn over both, as a band
// round it. It's sewn after them, or its edge would have a step there: what is sewn later grows over what was there before.
import type { Point } from '../../../../src/shared/geometry/point'
import { vectorBetween, vectorDot, vectorUnit } from '../../../../src/shared/geometry/vector'
import type { PartDifference } from '../parts/part-difference'
import { GROUND } from '../parts/parts'
import type { BorderPiece } from './border-pieces'

/** So far along its borders, in pixels, a meeting point is looked at. */
const LOOK = 12
/** The cosine of the turn that still is straight on. */
const STRAIGHT_ON = -0.96

/** Two shades differ by less than this, and by less than this share of what the other colour differs from either. */
const SHADES = 20
const SHADES_SHARE = 0.5

/** For each part those that it lies over. `lines` are those of the pieces. */
export function partsLaidOver(
  pieces: readonly BorderPiece[],
  lines: readonly (readonly Point[])[],
  difference: PartDifference,
): ReadonlyMap<number, ReadonlySet<number>> {
  const meeting = new Map<number, { readonly sides: readonly number[]; readonly way: Point }[]>()
  pieces.forEach(({ from, to, left, right }, piece) => {
    const line = lines[piece]
    if (from === null || to === null || line.length <= LOOK) return
    for (const [end, along] of [
      [from, line],
      [to, line.toReversed()],
    ] as const) {
      const way = vectorUnit(vectorBetween(along[0], along[LOOK]))
      meeting.set(end, [...(meeting.get(end) ?? []), { sides: [left, right], way }])
    }
  })
  const over = new Map<number, Set<number>>()
  for (const borders of meeting.values()) {
    const areas = new Set(borders.flatMap(({ sides }) => sides))
    if (borders.length !== 3 || areas.size !== 3 || areas.has(GROUND)) continue
    for (const area of areas) {
      const [one, other] = borders.filter(({ sides }) => sides.includes(area))
      const beneath = [...areas].filter((each) => each !== area)
      const apart = Math.min(...beneath.map((each) => difference(each, area)))
      const areShades = difference(beneath[0], beneath[1]) < Math.min(SHADES, SHADES_SHARE * apart)
      if (!areShades || vectorDot(one.way, other.way) > STRAIGHT_ON) continue
      over.set(area, new Set([...(over.get(area) ?? []), ...beneath]))
    }
  }
  return over
}
