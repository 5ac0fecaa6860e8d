// How an object that several hoopings sew is divided: into pieces that are stitched anew where their stitches look the
// same wherever they begin, and otherwise between its stitches.
import type { Shape } from '../../../src/shared/document/shape'
import { isBlockType } from '../../../src/shared/document/shape-types'
import type { PieceGeometry, SplitOutcome } from '../../../src/shared/multi-hoop/split'
import { isPuffShape } from '../../../src/shared/puff/eligibility'
import { bodySettings } from '../../sewing/body-settings'
import { fillDirection } from '../../sewing/rows/fill'
import { satinDirection } from '../../sewing/rows/satin-region'
import type { Ground, GroundCutter } from './block-pieces'
import { columnPieces } from './column-pieces'
import { type DividedStitches, type HoopingAt, runsInOrder, stitchRuns } from './stitch-runs'

export interface CutObject {
  id: string
  /** Absent: it is divided between its stitches. */
  shape?: Shape
  body: DividedStitches
  border: DividedStitches
}

export function cutObject(
  { id, shape, body, border }: CutObject,
  ground: Ground,
  hoopingAt: HoopingAt,
  cutter: GroundCutter,
  overlap: number,
): SplitOutcome {
  const pieces = shape && piecesOf(shape, ground, hoopingAt, cutter, overlap)
  if (pieces && pieces.length > 1) {
    return { id, fate: 'cut', pieces, border: runsInOrder(stitchRuns(border, hoopingAt)) }
  }
  const runs = stitchRuns(body, hoopingAt)
  for (const [hooping, segments] of stitchRuns(border, hoopingAt)) {
    runs.set(hooping, [...(runs.get(hooping) ?? []), ...segments])
  }
  return { id, fate: 'stitches', runs: runsInOrder(runs) }
}

function piecesOf(shape: Shape, ground: Ground, hoopingAt: HoopingAt, cutter: GroundCutter, overlap: number) {
  if (isPuffShape(shape) || shape.sewAttributes.sewType === 'notSewn') return null
  if (shape.type === 'satinColumn') return columnPieces(shape, overlap, hoopingAt)
  const direction = steadyDirection(shape)
  if (direction === null) return null
  return cutter.pieces(shape, ground).map(({ cell, geometry }) => ({
    cell,
    geometry: { ...geometry, directionLines: [directionLine(geometry, direction)] },
  }))
}

/** The angle at which a block sews all its stitches; null when they follow its outline or its edges are drawn anew. */
function steadyDirection(shape: Shape): number | null {
  const { sewType, gradation, featheredEdge, jaggedSides } = shape.sewAttributes
  if (!isBlockType(shape.type) || gradation || featheredEdge || jaggedSides) return null
  if (shape.angleGuides?.length || (shape.directionLines?.length ?? 0) > 1) return null
  const settings = bodySettings(shape)
  if (sewType === 'satin') return satinDirection({ shape, settings })
  return sewType === 'fill' ? fillDirection({ shape, settings }) : null
}

/** A line through the piece: its angle stays that of the whole, and its corners stay as they were cut. */
function directionLine({ points }: PieceGeometry, direction: number) {
  const [{ x, y }] = points
  const angle = (direction * Math.PI) / 180
  return { a: { x, y }, b: { x: x + 100 * Math.cos(angle), y: y + 100 * Math.sin(angle) } }
}
