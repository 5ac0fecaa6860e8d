// What the tool in hand shows on the canvas and over it.
import { useTool } from '../tool-kit/armed-tool'
import { TOOLS } from '../tools/tool-table'

export function ToolMarks() {
  const tool = useTool()
  const Marks = tool && TOOLS[tool].Marks
  return Marks && <Marks />
}

export function ToolOverlay() {
  const tool = useTool()
  const Overlay = tool && TOOLS[tool].Overlay
  return Overlay && <Overlay />
}
