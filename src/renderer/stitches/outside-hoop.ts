// Whether the design in front keeps to its hoop, by the rule of the design checks.
import type { DesignDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import { boxRing } from '../../shared/geometry/box'
import {
  type Field,
  fitsWhenCentred,
  leavesHoop,
  NEEDLE_SLACK,
  sewingField,
} from '../../shared/preflight/hoop-field'
import { remembered } from '../../shared/remembered'
import { useDesign } from '../document/open-designs'
import { stitchesBox } from './sewn-box'
import { getStitches, stitchVersion, useStitches } from './stitch-cache'
import { entryDrawable } from './stitch-entry'

/** An outline tells at once, a border that reaches beyond it as soon as it is stitched. */
export function useIsOutsideHoop(): boolean {
  const design = useDesign((shown) => shown)
  return useStitches(() => isDrawnOutside(design) || isSewnOutside(design))
}

const isDrawnOutside = remembered((design: DesignDocument) => leavesHoop(design))

/** Whether the design only lies beside the middle of a hoop that is large enough for it. */
export const isOnlyOffCentre = remembered(
  (design: DesignDocument): boolean =>
    !design.multiHoop && isDrawnOutside(design) && fitsWhenCentred(design, design.shapes),
)

let last: { design?: DesignDocument; version?: number; answer: boolean } = { answer: false }
function isSewnOutside(design: DesignDocument): boolean {
  const version = stitchVersion()
  if (last.design !== design || last.version !== version) {
    const field = sewingField(design, NEEDLE_SLACK)
    last = { design, version, answer: design.shapes.some((shape) => isObjectOutside(shape, field)) }
  }
  return last.answer
}

function isObjectOutside(shape: Shape, field: Field): boolean {
  const entry = getStitches(shape.id)
  if (!entryDrawable(entry, shape)) return false
  const box = stitchesBox(entry)
  if (!box || boxRing(box).every(({ x, y }) => field(x, y))) return false
  return [entry.stitches, entry.borderStitches].some((needles) => {
    for (let i = 0; i < needles.length; i += 2) if (!field(needles[i], needles[i + 1])) return true
    return false
  })
}
