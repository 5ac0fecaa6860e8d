// What the main process has to say goes out in order. A list of thousands of objects goes ahead of its message in pieces, and
// between them the process has its turn for everything else.
import type { Channel } from './channel'
import type { ListPlace, MainMessage, MainPiece } from './messages'
import { encodeMessage } from './wire'

const LONGEST_LIST = 1000
const PIECE = 500

export type Outbox = (message: MainMessage) => void

export function createOutbox(channel: Channel): Outbox {
  const waiting: Iterable<string | Uint8Array>[] = []

  async function sendWaiting(): Promise<void> {
    while (waiting.length) {
      for (const part of waiting[0]) await channel.send(part)
      waiting.shift()
    }
  }

  return (message) => {
    const found = longList(message)
    // All that may still change is written down at once.
    const text = encodeMessage(found ? { ...found.rest, listAt: found.place } : message)
    if (!found && !waiting.length) return void channel.send(text)
    waiting.push(found ? inPieces(found.list, text) : [text])
    if (waiting.length === 1) void sendWaiting()
  }
}

function* inPieces(list: readonly unknown[], message: string | Uint8Array) {
  for (let from = 0; from < list.length; from += PIECE)
    yield JSON.stringify({ kind: 'piece', items: list.slice(from, from + PIECE) } satisfies MainPiece)
  yield message
}

/** Only records that are frozen are as good later. */
const isRecordList = (value: unknown): value is unknown[] =>
  Array.isArray(value) &&
  value.length > LONGEST_LIST &&
  value.some((item) => typeof item === 'object' && Object.isFrozen(item))

interface LongList {
  readonly list: readonly unknown[]
  readonly place: ListPlace
  /** What holds it, without it. */
  readonly rest: object | null
}

function longList(value: unknown, depth = 6): LongList | null {
  if (isRecordList(value)) return { list: value, place: [], rest: null }
  if (typeof value !== 'object' || value === null || ArrayBuffer.isView(value)) return null
  if (!depth || (Array.isArray(value) && value.length > LONGEST_LIST)) return null
  for (const [key, item] of Object.entries(value)) {
    const found = longList(item, depth - 1)
    if (!found) continue
    const rest = Array.isArray(value) ? value.with(Number(key), found.rest) : { ...value, [key]: found.rest }
    return { ...found, place: [key, ...found.place], rest }
  }
  return null
}
