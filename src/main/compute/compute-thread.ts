import { setImmediate as nextTurn } from 'node:timers/promises'
import type { Worker } from 'node:worker_threads'

export interface ComputeCall {
  name: string
  values: unknown[]
}

/** Goes before its call: more of the list that is the value at this place. */
export interface ValuePiece {
  place: number
  piece: unknown[]
}

/** Long lists are handed over in pieces: copying one takes the main process as long as the work takes the thread. */
const LONGEST_PIECE = 2000

export type ComputeAnswer = { result: unknown } | { failure: unknown }

// biome-ignore lint/suspicious/noExplicitAny: any signature may stand in the table
type FunctionTable = Record<string, (...values: any[]) => unknown>

type Answer<F extends FunctionTable, Name extends keyof F> = Promise<Awaited<ReturnType<F[Name]>>>

interface Job extends ComputeCall {
  resolve(result: unknown): void
  reject(failure: unknown): void
}

/**
 * Runs functions of a table on one thread, one after another. A call that is given up, fails or ends its thread takes
 * no other call with it: the next one gets a new thread.
 */
export function createComputeThread<F extends FunctionTable>(startThread: () => Worker) {
  const waiting: Job[] = []
  let running: Job | null = null
  let thread: Worker | null = null

  function next() {
    if (running) return
    running = waiting.shift() ?? null
    if (running) void hand(running)
  }

  async function hand(job: Job) {
    thread ??= addThread()
    const worker = thread
    const values = [...job.values]
    try {
      for (const [place, value] of values.entries()) {
        if (!Array.isArray(value) || value.length <= LONGEST_PIECE) continue
        values[place] = []
        for (let from = 0; from < value.length; from += LONGEST_PIECE) {
          const piece = value.slice(from, from + LONGEST_PIECE)
          worker.postMessage({ place, piece } satisfies ValuePiece)
          await nextTurn()
          if (running !== job) return
        }
      }
      worker.postMessage({ name: job.name, values } satisfies ComputeCall)
    } catch (error) {
      // A value that can't be copied between threads. Pieces of it may be there already.
      thread = null
      void worker.terminate()
      finish((job) => job.reject(error))
    }
  }

  function finish(settle: (job: Job) => void) {
    const job = running
    running = null
    if (job) settle(job)
    next()
  }

  function addThread(): Worker {
    const worker = startThread()
    const lose = (error: Error) => {
      if (thread !== worker) return
      thread = null
      finish((job) => job.reject(error))
    }
    worker.on('message', (answer: ComputeAnswer) => {
      if (thread !== worker) return
      finish((job) => ('failure' in answer ? job.reject(answer.failure) : job.resolve(answer.result)))
    })
    worker.on('error', lose)
    worker.on('exit', () => lose(new Error('The computation ended before it was done.')))
    // The thread keeps nobody waiting who wants to end the application.
    worker.unref()
    return worker
  }

  function giveUp(job: Job, reason: unknown) {
    const place = waiting.indexOf(job)
    if (place >= 0) {
      waiting.splice(place, 1)
      job.reject(reason)
    } else if (job === running) {
      void thread?.terminate()
      thread = null
      finish(() => job.reject(reason))
    }
  }

  /** As `compute`, until the signal says that nobody wants the result any more; the call is then rejected. */
  function computeUntil<Name extends keyof F & string>(
    signal: AbortSignal | null,
    name: Name,
    ...values: Parameters<F[Name]>
  ): Answer<F, Name> {
    return new Promise((resolve, reject) => {
      if (signal?.aborted) return reject(signal.reason)
      const job: Job = { name, values, resolve: resolve as (result: unknown) => void, reject }
      signal?.addEventListener('abort', () => giveUp(job, signal.reason), { once: true })
      waiting.push(job)
      next()
    })
  }

  return {
    computeUntil,
    compute: <Name extends keyof F & string>(name: Name, ...values: Parameters<F[Name]>): Answer<F, Name> =>
      computeUntil(null, name, ...values),
  }
}
