// Which objects a later travel of their colour may run along.
import { isBandBorder } from '../document/settings/sew-types'
import type { Shape } from '../document/shape'
import { isRegionShape } from '../document/shape-types'
import type { CoverOwner } from './hidden-ways/cover-grid'
import { letterKeyOf } from './letter-key'

/** A finished edge, like the strokes of a letter, carries no travel. */
export const coverOwner = (shape: Shape, block: number): CoverOwner => ({
  block,
  color: shape.color,
  lane: letterKeyOf(shape) === undefined && !isFinishedBand(shape),
})

function isFinishedBand({ type, sewAttributes, borderAttributes }: Shape): boolean {
  if (type === 'satinColumn' || (isRegionShape(type) && sewAttributes.sewType === 'satin')) return true
  return borderAttributes?.enabled === true && isBandBorder(borderAttributes.sewType)
}
