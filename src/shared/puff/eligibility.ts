// Which objects can be sewn over foam: the dense stitches of a satin cut it along every edge.
import { isAppliqueShape, type Shape } from '../document/shape'
import { isBlockType } from '../document/shape-types'

export type PuffEligibility = 'ok' | 'open' | 'imported' | 'applique' | 'notSatin'

type PuffedFields = Pick<
  Shape,
  'type' | 'closed' | 'sewAttributes' | 'manualStitches' | 'appliqueAttributes' | 'puffAttributes'
>

/** Whether a finished object of this kind and sewing can puff. */
export const sewsPuffableSatin = ({ type, sewAttributes }: Pick<Shape, 'type' | 'sewAttributes'>): boolean =>
  type === 'satinColumn' || (isBlockType(type) && sewAttributes.sewType === 'satin')

export function puffEligibility(shape: PuffedFields): PuffEligibility {
  if (!shape.closed) return 'open'
  if (shape.manualStitches) return 'imported'
  if (isAppliqueShape(shape)) return 'applique'
  return sewsPuffableSatin(shape) ? 'ok' : 'notSatin'
}

export const isPuffShape = (shape: PuffedFields): boolean =>
  shape.puffAttributes?.enabled === true && puffEligibility(shape) === 'ok'
