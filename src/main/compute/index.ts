import { Worker } from 'node:worker_threads'
import { createComputeThread } from './compute-thread'
import type { FunctionsOf, ThreadName } from './functions'

/** The thread's program lies beside the bundled main process. */
const thread = <Name extends ThreadName>(name: Name, options?: { endsAfterMs: number }) =>
  createComputeThread<FunctionsOf<Name>>(
    () => new Worker(new URL('./compute-worker.js', import.meta.url), { workerData: name }),
    options,
  )

export const { compute, computeUntil } = thread('compute')

/** A thread of their own for plans, so that nobody who cuts or merges objects waits behind one. */
export const { compute: plan, computeUntil: planUntil } = thread('plan')

/** And one for recovery copies, which are packed while somebody works. */
export const { compute: copies } = thread('copies')

/** Between one large design file and the next there may be hours. */
export const { compute: designFiles } = thread('designFiles', { endsAfterMs: 10_000 })
