// Finds what a press or a click is meant for. Each thing is looked for when it is asked after, and once only.
import type { Shape } from '../../../shared/document/shape'
import { type Box, boxContains, boxExpanded } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { once } from '../../../shared/remembered'
import { shapesBox } from '../../stage/objects/boxes'
import { edgeAt, nodeAt, objectAt } from '../../stage/objects/hits'
import { getDraft, getTool } from '../../tools'
import { type CornerHandle, handlesAt } from '../../tools/corners/corner-handles'
import { hasNodesFor, nodeReach } from '../../tools/edit-nodes/reach'
import { isOnRotateHandle, type ResizeHandle, resizeHandleAt } from '../../tools/select/handles'
import { type DirectionEnd, directionEndAt } from '../../tools/stitch-direction/direction-ends'
import { canvasView } from '../../view/canvas-view'
import { selectedObjects, shownObjects, singleSelected } from '../../view/shown-objects'
import type { UnderPointer } from './routing'

/** A press this near to the box of the selection counts as within it, in pixels. */
const BOX_TOLERANCE_PX = 3

/** The object whose direction lines are laid. */
export function directedObject(): Shape | null {
  // Null too when the draft's object is no longer among the shown ones.
  const draft = getDraft()
  if (draft?.kind !== 'stitchDirection') return null
  return shownObjects().find(({ id }) => id === draft.shapeId) ?? null
}

/**
 * Holds for one moment: scale and tool are read when it is made, the objects when first asked for,
 * and the finds are then kept. Make a new one for each event, or it answers with what lay there
 * before.
 */
export class ThingsUnderPointer implements UnderPointer {
  private readonly scale = canvasView.transform.scale
  private readonly tool = getTool()

  constructor(private readonly point: Point) {}

  readonly topmost = once(() => objectAt(shownObjects(), this.point, this.scale))
  /** With Select, the selection has handles round its box. */
  readonly selectionBox = once((): Box | null =>
    this.tool === 'select' ? shapesBox(selectedObjects()) : null,
  )
  readonly resizeHandleThere = once((): ResizeHandle | null => {
    // The box is null with any tool but Select, so no resize handle is found there either.
    const box = this.selectionBox()
    return box && resizeHandleAt(this.point, box, this.scale)
  })
  readonly corners = once((): readonly CornerHandle[] =>
    this.tool === 'corners' ? handlesAt(selectedObjects(), this.point, this.scale) : [],
  )
  readonly directionEndThere = once((): DirectionEnd | null => {
    const shape = directedObject()
    return shape && directionEndAt(shape, this.point, this.scale)
  })
  private readonly nodeThere = once((): number | null => {
    const shape = singleSelected()
    if (!shape || !hasNodesFor(this.tool, shape, this.scale)) return null
    // The reach is in pixels, and dividing by the scale turns it into document units: a reach of 8
    // would be 4 at scale 2.
    return nodeAt(shape, this.point, nodeReach(this.tool, this.scale) / this.scale)
  })

  get object(): string | null {
    return this.topmost()?.id ?? null
  }
  get isOnSelection(): boolean {
    const box = this.selectionBox()
    // The tolerance stays the same on the screen at any zoom: 3 pixels are 1.5 document units at
    // scale 2, and 6 at scale 0.5.
    const isInside = !!box && boxContains(boxExpanded(box, BOX_TOLERANCE_PX / this.scale), this.point)
    // An empty spot within the box doesn't count, since a missing topmost object is not in the
    // selection. Nor does an unselected object that lies over a selected one.
    return isInside && selectedObjects().includes(this.topmost()!)
  }
  get rotateHandle(): boolean {
    const box = this.selectionBox()
    return !!box && isOnRotateHandle(this.point, box, this.scale)
  }
  get resizeHandle(): boolean {
    return this.resizeHandleThere() !== null
  }
  /**
   * Node 0 is a find like any other, so test for null and not for truth.
   */
  get node(): number | null {
    return this.nodeThere()
  }
  get cornerHandle(): boolean {
    return this.corners().length > 0
  }
  get directionEnd(): boolean {
    return this.directionEndThere() !== null
  }
  /** The place on the one selected object's outline. */
  get edge() {
    // Without exactly one selected object there is no outline to look along, and the answer is
    // null.
    const shape = singleSelected()
    return shape && edgeAt(shape, this.point, this.scale)
  }
}
