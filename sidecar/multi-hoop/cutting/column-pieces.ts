// A satin column cut across its rails, between two stitches.
import { columnRails, encodeSatinColumn } from '../../../src/shared/document/satin-column'
import type { Shape } from '../../../src/shared/document/shape'
import { pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { polylineLength } from '../../../src/shared/geometry/polyline'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { SplitPiece } from '../../../src/shared/multi-hoop/split'
import type { Rung } from '../../sewing/rows/ladder'
import type { HoopingGround } from './ground'
import { columnRungs } from './rungs'

/** The column is looked at every so many document units. */
const STEP = 2

/**
 * Each piece runs on a little under those that are sewn after it. Null for an object without rails or without a cut, and for a
 * column that is somewhere too wide for any hooping.
 */
export function hoopedColumnPieces(
  shape: Shape,
  overlap: number,
  ground: HoopingGround,
): SplitPiece[] | null {
  const rails = columnRails(shape)
  if (!rails || rails.railA.length < 2 || rails.railB.length < 2) return null
  const paired = shape.railsPaired === true && rails.railA.length === rails.railB.length
  const column = columnRungs(rails.railA, rails.railB, paired)
  const widened = (shape.sewAttributes.pullCompensation ?? 0) * UNITS_PER_MM

  const length = Math.max(polylineLength(rails.railA), polylineLength(rails.railB))
  const steps = Math.max(2, Math.ceil(length / STEP))
  const places = Array.from({ length: steps + 1 }, (_, i) => (column.last * i) / steps)
  const rungs = places.map(column.rung)
  const reaches = (hooping: number, { a, b }: Rung) =>
    ground.isInReach(hooping, a.x, a.y, widened) && ground.isInReach(hooping, b.x, b.y, widened)
  // Asked first, for what is shared counts as sewn there.
  const sharing = [...ground.territories.keys()]
  if (!rungs.every((rung) => sharing.some((hooping) => reaches(hooping, rung)))) return null

  const ends = rungs.slice(1).flatMap(({ a, b }) => [a.x, a.y, b.x, b.y])
  const hoopings = ground.share({ ends: Float64Array.from(ends), widened })

  /** Walks on from a cut as long as the hooping reaches, so far as the overlap goes. */
  const runOn = (hooping: number, from: number, direction: 1 | -1): number => {
    let at = from
    let walked = 0
    const middle = ({ a, b }: Rung) => pointMiddle(a, b)
    while (walked < overlap && rungs[at + direction] && reaches(hooping, rungs[at + direction])) {
      walked += pointDistance(middle(rungs[at]), middle(rungs[at + direction]))
      at += direction
    }
    return at
  }

  const pieces: SplitPiece[] = []
  for (let from = 0, to = 0; from < steps; from = to) {
    const hooping = hoopings[from]
    while (to < steps && hoopings[to] === hooping) to++
    const start = hoopings[from - 1] > hooping ? runOn(hooping, from, -1) : from
    const end = hoopings[to] > hooping ? runOn(hooping, to, 1) : to
    const { railA, railB } = column.rails(places[start], places[end])
    const geometry = { ...encodeSatinColumn(railA, railB), ...(paired && { railsPaired: true }) }
    pieces.push({ cell: hooping, geometry })
  }
  return pieces.length > 1 ? pieces.sort((a, b) => a.cell - b.cell) : null
}
