import { getDesign } from '../../document/open-designs'
import { getSelection, setSelection } from '../../document/selection'
import type { ToolState } from '../tool-state'
import { placingLines } from './placing-lines'
import { directionRefusal } from './refusal'

/** No object is chosen yet whose stitches are to be turned. */
export const choosingObject = (note: string | null = null): ToolState => ({
  draft: { kind: 'stitchDirection', shapeId: null, lineStart: null, selectedLine: null },
  note,
  click: ({ shapeId }) => (shapeId === null ? undefined : objectChosen(shapeId, choosingObject)),
  finish: () => 'select',
  cancel: () => 'select',
})

export function objectChosen(shapeId: string, refused: (why: string) => ToolState): ToolState | undefined {
  const shape = getDesign().shapes.find(({ id }) => id === shapeId)
  const why = shape && directionRefusal(shape)
  if (!shape || why) return why ? refused(why) : undefined
  setSelection([shapeId])
  return placingLines({ shapeId })
}

/** The one selected object is the chosen one, when it takes lines. */
export function takingUpDirection(): ToolState {
  const selection = getSelection()
  return (selection.length === 1 && objectChosen(selection[0], () => choosingObject())) || choosingObject()
}
