// Small animals and their nests.
import {
  crease,
  design,
  disc,
  dot,
  figure,
  fused,
  k,
  limb,
  oval,
  type Piece,
  placed,
  rect,
  slot,
  stacked,
  stroke,
  taper,
  together,
} from '../../../drawing'
import { DUCKLING_BACK, DUCKLING_FRONT } from '../../../kits/animals/ducks'
import { woollyLamb } from '../../../kits/animals/lambs'
import { pompom } from '../../../kits/animals/wool'
import { ripples } from '../../../kits/birds'
import { chickCheeping } from '../../../kits/chicks'
import { robinBody } from '../../../kits/garden-birds'
import { cherryBlossom } from '../../../kits/plants'
import { butterfly, nest } from '../../../kits/small-animals'

/** It flies upwards. */
const bee = (): Piece[] =>
  stacked(
    [
      k`2 -14 c, -14 -30, -26 -50, -20 -60, -8 -62, 6 -46, 12 -16 c`,
      k`8 -14 c, 6 -36, 14 -58, 26 -62, 34 -54, 30 -34, 16 -13 c`,
      fused(
        k`54 -2 c, 52 -14, 40 -17, 30 -12, 20 -18, 6 -17, -4 -13, -20 -18, -38 -12, -52 2 c, -40 14, -22 18, -4 12,
          8 16, 22 14, 31 8, 42 10, 52 6`,
        stroke(3.8, k`42 -12, 48 -24, 60 -28`),
        stroke(3.8, k`18 10, 18 20, 12 28`),
        stroke(3.8, k`8 10, 4 20, -4 26`),
      ).holed(
        dot(43, -4, 3),
        slot(k`-10 -10.4, -8 0, -11 9`, 3.4),
        slot(k`-21 -13, -19 0, -22 12`, 3.4),
        slot(k`-32 -10, -30 0, -32 8`, 3.4),
      ),
    ],
    { gap: 3 },
  ).map((piece) => piece.turned(-28))

/** From the side, on its way up. */
const ladybird = (): Piece[] =>
  [
    fused(
      k`-40 0 c, -38 -22, -22 -40, 0 -42, 20 -38, 31 -20, 33 -3 c, 10 2, -20 2`,
      k`28 -24 c, 40 -26, 50 -18, 50 -8, 42 -1, 28 -2 c`,
      stroke(4, k`42 -20, 46 -32, 56 -36`),
      stroke(4, k`46 -16, 56 -24, 65 -24`),
      stroke(4.4, k`-20 -2, -24 5, -20 10`),
      stroke(4.4, k`4 -2, 2 5, 7 10`),
      stroke(4.4, k`26 -3, 28 5, 34 9`),
    ).holed(
      dot(-18, -22, 5.4),
      dot(2, -30, 5),
      dot(14, -14, 5.4),
      dot(-6, -9, 4.4),
      slot(k`30 -24, 34 -14, 32 -4`, 2.8),
      dot(43, -13, 2.4),
    ),
    k`-66 16 c, -30 14, 20 14, 78 8 c, 80 12 c, 30 24, -30 25, -64 24 c`,
  ].map((piece) => piece.turned(-28))

/**
 * The duckling is one closed outline: the shared front, then the points written here, which run
 * leftwards from x 31 to -20 along the underside, then the shared back. The order matters, since
 * swapping the two shared runs would make the outline cross itself. The crease and the eye are cut
 * from the finished body.
 */
const paddling = (): Piece[] => [
  k`${DUCKLING_FRONT}, 31 -30, 30 -20, 21 -11, 4 -9, -11 -11, -20 -19, ${DUCKLING_BACK}`.holed(
    dot(20, -57, 2.9),
    crease(k`-14 -32, -4 -22, 8 -22, 16 -31`, 4),
  ),
  ripples(-44, 52, -3, 3),
]

/** It jumps off all fours at once. */
const lambSkipping = (): Piece[] =>
  woollyLamb(
    { x: 33, y: -74, degrees: -8 },
    pompom(33, 21, 11).at(-6, -48, -12),
    stroke(taper(12, 9), k`20 -44, 36 -36, 50 -26`),
    stroke(taper(12, 9), k`8 -38, 20 -24, 28 -10`),
    stroke(taper(13, 9), k`-26 -38, -40 -28, -56 -24`),
    stroke(taper(13, 9), k`-14 -32, -24 -18, -38 -8`),
    k`-34 -46, -44 -56, -52 -52, -52 -42, -46 -36, -37 -36`,
  )

/**
 * Legs and body are fused before stacking, so the gap of 3 separates the robin from the branch and
 * the blossoms but does not cut its legs off. The legs end at y 4, and the branch falls from y 6
 * at x -20 to y 2 at x 20, so the feet land on its middle line. Changing the branch's path means
 * checking the legs again.
 */
const robinOnBlossom = (): Piece[] => {
  // Scaled once here and reused for all three blossoms. A scale given on placing multiplies this
  // one, so the last blossom comes out at 0.26 × 0.8, about 0.21 of the kit's size.
  const blossom = cherryBlossom().scaled(0.26)
  // List order decides what overlaps what: the branch comes first, then the bird, then the
  // blossoms. The first two blossoms sit just past the tips of the side twigs, for example at 54
  // -32 for the twig that ends at 50 -24, and the third near the left end of the branch.
  return stacked(
    [
      fused(
        stroke(taper(7.6, 5.4), k`-62 16, -20 6, 20 2, 62 -8`),
        stroke(4, k`30 1, 42 -14, 50 -24`),
        stroke(4, k`-34 9, -42 22, -48 32`),
      ),
      fused(
        robinBody().at(-4, -8),
        [2, 14].map((x) => stroke(4.4, k`${x} -24, ${x + 1} 4`)),
      ),
      blossom.at(54, -32),
      blossom.at(-50, 38, 20),
      blossom.at(-58, 12, 10, 0.8),
    ],
    { gap: 3 },
  )
}

/** Its throat is blown up. */
const frog = (): Piece[] => [
  fused(
    k`50 -50 c, 52 -44, 46 -40, 44 -40 c, 52 -32, 50 -18, 36 -15, 26 -18, 18 -14, -8 -8, -34 -4, -42 -8, -40 -20,
      -24 -36, -4 -50, 12 -60, 15 -70, 25 -74, 34 -70, 37 -60`,
    limb(k`18 -28, 24 -16, 20 -4`, [14, 9, 7]),
    stroke(5.4, k`15 -2.7, 32 -2.7`),
    limb(k`-28 -14, -8 -28, 4 -18`, [18, 20, 12]),
    limb(k`4 -18, -10 -10, -26 -5`, [11, 9, 8]),
    stroke(6, k`-28 -3, 6 -3`),
  ).holed(dot(26, -63, 4.2), slot(k`42 -45, 32 -43, 22 -46`, 3), slot(k`-28 -16, -16 -30, -2 -29`, 3.2)),
  k`-46 6 c, 44 6 c, 54 14, 58 24 c, -60 24 c, -56 13`,
]

/**
 * Entries either draw in place or name a builder from above or from a kit. The butterflies, the
 * nest and the birdhouse are placed in fractions of about one, whereas the bee, ladybird, lamb and
 * other such builders count in tens, so a part moved from one kind to the other needs rescaling.
 * Builders may return nested lists, as the nest does with its eggs.
 */
export const LIFE = [
  figure('sprButterfly', 'Butterfly', () => butterfly()),
  figure('sprButterflyPair', 'Two butterflies', () => [
    together(butterfly(), -0.42, -0.36, -24, 0.68),
    together(butterfly(), 0.46, 0.46, 18, 0.6),
  ]),
  design('sprBee', 'Honeybee buzzing upward', 'honeybee, bee, flying, spring, insect', bee),
  design(
    'sprLadybird',
    'Ladybird climbing a grass blade',
    'ladybird, ladybug, grass, spring, insect',
    ladybird,
  ),
  design('sprChick', 'Chick cheeping', 'chick, cheeping, baby chicken, spring, cute', chickCheeping),
  design('sprDuckling', 'Duckling paddling on the pond', 'duckling, swimming, pond, spring, cute', paddling),
  design('sprLamb', 'Lamb skipping', 'lamb, skipping, frolicking, spring, playful', lambSkipping),
  figure('sprNest', 'Nest & eggs', () => [
    nest(),
    placed(oval(0.2, 0.27, 12), k`-0.44 -0.12, 0 -0.16, 0.44 -0.12`),
  ]),
  design(
    'sprBirdBranch',
    'Robin on a blossom branch',
    'robin, songbird, blossom, branch, spring',
    robinOnBlossom,
  ),
  figure('sprBirdhouse', 'Birdhouse', () => [
    rect(0.46, 0.44).at(0, 0.24).holed(disc(0.19, 12).at(0, 0.14)),
    k`-0.72 -0.2, 0 -0.72, 0.72 -0.2, 0.56 -0.06, 0 -0.48, -0.56 -0.06`,
    rect(0.05, 0.14).at(0, 0.5),
    rect(0.34, 0.09).chamfered(0.04).at(0, 0.76),
    rect(0.06, 0.09).at(0, 0.92),
  ]),
  design('sprFrog', 'Frog croaking on a stone', 'frog, croaking, stone, spring, pond', frog),
  design('sprTadpoles', 'Tadpoles', 'tadpoles, pond, spring', () => {
    // The tail begins inside the head, so fusing leaves no seam. The head is centred at x 30 with
    // radii 23 and 18, so at x 18 it is about 15 high on either side of the axis, more than the
    // tail's 11 there. Eye, mouth and tail line are cut after the fuse, because they belong to the
    // joined shape.
    const tadpole = fused(
      oval(23, 18, 28).at(30, 0),
      k`18 -11, 0 -8, -18 -14, -40 -13, -66 0 c, -42 10, -20 12, 0 8, 18 11`,
    ).holed(dot(36, -6, 3.4), slot(k`34 6, 40 8, 46 4`, 3), slot(k`4 0, -18 -2, -40 0`, 3))
    // The second tadpole is mirrored about its own origin first and then moved, turned and shrunk,
    // so its position reads as plain coordinates. Mirroring last would flip the offset and the
    // tilt as well. The three small discs are placed apart from both bodies.
    return [
      tadpole.at(10, -34, -14),
      tadpole.mirrored().at(-4, 28, -10, 0.86),
      placed(disc(4.6, 14), k`-56 0, -60 18, 58 8`),
    ]
  }),
]
