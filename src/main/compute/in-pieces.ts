// Long lists go between threads in pieces: copying one at once takes the main process as long as the work takes the thread.

import { isRecord } from '../../shared/document/is-record'

/** Shorter lists go whole. */
const SHORTEST_LONG = 500
const FIRST_PIECE = 100
/** Nobody notices that others wait for so long. */
const LONGEST_MS = 10

export const isLong = (value: unknown): value is unknown[] =>
  Array.isArray(value) && value.length > SHORTEST_LONG

/**
 * The one long list in a record. Of several, records may be in more than one, and are to be the same ones afterwards: they go
 * together.
 */
export function longListIn(value: unknown): [field: string, list: unknown[]] | null {
  if (!isRecord(value) || Object.getPrototypeOf(value) !== Object.prototype) return null
  const [found, another] = Object.entries(value).filter(([, list]) => isLong(list))
  return found && !another ? (found as [string, unknown[]]) : null
}

/** Sends as much at a time as is copied in a moment, and then has the other thread or other work take its turn. */
export async function sendInPieces(
  list: readonly unknown[],
  send: (piece: unknown[]) => void,
  turn: () => Promise<unknown>,
): Promise<void> {
  let count = FIRST_PIECE
  for (let from = 0; from < list.length; ) {
    const piece = list.slice(from, from + count)
    const began = performance.now()
    send(piece)
    const isSlow = performance.now() - began > LONGEST_MS
    from += piece.length
    await turn()
    count = isSlow ? Math.ceil(count / 2) : count * 2
  }
}
