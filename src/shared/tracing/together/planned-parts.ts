// The parts of an artwork as rules about satin and rows compare them.
import { type Box, pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { ringArea, ringLength } from '../../geometry/ring'
import { bandWidth } from '../regions/band-width'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'
import { sewingOf } from '../regions/sewn-parts'
import { areaSewing, hasNoRows } from '../regions/suggested-sewing'

/** In document units. A narrower part is a stroke, whatever it lies beside. */
export const THINNEST = 25

export interface Part {
  readonly region: PlannedRegion
  readonly kind: 'satin' | 'rows' | null
  readonly color: string
  readonly box: Box | null
  readonly area: number
  readonly width: number
}

export function partOf(region: PlannedRegion): Part {
  const { outline, holes = [] } = region.whole.sewn
  const area = holes.reduce((rest, hole) => rest - ringArea(hole), ringArea(outline))
  const border = [outline, ...holes].reduce((sum, ring) => sum + ringLength(ring), 0)
  return {
    region,
    kind: kindOf(region),
    color: region.whole.entry.color,
    box: pointsBox(outline),
    area,
    width: bandWidth(area, border),
  }
}

/** Null for lines, for what the user has chosen a way to sew, and for what is sewn in both ways. */
function kindOf({ objects }: PlannedRegion): Part['kind'] {
  if (objects.some(({ sewn }) => sewn.role === 'outline' || sewn.sewType)) return null
  const broad = objects.filter(({ sewn }) => !sewn.isFine)
  const [kind, ...others] = new Set(broad.map(({ sewn }) => sewingOf(sewn).sewType))
  if (others.length) return null
  return kind === 'satin' ? 'satin' : kind === 'fill' ? 'rows' : null
}

export function inRows({ whole }: PlannedRegion): PlannedRegion {
  const flat: PlannedObject = { ...whole, sewn: { ...whole.sewn, isNoSatin: true } }
  return { objects: [flat], whole: flat }
}

/** Whether neither is so many times as large as the other. */
export const isLike = (a: number, b: number, times: number): boolean => a <= b * times && b <= a * times

/** Whether it can be sewn in rows at all. */
export const holdsRows = ({ region }: Part): boolean =>
  ringHoldsRows(region.whole.sewn.outline, region.whole.sewn.holes)

export const ringHoldsRows = (outline: readonly Point[], holes?: readonly (readonly Point[])[]): boolean =>
  areaSewing(outline, holes).sewType === 'fill' && !hasNoRows(outline, holes)
