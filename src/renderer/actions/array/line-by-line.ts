// Copies of an appliqué are sewn with it, line by line: the machine waits once for the fabric of all, not for that of each.
import { shapesNamed } from '../../../shared/document/named-shapes'
import type { Shape } from '../../../shared/document/shape'
import { regionsMeet } from '../../../shared/geometry/regions/regions-meet'
import {
  pointsTransformed,
  type Transform,
  transformMove,
  transformRotation,
  transformSequence,
} from '../../../shared/geometry/transform'
import { runsOf } from '../../../shared/runs'
import type { Copy } from './placements'

/** The sewing order of all; null where the copies may as well come last. */
export function lineByLine(
  shapes: readonly Shape[],
  shapeIds: readonly string[],
  copies: readonly Copy[],
): string[] | null {
  const motif = shapesNamed(shapes, shapeIds)
  if (!motif.some(({ haltAfter }) => haltAfter) || !lieApart(shapes, motif, copies)) return null
  const isOne = (before: Shape, next: Shape) =>
    !before.haltAfter && !next.haltAfter && before.color === next.color
  return runsOf(shapes, isOne).flatMap((run) => [
    ...run.map(({ id }) => id),
    ...copies.flatMap(({ newIds }) => run.flatMap(({ id }) => newIds[shapeIds.indexOf(id)] ?? [])),
  ])
}

/** Whether no copy lies on another, or on anything that is sewn after the first of the motif. */
function lieApart(shapes: readonly Shape[], motif: readonly Shape[], copies: readonly Copy[]): boolean {
  const areas = (some: readonly Shape[], ...steps: Transform[]) =>
    some.map(({ points }) => ({
      points: pointsTransformed(points, transformSequence(transformMove(0, 0), ...steps)),
      holes: [],
    }))
  const placed = copies.map(({ dx, dy, turns }) => {
    const rotations = turns.map(({ degrees, pivot }) => transformRotation(degrees, pivot))
    return areas(motif, transformMove(dx, dy), ...rotations)
  })
  const sewn = [areas(shapes.slice(shapes.indexOf(motif[0]))), ...placed]
  return placed.every((copy, i) => !sewn.slice(0, i + 1).some((other) => regionsMeet(copy, other)))
}
