// Sharks.
import { both, crease, half, k, limb, type Piece, taper } from '../../../drawing'
import { angularEye } from '../../../kits/animals/angular'
import { fishPen } from '../../../kits/pens'

/**
 * The three sharks seen from the side use slot for their gills, in rows with even steps: 8 apart
 * on the great white, 7 on the other two. The hammerhead takes only its eyes from the pen and
 * draws its gills as creases. The whale shark uses k merely as a list of positions: it reads the
 * nodes and sets a dot of radius 2.5 on each, so a spot is added by adding a point. The spots must
 * stay inside the outline and off the gills, since overlapping holes would run together.
 */
const { slot, dot } = fishPen

/** From above: its eyes sit at both ends of a hammer. */
export const hammerhead = (): Piece =>
  half`0 -84, 20 -85, 42 -88, 57 -86, 62 -77, 56 -68, 40 -66, 26 -63, 20 -52, 23 -36, 26 -20 c, 42 -12, 60 2, 72 20 c, 52 12, 34 8, 25 10 c, 21 34,
    13 60, 7 78 c, 20 88, 34 108 c, 16 102, 0 92 c`
    .holed(both(dot(51, -77, 4), crease(k`12 -44, 15 -28`, 5)), crease(k`0 -12, 0 26`, 6))
    .turned(28)

/** From above, its tail swung aside. */
export const geometricHammerhead = (): Piece =>
  k`-66 -76, -34 -87, 0 -90, 34 -87, 66 -76, 66 -55, 36 -59, 22 -53, 27 -26, 62 0, 60 9, 27 8, 20 34, 3 62, 10 94, 2 97,
    -16 78, -46 82, -47 74, -15 57, -3 30, -22 8, -56 24, -61 17, -27 -26, -22 -53, -36 -59, -66 -55`
    .holed(both(angularEye(53, -67, 5)), k`0 -30, 6 -2, 4 14, -4 0`)
    .straight()
    .turned(24)

/** The snout lifted off a gaping jaw. */
export const greatWhite = (): Piece =>
  k`72 -12 c, 70 -7 c, 64 -5 c, 62 1 c, 58 -3 c, 54 2 c, 50 -2 c, 42 4 c, 50 11 c, 53 6 c, 56 14 c, 60 10 c, 63 17 c, 54 22, 42 21,
    30 19 c, ${limb(k`24 18, 16 30, 2 42`, taper(13, 5))}, 8 17 c, -14 12 c, -20 19 c, -25 18 c, -26 8 c, -44 4 c, -52 12,
    -60 22 c, -64 20 c, -61 6, -60 -2, -68 -18, -76 -32 c, -72 -34 c, -58 -20, -44 -6 c, -28 -10, -8 -15 c, -8 -28, -12 -42 c,
    -6 -43 c, 8 -32, 20 -18 c, 40 -18, 56 -17`.holed(
    dot(48, -10, 2.2),
    slot(k`35 -6, 32 2, 34 10`),
    slot(k`27 -6, 24 2, 26 10`),
    slot(k`19 -6, 16 2, 18 9`),
  )

/** A wide flat head with the mouth at its very front, and spots all over. */
export const whaleShark = (): Piece =>
  k`74 -7 c, 75 5 c, 66 11, 50 16, 32 18 c, ${limb(k`25 17, 16 27, 2 35`, taper(12, 5))}, 8 17 c, -16 12 c, -22 18 c, -26 17 c,
    -28 9 c, -46 5 c, -54 14, -60 24 c, -64 23 c, -64 8, -62 -2, -70 -22, -78 -38 c, -74 -40 c, -60 -24, -46 -6 c, -30 -10,
    -24 -12 c, -28 -20 c, -23 -21 c, -14 -15 c, -2 -17 c, -8 -29 c, -2 -31 c, 10 -27, 18 -18 c, 40 -18, 60 -13`.holed(
    dot(62, 1, 1.9),
    slot(k`48 -4, 46 3, 48 9`),
    slot(k`41 -4, 39 3, 41 9`),
    [k`50 -11, 32 -11, 18 -10, 4 -9, 27 0, 12 1, -3 2, -12 -7, -18 3, -30 -2`.nodes].flatMap((spots) =>
      spots.map(({ x, y }) => dot(x, y, 2.5)),
    ),
  )

/** The upper lobe of its tail is as long as the shark. */
export const thresher = (): Piece =>
  k`58 -1, 55 4, 46 9, 36 13 c, ${limb(k`29 13, 22 26, 8 38`, taper(12, 5))}, 13 15 c, -8 11 c, -13 17 c, -18 16 c, -18 7 c,
    -31 4 c, -36 12 c, -41 13 c, -42 2, -52 -8, -66 -24, -80 -42, -92 -64 c, -88 -66 c, -72 -48, -54 -28, -31 -6 c, -14 -10,
    -2 -14 c, -4 -24, -8 -35 c, -3 -36 c, 10 -27, 20 -16 c, 36 -14, 50 -9`.holed(
    dot(44, -4, 2.6),
    slot(k`51 3, 45 5, 40 4`),
    slot(k`33 -6, 31 0, 33 6`),
    slot(k`26 -6, 24 0, 26 6`),
    slot(k`19 -6, 17 0, 19 6`),
  )
