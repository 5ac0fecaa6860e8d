import { notice, request } from '../../src/bridge/operation'
import type { SewnObject } from '../../src/renderer/stage/thread/sewn-object'

export interface ThreadTimes {
  /** From the stitches to the whole picture, after each of several zooms, and after one object was moved. */
  readonly firstPicture: number
  readonly zoomed: readonly number[]
  readonly nudge: number
  /** How long each frame took. */
  readonly frames: Readonly<Record<string, number[]>>
}

export const threadBench = {
  design: request<() => SewnObject[]>(),
  done: notice<(times: ThreadTimes) => void>(),
}
export type ThreadBench = typeof threadBench
