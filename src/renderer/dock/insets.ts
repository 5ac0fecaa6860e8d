import { getUiZoom } from '../theme/ui-zoom'
import { type DockEdge, isUpright } from './edges'

/**
 * What the drawer takes with its usual one line. The room is kept whether it is open or not: the design stays put. In a
 * low window it lies beside the hoop.
 */
const DRAWER_ROOM = 38
/** For the handle that turns a selection: beside a large interface the hoop is small, and the handle far above it. */
const HANDLE_ROOM = 22

/** How far the dock covers the canvas from each edge, in pixels of the window. */
export function dockInsets(canvas: Element, bar: Element, edge: DockEdge, isLow: boolean) {
  const room = canvas.getBoundingClientRect()
  const { top, right, bottom, left } = bar.getBoundingClientRect()
  const covered = {
    top: bottom - room.top,
    bottom: room.bottom - top,
    left: right - room.left,
    right: room.right - left,
  }
  const inLow = edge === 'top' && getUiZoom() > 1 ? HANDLE_ROOM : 0
  const free = isUpright(edge) ? 0 : isLow ? inLow : DRAWER_ROOM * getUiZoom()
  return { top: 0, right: 0, bottom: 0, left: 0, [edge]: Math.max(0, Math.round(covered[edge] + free)) }
}
