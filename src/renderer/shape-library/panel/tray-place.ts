// Where the library stands in the window: hanging from its button, or floating. All lengths are pixels of the interface.
import type { Point } from '../../../shared/geometry/point'
import type { Size } from '../../../shared/geometry/size'

export interface TrayPlace extends Size {
  readonly left: number
  readonly top: number
}

const USUAL: Size = { width: 860, height: 520 }
export const SMALLEST: Size = { width: 340, height: 220 }
/** What is kept free beside the window's edges. */
const MARGIN = 12
/** Hanging from its button, it covers the line at the foot of the window as a whole. */
const MARGIN_BELOW = 4
const GAP = 4
const TITLE_BAR = 40

const within = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most))

/** As large as the user made it, as far as the window has room for it. */
const sized = (size: Size | null, room: Size): Size => ({
  width: within(size?.width ?? USUAL.width, SMALLEST.width, room.width),
  height: within(size?.height ?? USUAL.height, SMALLEST.height, room.height),
})

export function dockedPlace(
  button: { left: number; bottom: number },
  size: Size | null,
  window: Size,
): TrayPlace {
  const top = button.bottom + GAP
  const { width, height } = sized(size, {
    width: window.width - 2 * MARGIN,
    height: window.height - top - MARGIN_BELOW,
  })
  return { left: within(button.left, MARGIN, window.width - width - MARGIN), top, width, height }
}

export function floatingPlace(at: Point, size: Size | null, window: Size): TrayPlace {
  const most = { width: window.width - 2 * MARGIN, height: window.height - at.y - MARGIN }
  return { left: at.x, top: at.y, ...sized(size, most) }
}

/** The head of the tray stays within reach. */
export const reachable = (at: Point, width: number, window: Size): Point => ({
  x: within(at.x, 60 - width, window.width - 60),
  y: within(at.y, TITLE_BAR + 4, window.height - 40),
})

/** The grip follows the pointer as far as the window goes. */
export const resized = ({ left, top }: TrayPlace, wanted: Size, window: Size): Size => ({
  width: within(wanted.width, SMALLEST.width, window.width - left - MARGIN),
  height: within(wanted.height, SMALLEST.height, window.height - top - MARGIN),
})
