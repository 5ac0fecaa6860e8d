// The program of each compute thread.
import { once } from 'node:events'
import { parentPort, workerData } from 'node:worker_threads'
import { giveMemoryBack } from '../../node/give-memory-back'
import {
  type ComputeAnswer,
  type ComputeCall,
  PIECE_TAKEN,
  type ResultPiece,
  type ValuePiece,
} from './compute-thread'
import { FUNCTIONS, type ThreadName } from './functions'
import { buffersHandedOver } from './hand-over'
import { longListIn, sendInPieces } from './in-pieces'

const functions: Record<string, (...values: never[]) => unknown> = await FUNCTIONS[workerData as ThreadName]()

let pieces: ValuePiece[] = []

const REST_MS = 5000
let resting: NodeJS.Timeout | undefined

parentPort?.on('message', async (message: ComputeCall | ValuePiece | typeof PIECE_TAKEN) => {
  clearTimeout(resting)
  if (message === PIECE_TAKEN) return
  if ('piece' in message) return pieces.push(message)
  const { name, values } = message
  for (const { place, field, piece } of pieces) {
    const value = values[place] as Record<string, unknown[]> | unknown[]
    const list = field === undefined ? value : (value as Record<string, unknown[]>)[field]
    for (const item of piece) (list as unknown[]).push(item)
  }
  pieces = []
  let answer: ComputeAnswer
  let buffers: readonly ArrayBufferLike[] = []
  try {
    const result = await functions[name](...(values as never[]))
    buffers = buffersHandedOver(result)
    answer = { result: await withoutLongList(result) }
  } catch (failure) {
    answer = { failure }
  }
  parentPort?.postMessage(answer, buffers as ArrayBuffer[])
  resting = setTimeout(giveMemoryBack, REST_MS)
})

/** Sends the long list of a result ahead of it. */
async function withoutLongList(result: unknown): Promise<unknown> {
  const found = longListIn(result)
  if (!found) return result
  const [field, list] = found
  const send = (piece: unknown[]) => parentPort!.postMessage({ field, piece } satisfies ResultPiece)
  // The main process says that it took a piece, and nothing else as long as it waits for the answer.
  await sendInPieces(list, send, () => once(parentPort!, 'message'))
  return { ...(result as object), [field]: [] }
}
