// The program of each compute thread.
import { parentPort } from 'node:worker_threads'
import type { ComputeAnswer, ComputeCall } from './compute-thread'
import { computeFunctions, copyFunctions, planningFunctions } from './functions'
import { buffersHandedOver } from './hand-over'

const functions: Record<string, (...values: never[]) => unknown> = {
  ...computeFunctions,
  ...copyFunctions,
  ...planningFunctions,
}

parentPort?.on('message', async ({ name, values }: ComputeCall) => {
  let answer: ComputeAnswer
  let buffers: readonly ArrayBufferLike[] = []
  try {
    const result = await functions[name](...(values as never[]))
    answer = { result }
    buffers = buffersHandedOver(result)
  } catch (failure) {
    answer = { failure }
  }
  parentPort?.postMessage(answer, buffers as ArrayBuffer[])
})
