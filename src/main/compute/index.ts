import { Worker } from 'node:worker_threads'
import { createComputeThread } from './compute-thread'
import type { ComputeFunctions, CopyFunctions, DesignFileFunctions, PlanningFunctions } from './functions'

/** The thread's program lies beside the bundled main process. */
const startThread = () => new Worker(new URL('./compute-worker.js', import.meta.url))

export const { compute, computeUntil } = createComputeThread<ComputeFunctions>(startThread)

/** A thread of their own for plans, so that nobody who cuts or merges objects waits behind one. */
export const { compute: plan, computeUntil: planUntil } = createComputeThread<PlanningFunctions>(startThread)

/** And one for recovery copies, which are packed while somebody works. */
export const { compute: copies } = createComputeThread<CopyFunctions>(startThread)

/** Between one large design file and the next there may be hours. */
const FILES_AT_HAND_MS = 10_000

export const { compute: designFiles } = createComputeThread<DesignFileFunctions>(startThread, {
  endsAfterMs: FILES_AT_HAND_MS,
})
