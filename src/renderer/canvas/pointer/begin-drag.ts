import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { pressTool } from '../../tools/canvas-input'
import { panning } from './panning'

const PRIMARY = 0
const MIDDLE = 1

/** The drag that a press begins; null when the click that may follow is what counts. */
export function beginDrag(button: number, isSpaceHeld: boolean, press: CanvasPointer): Drag | null {
  if (button === MIDDLE || (button === PRIMARY && isSpaceHeld)) return panning(press)
  return button === PRIMARY ? pressTool(press) : null
}
