/*
 * Chooses the hints by whether something is selected and has corners to set. It asks
 * `cornerHandles`, which also supplies the marks, so dragging is mentioned only where there is a
 * handle to drag.
 */
import { type Hints, hint } from '../../tool-kit/hints'
import { selectedObjects } from '../../view/shown-objects'
import { cornerHandles } from './corner-handles'

export const cornerHints: Hints = ({ selected }) => {
  if (!selected) return [hint('cornerClickObject'), hint('cornerShapeRadius')]
  // An oval has none, and letters keep theirs.
  const isMarked = selectedObjects().some((shape) => cornerHandles(shape).length)
  return isMarked
    ? [
        hint(selected === 1 ? 'cornersIts' : 'cornersTheir'),
        hint('cornerClickOwn'),
        hint('cornerDragRadius'),
        hint('cornerClickAnother'),
      ]
    : [hint('cornersNone'), hint('cornerClickAnother')]
}
