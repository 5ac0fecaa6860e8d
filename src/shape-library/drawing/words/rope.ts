// Strands that pass over and under one another: ropes, knots, plaits.
import { type Point, pointBetween, pointDistance } from '../../../shared/geometry/point'
import { polylineNearest } from '../../../shared/geometry/polyline'
import { ringContains } from '../../../shared/geometry/ring'
import { segmentCrossing } from '../../../shared/geometry/segment'
import { vectorBetween, vectorUnit } from '../../../shared/geometry/vector'
import { PITCH, splineWay } from '../lines/spline'
import type { Cap } from '../lines/stroke'
import { corner, type Node } from '../node'
import type { Piece } from '../piece'
import { strip } from './bands'
import { stroke } from './pen'
import { leftOf, pointOff } from './ways'

interface RopeOptions {
  readonly width: number
  /** What stays free on either side of a strand that passes over another. */
  readonly gap?: number
  readonly ends?: Cap
  /** The first strand starts under the others. */
  readonly startsUnder?: boolean
  /** Where the first strand passes over, crossing by crossing, when they don't take turns. */
  readonly isOver?: readonly boolean[]
  /** Pieces that every strand passes behind. */
  readonly fronts?: readonly Piece[]
  /** The strands have straight edges, and turn at their nodes. */
  readonly isAngular?: boolean
}

/** How finely strands are followed. */
const STEP = 0.5
/** Strands are divided evenly, so that a step may be a little longer. */
const LONGEST_STEP = 1.1 * STEP

interface Crossing {
  /** the strands that meet, and the steps at which they do */
  readonly strands: readonly [number, number]
  readonly steps: readonly [number, number]
  /** which of the two passes over: 0, 1, or not known yet */
  over?: number
}

/** The visible stretches of strands that take turns at passing over. A strand that ends where it starts is a loop. */
export function rope(ways: readonly Iterable<Node>[], options: RopeOptions): Piece[] {
  const { width, gap = 2.6, ends = 'round', startsUnder = false, isOver, fronts = [], isAngular } = options
  const strands = ways.map((way): Node[] => (isAngular ? straightWay(way) : splineWay(way, STEP)))
  const crossings = strandCrossings(strands, Math.ceil((3 * width) / STEP))
  if (isOver) settle(crossings, isOver)
  for (const strand of strands.keys()) takeTurns(crossings, strand, startsUnder)

  const reach = Math.ceil((6 * width) / STEP)
  const hidden = strands.map((strand) => strand.map(() => false))
  for (const { strands: pair, steps, over } of crossings) {
    const [upper, lower] = over === 0 ? [0, 1] : [1, 0]
    const near = (side: number) => strandPart(strands[pair[side]], steps[side], reach)
    const bridge = near(upper).points
    const { first, points } = near(lower)
    // only the stretch round this crossing: its neighbours have their own turn
    const isUnder = (i: number) =>
      strandProbes(points, i, width).some(
        (probe) => polylineNearest(bridge, probe)!.distance < width / 2 + gap,
      )
    const middle = steps[lower] - first
    for (const way of [1, -1]) {
      for (let i = middle; i in points && isUnder(i); i += way) hidden[pair[lower]][first + i] = true
    }
  }
  const covers = fronts.map((front) => front.nodes)
  strands.forEach((strand, s) => {
    strand.forEach((_, i) => {
      const probes = strandProbes(strand, i, width)
      if (covers.some((cover) => probes.some((probe) => isCovered(cover, probe, gap)))) hidden[s][i] = true
    })
  })
  return strands.flatMap((strand, s) => {
    const cut = hidden[s].indexOf(true)
    const isLoop = pointDistance(strand[0], strand[strand.length - 1]) < STEP
    return isLoop && cut >= 0
      ? seenStretches(fromStep(strand, cut), fromStep(hidden[s], cut), { width, ends: 'butt', isAngular })
      : seenStretches(strand, hidden[s], { width, ends, isAngular })
  })
}

function straightWay(way: Iterable<Node>): Node[] {
  const nodes = [...way]
  const edges = nodes.slice(1).map((to, i) => {
    const steps = Math.ceil(pointDistance(nodes[i], to) / STEP)
    return Array.from({ length: steps }, (_, step) => {
      const place = pointBetween(nodes[i], to, step / steps)
      return step === 0 ? corner(place) : place
    })
  })
  return [...edges.flat(), nodes[nodes.length - 1]]
}

/** A loop starts at a step where it is cut, so that no stretch ends at its seam. */
const fromStep = <T>(loop: readonly T[], step: number): T[] => [
  ...loop.slice(step, -1),
  ...loop.slice(0, step),
]

function strandCrossings(strands: readonly (readonly Point[])[], ownLoop: number): Crossing[] {
  const found: Crossing[] = []
  strands.forEach((strand, p) => {
    for (let q = p; q < strands.length; q++) {
      const other = strands[q]
      for (let i = 0; i < strand.length - 1; i++) {
        let next = 1
        for (let j = p === q ? i + ownLoop : 0; j < other.length - 1; j += next) {
          // what is far away comes no nearer than a step with each step
          next = Math.max(1, Math.floor(pointDistance(strand[i], other[j]) / LONGEST_STEP) - 2)
          if (next > 1) continue
          const met = segmentCrossing(strand[i], strand[i + 1], other[j], other[j + 1])
          if (met && met.shareAB < 1 && met.shareCD < 1) found.push({ strands: [p, q], steps: [i, j] })
        }
      }
    }
  })
  return found
}

/** The crossings along a strand, in order. */
const passagesOf = (crossings: readonly Crossing[], strand: number) =>
  crossings
    .flatMap((crossing) => ([0, 1] as const).map((side) => ({ crossing, side })))
    .filter(({ crossing, side }) => crossing.strands[side] === strand)
    .sort((a, b) => a.crossing.steps[a.side] - b.crossing.steps[b.side])

function settle(crossings: readonly Crossing[], isOver: readonly boolean[]): void {
  passagesOf(crossings, 0).forEach(({ crossing, side }, i) => {
    crossing.over = isOver[i] ? side : 1 - side
  })
}

/** Over, under, over, under along a strand, in step with what earlier strands have settled. */
function takeTurns(crossings: readonly Crossing[], strand: number, startsUnder: boolean): void {
  const passages = passagesOf(crossings, strand)
  const settled = passages.findIndex(({ crossing }) => crossing.over !== undefined)
  const isOver = settled >= 0 && passages[settled].crossing.over === passages[settled].side
  const shift = settled >= 0 ? settled + (isOver ? 0 : 1) : startsUnder ? 1 : 0
  passages.forEach(({ crossing, side }, i) => {
    crossing.over ??= (i + shift) % 2 === 0 ? side : 1 - side
  })
}

function strandPart(strand: readonly Point[], step: number, reach: number) {
  const first = Math.max(0, step - reach)
  return { first, points: strand.slice(first, step + reach + 1) }
}

/** Places across a strand, from edge to edge. */
function strandProbes(strand: readonly Point[], i: number, width: number): Point[] {
  const ahead = vectorUnit(
    vectorBetween(strand[Math.max(0, i - 1)], strand[Math.min(strand.length - 1, i + 1)]),
  )
  return [-1, -0.5, 0, 0.5, 1].map((share) => pointOff(strand[i], leftOf(ahead), (share * width) / 2))
}

const isCovered = (cover: readonly Point[], probe: Point, gap: number): boolean =>
  ringContains(cover, probe) || polylineNearest(cover, probe, true)!.distance < gap

function seenStretches(
  strand: readonly Node[],
  hidden: readonly boolean[],
  { width, ends, isAngular }: { width: number; ends: Cap; isAngular?: boolean },
): Piece[] {
  const pieces: Piece[] = []
  for (let from = 0; from < strand.length; from++) {
    if (hidden[from]) continue
    let to = from
    while (to + 1 < strand.length && !hidden[to + 1]) to++
    if ((to - from) * STEP >= Math.max(width, PITCH)) {
      const nodes = strand
        .slice(from, to + 1)
        .filter((node, i, { length }) =>
          isAngular ? i === 0 || node.corner || i === length - 1 : i % 4 === 0 || i === length - 1,
        )
      if (isAngular) pieces.push(strip(width, nodes).straight())
      else
        pieces.push(
          stroke(width, nodes, from === 0 ? ends : 'butt', to === strand.length - 1 ? ends : 'butt'),
        )
    }
    from = to
  }
  return pieces
}
