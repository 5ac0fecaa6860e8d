import type { Immutable } from '../document/immutable'
import type { DirectionLine } from '../document/shape'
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
