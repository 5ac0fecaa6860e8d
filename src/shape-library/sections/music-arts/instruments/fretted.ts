// Guitars and their family. They stand upright, and lean over when they are done.
import { dot, fused, half, k, type Node, oval, type Piece, slot, stroke } from '../../../drawing'

/** Tuning pegs on the right edge of a head, from its top down; the edge draws in by a share of its height. */
const pegs = (edge: number, drawsIn: number, reach: number, ...heights: readonly number[]): Node[] =>
  heights.flatMap((y) => {
    // The first height is where the edge has its full x; above and below it the edge shifts by the
    // share. With edge 4.6, share 0.03 and heights -101.3 and -95.1, the second peg starts at 4.6
    // - 4.8 * 0.03 = 4.456 and ends at 4.372. The heights must go from top to foot, because the
    // corners are spliced into an outline that runs down this edge.
    const [top, foot] = [y - 1.4, y + 1.4].map((at) => edge - (at - heights[0]) * drawsIn)
    return k`${top} ${y - 1.4} c, ${top + reach} ${y - 1.4} c, ${foot + reach} ${y + 1.4} c,
      ${foot} ${y + 1.4} c`.nodes
  })

/**
 * Dips by 0.3 in the middle.
 */
const bridge = (y: number, across: number): Piece =>
  stroke(2.8, k`${-across} ${y}, 0 ${y + 0.3}, ${across} ${y}`)

/**
 * Only the right half is given, pegs included, so three heights make six pegs. The holes are cut
 * while the guitar stands upright, and the turn about a point on its neck comes last; turning
 * earlier would put the hole and bridge out of place.
 */
export const acousticGuitar = (): Piece =>
  half`0 -104.6, 4.6 -104.2 c, ${pegs(4.6, 0.03, 3.2, -101.3, -95.1, -88.9)}, 2.8 -85.5 c, 3.3 -50.5 c,
    9 -50.4, 13.6 -47.6, 15.2 -42, 14 -35.6, 12.6 -30, 14 -24.6, 18 -19, 19.8 -12.6, 18.4 -5.6, 13 -1, 6 -0.1,
    0 0`
    .holed(dot(0, -33.4, 5.2), bridge(-12.6, 6.4))
    .turned(30, 0, -52)

/**
 * The two slots in the head are written out for both sides, since holes are cut from the whole
 * shape and not mirrored with the half. They draw in by 0.1 to follow the head.
 */
export const classicalGuitar = (): Piece =>
  half`0 -106.4, 6.8 -106 c, ${pegs(6.8, 0.025, 2.8, -102.3, -96.3, -90.3)}, 3.3 -87.6 c, 3.7 -52.2 c, 7 -52,
    11 -49, 12.4 -43.6, 11 -37, 9.6 -31, 10.6 -25.4, 14 -19.6, 15.6 -13, 14.4 -6, 10 -1.4, 5 -0.1, 0 0`
    .holed(
      dot(0, -32.6, 4.4),
      bridge(-11.2, 6.6),
      stroke(2.6, k`2.8 -101.6, 2.7 -92.4`),
      stroke(2.6, k`-2.8 -101.6, -2.7 -92.4`),
    )
    .turned(-28, 0, -52)

/**
 * Two heights on the half outline give four pegs.
 */
export const ukulele = (): Piece =>
  half`0 -105.2, 5.6 -104.6 c, ${pegs(5.6, 0.04, 3.4, -100.6, -94.2)}, 3 -88.4 c, 3.4 -49 c, 8 -49, 13 -46,
    14.8 -40, 13 -33.4, 11.6 -28.4, 13.4 -23.6, 17 -18, 18.2 -11.6, 16 -4.6, 10.6 -0.8, 5 0, 0 0`
    .holed(dot(0, -30.4, 5), bridge(-11.6, 6))
    .turned(-14, 0, -52)

/**
 * Four heights give eight pegs, and the body swells in one curve without a waist.
 */
export const mandolin = (): Piece =>
  half`0 -106.4, 5.6 -106 c, ${pegs(5.6, 0.03, 3.2, -102.6, -96.4, -90.2, -84)}, 2.8 -80.6 c, 3.3 -61 c,
    5.6 -56, 10.4 -48.6, 15.6 -40, 18.8 -30, 19.2 -20, 16.6 -10.6, 11.4 -3.6, 5.4 -0.5, 0 0`
    .holed(dot(0, -38, 6.2), bridge(-15.4, 7))
    .turned(26, 0, -52)

export const electricGuitar = (): Piece => {
  // With a share of 0 the head has straight sides. These nodes are used twice, once as they are
  // and once mirrored.
  const right = pegs(4.4, 0, 3.2, -102, -95.8, -89.6)
  // The body is uneven, so the whole outline is written out. It goes down the right side and
  // climbs the left, so the mirrored pegs have to run from foot to top where they join in, between
  // -86.2 and -105.
  return k`0 -107.4 c, 3.6 -105 c, ${right}, 4.4 -86.2 c, 2.8 -84 c, 3.2 -34 c, 6 -34.4, 8.4 -37.6, 10.6 -41,
    13.6 -41.6, 15.2 -38, 14 -31, 12.6 -25.4, 14.2 -19, 17.2 -12, 16.6 -4.6, 11 -0.2, 0 0.6, -11.4 0,
    -16.8 -4.4, -17.6 -12, -14.8 -19.4, -12.8 -26, -14.2 -33.6, -15.8 -42, -14.8 -46.4, -12 -46.8, -9.4 -42.6,
    -6.6 -36.6, -3.2 -34.6 c, -2.8 -84 c, -4.4 -86.2 c, ${k`${right}`.mirrored()}, -3.6 -105 c`
    .holed(
      stroke(3, k`-5.2 -25, 5.2 -25`, 'butt'),
      stroke(3, k`-5.2 -16, 5.2 -16`, 'butt'),
      stroke(2.4, k`-5.4 -8.4, 5.4 -8.4`),
      dot(10.4, -7.4, 1.8),
      dot(11.6, -13.6, 1.8),
    )
    .turned(32, 0, -50)
}

/**
 * All four pegs sit on the right edge, so the pegs are spliced in only once and the left side of
 * the head is a plain line. The pivot is higher than on the guitars because the neck is longer.
 */
export const bassGuitar = (): Piece =>
  k`-1 -128.8, 3 -128.6, 5.2 -127 c, ${pegs(5.2, 0, 3.2, -124.4, -118.2, -112, -105.8)}, 4.4 -104.4 c,
    2.8 -104 c, 3 -36 c, 6 -36.6, 8.2 -41, 10.8 -45, 13.6 -45.6, 15.2 -41.6, 13.8 -33, 12.4 -26, 14.2 -19,
    17.2 -12, 16.6 -4.6, 11 -0.2, 0 0.6, -11.4 0, -16.8 -4.4, -17.6 -12, -14.6 -20, -12.4 -28, -13.8 -37,
    -15.6 -47, -15 -52, -12.2 -52.6, -9.8 -47.6, -7 -39.6, -3 -36.6 c, -2.8 -104 c, -3.4 -126.6 c`
    .holed(
      stroke(3.2, k`-5 -26, 5 -26`, 'butt'),
      stroke(3.2, k`-5 -16.4, 5 -16.4`, 'butt'),
      stroke(2.4, k`-5 -8.4, 5 -8.4`),
    )
    .turned(34, 0, -60)

/**
 * The short peg partway down the neck stands on one side only, so it is fused on apart from the
 * half outline; it starts at 2.6, inside the neck's edge at 2.8. Keeping 15 of the 18 nodes leaves
 * the ring on the drum open instead of closed.
 */
export const banjo = (): Piece =>
  fused(
    oval(23, 23, 24).at(0, -26),
    half`0 -114, 5 -113.4 c, ${pegs(5, 0, 3.2, -110, -103.6)}, 2.8 -98 c, 2.8 -45 c, 0 -45`,
    k`2.6 -78 c, 6.6 -78.6 c, 6.6 -75.4 c, 2.6 -75.4 c`,
  )
    .holed(
      slot(oval(17.6, 17.6, 18, -66).at(0, -26).nodes.slice(0, 15), 2.8),
      stroke(2.6, k`-5 -14.6, 5 -14.6`),
    )
    .turned(30, 0, -50)
