// Which objects a later travel of their colour may run along.
import { isBandBorder, takesPull } from '../document/settings/sew-types'
import type { Shape } from '../document/shape'
import type { CoverOwner } from './hidden-ways/cover-grid'
import { letterKeyOf } from './letter-key'

/**
 * On finished rows and edges, as on the strokes of a letter, a travel would be seen. Lines and open patterns hide one that
 * lies along their own thread; crosses have none that leads on.
 */
export const coverOwner = (shape: Shape, block: number): CoverOwner => ({
  block,
  color: shape.color,
  lane: letterKeyOf(shape) === undefined && !isFinished(shape),
})

const isFinished = ({ type, sewAttributes, borderAttributes }: Shape): boolean =>
  type === 'satinColumn' ||
  takesPull(sewAttributes.sewType) ||
  sewAttributes.sewType === 'crossStitch' ||
  (borderAttributes?.enabled === true && isBandBorder(borderAttributes.sewType))
