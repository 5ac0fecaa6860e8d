/*
 * Draws an envelope, a fan and a lantern from straight lines. Each is an outline with windows cut
 * into it, beside smaller pieces that stand free.
 */
import { blunted, both, box, half, k, ngon, rhomb, spot } from '../../../drawing'

/** Red envelopes carry money; a seal closes the flap. */
export const geoEnvelope = () => [
  box(-31, -88, 31, 0)
    .chamfered(3)
    .straight()
    .holed(both(k`26 -82.5, 11 -64.9, 11 -61.2, 26 -78.8`), ngon(14, 8.6).at(0, -55)),
  rhomb(4.6).at(0, -55).straight(),
]

export const geoFan = () => {
  // Twelve pleats of 13 degrees, from -168 to -12.
  const pleats = Array.from({ length: 12 }, (_, i) => 13 * i - 168)
  const slat = (from: number) => {
    // Takes 1.6 units off each side of a pleat, turned into degrees for the radius: about 3.4 at
    // 27 and 1.8 at 50. The ribs thus stay 3.2 wide from end to end.
    const place = (radius: number, side: 1 | -1) =>
      spot(radius, from + 6.5 + side * (6.5 - (180 * 1.6) / (Math.PI * radius)))
    return k`${blunted([place(27, -1), place(50, -1), place(50, 1), place(27, 1)])}`
  }
  // the guards at both ends are wider than the ribs between
  const edge = pleats.flatMap((from, i) => [spot(58, i ? from : from - 3), spot(54.4, from + 6.5)])
  const pivot = [-5, 40, 90, 140, -175].map((degrees) => spot(7.6, degrees))
  return [
    k`${edge}, ${[spot(58, -9)]}, ${pivot}`.straight().holed(pleats.map(slat)),
    k`-1.7 11, 1.7 11, 1.7 19, 5.6 32, -5.6 32, -1.7 19`.straight(),
  ]
}

export const geoPalaceLantern = () => [
  half`0 -122, 1.6 -122, 1.6 -110, 12 -110, 34 -98, 43 -101, 37.5 -91, 28 -91, 28 -35, 37 -35, 42 -31, 34 -26,
    12 -22, 2 -22, 2 -13, 7 3, 0 3`
    .straight()
    .holed(box(-9, -84, 9, -42), both(box(14, -82, 22.5, -44))),
  both(k`38.4 -89, 41.6 -92.6, 41.6 -72, 45 -58, 35 -58, 38.4 -72`.straight()).reverse(),
]
