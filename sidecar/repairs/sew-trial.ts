// Objects sewn on trial, so that a repair can prove what it changes.
import type { Shape } from '../../src/shared/document/shape'
import { sewObject } from '../sewing/sew-object'
import type { SewnObject } from '../sewing/sewn-object'

/** Null when the object can't be sewn. Nothing lies over it. */
export function sewnOnTrial(shape: Shape): SewnObject | null {
  try {
    return sewObject(shape)
  } catch {
    return null
  }
}

export const canBeSewn = (shape: Shape): boolean => (sewnOnTrial(shape)?.body.length ?? 0) > 0
