// Hands, angels and doves; books and other things of worship.
import {
  arc,
  band,
  both,
  crease,
  design,
  disc,
  each,
  figure,
  fused,
  half,
  k,
  layered,
  oval,
  type Piece,
  rect,
  slot,
  strip,
  stroke,
  taper,
  together,
  trapezoid,
} from '../../../drawing'
import { lamb } from '../../../kits/animals/lambs'
import { blaze } from '../../../kits/fire'
import { openHand } from '../../../kits/hands'
import { plume, wing } from '../../../kits/plumes'
import { longCross } from '../../../kits/signs'

/** It flies to the right. */
const dove = (): Piece[] => [
  k`0.97 -0.2, 0.8 -0.12, 0.72 0.1, 0.46 0.32, 0.1 0.42, -0.3 0.36, -0.62 0.58, -0.95 0.6, -0.8 0.42,
    -0.95 0.3, -0.76 0.22, -0.86 0.06,
    -0.5 0.06, -0.16 0, 0.2 -0.14, 0.44 -0.2, 0.54 -0.36, 0.7 -0.42, 0.82 -0.34`.holed(
    disc(0.04, 8).at(0.68, -0.24),
  ),
  k`0.2 -0.06, -0.12 0.06, -0.42 -0.2, -0.36 -0.3, -0.6 -0.5, -0.5 -0.58, -0.66 -0.84, -0.5 -0.86, -0.52 -1,
    -0.2 -0.86, 0.06 -0.56`,
]

/** The right one of two hands that are laid together, from the front. */
export const prayingHand = (): Piece =>
  k`1.6 -66 c, 5 -71, 10 -70, 12.6 -64, 15 -44, 19 -24, 26 -8, 33 8, 40 24 c, 24 40 c, 14 28, 6 20, 1.6 18 c`

/**
 * Two scales occur here: some drawings span about -1 to 1, others about 60 either way, and y grows
 * downwards in both. The pieces of one drawing must agree, so the last number given to at brings
 * them into line. In the open hands the blaze is enlarged 60 times, fused at that size, then set
 * by 0.3 / 60, which leaves 0.3 of its first size. The scroll's lines are listed as -0.34, -0.06
 * and 0.22, and the added 0.06 centres them at -0.28, 0 and 0.28.
 */
export const FIGURES = [
  design('spirPrayingHands', 'Praying hands', 'praying hands, prayer, faith', () =>
    both(
      prayingHand().holed(slot(k`8.6 -56, 10 -38, 13 -22`, 2.8), slot(k`7 -18, 14 -4, 14 8, 8 13`, 2.8)),
      k`43.4 27.6 c, 56 47 c, 39 62 c, 27 43.4 c`,
    ),
  ),
  figure('spirOpenHands', 'Open hands', () => [
    both(openHand().mirrored().at(0.46, 0.95, 14, 0.015)),
    fused(blaze().scaled(60)).at(0, -0.6, 0, 0.3 / 60),
  ]),
  figure('spirAngel', 'Angel', () => [
    band(0.07, oval(0.3, 0.13, 14).at(0, -0.84)),
    disc(0.21, 13).at(0, -0.48),
    half`0 -0.22, 0.16 -0.2, 0.3 0.14, 0.56 0.95, 0 0.95`,
    both(...together(wing(3, 0.86), 0.2, -0.06)),
  ]),
  figure('spirAngelWings', 'Wings & halo', { soft: true }, () => [
    both(...together(wing(5, 1), 0.06, 0.1)),
    band(0.09, oval(0.36, 0.15, 16).at(0, -0.5)),
  ]),
  design('spirWings', 'Feathered wings', 'wings, feathers, angel wings', () =>
    both(
      k`5 -20 c, 16 -40, 38 -52, 64 -50 c, 66 -34, 58 -24 c, 60 -10, 48 -2 c, 48 12, 36 18 c, 34 30, 22 34 c,
        18 46, 8 50 c, 10 30, 4 10`.holed(
        slot(k`22 -24, 38 -32, 54 -34`, 3.4),
        slot(k`20 -10, 34 -16, 50 -18`, 3.4),
        slot(k`18 5, 28 2, 40 0`, 3.4),
        slot(k`16 20, 22 18, 28 16`, 3.4),
      ),
    ),
  ),
  design('spirCherub', 'Cherub', () => {
    // The right wing alone; both adds its mirror image below. The creases are cut before the wing
    // is placed, so their x from 20 to 48 counts along the wing itself, and they move and lean
    // with it. Cut after at, they would stay level while the wing tilts by 10 degrees.
    const wing = plume(66, 36, { waist: 0.6, foot: 0.36 })
      .holed(crease(k`20 -7, 34 -9, 48 -8`, 4.8), crease(k`20 5, 34 7, 48 6`, 4.8))
      .at(30, 2, -10)
    // Here the order is the reverse of the wing's: the disc is moved up by 6 first, so its creases
    // are given in the coordinates of the whole cherub. The eye is written once and mirrored. The
    // mouth dips from y 16 to 22 in the middle, which is a smile because y grows downwards. The
    // lock on the forehead stays outside both, so it appears on one side.
    const face = disc(44, 34)
      .at(0, -6)
      .holed(
        both(crease(k`11 -2, 18 -7, 25 -2`, 5)),
        crease(k`-10 16, 0 22, 10 16`, 5),
        crease(k`-26 -20, -6 -24, 8 -36`, 5),
      )
    // Face, wings and the piece below them are spaced against one another by layered with a gap of
    // 4. The halo is added outside that call and so takes no part in the spacing. Its oval reaches
    // down to -66 + 16 = -50, just where the face begins (-6 - 44 = -50); move one and the other
    // has to follow.
    return [
      ...layered([face, both(wing), trapezoid(26, 16, 20).at(0, 60)], { gap: 4 }),
      band(7.5, oval(34, 16, 44).at(0, -66)).curved(),
    ]
  }),
  figure('spirDove', 'Dove', { soft: true }, dove),
  figure('spirDoveOlive', 'Dove & olive branch', { soft: true }, () => [
    dove(),
    strip(0.075, k`0.92 -0.16, 1.02 0.14, 0.98 0.44`),
    [
      [0.99, 0.04, 20],
      [1.02, 0.18, 160],
      [1.01, 0.3, 30],
      [0.98, 0.4, 100],
    ].map(([x, y, turn]) => plume(0.3, 0.16).at(x, y, turn)),
  ]),
  figure('spirFishIchthys', 'Ichthys', () => {
    // The upper line of the fish, an arc of radius 0.93 about (-0.2, 0.55). It meets the middle
    // line y = 0 near x = -0.95 and x = 0.55, so the flipped copy crosses it at the nose and again
    // before the tail. The arc runs on to 347 degrees, about (0.71, 0.34), and that overshoot
    // makes the open tail fin. Changing the centre's y moves both crossings.
    const back = strip(0.13, arc(0.93, 212, 347, 18, -0.2, 0.55))
    return [back, back.flipped()]
  }),
  figure('spirScroll', 'Scroll', () => [
    rect(0.56, 0.64).holed(each([-0.34, -0.06, 0.22], (y) => rect(0.36, 0.045).at(0, y + 0.06))),
    [-0.78, 0.78].map((y) =>
      rect(0.8, 0.18)
        .chamfered(0.14)
        .at(0, y)
        .holed(both(disc(0.08, 10).at(0.6, y))),
    ),
  ]),
  figure('spirHolyBook', 'Holy book', () => [
    rect(0.56, 0.86)
      .chamfered(0.08, 1, 2)
      .at(0.14, 0)
      .holed(longCross(0.15, 0.24, 0.3, 0.46).at(0.14, -0.1)),
    rect(0.12, 0.86).at(-0.62, 0),
  ]),
  design('spirCrook', 'Shepherd crook', 'crook, shepherd, staff, sheep, lamb', () => [
    stroke(taper(9, 7), k`44 64, 43 0, 44 -34, 32 -58, 10 -62, -4 -46, 0 -30, 12 -27, 18 -34`),
    ...lamb().map((piece) => piece.at(-30, 64, 0, 0.96)),
  ]),
]
