import { type Piece, stroke } from '../../../drawing'

/** Legs of one width, each by its way from the body over the knee. */
export const legs = (width: number, ...ways: readonly Piece[]): Piece[] =>
  ways.map((way) => stroke(width, way))
