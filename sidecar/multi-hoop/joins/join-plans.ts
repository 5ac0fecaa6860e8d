// Where the joins of a layout may run, so that both hoopings reach all that is sewn beside them.
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { Band, SplitRequest } from '../../../src/shared/multi-hoop/split'
import type { HoopingGrid } from '../hooping-grid'
import type { JoinAxis } from './join'

/** Where a join may run and where it is wished. */
export interface JoinPlan {
  band: Band
  wish: number
  /** For stretches of its way the part of the band to which it should keep. */
  holds: readonly { from: number; to: number; band: Band }[]
}

export type JoinPlans = Record<JoinAxis, JoinPlan[]>

export function joinPlans(
  { joinX, joinY, bandsX, bandsY, pieceOverlap, objects }: SplitRequest,
  grid: HoopingGrid,
): JoinPlans {
  // pieces are sewn past the join, and widened against the pull of the thread; all of that has to be in reach
  const pull = objects.reduce(
    (most, { shape }) => Math.max(most, shape?.sewAttributes.pullCompensation ?? 0),
    0,
  )
  const room = pieceOverlap + pull * UNITS_PER_MM
  const plans = (axis: JoinAxis, wishes: SplitRequest['joinX'], bands: SplitRequest['bandsX']) =>
    wishes.map((wish, boundary): JoinPlan => {
      const place = wish ?? betweenFields(grid, axis, boundary)
      const band = bands[boundary]
      if (!band) return { band: [place, place], wish: place, holds: [] }
      const inner = Math.min(room, (band[1] - band[0]) / 2)
      const [low, high] = [band[0] + inner, band[1] - inner]
      const held = Math.min(high, Math.max(low, wish ?? (low + high) / 2))
      return { band: [low, high], wish: held, holds: [] }
    })
  return { x: plans('x', joinX, bandsX), y: plans('y', joinY, bandsY) }
}

/** The middle between the fields on both sides of a boundary. */
function betweenFields({ hoopings }: HoopingGrid, axis: JoinAxis, boundary: number): number {
  const line = axis === 'x' ? 'column' : 'row'
  const [low, high] = axis === 'x' ? (['minX', 'maxX'] as const) : (['minY', 'maxY'] as const)
  const before = Math.max(...hoopings.flatMap((h) => (h[line] <= boundary ? h.field[high] : [])))
  const after = Math.min(...hoopings.flatMap((h) => (h[line] > boundary ? h.field[low] : [])))
  return Number.isFinite(before + after) ? (before + after) / 2 : Number.isFinite(before) ? before : after
}
