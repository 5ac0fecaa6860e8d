// The area that somebody clicked on, as a curve with few nodes.
import type { Point } from '../../../src/shared/geometry/point'
import { ringArea, ringLength, ringSignedArea } from '../../../src/shared/geometry/ring'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { MIN_REGION_AREA_MM2 } from '../../../src/shared/preflight/limits'
import { smoothLine } from '../../../src/shared/tracing/lines/smooth-line'
import type { ClickedMask, ClickedOutline } from '../../../src/shared/tracing/traced/clicked-area'
import { NODE_FIT_MM_DEFAULT } from '../../../src/shared/tracing/traced/trace-fields'
import { drawnPiece } from '../borders/pieces/drawn-piece'
import { traceLimits } from '../borders/pieces/trace-limits'
import { drawnRing } from '../borders/traced-regions'
import { cutHairs } from './hairs'
import { maskParts } from './mask-parts'
import { pixelRings } from './pixel-rings'

/**
 * `pieces` counts the parts of the mask that are large enough, though the outline is that of the
 * largest alone.
 */
export type TracedArea =
  | ({ readonly ok: true; readonly pieces: number } & ClickedOutline)
  | { readonly ok: false; readonly reason: 'empty' | 'too small' }

/** Pixel edges run in steps, which look like corners on small round ends; in pixels. */
const STEPS_SMOOTHED = 1
/** Corners lie too near to each other to be told apart in narrower areas, in pixels: their outline is followed in finer steps. */
const WIDE = 6

/** The largest part of the area. */
export function traceArea({ mask, placement, node_fit_mm }: ClickedMask): TracedArea {
  const { ox, oy, sx, sy } = placement
  // The limit in pixels: square millimetres become square units, divided by what one pixel covers.
  // With a scale of 2 both ways that is 4.
  const smallest = (MIN_REGION_AREA_MM2 * UNITS_PER_MM ** 2) / Math.abs(sx * sy)
  const { areas, largest } = maskParts(mask)
  if (areas.length === 0) return { ok: false, reason: 'empty' }
  if (areas[0] < smallest) return { ok: false, reason: 'too small' }

  // This changes the bitmap in place. The areas were counted before, so hairs still count towards
  // the size.
  cutHairs(largest)
  const perMm = UNITS_PER_MM / Math.max(Math.abs(sx), Math.abs(sy))
  const drawn = (places: readonly Point[]) => {
    // Twice the area over the length is about the width of a long shape. A bar of 4 by 60 pixels
    // gives 480 / 128 = 3.75, and 6 / 3.75 rounds up to 2 steps a pixel; broad areas get 1.
    const finer = Math.ceil((WIDE * ringLength(places)) / (2 * ringArea(places)))
    const limits = traceLimits({ node_fit_mm: node_fit_mm || NODE_FIT_MM_DEFAULT }, perMm * finer, 1, false)
    const line = smoothLine(scaled(places, finer), true, STEPS_SMOOTHED)
    const piece = drawnPiece(line, true, limits.rules(finer * places.length))
    const ring = drawnRing([{ piece: 0, backward: false }], [piece])
    // Corners are indices of nodes, so only the points are scaled back. A ring that can't be drawn
    // drops out.
    return ring ? { ...ring, points: scaled(ring.points, 1 / finer) } : []
  }
  // Outer rings have a positive signed area and stay whatever their size; holes below the limit
  // are filled.
  const rings = pixelRings(largest)
    .filter((ring) => ringSignedArea(ring) > 0 || ringArea(ring) >= smallest)
    .flatMap(drawn)
  const outline = rings.find(({ points }) => ringSignedArea(points) > 0)
  if (!outline) return { ok: false, reason: 'too small' }
  const holes = rings.filter(({ points }) => ringSignedArea(points) < 0)
  // The mask's place in the picture is added before scaling, as the placement counts from the
  // picture's corner.
  const placed = ({ x, y }: Point): Point => ({ x: ox + (mask.x + x) * sx, y: oy + (mask.y + y) * sy })
  return {
    ok: true,
    points: outline.points.map(placed),
    holes: holes.map(({ points }) => points.map(placed)),
    cornerNodes: outline.corners,
    holeCornerNodes: holes.map(({ corners }) => corners),
    pieces: areas.filter((area) => area >= smallest).length,
  }
}

const scaled = (points: readonly Point[], by: number): Point[] =>
  points.map(({ x, y }) => ({ x: x * by, y: y * by }))
