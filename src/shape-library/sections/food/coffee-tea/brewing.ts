// What coffee and tea are ground, brewed and filtered with.
import { box, disc, fused, half, k, layered, type Piece, stroke } from '../../../drawing'
import { foodPen } from '../../../kits/pens'

const { slot, dot } = foodPen

/**
 * The ends are cut flat, so a path has to begin and end inside the body it is fused with, or the
 * cut ends would show.
 */
const handle = (way: Piece, width = 5.4): Piece => stroke(width, way, 'butt')

/**
 * The plunger and the coffee are separate pieces standing in the window of the jug. They reach
 * 14.9 to either side where the window reaches 17.5, which leaves a gap of 2.6; keep it when
 * resizing either.
 */
export const cafetiere = (): Piece[] => [
  fused(
    half`0 -76, 22 -76 c, 22 -38, 22 -8 c, 25 -6 c, 25 0 c, 0 0`.holed(box(-17.5, -71.5, 17.5, -12.5)),
    handle(k`20 -66, 37 -64, 40 -44, 36 -28, 20 -24`, 5.2),
  ),
  fused(
    k`-24.5 -79.5 c, 24.5 -79.5 c, 21 -86 c, -21 -86 c`,
    stroke(3.8, k`0 -85, 0 -100`, 'butt'),
    disc(5.5).at(0, -104),
  ),
  fused(stroke(3.6, k`0 -69, 0 -50`, 'butt'), box(-14.9, -52, 14.9, -47.5)),
  box(-14.9, -44.5, 14.9, -15),
]

/**
 * The three parts are stacked without layering, so their gaps come from the coordinates: the base
 * starts at -36 and the upper pot ends at -39.4, 3.4 above it.
 */
export const mokaPot = (): Piece[] => [
  k`-17 -36 c, 17 -36 c, 24 -4 c, 24 0 c, -24 0 c, -24 -4 c`.holed(
    slot(k`-11 -8, -8.5 -30`, 3),
    slot(k`11 -8, 8.5 -30`, 3),
  ),
  fused(
    k`-13 -39.4 c, 13 -39.4 c, 16.5 -45 c, 22 -76 c, -20 -76 c, -31 -71 c, -23 -66 c, -16.5 -45 c`,
    handle(k`19 -70, 34 -71, 36 -61, 28 -47, 17 -50`),
  ).holed(slot(k`-8 -46, -11.5 -70`, 3), slot(k`9 -46, 12.5 -70`, 3)),
  fused(k`-21 -79.5 c, 21 -79.5 c, 8 -88 c, -8 -88 c`, k`-3.2 -87 c, 3.2 -87 c, 4.4 -94 c, -4.4 -94 c`),
]

/**
 * The bay is cut out of the machine first, and the brew head and the cup then stand free in it.
 * The cup's foot at -15 clears the bay's floor at -12 by 3.
 */
export const espressoMachine = (): Piece[] => [
  fused(box(-42, -96, 42, 0), stroke(4.2, k`40 -74, 50 -71, 52.5 -54, 50 -40`, 'butt', 'round')).holed(
    box(-28, -58, 28, -12),
    dot(-24, -78, 6.5),
  ),
  k`-12 -55.4 c, 12 -55.4 c, 9 -47 c, -9 -47 c`,
  fused(
    k`-11 -34 c, 11 -34 c, 9.5 -21, 5 -15, -5 -15, -9.5 -21`,
    handle(k`8 -30, 16 -30.5, 17 -24.5, 8 -21`, 3.4),
  ),
]

/**
 * The drawer front is 2.4 smaller than its opening on all four sides, for example 14.6 against 17,
 * and that difference draws the outline of the drawer.
 */
export const coffeeGrinder = (): Piece[] => [
  half`0 -52, 25 -52 c, 25 -5 c, 21 -5 c, 21 0 c, 14 0 c, 14 -5 c, 0 -5`.holed(box(-17, -30, 17, -11)),
  box(-14.6, -27.6, 14.6, -13.4).holed(dot(0, -20.5, 2.8)),
  k`-19 -55.5 c, 19 -55.5 c, 16 -60, 8 -63.5, -8 -63.5, -16 -60`,
  fused(
    stroke(5, k`0 -60, 0 -75`, 'butt'),
    stroke(4.4, k`-2 -73, 20 -78, 38 -82`, 'butt'),
    stroke(7, k`38 -80, 38 -97`, 'butt', 'round'),
  ),
]

/**
 * Just the collar and the server are layered, because they overlap between -52 and -46. The
 * dripper ends at -58, already 4 above the collar.
 */
export const pourOver = (): Piece[] => [
  fused(
    k`-28 -96 c, 28 -96 c, 12 -62 c, -12 -62 c`,
    box(-22, -63, 22, -58),
    handle(k`22 -90, 38 -90, 38 -76, 16 -72`, 4.6),
  ).holed(slot(k`-17 -90, -9.5 -73`, 3), slot(k`13 -90, 7 -73`, 3)),
  ...layered([
    k`-17 -54 c, 17 -54 c, 18.5 -46 c, -18.5 -46 c`,
    half`0 -52, 13 -52 c, 14 -48, 22 -42, 29 -30, 30 -16, 26 -6, 20 0 c, 0 0`.holed(
      half`0 -38.6, 18 -38.6 c, 24.6 -27 c, 0 -25`,
    ),
  ]),
]

/**
 * Everything is laid out upright and tilted at the very end, so the holes in the tag and the bag
 * turn with them.
 */
export const teaBag = (): Piece => {
  // The hem runs from right to left, since the outline comes down the right side before it. Eleven
  // points start at x = 16.7 and end at -16.7, and the odd count puts both end points at -3.6,
  // beside the corners at -4.
  const hem = Array.from({ length: 11 }, (_, i) => k`${20 - (40 * (i + 1)) / 12} ${i % 2 ? 0 : -3.6} c`)
  return fused(
    k`-20 -50 c, -11 -60 c, 11 -60 c, 20 -50 c, 20 -4 c, ${hem.flatMap(({ nodes }) => nodes)}, -20 -4 c`,
    stroke(2.8, k`0 -58, 2 -74, 12 -88, 24 -94`, 'butt'),
    box(20, -108, 38, -88),
  )
    .holed(dot(29, -102, 2.4), slot(k`-13 -48, 13 -48`, 3))
    .turned(12)
}
