// Another design's objects, brought into a design.

import { UNITS_PER_MM } from '../geometry/units'
import type { DesignDocument } from './design-document'
import { DEFAULT_HOOP_SIZE, type HoopSize } from './hoop-size'
import { buildPaste, type PastePlan } from './paste'

/**
 * The objects of a template, for a design with another hoop: they keep their place relative to the hoop's centre. Null
 * when it has none. The stamp makes their ids new.
 */
export function templatePastePlan(template: DesignDocument, hoop: HoopSize, stamp: number): PastePlan | null {
  const { shapes, textObjects, hoopSize = DEFAULT_HOOP_SIZE } = template
  if (!shapes.length) return null
  const words = new Set(shapes.map(({ textGroupId }) => textGroupId))
  return buildPaste(
    { shapes, textObjects: textObjects.filter(({ id }) => words.has(id)) },
    stamp,
    ((hoop.width - hoopSize.width) * UNITS_PER_MM) / 2,
    ((hoop.height - hoopSize.height) * UNITS_PER_MM) / 2,
  )
}
