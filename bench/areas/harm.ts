// What breaks needles or ruins cloth, whatever the settings of an object are.
import { fullestHole, fullestSpot } from '../../sidecar/sewing/fullest-hole'
import type { SewnObject } from '../../sidecar/sewing/sewn-object'
import { JAG_DEFAULT_DEPTH_MM } from '../../src/shared/document/settings/sew-attributes'
import { MACHINE_MAX_STITCH_MM } from '../../src/shared/document/settings/stitch-lengths'
import type { Shape } from '../../src/shared/document/shape'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { sewingQuality } from '../sewing/quality'

const MOST_IN_HOLE = 7
/** In a circle 1 mm wide. */
const MOST_IN_SPOT = 15
const MOST_OUTSIDE_MM = 0.8

export function harmDone(shape: Shape, sewn: SewnObject): string[] {
  const { body, border } = sewn
  const { sewType, jaggedSides, jaggedDepthMm = JAG_DEFAULT_DEPTH_MM } = shape.sewAttributes
  const { longestMm, outsideMm } = sewingQuality(shape, sewn)
  const outside = outsideMm - (jaggedSides ? jaggedDepthMm : 0)
  const longest = Math.max(
    longestMm,
    border ? longestStitch(border.needles, border.breaks) / UNITS_PER_MM : 0,
  )
  const runs = [body, ...(border ? [border.needles] : [])]
  const inHole = Math.max(...runs.map((needles) => fullestHole(needles, MOST_IN_HOLE)))
  const inSpot = Math.max(...runs.map((needles) => fullestSpot(needles, MOST_IN_SPOT)))
  return [
    runs.every(({ length }) => length === 0) && sewType !== 'notSewn' && 'not a stitch, and not a word',
    runs.some((needles) => needles.some((place) => !Number.isFinite(place))) &&
      'needle points without a place',
    longest > MACHINE_MAX_STITCH_MM && `a stitch of ${longest.toFixed(1)} mm`,
    outside > MOST_OUTSIDE_MM && `thread ${outside.toFixed(1)} mm outside`,
    inHole >= MOST_IN_HOLE && `${inHole} needle points in one hole`,
    inSpot > 0 && `${inSpot} needle points within 1 mm`,
  ].filter((harm) => harm !== false)
}

function longestStitch(needles: Float64Array, breaks: readonly number[]): number {
  let longest = 0
  for (let i = 2; i < needles.length; i += 2) {
    if (breaks.includes(i / 2)) continue
    longest = Math.max(longest, Math.hypot(needles[i] - needles[i - 2], needles[i + 1] - needles[i - 1]))
  }
  return longest
}
