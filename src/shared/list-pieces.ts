// What makes one list of another. Whoever has the list before is told the next one by this.

/** A run of the list before, by place and count, or an item that is new. */
export type ListPiece<T> = readonly [from: number, count: number] | T

export function listPieces<T extends object>(before: readonly T[], after: readonly T[]): ListPiece<T>[] {
  // Most lists differ in a few items: what both begin and end with needs no looking up.
  const shorter = Math.min(before.length, after.length)
  let start = 0
  while (start < shorter && before[start] === after[start]) start++
  let end = 0
  while (end < shorter - start && before.at(-1 - end) === after.at(-1 - end)) end++
  const places = new Map<T, number>()
  for (let place = start; place < before.length - end; place++) places.set(before[place], place)

  const pieces: ListPiece<T>[] = start ? [[0, start]] : []
  let run: [number, number] | null = null
  for (const item of after.slice(start, after.length - end)) {
    const place = places.get(item)
    if (run && place === run[0] + run[1]) {
      run[1]++
      continue
    }
    run = place === undefined ? null : [place, 1]
    pieces.push(run ?? item)
  }
  if (end) pieces.push([before.length - end, end])
  return pieces
}

export const joinedPieces = <T extends object>(
  before: readonly T[],
  pieces: readonly ListPiece<T>[],
): readonly T[] =>
  pieces.flatMap((piece) => (isRun(piece) ? before.slice(piece[0], piece[0] + piece[1]) : [piece]))

/** Those that are new. */
export const newItems = <T extends object>(pieces: readonly ListPiece<T>[]): readonly T[] =>
  pieces.flatMap((piece) => (isRun(piece) ? [] : [piece]))

const isRun = (piece: ListPiece<object>): piece is readonly [number, number] => Array.isArray(piece)
