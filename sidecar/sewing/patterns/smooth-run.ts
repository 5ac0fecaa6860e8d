// Running stitches along a line that bends: shorter ones in its curves, so that none leaves the line by much.
import { turnAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { SHORTEST_STITCH } from '../thread'

export interface SmoothRun {
  /** The longest stitch, and the shortest that a bend may ask for. */
  stitch: number
  shortest: number
  /** How far a stitch may leave the line. */
  beside: number
  /**
   * How far into a stitch each stretch between two corners begins, as a share: lines that lie side by side want different
   * ones, so that their needle points form no lines. Without phases each stretch is divided evenly.
   */
  phase?: (stretch: number) => number
  /** Whether tight bends are corners, too: beside cloth that has to stay free no stitch may cut them off. */
  keepsBends?: true
}

/** Turns from here on are corners, with a needle point of their own. */
export const CORNER_DEG = 35
/** A bend is tight when it turns by this much within so short a way, in document units. */
const TIGHT_BEND_DEG = 50
const TIGHT_BEND = 6
/** The first and the last stitch of a stretch may be this share of the others. */
const LEAST_SHARE = 0.4

export function smoothRun(
  line: readonly Point[],
  { stitch, shortest, beside, phase, keepsBends }: SmoothRun,
): Point[] {
  const needles = [line[0]]
  const turns = turnsAlong(line, keepsBends)
  let stretch = 0
  let group = { first: line[0], at: 0 }
  for (let begin = 0, end = 1; end < line.length; end++) {
    if (turns[end] < CORNER_DEG) continue
    // How many stitches each step of the line takes.
    const steps: number[] = []
    let total = 0
    for (let i = begin; i < end; i++) {
      const length = pointDistance(line[i], line[i + 1])
      const bend = (i > begin ? turns[i] / 2 : 0) + (i + 1 < end ? turns[i + 1] / 2 : 0)
      const radius = bend > 0 ? (length * 180) / Math.PI / bend : Infinity
      steps.push(length / Math.max(shortest, Math.min(stitch, Math.sqrt(8 * beside * radius))))
      total += steps[steps.length - 1]
    }
    const apart = phase ? 1 : total / Math.max(1, Math.round(total))
    let next = phase ? LEAST_SHARE + phase(stretch++) * (1 - LEAST_SHARE) : apart
    let passed = 0
    steps.forEach((step, i) => {
      for (; next <= passed + step && next <= total - LEAST_SHARE; next += apart) {
        needles.push(pointBetween(line[begin + i], line[begin + i + 1], (next - passed) / step))
      }
      passed += step
    })
    // Corners that lie together share a needle point in their middle.
    const last = needles.length - 1
    if (last > 0 && last === group.at && pointDistance(group.first, line[end]) < SHORTEST_STITCH) {
      needles[last] = pointMiddle(group.first, line[end])
    } else {
      group = { first: line[end], at: needles.length }
      needles.push(line[end])
    }
    begin = end
  }
  return needles
}

/** How far a line turns at each point, in degrees. Of bends that are kept, the middle has the turn of the whole. */
function turnsAlong(line: readonly Point[], keepsBends = false): number[] {
  const last = line.length - 1
  const signed = line.map((point, i) =>
    i === 0 || i === last ? 180 : turnAngle(line[i - 1], point, line[i + 1]),
  )
  const turns = signed.map(Math.abs)
  if (!keepsBends) return turns
  for (let first = 1; first < last; first++) {
    let whole = 0
    let end = first
    for (; end < last && turns[end] < CORNER_DEG; end++) {
      if (pointDistance(line[first], line[end]) > TIGHT_BEND) break
      whole += signed[end]
    }
    if (Math.abs(whole) < TIGHT_BEND_DEG) continue
    let middle = first
    for (let passed = signed[first]; passed / whole < 0.5; passed += signed[middle]) middle++
    turns[middle] = Math.abs(whole)
    first = end - 1
  }
  return turns
}
