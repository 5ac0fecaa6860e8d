// A block that is stitched anew in pieces, each running on a little under those that are sewn after it.
import type { Shape } from '../../../src/shared/document/shape'
import { isBlockType } from '../../../src/shared/document/shape-types'
import { radians } from '../../../src/shared/geometry/angle'
import type { PieceGeometry, SplitPiece } from '../../../src/shared/multi-hoop/split'
import { bodyOutline } from '../../../src/shared/outlines/corners/shaped-outline'
import { bodySettings } from '../../sewing/body-settings'
import { holeContours, outerContour } from '../../sewing/contour'
import { fillDirection } from '../../sewing/rows/fill'
import { satinDirection } from '../../sewing/rows/satin-region'
import type { BlockCutter } from './block-cutter'
import type { Territories } from './ground'

/** Null when its stitches don't all lie at one angle, or its edges are not sewn as they are drawn. */
export function blockPieces(
  shape: Shape,
  territories: Territories,
  cutter: BlockCutter,
): SplitPiece[] | null {
  const direction = steadyDirection(shape)
  if (direction === null) return null
  const shaped = withShapedCorners(shape)
  return cutter.pieces(shaped, territories).map(({ cell, geometry }) => ({
    cell,
    geometry: {
      ...geometry,
      ...(shaped.type !== shape.type && ({ type: shaped.type } satisfies Partial<PieceGeometry>)),
      directionLines: [directionLine(geometry, direction)],
    },
  }))
}

function steadyDirection(shape: Shape): number | null {
  const { sewType, gradation, featheredEdge, jaggedSides } = shape.sewAttributes
  if (!isBlockType(shape.type) || gradation || featheredEdge || jaggedSides) return null
  if (shape.angleGuides?.length || (shape.directionLines?.length ?? 0) > 1) return null
  const settings = bodySettings(shape)
  if (sewType === 'satin') return satinDirection({ shape, settings })
  return sewType === 'fill' ? fillDirection({ shape, settings }) : null
}

/** Corners that are rounded or cut off are drawn so: those that the joins make must stay as they are. */
function withShapedCorners(shape: Shape): Shape {
  const outline = outerContour(shape, bodyOutline)
  const holes = holeContours(shape, bodyOutline)
  if (![outline, ...holes].some(({ shaped }) => shaped)) return shape
  return {
    ...shape,
    type: 'straightBlock',
    points: [...outline.points],
    holes: holes.map(({ points }) => [...points]),
  }
}

/** With a line the piece keeps the angle of the whole, and its corners are sewn as they are drawn. */
function directionLine({ points: [{ x, y }] }: PieceGeometry, direction: number) {
  const angle = radians(direction)
  return { a: { x, y }, b: { x: x + 100 * Math.cos(angle), y: y + 100 * Math.sin(angle) } }
}
