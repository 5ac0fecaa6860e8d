// Animals in the snow. They face right and stand on the line y = 0.
import { dot, fused, k, limb, type Piece, slot, stacked, stroke, taper } from '../../../drawing'
import { RED_FOX } from '../../../kits/animals/foxes'
import { HARE, hareEars } from '../../../kits/animals/hares'
import { FORE, HEAD, HIND, headAt, type Leg, leg, legScaled, TOPLINE } from '../../../kits/animals/horse-rig'
import { onTwig } from '../../../kits/birds'
import { blueTitBody, cardinalBody, robinBody } from '../../../kits/garden-birds'
import { flakes, lyingSnow } from '../../../kits/snow-cover'

/**
 * Composes winter animals from shared bodies, heads and legs. Body, limbs and perch are fused into
 * one silhouette, eyes and inner lines are cut from it, and stacked then lays later pieces over
 * earlier ones, so snow listed last covers feet or twig. Flakes are appended after the stack, as
 * they float clear of it. Animals are drawn facing right; one that must look left is mirrored
 * before it is moved.
 */
export const robinInSnow = (): Piece[] => [
  ...stacked([
    fused(
      robinBody(),
      onTwig([6, 17], -14, k`-58 6, -20 4, 20 3.4, 58 -1`),
      stroke(4.4, k`22 4, 34 14, 48 18`),
    ),
    lyingSnow(-56, -6, -1.6, { high: 9, lumps: 3 }),
    lyingSnow(30, 58, -4.4, { high: 9, lumps: 2 }),
  ]),
  ...flakes(k`-44 -52, -24 -80, 58 -82`),
]

/** Up to its knees. */
export const foxInSnow = (): Piece[] => [
  ...stacked(
    [
      fused(
        k`${RED_FOX.at(46, -52, 6, 1.05)}, 36 -28, 26 -20, 4 -18, -16 -20, -30 -20, -38 -30, -34 -44, -16 -47,
          8 -45, 20 -48, 27 -54`,
        limb(k`28 -32, 29 -14, 27 4`, [18, 10, 9]),
        limb(k`14 -28, 15 -14, 14 4`, [18, 10, 9]),
        limb(k`-18 -32, -14 -16, -19 4`, [20, 11, 9]),
        limb(k`-28 -32, -30 -16, -34 4`, [20, 11, 9]),
        limb(k`-32 -38, -48 -42, -62 -50, -74 -62`, [8, 15, 18, 8], { tip: 'point' }),
      ).holed(dot(47, -52, 2.6), slot(k`-60 -59, -68 -50`, 3.2)),
      lyingSnow(-70, 70, 4, { high: 14, lumps: 6, sinks: 4 }),
    ],
    { gap: 3 },
  ),
  ...flakes(k`-42 -78, -8 -70, 12 -90`),
]

/** All white but for the tips of its ears. */
export const hareInSnow = (): Piece[] => {
  // One tip serves both ears: it is drawn round the origin, then tilted by -12 and 12.
  const tip = k`-3.4 3 c, -4.6 -3, -1 -11, 4 -3, 3.6 4 c`
  // Head and ears take the same anchor, 20 -56, and so does the eye; move all three together.
  return [
    ...stacked(
      [
        fused(
          k`${HARE.at(20, -56)}, 22 -30, 24 -14, 24 0 c, -34 0 c, -40 -14, -36 -32, -24 -44, -10 -50`,
          hareEars(20, -56),
        ).holed(dot(20, -56, 3), slot(k`-24 -14, -20 -28, -6 -31, 6 -22, 8 -8`, 3)),
        lyingSnow(-56, 56, 6, { high: 12, lumps: 5, sinks: 3 }),
      ],
      { gap: 3 },
    ),
    tip.at(-9, -122, -12),
    tip.at(29, -120, 12),
    ...flakes(k`-46 -70, 54 -86`),
  ]
}

/** They look at each other. */
export const penguinPair = (): Piece[] => {
  // The outline faces right, with the beak's point at x 24, the belly cut out towards the front
  // and the flipper line at the back.
  const penguin = k`3 -84, 10 -80, 13 -75 c, 24 -71.6 c, 12 -68 c, 12 -62, 18 -48, 20 -32, 18 -14, 12 -4,
    19 0 c, -6 0 c, -12 -4, -20 0 c, -15 -14, -16 -34, -14 -52, -8 -64, -8 -76, -3 -82`.holed(
    dot(3.6, -75, 2),
    k`7 -61, 12.6 -50, 14.6 -33, 12 -16, 5 -8, -0.4 -18, -1 -36, 2 -52`,
    slot(k`-8.6 -54, -10 -38, -6.6 -24`),
  )
  // No stack is needed, as the birds don't touch: the beaks end at about x -1.6 and 5.9. The
  // scales make the left bird about 89 high and the right one 77, and both keep their feet on y 0.
  return [
    penguin.at(-27, 0, 0, 1.06),
    penguin.mirrored().at(28, 0, 0, 0.92),
    k`-62 4 c, 60 3 c, 56 10 c, 40 15 c, -50 15 c, -58 9 c`,
    ...flakes(k`1 -94, -58 -70, 56 -84`),
  ]
}

export const horseAndSleigh = (): Piece[] => {
  // Gives the head in parts: nodes for its underside and its top, which open and close the horse's
  // outline, and the eye, which is cut out later.
  const head = headAt(HEAD, 40, -87, 46)
  // The parameter hides the imported limb function inside this arrow.
  const stout = (limb: Leg) => legScaled(limb, 1.25)
  // One closed outline runs from under the head down the chest, round both forelegs, along the
  // belly, round both hind legs, up the tail and back over the topline. The slices drop end nodes
  // so that neighbouring legs join without a doubled point; slice(1, 19) keeps nodes 1 to 18. They
  // rely on the number and order of nodes that leg returns, so a change there would bend this
  // outline without any error.
  const horse = k`${head.under.nodes.slice(0, 6)}, 41 -69, 40 -62, 39 -55, 33 -46,
    ${leg(stout(FORE), 21.5, -36, [-58, 92, 20]).slice(0, 19)},
    ${leg(stout(FORE), 10, -36, [8, 0, -6]).slice(1, 19)}, 0 -33, -7 -34.5,
    ${leg(stout(HIND), -11, -38, [-18, -4, 4]).slice(1, 17)},
    ${leg(stout(HIND), -22, -38, [12, 2, -10]).slice(2, 19)}, -36 -46, -41 -46, -45 -36, -46 -22 c, -53 -28,
    -55 -44, -48 -56, -39 -62.4, ${TOPLINE}, 20 -74, 28 -83, 34 -90, ${head.top}`
  // The uprights start at y -16, two units inside the seat, and end within the runner, so their
  // flat ends vanish in the fused shape.
  const sleigh = fused(
    k`-98 -48 c, -90 -48 c, -90 -32 c, -72 -32 c, -62 -36, -54 -42, -48 -46, -43 -45, -43 -40, -48 -37,
      -51 -30, -53 -22, -60 -14 c, -94 -14 c, -98 -22`,
    stroke(4, k`-102 -3, -60 -3, -44 -3.6, -37 -8, -36 -15, -41 -18`),
    stroke(4, k`-88 -16, -88 -4`, 'butt'),
    stroke(4, k`-65 -16, -65 -4`, 'butt'),
    stroke(3.8, k`-54 -26, -20 -32, 16 -40`, 'butt', 'round'),
  )
  // The eye is cut before the horse is shrunk to 0.8, so it stays in the head. The sleigh comes
  // last, which lets its shaft pass in front of the horse.
  return stacked([horse.holed(head.eye).at(4, 0, 0, 0.8), sleigh], { gap: 3 })
}

/**
 * Bird, legs and perch form one fused group placed last, so they stand in front of the tube; the
 * perch ends at x 18, just past the tube's edge at 16. The hanging ring stays above the stack.
 */
export const blueTitAtFeeder = (): Piece[] => [
  ...stacked([
    fused(
      k`16 -96 c, 40 -96 c, 40 -26 c, 46 -26 c, 44 -18 c, 12 -18 c, 10 -26 c, 16 -26 c`,
      stroke(4.4, k`38 -52, 54 -52`, 'butt', 'round'),
    ).holed(dot(31, -44, 3.2), dot(27, -66, 3.2), dot(31, -82, 3.2)),
    k`6 -94 c, 6 -97 c, 14 -104, 28 -108, 42 -104, 50 -97 c, 50 -94 c`,
    k`13 -106 c, 15 -113, 28 -117, 41 -113, 43 -106 c, 36 -109.4, 28 -110.4, 20 -109.4`,
    fused(
      blueTitBody().at(-22, -38, 0, 0.74),
      stroke(4.4, k`-44 -36, 18 -36`, 'round', 'butt'),
      stroke(4, k`-18 -50, -16 -36`),
      stroke(4, k`-10 -50, -8 -36`),
    ),
  ]),
  fused(dot(28, -129, 6.8), stroke(4, k`28 -124, 28 -119`, 'butt')).holed(dot(28, -129, 3)),
]

/**
 * Only the body is tilted by -5; legs and twig are added afterwards and keep their own line. The
 * two heaps of snow end at x -38 and start at 32, which leaves the feet at 8 and 19 free.
 */
export const cardinalInSnow = (): Piece[] =>
  stacked([
    fused(
      cardinalBody().turned(-5),
      onTwig([8, 19], -14, k`-64 8, -20 4, 20 3.4, 62 -4`),
      stroke(taper(5, 4.4), k`34 2, 46 14, 62 18`),
    ),
    lyingSnow(-64, -38, 0.4, { high: 9, lumps: 2 }),
    lyingSnow(32, 62, -5.6, { high: 9, lumps: 2 }),
  ])
