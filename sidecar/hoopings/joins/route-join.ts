// Finds the way of a join through gaps and thin stitching, from one end of the design to the other within its band.
import type { Point } from '../../../src/shared/geometry/point'
import { polylineSimplified } from '../../../src/shared/geometry/polyline-simplified'
import type { ThreadMap } from '../thread-map'
import type { CutCosts } from './cut-costs'
import { type Join, type JoinAxis, joinAcross } from './join'
import type { JoinPlan } from './lay-joins'

/** In the measure of the cut costs, for every step of the map. */
const COST = { onward: 0.1, sideways: 0.4, besideThread: 0.4, offWish: 0.004, atEdge: 4 }
/** Nearer to an edge of its band a join leaves stitches that cross it little room in both hoopings; in document units. */
const EDGE = 30
/** The way may leave the found one by this share of a step, to be smooth. */
const SMOOTHED = 0.9

/** @param before the join before this one, which it may not cross */
export function routedJoin(
  axis: JoinAxis,
  { band: [low, high], wish }: JoinPlan,
  before: Join | undefined,
  map: ThreadMap,
  costs: CutCosts,
): Join {
  const { step, columns } = map
  const isDown = axis === 'x'
  const origin = isDown ? map.box.minX : map.box.minY
  const start = isDown ? map.box.minY : map.box.minX
  const lanes = isDown ? columns : map.rows
  const length = isDown ? map.rows : columns
  const first = Math.ceil((low - origin) / step)
  const count = Math.floor((high - origin) / step) - first + 1
  if (count < 2 || first + count <= 0 || first >= lanes) return heldBehind(wish, before)

  // the cheapest way down to each crossing of the grid, row by row
  const placeOf = (along: number, lane: number) => (isDown ? along * columns + lane : lane * columns + along)
  const between = isDown ? costs.left : costs.above
  const ahead = isDown ? costs.above : costs.left
  const besides = isDown ? 1 : columns
  const cameFrom = new Int32Array(length * count)
  let cheapest = new Float64Array(count)
  for (let along = 0; along < length; along++) {
    const from = cameFrom.subarray(along * count, (along + 1) * count)
    for (let i = 0; i < count; i++) from[i] = i
    if (along > 0) {
      const sideways = (lane: number) =>
        COST.sideways + (lane >= 0 && lane < lanes ? ahead[placeOf(along, lane)] : 0)
      for (let i = 1; i < count; i++) {
        const cost = cheapest[i - 1] + sideways(first + i - 1)
        if (cost < cheapest[i]) {
          cheapest[i] = cost
          from[i] = from[i - 1]
        }
      }
      for (let i = count - 2; i >= 0; i--) {
        const cost = cheapest[i + 1] + sideways(first + i)
        if (cost < cheapest[i]) {
          cheapest[i] = cost
          from[i] = from[i + 1]
        }
      }
    }
    const least = before ? joinAcross(before, start + (along + 0.5) * step) + step : -Infinity
    const next = new Float64Array(count)
    for (let i = 0; i < count; i++) {
      const lane = first + i
      const across = origin + lane * step
      let cost = COST.onward + COST.offWish * Math.abs(across - wish)
      if (lane > 0 && lane < lanes) {
        const place = placeOf(along, lane)
        cost += COST.besideThread * (costs.threaded[place] + costs.threaded[place - besides])
        const cut = between[place]
        const fromEdge = Math.min(across - low, high - across)
        if (cut > 0) cost += cut + COST.atEdge * Math.max(0, 1 - fromEdge / EDGE)
      }
      next[i] = across < least ? Infinity : cheapest[i] + cost
    }
    cheapest = next
  }

  let lane = cheapest.reduce((best, cost, i) => (cost < cheapest[best] ? i : best), 0)
  if (!Number.isFinite(cheapest[lane])) return heldBehind(wish, before)
  const way: Point[] = []
  for (let along = length - 1; along >= 0; along--) {
    const across = origin + (first + lane) * step
    way.push({ x: start + (along + 1) * step, y: across }, { x: start + along * step, y: across })
    lane = cameFrom[along * count + lane]
  }
  const smooth = polylineSimplified(way.reverse(), SMOOTHED * step)
  return { along: smooth.map(({ x }) => x), across: smooth.map(({ y }) => y) }
}

/** A straight join, moved on where it would cross the one before it. */
function heldBehind(wish: number, before: Join | undefined): Join {
  if (!before || before.across.every((across) => across <= wish)) return { along: [0], across: [wish] }
  return { along: before.along, across: before.across.map((across) => Math.max(across, wish)) }
}
