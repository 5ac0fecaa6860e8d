import { isAppliqueShape, type Shape } from '../../shared/document/shape'

/** A cut would show in a letter, and part the fabric of an appliqué. Raw stitches are no letter any more. */
export const mayNotBeCut = (shape: Shape): boolean =>
  isAppliqueShape(shape) || (shape.textGroupId !== undefined && !shape.manualStitches)
