import { type DockEdge, isUpright } from './edges'

/** How much room the dock gives its buttons and their words. */
export type DockDensity = 'full' | 'compact' | 'narrow'

const FULL_FROM_PX = 1304
const COMPACT_FROM_PX = 1214
/** Along the lower edge, the controls of the view stand beside the dock. */
const BOTTOM_CLEARANCE_PX = 160

export function dockDensity(edge: DockEdge, canvasWidth: number): DockDensity {
  const width = edge === 'bottom' ? canvasWidth - BOTTOM_CLEARANCE_PX : canvasWidth
  if (isUpright(edge) || width < COMPACT_FROM_PX) return 'narrow'
  return width < FULL_FROM_PX ? 'compact' : 'full'
}
