import { getTool } from '../../tool-kit/armed-tool'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { pressTool } from '../../tools/canvas-input'
import { TOOLS } from '../../tools/tool-table'
import { getLiveEdit } from '../../view/live-edit'
import { nextDrag } from './next-drag'
import { panning } from './panning'

const PRIMARY = 0
const MIDDLE = 1

/** The drag that a press begins; null when the click that may follow is what counts. */
export function beginDrag(button: number, isSpaceHeld: boolean, press: CanvasPointer): Drag | null {
  if (button === MIDDLE || (button === PRIMARY && isSpaceHeld)) return panning(press)
  if (button !== PRIMARY) return null
  const tool = getTool()
  return tool && TOOLS[tool].dragsObjects && getLiveEdit()
    ? nextDrag(() => pressTool(press))
    : pressTool(press)
}
