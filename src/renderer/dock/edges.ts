// The edge of the canvas that the dock lies along.
import { storedChoice } from '../preferences/stored-choice'

export const DOCK_EDGES = ['top', 'bottom', 'left', 'right'] as const
export type DockEdge = (typeof DOCK_EDGES)[number]

export const dockEdge = storedChoice<DockEdge>(
  'quendle.canvasDockEdge',
  (text) => DOCK_EDGES.find((edge) => edge === text) ?? 'top',
  String,
)

export const isUpright = (edge: DockEdge): boolean => edge === 'left' || edge === 'right'

/** Away from the edge: tips and what the buttons open don't cover the dock. */
export const POPUP_SIDE: Readonly<Record<DockEdge, string>> = {
  top: 'below',
  bottom: 'above',
  left: 'right',
  right: 'left',
}

/** Of edges that are equally near, the first of the list. */
export function nearestEdge(
  { width, height }: { width: number; height: number },
  x: number,
  y: number,
): DockEdge {
  const distances = { top: y, bottom: height - y, left: x, right: width - x }
  return DOCK_EDGES.reduce((nearest, edge) => (distances[edge] < distances[nearest] ? edge : nearest))
}
