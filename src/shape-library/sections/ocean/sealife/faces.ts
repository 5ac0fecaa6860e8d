import { k, type Piece } from '../../../drawing'

/** The way of a mouth by its lowest place, its width and its depth. */
export const smile = (x: number, y: number, width: number, depth: number): Piece =>
  k`${x - width / 2} ${y - depth}, ${x} ${y}, ${x + width / 2} ${y - depth}`
