/*
 * Jobs wait in one list and go to a free thread, or to a new one while there are fewer than the
 * settings allow. A thread's message answers its job, lets the next one begin and otherwise starts
 * the thread's rest. A time limit, an error or an exit removes the thread, answers its job with a
 * failure and goes on with the queue. Being in the list of threads is what makes a thread's events
 * count.
 */
import type { Worker } from 'node:worker_threads'
import { type TimeLimit, timeLimit } from '../../src/node/time-limit'
import { failureLine } from './answer'
import { EngineError } from './engine-error'
import type { LaneSettings } from './method'

export interface Job {
  id: number
  line: Uint8Array<ArrayBuffer>
  /** What the request is about, when only the newest about it matters. */
  topic: string | null
  answer(line: Uint8Array): void
}

interface Thread {
  worker: Worker
  job: Job | null
  limit: TimeLimit | null
  restTimer: NodeJS.Timeout | null
}

/**
 * A queue with threads of its own, started when work comes. Whatever a request does to its thread, by endless work,
 * by memory or by ending it, the request is answered and the next one gets a new thread.
 */
export function openLane(
  { threads: most, limitMinutes, restSeconds }: LaneSettings,
  startThread: () => Worker,
) {
  const waiting: Job[] = []
  const threads: Thread[] = []

  function begin(thread: Thread, job: Job) {
    thread.job = job
    if (thread.restTimer) clearTimeout(thread.restTimer)
    thread.limit = timeLimit(limitMinutes * 60_000, () => lose(thread, new EngineError('tookTooLong')))
    // Moves the bytes instead of copying them. The line can't be read here afterwards, and its
    // buffer must hold nothing else that is still needed.
    thread.worker.postMessage(job.line, [job.line.buffer])
  }

  function finish(thread: Thread, answer: Uint8Array) {
    thread.limit?.end()
    thread.job?.answer(answer)
    thread.job = null
  }

  // False for a thread that has been ended already. Terminating a worker also makes it emit
  // "exit", so one loss can be told more than once.
  function end(thread: Thread): boolean {
    const place = threads.indexOf(thread)
    if (place < 0) return false
    threads.splice(place, 1)
    void thread.worker.terminate()
    return true
  }

  function rest(thread: Thread) {
    if (restSeconds && !thread.job) thread.restTimer = setTimeout(() => end(thread), restSeconds * 1000)
  }

  // The thread leaves the list before its job is cleared; otherwise `next` would take it for a
  // free one.
  function lose(thread: Thread, failure: unknown) {
    if (!end(thread)) return
    if (thread.job) finish(thread, failureLine(thread.job.id, failure))
    next()
  }

  function addThread(): Thread {
    const thread: Thread = { worker: startThread(), job: null, limit: null, restTimer: null }
    thread.worker.on('message', (answer: Uint8Array) => {
      // An answer may still arrive after the time limit has ended the thread and its request has
      // been answered with a failure.
      if (!threads.includes(thread)) return
      finish(thread, answer)
      next()
      // Has to follow `next`, which may just have given the thread another job.
      rest(thread)
    })
    thread.worker.on('error', (error: NodeJS.ErrnoException) => {
      const outOfMemory = error.code === 'ERR_WORKER_OUT_OF_MEMORY'
      lose(thread, outOfMemory ? new EngineError('outOfMemory') : error)
    })
    thread.worker.on('exit', () => lose(thread, new Error('The work ended before it was done.')))
    threads.push(thread)
    return thread
  }

  function next() {
    while (waiting.length) {
      const thread = threads.find(({ job }) => !job) ?? (threads.length < most ? addThread() : null)
      if (!thread) return
      begin(thread, waiting.shift() as Job)
    }
  }

  return {
    add(job: Job) {
      // Only waiting jobs are superseded; one that has begun runs on. The newer job goes to the
      // end of the queue, not to the older one's place.
      const older = job.topic === null ? -1 : waiting.findIndex(({ topic }) => topic === job.topic)
      if (older >= 0) {
        const [superseded] = waiting.splice(older, 1)
        superseded.answer(failureLine(superseded.id, new EngineError('superseded')))
      }
      waiting.push(job)
      next()
    },
  }
}
