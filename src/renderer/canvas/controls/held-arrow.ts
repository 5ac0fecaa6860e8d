// An arrow on the canvas: it moves the selection, or the view when nothing is selected. A press makes one step, and while
// it is held the movement goes on.
import { hasSelection } from '../../document/coming-selection'
import { inTurn } from '../../document/edits-in-turn'
import { nudgeStepUnits } from '../../preferences/preferences'
import { nudgeSelection } from '../../tools/nudge'
import { canvasView } from '../../view/canvas-view'
import { ARROW_PAN_STEP } from './arrow-keys'
import { MOVE_PACE, PAN_PACE, paceAfter } from './hold-pace'

const HOLD_DELAY_MS = 380

export interface Way {
  readonly x: number
  readonly y: number
}

export function stepOnce({ x, y }: Way, shift: boolean): void {
  if (hasSelection()) {
    const step = nudgeStepUnits(shift)
    nudgeSelection(x * step, y * step)
  } else canvasView.panBy(-x * ARROW_PAN_STEP, -y * ARROW_PAN_STEP)
}

/** Answers the function that lets go. */
export function holdArrow(way: Way, shift: boolean): () => void {
  const isMoving = hasSelection()
  stepOnce(way, shift)
  let frame = 0
  const timer = setTimeout(() => {
    const go = isMoving ? objectMover(way) : viewMover(way)
    const pace = isMoving ? MOVE_PACE : PAN_PACE
    const started = performance.now()
    let last = started
    const next = (now: number) => {
      const seconds = Math.max(0, now - last) / 1000
      last = Math.max(last, now)
      if (!go(paceAfter(pace, (last - started) / 1000) * seconds)) return
      frame = requestAnimationFrame(next)
    }
    frame = requestAnimationFrame(next)
  }, HOLD_DELAY_MS)
  return () => {
    clearTimeout(timer)
    cancelAnimationFrame(frame)
  }
}

/** Goes on for so many pixels; false when there is nothing to move any more. */
type Mover = (pixels: number) => boolean

const viewMover =
  ({ x, y }: Way): Mover =>
  (pixels) => {
    canvasView.panBy(-x * pixels, -y * pixels)
    return true
  }

/** One move is on its way at a time; what comes together meanwhile goes with the next. */
function objectMover({ x, y }: Way): Mover {
  let owed = 0
  let isUnderWay = false
  return (pixels) => {
    owed += pixels / canvasView.transform.scale
    if (isUnderWay || owed < 1) return true
    const distance = Math.round(owed * 100) / 100
    owed -= distance
    if (!nudgeSelection(x * distance, y * distance)) return false
    isUnderWay = true
    void inTurn(async () => {
      isUnderWay = false
    })
    return true
  }
}
