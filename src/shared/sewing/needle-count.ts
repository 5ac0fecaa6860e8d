// How many stitches the machine makes of needle points: those in one hole, one after another, are one.
import { sameMachineHole } from '../geometry/machine-grid'
import type { Point } from '../geometry/point'

/** Without `dedupe` every point counts, as in the stitches of a machine file. */
export function fileNeedleCount(points: readonly Point[], dedupe = true): number {
  if (!dedupe) return points.length
  return points.reduce((count, point, i) => count + +(i === 0 || !sameMachineHole(points[i - 1], point)), 0)
}

/** The stitches of one object. Its border may begin in the hole where its body ends. */
export function ownNeedleCount(body: readonly Point[], border: readonly Point[], manual = false): number {
  const last = body.at(-1)
  const isJoined = last !== undefined && last.x === border[0]?.x && last.y === border[0].y
  return fileNeedleCount(body, !manual) + fileNeedleCount(border) - +isJoined
}
