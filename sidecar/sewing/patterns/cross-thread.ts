// The way of one thread through a tree of patches of crosses. It leaves a patch at each joint, as soon as it comes there, for
// all that lies beyond, and comes back to the same corner.
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { type CrossField, type CrossJoint, type CrossPatch, patchPlace } from './cross-patches'
import { type GridCorner, sewCrosses } from './crosses'

/** Legs of small crosses that lie in line are sewn in one stitch, no longer than this. In document units. */
const LEGS_IN_ONE = 36
/**
 * Between shorter legs the thread runs along the sides of crosses: if it turned in their middles, needle points would pile
 * up.
 */
const SHORT_LEG = 14

export interface PatchCorner {
  patch: CrossPatch
  corner: number
}

/** @param to goes on to a place, which may lie apart from the one before */
export function sewCrossPatches(
  field: CrossField,
  begin: { patch: CrossPatch; corner?: number },
  end: PatchCorner | null,
  to: (place: Point, apart: boolean) => void,
): void {
  const sew = (patch: CrossPatch, begin: number | undefined, end: PatchCorner | null, from?: CrossPatch) => {
    const onward = patch.joints.filter((joint) => joint.to !== from)
    /** What is sewn last, on the way to the end. */
    const last = end && end.patch !== patch && onward.find((joint) => leadsTo(joint, patch, end.patch))
    const leaveAt = last ? last.corner : end?.corner
    const waiting = new Map<number, CrossJoint[]>()
    for (const joint of onward) {
      if (joint !== last) waiting.set(joint.corner, [...(waiting.get(joint.corner) ?? []), joint])
    }
    for (const { place, corner, isFirst } of needles(field, patch, waiting, begin, leaveAt)) {
      to(place, isFirst)
      const joints = waiting.get(corner) ?? []
      waiting.delete(corner)
      for (const joint of joints) {
        sew(joint.to, joint.toCorner, { patch: joint.to, corner: joint.toCorner }, patch)
        to(place, true)
      }
    }
    if (last) sew(last.to, last.toCorner, end, patch)
  }
  sew(begin.patch, begin.corner, end)
}

interface CrossNeedle {
  place: Point
  /** Below 0 in the middle of a cross. */
  corner: number
  isFirst: boolean
}

/** The needle points of a patch; there is one at each corner where the thread is to leave it. */
function needles(
  field: CrossField,
  patch: CrossPatch,
  joints: ReadonlyMap<number, unknown>,
  begin: number | undefined,
  end: number | undefined,
): CrossNeedle[] {
  const { grid, cells } = patch
  const place = (corner: GridCorner) => patchPlace(field, patch, corner)
  const hasShortLegs =
    patch.parts > 1 && pointDistance(place({ column: 0, row: 0 }), place({ column: 1, row: 1 })) < SHORT_LEG
  const way = sewCrosses(grid, cells, { begin, end }).map(
    (corner, i): CrossNeedle => ({
      place: place(corner),
      corner: Number.isInteger(corner.column) ? corner.row * grid.width + corner.column : -1,
      isFirst: i === 0,
    }),
  )
  const kept: CrossNeedle[] = []
  way.forEach((needle, i) => {
    const next = way[i + 1]
    if (kept.length > 0 && next && !joints.has(needle.corner)) {
      if (needle.corner < 0 && hasShortLegs) return
      const before = kept[kept.length - 1].place
      const length = pointDistance(before, next.place)
      const isInLine =
        pointDistance(before, needle.place) + pointDistance(needle.place, next.place) < length + 1e-6
      const areCorners = needle.corner >= 0 && next.corner >= 0 && way[i - 1].corner >= 0
      if (areCorners && isInLine && length < LEGS_IN_ONE) return
    }
    kept.push(needle)
  })
  return kept
}

function leadsTo({ to }: CrossJoint, from: CrossPatch, target: CrossPatch): boolean {
  return to === target || to.joints.some((joint) => joint.to !== from && leadsTo(joint, to, target))
}
