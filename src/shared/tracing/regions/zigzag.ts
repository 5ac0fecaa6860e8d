// A column turns its stitches round every corner, and rounds it. The waves on a shield keep theirs when all stitches run straight
// across the whole band.
import { pointMiddle } from '../../geometry/point'
import { polylineResampled } from '../../geometry/polyline'
import { vectorBetween, vectorDot, vectorRight, vectorUnit } from '../../geometry/vector'
import type { PairedRails } from '../traced/region-columns'
import { columnWidth } from './slimmed-columns'

const LOOKS = 40
/** So often it turns back, each time by more than this share of its width. */
const FEWEST_TURNS = 3
const LEAST_SWING = 0.15
/** Where it runs steeper, straight stitches would make it thinner. */
const STEEPEST = 1
/** In document units. A finer line has no corners to lose. */
const NARROWEST = 15

export function isZigzag(column: PairedRails): boolean {
  const width = columnWidth(column)
  if (width < NARROWEST) return false
  const middle = polylineResampled(
    column.railA.map((a, i) => pointMiddle(a, column.railB[i])),
    LOOKS,
  )
  const along = vectorUnit(vectorBetween(middle[0], middle[LOOKS - 1]))
  const steps = middle.slice(1).map((place, i) => vectorBetween(middle[i], place))
  const isSteep = steps.some(
    (step) => Math.abs(vectorDot(step, vectorRight(along))) > STEEPEST * vectorDot(step, along),
  )
  const across = middle.map((place) => vectorDot(vectorBetween(middle[0], place), vectorRight(along)))
  return !isSteep && turnsIn(across, LEAST_SWING * width) >= FEWEST_TURNS
}

/** How often the values turn back by more than that. */
function turnsIn(values: readonly number[], least: number): number {
  let [turns, way, farthest] = [0, 0, values[0]]
  for (const value of values) {
    const back = value - farthest
    if (way === 0 ? Math.abs(back) > least : back * way < -least) {
      if (way) turns++
      way = Math.sign(back)
      farthest = value
    } else if (back * way > 0) farthest = value
  }
  return turns
}
