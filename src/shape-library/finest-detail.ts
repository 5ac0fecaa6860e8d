// The narrowest wall, gap or hole of a shape: it tells how small the shape can be sewn, and which parts have room for a border.
import { radians } from '../shared/geometry/angle'
import { BoxGrid } from '../shared/geometry/box-grid'
import { type Point, pointBetween, pointDistance } from '../shared/geometry/point'
import { ringArea, ringClockwise, ringContains, ringLength } from '../shared/geometry/ring'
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

/** Below this size it doesn't sew cleanly; undefined for a shape without fine details. */
export function smallestCleanSizeMm(parts: readonly LibraryShapePart[]): number | undefined {
  const free = parts.filter((part, i) => !parts.slice(0, i).some((other) => liesOn(part, other)))
  const edges = new Edges(free, WIDEST)
  const { wall, gap } = edges.narrowest(edges.all)
  if (Math.min(wall, gap) >= WIDEST) return undefined
  return Math.round(2 * Math.max(LEAST_WALL_MM / wall, LEAST_GAP_MM / gap))
}

/** What has to stay of a wall between two borders, and of a gap, so that both are still seen. */
const LEAST_BETWEEN_MM = 1
/** A border that is larger than so much of its part would be most of what is seen. */
const LARGEST_BORDER = 0.62
/** A border may take so much of a hole, whose half lies inside it, that its shape is still seen. */
const LARGEST_IN_HOLE = 0.85
/** Parts whose areas differ by less than this have borders together, or none. */
const ALIKE = 1.5

export interface BorderRoom {
  readonly outline: boolean
  readonly holes: boolean
}

/** Whether a border has room round each part, and in its holes, when the shape is placed in a size. */
export function borderRoom(
  parts: readonly LibraryShapePart[],
  sizeMm: number,
  borderMm: number,
): BorderRoom[] {
  const unit = 2 / sizeMm
  const least = (borderMm + LEAST_BETWEEN_MM) * unit
  const edges = new Edges(parts, least)
  const rooms = parts.map(({ outline, holes = [] }, part) => {
    const [outer, ...inner] = edges.of(part)
    const hasRoom = (some: readonly EdgeStep[][]) => {
      const { wall, gap } = edges.narrowest(some)
      return Math.min(wall, gap) >= least
    }
    const area = holes.reduce((rest, hole) => rest - ringArea(hole), ringArea(outline))
    const length = holes.reduce((sum, hole) => sum + ringLength(hole), ringLength(outline))
    const isLight = length * borderMm * unit <= LARGEST_BORDER * area
    const staysOpen = (hole: Ring) =>
      (ringLength(hole) * borderMm * unit) / 2 <= LARGEST_IN_HOLE * ringArea(hole)
    const hasOpenHoles = isLight && holes.every(staysOpen) && hasRoom(inner)
    return { area, outline: isLight && hasRoom([outer]), holes: hasOpenHoles }
  })
  // the toes of a paw look alike
  const isLike = (area: number) => (other: { area: number }) =>
    other.area < area * ALIKE && other.area > area / ALIKE
  return rooms.map(({ area, holes }) => {
    const alike = rooms.filter(isLike(area))
    return { outline: alike.every(({ outline }) => outline), holes }
  })
}

/** The edges of parts in short steps, with how wide the walls and gaps beside them are. */
class Edges {
  readonly #rings: readonly EdgeStep[][][]
  readonly #steps: readonly EdgeStep[]
  readonly #grid: BoxGrid

  constructor(
    private readonly parts: readonly LibraryShapePart[],
    /** Wider places are not looked for. */
    private readonly widest: number,
  ) {
    this.#rings = parts.map(({ outline, holes = [] }, part) => [
      edgeSteps(ringClockwise(outline), part),
      ...holes.map((hole) => edgeSteps(ringClockwise(hole).toReversed(), part)),
    ])
    this.#steps = this.all.flat()
    const bounds = new Float64Array(this.#steps.length * 4)
    this.#steps.forEach(({ x, y, alongX, alongY, length }, i) => {
      const [across, down] = [Math.abs(alongX * length) / 2, Math.abs(alongY * length) / 2]
      bounds.set([x - across, y - down, x + across, y + down], i * 4)
    })
    this.#grid = new BoxGrid(bounds)
  }

  get all(): EdgeStep[][] {
    return this.#rings.flat()
  }

  /** The outline of a part, then its holes. */
  of(part: number): readonly EdgeStep[][] {
    return this.#rings[part]
  }

  narrowest(edges: readonly EdgeStep[][]): { wall: number; gap: number } {
    const narrowest = (widthOf: (step: EdgeStep) => number) =>
      Math.min(this.widest, ...edges.map((edge) => narrowestStretch(edge, edge.map(widthOf))))
    return { wall: narrowest((step) => this.#widthAt(step, 1)), gap: narrowest((step) => this.#gapAt(step)) }
  }

  #gapAt(step: EdgeStep): number {
    const width = this.#widthAt(step, -1)
    // another part may lie over the gap
    const middle = { x: step.x + (step.alongY * width) / 2, y: step.y - (step.alongX * width) / 2 }
    const isCovered = width < this.widest && this.parts.some((part) => partCovers(part, middle))
    return isCovered ? this.widest : width
  }

  /** How far it is straight across to the edge on the other side, if that runs side by side with this one. */
  #widthAt(step: EdgeStep, side: 1 | -1): number {
    const { x, y, alongX, alongY, part } = step
    const [acrossX, acrossY] = [-alongY * side, alongX * side]
    const [endX, endY] = [x + acrossX * this.widest, y + acrossY * this.widest]
    let nearest = this.widest
    let across: EdgeStep | null = null
    this.#grid.eachMeeting(
      Math.min(x, endX),
      Math.min(y, endY),
      Math.max(x, endX),
      Math.max(y, endY),
      (i) => {
        const other = this.#steps[i]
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
      },
    )
    const { alongX: otherX, alongY: otherY } = across ?? step
    const isWall = alongX * otherX + alongY * otherY < -SIDE_BY_SIDE && nearest > TOUCHING
    return isWall ? nearest : this.widest
  }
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
