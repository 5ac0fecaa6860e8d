import { getUiZoom } from '../theme/ui-zoom'
import { type DockEdge, isUpright } from './edges'

/**
 * What the drawer takes with its usual one line. The room is kept whether it is open or not: the design stays put. In a
 * low window it lies beside the hoop.
 */
const DRAWER_ROOM = 38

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
  const drawer = isUpright(edge) || isLow ? 0 : DRAWER_ROOM * getUiZoom()
  return { top: 0, right: 0, bottom: 0, left: 0, [edge]: Math.max(0, Math.round(covered[edge] + drawer)) }
}
