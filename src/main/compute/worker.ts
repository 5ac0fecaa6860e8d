// The program of each compute thread.
import { parentPort } from 'node:worker_threads'
import type { ComputeAnswer, ComputeCall, ValuePiece } from './compute-thread'
import { computeFunctions, copyFunctions, planningFunctions } from './functions'
import { buffersHandedOver } from './hand-over'

const functions: Record<string, (...values: never[]) => unknown> = {
  ...computeFunctions,
  ...copyFunctions,
  ...planningFunctions,
}

let pieces: ValuePiece[] = []

parentPort?.on('message', async (message: ComputeCall | ValuePiece) => {
  if ('piece' in message) return pieces.push(message)
  const { name, values } = message
  for (const { place, piece } of pieces) for (const item of piece) (values[place] as unknown[]).push(item)
  pieces = []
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
