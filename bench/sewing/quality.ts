// How good the sewing of an object is: one measure for tests, the bench and whoever tunes a stitch. The limits come from
// what machines can sew and from what professional designs look like.

import { holeContours } from '../../sidecar/sewing/contour'
import { type FlatRegion, regionOf } from '../../sidecar/sewing/flat-region'
import type { SewnObject } from '../../sidecar/sewing/sewn-object'
import {
  hidesTravels,
  isBandBorder,
  leavesHoles,
  type SewType,
} from '../../src/shared/document/settings/sew-types'
import { MACHINE_MAX_STITCH_MM } from '../../src/shared/document/settings/stitch-lengths'
import { isAppliqueShape, type Shape } from '../../src/shared/document/shape'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { columnRing } from '../../src/shared/outlines/corners/column-corners'
import { bodyOutline } from '../../src/shared/outlines/corners/shaped-outline'
import { isPuffShape } from '../../src/shared/puff/eligibility'
import { CoverRaster } from './cover-raster'

export interface SewingQuality {
  needles: number
  longestMm: number
  /** Steps under 0.1 mm. */
  coincident: number
  /** Steps under 0.5 mm in per cent of all needle points; the longest streak of them; how many stand in streaks of 3. */
  shortPct: number
  shortStreak: number
  shortClustered: number
  /** Needle points in a square millimetre of stitched cloth. */
  density: number
  /** The most needle points of the cover in a circle 1 mm wide, half a millimetre and more from every edge. */
  fullestCircle: number
  /** Per cent of the object's area where cloth shows through gaps of 0.3 mm and more; closed types only. */
  barePct: number
  /** How far the body's thread leaves the object, beyond its pull compensation. */
  outsideMm: number
}

/** What every object holds with its default settings. */
const LIMITS: Partial<SewingQuality> = {
  longestMm: MACHINE_MAX_STITCH_MM,
  coincident: 0,
  shortPct: 4.11,
  shortStreak: 2,
  shortClustered: 0,
  density: 3.74,
  fullestCircle: 9,
  outsideMm: 0.35,
}

/** How much cloth may show in types that cover their whole area, and so hide travels, in per cent. */
const BARE_LIMIT = 0.2
const OTHER_BARE_LIMITS: Partial<Record<SewType, number>> = {
  concentricCircle: 0.5,
  radial: 0.5,
  spiral: 0.5,
  basketWeave: 0.5,
  // The needle points of its edges lie 0.44 mm apart, a little wider than thread.
  satin: 0.5,
}

const bareLimit = ({ type, sewAttributes: { sewType } }: Shape) => {
  if (type === 'satinColumn') return BARE_LIMIT
  return hidesTravels(sewType) ? (OTHER_BARE_LIMITS[sewType] ?? BARE_LIMIT) : undefined
}

/** The measures that are over their limits, in words; none for an object that a professional would sew. */
export function qualityFaults(shape: Shape, quality: SewingQuality): string[] {
  const column = shape.type === 'satinColumn'
  const limits: Partial<SewingQuality> = {
    ...LIMITS,
    barePct: bareLimit(shape),
    // Narrow satin, as in small letters, is judged by its own density, and so is satin that has to cut foam.
    ...((column || isPuffShape(shape)) && { density: Infinity }),
    // Crosses are whole, whatever the outline is.
    ...(shape.sewAttributes.sewType === 'crossStitch' && { outsideMm: 0.65 }),
  }
  return Object.entries(limits).flatMap(([measure, limit]) => {
    const value = quality[measure as keyof SewingQuality]
    return limit !== undefined && !(value <= limit)
      ? [`${measure} ${Math.round(value * 100) / 100} is over ${limit}`]
      : []
  })
}

export function sewingQuality(shape: Shape, sewn: SewnObject): SewingQuality {
  const body = sewn.body
  const count = body.length / 2
  const cuts = (sewn.steps ?? []).flatMap(({ from, cut }) => (cut ? from : []))
  const steps = stepStatistics(body, cuts)
  // The fabric of an appliqué covers its area.
  const region = isAppliqueShape(shape) ? null : sewnRegion(shape)
  let barePct = 0
  let outsideMm = 0
  let fullestCircle = 0
  if (region && count > 1) {
    const raster = new CoverRaster(region)
    const pull = (shape.sewAttributes.pullCompensation * UNITS_PER_MM) / 2
    outsideMm = Math.max(0, raster.farthestOutside(body) - pull) / UNITS_PER_MM
    raster.cover(body)
    if (sewn.border && isBandBorder(shape.borderAttributes!.sewType)) raster.cover(sewn.border.needles)
    barePct = 100 * raster.bareShare()
    if (shape.type !== 'satinColumn') {
      fullestCircle = fullestCircleIn(body.subarray(sewn.underSewn * 2), (x, y) => raster.depth(x, y) >= 5)
    }
  }
  return {
    needles: count,
    ...steps,
    density: count / Math.max(0.25, stitchedAreaMm2(body)),
    fullestCircle,
    barePct,
    outsideMm,
  }
}

/** The area that an object covers; lines have none. */
function sewnRegion(shape: Shape): FlatRegion | null {
  if (shape.type === 'satinColumn') return regionOf(columnRing(shape), [])
  if (shape.type !== 'straightBlock' && shape.type !== 'curvedBlock') return null
  const holes = leavesHoles(shape.sewAttributes.sewType) ? holeContours(shape, bodyOutline) : []
  return regionOf(
    bodyOutline(shape).points,
    holes.map(({ points }) => points),
  )
}

function stepStatistics(needles: Float64Array, cuts: readonly number[]) {
  let longest = 0
  let coincident = 0
  let short = 0
  let streak = 0
  let shortStreak = 0
  let shortClustered = 0
  const endStreak = () => {
    shortStreak = Math.max(shortStreak, streak)
    if (streak >= 3) shortClustered += streak
    streak = 0
  }
  for (let i = 2; i < needles.length; i += 2) {
    if (cuts.includes(i / 2)) continue
    const step = Math.hypot(needles[i] - needles[i - 2], needles[i + 1] - needles[i - 1])
    longest = Math.max(longest, step)
    if (step < 1) coincident++
    if (step < 5) {
      short++
      streak++
    } else endStreak()
  }
  endStreak()
  return {
    longestMm: longest / UNITS_PER_MM,
    coincident,
    // The share of a whole design: a few short steps are nothing in an object of a few stitches.
    shortPct: (100 * short) / Math.max(100, needles.length / 2),
    shortStreak,
    shortClustered,
  }
}

/** Cells of 0.5 mm that stitches of up to 8 mm pass through. */
function stitchedAreaMm2(needles: Float64Array): number {
  const cells = new Set<number>()
  for (let i = 2; i < needles.length; i += 2) {
    const dx = needles[i] - needles[i - 2]
    const dy = needles[i + 1] - needles[i - 1]
    const length = Math.hypot(dx, dy)
    if (length > 80) continue
    const steps = Math.floor(length / 2.5) + 1
    for (let k = 0; k <= steps; k++) {
      const column = Math.floor((needles[i - 2] + (dx * k) / steps) / 5)
      const line = Math.floor((needles[i - 1] + (dy * k) / steps) / 5)
      cells.add(line * 65536 + column)
    }
  }
  return cells.size * 0.25
}

function fullestCircleIn(needles: Float64Array, counts: (x: number, y: number) => boolean): number {
  const RADIUS = 5
  const cells = new Map<number, number[]>()
  const cellAt = (x: number, y: number) => Math.floor(y / RADIUS) * 65536 + Math.floor(x / RADIUS)
  for (let i = 0; i < needles.length; i += 2) {
    if (!counts(needles[i], needles[i + 1])) continue
    const cell = cellAt(needles[i], needles[i + 1])
    const members = cells.get(cell)
    if (members) members.push(i)
    else cells.set(cell, [i])
  }
  let fullest = 0
  for (const [cell, members] of cells) {
    const around: number[] = []
    for (const shift of [-65537, -65536, -65535, -1, 0, 1, 65535, 65536, 65537]) {
      around.push(...(cells.get(cell + shift) ?? []))
    }
    if (around.length <= fullest) continue
    for (const i of members) {
      let near = 0
      for (const j of around) {
        const distance = (needles[i] - needles[j]) ** 2 + (needles[i + 1] - needles[j + 1]) ** 2
        if (distance <= RADIUS * RADIUS) near++
      }
      fullest = Math.max(fullest, near)
    }
  }
  return fullest
}
