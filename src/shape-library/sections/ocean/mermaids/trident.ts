import { half, k, type Piece } from '../../../drawing'

/** The right half of the prongs, from the middle tip down to the shaft. */
const PRONGS = k`0 -130 c, 7 -115 c, 3 -115.6 c, 3 -98 c, 14 -98 c, 14.6 -110 c, 17.5 -124 c, 24 -108 c, 19.4 -109 c,
  18.6 -93 c, 3 -92.4 c, 3 -82 c, 4.2 -82 c, 4.2 -76 c, 2.7 -74.5 c`

/** From the left edge of the shaft round the prongs to its right edge, on the origin. */
export const TRIDENT_HEAD = k`${PRONGS.mirrored().nodes.slice(0, -1)}, ${PRONGS}`.at(0, 74.5)

export const trident = (): Piece => half`${PRONGS}, 2.7 -6 c, 2 -0.5 c, 0 2.5 c`.straight()
