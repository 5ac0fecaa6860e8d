// Where the rows of a region lie: evenly spread, opening up towards one side, or thinned out to a gradient.
import type { Point } from '../../../src/shared/geometry/point'
import type { BodySettings } from '../body-settings'
import type { FlatRegion } from '../flat-region'
import { StraightRows } from './row-space'
import { evenRows, type RegionInRows, regionInRows } from './rows'

/** With a gradation the density falls to this share of itself. */
export const LIGHTEST = 0.5

/** The rows of a region at its density; with a gradation they open up to half of it. */
export function rowPositions(region: RegionInRows, settings: BodySettings): Float64Array {
  if (!settings.gradation) return evenRows(region, settings.pitch)
  const { lowest, highest } = region
  const range = highest - lowest
  // The density falls evenly from 1 to 1/2, so that up to a share s of the way there are s − s²/4 of the rows.
  const rows = range / settings.pitch
  const v = new Float64Array(Math.max(1, Math.floor(0.75 * rows)))
  for (let row = 0; row < v.length; row++) {
    const passed = (0.75 * (row + 0.5)) / v.length
    v[row] = lowest + range * (2 - 2 * Math.sqrt(1 - passed))
  }
  return v
}

/** How dense a place is, as a share. */
export type Fade = (place: Point) => number

/** The gradation of a whole region, for rows that turn in it and for the parts beside them. */
export function gradationFade(region: FlatRegion, direction: number): Fade {
  const space = new StraightRows(direction)
  const { lowest, highest } = regionInRows(region, space)
  return ({ x, y }) => {
    const [, v] = space.ringInRows(Float64Array.of(x, y))
    const passed = Math.min(1, Math.max(0, (v - lowest) / (highest - lowest)))
    return 1 - (1 - LIGHTEST) * passed
  }
}

/**
 * Marks the rows of a gradient, whose density changes evenly between two shares. A gradient that grows denser takes
 * the rows that the opposite one leaves out: laid over each other, two colours blend without sharing their rows.
 */
export function gradientRows(count: number, start: number, end: number): Uint8Array {
  const opposite = start < end ? gradientRows(count, end, start) : null
  const picked = new Uint8Array(count)
  let owed = opposite ? 0 : 0.5
  for (let row = 0; row < count; row++) {
    owed += start + ((end - start) * (row + 0.5)) / count
    if (owed > (opposite && !opposite[row] ? 1e-9 : 1 - 1e-9)) {
      picked[row] = 1
      owed--
    }
  }
  // However open it ends, its last row lies on the edge: else feet and corners would be missing.
  if (!opposite && count > 1 && picked[count - 1] === 0) {
    const last = picked.lastIndexOf(1)
    const before = last > 0 ? picked.lastIndexOf(1, last - 1) : -1
    if (before >= 0 && count - 1 - last < (last - before) / 2) picked[last] = 0
    picked[count - 1] = 1
  }
  // A gradient of few rows keeps one, where it is densest.
  if (!picked.includes(1)) picked[start < end ? count - 1 : 0] = 1
  return picked
}
