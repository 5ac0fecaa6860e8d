// What hangs and stands in a boxing gym.
import { both, box, dot, fused, half, k, type Piece, slot, stroke } from '../../../drawing'

/** Standing on its cuff, its thumb to the right. */
const glove: Piece = k`-15 0 c, 13 0 c, 13 -16 c, 21 -20, 25.6 -30, 23.6 -39, 17 -43 c, 22 -50, 23.4 -62,
  18 -74, 6 -79.6, -8 -78.6, -19 -71, -23.4 -57, -22 -40, -17 -26, -15 -16 c`.holed(
  slot(k`-9.6 -11, 8 -11`, 3),
  slot(k`12 -44, 7 -36, 9 -26`, 3),
)

export const glovesHung = () => {
  // Turned almost upside down, so that the cuff is at the top and the glove hangs from its lace.
  const left = glove.at(-31.4, -62, 174)
  const lace = stroke(3.4, k`-29.1 -56, -28.5 -68, -18 -80, 0 -98`, 'butt')
  // The outlines go in whole and the holes are cut after the fusing; otherwise a lace or the other
  // glove could fill a hole where they overlap.
  const pair = [left.whole(), lace, left.whole().mirrored(), lace.mirrored()]
  return fused(pair, dot(0, -101, 6)).holed(left.holes, left.mirrored().holes, dot(0, -101, 2.4))
}

/**
 * The three straps meet at 0 -108, inside the ring of radius 5 about 0 -111, whose hole is cut
 * last.
 */
export const punchingBag = () =>
  fused(
    k`-16 0 c, 16 0 c, 20.6 -4, 23.4 -40, 20.6 -76, 17 -80 c, -17 -80 c, -20.6 -76, -23.4 -40, -20.6 -4`,
    k`-15 -79 c, -12 -86 c, 12 -86 c, 15 -79 c`,
    [-10, 0, 10].map((x) => stroke(2.8, k`${x} -84, 0 -108`, 'butt')),
    dot(0, -111, 5),
    stroke(3.4, k`0 -114, 0 -121, -4 -125, -8.6 -122`, 'butt', 'round'),
  ).holed(dot(0, -111, 2), slot(k`-19 -20, 0 -16, 19 -20`, 3), slot(k`-19 -62, 0 -58, 19 -62`, 3))

/**
 * The swivel overlaps the strap above and the bag below, which keeps the bag joined to the board.
 */
export const speedBag = () =>
  fused(
    box(-50, -82, 48, -73),
    box(-58, -100, -50, -54),
    stroke(3.4, k`-51 -58, -26 -76`, 'butt'),
    stroke(3.6, k`0 -74, 0 -63`, 'butt'),
    dot(0, -62.6, 3.4),
    half`0 -64, 4 -60, 9 -50, 15 -40, 16 -30, 12 -14, 0 -4`,
  ).holed(slot(k`-7 -44, 3 -16`, 2.8))

export const boxingRing = () => {
  // Only the right post is drawn, and `both` mirrors it. The ropes end at 57 on either side, the
  // middle line of these posts.
  const frontPost = [stroke(4.4, k`57 -18, 57 -84`, 'butt'), box(52, -86, 62, -36)]
  return [
    fused(
      k`-48 -32 c, 48 -32 c, 60 -16 c, -60 -16 c`,
      both(frontPost, stroke(3.6, k`42 -30, 42 -80`, 'butt')),
      [-44, -58, -72].map((y) => stroke(3, k`-57 ${y}, 57 ${y}`, 'butt')),
    ),
    box(-62, -13, 62, 0).holed(both(box(4, -9.4, 50, -4))),
  ]
}

export const ringBell = () => {
  // Drawn about its own axis and then moved, so its foot is at -35 and its top at about -64. The
  // box in the frame runs from -71 to -62 and so joins it to the arm.
  const bell = half`0 -29.2, 7 -27, 12 -20, 17 -9, 25 -3.6 c, 25 0 c, 0 0`.at(8, -35)
  return [
    fused(
      k`-46 -88 c, -40 -88 c, -38 -86 c, -38 -10 c, -46 -10 c, -48 -12 c, -48 -86 c`,
      stroke(5.2, k`-39 -70, 11 -70`, 'butt'),
      stroke(4.2, k`-39 -32, -26 -42, -14 -55, -6 -68`, 'butt'),
      box(5, -71, 11, -62),
      bell,
    ).holed(
      dot(-43, -20, 1.8),
      dot(-43, -78, 1.8),
      slot(k`-8.6 -41.6, 24.6 -41.6`, 3),
      slot(k`1 -57, -1 -52, -2.4 -47`),
    ),
    fused(k`55.3 -46 c, 50.7 -54 c, 36.7 -46 c, 41.3 -38 c`, stroke(3.8, k`47 -43, 62 -17`, 'butt', 'round')),
  ]
}
