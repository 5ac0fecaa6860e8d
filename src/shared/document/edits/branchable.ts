import { isAppliqueShape, type Shape } from '../shape'

/** Whether the object may be joined to others in one run of thread: nobody has grouped it or chosen its ends by hand. */
export const isBranchable = (shape: Shape): boolean =>
  shape.closed &&
  !shape.manualStitches &&
  !isAppliqueShape(shape) &&
  (!shape.groupId || shape.branch === true) &&
  (shape.autoEnds === true || (shape.entryPointIndex === undefined && shape.exitPointIndex === undefined))
