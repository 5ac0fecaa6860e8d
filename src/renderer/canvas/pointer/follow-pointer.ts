// Listens to the pointer over the drawing: a press may begin a drag, and everything else is a click for the tool in hand.
import { getDesign, onTabSwitch, openDesigns } from '../../document/open-designs'
import { documentPoint } from '../../stage/pan-and-zoom/transforms'
import { getUiZoom } from '../../theme/ui-zoom'
import { getTool } from '../../tool-kit/armed-tool'
import { getToolState } from '../../tool-kit/current-state'
import type { Drag } from '../../tool-kit/drag'
import { setHover } from '../../tool-kit/hover'
import type { CanvasClick, CanvasPointer } from '../../tool-kit/pointer'
import { objectUnder } from '../../tool-kit/under-pointer'
import { clickTool, doubleClickTool } from '../../tools/canvas-input'
import { openLayer } from '../../ui/layers/layer-stack'
import { pressedButton } from '../../ui/pressed-button'
import { canvasView } from '../../view/canvas-view'
import { getLiveEdit, showEdit } from '../../view/live-edit'
import { beginDrag } from './begin-drag'
import { setRunning } from './cursor'
import { rightClicked } from './right-click'
import { isSpaceHeld } from './space-key'

/** A press that moves less is a click. */
export const DRAG_PX = 3
/** Pens tremble, and fingers roll as they are lifted. */
const DRAG_PX_BY_HAND: Readonly<Record<string, number>> = { pen: 6, touch: 10 }

/** So many times farther than a mouse it reaches: the smallest marks are met within 22 pixels. */
const FINGER = 2.75

interface Running {
  readonly drag: Drag
  readonly pointerId: number
  readonly press: CanvasPointer
  isDrag: boolean
  /** The pointer left the canvas: what was shown last holds when the button is let go, and Escape still calls it off. */
  hasLeft: boolean
  /** It has Escape to itself while it runs. */
  readonly leaveLayer: () => void
}

export function followPointer(element: HTMLElement): () => void {
  let running: Running | null = null
  /** A drag was no click, though the browser tells of one. */
  let wasDrag = false
  /** A click is for the tool that was pressed with: a word that the press finished may have changed it by then. */
  let pressedWith = getTool()

  const pointerOf = (event: MouseEvent): CanvasPointer => {
    const { left, top } = element.getBoundingClientRect()
    const on = { x: event.clientX - left, y: event.clientY - top }
    const { shiftKey: shift, altKey: alt, ctrlKey, metaKey } = event
    const { transform } = canvasView
    const point = documentPoint(transform, on)
    const pixel = getUiZoom() / transform.scale
    const aim = (event as PointerEvent).pointerType === 'touch' ? FINGER * pixel : pixel
    return { on, point, pixel, aim, shift, alt, ctrl: ctrlKey || metaKey }
  }

  const isOutside = ({ on }: CanvasPointer) =>
    on.x < 0 || on.y < 0 || on.x >= element.clientWidth || on.y >= element.clientHeight

  const end = (pointer: CanvasPointer | null) => {
    if (!running) return
    const { drag, isDrag, leaveLayer } = running
    running = null
    leaveLayer()
    wasDrag = isDrag
    setRunning(null)
    drag.end(pointer, isDrag)
  }

  /** Escape, and another design that comes to the front, leave everything as it was before the press. */
  const callOff = () => {
    if (!running) return
    running.isDrag = false
    end(null)
    showEdit(null)
    wasDrag = true
  }

  /** Delete or Undo may take away what is being dragged. */
  const callOffWithoutObjects = () => {
    const dragged = getLiveEdit()?.shapes
    if (!running || !dragged) return
    const left = new Set(getDesign().shapes.map(({ id }) => id))
    if ([...dragged].some(({ id }) => !left.has(id))) callOff()
  }

  const press = (event: PointerEvent) => {
    wasDrag = false
    if (running) return
    pressedWith = getTool()
    canvasView.hold()
    const pointer = pointerOf(event)
    const drag = beginDrag(pressedButton(event), isSpaceHeld(), pointer)
    if (!drag) return
    if (event.button === 1) event.preventDefault()
    // The drag is heard of wherever it goes, over the controls on the canvas too.
    if (event.isTrusted) element.setPointerCapture(event.pointerId)
    const leaveLayer = openLayer({ sharesKeys: true, onEscape: callOff })
    const { pointerId } = event
    running = { drag, pointerId, press: pointer, isDrag: false, hasLeft: false, leaveLayer }
    setRunning(drag)
    setHover({ pointer: null })
  }

  /** A second finger, or the hand that rests beside the pen, has no part in the drag. */
  const isAnother = ({ pointerId }: PointerEvent) => running !== null && pointerId !== running.pointerId

  const move = (event: PointerEvent) => {
    if (isAnother(event)) return
    // The button was let go where nothing was heard of it.
    if (running && event.isTrusted && !event.buttons) callOff()
    const pointer = pointerOf(event)
    if (!running) {
      setHover({ pointer, grip: getToolState().grip?.(pointer) ?? null })
      return
    }
    const { press, drag } = running
    if (running.hasLeft) return
    const travelled = Math.hypot(pointer.on.x - press.on.x, pointer.on.y - press.on.y)
    const threshold = drag.threshold ?? DRAG_PX_BY_HAND[event.pointerType] ?? DRAG_PX
    if (travelled > threshold) running.isDrag = true
    if (isOutside(pointer) && !drag.goesOnOutside) running.hasLeft = true
    else if (running.isDrag) drag.move(pointer)
  }

  const release = (event: PointerEvent) => {
    if (!isAnother(event)) end(running?.hasLeft ? null : pointerOf(event))
  }
  /** The system took the pointer away: nothing was let go. */
  const cancel = (event: PointerEvent) => {
    if (!isAnother(event)) callOff()
  }
  /** The browser lets go of the pointer with any button of the mouse, though the one that drags is still held. */
  const lose = (event: PointerEvent) => {
    if (running && !isAnother(event) && event.buttons) element.setPointerCapture(event.pointerId)
    else cancel(event)
  }
  const leave = () => setHover({ pointer: null, grip: null })

  const clickOf = (event: MouseEvent): CanvasClick => {
    const pointer = pointerOf(event)
    return { ...pointer, isDouble: event.detail >= 2, shapeId: objectUnder(pointer)?.id ?? null }
  }

  const click = (event: MouseEvent) => {
    const isClick = !wasDrag && !isSpaceHeld() && getTool() === pressedWith
    wasDrag = false
    if (isClick) clickTool(clickOf(event))
  }
  const doubleClick = (event: MouseEvent) => {
    if (!isSpaceHeld()) doubleClickTool(clickOf(event))
  }
  const openMenu = (event: MouseEvent) => {
    event.preventDefault()
    if (!running?.isDrag && !isSpaceHeld()) rightClicked(event, pointerOf(event))
  }

  const listeners = {
    pointerdown: press,
    pointermove: move,
    pointerup: release,
    pointercancel: cancel,
    lostpointercapture: lose,
    pointerleave: leave,
    click,
    dblclick: doubleClick,
    contextmenu: openMenu,
  } as unknown as Record<string, EventListener>
  for (const [name, listener] of Object.entries(listeners)) element.addEventListener(name, listener)
  const stopFollowingTabs = onTabSwitch(callOff)
  const stopFollowingDesign = openDesigns.subscribe(({ design }, before) => {
    if (design.shapes !== before.design.shapes) callOffWithoutObjects()
  })
  return () => {
    stopFollowingTabs()
    stopFollowingDesign()
    callOff()
    leave()
    for (const [name, listener] of Object.entries(listeners)) element.removeEventListener(name, listener)
  }
}
