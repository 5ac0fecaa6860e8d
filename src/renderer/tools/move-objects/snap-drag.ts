// Pulls a dragged box onto the edges and centres of other objects or, failing those, onto the grid. Each axis is pulled
// by itself.
import { type Box, boxHeight, boxWidth } from '../../../shared/geometry/box'

/** How near a line pulls, in pixels of the screen. */
export const SNAP_THRESHOLD_PX = 7
/** How far a grid line's guide reaches beyond the dragged box, in document units. */
const GRID_GUIDE_REACH = 40

/** The line that a box was pulled onto: upright at x = `pos`, or level at y = `pos`. All in document units. */
export interface SnapGuide {
  axis: 'x' | 'y'
  pos: number
  kind: 'object' | 'grid'
  from: number
  to: number
}

export interface SnapOptions {
  enabled: boolean
  thresholdPx: number
  /** Pixels of the screen in a document unit. */
  scale: number
  /** In document units; 0 for none. */
  gridSize: number
}

/** An extent of a box along one axis. */
interface Span {
  min: number
  max: number
}

interface Pull {
  distance: number
  pos: number
  kind: SnapGuide['kind']
  guide: Span
}

const spanOf = (box: Box, axis: 'x' | 'y'): Span =>
  axis === 'x' ? { min: box.minX, max: box.maxX } : { min: box.minY, max: box.maxY }

const anchors = ({ min, max }: Span) => [min, (min + max) / 2, max]

/** The offset to use in place of the one dragged, and the lines that pulled. `moving` is the box before the drag. */
export function snapDrag(
  moving: Box,
  dx: number,
  dy: number,
  others: readonly Box[],
  { enabled, thresholdPx, scale, gridSize }: SnapOptions,
): { dx: number; dy: number; guides: SnapGuide[] } {
  if (!enabled || !Number.isFinite(scale) || scale <= 0) return { dx, dy, guides: [] }
  const reach = thresholdPx / scale
  const minX = moving.minX + dx
  const minY = moving.minY + dy
  const box = { minX, minY, maxX: minX + boxWidth(moving), maxY: minY + boxHeight(moving) }
  const guides: SnapGuide[] = []

  const pulled = (axis: 'x' | 'y') => {
    const pull = objectPull(box, others, axis, reach) ?? gridPull(box, gridSize, axis, reach)
    if (!pull) return 0
    guides.push({ axis, pos: pull.pos, kind: pull.kind, from: pull.guide.min, to: pull.guide.max })
    return pull.distance
  }
  return { dx: dx + pulled('x'), dy: dy + pulled('y'), guides }
}

const across = (axis: 'x' | 'y') => (axis === 'x' ? 'y' : 'x')

/** The nearest edge or centre of another object. The guide spans both boxes, to show which object it is. */
function objectPull(box: Box, others: readonly Box[], axis: 'x' | 'y', reach: number): Pull | null {
  let nearest: Pull | null = null
  const own = anchors(spanOf(box, axis))
  const ownAcross = spanOf(box, across(axis))
  for (const other of others) {
    for (const pos of anchors(spanOf(other, axis))) {
      for (const anchor of own) {
        const distance = pos - anchor
        if (Math.abs(distance) > reach || (nearest && Math.abs(distance) >= Math.abs(nearest.distance)))
          continue
        const { min, max } = spanOf(other, across(axis))
        const guide = { min: Math.min(min, ownAcross.min), max: Math.max(max, ownAcross.max) }
        nearest = { distance, pos, kind: 'object', guide }
      }
    }
  }
  return nearest
}

function gridPull(box: Box, gridSize: number, axis: 'x' | 'y', reach: number): Pull | null {
  if (gridSize <= 0) return null
  let nearest: Pull | null = null
  const { min, max } = spanOf(box, across(axis))
  const guide = { min: min - GRID_GUIDE_REACH, max: max + GRID_GUIDE_REACH }
  for (const anchor of anchors(spanOf(box, axis))) {
    const pos = Math.round(anchor / gridSize) * gridSize
    const distance = pos - anchor
    if (Math.abs(distance) > reach || (nearest && Math.abs(distance) >= Math.abs(nearest.distance))) continue
    nearest = { distance, pos, kind: 'grid', guide }
  }
  return nearest
}
