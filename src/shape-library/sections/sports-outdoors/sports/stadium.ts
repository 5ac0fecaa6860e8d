// What officials and fans hold.
import { box, dot, fused, k, slot, spot, strip, stroke } from '../../../drawing'

/**
 * The side button is set on the dial at -45 degrees, near x 26.2, y -72.2. That is radius 37 in a
 * case of 40, so its foot sinks in and fuses.
 */
export const stopwatchLap = () =>
  fused(
    dot(0, -46, 40),
    box(-6, -90, 6, -82),
    box(-8, -94, 8, -89),
    stroke(4.4, k`-6 -91, -10 -98, -7 -106, 0 -108.6, 7 -106, 10 -98, 6 -91`, 'butt'),
    box(-4.4, -12, 4.4, 0).at(spot(37, -45).x, -46 + spot(37, -45).y, 45),
  ).holed(
    [-90, 0, 90, 180].map((degrees) => slot([spot(29, degrees, 0, -46), spot(35, degrees, 0, -46)], 3)),
    fused(stroke(4, k`0 -46, 12 -67`, 'butt', 'point'), dot(0, -46, 4.4)),
  )

/**
 * Both ends of the cord lie within the ring of radius 6 at -36 -50, which closes the loop and ties
 * it to the whistle. The ring's hole is cut last, so the cord cannot fill it.
 */
export const whistleLanyard = () =>
  fused(
    k`-40 -46 c, 8 -46 c, 8 -32 c, -40 -32 c`,
    dot(10, -24, 22),
    dot(-36, -50, 6),
    stroke(
      3.6,
      k`-37 -55, -47 -76, -44 -100, -26 -116, 0 -117, 18 -102, 19 -82, 6 -66, -16 -58, -32 -53`,
      'butt',
    ),
  ).holed(dot(-36, -50, 2.4), slot(k`-3 -42.4, 5 -38.6`, 3.4), dot(10, -22, 6.4))

/**
 * The digits are loose strips standing in the two window holes, so they must keep within x -50 to
 * -11 and 11 to 50, clear of the edges.
 */
export const scoreboard = () => [
  k`-58 -110 c, -20 -114 c, -8 -122 c, 8 -122 c, 20 -114 c, 58 -110 c, 58 -52 c, 40 -52 c, 40 0 c, 31 0 c,
    31 -52 c, -31 -52 c, -31 0 c, -40 0 c, -40 -52 c, -58 -52 c`.holed(
    box(-50, -102, -11, -61),
    box(11, -102, 50, -61),
    dot(0, -91, 4.4),
    dot(0, -72, 4.4),
  ),
  strip(5, k`-41 -94 c, -22.5 -94 c, -22.5 -81.5 c, -38.5 -81.5 c, -38.5 -69 c, -20 -69 c`).straight(),
  strip(5, k`24 -92 c, 32 -94 c, 32 -66.5 c`).straight(),
]

/**
 * The horn is drawn level with its axis on y 0, so the sound strokes can fan out evenly about the
 * origin, from radius 44 to 62. They start beyond the bell's rim at x 31, and the tilt of -14 is
 * applied to all pieces at the end.
 */
export const megaphone = () =>
  [
    fused(
      k`-46 -9 c, -30 -11, 0 -20, 24 -34 c, 24 34 c, 0 20, -30 11, -46 9 c`,
      box(-58, -12, -44, 12, 3),
      box(20, -40, 31, 40, 5),
      stroke(7, k`-22 8, -22 34, -4 34, -2 14`, 'butt'),
    ),
    ...[-24, 0, 24].map((degrees) => stroke(5.4, [spot(44, degrees), spot(62, degrees)])),
  ].map((piece) => piece.turned(-14))

/** Number one. */
export const foamHand = () =>
  k`-21 0 c, -21 -17 c, -27 -27, -34 -38, -38 -50, -36 -58, -29 -59, -19.4 -53 c, -19.4 -111, -16 -118.6,
    -9.5 -122, -3 -118.6, 0.4 -111, 0.4 -71 c, 3 -76, 9 -77, 12 -73 c, 15 -77.4, 21 -77, 23.6 -72 c, 29 -71,
    31.4 -61, 31 -44, 27 -28, 21 -17 c, 21 0 c`.holed(
    slot(k`-27 -49, -17 -46, -6 -46.6`, 2.8),
    slot(k`12 -66.6, 9.6 -55`, 3),
    slot(k`23 -64.6, 20.4 -53`, 3),
    slot(k`-14 -8.6, 14 -8.6`, 3.2),
    k`-5 -33 c, 1 -38 c, 5.4 -38 c, 5.4 -20 c, -0.4 -20 c, -0.4 -31 c, -3.4 -29 c`,
  )
