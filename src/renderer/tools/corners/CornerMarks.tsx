/*
 * Paints the handles of the selected objects' corners, and shows a drag before the design knows of
 * it. The component subscribes to the selection, the picked corners, the running drag and the
 * theme, so a change in one of them paints anew. `paintCorners` then takes each handle from its
 * place in the design, or from the radius of the drag if it is being moved.
 */
import { useStore } from 'zustand'
import type { Shape } from '../../../shared/document/shape'
import { decimalText } from '../../../shared/localisation'
import { Painted } from '../../stage/pen/Painted'
import type { Pen } from '../../stage/pen/pen'
import { useCanvasTheme } from '../../stage/theme'
import { CORNER } from '../../tool-kit/marks/inks'
import { useSelectedObjects } from '../../view/shown-objects'
import { type CornerHandle, cornerHandles, draggedShape, handleDepth, insideCorner } from './corner-handles'
import { type Corner, isSameCorner } from './corner-radius'
import { type CornerDrag, cornerDrag } from './dragging-corner'
import { usePickedCorners } from './picking-corners'

/** A diamond at every corner whose radius can be drawn. */
export function CornerMarks() {
  const selected = useSelectedObjects()
  const picked = usePickedCorners()
  const { drag } = useStore(cornerDrag)
  const { halo } = useCanvasTheme()
  return <Painted name="draft" halo={halo} paint={(pen) => paintCorners(pen, selected, picked, drag)} />
}

function paintCorners(
  pen: Pen,
  selected: readonly Shape[],
  picked: readonly Corner[],
  drag: CornerDrag | null,
): void {
  const placeOf = (handle: CornerHandle) => {
    // Corners are matched by shape and node, not as objects, since the handles kept in the drag
    // need not be the ones computed here.
    if (!drag?.handles.some((dragged) => isSameCorner(dragged, handle))) return handle.place
    // A sharp corner has depth 0 at every radius, so without `draggedShape` its handle would stay
    // on the corner during the drag.
    return insideCorner(handle, handleDepth(draggedShape(handle.shape), drag.radiusMm, handle.angle))
  }
  for (const handle of selected.flatMap(cornerHandles)) {
    const place = placeOf(handle)
    // The first handle of a drag is the one under the pointer. Those that go along move too, but
    // get no line or badge.
    const isHeld = !!drag && isSameCorner(drag.handles[0], handle)
    if (isHeld) pen.line([handle.at, place], { stroke: CORNER, width: 1.5, dash: [4, 3] })
    const isPicked = picked.some((corner) => isSameCorner(corner, handle))
    // Picked corners are filled and slightly larger, the rest are white with a coloured edge.
    const fill = isPicked ? CORNER : '#ffffff'
    pen.diamond(place, isPicked ? 6.5 : 5.5, { fill, stroke: CORNER, width: 2 })
    if (isHeld) pen.badge(`${decimalText(drag.radiusMm, 1)} mm`, pen.beside(place, 8, 0), 'right')
  }
}
