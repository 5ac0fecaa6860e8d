// The program of each compute thread.
import { once } from 'node:events'
import { parentPort } from 'node:worker_threads'
import { isRecord } from '../../shared/document/is-record'
import {
  type ComputeAnswer,
  type ComputeCall,
  PIECE_TAKEN,
  type ResultPiece,
  type ValuePiece,
} from './compute-thread'
import { computeFunctions, copyFunctions, designFileFunctions, planningFunctions } from './functions'
import { buffersHandedOver } from './hand-over'
import { isLong, sendInPieces } from './in-pieces'

const functions: Record<string, (...values: never[]) => unknown> = {
  ...computeFunctions,
  ...copyFunctions,
  ...designFileFunctions,
  ...planningFunctions,
}

let pieces: ValuePiece[] = []

parentPort?.on('message', async (message: ComputeCall | ValuePiece | typeof PIECE_TAKEN) => {
  if (message === PIECE_TAKEN) return
  if ('piece' in message) return pieces.push(message)
  const { name, values } = message
  for (const { place, piece } of pieces) for (const item of piece) (values[place] as unknown[]).push(item)
  pieces = []
  let answer: ComputeAnswer
  let buffers: readonly ArrayBufferLike[] = []
  try {
    const result = await functions[name](...(values as never[]))
    buffers = buffersHandedOver(result)
    answer = { result: await withoutLongLists(result) }
  } catch (failure) {
    answer = { failure }
  }
  parentPort?.postMessage(answer, buffers as ArrayBuffer[])
})

/** Sends the long lists of a result ahead of it. */
async function withoutLongLists(result: unknown): Promise<unknown> {
  if (!isRecord(result) || Object.getPrototypeOf(result) !== Object.prototype) return result
  const long = Object.entries(result).filter(([, value]) => isLong(value))
  const rest = { ...result }
  for (const [field, list] of long) {
    delete rest[field]
    const send = (piece: unknown[]) => parentPort!.postMessage({ field, piece } satisfies ResultPiece)
    // The main process says that it took a piece, and nothing else as long as it waits for the answer.
    await sendInPieces(list as unknown[], send, () => once(parentPort!, 'message'))
  }
  return rest
}
