// A diamond at every corner whose radius can be drawn.

import type { Pen } from '../../stage/pen/pen'
import type { DraftOf, DraftScene } from '../marks/draft-scene'
import { CORNER } from '../marks/inks'
import { type CornerHandle, cornerHandles, draggedShape, handleDepth, insideCorner } from './corner-handles'
import { isSameCorner } from './corner-radius'

/**
 * Places come from the design except for the handles in `drag`, which are placed by the radius
 * drawn so far, so the preview needs no edit.
 */
export function paintCorners(
  pen: Pen,
  { picked }: DraftOf<'corners'>,
  { selected, corner: drag }: DraftScene,
): void {
  const placeOf = (handle: CornerHandle) => {
    if (!drag?.handles.some((dragged) => isSameCorner(dragged, handle))) return handle.place
    // The angle stays that of the handle; only the radius changes, and a sharp corner is previewed
    // as the round one it will become.
    return insideCorner(handle, handleDepth(draggedShape(handle.shape), drag.radiusMm, handle.angle))
  }
  for (const handle of selected.flatMap(cornerHandles)) {
    const place = placeOf(handle)
    const isHeld = !!drag && isSameCorner(drag.handles[0], handle)
    // Drawn before the diamond, so that the diamond covers the end of the line.
    if (isHeld) pen.line([handle.at, place], { stroke: CORNER, width: 1.5, dash: [4, 3] })
    const isPicked = picked.some((corner) => isSameCorner(corner, handle))
    const fill = isPicked ? CORNER : '#ffffff'
    pen.diamond(place, isPicked ? 6.5 : 5.5, { fill, stroke: CORNER, width: 2 })
    // `radiusFromDepth` has already rounded to tenths, so one decimal shows the exact value: 2
    // reads as 2.0.
    if (isHeld) pen.badge(`${drag.radiusMm.toFixed(1)} mm`, pen.beside(place, 8, 0), 'right')
  }
}
