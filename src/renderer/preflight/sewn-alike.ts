// Whether what was found out about the stitches of a design still holds for a later state of it.
import type { DesignDocument } from '../../shared/document/design-document'
import { sameRecord } from '../../shared/document/edits/same-record'
import type { Shape } from '../../shared/document/shape'

const SETTINGS = ['textObjects', 'hoopSize', 'multiHoop', 'connectorSettings', 'overlapSettings'] as const

/** The order counts: a later object lies over the earlier ones. */
export const areSewnAlike = (before: DesignDocument, after: DesignDocument): boolean =>
  SETTINGS.every((name) => sameRecord(before[name], after[name])) &&
  (before.shapes === after.shapes ||
    (before.shapes.length === after.shapes.length &&
      before.shapes.every((shape, place) => isSewnAlike(shape, after.shapes[place]))))

/** All else in an object counts, also a field that is new: a check that is repeated in vain does no harm. */
const UNSEWN: Partial<Shape> = { name: undefined, thread: undefined, provenance: undefined }

const isSewnAlike = (a: Shape, b: Shape): boolean =>
  a === b || sameRecord({ ...a, ...UNSEWN }, { ...b, ...UNSEWN })
