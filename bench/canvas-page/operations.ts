import { notice } from '../../src/bridge/operation'
import { stitchOperations } from '../../src/bridge/stitches'

/** What was done on the canvas, and how long each frame took meanwhile. */
export type FrameTimes = Record<string, number[]>

/** With what the canvas asks of its own accord. */
export const canvasBench = {
  done: notice<(times: FrameTimes) => void>(),
  sewnBackwards: stitchOperations.sewnBackwards,
  connectorRuns: stitchOperations.connectorRuns,
}
export type CanvasBench = typeof canvasBench
