// Listens to the pointer over the drawing: drags become gestures, and everything else is a click for the tool in hand.
import { getDesign, onTabSwitch, openDesigns } from '../../document/open-designs'
import { documentPoint } from '../../stage/view/transforms'
import { type CanvasClick, canvasInput, getDraft, getTool } from '../../tools'
import type { CanvasPointer, Drag } from '../../tools/drag'
import { setHover } from '../../tools/hover'
import { clearMeasure } from '../../tools/measure/measuring'
import { openLayer } from '../../ui/layers/layer-stack'
import { canvasView } from '../../view/canvas-view'
import { getLiveEdit, showEdit } from '../../view/live-edit'
import { lookForHandle, setRunning } from './cursor'
import { rightClicked } from './right-click'
import { endsOutside, type GestureKind, gestureOf, type Press } from './routing'
import { isSpaceHeld } from './space-key'
import { GESTURE_STARTS } from './starts'
import { ThingsUnderPointer } from './under-pointer'

const DRAG_PX = 3
/**
 * Indexed by the browser's button number. Further buttons, such as 3 and 4, count as 'secondary'
 * and so start nothing.
 */
const BUTTONS: readonly Press['button'][] = ['primary', 'middle', 'secondary']

interface Running {
  readonly kind: GestureKind
  readonly gesture: Drag
  readonly press: CanvasPointer
  isDrag: boolean
  /** It has Escape to itself while it runs. */
  readonly leaveLayer: () => void
}

export function followPointer(element: HTMLElement): () => void {
  let running: Running | null = null
  /** A drag was no click, though the browser tells of one. */
  let wasDrag = false

  const pointerOf = (event: MouseEvent): CanvasPointer => {
    const { left, top } = element.getBoundingClientRect()
    const on = { x: event.clientX - left, y: event.clientY - top }
    const { shiftKey: shift, altKey: alt, ctrlKey, metaKey } = event
    return { on, point: documentPoint(canvasView.transform, on), shift, alt, ctrl: ctrlKey || metaKey }
  }

  // The right and bottom edges are already outside: in a canvas 800 pixels wide, 799 is within and
  // 800 is not.
  const isOutside = ({ on }: CanvasPointer) =>
    on.x < 0 || on.y < 0 || on.x >= element.clientWidth || on.y >= element.clientHeight

  // Null stands for an end without a place: called off, cancelled, or out of the canvas.
  const end = (pointer: CanvasPointer | null) => {
    if (!running) return
    const { gesture, isDrag, leaveLayer } = running
    // Cleared before the gesture is told, so that a second end returns at once. The loss of
    // capture that follows a normal release comes here too, and must not end the gesture twice.
    running = null
    leaveLayer()
    wasDrag = isDrag
    setRunning(null)
    gesture.end(pointer, isDrag)
  }

  /** Escape, and another design that comes to the front, leave everything as it was before the press. */
  const callOff = () => {
    if (!running) return
    // The gesture must hear that there was no drag, however far the pointer went.
    running.isDrag = false
    end(null)
    showEdit(null)
    // Set after end(), which has just overwritten it with false. The button is still down, and the
    // click that its release may bring would otherwise reach the tool.
    wasDrag = true
  }

  /** Delete or Undo may take away what is being dragged. */
  const callOffWithoutObjects = () => {
    // The live edit holds the shapes as they are being dragged, so they are matched with the
    // design by id. One missing id is enough to call off the whole drag.
    const dragged = getLiveEdit()?.shapes
    if (!running || !dragged) return
    const left = new Set(getDesign().shapes.map(({ id }) => id))
    if ([...dragged].some(({ id }) => !left.has(id))) callOff()
  }

  const press = (event: PointerEvent) => {
    wasDrag = false
    if (running) return
    canvasView.hold()
    const pointer = pointerOf(event)
    const under = new ThingsUnderPointer(pointer.point)
    const draft = getDraft()
    const kind = gestureOf({
      button: BUTTONS[event.button] ?? 'secondary',
      isSpaceHeld: isSpaceHeld(),
      alt: pointer.alt,
      tool: getTool(),
      isHolePreset: draft?.kind === 'hole' && draft.preset !== null,
      under,
    })
    if (!kind) return
    if (event.button === 1) event.preventDefault()
    // The drag is heard of wherever it goes, over the controls on the canvas too.
    element.setPointerCapture(event.pointerId)
    const gesture = GESTURE_STARTS[kind](pointer, under)
    const leaveLayer = openLayer({ sharesKeys: true, onEscape: callOff })
    running = { kind, press: pointer, gesture, isDrag: false, leaveLayer }
    setRunning(kind)
    setHover(null)
  }

  const move = (event: PointerEvent) => {
    const pointer = pointerOf(event)
    if (!running) {
      lookForHandle(new ThingsUnderPointer(pointer.point))
      setHover(pointer)
      return
    }
    const { press, gesture, kind } = running
    // Measured straight from the press, not along the way. From (100, 100), a move to (102, 102)
    // is 2.83 pixels and no drag yet; (103, 102) is 3.61 and starts one. Coming back doesn't undo
    // it, as isDrag is not reset here.
    const travelled = Math.hypot(pointer.on.x - press.on.x, pointer.on.y - press.on.y)
    if (travelled > (gesture.threshold ?? DRAG_PX)) running.isDrag = true
    if (isOutside(pointer) && endsOutside(kind)) end(null)
    else if (running.isDrag) gesture.move(pointer)
  }

  const release = (event: PointerEvent) => end(pointerOf(event))
  const lose = () => end(null)
  const leave = () => {
    lookForHandle(null)
    setHover(null)
  }

  // Gives the click in document units, with what lies there. At scale 4, one pixel of the screen
  // is 0.25 of the document.
  const clickOf = (event: MouseEvent): CanvasClick => {
    const pointer = pointerOf(event)
    const under = new ThingsUnderPointer(pointer.point)
    return {
      ...pointer,
      pixel: 1 / canvasView.transform.scale,
      isDouble: event.detail >= 2,
      shapeId: under.object,
      node: under.node,
      edge: under.edge,
      corners: under.corners().map(({ shapeId, node }) => ({ shapeId, node })),
    }
  }

  const click = (event: MouseEvent) => {
    const isClick = !wasDrag && !isSpaceHeld()
    // Reset on reading, so that one drag swallows one click and not the next.
    wasDrag = false
    if (!isClick) return
    if (getTool() === 'measure') clearMeasure()
    else canvasInput.click(clickOf(event))
  }
  // The browser sends both clicks before this, so the tool has already heard them, the second with
  // isDouble set.
  const doubleClick = (event: MouseEvent) => {
    if (!isSpaceHeld()) canvasInput.doubleClick(clickOf(event))
  }
  const openMenu = (event: MouseEvent) => {
    // Comes before the look at Space, so the browser's own menu stays away in either case.
    event.preventDefault()
    if (!isSpaceHeld()) rightClicked(event, new ThingsUnderPointer(pointerOf(event).point))
  }

  const listeners = {
    pointerdown: press,
    pointermove: move,
    pointerup: release,
    pointercancel: lose,
    lostpointercapture: lose,
    pointerleave: leave,
    click,
    dblclick: doubleClick,
    contextmenu: openMenu,
  } as unknown as Record<string, EventListener>
  for (const [name, listener] of Object.entries(listeners)) element.addEventListener(name, listener)
  const stopFollowingTabs = onTabSwitch(callOff)
  const stopFollowingDesign = openDesigns.subscribe(({ design }, before) => {
    // Compares the lists by reference: a change that leaves the shapes alone, such as another hoop
    // size, can't take away what is dragged.
    if (design.shapes !== before.design.shapes) callOffWithoutObjects()
  })
  return () => {
    stopFollowingTabs()
    stopFollowingDesign()
    // Ends a running gesture without a place, which also closes its layer; then the handle and the
    // hover are cleared, as no later event would do it.
    lose()
    leave()
    for (const [name, listener] of Object.entries(listeners)) element.removeEventListener(name, listener)
  }
}
