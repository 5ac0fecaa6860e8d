import { withShadows } from '../../../shared/document/edits/shadows'
import { objectCount } from '../../../shared/document/edits/words'
import { boxContains, boxExpanded } from '../../../shared/geometry/box'
import { hasSelection, selectionInTurn } from '../../document/coming-selection'
import { commandSeries } from '../../document/command-series'
import { readDesign } from '../../document/open-designs'
import { chooseObjects, getSelection, setSelection } from '../../document/selection'
import { t } from '../../localisation'
import { shapesBox } from '../../stage/objects/boxes'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'
import type { ToolState } from '../../tool-kit/tool-state'
import { objectUnder } from '../../tool-kit/under-pointer'
import { drawnObjects, withIds } from '../../view/shown-objects'
import { baseNodeUnder } from '../base-lines/base-lines'
import { draggingBaseNode } from '../base-lines/dragging-base-node'
import { deleteSelectedNode, insertNode } from '../edit-nodes/change-nodes'
import { draggingNode } from '../edit-nodes/dragging-node'
import { edgeUnder, nodeUnder } from '../edit-nodes/reach'
import { selectNode } from '../edit-nodes/selected-node'
import { movingUnder } from '../move-objects/moving'
import { selectByClick } from '../move-objects/select-objects'
import { letterAround } from '../text-place/letters'
import { editWordOf } from '../text-place/show-lettering'
import { drawingMarquee } from './drawing-marquee'
import { handleAt, resizeCursor } from './handles'
import { resizing } from './resizing'
import { rotating } from './rotating'

/** Clicks choose the objects that everything else works on; the nodes of a single one are in reach too. */
export const selecting: ToolState = {
  grip(pointer) {
    if (baseNodeUnder(pointer)) return 'move'
    const handle = handleUnder(pointer)
    return handle && (handle.of === 'rotate' ? 'grab' : resizeCursor(handle.of))
  },
  press: (press) =>
    draggingBaseNode(press) ??
    draggingHandle(press) ??
    draggingNode(press) ??
    movingUnder(press) ??
    drawingMarquee(press),
  click(click) {
    const { shapeId, ctrl } = click
    const [selected, ...others] = getSelection()
    const single = selected && !others.length ? selected : null
    const edge = ctrl ? edgeUnder(click) : null
    const node = nodeUnder(click, false)
    if (single && edge) insertNode(single, edge.afterIndex, edge.point)
    else if (single && node !== null) selectNode(single, node)
    else if (shapeId === null) chooseObjects([])
    else if (!ctrl || shapeId !== single) selectByClick(shapeId, click)
  },
  doubleClick(click) {
    const letter = letterAround(drawnObjects(), click)
    if (letter) editWordOf(letter)
  },
  cancel: () => chooseObjects([]),
  remove() {
    if (!hasSelection()) return
    const selection = getSelection()
    const isNode = selection.length === 1 && deleteSelectedNode(selection[0])
    if (!isNode) deleteSelection()
    return selecting
  },
}

/** A press this near to the box of the selection counts as within it, in pixels. */
const BOX_TOLERANCE_PX = 3

/** A handle of the selection's box that the pointer can take. */
function handleUnder(pointer: CanvasPointer) {
  const { point, pixel, aim } = pointer
  const box = shapesBox(withIds(drawnObjects(), getSelection()))
  if (!box) return null
  const handle = handleAt(point, box, 1 / pixel, aim / pixel)
  // A press on the body of a small selection moves it, even where a handle would be in reach.
  const isOnBody =
    handle &&
    boxContains(boxExpanded(box, BOX_TOLERANCE_PX * pixel), point) &&
    getSelection().includes(objectUnder(pointer)?.id ?? '')
  return handle && !isOnBody ? { of: handle, box } : null
}

function draggingHandle(press: CanvasPointer): Drag | null {
  const handle = handleUnder(press)
  if (!handle) return null
  return handle.of === 'rotate' ? rotating(press, handle.box) : resizing(press, handle.of, handle.box)
}

/** Shadows go with their objects. */
export function deleteSelection(): void {
  const selection = selectionInTurn()
  const { tabId, step } = commandSeries()
  step(async (send) => {
    const shapeIds = await selection()
    const { shapes } = await readDesign(tabId)
    const commands = withShadows(shapes, shapeIds).map((shapeId) => ({
      type: 'DeleteShape' as const,
      payload: { shapeId },
    }))
    const [first, ...others] = commands
    if (!first) return
    const n = objectCount(shapes, shapeIds)
    const label = n === 1 ? t('app.canvasArea.deleteObject') : t('app.canvasArea.deleteNObjects', { n })
    await send(others.length ? { type: 'CompositeEdit', payload: { label, commands } } : first)
  })
  setSelection([])
}
