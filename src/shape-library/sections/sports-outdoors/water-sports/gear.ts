// What divers, rowers and players use.
import { behind, both, box, dot, fused, half, k, type Piece, slot, stroke } from '../../../drawing'
import { swell } from './water'

/**
 * The lens is one opening for both eyes. Its lower edge climbs to y -44 at the middle, which
 * leaves the nose solid. The straps start at x 27 on either side, between the lens edge at 24.6
 * and the rim near 30, so they join the frame without crossing the glass.
 */
export const maskAndSnorkel = (): Piece =>
  fused(
    k`-30 -50, -26 -61, -14 -64, 14 -64, 26 -61, 30 -50, 29 -36, 22 -28, 12 -28, 8 -20, 0 -18, -8 -20,
      -12 -28, -22 -28, -29 -36`,
    stroke(7, k`-27 -48, -44 -50`, 'butt'),
    stroke(7, k`27 -48, 46 -50`, 'butt'),
    stroke(6, k`18 -6, 28 -3, 37 -8, 40 -20, 40 -96`, 'butt'),
    box(35, -98, 45, -86, 1.6),
    box(8, -12, 21, -1, 2),
  ).holed(
    k`-24.6 -49, -21.4 -57, -13 -59, 13 -59, 21.4 -57, 24.6 -49, 23.6 -38, 19 -33.4, 9 -33.4, 4.6 -36,
      3.4 -42, 0 -44, -3.4 -42, -4.6 -36, -9 -33.4, -19 -33.4, -23.6 -38`,
  )

/**
 * Drawn upright with the heel at the origin, so that each fin can be placed and tilted by that
 * point.
 */
const fin = half`0 -106, 11 -104, 21 -98 c, 19.4 -80, 15.6 -60, 12.6 -44, 11.6 -30, 10.6 -14, 7.6 -4,
  0 0`.holed(
  half`0 -32, 4.6 -27, 6.4 -18, 4.6 -11, 0 -8`,
  slot(k`-9.6 -92, -6 -46`, 2.8),
  slot(k`9.6 -92, 6 -46`, 2.8),
)

export const swimFins = (): Piece[] => [fin.at(-17, 0, -12), fin.at(17, 0, 12)]

/** Padded, zipped, with two buckled straps. */
export const lifeJacket = (): Piece =>
  half`0 -58 c, 10 -72, 14 -92 c, 30 -92 c, 31 -78, 42 -64 c, 42 -4, 38 0, 0 0 c`.holed(
    slot(k`0 -50, 0 -42`, 3.4),
    slot(k`0 -20, 0 -8`, 3.4),
    both(slot(k`20 -66, 30 -58`, 4), box(7, -39, 36, -35.4), box(7, -26.6, 36, -23)),
    box(-3.6, -34, 3.6, -28),
  )

/**
 * The blade bulges to one side, from x -3 to 10.4, so a crossed pair needs one oar mirrored. The
 * grip, collar and blade all overlap the shaft, which keeps the fused oar in one piece.
 */
const oar = fused(
  box(-2.6, -16, 2.6, 0),
  stroke(3.6, k`0 -14, 0 -86`, 'butt'),
  box(-4, -41, 4, -34),
  k`-1.7 -84 c, 1.7 -84 c, 7 -96, 10.4 -114, 6 -122 c, -1 -119, -3 -108, -2.4 -94`,
)

export const crossedOars = (): Piece[] => {
  // Mirroring comes before placing, so the second oar is the exact reflection of the first. Each
  // leans 30 degrees from its grip at y 0, and the shafts meet 38 / sin 30 = 76 units up.
  const [near, far] = [oar.at(-38, 0, 30), oar.mirrored().at(38, 0, -30)]
  return [near, ...behind(far, [near])]
}

export const floatingBall = (): Piece[] => {
  // The surface runs between y -16 and -9, while the ball reaches down to -42 + 38 = -4, so the
  // ball sits in the water instead of touching it.
  const water = swell(60, { top: -16, swing: 7, foot: 0 })
  const seam = stroke(3, k`-22 -68, -14 -57, -11.6 -44, -13 -30, -17 -22`, 'butt')
  // The level slots stop short of both seams and of the rim, so the cuts never meet and the ball
  // stays in one piece.
  const ball = dot(0, -42, 38).holed(
    seam,
    seam.mirrored(),
    slot(k`-32.6 -44, -17 -44`, 3),
    slot(k`-6.6 -44, 6.6 -44`, 3),
    slot(k`17 -44, 32.6 -44`, 3),
  )
  return [...behind(ball, [water]), water]
}

/**
 * The rungs follow the slope of the rails. At y -30 a rung runs from -65 + 8.3 = -56.7 to -52 +
 * 7.1 = -44.9, and the rail centres there are at about -57.8 and -44.9, so both ends are buried in
 * the rails. Move a rail and the divisors 3.6 and 4.2 have to follow.
 */
export const springboard = (): Piece =>
  fused(
    stroke(5.4, k`-48 -42, 58 -46`, 'butt', 'round'),
    k`-26 -42 c, -2 -42 c, 4 0 c, -32 0 c`,
    k`12 -45 c, 20 -45 c, 22 0 c, 10 0 c`,
    stroke(3.8, k`-66 0, -54 -44`, 'butt'),
    stroke(3.8, k`-52 0, -42 -42`, 'butt'),
    [-10, -20, -30].map((y) => stroke(3.4, k`${-65 - y / 3.6} ${y}, ${-52 - y / 4.2} ${y}`, 'butt')),
    stroke(3.6, k`-55 -42, -58 -58, -50 -66, -30 -66, -24 -58, -24 -42`, 'butt'),
  ).holed(k`-20 -34 c, -8 -34 c, -4.6 -6 c, -23.6 -6 c`)

/**
 * The parts overlap slightly so that they fuse: the hose ends at y -46, just inside the gauge,
 * whose centre is at -37 with a radius of 10. The two slanted slots run from x -17 to 17, the full
 * width of the cylinder, and so part it into bands.
 */
export const scubaTank = (): Piece =>
  fused(
    half`0 -88 c, 5 -88 c, 7 -84, 15 -78, 17 -68, 17 -4 c, 14 0 c, 0 0`,
    box(-6, -99, 6, -87),
    box(-18, -97, -4, -91, 1.4),
    box(4, -100, 18, -89, 1.4),
    stroke(4, k`16 -95, 30 -94, 36 -82, 34 -62, 32 -46`, 'butt'),
    dot(32, -37, 10, 9.4),
    box(38, -41, 47, -33, 1.6),
  ).holed(slot(k`-17 -56, 17 -60`, 3), slot(k`-17 -44, 17 -48`, 3), dot(32, -37, 3.4))
