// What bride, groom and guests wear and carry.
import { fused, half, k, type Piece } from '../../../drawing'
import { gardenPen } from '../../../kits/pens'
import { tiedBow } from '../../../kits/ribbons'
import { rose } from './heads'
import { arranged, arrangedAiry, leaf, pin, stem, wrapped } from './ties'

const { slot } = gardenPen

/**
 * Five roses ring a sixth at (0, -108), in mirrored pairs apart from the top one, so moving one
 * side means moving the other. The two leaves mirror each other because -172 and -8 sum to -180.
 */
export const bridal = (): Piece[] =>
  arranged(
    fused(
      stem(k`0 -96, 0 -56`, 5),
      leaf(0, -97, -172, 26, 8.5, { stalk: 3, stalkHalf: 2.6 }),
      leaf(0, -97, -8, 26, 8.5, { stalk: 3, stalkHalf: 2.6 }),
    ),
    wrapped(-58, -6, 6.5),
    rose(20, -72).at(0, -142),
    rose(19, -22).at(-38, -118),
    rose(19, 28).at(38, -118),
    rose(19, 78).at(-25, -76),
    rose(19, 120).at(25, -76),
    rose(19, 10).at(0, -108),
    tiedBow().at(0, -50, 0, 0.9),
  )

/**
 * `drop` is a const declared further down; that works because it is read only when this function
 * is called, after the module has loaded. The bud stands on its origin and points up 26 units, so
 * the turn of 180 at (2, -32) hangs its tip at y -6.
 */
export const cascade = (): Piece[] =>
  arrangedAiry(
    fused(
      stem(k`0 -140, -2 -90, 3 -50, 1 0`, 5.4),
      stem(k`-34 -140, 0 -132, 34 -140`, 5),
      leaf(-33, -140, 152, 46, 13),
      leaf(33, -140, 28, 46, 13),
      leaf(-2, -92, 152, 46, 12),
      leaf(-2, -92, 28, 48, 12),
      leaf(3, -46, 140, 34, 10),
      leaf(3, -46, 40, 34, 10),
      leaf(1, -4, 90, 22, 8),
    ),
    rose(25, -118).at(0, -164),
    rose(25, -136).at(-32, -136),
    rose(25, -100).at(32, -136),
    rose(25, -80).at(0, -108),
    rose(23, -101).at(2, -61),
    drop().at(2, -32, 180),
  )

/** A small closed bud that points up. */
const drop = (): Piece => half`0 -26 c, 7 -18, 9 -9, 6 -2, 0 0`

/**
 * The three side stems end at (-14, -84), (14, -84) and (-16, -56), which are also the feet of the
 * three leaves. Change both together, or a leaf comes off its stem.
 */
export const corsage = (): Piece[] =>
  arranged(
    pin([-44, -26], [40, -106], 3.6),
    fused(
      stem(k`0 -70, 10 -26`, 4.4),
      stem(k`-14 -84, 0 -70, 14 -84`, 4),
      stem(k`0 -70, -16 -56`, 4),
      leaf(-14, -84, -145, 28, 10),
      leaf(14, -84, -35, 28, 10),
      leaf(-16, -56, 150, 24, 9),
    ),
    rose(24, -86).at(0, -72),
    tiedBow().at(10, -40, 10, 0.72),
  )

/** A rose that begins to open: two outer petals round its bud. It stands on the origin. */
const rosebud = (): Piece[] => [
  k`0 -10, -18 -32, -21 -50, -11 -64, 6 -67, 20 -57, 21 -42, 14 -26`.holed(
    slot(k`-10 -46, -7 -56, 4 -58, 10 -50, 4 -43, -1 -45`, 3.8),
  ),
  k`0 2, 3 -14, 16 -32, 33 -46 c, 35 -26, 25 -8, 12 0`,
  k`-33 -46 c, -18 -38, -1 -26, 9 -8, 8 2, 0 4, -14 1, -27 -10, -35 -28`,
]

/**
 * `rosebud` returns separate pieces, so each gets the same `at` call; a differing shift or scale
 * would alter the gaps between the petals.
 */
export const boutonniere = (): Piece[] =>
  arrangedAiry(
    fused(
      stem(k`0 -80, 0 6`, 6),
      leaf(0, -56, -160, 54, 13, { stalk: 5, stalkHalf: 2.6 }),
      leaf(0, -56, -20, 54, 13, { stalk: 5, stalkHalf: 2.6 }),
    ),
    wrapped(-47, -6, 7, 13),
    rosebud().map((piece) => piece.at(0, -74, 0, 1.05)),
    pin([25, -32], [16, 8], 4.6),
  )
