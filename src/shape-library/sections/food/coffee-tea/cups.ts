// Coffee and tea in cups, mugs and glasses.
import { arc, box, fused, half, k, layered, type Piece, stroke, taper, together } from '../../../drawing'
import { steam } from '../../../kits/cups'
import { foodPen } from '../../../kits/pens'

const { dot } = foodPen

/** A cup seen from a little above: the far half of its rim, then its right side down to the middle. */
const cup = (across: number, y: number, down: number, side: Piece): Piece =>
  k`${arc(across, 180, 360, 10, 0, y, down)}, ${side}, ${side.mirrored()}`

/**
 * Both ends of the path should lie within the cup's wall, as they are cut off flat.
 */
const handle = (way: Piece, width = 4.6): Piece => stroke(width, way, 'butt')

/**
 * The curve must run from the right tip to the middle at x = 0, where its mirror image carries the
 * outline on to the left tip.
 */
const saucer = (top: Piece): Piece => k`${top}, ${top.mirrored()}`

/**
 * The opening of 15.5 by 3 is centred on the same height as the rim of 20 by 6, which leaves a rim
 * 4.5 wide at the sides and 3 at front and back.
 */
export const espresso = (): Piece[] => [
  fused(
    cup(20, -46, 6, k`19.8 -43, 18.5 -35, 15 -25, 9.5 -18.5, 0 -17`),
    handle(k`16 -42, 27 -43, 30.5 -35, 25.5 -27, 13 -26`),
  ).holed(dot(0, -46, 15.5, 3)),
  saucer(k`38 -14 c, 34 -8.5, 22 -5, 0 -4.5`),
  ...together(steam(2, 24), 0, -58, 0, 0.8),
]

/**
 * The heart is a piece of its own inside the opening and nothing trims it. Its point at -42.5
 * stays 3 above the opening's lower edge, -50 + 10.5 = -39.5.
 */
export const cappuccino = (): Piece[] => [
  fused(
    cup(34, -50, 14, k`33.8 -47, 32 -38, 26 -28, 16 -21, 0 -19`),
    handle(k`29 -39.5, 42 -43, 46 -35, 40 -28.5, 26 -29`),
  ).holed(dot(0, -50, 29.5, 10.5)),
  half`0 -53.5 c, 3.5 -56.5, 8.5 -57, 12 -54.5, 11 -50, 6 -46, 0 -42.5 c`,
  saucer(k`50 -15.5 c, 45 -9, 28 -5, 0 -4.5`),
]

/**
 * The sleeve comes first so that it lies in front of the cup. It is about 1 wider than the cup on
 * either side: at y = -56 the cup measures 25 - 7 * 20.5 / 76.5 = 23.1 and the sleeve 24.2.
 */
export const takeawayCup = (): Piece[] =>
  layered([
    k`-24.2 -56 c, 24.2 -56 c, 21.3 -25 c, -21.3 -25 c`,
    k`-27.5 -80 c, 27.5 -80 c, 27.5 -84.5 c, 23 -86.5 c, 20 -93 c, -20 -93 c, -23 -86.5 c, -27.5 -84.5 c`,
    k`-25 -76.5 c, 25 -76.5 c, 18 0 c, -18 0 c`,
  ])

/**
 * The spoon is listed before the mug so that it stays whole where it crosses the far rim. The
 * steam is added after layering and is therefore not cut by either.
 */
export const mugWithSpoon = (): Piece[] => [
  ...layered([
    stroke(taper(3.8, 9), k`6 -57, 10 -74, 19 -88, 30 -95`),
    fused(
      cup(28, -56, 8, k`28 -53, 28.2 -30, 28 -7, 25 -1.5, 19 0 c, 0 0`),
      handle(k`25 -48, 38 -49, 43 -38, 40 -22, 25 -17`, 5),
    ).holed(dot(0, -56, 24, 4.8)),
  ]),
  ...together(steam(2, 24), -11, -70, 0, 0.8),
]

export const clinkingMugs = (): Piece[] => {
  // Drawn upright with its handle on the right. The mirrored copy has its handle on the left, so
  // both handles point away from the other mug.
  const leaning = fused(
    cup(20, -50, 6, k`20 -47, 20.2 -26, 20 -6, 17 -1.2, 12 0 c, 0 0`),
    handle(k`17 -42, 29 -43, 33 -33, 30 -20, 17 -15`),
  ).holed(dot(0, -50, 16, 2.8))
  // The opposite turns of 12 degrees bring the rims together in the middle. Where the mugs overlap
  // the right one lies in front, being listed first.
  return [
    ...layered([leaning.at(23, 0, -12), leaning.mirrored().at(-23, 0, 12)]),
    ...together(steam(2, 26), 2, -66, 0, 0.8),
  ]
}

export const latteGlass = (): Piece[] => {
  /** Half the width of the drink, 2.6 inside the glass. */
  const across = (y: number) => 12.6 - (2.3 * (y + 96)) / 91
  // The sags move the middle of an edge down. Two layers that meet share a sag of 2.6, so the gap
  // between them stays 3.4 from side to side, as between -44.4 and -41.
  const layer = (top: number, foot: number, topSag: number, footSag: number) =>
    k`${-across(top)} ${top} c, 0 ${top + topSag}, ${across(top)} ${top} c, ${across(foot)} ${foot} c,
      0 ${foot + footSag}, ${-across(foot)} ${foot} c`
  // The glass is one outline that goes down the inner wall and back up the outer one, so it needs
  // no hole. Its inner floor at -5 lies 2.6 below the lowest layer.
  return [
    k`-19 -96 c, -15.2 -96 c, -12.9 -5 c, 12.9 -5 c, 15.2 -96 c, 19 -96 c, 16.5 -6 c, 14.5 -1.5, 11 0 c,
      -11 0 c, -14.5 -1.5, -16.5 -6 c`,
    layer(-41, -7.6, 2.6, 0),
    layer(-61, -44.4, 2.6, 2.6),
    layer(-89, -64.4, 0, 2.6),
  ]
}

/**
 * String and tag come first and hang in front of the cup. The handle is on the left here, which
 * keeps it clear of the tag.
 */
export const cupWithTeaBag = (): Piece[] => [
  ...layered([
    fused(stroke(2.8, k`8 -51, 20 -60, 32 -55, 35 -42`, 'butt'), box(28.5, -43, 41.5, -28)),
    fused(
      cup(28, -50, 7, k`27.6 -47, 24 -35, 17 -25.5, 8 -21, 0 -20.5`),
      handle(k`-24 -44, -36 -45, -39.5 -37, -34 -29, -19 -28`),
    ).holed(dot(0, -50, 23.6, 3.6)),
  ]),
  saucer(k`44 -16.5 c, 39 -10, 24 -6, 0 -5.5`),
]

export const icedCoffee = (): Piece[] => {
  // Drawn about its own middle so that it turns in place. The cubes are used as holes in the
  // glass, so they should stay within its sloping sides.
  const ice = (x: number, y: number, degrees: number) => box(-5.2, -5.2, 5.2, 5.2).at(x, y, degrees)
  return [
    k`-25 -76 c, 25 -76 c, 18 0 c, -18 0 c`.holed(ice(-8, -58, 15), ice(9, -45, -20), ice(-4, -28, 30)),
    ...layered(
      [
        stroke(5.4, k`4 -92, 10 -112, 16 -128`, 'butt'),
        half`0 -102, 12 -100.5, 22 -94, 27 -84, 28 -79.5 c, 0 -79.5`,
      ],
      { gap: 2.7 },
    ),
  ]
}
