// Vehicles of straight edges.
import { each, k, type Node, ngon, type Piece, spot } from '../../../drawing'

/** An octagon on the ground with an open hub. */
const wheel = (x: number, radius: number, hub = 0.36): Piece =>
  ngon(8, radius, 22.5)
    .holed(ngon(8, Math.max(2.6, hub * radius), 22.5))
    .at(x, -radius)
    .straight()

/** The run of a lower edge over a wheel, from right to left. */
function arch(x: number, y: number, reach: number, sill: number): Node[] {
  // The angle at which the circle meets the sill. For the front wheel of the tourer it is
  // asin((-14 + 11) / 13.6), about -12.7 degrees. The sill must lie within one reach of the
  // centre, or the arcsine is NaN and spoils the points.
  const rise = (Math.asin((sill - y) / reach) * 180) / Math.PI
  // Seven points run from that angle over the top to its mirror image, -167.3 in the same example,
  // in steps of about 25.8. Both ends land on the sill, so the straight lower edge meets them
  // without a step.
  return Array.from({ length: 7 }, (_, i) => spot(reach, rise + ((-180 - 2 * rise) * i) / 6, x, y))
}

/**
 * Arches run from right to left, so the front one comes first. Their centre height of -11 is the
 * wheel radius negated, and the reach of 13.6 leaves 2.6 round each wheel.
 */
export const tourer = () => [
  k`52 -14, ${arch(36, -11, 13.6, -14)}, ${arch(-34, -11, 13.6, -14)}, -58 -14, -60 -24, -58 -40, -50 -46, -40 -46, -36 -40, -24 -40,
    -20 -46, -12 -46, -8 -40, 1 -40, 4 -56, 8.4 -56, 8.4 -40, 46 -40, 52 -34, 55 -24`
    .straight()
    .holed(k`14 -36, 42 -36, 45 -32, 45 -29.4, 14 -29.4`),
  wheel(-34, 11),
  wheel(36, 11),
]

/** Its roof is hinged at the front, with canvas below it. */
export const camper = () => [
  k`-58 -92, 46 -56.6, 46 -51, -58 -85`.straight(),
  k`-52 -79, 22 -54.8, -52 -54.8`
    .straight()
    .holed(
      [-44, -32].map((x) => k`${x} -71, ${x + 4} -69.6, ${x + 4} -59.4, ${x} -59.4`.at(0, 0.2 * (x + 44))),
    ),
  k`56 -12, ${arch(34, -10, 13, -12)}, ${arch(-34, -10, 13, -12)}, -60 -12, -60 -47, -56 -51.4, 30 -51.4, 46 -47.6,
    56 -30, 60 -27, 60 -14`
    .straight()
    .holed(
      k`-53 -45, -33 -45, -33 -33, -53 -33`,
      k`-28 -45, -6 -45, -6 -33, -28 -33`,
      k`-1 -45, 18 -45, 18 -33, -1 -33`,
      k`24 -45, 41 -43, 49 -30, 24 -30`,
    ),
  wheel(-34, 10),
  wheel(34, 10),
]

/**
 * The wheels differ, so each arch has its own height and reach, with 3 to spare in both cases. The
 * hubs are 0.4 * 7.6 = 3.04 and 0.42 * 6.4 = 2.69, just above the floor of 2.6 that a wheel sets.
 */
export const tukTuk = () => [
  k`47 -14, ${arch(38, -6.4, 9.4, -14)}, ${arch(-28, -7.6, 10.6, -14)}, -50 -14, -51 -54, -44 -64, -34 -68.6, 36 -68.6, 41.6 -65,
    39.6 -62, 45.6 -40, 50.4 -32, 50.4 -20`
    .straight()
    .holed(
      k`4.4 -62, 35 -62, 41 -40, 31 -46, 27 -46, 27 -42, 36 -37, 33 -24, 17 -24, 17 -32, 4.4 -32`,
      k`-45.6 -54, -38 -62, 0.6 -62, 0.6 -30, -32 -30, -34 -46, -41 -46, -43 -30, -45.6 -30`,
    ),
  wheel(-28, 7.6, 0.4),
  wheel(38, 6.4, 0.42),
]

export const jet = () =>
  k`60 -30, 50 -24, 30 -22, 16 -22, -21 -4, -30 -4, -12 -22, -32 -23, -60 -34, -60 -64, -50 -64, -34 -40, 36 -40, 52 -37`
    .straight()
    .holed(
      each([-24, -14, -4, 6, 16, 26], (x) => k`${x} -34.4, ${x + 4.4} -34.4, ${x + 4.4} -30, ${x} -30`),
      k`40 -36, 48 -35, 52 -31.6, 40 -31.6`,
    )

/**
 * The water section exports a shape under this same name, so a module that imports both has to
 * rename one.
 */
export const narrowboat = () =>
  k`-56 -2, 44 -2, 54 -6, 61 -14, 46 -14, 41 -26.6, 33 -26.6, 33 -35, 35 -36, 35 -39.4, 27 -39.4, 27 -36, 29 -35, 29 -26.6, -46.4 -26.6,
    -46.4 -14, -57 -14, -58 -6`
    .straight()
    .holed(each([-36, -24, -12, 0, 12, 24], (x) => ngon(8, 2.8, 22.5).at(x, -20.4)))
