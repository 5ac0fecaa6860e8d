// The buttons of the dock, in their order.
import type { DockFamily } from '../tool-kit/tool'
import type { ToolId } from '../tool-kit/tool-id'
import { TOOL_IDS, TOOLS } from '../tools/tool-table'

export type DockAction = 'selectAll' | 'closeShape'

interface ButtonFamily {
  /** The key of its name: assistive technology tells it. */
  readonly label: string
  readonly buttons: readonly (ToolId | DockAction)[]
}

const toolsOf = (family: DockFamily) => TOOL_IDS.filter((tool) => TOOLS[tool].dock === family)

const [select, ...editing] = toolsOf('selectAndEdit')

const FAMILIES: readonly ButtonFamily[] = [
  { label: 'app.dockFamilies.selectAndEdit', buttons: [select, 'selectAll', ...editing, 'closeShape'] },
  { label: 'app.dockFamilies.closedOutlines', buttons: toolsOf('closedOutlines') },
  { label: 'app.dockFamilies.openLines', buttons: toolsOf('openLines') },
  { label: 'app.dockFamilies.manualPunch', buttons: toolsOf('manualPunch') },
  { label: 'app.dockFamilies.columns', buttons: toolsOf('columns') },
  { label: 'app.dockFamilies.lettering', buttons: toolsOf('lettering') },
]

export const DOCK_FAMILIES = FAMILIES.filter(({ buttons }) => buttons.length > 0)
