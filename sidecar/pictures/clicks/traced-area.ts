// The area that somebody clicked on, as a curve with few nodes.
import type { Point } from '../../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { ClickedMask, ClickedOutline, MaskRuns } from '../../../src/shared/tracing/clicked-area'
import { traceBorders } from '../borders/border-pieces'
import { drawnPiece } from '../borders/drawn-piece'
import { type FoundParts, sewnParts } from '../borders/parts'
import { smoothLine } from '../borders/smooth-line'
import { traceLimits } from '../borders/trace-limits'
import { drawnRing, partRegions } from '../borders/traced-regions'

export type TracedArea =
  | ({ readonly ok: true; readonly pieces: number } & ClickedOutline)
  | { readonly ok: false; readonly reason: 'empty' | 'too small' }

/** Smaller areas can't be sewn, and smaller holes close under the thread. */
const SMALLEST_MM2 = 0.3
const USUAL_FIT_MM = 0.1
const THREAD = { hex: '', role: 'fill' } as const

/** The largest part of the area. */
export function traceArea({ mask, placement, node_fit_mm }: ClickedMask): TracedArea {
  const { ox, oy, sx, sy } = placement
  const smallest = (SMALLEST_MM2 * UNITS_PER_MM ** 2) / Math.abs(sx * sy)
  let largest = 0
  let pieces = 0
  const map = { width: mask.w, height: mask.h, pixels: maskPixels(mask), threads: [THREAD] }
  const parts = sewnParts(map, ({ areas, threads }: FoundParts) => {
    const sewn = [...areas].filter((_, part) => threads[part] > 0)
    largest = sewn.reduce((most, area) => Math.max(most, area), 0)
    pieces = sewn.filter((area) => area >= smallest).length
    return { sewn: largest, hole: smallest }
  })
  if (largest === 0) return { ok: false, reason: 'empty' }
  if (largest < smallest) return { ok: false, reason: 'too small' }

  const perMm = UNITS_PER_MM / Math.max(Math.abs(sx), Math.abs(sy))
  const limits = traceLimits({ node_fit_mm: node_fit_mm || USUAL_FIT_MM }, perMm, 1, false)
  const { pieces: borders, rings } = traceBorders(parts, edgeMiddle)
  const drawn = borders.map(({ places }) =>
    drawnPiece(smoothLine(places, true, limits.smoothing), true, limits.rules(places.length)),
  )
  const [region] = [...rings.values()].flatMap((walks) =>
    partRegions(
      walks.flatMap((ring) => drawnRing(ring, drawn) ?? []),
      THREAD,
    ),
  )
  if (!region) return { ok: false, reason: 'too small' }
  const placed = ({ x, y }: Point): Point => ({ x: ox + (mask.x + x) * sx, y: oy + (mask.y + y) * sy })
  return {
    ok: true,
    points: region.points.map(placed),
    holes: (region.holes ?? []).map((hole) => hole.map(placed)),
    cornerNodes: region.corner_nodes ?? [],
    holeCornerNodes: region.hole_corner_nodes ?? [],
    pieces,
  }
}

/** 1 for each pixel of the area. */
function maskPixels({ w, h, runs }: MaskRuns): Uint8Array {
  const pixels = new Uint8Array(w * h)
  let at = 0
  runs.forEach((length, i) => {
    if (i % 2 === 1) pixels.fill(1, at, at + length)
    at += length
  })
  return pixels
}

/** The middle of a pixel's edge: 0 leads east, 1 south, 2 west, 3 north. */
const edgeMiddle = (x: number, y: number, way: number): Point => ({
  x: x + [0.5, 0, -0.5, 0][way],
  y: y + [0, 0.5, 0, -0.5][way],
})
