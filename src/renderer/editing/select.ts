import { shownTabId } from '../document/open-designs'
import { setSelection } from '../document/selection'
import { armTool, getTool } from '../tool-kit/armed-tool'
import { TOOLS } from '../tools/tool-table'
import { shownObjects } from '../view/shown-objects'

/** Selects objects that a command made, so that the canvas and the panels show them. */
export function selectObjects(ids: readonly string[], tabId = shownTabId()): void {
  if (tabId === shownTabId()) {
    const tool = getTool()
    if (!tool || !TOOLS[tool].usesSelection) armTool('select')
  }
  setSelection(ids, tabId)
}

/** Selects everything that can be seen. */
export function selectAll(): void {
  const ids = shownObjects().map(({ id }) => id)
  if (ids.length) selectObjects(ids)
}
