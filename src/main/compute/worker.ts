// The threads behind `compute` and `plan`.
import { parentPort } from 'node:worker_threads'
import type { ComputeAnswer, ComputeCall } from './compute-thread'
import { computeFunctions, planningFunctions } from './functions'

const functions: Record<string, (...values: never[]) => unknown> = {
  ...computeFunctions,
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
