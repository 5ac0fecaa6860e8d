import { pressTool } from '../../tools/canvas-input'
import type { Drag } from '../../tools/drag'
import type { CanvasPointer } from '../../tools/pointer'
import { panning } from './panning'

const PRIMARY = 0
const MIDDLE = 1

/** The drag that a press begins; null when the click that may follow is what counts. */
export function beginDrag(button: number, isSpaceHeld: boolean, press: CanvasPointer): Drag | null {
  if (button === MIDDLE || (button === PRIMARY && isSpaceHeld)) return panning(press)
  return button === PRIMARY ? pressTool(press) : null
}
