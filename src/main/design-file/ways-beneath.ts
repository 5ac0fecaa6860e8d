// Photos that older versions placed don't tell where the needle only leads beneath other thread. What was sewn over it does.
import { isOfPhoto, type PhotoStitchRecord } from '../../shared/document/placed-records'
import type { Shape } from '../../shared/document/shape'
import { boxExpanded, pointsBox } from '../../shared/geometry/box'
import { BoxGrid } from '../../shared/geometry/box-grid'
import { type Point, pointBetween } from '../../shared/geometry/point'
import { segmentDistance } from '../../shared/geometry/segment'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { PHOTO_STITCH_DEFAULTS } from '../../shared/photo-stitch/settings'
import { medianStepMm } from '../../shared/stitches/median-step'

export function withWaysBeneath(
  shapes: readonly Shape[],
  photos: readonly PhotoStitchRecord[] = [],
): readonly Shape[] {
  const told = new Map<Shape, Shape>()
  for (const photo of photos) {
    const threads = shapes.filter((shape) => shape.manualStitches && isOfPhoto(shape, photo))
    if (threads.length < 2 || threads.some(({ nodesBeneath }) => nodesBeneath)) continue
    const { rowMm = PHOTO_STITCH_DEFAULTS.rowMm } = photo.settings
    const nodes = nodesBeneath(threads, Number(rowMm) * UNITS_PER_MM * scaleOf(threads[0]))
    threads.forEach((shape, i) => {
      if (nodes[i].length) told.set(shape, { ...shape, nodesBeneath: nodes[i] })
    })
  }
  return told.size ? shapes.map((shape) => told.get(shape) ?? shape) : shapes
}

/** How much larger a photo is than it was placed. */
const scaleOf = ({ points, importedStitchLenMm: placed }: Shape): number =>
  (placed && (medianStepMm(points) ?? placed) / placed) || 1

/** A row hides what lies nearer than the next row does. */
const REACH_ROWS = 0.75

/** Of each thread, the needle points that lie beneath later ones with all of the stitches before and after them. */
function nodesBeneath(threads: readonly Shape[], row: number): number[][] {
  const stitches = threads.map(({ points, stitchBreaks = [] }) => {
    const cuts = new Set(stitchBreaks.map(({ index }) => index))
    return points.map((to, i) => (i && !cuts.has(i) ? ([points[i - 1], to] as const) : null))
  })
  const all = stitches.flat()
  const grid = BoxGrid.of(all.map((stitch) => stitch && pointsBox(stitch)))
  let later = 0
  const isHidden = (place: Point) =>
    grid
      .meeting(boxExpanded(pointsBox([place])!, REACH_ROWS * row))
      .some((i) => i >= later && segmentDistance(...all[i]!, place) < REACH_ROWS * row)
  return threads.map(({ points }, thread) => {
    later += points.length
    return points.flatMap((point, i) => {
      const around = [stitches[thread][i], stitches[thread][i + 1]]
      const middles = around.flatMap((stitch) => (stitch ? pointBetween(...stitch, 0.5) : []))
      return [point, ...middles].every(isHidden) ? i : []
    })
  })
}
