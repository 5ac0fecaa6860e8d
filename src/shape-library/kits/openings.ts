import { behind, box, type Piece, single } from '../drawing'

/** The hole that a thing needs in what it lies on; narrow bays between its limbs belong to it. */
export const openingFor = (thing: Piece): Piece =>
  single(behind(box(-99, -99, 99, 99), [thing], { gap: 2.8, opening: 3.5 })).holes[0]
