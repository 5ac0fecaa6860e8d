// In stroke mode, a click makes a satin column of the stroke, and Shift+click all columns and joins of its figure.
import type { Command } from '../../../shared/document/commands'
import { suggestImageSewAttributes } from '../../../shared/tracing/regions/suggested-sewing'
import { trapRegion } from '../../../shared/tracing/traced/trapping'
import { newStamp, nextShapeId } from '../../document/shape-ids'
import { t } from '../../localisation'
import type { ClickedArea, ToldOutcome } from './clicked-area'
import { threadForArea } from './clicked-thread'
import { strokeRefusal } from './refusal'
import { type StrokePiece, strokePieceAt, strokePieces } from './stroke-pick'
import { strokesOf } from './strokes'

/**
 * Shift decides isWholeFigure. The strokes come from the same strokesOf() that the preview uses,
 * and a request that fails outright isn't caught here but rejects to the caller.
 */
export async function makeStrokes(area: ClickedArea, isWholeFigure: boolean): ToldOutcome {
  const { picture, point, design, hex, change, select } = area
  const answer = await strokesOf(picture, area).asked
  if (!answer.ok) return strokeRefusal(answer.reason)
  const all = strokePieces(answer)
  const piece = strokePieceAt(all, point)
  // A plain click takes one piece at most. One that lies on the area but on no piece ends with a
  // message, before any id is used.
  const pieces = isWholeFigure ? all : piece ? [piece] : []
  if (!pieces.length) return t('app.clickObjectTool.clickStrokeItself')

  // One id for each piece in the same order: shapeIds[i] belongs to pieces[i] below.
  const shapeIds = pieces.map(nextShapeId)
  const { color, thread } = threadForArea(design, hex)
  const shapes = pieces.map((made, i) => ({ id: shapeIds[i], color, closed: true, ...sewnPiece(made) }))
  const commands: Command[] = [{ type: 'CreateShapesWithPoints', payload: { shapes } }]
  if (thread) commands.push({ type: 'SetShapeColor', payload: { shapeIds, color, thread } })
  // Only two or more shapes are grouped. The group is part of the same change, so it can't fail
  // and leave loose shapes behind.
  if (pieces.length > 1)
    commands.push({ type: 'GroupShapes', payload: { shapeIds, groupId: `grp-${newStamp()}` } })
  const made = await change(commands)
  if (!made.ok) return t('app.clickObjectTool.notMadeError', { error: made.error })
  select(shapeIds)
  return outcome(pieces, isWholeFigure)
}

/**
 * A column keeps its rails as they came, copied into new arrays. Only a join is grown by the trap,
 * and its sewing is suggested from the grown outline.
 */
function sewnPiece(piece: StrokePiece) {
  if (piece.kind === 'column') {
    const { railA, railB } = piece.column
    return { type: 'satinColumn' as const, railA: [...railA], railB: [...railB], railsPaired: true }
  }
  const { points, holes } = trapRegion(piece.join.points, piece.join.holes)
  return {
    type: 'curvedBlock' as const,
    points,
    ...(holes.length > 0 && { holes }),
    sewAttributes: suggestImageSewAttributes(points, 'fill', { holes }),
  }
}

function outcome(pieces: readonly StrokePiece[], isWholeFigure: boolean): string {
  const columnCount = pieces.filter(({ kind }) => kind === 'column').length
  const joinCount = pieces.length - columnCount
  // Tested before the next line, which would otherwise call a join that was clicked alone a satin
  // column.
  if (!columnCount && pieces.length === 1) return t('app.clickObjectTool.madeJoinAsSmallBlock')
  // Without isWholeFigure there is exactly one piece, and here it can only be a column.
  if (!isWholeFigure) return t('app.clickObjectTool.madeSatinColumnStrokeShift')
  const columns = t('app.clickObjectTool.columns', { count: columnCount })
  if (pieces.length === 1) return t('app.clickObjectTool.madeWholeStroke', { columns })
  // Two pieces or more from here on: three columns and one join are told with both counts, three
  // columns alone with theirs only.
  return joinCount
    ? t('app.clickObjectTool.madeFigureJoined', {
        columns,
        joins: t('app.clickObjectTool.joins', { count: joinCount }),
      })
    : t('app.clickObjectTool.madeFigure', { columns })
}
