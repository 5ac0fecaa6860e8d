// An object as a change would leave it, to try the change out.
import { encodeSatinColumn } from '../../src/shared/document/satin-column'
import type { Shape } from '../../src/shared/document/shape'
import type { RepairChange } from '../../src/shared/repairs/change'

export function changedBy(shape: Shape, change: RepairChange): Shape {
  switch (change.kind) {
    case 'sew':
      return { ...shape, sewAttributes: change.sewAttributes }
    case 'rails':
      return { ...shape, ...encodeSatinColumn(change.railA, change.railB) }
    case 'geometry': {
      const { points, holes, cornerNodes, holeCornerNodes, type } = change
      return {
        ...shape,
        points,
        type: type ?? shape.type,
        holes: holes ?? shape.holes,
        cornerNodes: cornerNodes ?? shape.cornerNodes,
        holeCornerNodes: holeCornerNodes ?? shape.holeCornerNodes,
        cornersExplicit: (change.cornersExplicit ?? shape.cornersExplicit) || undefined,
        curved: (change.curved ?? shape.curved) || undefined,
      }
    }
    default:
      return shape
  }
}
