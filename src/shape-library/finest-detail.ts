// The narrowest wall, gap or hole of a shape: it tells how small the shape can be sewn, and whether it has room for a border.
import { radians } from '../shared/geometry/angle'
import { BoxGrid } from '../shared/geometry/box-grid'
import { type Point, pointBetween, pointDistance } from '../shared/geometry/point'
import { ringClockwise, ringContains } from '../shared/geometry/ring'
import type { LibraryShapePart, Ring } from './model'

/** Wider ones are not looked for. All lengths are of the frame from -1 to 1. */
const WIDEST = 0.3
/** Edges are looked at in steps of this length. */
const STEP = 0.05
/** A narrow place that is shorter is a tip or a nook, which sews as it is. */
const SHORTEST = 0.08
/** Parts that are nearer to each other touch. */
const TOUCHING = 0.015
/** Two edges bound a wall when they run side by side; between others is a tip. */
const SIDE_BY_SIDE = Math.cos(radians(15))

/** Narrower walls are all short stitches, and narrower gaps close, in millimetres. */
const LEAST_WALL_MM = 1
const LEAST_GAP_MM = 0.8
/** What a border needs, which takes half its width from either side of a wall or a gap. */
const LEAST_WITH_BORDER_MM = 3
/** Drawings are made for this size. */
const USUAL_SIZE_MM = 40

export interface SewingRoom {
  readonly minSizeMm?: number
  readonly borderOff?: true
}

export function sewingRoom(parts: readonly LibraryShapePart[]): SewingRoom {
  const { wall, gap } = finestDetails(parts)
  const narrowest = Math.min(wall, gap)
  if (narrowest >= WIDEST) return {}
  const hasNoRoom = (narrowest * USUAL_SIZE_MM) / 2 < LEAST_WITH_BORDER_MM
  const minSizeMm = Math.round(2 * Math.max(LEAST_WALL_MM / wall, LEAST_GAP_MM / gap))
  return { minSizeMm, ...(hasNoRoom && { borderOff: true }) }
}

/** How wide the narrowest wall and gap are. What lies on another part doesn't count: its border alone shows it. */
function finestDetails(parts: readonly LibraryShapePart[]): { wall: number; gap: number } {
  const free = parts.filter((part, i) => !parts.slice(0, i).some((other) => liesOn(part, other)))
  const edges = free.flatMap(({ outline, holes = [] }, part) => [
    edgeSteps(ringClockwise(outline), part),
    ...holes.map((hole) => edgeSteps(ringClockwise(hole).toReversed(), part)),
  ])
  const steps = edges.flat()
  const bounds = new Float64Array(steps.length * 4)
  steps.forEach(({ x, y, alongX, alongY, length }, i) => {
    const [across, down] = [Math.abs(alongX * length) / 2, Math.abs(alongY * length) / 2]
    bounds.set([x - across, y - down, x + across, y + down], i * 4)
  })
  const grid = new BoxGrid(bounds)
  const isCovered = (point: Point) => free.some((part) => partCovers(part, point))
  const gapAt = (step: EdgeStep) => {
    const width = widthAt(step, -1, steps, grid)
    // another part may lie over the gap
    const middle = { x: step.x + (step.alongY * width) / 2, y: step.y - (step.alongX * width) / 2 }
    return width < WIDEST && isCovered(middle) ? WIDEST : width
  }
  const narrowest = (widthOf: (step: EdgeStep) => number) =>
    Math.min(...edges.map((edge) => narrowestStretch(edge, edge.map(widthOf))))
  return { wall: narrowest((step) => widthAt(step, 1, steps, grid)), gap: narrowest(gapAt) }
}

const partCovers = ({ outline, holes = [] }: LibraryShapePart, point: Point): boolean =>
  ringContains(outline, point) && !holes.some((hole) => ringContains(hole, point))

const liesOn = ({ outline }: LibraryShapePart, other: LibraryShapePart): boolean =>
  outline.every((point) => partCovers(other, point))

/** A short straight piece of an edge, by its middle and its direction. The inside of the part is to its right. */
interface EdgeStep {
  readonly x: number
  readonly y: number
  readonly alongX: number
  readonly alongY: number
  readonly length: number
  readonly part: number
}

const edgeSteps = (ring: Ring, part: number): EdgeStep[] =>
  ring.flatMap((from, i) => {
    const to = ring[(i + 1) % ring.length]
    const edge = pointDistance(from, to)
    const count = Math.ceil(edge / STEP)
    const along = { alongX: (to.x - from.x) / edge, alongY: (to.y - from.y) / edge }
    return Array.from({ length: count }, (_, k) => ({
      ...pointBetween(from, to, (k + 0.5) / count),
      ...along,
      length: edge / count,
      part,
    }))
  })

/** How far it is straight across to the edge on the other side, if that runs side by side with this one. */
function widthAt(step: EdgeStep, side: 1 | -1, steps: readonly EdgeStep[], grid: BoxGrid): number {
  const { x, y, alongX, alongY, part } = step
  const [acrossX, acrossY] = [-alongY * side, alongX * side]
  const [endX, endY] = [x + acrossX * WIDEST, y + acrossY * WIDEST]
  let nearest = WIDEST
  let across: EdgeStep | null = null
  grid.eachMeeting(Math.min(x, endX), Math.min(y, endY), Math.max(x, endX), Math.max(y, endY), (i) => {
    const other = steps[i]
    if (other === step || (side === 1 && other.part !== part)) return
    const turn = acrossX * other.alongY - acrossY * other.alongX
    if (Math.abs(turn) < 1e-9) return
    const [awayX, awayY] = [other.x - x, other.y - y]
    const distance = (awayX * other.alongY - awayY * other.alongX) / turn
    const beside = (awayX * acrossY - awayY * acrossX) / turn
    if (distance > 1e-6 && distance < nearest && Math.abs(beside) <= other.length / 2 + 1e-9) {
      nearest = distance
      across = other
    }
  })
  const { alongX: otherX, alongY: otherY } = across ?? step
  const isWall = alongX * otherX + alongY * otherY < -SIDE_BY_SIDE && nearest > TOUCHING
  return isWall ? nearest : WIDEST
}

/** How wide the narrowest place is that goes on for a while. */
function narrowestStretch(edge: readonly EdgeStep[], widths: readonly number[]): number {
  const stretches = edge.map((_, first) => {
    let widest = 0
    let length = 0
    for (let i = first; length < SHORTEST && i < first + edge.length; i++) {
      widest = Math.max(widest, widths[i % edge.length])
      length += edge[i % edge.length].length
    }
    return widest
  })
  return Math.min(...stretches)
}
