// A piece of a cut object is the same object in everything but its geometry.
import type { SlicePiece } from '../commands/geometry-payloads'
import type { Immutable } from '../immutable'
import { cornersAtMoved } from '../settings/node-settings'
import type { Shape } from '../shape'

export function slicePieceShape(parent: Shape, piece: Immutable<SlicePiece>, id: string): Shape {
  const stations = ({ type, points }: Pick<Shape, 'type' | 'points'>, railSplit?: number) =>
    type === 'satinColumn' ? points.slice(0, railSplit) : points
  const { points, holes, directionLines, angleGuides } = piece
  return {
    ...parent,
    id,
    points,
    holes: holes?.length ? holes : undefined,
    cornerNodes: piece.cornerNodes,
    cornersExplicit: piece.cornersExplicit,
    holeCornerNodes: piece.holeCornerNodes,
    curved: piece.curved || undefined,
    railSplit: piece.railSplit,
    railsPaired: piece.railsPaired || undefined,
    directionLines: directionLines?.length ? directionLines : undefined,
    angleGuides: angleGuides?.length ? angleGuides : undefined,
    cornersAt: cornersAtMoved(
      parent.cornersAt,
      stations(parent, parent.railSplit),
      stations({ type: parent.type, points }, piece.railSplit),
    ),
    entryPointIndex: undefined,
    exitPointIndex: undefined,
    autoEnds: undefined,
    buttEnds: undefined,
  }
}
