// Flowers of straight edges.
import { around, k, ngon, type Piece, star, strip } from '../../../drawing'
import { radial } from '../../../kits/blossoms'
import { facetedRose } from '../../../kits/faceted-roses'

/** The outline of so many equal petals, each by its distances and angles. */
const ring = (count: number, petal: Piece, first = -90): Piece =>
  k`${around(count, radial(petal), { first }).flatMap(({ nodes }) => nodes)}`.straight()

/** The same window in each petal. */
const windows = (count: number, window: Piece, first = -90): Piece[] =>
  around(count, radial(window).straight(), { first })

/**
 * Like windows, but from an open line that gets a width. The points are distance and angle within
 * one petal: 21 0, 42 0 gives a straight slit 21 long on the axis of each petal.
 */
const slits = (count: number, way: Piece, width = 3.2, first = -90): Piece[] =>
  around(count, strip(width, radial(way)).straight(), { first })

/**
 * The windows keep 6 degrees away from the axis of the petal on both sides, which leaves a solid
 * rib 12 degrees wide. The small octagon has the same turn as the hole round it, so the gap
 * between 11 and 16 is even all the way round.
 */
export const blossom4 = () => [
  ring(4, k`22 -45, 43 -35, 60 -23, 65 -8, 61 0, 65 8, 60 23, 43 35`).holed(
    ngon(8, 16, -67.5).straight(),
    windows(4, k`26 -6, 46 -22, 52 -6`),
    windows(4, k`26 6, 52 6, 46 22`),
  ),
  ngon(8, 11, -67.5).straight(),
]

/** Eight broad petals, each with one half open. */
export const petalRing = () =>
  around(
    8,
    k`15 0, 38 -14.2, 54 -13, 63 0, 54 13, 38 14.2`
      .straight()
      .holed(k`26 2, 55 2, 50 8.4, 39 9.4`.straight()),
  )

export const flwGeoRose = () => [
  ...facetedRose().map((piece) => piece.at(0, -8)),
  k`-3.4 66, -3.4 28, -10 29, -34 26, -44 8, -20 5, -3.4 17, -3.4 7, -13 3, -22 -12.3, 0 -4.3, 22 -12.3, 13 3, 3.4 7,
    3.4 31, 20 18, 44 22, 34 40, 10 43, 3.4 42, 3.4 66`.straight(),
]

/**
 * One closed outline that goes up the left side and down the right. The stem keeps to x = -3 and x
 * = 3; the left leaf joins it between y = 52 and 34, the right one between 40 and 22, so the right
 * leaf sits 12 higher.
 */
export const flwGeoTulip = () =>
  k`-3 76, -3 52, -30 22, -34 2, -3 34, -3 -8, -16 -12, -28 -30, -30 -78, -14 -60, 0 -88, 14 -60, 30 -78, 28 -30,
    16 -12, 3 -8, 3 22, 34 -12, 32 10, 3 40, 3 76`
    .straight()
    .holed(strip(3.5, k`-10 -54, -15 -22`).straight(), strip(3.5, k`10 -54, 15 -22`).straight())

/**
 * A petal brings the notch on one side only, here 15 out at -30 degrees. The next petal, 60
 * degrees on, brings the notch at +30, so repeating that point at the end would double it.
 */
export const flwGeoLily = () =>
  ring(6, k`15 -30, 34 -13, 60 0, 34 13`).holed(slits(6, k`21 0, 42 0`, 3.8), ngon(6, 6).straight())

export const blmGeoForgetMeNot = () => [
  ring(5, k`30 -36, 46 -30, 60 -17, 63 0, 60 17, 46 30`).holed(
    star(5, 26, 15.5),
    slits(5, k`34 0, 52 0`, 3.6),
  ),
  ngon(5, 9, 90).straight(),
]

export const blmGeoCornflower = () =>
  ring(8, k`17 -22.5, 20 -7, 46 -15, 59 -14, 49 -6.5, 61 0, 49 6.5, 59 14, 46 15, 20 7`).holed(
    ngon(8, 9, -67.5).straight(),
    windows(8, k`29 -3, 44 -5.5, 44 5.5, 29 3`),
  )

export const blmGeoMarigold = () => {
  // Gives a zigzag with two peaks, its angles counted from the axis. For 27, 35, 14 it starts at
  // 27 out and -14 degrees, peaks at 35 and -7, dips to 31.4 on the axis and mirrors that on the
  // other side. Nine of these cover 28 degrees out of each 40, which leaves solid bridges between
  // them.
  const frill = (inner: number, outer: number, spread: number) =>
    k`${inner} ${-spread}, ${outer} ${-spread / 2}, ${outer - 0.45 * (outer - inner)} 0, ${outer} ${spread / 2},
      ${inner} ${spread}`
  return ring(12, k`42 0, 54 6, 61 9, 53 15, 61 21, 54 24`).holed(
    ngon(6, 6, -60).straight(),
    slits(9, frill(27, 35, 14), 2.4, -70),
    slits(5, frill(13, 20, 22), 2.4),
  )
}

/**
 * The windows and the outer petals have different counts, 9 and 18, and the windows start at -80,
 * so each spans the step of two petals. The middle piece alternates between 10 and 7.4 out,
 * because 22.5 degrees is half of its 45 degree step.
 */
export const blmGeoGerbera = () => [
  ring(18, k`36 0, 59 4, 61 10, 59 16`).holed(
    ngon(12, 16, -75).straight(),
    windows(9, k`21 -6.5, 32 0, 21 6.5`, -80),
  ),
  ring(8, k`10 0, 7.4 22.5`),
]
