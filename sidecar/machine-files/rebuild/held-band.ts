import { BAND_CROSSINGS } from '../../../src/shared/document/settings/densities'
import { STEIL_WIDTH_RANGE_MM } from '../../../src/shared/document/settings/setting-ranges'
import { polylineLength } from '../../../src/shared/geometry/polyline'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import type { RebuiltObject } from '../../../src/shared/machine-files/read-file'
import { rowMiddle } from '../recognition/rows'
import type { SurfaceStretch } from '../recognition/stretches'
import { heldDensity } from './sewn-anew'
import { simplifiedLine } from './simplified-line'

const TOLERANCE = 1.5

/**
 * The zigzag that held fabric until its cover came: a line with a width. A column that others hide would be left out where
 * overlaps are removed.
 */
export function heldBand(
  design: MachineDesign,
  { rows, from, to }: SurfaceStretch,
  color: string,
): RebuiltObject {
  const middles = rows.map((row) => rowMiddle(design, row))
  const points = simplifiedLine(middles, TOLERANCE)
  const lengths = rows.map(({ length }) => length).sort((a, b) => a - b)
  const width = Math.round(lengths[lengths.length >> 1]) / UNITS_PER_MM
  const { min, max } = STEIL_WIDTH_RANGE_MM
  return {
    kind: 'line',
    color,
    points,
    widthMm: Math.min(max, Math.max(min, width)),
    density: heldDensity((UNITS_PER_MM * rows.length) / polylineLength(points) / BAND_CROSSINGS),
    sewKind: 'satin',
    confidence: 'high',
    stitchCount: to - from,
  }
}
