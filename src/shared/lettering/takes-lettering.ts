import type { Shape } from '../document/shape'
import { isEditableLine } from '../sewing/body-kind'

/** Whether an object is a line that lettering can follow: no letter, and nothing that sews as it was laid. */
export const takesLettering = (shape: Shape): boolean =>
  isEditableLine(shape) && shape.points.length >= 2 && !shape.textGroupId
