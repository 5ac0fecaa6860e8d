// What a painter shows: which of it lies in a part of the canvas, and where it changed since the last time.
import { type Box, boxExpanded, boxesMeet, boxUnion, pointsBox } from '../../../shared/geometry/box'
import { flatPointsBox } from '../../../shared/geometry/flat-points'
import type { Vector } from '../../../shared/geometry/vector'
import { remembered } from '../../../shared/remembered'
import type { Viewport } from '../../../shared/thread-look/relief'
import type { StitchScene } from './paint-stitches'
import type { SewnObject, StitchLook } from './sewn-object'

export interface ShownStitches {
  /** In sewing order. */
  readonly objects: readonly SewnObject[]
  readonly look: StitchLook
  /** How many needle points are sewn, counted from the first object on. */
  readonly sewn: number
}

/** How far thread, its lines and its shadow reach beyond the needle points. */
const REACH = 14

const needlePoints = ({ stitches }: SewnObject) =>
  (stitches.stitches.length + stitches.borderStitches.length) / 2

/** The part of the canvas that an object may change; null when it shows nothing. */
const objectBox = remembered(({ stitches, fabric, before = [], after = [] }: SewnObject): Box | null => {
  const box = boxUnion([
    flatPointsBox([stitches.stitches, stitches.borderStitches, ...before, ...after]),
    ...(fabric?.rings ?? []).map(pointsBox),
  ])
  return box && boxExpanded(box, REACH)
})

/** All that the objects cover; null when nothing is sewn. */
export const threadBox = (objects: readonly SewnObject[]): Box | null => boxUnion(objects.map(objectBox))

/** What has to be painted for a part of the canvas. */
export function sceneWithin({ objects, look, sewn }: ShownStitches, viewport: Viewport): StitchScene {
  const { left, top, scale, width, height } = viewport
  const part = { minX: left, minY: top, maxX: left + width / scale, maxY: top + height / scale }
  const seen: SewnObject[] = []
  let lastNeedle = Number.POSITIVE_INFINITY
  let first = 0
  for (const object of objects) {
    if (first >= sewn) break
    const box = objectBox(object)
    const end = first + needlePoints(object)
    if (box && boxesMeet(box, part)) {
      seen.push(object)
      if (end > sewn) lastNeedle = sewn - first - 1
    }
    first = end
  }
  return { objects: seen, look, lastNeedle }
}

const bodyBox = remembered(({ stitches }: SewnObject) =>
  flatPointsBox([stitches.stitches, stitches.borderStitches]),
)

/** Stitches that lie so near to where they are expected, in document units, show no difference. */
const NEAR = 0.5

/** By how much everything moved at once, as it does with another hoop. Null when anything stayed or changed its size. */
export function commonMove(before: readonly SewnObject[], after: readonly SewnObject[]): Vector | null {
  if (before === after || before.length !== after.length) return null
  let way: Vector | null = null
  for (const [i, object] of after.entries()) {
    if (object === before[i] || needlePoints(object) !== needlePoints(before[i])) return null
    const [from, to] = [bodyBox(before[i]), bodyBox(object)]
    if (!from || !to) continue
    way ??= { x: to.minX - from.minX, y: to.minY - from.minY }
    const least = Math.hypot(to.minX - from.minX - way.x, to.minY - from.minY - way.y)
    const most = Math.hypot(to.maxX - from.maxX - way.x, to.maxY - from.maxY - way.y)
    if (Math.max(least, most) > NEAR) return null
  }
  return way && Math.hypot(way.x, way.y) > NEAR ? way : null
}

/** The parts of the canvas that look different afterwards. The look itself is the same. */
export function changedParts(before: ShownStitches, after: ShownStitches): Box[] {
  const changed = before.objects === after.objects ? [] : changedObjects(before.objects, after.objects)
  const boxes = [...changed.map(objectBox), sewnBetween(after.objects, before.sewn, after.sewn)]
  return boxes.filter((box) => box !== null)
}

function changedObjects(before: readonly SewnObject[], after: readonly SewnObject[]): SewnObject[] {
  const old = new Set(before)
  const now = new Set(after)
  const stayed = after.filter((object) => old.has(object))
  const stayedBefore = before.filter((object) => now.has(object))
  return [
    ...before.filter((object) => !now.has(object)),
    ...after.filter((object) => !old.has(object)),
    // Those that changed places lie over others than before.
    ...stayed.filter((object, i) => object !== stayedBefore[i]),
  ]
}

/** The part of the canvas in which the player sewed, or unpicked, some stitches. */
function sewnBetween(objects: readonly SewnObject[], one: number, other: number): Box | null {
  const from = Math.min(one, other)
  const to = Math.max(one, other)
  const runs: Float64Array[] = []
  let first = 0
  for (const { stitches } of objects) {
    for (const needles of [stitches.stitches, stitches.borderStitches]) {
      const end = first + needles.length / 2
      // The stitch to the first new needle point begins at the one before it.
      if (end > from && first < to) {
        runs.push(needles.subarray(Math.max(0, from - first - 1) * 2, Math.max(0, to - first) * 2))
      }
      first = end
    }
  }
  const box = flatPointsBox(runs)
  return box && boxExpanded(box, REACH)
}
