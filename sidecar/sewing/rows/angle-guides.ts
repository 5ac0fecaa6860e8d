// Angle guides: lines that the rows of a fill follow. One guide is repeated row by row; between two the rows change from
// the one to the other.
import { angleWithin, vectorAngle } from '../../../src/shared/geometry/angle'
import type { Point } from '../../../src/shared/geometry/point'
import {
  vectorBetween,
  vectorDot,
  vectorLength,
  vectorScaled,
  vectorSum,
} from '../../../src/shared/geometry/vector'
import { BentRows, type RowSpace, StraightRows } from './row-space'
import { smoothedRail } from './smoothed-rail'

type Guide = readonly Point[]

/** The rows turn through the corners of a guide in a curve that their stitches can follow. In document units. */
const ROUNDED = 50

/** The rows that follow the guides, and how much wider than their pitch they lie at the widest place. */
export function guidedRows(guides: readonly Guide[]): { space: RowSpace; widest: number } | null {
  const ways = guides
    .map((guide) => ({ guide, way: vectorBetween(guide[0], guide[guide.length - 1]) }))
    .filter(({ way }) => vectorLength(way) > 1)
  if (ways.length === 0) return null
  // A second guide may have been drawn the other way round.
  const main = ways[0].way
  const mean = ways.reduce(
    (sum, { way }) =>
      vectorSum(sum, vectorScaled(way, (vectorDot(way, main) < 0 ? -1 : 1) / vectorLength(way))),
    { x: 0, y: 0 },
  )
  const degrees = angleWithin(vectorAngle(mean))
  const heights = ways
    .map(({ guide }) => smoothedRail(guide, [0, guide.length - 1], ROUNDED).points)
    .map((guide) => new GuideHeight(guide, new StraightRows(degrees)))
    .sort((a, b) => a.mean - b.mean)
  const low = heights[0]
  const high = heights[heights.length - 1]
  const apart = high.mean - low.mean
  if (apart < 1) {
    const bend = {
      toRow: (u: number, across: number) => across - low.at(u),
      toCloth: (u: number, v: number) => v + low.at(u),
    }
    return { space: new BentRows(degrees, bend), widest: 1 }
  }

  /** Where guides come close or cross, the rows still keep an order. */
  const gap = (u: number) => Math.max(apart / 10, high.at(u) - low.at(u))
  const bend = {
    toRow(u: number, across: number) {
      const above = across - low.at(u)
      if (above <= 0) return above
      return above < gap(u) ? (above / gap(u)) * apart : above - gap(u) + apart
    },
    toCloth(u: number, v: number) {
      if (v <= 0) return low.at(u) + v
      return low.at(u) + (v < apart ? (v / apart) * gap(u) : v - apart + gap(u))
    },
  }
  const widest = [...low.places, ...high.places].reduce((most, u) => Math.max(most, gap(u) / apart), 1)
  return { space: new BentRows(degrees, bend), widest }
}

/** How far a guide lies across the rows at each place along them; beyond its ends it runs on as it ended. */
class GuideHeight {
  readonly places: number[] = []
  readonly mean: number
  readonly #heights: number[] = []

  constructor(guide: Guide, straight: StraightRows) {
    const flat = straight.ringInRows(Float64Array.from(guide.flatMap(({ x, y }) => [x, y])))
    const backwards = flat[flat.length - 2] < flat[0]
    let sum = 0
    for (let k = 0; k < guide.length; k++) {
      const i = backwards ? guide.length - 1 - k : k
      const place = flat[i * 2]
      const last = this.places.length - 1
      // A guide that turns back on itself is followed where it gets ahead.
      if (last >= 0 && place < this.places[last] + 1) continue
      if (last >= 0) sum += ((flat[i * 2 + 1] + this.#heights[last]) / 2) * (place - this.places[last])
      this.places.push(place)
      this.#heights.push(flat[i * 2 + 1])
    }
    const length = this.places[this.places.length - 1] - this.places[0]
    this.mean = length > 0 ? sum / length : this.#heights[0]
  }

  at(u: number): number {
    const { places } = this
    const heights = this.#heights
    if (places.length < 2) return heights[0]
    let low = 1
    let high = places.length - 1
    while (low < high) {
      const middle = (low + high) >> 1
      if (places[middle] < u) low = middle + 1
      else high = middle
    }
    const share = (u - places[low - 1]) / (places[low] - places[low - 1])
    return heights[low - 1] + (heights[low] - heights[low - 1]) * share
  }
}
