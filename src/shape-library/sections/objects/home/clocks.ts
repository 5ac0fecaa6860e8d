// Clocks. They show ten past ten.
import { both, box, dot, fused, half, k, type Piece, slot, spot, stroke } from '../../../drawing'

/** A clock's face. Twelve, ten and two stay free for the hands; on a small one only the quarters are marked. */
const dial = (x: number, y: number, radius: number): Piece => {
  // The mantel clock's 28 gets nine marks; the other two, at 14 and 13, get three.
  const hours = radius > 20 ? [1, 3, 4, 5, 6, 7, 8, 9, 11] : [3, 6, 9]
  // The hand is laid out pointing straight up from the centre, with a tail of half its width, then
  // turned clockwise by the given degrees.
  const hand = (width: number, length: number, degrees: number) => {
    const side = width / 2
    return k`${-side} ${side} c, ${-side} ${-length} c, 0 ${-length - 0.6 * width} c, ${side} ${-length} c, ${side} ${side} c`.turned(
      degrees,
    )
  }
  // Turns of -60 and 60 degrees point at ten and two. Fusing makes one cut where the hands overlap
  // at the centre.
  const hands = fused(hand(3.4, 0.42 * radius, -60), hand(3, 0.6 * radius, 60))
  return dot(0, 0, radius)
    .holed(
      hours.map((hour) => {
        // Angles start at the right and grow clockwise, so 90 is taken off: three becomes 0 and
        // six becomes 90.
        const degrees = 30 * hour - 90
        // Quarter marks start further in. At radius 28 they run from about 17.4 to 24.1, the
        // others from 19.6.
        return slot([spot((hour % 3 ? 0.7 : 0.62) * radius, degrees), spot(0.86 * radius, degrees)], 2.8)
      }),
      hands,
    )
    .at(x, y)
    .detail()
}

/**
 * The opening of 31 leaves a gap of 3 around the dial; both must keep the same centre.
 */
export const mantelClock = () => [
  half`0 -102, 18 -98, 32 -86, 39 -68 c, 46 -64, 54 -60, 60 -54, 62 -44 c, 62 -14 c, 66 -10 c, 66 0 c, 0 0`.holed(
    dot(0, -56, 31),
  ),
  dial(0, -56, 28),
]

/**
 * The pendulum's rod ends at -42, inside the bob's top at -44.6, and both hang within the window
 * cut from -72 to -30.
 */
export const grandfatherClock = () => [
  half`0 -134, 10 -132, 18 -126, 22 -118 c, 24 -116 c, 24 -78 c, 17 -76 c, 17 -24 c, 24 -22 c, 24 -4 c, 20 -4 c,
    19 0 c, 0 0`.holed(dot(0, -100, 17), k`-11 -30 c, -11 -61 c, -8 -69, 0 -72, 8 -69, 11 -61 c, 11 -30 c`),
  dial(0, -100, 14),
  fused(stroke(3.4, k`0 -68, 0 -42`, 'butt'), dot(0, -38.6, 6)),
]

export const cuckooClock = () => {
  // Centred on the origin, then hung at (24, -20), where its top at -34 overlaps the chain's end
  // at -30.
  const cone = half`0 -14, 6 -11, 8.6 -2, 6 8, 0 15`
  return [
    fused(
      half`0 -128 c, 52 -96 c, 46 -92 c, 0 -92`,
      box(-36, -96, 36, -46, 2),
      both(stroke(3.2, k`24 -48, 24 -30`, 'butt'), cone.at(24, -20)),
      stroke(3.2, k`0 -48, 0 -18`, 'butt'),
      half`0 -22, 6 -17, 7.6 -10, 4 -4, 0 -1 c`,
    ).holed(
      dot(0, -66, 16),
      both([-18, -9].map((y) => slot(k`19 ${y - 9}, 24 ${y - 5}, 29 ${y - 9}`, 2.6))),
      k`-6 -96 c, -6 -104 c, -4 -108.6, 0 -110, 4 -108.6, 6 -104 c, 6 -96 c`,
    ),
    dial(0, -66, 13),
  ]
}
