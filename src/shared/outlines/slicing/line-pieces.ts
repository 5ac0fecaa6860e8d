/*
 * Walks the drawn path of a line and opens a new piece at each crossing with the cut, so that
 * neighbours share the crossing point as an end. An uncrossed path comes back whole as a single
 * piece, which `sliceShapes` counts as not cut.
 */
import type { Shape } from '../../document/shape'
import { type CurvePoint, curveNodes } from '../../geometry/curve-nodes'
import type { Point } from '../../geometry/point'
import { polylineAt, polylineCrossings, polylineLength } from '../../geometry/polyline'
import { drawnLine } from '../areas/drawn-lines'
import type { CutPiece } from './cut-piece'

/** A shorter piece, in document units, is no line. */
const SHORTEST = 1

/** The pieces of a line from crossing to crossing. */
export function linePieces(shape: Shape, cut: readonly Point[]): CutPiece[] {
  const curved = shape.curved === true && shape.points.length >= 3
  const { sewn } = drawnLine(shape.points, false, curved, shape.cornerNodes, shape.cornersExplicit === true)
  const path = sewn.map(({ point }) => point)
  const crossings = polylineCrossings(cut, path).sort((a, b) => a.alongPath - b.alongPath)

  const pieces: CurvePoint[][] = [[]]
  let next = 0
  sewn.forEach((point, i) => {
    // `alongPath` is counted in path points: a crossing at 1.3 goes in after point 1 and before
    // point 2. This relies on the crossings being sorted.
    for (; next < crossings.length && crossings[next].alongPath < i; next++) {
      const end: CurvePoint = { point: crossings[next].point, kind: 'corner' }
      pieces[pieces.length - 1].push(end)
      pieces.push([end])
    }
    pieces[pieces.length - 1].push(point)
  })
  return pieces.flatMap((piece): CutPiece[] => {
    const line = piece.map(({ point }) => point)
    const length = polylineLength(line)
    // A crossing close to an end leaves a stub that is dropped here, so a crossed line can still
    // yield one piece.
    if (length < SHORTEST) return []
    return [
      {
        sewn: line,
        middle: polylineAt(line, length / 2),
        geometry: shape.curved
          ? { ...curveNodes(piece, false), curved: true, cornersExplicit: true }
          : { points: line.map(({ x, y }) => ({ x, y })) },
      },
    ]
  })
}
