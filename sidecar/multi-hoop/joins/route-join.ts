// Finds the way of a join through gaps and thin stitching, from one end of the design to the other within its band.
import { polylineSimplified } from '../../../src/shared/geometry/polyline-simplified'
import type { ThreadRaster } from '../thread-raster'
import { cheapestWay } from './cheapest-way'
import type { CutCosts } from './cut-costs'
import { type Join, type JoinAxis, joinAcross } from './join'
import type { JoinPlan } from './join-plans'

/** In the measure of the cut costs, for every step of the raster. */
const COST = { onward: 0.1, sideways: 0.4, besideThread: 0.4, offWish: 0.004, atEdge: 4, overMark: 20 }
/** Nearer to an edge of its band a join leaves stitches that cross it little room in both hoopings; in document units. */
const EDGE = 30
/** The way may leave the found one by this share of a step, to be smooth. */
const SMOOTHED = 0.9

/** @param before the join before this one, which it may not cross */
export function routedJoin(
  axis: JoinAxis,
  { band: [low, high], wish, holds }: JoinPlan,
  before: Join | undefined,
  raster: ThreadRaster,
  costs: CutCosts,
): Join {
  const { step, columns, rows, box } = raster
  const isDown = axis === 'x'
  const [origin, start] = isDown ? [box.minX, box.minY] : [box.minY, box.minX]
  const [width, length] = isDown ? [columns, rows] : [rows, columns]

  // the lanes run between the places of the raster; outside it is bare cloth
  const first = Math.ceil((low - origin) / step)
  const count = Math.floor((high - origin) / step) - first + 1
  if (count < 2 || first + count <= 0 || first >= width) return heldBehind(wish, before)
  const acrossAt = (lane: number) => origin + (first + lane) * step
  const placeAt = (along: number, column: number) =>
    isDown ? along * columns + column : column * columns + along
  const besides = isDown ? costs.left : costs.above
  const ahead = isDown ? costs.above : costs.left
  const least = Float64Array.from({ length }, (_, along) =>
    before ? joinAcross(before, start + (along + 0.5) * step) + step : -Infinity,
  )

  const lowest = new Float64Array(length).fill(low)
  const highest = new Float64Array(length).fill(high)
  for (const { from, to, band } of holds) {
    const end = Math.min(length, Math.ceil((to - start) / step))
    for (let along = Math.max(0, Math.floor((from - start) / step)); along < end; along++) {
      lowest[along] = Math.max(lowest[along], band[0])
      highest[along] = Math.min(highest[along], band[1])
    }
  }

  const way = cheapestWay({
    length,
    count,
    onward(along, lane) {
      const across = acrossAt(lane)
      if (across < least[along]) return Infinity
      const isOff = across < lowest[along] || across > highest[along]
      const cost = COST.onward + COST.offWish * Math.abs(across - wish) + (isOff ? COST.overMark : 0)
      const column = first + lane
      if (column <= 0 || column >= width) return cost
      const place = placeAt(along, column)
      const thread = costs.threaded[place] + costs.threaded[placeAt(along, column - 1)]
      const fromEdge = Math.min(across - low, high - across)
      const atEdge = besides[place] > 0 ? COST.atEdge * Math.max(0, 1 - fromEdge / EDGE) : 0
      return cost + COST.besideThread * thread + besides[place] + atEdge
    },
    sideways(along, lane) {
      const column = first + lane
      return COST.sideways + (column >= 0 && column < width ? ahead[placeAt(along, column)] : 0)
    },
  })
  if (!way) return heldBehind(wish, before)
  const line = way.flatMap((lane, along) =>
    [along, along + 1].map((end) => ({ x: start + end * step, y: acrossAt(lane) })),
  )
  const smooth = polylineSimplified(line, SMOOTHED * step)
  return { along: smooth.map(({ x }) => x), across: smooth.map(({ y }) => y) }
}

/** A straight join, moved on where it would cross the one before it. */
function heldBehind(wish: number, before: Join | undefined): Join {
  if (!before || before.across.every((across) => across <= wish)) return { along: [0], across: [wish] }
  return { along: before.along, across: before.across.map((across) => Math.max(across, wish)) }
}
