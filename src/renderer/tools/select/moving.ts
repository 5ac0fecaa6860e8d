// Moves objects by hand. They are pulled onto the edges and centres of others, and onto the grid.
import { createStore } from 'zustand/vanilla'
import { boxUnion } from '../../../shared/geometry/box'
import { transformMove } from '../../../shared/geometry/transform'
import { getSelection, setSelection } from '../../document/selection'
import { SNAP_THRESHOLD_PX, type SnapGuide, snapDrag } from '../../snapping/snap-drag'
import { shapeBox } from '../../stage/objects/boxes'
import { canvasView } from '../../view/canvas-view'
import { snappingGrid } from '../../view/grid'
import { settleEdit, showTransform } from '../../view/live-edit'
import { shownObjects } from '../../view/shown-objects'
import { getViewToggles } from '../../view/view-toggles'
import { canvasInput, getTool, objectsTogether } from '..'
import type { CanvasPointer, Drag } from '../drag'

const NO_GUIDES: readonly SnapGuide[] = []

/** The lines that pull the objects at the moment. */
export const snapGuides = createStore<{ guides: readonly SnapGuide[] }>(() => ({ guides: NO_GUIDES }))

/** The selection when the object is a part of it, else the object with its group, or with Alt alone. */
function movedWith(id: string, alt: boolean): readonly string[] {
  const selection = getSelection()
  if (selection.includes(id)) return selection
  return alt || getTool() === 'reshape' ? [id] : objectsTogether(id)
}

export function moving(press: CanvasPointer, shapeId: string): Drag {
  const ids = new Set(movedWith(shapeId, press.alt))
  const shapes = shownObjects()
  const moved = new Set(shapes.filter(({ id }) => ids.has(id)))
  const box = boxUnion([...moved].map(shapeBox))
  const others = shapes.flatMap((shape) => (moved.has(shape) ? [] : (shapeBox(shape) ?? [])))
  let offset = { dx: 0, dy: 0 }

  return {
    move({ point, alt }) {
      const dx = point.x - press.point.x
      const dy = point.y - press.point.y
      const snapped =
        box && !alt
          ? snapDrag(box, dx, dy, others, {
              enabled: getViewToggles().snap,
              thresholdPx: SNAP_THRESHOLD_PX,
              scale: canvasView.transform.scale,
              gridSize: snappingGrid(),
            })
          : { dx, dy, guides: NO_GUIDES }
      offset = snapped
      snapGuides.setState({ guides: snapped.guides })
      showTransform(moved, transformMove(offset.dx, offset.dy))
    },
    end(_, isDrag) {
      snapGuides.setState({ guides: NO_GUIDES })
      if (!isDrag) return
      canvasInput.moveShapes([...ids], offset.dx, offset.dy)
      settleEdit()
      if (!getSelection().includes(shapeId)) setSelection([...ids])
    },
  }
}
