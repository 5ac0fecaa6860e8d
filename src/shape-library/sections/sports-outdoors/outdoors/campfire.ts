// Fires, and what cooks over them.
import { behind, box, dot, fused, half, k, type Piece, slot, stroke, taper } from '../../../drawing'

/**
 * Drawn about x = 0 with its tip at -37 and its foot near 0, so a scale directly gives the height:
 * 0.86 puts the tip at about -32.
 */
const FLAME = k`-18 -4, -21.5 -13, -17 -22, -14 -29 c, -10.6 -24, -8.6 -20.6, -5 -26, 0 -37 c, 5.6 -29, 7 -24,
  9.6 -20.6, 15 -30 c, 16.4 -24, 20.6 -17, 19.6 -9, 17 -4, 0 -2.6`
const HEART = half`0 -23 c, 4.6 -15, 3.6 -9.6, 0 -8.6`

/** Flames over two crossed logs, some 60 wide. */
export function campfire(x: number, y: number, scale = 1): Piece[] {
  // The heart is cut after fusing and before at, so flame, front log and hole are scaled and moved
  // as one.
  const front = fused(FLAME, stroke(7.4, k`-30 -2, 26 -13`, 'butt'))
    .holed(HEART)
    .at(x, y, 0, scale)
  // The rear log is kept apart because it has to be cut where the flame and the front log cover
  // it. It needs the same placement as they do, or the logs would no longer cross.
  const back = stroke(7.4, k`-36 -15, 30 -2`, 'butt').at(x, y, 0, scale)
  return [front, ...behind(back, [front])]
}

/**
 * The fire's scale is chosen for the room under the pot: the flame tip reaches about -32 and the
 * pot's bottom lies at -38. A larger fire would run into it, as the two groups are not cut against
 * each other.
 */
export const potOnTripod = (): Piece[] => [
  fused(
    stroke(taper(4, 4.4), k`-3 -99, 44 0`, 'butt'),
    stroke(taper(4, 4.4), k`3 -99, -44 0`, 'butt'),
    stroke(3, k`0 -92, 0 -68`, 'butt'),
    stroke(3, k`-17 -58, -13 -66, 0 -70, 13 -66, 17 -58`, 'butt'),
    half`0 -60 c, 20 -60 c, 20 -55.6 c, 18.4 -55 c, 18 -44, 13 -38.6, 0 -38`,
  ),
  ...campfire(0, 0, 0.86),
]

/**
 * Here the scale of 0.66 puts the flame tip near -24, below the grate's underside at -31, and
 * keeps the logs between the legs at 34.4 on either side.
 */
export const kettleOnGrill = (): Piece[] => [
  fused(
    k`-42 -36 c, 42 -36 c, 42 -31 c, 39 -31 c, 39 0 c, 34.4 0 c, 34.4 -31 c, -34.4 -31 c, -34.4 0 c, -39 0 c,
      -39 -31 c, -42 -31 c`,
    half`0 -71, 4 -69.4, 3 -65 c, 12 -63, 16 -59 c, 21.6 -53, 24 -44, 21 -34 c, 0 -34 c`,
    stroke(taper(8, 4.6), k`18 -44, 28 -50, 35 -62`, 'butt'),
    stroke(3.4, k`-17 -57, -20 -70, -12 -82, 0 -85, 12 -82, 20 -70, 17 -57`, 'butt'),
  ).holed(slot(k`-13 -58.4, 0 -56.8, 13 -58.4`)),
  ...campfire(0, 0, 0.66),
]

/**
 * The box is centred on the origin, so it turns about its own middle before it is placed on the
 * stick.
 */
const marshmallow = (x: number, y: number, degrees: number): Piece => box(-9, -8, 9, 8, 4).at(x, y, degrees)

/**
 * Only the flame is used, without logs. Scaled by 1.15 and lowered by 3, its foot at -2.6 comes to
 * rest almost exactly on y = 0.
 */
export const marshmallows = (): Piece[] => [
  fused(
    stroke(taper(5, 4), k`-58 -6, 12 -54`, 'round', 'butt'),
    stroke(taper(4, 3.4), k`9 -52, 28 -57, 60 -57`),
    stroke(taper(4, 3.4), k`9 -52, 22 -70, 33 -100`),
    marshmallow(44, -57, -1),
    marshmallow(28, -84, -70),
  ),
  FLAME.holed(HEART).at(42, 3, 0, 1.15),
]

/**
 * A wisp that starts at (x, y) and rises 22 units, swaying at most 4 to the right and 1 to the
 * left.
 */
const steam = (x: number, y: number): Piece =>
  stroke(3.6, k`${x} ${y}, ${x + 4} ${y - 7}, ${x - 1} ${y - 14}, ${x + 3} ${y - 22}`)

export const percolator = (): Piece[] => [
  fused(
    half`0 -67.4, 10 -66.4, 17.6 -61.4 c, 18.6 -58 c, 23 0 c, 0 0 c`,
    dot(0, -73.4, 6.6, 3),
    stroke(5, k`0 -73, 0 -65`, 'butt'),
    stroke(taper(5, 4.4), k`17 -34, 27 -42, 36 -57`, 'butt'),
    stroke(4.6, k`-17 -52, -32 -53, -35 -42, -31 -24, -20 -16`, 'butt'),
  ).holed(slot(k`-17 -8.6, 17 -8.6`, 3), slot(k`-14.6 -58, 14.6 -58`)),
  steam(-7, -84),
  steam(5, -84),
]

/**
 * The flask is drawn about x = 0, because half mirrors its outline there, and moved 16 to the left
 * only when its bands have been cut. Its right side then ends at -1, clear of the cup that begins
 * at 10.
 */
export const flaskAndCup = (): Piece[] => [
  fused(
    half`0 -101 c, 10 -101 c, 11 -99 c, 11 -88 c, 15 -82, 15 -78 c, 15 -2 c, 13 0 c, 0 0 c`,
    stroke(4.8, k`-13 -70, -25 -69, -27 -60, -27 -36, -25 -27, -13 -26`, 'butt'),
  )
    .holed(
      slot(k`-7.6 -87.4, 7.6 -87.4`),
      slot(k`-11.6 -72, 11.6 -72`, 2.8),
      slot(k`-11.6 -12, 11.6 -12`, 2.8),
    )
    .at(-16, 0),
  k`10 -34 c, 42 -34 c, 38 -2 c, 36 0 c, 16 0 c, 14 -2 c`.holed(slot(k`15 -27, 37 -27`, 2.8)),
  steam(18, -41),
  steam(31, -41),
]
