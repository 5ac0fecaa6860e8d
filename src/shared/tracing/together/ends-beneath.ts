// Parts of one colour that run into one another are one thing to whoever looks: a tail and its body, a post and the roof that it
// carries. In thread a column shows where it ends on another part. So it is sewn first, and the other part hides its end.
import { pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { type Point, pointMiddle } from '../../geometry/point'
import type { Region } from '../../geometry/regions/region'
import { regionsIntersection, ringRegions } from '../../geometry/regions/region-operations'
import { ringContains } from '../../geometry/ring'
import { areaOf } from '../../overlap/thread-areas'
import { remembered } from '../../remembered'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'

/** Neighbours share the strip by which they are trapped. More than that, in square document units, lies on the other. */
const LIES_ON = 100

/** The regions in sewing order. What was drawn on another colour stays on it. */
export function endsBeneath(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  if (!regions.some((region) => endsOf(region).length)) return regions
  const boxes = regions.map((region) => pointsBox(coversOf(region).flatMap(({ sewn }) => sewn.outline)))
  const grid = BoxGrid.of(boxes)
  const order = [...regions.keys()]
  const turns = [...order]
  for (const [at, region] of regions.entries()) {
    const box = endsOf(region).length ? boxes[at] : null
    if (!box) continue
    const own = turns[at]
    const earlier = grid.meeting(box).filter((other) => turns[other] < own)
    earlier.sort((a, b) => turns[a] - turns[b])
    const hosts = earlier.filter((other) => endsIn(region, regions[other]))
    if (!hosts.length) continue
    const ground = earlier.findLast(
      (other) => colourOf(regions[other]) !== colourOf(region) && liesOn(region, regions[other]),
    )
    const host = hosts.find((other) => ground === undefined || turns[other] > turns[ground])
    if (host === undefined) continue
    const turn = turns[host]
    order.splice(own, 1)
    order.splice(turn, 0, at)
    for (let moved = turn; moved <= own; moved++) turns[order[moved]] = moved
  }
  return order.map((region) => regions[region])
}

const colourOf = ({ whole }: PlannedRegion): string => whole.entry.color

const coversOf = ({ objects }: PlannedRegion): PlannedObject[] =>
  objects.filter(({ sewn: { role } }) => role !== 'outline')

/** The places at which a stroke begins and ends. A band of several, such as the arms of a cross, hides nothing that is seen. */
const endsOf = remembered(({ objects }: PlannedRegion): readonly Point[] =>
  (objects.length === 1 ? objects : []).flatMap(({ entry: { railA = [], railB = [] } }) =>
    railA.length && railB.length
      ? [pointMiddle(railA[0], railB[0]), pointMiddle(railA[railA.length - 1], railB[railB.length - 1])]
      : [],
  ),
)

const areasOf = remembered((region: PlannedRegion): Region[] =>
  coversOf(region).flatMap(({ sewn: { outline, holes } }) => ringRegions(outline, holes)),
)

const liesOn = (region: PlannedRegion, other: PlannedRegion): boolean =>
  areaOf(regionsIntersection(areasOf(region), areasOf(other))) > LIES_ON

/** Of strokes that cross or meet at a corner, either may lie on top: they stay as they were drawn. */
const endsIn = (region: PlannedRegion, other: PlannedRegion): boolean =>
  colourOf(region) === colourOf(other) && endsWithin(region, other) > endsWithin(other, region)

const endsWithin = (region: PlannedRegion, other: PlannedRegion): number =>
  endsOf(region).filter((end) =>
    coversOf(other).some(
      ({ sewn: { outline, holes = [] } }) =>
        ringContains(outline, end) && !holes.some((hole) => ringContains(hole, end)),
    ),
  ).length
