// The animals among the signs. They face right and stand on the line y = 0.
import {
  both,
  disc,
  dot,
  fringe,
  fused,
  half,
  k,
  limb,
  type Piece,
  slot,
  stroke,
  taper,
} from '../../../drawing'
import { catHindLegs } from '../../../kits/animals/big-cats'
import { legAt } from '../../../kits/animals/legs'
import { wool } from '../../../kits/animals/wool'
import { coil } from '../../../kits/limb-ways'

/**
 * Runs from the top of the front edge down to the foot and up the back edge, the order in which
 * the body's outline passes the legs from right to left.
 */
const RAM_LEG = k`4 -22, 3.4 -8, 4.8 0 c, -3.8 0 c, -3.2 -8, -3.8 -21`

/** It paws the air; its horn is a wheel. */
export const ram = (): Piece => {
  // The head is written about its own origin and moved to 48 -74 before it is spliced in. From
  // there the outline goes down the breast, round the raised foreleg, along the belly and back
  // over the fleece.
  const body = k`${k`4 -10, 10 -2, 15 5, 18 8 c, 17.6 14, 12 17, 5 15, -3 14`.at(48, -74)},
    ${wool(
      k`42 -58, 41 -44, 32 -31`,
      3,
      4,
    )}, 42 -33, 51 -36, 56 -32, 55 -20, 51 -11 c, 44 -13 c, 47 -21, 46 -26, 36 -22, 27 -22,
    ${legAt(RAM_LEG, 17).nodes.slice(1)}, ${wool(k`12 -22, -16 -22`, 3, 4)},
    ${legAt(RAM_LEG, -20).nodes.slice(1)}, ${legAt(RAM_LEG, -37).nodes.slice(1)}, ${wool(
      k`-42 -23, -49 -38, -46 -56, -30 -67, -8 -69, 14 -70, 26 -74`,
      7,
    )}`
  // Disc and coil share the centre 35 -84 and must move together. The coil starts at radius 13 and
  // is 3 wide, so it reaches 14.5 and leaves 3.5 of the disc's 18 as a rim.
  return fused(body, disc(18).at(35, -84)).holed(
    slot(coil({ x: 35, y: -84, from: 30, turns: 1.35, radii: [13, 2.6], steps: 16 }), 3),
    dot(55, -73, 2.2),
  )
}

/**
 * The first node is dropped when the leg joins the belly, so the front edge really starts at 4.2
 * -14.
 */
const BULL_FORE = k`5 -26, 4.2 -14, 3.8 -8, 5 -5, 6 0 c, -4 0 c, -3.4 -5, -3 -13, -3.6 -23`
/**
 * The two hind legs use different stretches of this list. The inner one takes nodes 2 to 9 and
 * leaves out the thigh at both ends, while the outer one runs on to the last node, which leads up
 * to the rump. A node added here shifts both slices.
 */
const BULL_HIND = k`10 -30, 6 -22, 4 -15, 3.8 -8, 5 -5, 6 0 c, -4 0 c, -3.4 -5, -3.6 -11, -6.4 -17, -6 -25,
  -6.4 -34`

/** Horns like a lyre, a raised foot, the tail over the back. */
export const bull = (): Piece =>
  fused(
    k`46 -82, 56 -80, 62 -72, 68 -62, 71 -54 c, 69 -48, 61 -47, 54 -51, 48 -52, 47 -42, 42 -33, 50 -33,
      58 -30, 56 -18, 52 -10 c, 44 -12 c, 47 -22, 42 -24, 32 -22, 22 -24,
      ${legAt(BULL_FORE, 12).nodes.slice(1)}, 3 -24, -8 -23, -16 -25,
      ${legAt(BULL_HIND, -24).nodes.slice(2, 10)}, -32 -23, ${legAt(BULL_HIND, -41).nodes.slice(2)}, -49 -46,
      -48 -58, -40 -65, -24 -64, -8 -64, 8 -72, 22 -78, 34 -80`,
    k`40 -76 c, 32 -78, 24 -84 c, 32 -90, 44 -84 c`,
    limb(k`46 -78, 38 -90, 40 -104, 50 -114`, [9, 8, 6, 4]),
    limb(k`53 -78, 64 -88, 66 -102, 60 -114`, [9, 8, 6, 4]),
    limb(k`-44 -58, -58 -64, -60 -78, -50 -86, -40 -92`, [5, 4.6, 4.6, 5, 11], { tip: 'point' }),
  ).holed(dot(56, -68, 2.4), dot(65, -54, 1.9))

/** It strides with a raised paw and its tail aloft. */
export const lion = (): Piece => {
  // The ends of this way, 2 -62 and 48 -90, stand again as corners in the outline. Change them in
  // both places, or the mane comes loose from back and brow.
  const mane = k`2 -62, 4 -80, 16 -94, 34 -98, 48 -90`
  // Its ends, 56 -62 and 32 -32, are repeated in the outline in the same way.
  const beard = k`56 -62, 53 -48, 44 -36, 32 -32`
  // The outline passes mane, face, beard, raised paw, standing foreleg, belly and hind legs. The
  // tail starts inside the rump and widens to 12 before its pointed tip, which forms the tuft.
  return fused(
    k`2 -62 c, ${fringe(mane, 6, 8, { style: 'mane', lean: 0.3 })}, 48 -90 c, 55 -85, 60 -80, 68 -78 c,
      71 -74, 68 -70 c, 69 -64, 64 -60, 56 -62 c, ${fringe(beard, 4, 8, { style: 'mane', lean: 0.2 })},
      32 -32 c, 44 -34, 56 -40, 66 -41, 74 -37, 75 -31 c, 62 -30, 50 -24, 36 -19, 24 -20, 20 -12, 23 -5,
      32 -4, 33 0 c, 14 0 c, 10 -8, 12 -18, 8 -28, -8 -31, -18 -32,
      ${catHindLegs(-18, -44, { tall: 1.05, wide: 1.1 })}, -53 -46, -50 -57, -40 -62, -22 -62`,
    limb(k`-46 -54, -62 -56, -68 -70, -58 -82, -62 -96`, [5.6, 5, 5, 5.4, 12], { tip: 'point' }),
  ).holed(dot(56, -76, 2.7, 2, -15), slot(k`45 -85, 39 -74, 44 -60`, 3.2))
}

/** An open claw that points up. */
const PINCER = k`-5 3 c, -11 -6, -12 -18, -6 -27 c, -3 -28 c, -1 -20, 2 -14 c, 5 -21, 5 -28, 3 -36 c, 6 -37 c,
  13 -28, 14 -14, 9 -3, 4 3 c`

/** Its claws meet over its head. */
export const crab = (): Piece =>
  fused(
    half`0 -26, 16 -26, 32 -20, 42 -8 c, 36 8, 20 18, 0 20`,
    both(
      stroke(5, k`8 -22, 9 -36`),
      disc(4.6).at(9, -38),
      stroke(taper(9, 8), k`34 -14, 52 -24, 50 -42`),
      PINCER.mirrored().at(49, -43, -24, 1.25),
      stroke(taper(6.6, 4.4), k`38 -4, 56 0, 64 12`),
      stroke(taper(6.6, 4.4), k`34 4, 50 12, 54 26`),
      stroke(taper(6.6, 4.4), k`24 12, 36 22, 37 36`),
    ),
  ).holed(both(slot(k`7 8, 17 2, 26 -8`, 3)))

/** From the side, its tail arched over its back. */
export const scorpion = (): Piece => {
  // The nodes are centres for the beads of the tail, so their spacing matters: the beads must
  // overlap to fuse.
  const tail = k`-22 -20, -35 -26, -44 -38, -46 -52, -40 -65, -29 -74, -17 -77`
  // The radii fall from 9.4 to 6.7 over the seven beads. The tightest pair lies about 14.2 apart
  // with radii of 7.6 and 7.15, so there is little room to spread them.
  const body = [
    k`30 -18 c, 28 -27, 16 -31, 0 -31, -16 -29, -26 -24, -28 -16, -18 -11, 2 -10, 22 -11`,
    ...tail.nodes.map(({ x, y }, i) => disc(9.4 - 0.45 * i).at(x, y)),
    k`-15 -83 c, -2 -85, 9 -80, 15 -70, 14 -54 c, 8 -62, 0 -67, -13 -71 c`,
    stroke(6.4, k`22 -20, 36 -20, 48 -14`),
    PINCER.at(47, -14, 88, 1.1),
    stroke(6, k`20 -24, 30 -36, 42 -40`),
    PINCER.at(41, -40, 58, 0.95),
  ]
  const legs = [
    k`16 -26, 30 -25, 38 -1`,
    k`6 -26, 16 -20, 21 -1`,
    k`-8 -26, -17 -20, -22 -1`,
    k`-20 -26, -33 -25, -41 -1`,
  ]
  // The body is raised by 13 while the legs stay, so their feet keep to the ground and their tops
  // end inside the body. The eye is cut last, so it is given in raised coordinates: 21 -34 is 21
  // -21 on the body as drawn.
  return fused(
    body.map((piece) => piece.at(0, -13)),
    legs.map((way) => stroke(taper(6.4, 4.6), way)),
  ).holed(dot(21, -34, 2.2))
}

/** It looks to the right. */
const FISH = k`31 -1 c, 24 -8, 13 -12, 4 -12.6, -3 -18 c, -9 -10, -17 -5, -23 -4, -33 -13 c, -28 0 c,
  -33 13 c, -23 5, -15 7, -8 13 c, -2 11, 12 11, 24 6`.holed(
  dot(21, -3, 2.2),
  slot(k`13 -8, 10 -1, 13 6`, 2.6),
)

/** A cord runs from tail to tail. */
export const twoFish = (): Piece => {
  // The upper fish is mirrored and swims left, the lower one swims right.
  const fish = [FISH.mirrored().at(-6, -22), FISH.at(6, 22)]
  // The fish are fused without their holes, which are cut again at the end from the joined shape.
  // The cord's ends lie at the notches of the tails: -28 0, mirrored and moved by -6 -22, gives 22
  // -22.
  return fused(
    fish.map((piece) => piece.whole()),
    stroke(3.8, k`22 -22, 33 -14, 24 -3, 0 0, -24 3, -33 14, -22 22`),
  ).holed(fish.flatMap(({ holes }) => holes))
}

/** A goat to the breast, a fish from there on. */
export const seaGoat = (): Piece => {
  // Written from breast to tail end, because the width depends on the share of the way covered.
  const tail = k`24 -48, 8 -32, -14 -24, -36 -28, -50 -44, -48 -64, -36 -76`
  // The stroke narrows from 36 at the breast over 21.5 halfway to 7 at the tail end. The head is
  // drawn about its eye, so 46 -80 appears twice, once to place the head and once for the hole.
  return fused(
    stroke((share) => 36 - 29 * share, tail, 'round', 'butt'),
    k`-34 -70 c, -46 -74, -56 -84, -58 -98 c, -48 -92, -40 -90 c, -36 -98, -28 -106 c, -22 -92, -24 -80,
      -32 -72 c`,
    k`26 -76, 22 -60, 14 -46, 28 -34, 42 -40, 44 -52, 46 -62`,
    k`${k`-15 -1 c, -22 -1, -30 -3 c, -23 -9, -13 -8 c, -14 -15, -21 -24, -34 -27 c, -20 -33, -9 -26,
      -4 -11 c, 4 -8, 11 0, 17 6, 20 9 c, 20 15, 15 17, 10 16, 8 20, 7 31 c, 1 23, 0 15, -12 22`.at(46, -80)},
      26 -58`,
    stroke(taper(10, 6), k`36 -42, 52 -46, 60 -36, 56 -24`),
    stroke(taper(10, 6), k`30 -38, 42 -28, 38 -16, 44 -6`),
  ).holed(
    dot(46, -80, 2.3),
    slot(k`6 -46, 12 -34, 10 -22`, 2.8),
    slot(k`-9 -33, -5 -26, -8 -18`, 2.8),
    slot(k`-26 -32, -25 -26, -28 -21`, 2.8),
  )
}
