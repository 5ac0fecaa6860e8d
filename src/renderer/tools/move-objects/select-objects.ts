// What clicks make of the selection.
import { chooseObjects, getSelection } from '../../document/selection'
import type { PointerKeys } from '../../tool-kit/pointer'
import { letterStrokes, objectsTogether } from './objects-together'

/** One object out of its group. Of a letter with several strokes first the whole letter, then the stroke. */
export function selectSingle(id: string): void {
  const strokes = letterStrokes(id)
  const selection = getSelection()
  const isLetterSelected =
    strokes.length === selection.length && strokes.every((stroke) => selection.includes(stroke))
  chooseObjects(isLetterSelected ? [id] : strokes)
}

const selectTogether = (id: string): void => chooseObjects(objectsTogether(id))

/** Adds an object to the selection, or takes it out; with its group unless it is meant alone. */
function toggleSelected(id: string, isSingle: boolean): void {
  const ids = isSingle ? [id] : objectsTogether(id)
  const selection = getSelection()
  const rest = selection.filter((one) => !ids.includes(one))
  chooseObjects(selection.includes(id) ? rest : [...rest, ...ids])
}

/** Shift or Ctrl add an object, Alt means the one object of a group. */
export function selectByClick(id: string, { shift, alt, ctrl }: PointerKeys): void {
  if (shift || ctrl) toggleSelected(id, alt)
  else if (alt) selectSingle(id)
  else selectTogether(id)
}

/** What a box holds, with the groups that it reaches into. Shift keeps what was selected. */
export function selectInBox(ids: readonly string[], isAdded: boolean): void {
  const framed = ids.flatMap(objectsTogether)
  chooseObjects([...new Set([...(isAdded ? getSelection() : []), ...framed])])
}
