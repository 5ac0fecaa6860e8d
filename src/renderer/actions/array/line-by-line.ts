// Copies of an appliqué are sewn with it, line by line: the machine waits once for the fabric of all, not for that of each.
import { shapesNamed } from '../../../shared/document/named-shapes'
import type { Shape } from '../../../shared/document/shape'
import { regionsMeet } from '../../../shared/geometry/regions/regions-meet'
import { runsOf } from '../../../shared/runs'

/**
 * The sewing order of all; null where a copy lies on another, or on anything that is sewn after the first of them.
 * @param motifs the ids of the appliqué and of each copy, in one order
 */
export function lineByLine(
  shapes: readonly Shape[],
  motifs: readonly (readonly string[])[],
): string[] | null {
  const [original, ...copies] = motifs
  const made = new Set(copies.flat())
  const others = shapes.filter(({ id }) => !made.has(id))
  const later = others.slice(others.findIndex(({ id }) => original.includes(id)))
  const areas = [later, ...copies.map((ids) => shapesNamed(shapes, ids))].map((some) =>
    some.map(({ points }) => ({ points: [...points], holes: [] })),
  )
  if (areas.some((area, i) => areas.slice(0, i).some((other) => regionsMeet(area, other)))) return null
  const isOne = (before: Shape, next: Shape) =>
    !before.haltAfter && !next.haltAfter && before.color === next.color
  return runsOf(others, isOne).flatMap((run) => {
    const places = run.flatMap(({ id }) => (original.includes(id) ? original.indexOf(id) : []))
    return [...run.map(({ id }) => id), ...copies.flatMap((ids) => places.map((place) => ids[place]))]
  })
}
