// A bent band, such as the shade along the side of a hand, has no direction in which its rows are long enough. It is sewn in pieces
// that have one each.
import type { Point } from '../../geometry/point'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'
import { ringHoldsRows } from './planned-parts'

/** How many of its places two pieces of a band share, so that no cloth shows between them. */
const SHARED = 2

/** The columns of a region in rows; null where one of them holds none: it would shine between the others. */
export function bandsInRows({ objects, whole }: PlannedRegion): PlannedRegion | null {
  const pieces = objects.map(({ entry: { railA, railB, color } }) =>
    (railA && railB ? straightPieces(railA, railB) : null)?.map(
      (points): PlannedObject => ({
        entry: { type: 'straightBlock', color, points, closed: true },
        sewn: { role: 'fill', outline: points, isNoSatin: true },
      }),
    ),
  )
  return pieces.every((some) => some) ? { objects: pieces.flatMap((some) => some!), whole } : null
}

function straightPieces(railA: readonly Point[], railB: readonly Point[]): Point[][] | null {
  const outline = [...railA, ...railB.toReversed()]
  if (ringHoldsRows(outline)) return [outline]
  const half = railA.length >> 1
  if (half <= SHARED) return null
  const [first, second] = [railA, railB].map((rail) => [
    rail.slice(0, half + 1),
    rail.slice(half + 1 - SHARED),
  ])
  const pieces = [straightPieces(first[0], second[0]), straightPieces(first[1], second[1])]
  return pieces.some((piece) => !piece) ? null : pieces.flatMap((piece) => piece!)
}
