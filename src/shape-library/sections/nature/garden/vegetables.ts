// Vegetables.
import {
  both,
  design,
  disc,
  each,
  figure,
  fringe,
  fused,
  grownTogether,
  half,
  inset,
  k,
  layered,
  oval,
  type Piece,
  rhomb,
  slot,
  star,
  strip,
  stroke,
  without,
} from '../../../drawing'
import { carrotRoot, carrotTop } from '../../../kits/harvest'

/** The green star on a tomato or a strawberry. */
const calyx = () => star(5, 0.44, 0.13, { first: 90 }).scaled(1, 0.6)

/**
 * The outline spans 0.84 by 0.6, in the small units of the `figure` entries rather than the tens
 * used by `design`. `gdnPotatoes` places it three times with leans of 12, -10 and 6 and uses no
 * `layered` gap. The space between the potatoes therefore comes from the numbers alone: the lower
 * two sit 0.94 apart, which leaves about 0.1 between them before they are leaned.
 */
const potato = () =>
  k`-0.42 0.04, -0.34 -0.22, -0.06 -0.3, 0.22 -0.26, 0.42 -0.06, 0.4 0.18, 0.16 0.3, -0.2 0.28`.holed(
    rhomb(0.05, 0.035).at(-0.16, -0.06),
    rhomb(0.05, 0.035).at(0.14, 0.06),
  )

/**
 * The fringe replaces the ruffled upper edge between -30 4 and 30 4, and the outline names those
 * same two points just before and just after it. Move one and the other must follow, or the edge
 * gets a step. The side veins start 5 away from the centre line instead of on the midrib, so each
 * vein is a hole of its own and leaf remains between them.
 */
const lettuceLeaf = (): Piece =>
  k`-7 50 c, -14 20, -30 4 c, ${fringe(
    k`-30 4, -32 -24, -14 -46, 0 -50, 14 -46, 32 -24,
    30 4`,
    8,
    6,
    { style: 'soft' },
  )}, 30 4 c, 14 20, 7 50 c`.holed(
    slot(k`0 40, 0 -30`, 4),
    slot(k`5 8, 18 -8`, 3),
    slot(k`5 -10, 14 -24`, 3),
    slot(k`-5 8, -18 -8`, 3),
    slot(k`-5 -10, -14 -24`, 3),
  )

/** It widens to a round end, with lobes along its stalk. */
const radishLeaf = (): Piece =>
  half`0 -64, 11 -61, 16 -50, 13 -38, 7 -33 c, 11 -28, 9 -21, 3.4 -17 c, 2.8 0 c, 0 0`.holed(
    slot(k`0 -52, 0 -28`, 3.4),
  )

/**
 * Two scales live side by side here: `design` entries use coordinates in the tens, while `figure`
 * entries such as `gdnTomato` stay near 1, so parts can't be moved from one kind to the other
 * without scaling. The string of extra words may be left out, as `gdnBeetroot` does. A drawing may
 * return nested lists, as `gdnLeek` and `gdnTomatoVine` do. Parts that should join must overlap:
 * the onion's roots start at y 44, above the bulb's lowest point at 47, and the root for x = 8
 * runs from 4.8 44 to 12 60.
 */
export const VEG = [
  design('gdnCarrot', 'Carrot', 'carrot, vegetable', () => [
    k`0 -8, 14 -7, 21 2, 19 18, 8 48, 0 68 c, -8 48, -19 18, -21 2, -14 -7`.holed(
      slot(k`-14 8, -3 9`, 3.4),
      slot(k`5 22, 13 20`, 3.4),
      slot(k`-8 34, 0 35`, 3.4),
    ),
    carrotTop([0, 44], [-34, 38], [34, 38]).at(0, -11),
  ]),
  design('gdnCarrotBunch', 'Bunch of carrots', 'carrots, bunch, vegetables', () =>
    [
      ...layered([carrotRoot(74).at(0, 2), both(carrotRoot(70).at(19, 0, -26))], { gap: 3.4 }),
      carrotTop([0, 46], [-30, 44], [30, 44], [-58, 36], [58, 36]).at(0, -6),
    ].map((piece) => piece.turned(38)),
  ),
  design('gdnBeetroot', 'Beetroot', () => [
    half`0 -12, 14 -14, 32 0, 35 20, 22 38, 6 48, 2 66 c, 0 66`.holed(
      slot(k`-24 10, -14 2, 0 -1, 14 2, 24 10`, 3.4),
      slot(k`-25 21, -14 13, 0 10, 14 13, 25 21`, 3.4),
    ),
    fused(stroke(6, k`0 -10, 0 -36`), half`0 -74, 12 -66, 16 -48, 8 -34, 0 -28`).holed(
      slot(k`0 -62, 0 -36`, 3),
    ),
    both(
      fused(stroke(5.4, k`8 -13, 18 -30`), half`0 -40, 10 -34, 13 -18, 7 -4, 0 0`.at(16, -24, 34)).holed(
        slot(k`21 -33, 33 -51`, 3),
      ),
    ),
  ]),
  design('gdnRadish', 'Radish', 'radish, radishes, salad', () => [
    half`0 -16, 17 -18, 31 -8, 35 8, 29 22 c, 12 29, 0 30`.holed(slot(k`-22 6, -20 -2, -13 -8`, 4)),
    k`-26 26 c, -12 33, 0 34, 12 33, 26 26 c, 14 38, 5 46, 2 62, 8 76 c, 4 78 c, -3 64, -5 46, -14 38`,
    grownTogether(radishLeaf().at(0, -19), both(radishLeaf().at(0, -20, 48, 0.92))),
  ]),
  design('gdnOnion', 'Onion', 'onion, bulb', () => [
    half`0 -62 c, 6 -60 c, 6 -44, 16 -30, 44 -8, 46 20, 24 42, 6 47 c, 0 47`.holed(
      slot(k`0 -26, 0 34`, 3.4),
      slot(k`9 -20, 21 6, 11 34`, 3.4),
      slot(k`-9 -20, -21 6, -11 34`, 3.4),
      slot(k`24 -10, 35 12, 24 30`, 3.4),
      slot(k`-24 -10, -35 12, -24 30`, 3.4),
    ),
    each([-8, 0, 8], (x) => stroke(4, k`${0.6 * x} 44, ${1.5 * x} 60`)),
  ]),
  design('gdnLeek', 'Leek', 'leek, vegetable', () => [
    layered(
      [
        half`0 -70 c, 10 -58, 12 -36, 9 -6 c, 0 -2 c`.holed(slot(k`0 -54, 0 -16`, 3)),
        both(k`3 -8 c, 13 -10 c, 18 -30, 34 -48, 50 -52 c, 44 -62, 30 -64, 18 -54, 6 -34`),
      ],
      { gap: 3, opening: 1.8 },
    ),
    fused(
      half`0 2 c, 12 -3 c, 12 20, 12 40, 16 50, 10 58, 0 60`,
      [-1, 0, 1].map((side) => stroke(3.8, k`${7 * side} 54, ${14 * side} 70`)),
    ).holed(slot(k`-5 10, -5 44`, 3), slot(k`5 10, 5 44`, 3)),
  ]),
  design('gdnLettuce', 'Lettuce', 'lettuce, salad', () =>
    layered([lettuceLeaf(), both(lettuceLeaf().at(22, 8, 42, 0.92))], { gap: 3.4 }),
  ),
  design('gdnCabbage', 'Cabbage', 'cabbage, head of cabbage', () =>
    layered(
      [
        k`-34 -10, -28 -34, 0 -44, 28 -34, 34 -10, 30 20, 0 44, -30 20`.holed(
          slot(k`0 34, 1 6, -2 -32`, 4),
          slot(k`6 14, 20 -6`, 3.6),
          slot(k`6 -4, 16 -20`, 3.6),
          slot(k`-6 14, -20 -6`, 3.6),
          slot(k`-6 -4, -16 -20`, 3.6),
        ),
        both(k`0 52 c, 30 52, 56 32, 64 4, 58 -4, 60 -18, 50 -24, 46 -36, 34 -38, 20 -20, 10 20 c`),
      ],
      { gap: 3.6 },
    ),
  ),
  figure('gdnTomato', 'Tomato', { soft: true }, () => [
    without(oval(0.76, 0.64, 20).at(0, 0.2), inset(calyx().at(0, -0.36), -0.07)),
    calyx().at(0, -0.36),
    strip(0.1, k`0 -0.36, 0.06 -0.76`),
  ]),
  design('gdnTomatoVine', 'Tomatoes on the vine', 'tomatoes, vine, truss', () => {
    // This hides the module's `calyx` function inside the entry. It is a finished piece, not a
    // function, and is built with 15 where the other has 0.44, because this entry is drawn in the
    // larger units. All three tomatoes use the one piece, each placing it anew.
    const calyx = star(5, 15, 4.6).scaled(1, 0.62)
    // The star and the body are layered around the origin first, and only then is each resulting
    // piece moved by the same x, y and lean. The gap of 2.6 is thus cut once in upright position
    // and travels with the tomato. The star comes first in the list because it lies over the
    // fruit.
    const tomato = (x: number, y: number, lean: number) =>
      layered([calyx.at(0, -15), half`0 -17, 12 -20, 25 -10, 25 8, 13 20, 0 22`], { gap: 2.6 }).map((piece) =>
        piece.at(x, y, lean),
      )
    // The three short stalks must end where the tomatoes hang. Those of the outer two end 20 above
    // the tomato's own origin (-34 against -14, and -36 against -16), the middle one 22 above (4
    // against 26), while the star's centre lies 15 above it. Moving a tomato therefore means
    // moving its stalk as well.
    return [
      fused(
        stroke(6, k`-60 -50, -20 -54, 20 -50, 62 -56`),
        stroke(5, k`-36 -52, -34 -34`),
        stroke(5, k`34 -52, 34 -36`),
        stroke(5, k`0 -52, 0 4`),
      ),
      tomato(-34, -14, 4),
      tomato(34, -16, -4),
      tomato(0, 26, 0),
    ]
  }),
  design('gdnPepper', 'Pepper', 'pepper, bell pepper, capsicum', () => [
    half`0 -24, 12 -30, 27 -33, 41 -24, 46 -4, 42 22, 33 44, 22 50, 11 46, 0 50`.holed(
      slot(k`-13 -18, -19 6, -13 34`, 4),
      slot(k`13 -18, 19 6, 13 34`, 4),
    ),
    k`-24 -38, -10 -44, -5 -56, 4 -68 c, 14 -62 c, 8 -52, 10 -44, 24 -38, 11 -34, 0 -28.6, -11 -34`,
  ]),
  figure('gdnPeaPod', 'Pea pod', { soft: true }, () =>
    [
      k`0 -0.9, 0.3 -0.5, 0.34 0.3, 0 0.9, -0.34 0.3, -0.3 -0.5`.holed(
        disc(0.14, 9).at(0, -0.42),
        disc(0.17, 9).at(0, -0.04),
        disc(0.16, 9).at(0, 0.36),
      ),
      strip(0.09, k`0 -0.8, 0.1 -1.1`),
    ].map((piece) => piece.turned(32)),
  ),
  design('gdnCourgette', 'Courgette', 'courgette, zucchini, marrow', () => [
    k`-58 34, -48 24, -20 16, 6 -4, 20 -26 c, 44 -12 c, 30 18, 4 40, -30 52, -52 50`.holed(
      slot(k`-40 38, -14 30, 8 14`, 3.4),
      slot(k`-20 42, 4 32, 24 10`, 3.4),
    ),
    k`22 -31 c, 26 -40, 36 -44 c, 42 -58 c, 54 -52 c, 48 -38 c, 52 -28, 46 -16 c, 32 -26`,
  ]),
  figure('gdnPotatoes', 'Potatoes', { soft: true }, () => [
    potato().at(-0.46, 0.3, 12),
    potato().at(0.48, 0.32, -10),
    potato().at(0, -0.34, 6),
  ]),
]
