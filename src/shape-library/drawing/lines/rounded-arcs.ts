import { CURVE_CORNER_DEG, distinctNodes } from '../../../shared/geometry/curve-corners'
import { addCurveSegment } from '../../../shared/geometry/curved-outline'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { MOST_ARC_TURN, ringTurns, SQUARE, type Stretch, stretched } from './found-corners'

/** Arcs of fewer steps are corners on purpose. */
const LEAST_ARC_STEPS = 3
/** Into steps of about this many degrees an arc is divided. */
const SMOOTH_TURN = 14
/** Of the median step; a longer one is a straight side between arcs. */
const LONGEST_STEP = 1.5
const MOST_ROUNDS = 4

/** Puts nodes between the steps of coarsely drawn arcs, so that they sew as curves. */
export function arcsRounded(
  ring: readonly Point[],
  stretches: readonly Stretch[] = SQUARE,
): readonly Point[] {
  let result = ring
  for (let round = 0; round < MOST_ROUNDS; round++) {
    const nodes = distinctNodes(result, true, 1e-9).map((index) => result[index])
    const pieces = nodes.map(() => 1)
    for (const stretch of stretches) divideArcs(stretched(nodes, stretch), pieces)
    if (pieces.every((count) => count === 1)) break
    const smooth = nodes.map(() => false)
    const line: Point[] = []
    for (let i = 0; i < nodes.length; i++) addCurveSegment(line, nodes, smooth, i, pieces[i])
    result = line
  }
  return result
}

/** Notes for each node of an arc into how many pieces the step that leads on from it is divided. */
function divideArcs(nodes: readonly Point[], pieces: number[]): void {
  const count = nodes.length
  const turns = ringTurns(nodes)
  const isStep = turns.map((turn) => Math.abs(turn) >= CURVE_CORNER_DEG && Math.abs(turn) < MOST_ARC_TURN)
  const isWhole = isStep.every(Boolean)
  const starts = isWhole
    ? [0]
    : isStep.flatMap((step, i) => (step && !isStep[(i + count - 1) % count] ? [i] : []))
  for (const start of starts) {
    let steps = 1
    while (steps < count && isStep[(start + steps) % count]) steps++
    const run = Array.from({ length: steps }, (_, k) => (start + k) % count)
    if (steps < LEAST_ARC_STEPS || run.some((i) => turns[i] * turns[start] < 0)) continue
    const edges = isWhole ? run : run.slice(0, -1)
    const lengths = edges.map((i) => pointDistance(nodes[i], nodes[(i + 1) % count]))
    const median = lengths.toSorted((a, b) => a - b)[lengths.length >> 1]
    edges.forEach((i, k) => {
      if (lengths[k] > LONGEST_STEP * median) return
      const turn = (Math.abs(turns[i]) + Math.abs(turns[(i + 1) % count])) / 2
      pieces[i] = Math.max(pieces[i], Math.ceil(turn / SMOOTH_TURN))
    })
  }
}
