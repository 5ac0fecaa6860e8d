// Puts a finished monogram into the design in front: one undo step.
import type { BuiltMonogram } from '../../bridge/monogram'
import { boxCentre, pointsBox } from '../../shared/geometry/box'
import { vectorBetween } from '../../shared/geometry/vector'
import type { MonogramSettings } from '../../shared/monogram/settings'
import { dispatch, undo } from '../document/edits'
import { getDesign } from '../document/open-designs'
import { setSelection } from '../document/selection'
import { t } from '../localisation'
import { showNotice } from '../notices/notices'
import { getCanvas } from '../view/canvas-handle'
import { buildForStage } from './builds'
import { hoopForMonogram } from './hoop-note'
import { type MonogramTurn, NOT_TURNED, standingTurn, turnCommands } from './standing-turn'

/**
 * A design that begins with the monogram gets the hoop that it is made for, unless its own takes it. Answers whether all went well; the user is told
 * of what did not.
 */
export async function placeMonogram(
  { payload }: BuiltMonogram,
  settings: MonogramSettings,
  isNewDesign: boolean,
): Promise<boolean> {
  const undoGroup = `monogram:${Date.now()}`
  const hoop = isNewDesign && hoopForMonogram(settings)
  let placed = payload
  if (hoop) {
    const sized = await dispatch({ type: 'SetHoopSize', payload: hoop, undoGroup })
    if (!sized.ok) return refused(sized.error, 'app.app.hoopCouldNotSet')
    const built = await buildForStage(settings)
    if (!built.ok) {
      await undo()
      return refused(built.error, 'app.app.monogramCouldNotPutInto')
    }
    placed = built.payload
  }
  const ids = placed.shapes.map(({ id }) => id)
  const turn = placed.replaces ? standingTurn(placed.replaces, getDesign()) : NOT_TURNED
  const answer = await dispatch({ type: 'PlaceMonogram', payload: placed, undoGroup })
  if (!answer.ok) {
    if (hoop) await undo()
    return refused(answer.error, 'app.app.monogramCouldNotPutInto')
  }
  await turnPlaced(ids, turn, undoGroup)
  setSelection(ids)
  if (isNewDesign) getCanvas()?.fitToView()
  else getCanvas()?.revealShapes(ids)
  if (hoop) {
    const text = t('monogram.hoopChanged', { hoop: hoop.name })
    showNotice({ tool: t('monogram.title'), text, kind: 'ok' })
  }
  return true
}

/** It lies as the one before it, in whose middle it was placed. */
async function turnPlaced(shapeIds: string[], turn: MonogramTurn, undoGroup: string): Promise<void> {
  const placed = new Set(shapeIds)
  const centreNow = () =>
    boxCentre(pointsBox(getDesign().shapes.flatMap(({ id, points }) => (placed.has(id) ? points : [])))!)
  const centre = centreNow()
  const commands = turnCommands(turn, shapeIds, centre)
  if (!commands.length) return
  // Why one was refused stays to be read.
  for (const command of commands) if (!(await dispatch({ ...command, undoGroup })).ok) return
  const { x: dx, y: dy } = vectorBetween(centreNow(), centre)
  await dispatch({ type: 'TranslateShapes', payload: { shapeIds, dx, dy }, undoGroup })
}

function refused(error: string, otherwise: string): false {
  showNotice({ tool: t('monogram.title'), text: error || t(otherwise), kind: 'error' })
  return false
}
