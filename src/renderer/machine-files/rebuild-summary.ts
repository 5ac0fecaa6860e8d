// What a rebuilt design has become, beside what its file was.
import type { RebuiltObjectReport } from '../../bridge/machine-files'
import type { Shape } from '../../shared/document/shape'
import { boxHeight, boxWidth, pointsBox } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'

export interface RebuildSummary {
  objects: number
  colours: number
  widthMm: number
  heightMm: number
}

export function rebuildSummary(shapes: readonly Shape[], ids: readonly string[]): RebuildSummary {
  const wanted = new Set(ids)
  const rebuilt = shapes.filter(({ id }) => wanted.has(id))
  const box = pointsBox(rebuilt.flatMap(({ points }) => points))
  return {
    objects: rebuilt.length,
    colours: new Set(rebuilt.map(({ color }) => color.toLowerCase())).size,
    widthMm: box ? boxWidth(box) / UNITS_PER_MM : 0,
    heightMm: box ? boxHeight(box) / UNITS_PER_MM : 0,
  }
}

/** How many objects there are of each kind, in the order in which the kinds come up. */
export function rebuiltKinds(
  objects: readonly RebuiltObjectReport[],
  label: (object: RebuiltObjectReport) => string,
): [label: string, count: number][] {
  const counts = new Map<string, number>()
  for (const object of objects) counts.set(label(object), (counts.get(label(object)) ?? 0) + 1)
  return [...counts]
}
