// Whether what was found out about the stitches of a design still holds for a later state of it. A field that is new counts
// unless it is named here: a check that is repeated in vain does no harm.
import type { DesignDocument } from '../../shared/document/design-document'
import { sameRecord } from '../../shared/document/edits/same-record'
import type { Shape } from '../../shared/document/shape'

const UNSEWN_IN_DESIGN = {
  name: undefined,
  items: undefined,
  sourceImage: undefined,
  photoStitches: undefined,
  monograms: undefined,
  threadChart: undefined,
  guideImage: undefined,
  notes: undefined,
  laterRecords: undefined,
} satisfies Partial<DesignDocument>
const UNSEWN_IN_SHAPE: Partial<Shape> = { name: undefined, thread: undefined, provenance: undefined }

/** The order of the objects counts: a later one lies over the earlier ones. */
export function areSewnAlike(before: DesignDocument, after: DesignDocument): boolean {
  const { shapes, ...settings } = { ...before, ...UNSEWN_IN_DESIGN }
  const { shapes: later, ...laterSettings } = { ...after, ...UNSEWN_IN_DESIGN }
  return (
    sameRecord(settings, laterSettings) &&
    (shapes === later ||
      (shapes.length === later.length && shapes.every((shape, place) => isSewnAlike(shape, later[place]))))
  )
}

const isSewnAlike = (a: Shape, b: Shape): boolean =>
  a === b || sameRecord({ ...a, ...UNSEWN_IN_SHAPE }, { ...b, ...UNSEWN_IN_SHAPE })
