// Which piece of a stroke somebody points at.
import { type Point, pointMiddle } from '../../../shared/geometry/point'
import { polylineNearest } from '../../../shared/geometry/polyline'
import { ringContains } from '../../../shared/geometry/ring'
import type { PairedRails, StrokePieces } from '../../../shared/tracing/traced/region-columns'

export type StrokePiece =
  | { readonly kind: 'column'; readonly column: PairedRails }
  | { readonly kind: 'join'; readonly join: StrokePieces['regions'][number] }

/** A column is taken from so far beside its middle, in document units. */
const REACH = 15

export const strokePieces = ({ columns, regions }: StrokePieces): StrokePiece[] => [
  ...columns.map((column): StrokePiece => ({ kind: 'column', column })),
  ...regions.map((join): StrokePiece => ({ kind: 'join', join })),
]

export const pieceOutline = (piece: StrokePiece): readonly Point[] =>
  piece.kind === 'join' ? piece.join.points : [...piece.column.railA, ...piece.column.railB.toReversed()]

/** The piece under the point, or else the nearest column; null where there is none. */
export function strokePieceAt(pieces: readonly StrokePiece[], point: Point): StrokePiece | null {
  const under = pieces.find(
    (piece) =>
      ringContains(pieceOutline(piece), point) &&
      !(piece.kind === 'join' && piece.join.holes.some((hole) => ringContains(hole, point))),
  )
  if (under) return under
  let nearest: StrokePiece | null = null
  let least = REACH
  for (const piece of pieces) {
    if (piece.kind === 'join') continue
    const distance = middleDistance(piece.column, point)
    if (distance >= least) continue
    least = distance
    nearest = piece
  }
  return nearest
}

function middleDistance({ railA, railB }: PairedRails, point: Point): number {
  const stations = Math.min(railA.length, railB.length)
  const middle = railA.slice(0, stations).map((a, i) => pointMiddle(a, railB[i]))
  return polylineNearest(middle, point)?.distance ?? Infinity
}
