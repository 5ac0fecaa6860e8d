// The joins between neighbouring hoopings as lines on the design.
import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import type { Point } from '../../../shared/geometry/point'
import { segmentDistance } from '../../../shared/geometry/segment'
import { effectiveJoins } from '../../../shared/multi-hoop/joins'
import { type Axis, layoutArea, type Rect } from '../../../shared/multi-hoop/layout'
import type { SplitReply } from '../../../shared/multi-hoop/split'

/** A join by its place: "x" for the ones between columns, "y" for those between rows. */
export interface JoinPlace {
  readonly axis: Axis
  readonly index: number
}

export interface JoinLine extends JoinPlace {
  readonly path: readonly Point[]
}

/** Where joins and crosses run, as the split has found. */
export type LaidSplit = Pick<SplitReply, 'joinsX' | 'joinsY' | 'marks'>

export const isSameJoin = (a: JoinPlace | null, b: JoinPlace | null): boolean =>
  a?.axis === b?.axis && a?.index === b?.index

/** A join that runs straight through the whole layout. */
export const straightJoin = ({ x, y, w, h }: Rect, axis: Axis, place: number): Point[] =>
  axis === 'x'
    ? [
        { x: place, y },
        { x: place, y: y + h },
      ]
    : [
        { x, y: place },
        { x: x + w, y: place },
      ]

/** As the split has led them; until it has, they run straight. */
export function joinLines(layout: MultiHoopLayout, split: LaidSplit | null): JoinLine[] {
  const area = layoutArea(layout)
  const joins = effectiveJoins(layout)
  return (['x', 'y'] as const).flatMap((axis) =>
    joins[axis].flatMap((place, index): JoinLine[] => {
      const routed = (axis === 'x' ? split?.joinsX : split?.joinsY)?.[index]
      if (routed) return [{ axis, index, path: routed.map(([x, y]) => ({ x, y })) }]
      return Number.isFinite(place) ? [{ axis, index, path: straightJoin(area, axis, place) }] : []
    }),
  )
}

/** The join that is nearest to a point, and no farther from it than the reach. */
export function joinNear(lines: readonly JoinLine[], point: Point, reach: number): JoinLine | null {
  let nearest: JoinLine | null = null
  let least = reach
  for (const line of lines) {
    for (let i = 1; i < line.path.length; i++) {
      const distance = segmentDistance(line.path[i - 1], line.path[i], point)
      if (distance > least || (nearest && distance === least)) continue
      nearest = line
      least = distance
    }
  }
  return nearest
}
