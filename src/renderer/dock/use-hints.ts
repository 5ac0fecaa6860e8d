import { useDesign } from '../document/open-designs'
import { useSelection } from '../document/selection'
import { useTranslation } from '../localisation'
import { useTool } from '../tool-kit/armed-tool'
import { useToolState } from '../tool-kit/current-state'
import { toolHints } from '../tool-kit/hints'
import { rightClickSwap } from '../tools/swap'
import { TOOLS } from '../tools/tool-table'

/** What the tool in hand asks for next, as it is now. The first line is the prompt of the status bar. */
export function useHints(): readonly string[] {
  useTranslation()
  const tool = useTool()
  const { draft = null, note = null } = useToolState()
  const selected = useSelection().length
  const shape = useDesign(({ shapes }) => shapes.find(({ id }) => id === draft?.shapeId) ?? null)
  const swap = rightClickSwap()?.hint ?? null
  return toolHints(tool && TOOLS[tool].hints, { draft, note, selected, shape, swap })
}
