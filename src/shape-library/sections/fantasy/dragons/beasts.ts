// Beasts put together from others: eagle and lion, horse and man, rooster and serpent. They look to the right.
import {
  both,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  limb,
  type Piece,
  slot,
  strip,
  stroke,
  swell,
  taper,
} from '../../../drawing'
import { catForelegs, catHindLegs } from '../../../kits/animals/big-cats'
import { FORE, HEAD, HIND, headAt, leg, legScaled, TOPLINE } from '../../../kits/animals/horse-rig'
import { arm, head } from '../../../kits/athletes'
import { openWing } from '../../../kits/birds'
import { APART, batWing, clawedLeg, creature, dragonHead, spade } from '../../../kits/dragons'

/** Of an eagle with a tuft behind its brow, about the place where the neck meets the skull. */
const eagleHead = (x: number, y: number, degrees = 0, scale = 1) =>
  k`-8 10, -10 0, -9 -6, -16 -16 c, -4 -12, 3 -12.4, 10 -10 c, 17 -10, 23 -6, 25.4 0, 24 8 c, 21 4, 16 3.4,
    12 4.4 c, 16 8 c, 12 11, 6 12, 2 17`
    .holed(dot(7, -4.6, 2.6, 2.1, 10))
    .at(x, y, degrees, scale)

/** Rises from the shoulder and spreads backwards. */
const raisedWing = (x: number, y: number, scale = 1, degrees = 0): Piece =>
  openWing({
    arm: k`0 0, -6 -20, -12 -36, -22 -48`,
    thick: 11,
    feathers: 7,
    wide: 11,
    first: [38, 168],
    last: [56, 244],
  }).at(x, y, degrees, scale)

/**
 * Body and crest come before the wings in the list, and layered() puts earlier entries over later
 * ones, so the wings pass behind the body. Only the right wing is described; both() supplies the
 * left.
 */
export const phoenix = () => {
  const wing = openWing({
    arm: k`10 -70, 24 -78, 40 -92, 48 -106`,
    thick: 10,
    feathers: 8,
    wide: 10,
    first: [28, 36],
    last: [34, -62],
  })
  // The skull stands on the axis but looks to the right, so the crest plumes are single strokes
  // trailing left, while the outer tail plumes are mirrored.
  const skull = eagleHead(0, -94, 0, 0.9)
  return layered(
    [
      creature(
        skull,
        half`0 -88, 7 -84, 12 -68, 11 -52, 6 -40, 0 -36`,
        stroke(taper(8, 2.6), k`-4 -98, -18 -103, -30 -100`, 'round', 'point'),
        stroke(taper(8, 2.6), k`-2 -102, -14 -112, -28 -116`, 'round', 'point'),
        both(stroke(swell(5, 11, 3, 0.6), k`4 -44, 16 -28, 18 -10, 28 4`, 'round', 'point')),
        stroke(swell(7, 13, 3, 0.6), k`0 -44, 0 -16, 0 14`, 'round', 'point'),
      ),
      both(wing),
    ],
    APART,
  )
}

export const griffin = () => {
  const skull = eagleHead(38, -86, 4, 1.1)
  // The body is one outline: down the breast, through the forelegs, along the belly, through the
  // hind legs and back over the rump to the neck. The leg kits' nodes are spliced in at their
  // place, so the order of the entries is the order of the contour. The wing comes first because
  // it lies over the flank.
  return layered(
    [
      raisedWing(12, -64, 1.05),
      creature(
        skull,
        k`44 -74, 46 -62, 42 -50, 36 -38, ${catForelegs(34, 13, { tall: 1.1, wide: 1.1 }).nodes.slice(1)},
          2 -34, -12 -38, ${catHindLegs(-18, -38, { tall: 1.1, wide: 1.1 })}, -48 -46, -46 -58, -36 -64,
          -20 -65, -4 -64, 8 -66, 18 -76, 26 -90`,
        k`30 -84 c, 16 -84 c, 22 -74 c, 8 -74 c, 16 -64 c, 40 -60 c`,
        stroke(taper(6, 5), k`-42 -56, -58 -56, -66 -68, -62 -82`),
        k`-66 -78 c, -74 -90, -66 -104 c, -54 -96, -56 -80 c`,
      ),
    ],
    APART,
  )
}

export const pegasus = () => {
  const skull = headAt(HEAD, 46, -82, 32)
  // A single closed contour that starts with the underside of the skull and ends with its top.
  // Each slice() keeps just the stretch of a leg that shows, so that neighbouring legs join
  // without doubling back. The bounds depend on the number and order of the nodes that leg()
  // returns and have to be checked again if the leg shapes change. The eye is cut once the contour
  // is complete.
  return layered(
    [
      raisedWing(10, -60, 1.02, 2),
      k`${skull.under.nodes.slice(0, 6)}, 47 -64, 42 -57, 38 -51, 32 -44,
        ${leg(FORE, 21.5, -38, [-60, 24, 10]).slice(0, 19)},
        ${leg(FORE, 15, -38, [-28, 96, 30]).slice(2, 18)}, 4 -35, -6 -36,
        ${leg(HIND, -14, -40, [-20, 2, 20]).slice(2, 17)}, ${leg(HIND, -22, -40, [44, 8, 26]).slice(4, 19)},
        -35 -50, -44 -48, -56 -42, -68 -32 c, -64 -44, -76 -44 c, -66 -54, -46 -62, -37 -62.8, ${TOPLINE},
        ${fringe(
          k`15.5 -64.5, 26 -72, 35 -78,
        43 -81.5`,
          4,
          8,
          { lean: 0.6, belly: 0.5 },
        )}, ${skull.top}`.holed(skull.eye),
    ],
    APART,
  )
}

/**
 * Stouter than the plain hind leg, as these two carry the whole reared body.
 */
const STOUT = legScaled(HIND, 1.25)

export const hippogriff = () => {
  // Turns the horse's forehand about the hip at -22 -38, by 44 degrees counterclockwise. The
  // breast node 34 -62 thereby lands near 2 -94, where the neck limb passes. Chest and topline
  // both go through it, so they stay in keeping; the hind legs do not and remain on the ground.
  const lifted = (piece: Piece) => piece.turned(-44, -22, -38)
  const skull = eagleHead(14, -116, -8, 1.25)
  // The slices on the hind legs and on the lifted topline drop nodes at the seams, where the next
  // stretch of the outline takes over. Neck and forelegs are separate limbs, and the talons are
  // set on the very points where the forelegs end, 30 -60 and 36 -84.
  return layered(
    [
      raisedWing(-16, -80, 0.92, -14),
      creature(
        skull,
        k`${lifted(k`34 -62, 36 -52, 32 -42, 18 -34, 4 -33, -6 -34`)},
          ${leg(STOUT, -8, -36, [-8, -26, 34]).slice(3, 17)},
          ${leg(STOUT, -22, -38, [2, -6, 4]).slice(3, 18)}, -37 -36, -42 -34, -47 -24, -50 -4 c, -58 -12,
          -68 -4 c, -66 -26, -56 -40, -48 -47, -41 -56, ${lifted(TOPLINE).nodes.slice(1)}`,
        limb(k`-6 -74, 2 -92, 2 -106, 12 -114`, [30, 24, 20, 19]),
        limb(k`2 -74, 22 -74, 30 -60`, [13, 9, 6]),
        limb(k`2 -84, 22 -92, 36 -84`, [13, 9, 6]),
        TALONS.at(30, -60, 70),
        TALONS.at(36, -84, 20),
      ),
    ],
    APART,
  )
}

/**
 * Three toes fanned out about the origin, so at() can put their common root on the end of a leg.
 * The constant may stand below hippogriff() because it is read when that function runs, not when
 * it is defined.
 */
const TALONS = fused([-40, 0, 40].map((degrees) => stroke(taper(6.4, 4.4), k`-1 0, 11 0`).turned(degrees)))

/**
 * Body, mane with face, tail and sting are fused before the eye and the mouth are cut. Holes made
 * earlier in one part could be filled again by another that overlaps it.
 */
export const manticore = () =>
  layered(
    [
      batWing(k`14 -62, 6 -94, -14 -120, -50 -106, -50 -68, -10 -60`, 0.3),
      fused(
        k`38 -38, ${catForelegs(30, 12, { tall: 1.1, wide: 1.15 }).nodes.slice(1)}, 2 -33, -12 -37,
          ${catHindLegs(-18, -38, { tall: 1.1, wide: 1.1 })}, -48 -46, -46 -58, -36 -64, -20 -63, -4 -62,
          8 -66, 40 -70`,
        k`${fringe(k`44 -34, 22 -38, 10 -56, 12 -78, 28 -92, 50 -90`, 7, 9, { style: 'mane', lean: 0.4 })},
          50 -90 c, 58 -80, 64 -72, 72 -66 c, 73 -60, 69 -57 c, 70 -50, 64 -45, 54 -42, 46 -32 c`,
        stroke(taper(11, 7), k`-42 -52, -68 -62, -84 -86, -80 -116, -62 -132`),
        dot(-60, -132, 11, 8.4, -10),
        k`-56 -141 c, -38 -138, -28 -128, -24 -112 c, -38 -121, -54 -124 c`,
      ).holed(dot(54, -70, 2.6), slot(k`65 -54.6, 60 -53.6, 56 -55`, 2.4)),
    ],
    APART,
  )

export const wyvern = () => {
  // Runs from head to tail tip, and limb() gets one width for each of its 11 nodes: a node added
  // here needs a width too. The body is thickest, 28, at the fifth node, 6 -60. The spade takes
  // the same line, so it follows the tail's end.
  const spine = k`30 -112, 20 -106, 13 -94, 14 -78, 6 -60, -4 -46, -18 -34, -32 -22, -44 -8, -58 -4, -66 -14`
  // Wing over body over crag: the crag is last, so the claws stay whole where they meet it.
  return layered(
    [
      batWing(k`6 -74, -8 -112, -26 -146, -60 -128, -74 -94, -58 -62, -6 -54`),
      creature(
        dragonHead(30, -115, -8, { scale: 1.15 }),
        limb(spine, [12, 13, 15, 24, 28, 27, 18, 11, 8, 6, 4.6]),
        spade(spine),
        clawedLeg(k`0 -54, 10 -42, -2 -32`, [24, 14, 8], -24),
        clawedLeg(k`6 -56, 28 -46, 24 -32`, [18, 12, 8], -24),
      ),
      k`-34 0 c, -26 -14 c, -16 -22 c, 44 -22 c, 50 -12 c, 62 -8 c, 68 0 c`,
    ],
    APART,
  )
}

export const cockatrice = () => {
  // Shared by limb() and spade(), so that the tip stays on the tail; its six nodes match the six
  // widths below.
  const tail = k`-10 -44, -30 -36, -44 -20, -60 -22, -62 -40, -50 -50`
  return layered(
    [
      batWing(k`2 -58, -12 -90, -46 -104, -62 -72, -46 -50, -8 -44`, 0.34),
      fused(
        k`20 -74, 22 -60, 16 -44, 2 -34, -14 -38, -20 -50, -8 -60, 2 -70, 6 -84`,
        k`4 -74, 6 -90, 10 -98 c, 4 -106, 6 -114 c, 12 -108, 14 -118 c, 20 -110, 24 -118 c, 26 -108,
          30 -102 c, 34 -96, 44 -92 c, 34 -88, 30 -86 c, 34 -76, 28 -70, 24 -78, 22 -70`,
        limb(tail, [20, 13, 11, 9, 7, 5]),
        spade(tail),
        clawedLeg(k`-12 -42, -9 -24, -17 -8`, [11, 6, 5.4]),
        clawedLeg(k`8 -40, 24 -22, 20 -8`, [11, 6, 5.4]),
      ).holed(dot(24, -94, 2.6)),
    ],
    APART,
  )
}

export const centaur = () => {
  // Only the first four nodes of the horse's topline are used, which ends the outline at the
  // withers, 14 -66, where the man's trunk rises in place of a neck.
  const body = k`33 -60, 34 -50, 32 -44, ${leg(FORE, 21.5, -36, [-50, 84, 25]).slice(0, 19)},
    ${leg(FORE, 11.5, -36).slice(2, 19)}, 2 -33, -7 -34.5, ${leg(HIND, -11, -38, [-22, -4, 4]).slice(1, 17)},
    ${leg(HIND, -22, -38, [12, 4, -16]).slice(2, 19)}, -36 -46, -40 -48, -46 -42, -52 -18 c, -56 -26,
    -62 -20 c, -60 -44, -50 -58, -39 -62.4, ${TOPLINE.nodes.slice(0, 4)}, 14 -66`
  // The point 18 -73 is the drawing hand, the bend of the string and the tail of the arrow at
  // once, so these three have to be moved together. Everything is fused into one silhouette
  // without gaps, and the eye is cut last.
  return fused(
    body,
    limb(k`23 -54, 22 -72, 25 -90`, [17, 14, 19]),
    stroke(7, k`25 -92, 28 -102`, 'butt'),
    head(30, -108),
    arm(k`27 -88, 46 -78, 64 -74`).piece,
    arm(k`22 -88, 1 -80, 18 -73`).piece,
    stroke(swell(4.2, 6.4, 4.2), k`59 -103, 69 -91, 73 -73, 69 -55, 59 -43`),
    strip(3.6, k`59 -102, 18 -73, 59 -44`),
    stroke(4.2, k`18 -73, 88 -73`),
    k`84 -80 c, 99 -73 c, 84 -66 c`,
  ).holed(dot(33, -109, 1.8))
}
