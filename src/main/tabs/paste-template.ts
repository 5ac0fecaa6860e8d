// Another design's objects, brought into a design.
import type { DesignDocument } from '../../shared/document/design-document'
import { buildPaste, type PastePlan } from '../../shared/document/edits/paste'
import { frameCentre } from '../../shared/multi-hoop/design-frame'

/**
 * The objects of a template, for a design with another frame: they keep their place relative to the frame's centre. Null
 * when it has none. The stamp makes their ids new.
 */
export function templatePastePlan(
  template: DesignDocument,
  design: DesignDocument,
  stamp: number,
): PastePlan | null {
  const { shapes, textObjects } = template
  if (!shapes.length) return null
  const words = new Set(shapes.map(({ textGroupId }) => textGroupId))
  const [from, to] = [frameCentre(template), frameCentre(design)]
  return buildPaste(
    { ...template, textObjects: textObjects.filter(({ id }) => words.has(id)) },
    stamp,
    to.x - from.x,
    to.y - from.y,
  )
}
