// The way from one part of a pattern to another that hangs apart.
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import type { Body } from '../body'
import { runningPoints } from '../lines/running'
import { RUNNING_STITCH } from '../run-stitches'
import type { ContourIndex } from './contour-index'

/** A straight run may leave the region where this is hardly wider than thread. */
const NARROW = 8

/** Runs to a place straight on, if the region allows it, else by a way inside. */
export function openRun(
  { thread, ground }: Pick<Body, 'thread' | 'ground'>,
  contours: ContourIndex,
  to: Point,
): void {
  if (thread.count > 0) {
    const from = { x: thread.x, y: thread.y }
    const length = pointDistance(from, to)
    const cuts = [0, ...contours.crossings(from, to).map(({ share }) => share), 1]
    const staysInside = cuts.every((cut, i) => {
      const before = cuts[i - 1] ?? 0
      return (cut - before) * length < NARROW || contours.contains(pointBetween(from, to, (before + cut) / 2))
    })
    if (staysInside) {
      for (const { x, y } of runningPoints([from, to], false, RUNNING_STITCH).slice(1)) thread.to(x, y)
      return
    }
  }
  ground.runTo(thread, to.x, to.y)
}

/** Where a closed curve comes near another one. */
export function placeBeside(curve: readonly Point[], other: readonly Point[]): Point {
  let place = curve[0]
  for (let i = 0; i < 3; i++) {
    const across = polylineNearest(other, place, true)!.point
    place = polylineNearest(curve, across, true)!.point
  }
  return place
}
