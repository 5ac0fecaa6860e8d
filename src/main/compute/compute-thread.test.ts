import { Worker } from 'node:worker_threads'
import { expect, it } from 'vitest'
import { createComputeThread } from './compute-thread'

type Trial = {
  double(value: number): number
  fail(): never
  end(): never
  endless(): never
}

const program = `
  const { parentPort } = require('node:worker_threads')
  const functions = {
    double: (value) => value * 2,
    fail: () => { throw new Error('The outline is empty.') },
    end: () => process.exit(1),
    endless: () => { for (;;); },
  }
  parentPort.on('message', ({ name, values }) => {
    try { parentPort.postMessage({ result: functions[name](...values) }) }
    catch (failure) { parentPort.postMessage({ failure }) }
  })`

it('answers every call, whatever becomes of the calls around it', async () => {
  const { compute, computeUntil } = createComputeThread<Trial>(() => new Worker(program, { eval: true }))
  const nobodyWants = new AbortController()
  const calls = [
    compute('double', 1),
    compute('fail'),
    compute('end'),
    compute('double', 2),
    computeUntil(nobodyWants.signal, 'endless'),
    computeUntil(nobodyWants.signal, 'double', 3),
    compute('double', (() => 4) as unknown as number),
    compute('double', 5),
  ]
  const settled = Promise.allSettled(calls)
  await calls[3]
  nobodyWants.abort(new Error('The tab was closed.'))
  expect(
    (await settled).map((call) => (call.status === 'fulfilled' ? call.value : call.reason.message)),
  ).toEqual([
    2,
    'The outline is empty.',
    'The computation ended before it was done.',
    4,
    'The tab was closed.',
    'The tab was closed.',
    expect.stringContaining('could not be cloned'),
    10,
  ])
  await expect(computeUntil(nobodyWants.signal, 'double', 6)).rejects.toThrow('The tab was closed.')
})
