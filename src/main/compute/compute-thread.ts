import { setImmediate as nextTurn } from 'node:timers/promises'
import type { Worker } from 'node:worker_threads'
import { buffersHandedOver } from './hand-over'
import { isLong, longListIn, sendInPieces } from './in-pieces'

export interface ComputeCall {
  name: string
  values: unknown[]
}

/** Goes before its call: more of the list that is the value at this place, or a field of it. */
export interface ValuePiece {
  place: number
  field?: string
  piece: unknown[]
}

/** Goes before the answer: more of the list that is this field of the result. The thread waits until it was taken. */
export interface ResultPiece {
  field: string
  piece: unknown[]
}

export const PIECE_TAKEN = 'piece taken'

export type ComputeAnswer = { result: unknown } | { failure: unknown }

interface ThreadOptions {
  /** After so long without work the thread ends, and gives its memory back. */
  endsAfterMs?: number
}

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
export function createComputeThread<F extends FunctionTable>(
  startThread: () => Worker,
  { endsAfterMs }: ThreadOptions = {},
) {
  const waiting: Job[] = []
  let running: Job | null = null
  let thread: Worker | null = null
  let idle: NodeJS.Timeout | undefined

  function next() {
    if (running) return
    running = waiting.shift() ?? null
    if (!running) return
    clearTimeout(idle)
    void hand(running)
  }

  function end() {
    void thread?.terminate()
    thread = null
  }

  async function hand(job: Job) {
    thread ??= addThread()
    const worker = thread
    const values = [...job.values]
    const hasOneList = values.filter((value) => typeof value === 'object' && value !== null).length === 1
    try {
      for (const [place, value] of values.entries()) {
        // Only where no other value may hold the same records.
        const [field, list] = isLong(value) ? [undefined, value] : (hasOneList && longListIn(value)) || []
        if (!list) continue
        values[place] = field === undefined ? [] : { ...(value as object), [field]: [] }
        const send = (piece: unknown[]) => {
          if (running === job) worker.postMessage({ place, field, piece } satisfies ValuePiece)
        }
        await sendInPieces(list, send, nextTurn)
        if (running !== job) return
      }
      const buffers = job.values.flatMap(buffersHandedOver) as ArrayBuffer[]
      worker.postMessage({ name: job.name, values } satisfies ComputeCall, buffers)
    } catch (error) {
      // A value that can't be copied between threads. Pieces of it may be there already.
      end()
      finish((job) => job.reject(error))
    }
  }

  function finish(settle: (job: Job) => void) {
    const job = running
    running = null
    if (job) settle(job)
    next()
    if (!running && endsAfterMs) idle = setTimeout(end, endsAfterMs).unref()
  }

  function addThread(): Worker {
    const worker = startThread()
    const lose = (error: Error) => {
      if (thread !== worker) return
      thread = null
      finish((job) => job.reject(error))
    }
    let lists: Record<string, unknown[]> = {}
    worker.on('message', (answer: ComputeAnswer | ResultPiece) => {
      if (thread !== worker) return
      if ('piece' in answer) {
        lists[answer.field] ??= []
        for (const item of answer.piece) lists[answer.field].push(item)
        setImmediate(() => worker.postMessage(PIECE_TAKEN))
        return
      }
      const pieces = lists
      lists = {}
      finish((job) => {
        if ('failure' in answer) job.reject(answer.failure)
        else
          job.resolve(
            Object.keys(pieces).length ? Object.assign(answer.result as object, pieces) : answer.result,
          )
      })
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
      end()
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
