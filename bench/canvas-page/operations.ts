import { notice } from '../../src/bridge/operation'

/** What was done on the canvas, and how long each frame took meanwhile. */
export type FrameTimes = Record<string, number[]>

export const canvasBench = { done: notice<(times: FrameTimes) => void>() }
export type CanvasBench = typeof canvasBench
