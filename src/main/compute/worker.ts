// The program of each compute thread.
import { parentPort } from 'node:worker_threads'
import type { ComputeAnswer, ComputeCall } from './compute-thread'
import { computeFunctions, copyFunctions, planningFunctions } from './functions'

const functions: Record<string, (...values: never[]) => unknown> = {
  ...computeFunctions,
  ...copyFunctions,
  ...planningFunctions,
}

parentPort?.on('message', async ({ name, values }: ComputeCall) => {
  let answer: ComputeAnswer
  try {
    answer = { result: await functions[name](...(values as never[])) }
  } catch (failure) {
    answer = { failure }
  }
  parentPort?.postMessage(answer)
})
