// The line round a figure is drawn first, and the line round a pocket or a key later: it ends on the outline or runs along it. In
// thread those ends would lie there like lumps. So the longer line lies on top, wherever nobody sees what was drawn between.
import { pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { type Region, regionArea, regionRings } from '../../geometry/regions/region'
import { regionsDifference, regionsIntersection } from '../../geometry/regions/region-operations'
import { ringArea, ringLength } from '../../geometry/ring'
import { areaOf } from '../../overlap/thread-areas'
import { once, remembered } from '../../remembered'
import { isEvenStroke } from '../regions/plates'
import type { TracedRegion } from '../traced/traced-picture'
import { regionsOf, withoutSlivers } from './flattened'

const WIDEST_LINE_MM = 5
/** Where the line round a figure turns back at a sharp tip, it is so many times as wide. */
const SHARP_TIP = 1.9
/** What is drawn between two lines may cover no more of the lower one, in square document units. */
const SEEN = 60

/** The shapes, the lowest first. */
export function outlinesAbove(shapes: readonly TracedRegion[]): readonly TracedRegion[] {
  const lengths = outlineLengths(shapes)
  if (lengths.filter((length) => length > 0).length < 2) return shapes
  const boxes = shapes.map(({ points }) => pointsBox(points))
  const grid = BoxGrid.of(boxes)
  const meeting = boxes.map((box) => once(() => new Set(box ? grid.meeting(box) : [])))
  let order = shapes.map((_, at) => at)
  for (let at = shapes.length - 1; at >= 0; at--) {
    if (!lengths[at]) continue
    const own = order.indexOf(at)
    const later = order.slice(own + 1)
    const met = later.filter((other) => meeting[at]().has(other))
    const lines = met.filter((other) => lengths[other] && shapes[other].hex === shapes[at].hex)
    const shorter = new Set(
      lines.filter((other) => lengths[other] < lengths[at] && meets(shapes[other], shapes[at])),
    )
    const last = later.findLastIndex((other) => shorter.has(other))
    if (last < 0) continue
    const mayLieBelow = (other: number) =>
      shorter.has(other) ||
      (shapes[other].hex !== shapes[at].hex &&
        !isSeenOn(
          shapes[other],
          shapes[at],
          lines
            .filter((line) => meeting[other]().has(line) && later.indexOf(line) > later.indexOf(other))
            .map((line) => shapes[line]),
        ))
    // What lies on the line comes with it.
    const raised = [at]
    const left: number[] = []
    for (const other of later.slice(0, last + 1)) {
      const isOn = (one: number) => meeting[one]().has(other) && !(one === at && mayLieBelow(other))
      if (raised.some(isOn)) raised.push(other)
      else left.push(other)
    }
    if (left.some((other) => shorter.has(other)))
      order = [...order.slice(0, own), ...left, ...raised, ...later.slice(last + 1)]
  }
  return order.map((at) => shapes[at])
}

const lineOf = remembered((shape: TracedRegion): Region | null => {
  if (shape.role !== 'fill') return null
  const [region, ...others] = regionsOf(shape)
  if (!region || others.length) return null
  const { points, holes } = region
  return isEvenStroke(points, holes, WIDEST_LINE_MM, holes.length ? SHARP_TIP : undefined) ? region : null
})

/** How long the lines are that figures are drawn with, which surround more than they cover; 0 for other shapes. */
function outlineLengths(shapes: readonly TracedRegion[]): number[] {
  const spare = new Map<string, number>()
  for (const shape of shapes) {
    const line = lineOf(shape)
    if (!line) continue
    const surrounded = line.holes.reduce((sum, hole) => sum + ringArea(hole), 0)
    spare.set(shape.hex, (spare.get(shape.hex) ?? 0) + surrounded - regionArea(line))
  }
  return shapes.map((shape) => {
    const line = lineOf(shape)
    return line && spare.get(shape.hex)! > 0
      ? regionRings(line).reduce((sum, ring) => sum + ringLength(ring), 0)
      : 0
  })
}

const meets = (one: TracedRegion, other: TracedRegion): boolean =>
  areaOf(regionsIntersection(regionsOf(one), regionsOf(other))) > SEEN

/** Whether it covers a place of the line that no later line of that colour covers again. */
function isSeenOn(shape: TracedRegion, line: TracedRegion, later: readonly TracedRegion[]): boolean {
  if (shape.role !== 'fill') return true
  const covered = regionsIntersection(regionsOf(shape), regionsOf(line))
  if (areaOf(covered) <= SEEN) return false
  const left = regionsDifference(covered, later.flatMap(regionsOf))
  return areaOf(left) > SEEN && areaOf(withoutSlivers(left)) > SEEN
}
