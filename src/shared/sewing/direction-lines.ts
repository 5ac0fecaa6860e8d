import type { Immutable } from '../document/immutable'
import type { DirectionLine } from '../document/shape'
import { pointDistance } from '../geometry/point'
import { segmentCrossing } from '../geometry/segment'

/** Whether any two of an object's direction lines cross; lines that only touch don't. */
export const directionLinesCross = (lines: readonly Immutable<DirectionLine>[]): boolean =>
  lines.some((line, i) =>
    lines.slice(0, i).some((other) => {
      const crossing = segmentCrossing(line.a, line.b, other.a, other.b)
      return (
        crossing !== null && [crossing.shareAB, crossing.shareCD].every((share) => share > 0 && share < 1)
      )
    }),
  )

/**
 * A line without length turns no stitches. In a drawing of lines that branch one stands before the directions across each of
 * them, and one behind all.
 */
export const isParting = ({ a, b }: Immutable<DirectionLine>): boolean => pointDistance(a, b) <= 1e-9
