// The handles of the selection: eight that resize it and one that turns it. They lie at places of the design, but their
// sizes and distances are pixels of the screen.
import { type Box, boxCentre, boxDiagonal, boxHeight, boxWidth } from '../../../shared/geometry/box'
import { type Point, pointDistance } from '../../../shared/geometry/point'

/** Which sides of the box a handle pulls: −1 left or top, 1 right or bottom, 0 neither. */
const SIDES = {
  nw: [-1, -1],
  n: [0, -1],
  ne: [1, -1],
  e: [1, 0],
  se: [1, 1],
  s: [0, 1],
  sw: [-1, 1],
  w: [-1, 0],
} as const

export type ResizeHandle = keyof typeof SIDES
export const ALL_HANDLES = Object.keys(SIDES) as ResizeHandle[]

export const RESIZE_HANDLE_SIZE_PX = 8
const RESIZE_REACH_PX = 10
/** So far outside the box they leave the corners of the objects free. */
const OUTSET_PX = 6
const ROTATE_HANDLE_ABOVE_PX = 28
const ROTATE_REACH_PX = 12
/** Nothing is made smaller than a millimetre. */
const SMALLEST_SIDE = 10

const alongSide = (box: Box, [x, y]: readonly [number, number]): Point => {
  const centre = boxCentre(box)
  return { x: centre.x + (x * boxWidth(box)) / 2, y: centre.y + (y * boxHeight(box)) / 2 }
}

/** The point of the box that the handle pulls. */
export const pulledPoint = (box: Box, handle: ResizeHandle): Point => alongSide(box, SIDES[handle])

/** The point across from it, which stays. */
export const anchorPoint = (box: Box, handle: ResizeHandle): Point => {
  const [x, y] = SIDES[handle]
  return alongSide(box, [-x, -y])
}

export function resizeHandlePoint(box: Box, handle: ResizeHandle, scale: number): Point {
  const { x, y } = pulledPoint(box, handle)
  const [right, down] = SIDES[handle]
  return { x: x + (right * OUTSET_PX) / scale, y: y + (down * OUTSET_PX) / scale }
}

export const rotateHandlePoint = (box: Box, scale: number): Point => ({
  x: boxCentre(box).x,
  y: box.minY - ROTATE_HANDLE_ABOVE_PX / scale,
})

/**
 * The nearest handle in reach; of two as near, the later in their order round the box. A finger reaches so many times `farther`
 * than a mouse.
 */
export function handleAt(point: Point, box: Box, scale: number, farther = 1): ResizeHandle | 'rotate' | null {
  const toRotate = pointDistance(point, rotateHandlePoint(box, scale))
  const isOnRotate = toRotate <= (ROTATE_REACH_PX * farther) / scale
  let nearest: ReturnType<typeof handleAt> = isOnRotate ? 'rotate' : null
  let distance = isOnRotate ? toRotate : (RESIZE_REACH_PX * farther) / scale
  for (const handle of ALL_HANDLES) {
    const away = pointDistance(point, resizeHandlePoint(box, handle, scale))
    if (away > distance) continue
    distance = away
    nearest = handle
  }
  return nearest
}

export interface Stretch {
  readonly scaleX: number
  readonly scaleY: number
}

/**
 * By how much the box grows when a handle's point is pulled somewhere. Even keeps the proportions of a pull at a corner. A
 * pull past the anchor doesn't mirror.
 */
export function stretchOf(handle: ResizeHandle, box: Box, pulledTo: Point, isEven: boolean): Stretch {
  const anchor = anchorPoint(box, handle)
  const [x, y] = SIDES[handle]
  const ratio = (now: number, before: number) =>
    Math.max(SMALLEST_SIDE, Math.abs(now)) / Math.max(SMALLEST_SIDE, before)
  if (isEven && x && y) {
    const even = ratio(pointDistance(anchor, pulledTo), boxDiagonal(box))
    return { scaleX: even, scaleY: even }
  }
  return {
    scaleX: x ? ratio(pulledTo.x - anchor.x, boxWidth(box)) : 1,
    scaleY: y ? ratio(pulledTo.y - anchor.y, boxHeight(box)) : 1,
  }
}

const CURSORS = ['ew-resize', 'nwse-resize', 'ns-resize', 'nesw-resize'] as const

export const resizeCursor = (handle: ResizeHandle): (typeof CURSORS)[number] => {
  const [x, y] = SIDES[handle]
  return CURSORS[!x ? 2 : !y ? 0 : x === y ? 1 : 3]
}
