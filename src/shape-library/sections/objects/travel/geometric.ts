// Travels in straight edges.
import { arc, both, box, fused, half, k, ngon, type Piece, paned, strip, windows } from '../../../drawing'

/**
 * Corners run clockwise from the top left, with y growing downwards, so y0 has to be the upper,
 * more negative edge to keep that order.
 */
const rectangle = (x0: number, y0: number, x1: number, y1: number): Piece =>
  k`${x0} ${y0}, ${x1} ${y0}, ${x1} ${y1}, ${x0} ${y1}`
/**
 * Half of the 45 degree step between corners, 22.5, lays flat sides along the top, bottom and
 * flanks instead of points.
 */
const octagon = (x: number, y: number, radius: number) => ngon(8, radius, 22.5).at(x, y)

/**
 * The head runs from 165 to 375 degrees, over the top, and closes at the tip (0, -14). The
 * 12-sided hole shares its centre, (0, -74). The base dips to -5 in the middle, leaving 9 units
 * under the tip.
 */
export const mapPin = () => [
  paned(k`${arc(26, 165, 375, 14, 0, -74)}, 0 -14`, ngon(12, 11, 15).at(0, -74)),
  half`0 -5, 8 -15, 14 -15, 28 -9, 28 -3, 14 3, 0 3`.straight(),
]

/**
 * The two pieces fit along the tear line: the pass steps in from x 30 to 27 where the stub bulges
 * from 33 to 30.4, so about 3 units stay open all the way down. Move both edges together.
 */
export const boardingPass = () => [
  paned(
    k`-60 -60, 30 -60, 30 -56, 27 -53, 27 -17, 30 -14, 30 -10, -60 -10`,
    half`0 -14, 2.4 -10, 2.4 -4, 13 4, 13 8, 2.4 4, 2.4 8.6, 7 12, 7 14.4, 0 14.4`.at(-27, -35, 90),
    rectangle(-4, -48, 20, -43.4),
    rectangle(-4, -36, 14, -31.4),
  ),
  paned(
    k`33 -60, 60 -60, 60 -10, 33 -10, 33 -12.6, 30.4 -15.4, 30.4 -54.6, 33 -57.4`,
    rectangle(40, -48, 52, -40),
  ),
]

export const roadSign = () => [
  paned(half`0 -110, 40 -70, 3 -33, 3 0, 0 0`, k`0 -102, 32 -70, 0 -38, -32 -70`),
  k`-8 -53, -8 -80, 6 -80, 6 -86, 17 -77, 6 -68, 6 -74, -2 -74, -2 -53`.straight(),
]

/**
 * The stamp is a separate piece standing in the hole at 34 to 54 by -74 to -50, 2.6 units clear on
 * each side.
 */
export const postcard = () => [
  paned(
    rectangle(-60, -80, 60, -6),
    rectangle(-2, -72, 2, -14),
    rectangle(8, -40, 40, -36),
    rectangle(8, -30, 48, -26),
    rectangle(8, -20, 44, -16),
    rectangle(34, -74, 54, -50),
    k`-52 -18, -38 -46, -27 -30, -20 -42, -8 -18`,
    octagon(-38, -62, 5.4),
  ),
  paned(rectangle(36.6, -71.4, 51.4, -52.6), k`44 -66, 48 -56, 40 -56`),
]

export const latticeTower = () => {
  // Half width of the tower at height y: 34 on the ground and 8 at y = -104. Outline, braces and
  // leg strips all take it from here, so they lean alike.
  const leg = (y: number) => 34 + 0.25 * y
  const levels = [-2, -35, -62, -85, -104]
  const tower = half`0 -104, ${leg(-104)} -104, ${leg(0)} 0, 0 0`.cornered()
  // Because of slice(1), levels[i] is the level below y. The first brace therefore climbs from
  // (31.5, -2) to (-23.25, -35), and its mirror image completes the cross.
  const beams = [
    levels.map((y) => box(-40, y - 2.4, 40, y + 2.4)),
    levels.slice(1).map((y, i) => both(strip(4, k`${leg(levels[i]) - 2} ${levels[i]}, ${2 - leg(y)} ${y}`))),
    both(strip(6, k`${leg(0) - 2.5} 0, ${leg(-104) - 2.5} -104`)),
  ]
    .flat(2)
    .map((beam) => beam.cornered())
  return fused(tower, box(-14, -108, 14, -102), box(-2.3, -134, 2.3, -104))
    .straight()
    .holed(windows(tower, beams, 10))
}

export const obelisk = () => [
  k`-12 -12, -12 -15.4, -8.6 -17, -6 -96, 0 -111, 6 -96, -1.2 -96, -1.2 -12`.straight(),
  k`1.2 -93.4, 6 -93.4, 8.6 -17, 12 -15.4, 12 -12, 1.2 -12`.straight(),
  half`0 -9.4, 16 -9.4, 16 -4, 22 -4, 22 0, 0 0`.straight(),
]

export const balloon = () => {
  /** A seam from the crown to the mouth, at a share of the balloon's half width. */
  const seam = (share: number) => {
    // Only x is scaled, so seams of different shares keep equal heights and meet at the crown, (0,
    // -120).
    const round = arc(36, -90, 30, 8, 0, -84).nodes.map(({ x, y }) => ({ x: share * x, y }))
    return [...round, { x: 10 * share, y: -46 }]
  }
  // The side panel goes down the full seam and back up the one at 0.45, hence the reversal.
  // Shifted by 1.6, it clears the middle panel by 2.5 at the mouth: 6.1 against 3.6.
  return [
    half`${seam(0.36)}, 0 -46`.straight(),
    both(k`${seam(1)}, ${seam(0.45).toReversed()}`.at(1.6, 0).straight()),
    half`0 -32, 5 -32, 5 -42.6, 9.4 -42.6, 8 -18, 0 -18`.straight(),
  ]
}

export const suitcase = () =>
  paned(
    half`0 -74, 10 -74, 14 -70, 14 -62, 50 -62, 54 -58, 54 -10, 50 -6, 0 -6`,
    half`0 -70.4, 7 -70.4, 9 -68.4, 9 -64.6, 0 -64.6`,
    rectangle(-34, -56, -27, -50),
    rectangle(27, -56, 34, -50),
    octagon(-28, -28, 9),
    k`16 -40, 40 -44, 42 -22, 18 -18`,
  )
