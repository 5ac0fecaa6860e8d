// A room with a view: hotels, shores and the pictures one takes there.
import {
  arc,
  both,
  box,
  dot,
  fused,
  half,
  k,
  layered,
  type Piece,
  slot,
  stroke,
  swell,
  taper,
} from '../../../drawing'
import { archway } from '../../../kits/castles'
import { waves } from './waves'

/**
 * The stem runs from -43 to -52 so that it overlaps both dome and button and fuses them. The base
 * starts at -11, 3 units below the dome.
 */
export const hotelBell = () => [
  fused(
    half`0 -44.6, 13 -42, 23 -33, 28 -18 c, 30 -14 c, 0 -14`,
    stroke(4.6, k`0 -43, 0 -52`, 'butt'),
    k`-9 -51 c, -8.4 -55, -5 -57.4, 5 -57.4, 8.4 -55, 9 -51 c`,
  ).holed(slot(arc(22, 205, 248, 4, 0, -14), 2.8)),
  k`-34 -11 c, 34 -11 c, 38 -2 c, -38 -2 c`,
]

/**
 * Holes are cut after fusing, otherwise the link and the shank could fill the openings again. The
 * bit is drawn flat at the origin, then turned by -23.2 and set at (39.7, -46.1), a point on the
 * leaning shank.
 */
export const roomKey = () =>
  fused(
    dot(0, -92, 10.7),
    half`0 -84, 4 -84 c, 12 -76 c, 12 -24 c, 4 -16 c, 0 -16`,
    dot(24, -86, 8.6),
    stroke(5, k`26 -79, 44 -36`, 'butt'),
    k`0 -6 c, 11 -6 c, 11 -2 c, 7 -2 c, 7 2 c, 11 2 c, 11 6 c, 0 6 c`.at(39.7, -46.1, -23.2),
    stroke(3.4, k`8 -90, 17 -87.6`),
  )
    .whole()
    .holed(dot(0, -76, 2.8), dot(24, -86, 3.8), dot(0, -92, 7.2))

/**
 * The strap's square ends stop at y = -40, inside the body, which hides them. The lens of radius
 * 12 sits in a hole of radius 15, leaving a ring of 3.
 */
export const cameraStrap = () => [
  fused(
    k`-37.6 -8 c, -37.6 -44 c, -36.4 -47, -33.6 -48 c, -30 -48 c, -30 -51 c, -22 -51 c, -22 -48 c, 2 -48 c, 4 -53 c, 20 -53 c,
      22 -48 c, 33.6 -48 c, 36.4 -47, 37.6 -44 c, 37.6 -8 c`,
    stroke(4, k`-36 -40, -42 -64, -28 -98, 0 -110, 28 -98, 42 -64, 36 -40`, 'butt'),
  ).holed(dot(0, -27, 15), box(22, -44, 32, -37, 1.4)),
  dot(0, -27, 12)
    .holed(dot(0, -27, 6.4))
    .detail(),
]

export const palmShore = () => {
  const frond = (way: Piece) => stroke(swell(4, 11, 3, 0.42), way)
  // Front comes first: the palm, then sun, water and sand as one group that keeps its own
  // distances. The sun ends at -24 above crests at -20.6, and the sand peaks at -8.4 below the
  // water's foot at -11. The arc's end nodes are sliced off because corners at x 24 and 62, which
  // is 43 less and plus 19, replace them.
  return layered(
    [
      fused(
        stroke(taper(8.4, 5), k`-31.6 1, -22 -30, -8 -58, 10 -82`, 'butt', 'round'),
        frond(k`10 -82, 26 -94, 46 -90, 58 -70`),
        frond(k`10 -82, 26 -82, 38 -70, 44 -50`),
        frond(k`10 -82, -8 -98, -28 -100, -40 -86`),
        frond(k`10 -82, 14 -100, 8 -114, -6 -120`),
        frond(k`10 -82, 22 -104, 36 -114, 50 -112`),
        frond(k`10 -82, -8 -82, -22 -74, -28 -58`),
        dot(14, -76, 4.4),
        dot(6, -73, 4.4),
      ),
      [
        k`24 -24 c, ${arc(19, 180, 360, 8, 43, -24).nodes.slice(1, -1)}, 62 -24 c`,
        waves(-62, 64, 5, -18, 2.6, -11),
        k`-62 0 c, -50 -4, -20 -7, 10 -8.4, 44 -6, 64 0 c`,
      ],
    ],
    { gap: 2.7 },
  )
}

export const bungalow = () => {
  // The ragged eave, from right to left because the roof outline comes down its right side first.
  // Each x gives a corner at -56 and a point 6 further left at -52.6; the last pair ends at -30,
  // and the outline adds the corner at -36 itself.
  const thatch = [36, 24, 12, 0, -12, -24].flatMap((x) => k`${x} -56 c, ${x - 6} -52.6`.nodes)
  return layered(
    [
      fused(
        k`-6 -90 c, 6 -90 c, ${thatch}, -36 -56 c`,
        box(-24, -58, 24, -32),
        box(-52, -34, 52, -28.6),
        both(box(19.8, -30, 24.2, -2), box(43.8, -30, 48.2, -2)),
      ).holed(archway(-12, -36, 5, 14), box(4, -52, 18, -42, 1.2)),
      waves(-62, 62, 5, -9, 2.6, 0),
    ],
    { gap: 2.7 },
  )
}
