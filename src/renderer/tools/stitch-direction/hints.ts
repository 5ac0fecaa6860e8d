/*
 * Chooses the hints by how far the draft has got: no object yet, a line begun, or an object with
 * no line under way.
 */
import { draftOf } from '../../tool-kit/draft'
import { type Hints, hint } from '../../tool-kit/hints'
import type { DirectionDraft } from './laying-lines'

export const directionHints: Hints = ({ draft, note, shape }) => {
  const lines = draftOf<DirectionDraft>(draft, 'stitchDirection')
  if (!lines?.shapeId) return [note, hint('dirClickFillSatin'), hint('escLeave')]
  // The note is left out while a line is open.
  if (lines.lineStart) return [hint('dirClickB'), hint('escDropLine')]
  return [
    note,
    hint(shape?.directionLines?.length ? 'dirClickABMore' : 'dirClickAB'),
    !!shape?.angleGuides?.length && hint('guidesGiveWay'),
    hint('dragEndMove'),
    hint('altClickLines'),
  ]
}
