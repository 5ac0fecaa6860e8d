// The objects that the canvas shows and reaches: all that are not hidden.
import { useMemo } from 'react'
import type { Shape } from '../../shared/document/shape'
import { getDesign, useDesign } from '../document/open-designs'
import { getHiddenShapes, getSelection, useHiddenShapes, useSelection } from '../document/selection'
import { type LiveEdit, useLiveEdit } from './live-edit'

type Shapes = readonly Shape[]

function shownOf(shapes: Shapes, hidden: ReadonlySet<string>): Shapes {
  return hidden.size ? shapes.filter(({ id }) => !hidden.has(id)) : shapes
}

let last: { shapes: Shapes; hidden: ReadonlySet<string>; shown: Shapes } | null = null

/** The same list for as long as nothing has changed. */
export function shownObjects(shapes = getDesign().shapes, hidden = getHiddenShapes()): Shapes {
  if (last?.shapes !== shapes || last.hidden !== hidden)
    last = { shapes, hidden, shown: shownOf(shapes, hidden) }
  return last.shown
}

export const useShownObjects = (): Shapes =>
  shownObjects(
    useDesign(({ shapes }) => shapes),
    useHiddenShapes(),
  )

const withEdit = (shapes: Shapes, edit: LiveEdit | null): Shapes =>
  edit ? shapes.map((shape) => (edit.shapes.has(shape) ? edit.change(shape) : shape)) : shapes

/** The objects where they are on the screen, those that are being dragged too. */
export function useDrawnObjects(): Shapes {
  const shapes = useShownObjects()
  const edit = useLiveEdit()
  return useMemo(() => withEdit(shapes, edit), [shapes, edit])
}

export function withIds(shapes: Shapes, ids: readonly string[]): Shapes {
  if (!ids.length) return []
  const wanted = new Set(ids)
  return shapes.filter(({ id }) => wanted.has(id))
}

export const selectedObjects = (): Shapes => withIds(shownObjects(), getSelection())

export function useSelectedObjects(): Shapes {
  const shapes = useDrawnObjects()
  const selection = useSelection()
  return useMemo(() => withIds(shapes, selection), [shapes, selection])
}

/** The one selected object; null when there are none or several. */
export const singleSelected = (): Shape | null => {
  const selected = selectedObjects()
  return selected.length === 1 && getSelection().length === 1 ? selected[0] : null
}
