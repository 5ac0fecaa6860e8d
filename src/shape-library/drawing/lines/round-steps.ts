// Which nodes of a straight-edged outline are steps of something round: a disc, a heart, the shoulder of a jug.
import { radians } from '../../../shared/geometry/angle'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { ringTurns } from './found-corners'

/** Sharper turns are corners, in degrees. */
const MOST_TURN = 58
/** A flatter node may lie on either side of a bend. */
const FLAT = 4
/** Fewer nodes that turn the same way are a cut corner. */
const LEAST_STEPS = 3
/** Of the median step; a longer edge is a straight side. */
const LONGEST_STEP = 1.8
/** Of the median turn; a sharper one is a corner among bends. */
const SHARPEST_STEP = 2.4
/** By how much a curve may leave an edge, in the frame from -1 to 1; octagons stay what they are. */
const MOST_MOVED = 0.05

const median = (values: readonly number[]): number => values.toSorted((a, b) => a - b)[values.length >> 1]

/** Tells of each node whether the outline bends through it. */
export function roundSteps(ring: readonly Point[]): boolean[] {
  const count = ring.length
  const turns = ringTurns(ring)
  const lengths = ring.map((node, i) => pointDistance(node, ring[(i + 1) % count]))
  const round = ring.map(() => false)
  for (const run of bends(turns)) {
    const step = median(run.slice(0, -1).map((i) => lengths[i]))
    const turn = median(run.map((i) => Math.abs(turns[i])))
    const moved = (step / 2) * Math.tan(radians(turn) / 4)
    if (run.length < LEAST_STEPS || moved > MOST_MOVED) continue
    for (const i of run) {
      const longest = Math.max(lengths[i], lengths[(i + count - 1) % count])
      round[i] = longest <= LONGEST_STEP * step && Math.abs(turns[i]) <= Math.max(FLAT, SHARPEST_STEP * turn)
    }
  }
  return round
}

/** Runs of nodes that turn softly and to the same side. */
function bends(turns: readonly number[]): number[][] {
  const count = turns.length
  const goesOn = turns.map((turn, i) => {
    const before = turns[(i + count - 1) % count]
    const isSoft = Math.max(Math.abs(turn), Math.abs(before)) <= MOST_TURN
    return isSoft && (turn * before > 0 || Math.min(Math.abs(turn), Math.abs(before)) < FLAT)
  })
  const start = goesOn.indexOf(false)
  const runs: number[][] = []
  for (let k = 0; k < count; k++) {
    const i = (k + Math.max(0, start)) % count
    if (k > 0 && goesOn[i]) runs[runs.length - 1].push(i)
    else runs.push([i])
  }
  return runs
}
