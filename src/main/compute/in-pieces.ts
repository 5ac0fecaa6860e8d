// Long lists go between threads in pieces: copying one at once takes the main process as long as the work takes the thread.

/** Shorter lists go whole. */
const SHORTEST_LONG = 500
const FIRST_PIECE = 100
/** Nobody notices that others wait for so long. */
const LONGEST_MS = 10

export const isLong = (value: unknown): value is unknown[] =>
  Array.isArray(value) && value.length > SHORTEST_LONG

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
