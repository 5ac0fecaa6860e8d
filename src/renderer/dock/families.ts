// The buttons of the dock, in their order.
import type { ToolId } from '../tools'

export type DockAction = 'selectAll' | 'closeShape'

interface DockFamily {
  /** The key of its name: assistive technology tells it. */
  readonly label: string
  readonly buttons: readonly (ToolId | DockAction)[]
}

export const DOCK_FAMILIES: readonly DockFamily[] = [
  {
    label: 'app.dockFamilies.selectAndEdit',
    buttons: ['select', 'selectAll', 'reshape', 'slice', 'stitchDirection', 'corners', 'closeShape'],
  },
  { label: 'app.dockFamilies.closedOutlines', buttons: ['straightBlock', 'curvedBlock', 'freehandShape'] },
  { label: 'app.dockFamilies.openLines', buttons: ['openLine', 'curvedLine', 'freehandLine'] },
  {
    label: 'app.dockFamilies.manualPunch',
    buttons: ['punchStraight', 'punchCurved', 'runningPattern', 'feedPattern'],
  },
  { label: 'app.dockFamilies.columns', buttons: ['clickObject', 'satinColumn'] },
  { label: 'app.dockFamilies.lettering', buttons: ['textPlace'] },
]
