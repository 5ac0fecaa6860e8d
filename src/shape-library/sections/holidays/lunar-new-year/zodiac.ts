// The animals of the years. They look to the right and stand on the line y = 0.
import {
  behind,
  dot,
  fringe,
  fused,
  k,
  limb,
  type Piece,
  type Pieces,
  slot,
  stroke,
  taper,
} from '../../../drawing'
import { BIG_CAT } from '../../../kits/animals/big-cats'
import { FORE, HEAD, HIND, headAt, leg, legScaled } from '../../../kits/animals/horse-rig'

/** The legs of the other side, as far as they are seen, and then the animal. */
const withFarLegs = (front: Piece, ...far: readonly Piece[]): Pieces => [
  far.map((each) => behind(each, [front], { gap: 3 })),
  front,
]

/**
 * The ways of the tail and the legs start inside the body, so the fusing has an overlap to join.
 * The feet end at y = -2 and their end width of 5 adds about 2.5 below that, which brings them to
 * the ground.
 */
export const rat = () => {
  const body = k`58 -14 c, 53 -19.6, 46 -24, 39 -27, 32 -27.4, 22 -30, 10 -31.6, -6 -30, -18 -25, -24.6 -16, -22 -10.6, -12 -9,
    0 -8, 14 -7.5, 28 -9, 40 -12, 50 -11.2, 55.4 -10.4`
  const ear = k`33 -26 c, 31 -34, 35.5 -39.5, 42 -38.5, 44 -32, 41 -25.6 c`
  const tail = k`-21 -15, -38 -11, -54 -15, -63 -26, -60 -37, -52 -40`
  const front = fused(
    body,
    ear,
    stroke(taper(4.8, 3.4), tail, 'butt', 'round'),
    limb(k`35 -18, 43 -7, 50 -2`, taper(6.6, 5)),
    limb(k`-11 -17, -21 -5, -31 -2`, taper(9, 5)),
  ).holed(dot(47.6, -19, 2), dot(38.2, -32.4, 2.6, 3.2, 20))
  return withFarLegs(
    front,
    limb(k`28 -17, 26 -6, 21 -2`, taper(6.2, 5)),
    limb(k`-4 -15, 1 -5, 7 -2`, taper(7, 5)),
  )
}

export const ox = () => {
  // The near legs belong to this outline: the corners at y = 0, from 34 to 26 and from -14 to -22,
  // are the hooves. Only the far legs are pieces of their own.
  const body = k`59 -40 c, 59.6 -34.6, 57 -30 c, 50 -29, 44 -29.6, 40 -24, 36 -17, 33 -13, 32.4 -6, 34 0 c, 26 0 c, 26 -7,
    23 -16, 12 -15, 0 -15.6, -10 -19, -13.6 -15, -15.4 -8, -14 0 c, -22 0 c, -22.4 -8, -26 -14, -29.6 -22, -31 -34,
    -28 -43, -20 -47, -6 -46, 10 -46.4, 22 -51, 32 -54.6, 40 -53.4, 47 -51, 53 -46`
  const horn = stroke(taper(7.4, 3.4), k`43 -50, 40 -58, 42 -66, 48 -71, 54 -71`, 'butt', 'round')
  const ear = k`41 -50 c, 36 -59, 27 -62 c, 28 -55, 34 -50 c`
  const tail = fused(
    stroke(3.6, k`-28 -42, -35 -34, -36 -18`, 'butt'),
    k`-38 -20 c, -34 -20 c, -32.4 -12, -35 -6 c, -39.4 -12`,
  )
  // The far foreleg starts at y = -18, above the belly line at about -15, so its top overlaps the
  // body and no gap opens when it is trimmed.
  return withFarLegs(
    fused(body, horn, ear, tail).holed(dot(49, -43.6, 2)),
    k`13.5 -18 c, 22 -18 c, 20.5 -7, 22 0 c, 14 0 c, 14.6 -7`,
    k`-12 -18 c, -4 -18 c, -5 -7, -3.6 0 c, -11.4 0 c, -11 -7`,
  )
}

export const tiger = (): Pieces => {
  const body = k`${BIG_CAT.at(52, -52, 0, 1.05)}, 40 -22, 32 -16, 18 -18, 2 -20, -14 -22, -26 -21, -35 -27, -38 -38,
    -33 -47, -22 -51, -6 -49, 8 -48`
  // Width along a limb: it narrows until share 1 / 1.3 = 0.77 and gains 2 past 0.8 for the paw.
  // From 16 to 8.4 it is 11.06 halfway, 8.4 at 0.78 and 10.4 at the end.
  const paw = (from: number, to: number) => (share: number) =>
    from + (to - from) * Math.min(1, 1.3 * share) + (share > 0.8 ? 2 : 0)
  const reach = (way: Piece, from: number, to: number) => stroke(paw(from, to), way)
  const stripes = [
    k`-24 -47, -24.6 -40, -27 -35`,
    k`-13 -46, -13 -38, -16 -30`,
    k`-3 -45, -3 -37, -5 -27`,
    k`7 -44, 8 -36, 5 -25`,
    k`17 -45, 19 -36, 17 -25`,
  ]
  const front = fused(
    body,
    stroke(taper(7.4, 6), k`-33 -42, -47 -47, -61 -46, -71 -53, -73 -64`, 'butt', 'round'),
    reach(k`34 -27, 46 -22, 56 -18, 74 -17`, 16, 8.4),
    reach(k`-26 -34, -38 -25, -48 -21, -66 -14`, 19, 8.4),
  ).holed(
    dot(52.6, -52, 2.4),
    stripes.map((way) => slot(way, 3.3)),
    slot(k`30 -50, 35 -44`, 3.3),
    slot(k`31 -40, 37 -36`, 3.3),
  )
  // Everything above is drawn level, and only here is each piece turned by -10 degrees about (0,
  // -30). A new part has to join these lists before the turn. The front is wrapped in an array
  // because the inner map runs over lists of pieces.
  return [
    behind(reach(k`28 -22, 42 -10, 50 -7, 64 -5`, 12, 7.6), [front], { gap: 3.3 }),
    behind(reach(k`-14 -26, -26 -12, -36 -7, -54 -1`, 14, 7.6), [front], { gap: 3.3 }),
    [front],
  ].map((pieces) => pieces.map((piece) => piece.turned(-10, 0, -30)))
}

export const rabbit = (): Pieces => {
  const body = k`45 -24 c, 44.6 -20, 41 -17.4 c, 36.6 -15.6, 36 -10, 37 -5.4, 41 0 c, 30 0 c, 28.6 -5, 25 -10.4, 18 -9.4,
    11 -6, 10 0 c, -22 0 c, -27.6 -7, -28.5 -18 c, -34 -18, -38 -22.6, -36 -28, -29.5 -29.5 c, -22 -35, -8 -37.5,
    6 -35, 18 -30.6, 25 -33.4, 32 -36.4, 38.6 -33.6, 43 -28`
  // An ear is 5.4 wide at both ends and 9.8 in the middle, where the sine reaches 1.
  const ear = (way: Piece) => stroke((share) => 5.4 + 4.4 * Math.sin(Math.PI * share), way, 'butt', 'round')
  const front = fused(body, ear(k`28 -32, 18 -49, 7 -59`)).holed(
    dot(36, -27.6, 2.1),
    slot(k`2 -5, -1 -16, -11 -24.5, -21 -20`, 2.8),
  )
  return [behind(ear(k`33 -33, 33 -52, 30 -67`), [front]), front]
}

export const snake = () => {
  const way = k`-46 -3, -26 -1.5, -4 -2.5, 16 -6.5, 30 -16, 29 -30, 13 -38.5, -5 -44, -14 -58, -6 -72, 10 -80, 24 -82`
  const head = k`19 -87.5, 28 -90.6, 37 -90, 44 -86.8, 49 -82 c, 45.5 -77.4, 36 -74.8, 26 -75.4, 19 -76.6`
  const scale = k`-3.2 0, 0 -2, 3.2 0, 0 2`.cornered()
  // The body runs from the tail to the neck, so its width grows with the share: 3.4 at the tip,
  // about 8.3 halfway and 12 at the neck, wide enough to meet the back of the head. The tongue
  // starts at x = 46, inside the head, and its fork at 54, inside the tongue's stem.
  return fused(
    stroke((share) => 3.4 + 8.6 * share ** 0.8, way, 'point', 'butt'),
    head,
    stroke(2.9, k`46 -82, 56 -82`, 'butt'),
    stroke(2.8, k`54 -82, 60 -87`, 'butt', 'round'),
    stroke(2.8, k`54 -82, 60 -77`, 'butt', 'round'),
  ).holed(
    dot(38, -84, 1.9),
    scale.at(20, -36, 210),
    scale.at(1, -41.6, 198),
    scale.at(-12, -53, 240),
    scale.at(-10.4, -66.6, 300),
  )
}

export const horse = () => {
  const [fore, hind] = [legScaled(FORE, 1.4), legScaled(HIND, 1.2)]
  const head = headAt(HEAD, 46, -80, 28, 1.32)
  // The outline starts with the underside of the head, goes round by belly, rump and back, and
  // closes with the top of the head, so the two head parts can't change places. The mane's first
  // node, 15.5 -64.5, is written before the fringe as well as in it; change both together.
  const body = k`${head.under}, 39 -65, 37.5 -58.5, 36 -52.5, 33.5 -45, 27 -38.5, 18 -35, 6 -33.5, -6 -34, -17 -36, -26 -39.5,
    -31.5 -45, -34 -50, -40 -50.5, -46.5 -48.5, -53 -45.5, -59 -42.5, -65.5 -41 c, -63.5 -46.5, -71 -50.5 c,
    -64.5 -56, -56 -59.5, -46 -62, -36 -62, -29.5 -62.6, -13 -61.8, 1 -60.2, 10 -61.4, 15.5 -64.5,
    ${fringe(k`15.5 -64.5, 22 -69.5, 30 -74, 37.5 -77.5, 43 -79.5`, 5, 5, { lean: 0.7, belly: 0.5 })}, ${head.top}`
  const front = fused(
    body,
    k`${leg(fore, 24, -40, [-60, 40, 10])}`,
    k`${leg(hind, -20, -42, [62, -12, -8])}`,
  ).holed(head.eye)
  // The same two scaled legs serve both sides. Only the root and the three joint angles differ, so
  // a new scale changes near and far legs alike.
  return withFarLegs(front, k`${leg(fore, 17, -40, [-55, 70, 20])}`, k`${leg(hind, -18, -42, [22, 2, 10])}`)
}

export const goat = () => {
  // Body, horn, ear, tail, forelegs and eye are drawn level and then swung by -40 degrees about
  // (-18, -32). That point is almost the root of the near hind leg, so the hind legs can stay
  // unturned and still meet the body. A part of the front half drawn without this call would be
  // left behind.
  const raised = (...pieces: readonly Piece[]) => pieces.map((piece) => piece.turned(-40, -18, -32))
  const torso = k`-26 -46, -14 -48, 0 -47, 10 -49, 18 -54, 24 -62, 29 -67, 35 -67.6, 40 -63.6, 46 -58.6 c, 46 -55, 42 -53 c,
    40.6 -50, 38 -42 c, 35 -46, 34.6 -52, 31 -52, 29 -44, 26 -35, 19 -28, 8 -26, -6 -27, -18 -25, -27 -28, -31 -38`
  const front = fused(
    raised(
      torso,
      stroke(taper(6, 3.4), k`31 -65, 26 -77, 17 -81, 9 -77.5`, 'butt', 'round'),
      k`29 -64 c, 20 -62, 15 -56 c, 22 -55, 29 -59 c`,
      stroke(4, k`-27 -43, -35 -51`, 'butt', 'round'),
      limb(k`20 -32, 25 -19, 17 -12`, taper(8, 5)),
    ),
    limb(k`-18 -33, -8 -18, -15 -9, -13 0`, (share) => 13 - 8 * Math.min(1, 1.7 * share)),
  ).holed(raised(dot(35.4, -61, 2)))
  return withFarLegs(
    front,
    ...raised(limb(k`12 -32, 16 -19, 8 -13`, taper(7, 4.8))),
    limb(k`-23 -32, -18 -18, -25 -9, -25 0`, (share) => 11 - 6 * Math.min(1, 1.7 * share)),
  )
}

export const rooster = () => {
  const body = k`45 -74 c, 39 -70 c, 40 -64, 38 -59, 35.5 -58.5 c, 36 -50, 33 -38, 27 -27, 18 -20.5, 6 -18.5, -6 -20, -14 -25,
    -15 -31, -14 -37, -4 -41, 6 -44, 14 -52, 19 -64, 25.5 -76.5 c,
    ${fringe(k`25.5 -76.5, 29 -80, 33.5 -80.5, 38 -78.5`, 4, 5, { style: 'soft' })}, 38 -78.5 c, 41.6 -77`
  const feather = (way: Piece, width: number) => stroke(taper(width, 4), way, 'butt', 'round')
  // One leg ends in the flat foot at the ground, while the other stops at y = -11 and is held up.
  // All parts are fused, so the result is a single piece with no far side to lay behind it.
  return fused(
    body,
    feather(k`-8 -40, -18 -60, -32 -70, -45 -66, -51 -54`, 8.4),
    feather(k`-11 -34, -26 -50, -41 -53, -52 -43, -55 -31`, 7.4),
    feather(k`-12 -27, -26 -36, -38 -33, -45 -22`, 6.8),
    stroke(4, k`10 -20, 11 -10, 10 -3`),
    k`2.5 0.8 c, 19 0.8 c, 15 -2.8 c, 10 -4.4 c, 5.5 -2.8 c`,
    stroke(taper(4.4, 3.8), k`-1 -20, 7 -11.5, 17 -11`),
  ).holed(dot(34, -73, 2), slot(k`23 -47, 15 -37, 2 -32, -6 -33`, 2.8))
}

export const piglet = () => {
  const body = k`47 -29 c, 47 -20 c, 42 -19, 38 -17, 33 -13.6, 20 -12, 4 -12, -10 -13, -20 -16, -26 -24, -25.6 -33, -20 -39.6,
    -8 -42.6, 8 -43, 25 -42 c, 27 -48, 32 -52.6, 38 -52 c, 38.4 -46, 36 -41 c, 39.6 -37, 42 -31`
  const tail = stroke(3.4, k`-24 -30, -31 -31, -35 -37, -31 -42.6, -26.4 -39.4, -29 -35.6`, 'butt', 'round')
  // The near legs slant forward and the far ones backward, as in a walk: the near foreleg goes
  // from x = 30 to 35, the far one from 22 to 19. They start at y = -21, well above the belly at
  // about -12.
  const front = fused(
    body,
    tail,
    limb(k`30 -21, 35 0`, taper(8.4, 6.4)),
    limb(k`-13 -21, -9 0`, taper(10, 6.6)),
  ).holed(dot(34.4, -32, 2.3), dot(43.6, -24.5, 1.5))
  return withFarLegs(front, limb(k`22 -21, 19 0`, taper(7.6, 6)), limb(k`-20 -21, -25 0`, taper(8.4, 6)))
}
