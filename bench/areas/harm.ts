// What breaks needles or ruins cloth, whatever the settings of an object are.
import { fullestHole } from '../../sidecar/sewing/fullest-hole'
import type { SewingQuality } from '../../sidecar/sewing/quality'
import { MACHINE_MAX_STITCH_MM } from '../../src/shared/document/settings/stitch-lengths'

const MOST_IN_HOLE = 7
const MOST_OUTSIDE_MM = 0.8

export function harmDone({ longestMm, outsideMm }: SewingQuality, body: Float64Array): string[] {
  const inHole = fullestHole(body)
  return [
    body.some((place) => !Number.isFinite(place)) && 'needle points without a place',
    longestMm > MACHINE_MAX_STITCH_MM && `a stitch of ${longestMm.toFixed(1)} mm`,
    outsideMm > MOST_OUTSIDE_MM && `thread ${outsideMm.toFixed(1)} mm outside`,
    inHole >= MOST_IN_HOLE && `${inHole} needle points in one hole`,
  ].filter((harm) => harm !== false)
}
