// The functions that take too long for the main process's own thread: pure ones of the shared modules, whose values
// can be copied between threads. A domain adds its lines here.
import { ringCrossesItself } from '../../shared/geometry/ring-repair'

export const computeFunctions = {
  ringCrossesItself,
}

export type ComputeFunctions = typeof computeFunctions
