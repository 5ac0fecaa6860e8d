// What makes one list of another. Whoever has the list before is told the next one by this.

/** A run of the list before, by place and count, or an item that is new. */
export type ListPiece<T> = readonly [from: number, count: number] | T

export function listPieces<T extends object>(before: readonly T[], after: readonly T[]): ListPiece<T>[] {
  const places = new Map(before.map((item, place) => [item, place]))
  const pieces: ListPiece<T>[] = []
  let run: [number, number] | null = null
  for (const item of after) {
    const place = places.get(item)
    if (run && place === run[0] + run[1]) {
      run[1]++
      continue
    }
    run = place === undefined ? null : [place, 1]
    pieces.push(run ?? item)
  }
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
