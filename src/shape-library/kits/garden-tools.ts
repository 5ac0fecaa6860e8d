// Tools that gardens and their badges show. They stand upright.
import { k, type Piece, rect, row, strip } from '../drawing'

export const trowel = (): Piece[] => [
  k`-0.28 0.1, 0.28 0.1, 0.24 0.56, 0.1 0.92, -0.1 0.92, -0.24 0.56`,
  rect(0.08, 0.28).at(0, -0.14),
  rect(0.15, 0.26).chamfered(0.08).at(0, -0.66),
]

export const handFork = (): Piece[] => [
  rect(0.28, 0.07).at(0, 0.22),
  ...row(3, 0.23, rect(0.05, 0.34).at(-0.23, 0.56)),
  rect(0.08, 0.3).at(0, -0.1),
  rect(0.15, 0.26).chamfered(0.08).at(0, -0.66),
]

/** Its spout is on the right. */
export const wateringCan = (): Piece[] => [
  k`-0.6 -0.1, 0.24 -0.1, 0.26 0.14, 0.66 -0.38, 0.78 -0.28, 0.3 0.5, 0.34 0.72, -0.7 0.72`,
  k`0.5 -0.46, 0.62 -0.6, 0.95 -0.3, 0.84 -0.16`,
  strip(0.1, k`-0.62 0.4, -0.9 0.16, -0.84 -0.4, -0.4 -0.62, 0 -0.5, 0.14 -0.06`),
]
