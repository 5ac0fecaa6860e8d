/*
 * Drives a lane with fake threads, plain event emitters that answer only when the test emits a
 * message for them. The first test moves a fake clock by hand; the second needs the real one,
 * since it blocks the whole process.
 */
import { EventEmitter } from 'node:events'
import type { Worker } from 'node:worker_threads'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { openLane } from './lane'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

type FakeThread = EventEmitter & { terminate: () => void; postMessage: () => void }

function laneWith(threads: FakeThread[], limitMinutes = 1) {
  return openLane({ threads: 2, limitMinutes, restSeconds: 20 }, () => {
    const worker = Object.assign(new EventEmitter(), { terminate: vi.fn(), postMessage: vi.fn() })
    threads.push(worker)
    return worker as unknown as Worker
  })
}

it('ends threads that rest, and starts others when work comes again', () => {
  const threads: FakeThread[] = []
  const lane = laneWith(threads)
  const answered = vi.fn()
  const add = () => lane.add({ id: 1, line: new Uint8Array(1), topic: null, answer: answered })
  const ended = () => threads.map(({ terminate }) => vi.mocked(terminate).mock.calls.length)

  // Two jobs take both threads and the third waits. The first answer hands it to thread 0, so only
  // thread 1 rests and is ended after 20 of the 30 seconds.
  for (let i = 0; i < 3; i++) add()
  for (const thread of threads) thread.emit('message', new Uint8Array())
  vi.advanceTimersByTime(30_000)
  expect(ended()).toEqual([0, 1])
  threads[0].emit('message', new Uint8Array())
  vi.advanceTimersByTime(15_000)
  // Comes 15 seconds into the rest and has to stop its timer, or the thread would be ended 5
  // seconds later, in the middle of this job.
  add()
  vi.advanceTimersByTime(15_000)
  expect(ended()).toEqual([0, 1])
  threads[0].emit('message', new Uint8Array())
  vi.advanceTimersByTime(20_000)
  expect(ended()).toEqual([1, 1])
  add()
  expect(threads).toHaveLength(3)
  expect(answered).toHaveBeenCalledTimes(4)
})

it('goes on with its work after the computer has slept', async () => {
  vi.useRealTimers()
  const threads: FakeThread[] = []
  const answered = vi.fn()
  const limitMs = 500
  laneWith(threads, limitMs / 60_000).add({ id: 1, line: new Uint8Array(1), topic: null, answer: answered })
  // Nothing runs meanwhile, but the clock.
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 2 * limitMs)
  // Lets timers that fell due during the block run first. The 500 ms limit is long past by the
  // clock, yet the job must still get its real answer.
  await new Promise((resolve) => setTimeout(resolve, 10))
  const answer = new Uint8Array()
  threads[0].emit('message', answer)
  expect(answered.mock.calls).toEqual([[answer]])
})
