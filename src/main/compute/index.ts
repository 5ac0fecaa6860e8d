import { Worker } from 'node:worker_threads'
import { createComputeThread } from './compute-thread'
import type { ComputeFunctions } from './functions'

/** The thread's program lies beside the bundled main process. */
export const { compute, computeUntil } = createComputeThread<ComputeFunctions>(
  () => new Worker(new URL('./compute-worker.js', import.meta.url)),
)
