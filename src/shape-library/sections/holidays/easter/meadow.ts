// A hare, a lamb, ducks and a chick among what grows in spring.
import { corner, dot, fused, k, limb, type Piece, slot, spot, stacked, stroke, taper } from '../../../drawing'
import { DUCKLING_BACK, DUCKLING_FRONT } from '../../../kits/animals/ducks'
import { lamb } from '../../../kits/animals/lambs'
import { chick } from '../../../kits/chicks'

/** At full stretch, its ears laid back. */
export const hareRunning = (): Piece =>
  fused(
    k`72 -50, 70 -43, 62 -40, 53 -38, 44 -30, 28 -23, 8 -23, -12 -24, -26 -22, -40 -24, -48 -34, -44 -46,
      -28 -53, -6 -53, 16 -52, 32 -55, 44 -60, 58 -60, 67 -56`,
    limb(k`50 -56, 34 -66, 14 -71, -4 -69`, [9, 11, 11, 6]),
    limb(k`38 -34, 56 -27, 74 -25, 90 -28`, [14, 9, 7, 5.6]),
    limb(k`30 -30, 44 -17, 60 -11, 76 -10`, [14, 9, 7, 5.6]),
    limb(k`-28 -38, -46 -29, -64 -24, -90 -27`, [22, 12, 8, 6]),
    limb(k`-22 -34, -36 -16, -52 -6, -72 -2`, [22, 12, 8, 6]),
    dot(-49, -46, 7),
  ).holed(dot(58, -50, 2.8), slot(k`-12 -32, -17 -41, -29 -44`, 3.8))

/** A daffodil seen half from the side: its petals, and the trumpet that opens to the left. */
const petals = (x: number, y: number, radius: number): Piece =>
  k`${[-120, -60, 0, 60, 120, 180].flatMap((tip) => [
    corner(spot(0.42 * radius, tip - 30)),
    spot(0.72 * radius, tip - 19),
    spot(0.92 * radius, tip - 8),
    corner(spot(radius, tip)),
    spot(0.92 * radius, tip + 8),
    spot(0.72 * radius, tip + 19),
  ])}`
    .scaled(0.84, 1)
    .at(x, y)
/**
 * Drawn opening to the right, from a half height of 4.5 at the root to 8.5 at the mouth, then
 * mirrored. The root is the origin, so a trumpet is placed a little left of its flower's centre:
 * 75 for petals at 80, and 59.5 for petals at 64.
 */
const trumpet =
  k`0 -4.5, 6 -5, 11 -6, 14.5 -8.5 c, 17 -6, 18 0, 17 6, 14.5 8.5 c, 11 6, 6 5, 0 4.5`.mirrored()

/**
 * The pieces of the lamb get the same shift and scale one by one, which keeps them together. The
 * lamb stays outside the stacked call, so no gap is cleared between it and the daffodils: the
 * space there depends on the coordinates alone.
 */
export const lambAmongDaffodils = (): Piece[] => [
  ...lamb().map((piece) => piece.at(-7, 0, 0, 0.9)),
  ...stacked(
    [
      fused(
        k`54 0 c, 60 -4, 78 -6, 92 -4, 98 0 c`,
        petals(80, -72, 20),
        petals(64, -34, 17),
        stroke(4.2, k`84 0, 85 -36, 80 -66`, 'butt'),
        stroke(4.2, k`65 0, 66 -14, 65 -30`, 'butt'),
        stroke(taper(5.4, 4), k`86 -2, 92 -20, 98 -40`, 'butt', 'round'),
      ),
      trumpet.at(75, -72, -8, 0.95),
      trumpet.at(59.5, -34, -8, 0.85),
    ],
    { gap: 3.6 },
  ),
]

/**
 * One closed outline spliced from three runs: the kit's front, six points of belly from right to
 * left, and the kit's back. The order matters, since swapped runs would make the outline cross
 * itself.
 */
const swimmingDuckling =
  k`${DUCKLING_FRONT}, 31 -30, 29 -20, 20 -13, 4 -12, -10 -13, -19 -20, ${DUCKLING_BACK}`.holed(
    dot(21, -52, 2.6),
  )

/**
 * The mother sits at y 0, and the ducklings are lowered by 5 to meet the same water: their lowest
 * belly point comes to -12 × 0.64 + 5 = -2.7. The wave swings between 6 and 10, beneath them all.
 * Nothing is stacked here, so the birds keep apart by their x positions, with the ducklings 54
 * from one another.
 */
export const duckFamily = (): Piece[] => [
  k`34 -49, 46 -46, 56 -43, 55 -37, 44 -36, 34 -37 c, 30 -28, 36 -18, 38 -8, 30 0 c, -26 0 c, -40 -6,
    -52 -24 c, -34 -26, -14 -29, 6 -29, 14 -35, 13 -47, 20 -57, 30 -56`.holed(
    dot(27, -47, 2.6),
    slot(k`16 -20, 0 -12, -18 -14, -28 -19`, 4.4),
  ),
  ...[-84, -138].map((x) => swimmingDuckling.at(x, 5, 0, 0.64)),
  stroke(5.4, k`-162 10, -140 6, -118 10, -96 6, -74 10, -52 6, -30 10, -8 6, 14 10, 36 6, 56 9`),
]

export const chickOnFence = (): Piece[] => {
  // The foot is at the origin and the point at -53, so the post stands 15 higher than the top
  // rail.
  const post = k`-4 0 c, -4 -46 c, 0 -53 c, 4 -46 c, 4 0 c`
  // Posts and rails fuse into one fence before the chick is set in front. The chick is placed at
  // -38, the upper edge of the top rail, so the two numbers must change together.
  return stacked(
    [
      fused(
        [-40, 40].map((x) => post.at(x, 0)),
        k`-54 -38 c, 54 -38 c, 54 -30 c, -54 -30 c`,
        k`-54 -17 c, 54 -17 c, 54 -9 c, -54 -9 c`,
      ),
      chick().at(0, -38),
    ],
    { gap: 3.2 },
  )
}
