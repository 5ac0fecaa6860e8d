// Letters and presents.
import {
  band,
  beneath,
  both,
  box,
  design,
  disc,
  figure,
  grid,
  heart,
  k,
  layered,
  oval,
  rect,
  S,
  strip,
  trapezoid,
  without,
} from '../../../drawing'
import { mug } from '../../../kits/cups'
import { bow, fullHeart } from '../../../kits/holidays'
import * as tokens from './tokens'

/**
 * Drawings from tokens are passed as functions, not called here. On the candy heart the larger
 * oval is cut out and a smaller one is put back at the same centre, which leaves an open ring 0.12
 * wide for the O; both ovals must move together. In the chocolate bar the squares are 24 by 18.8
 * on steps of 27 and 22, leaving gaps of 3 and 3.2.
 */
export const GIFTS = [
  figure('valLoveLetter', 'Love letter', () => {
    // Scaled before it is placed, so the shift of 0.06 is not shrunk with it. The seal is both
    // drawn and used to cut the folds.
    const seal = heart(48).scaled(0.27).at(0, 0.06)
    // The flap, the two sides and the bottom are separate shapes whose edges don't meet, and the
    // space between them draws the creases. The flap's point at 0, 0.12 falls under the seal, so
    // each fold is passed through beneath to make room for it.
    return [
      seal,
      [
        k`-0.84 -0.64, 0.84 -0.64, 0 0.12`,
        ...both(k`0.95 -0.56, 0.95 0.56, 0.4 0.0`),
        k`-0.84 0.64, -0.3 0.1, 0 0.34, 0.3 0.1, 0.84 0.64`,
      ].flatMap((fold) => beneath(fold, seal)),
    ]
  }),
  design('valEnvelopeOpen', 'Open envelope', 'envelope, letter, heart, love letter', tokens.openEnvelope),
  figure('valLoveNote', 'Love note', () => [
    band(0.09, rect(0.72, S).chamfered(0.3, 2)),
    fullHeart(0.22, 0.24).at(0, -0.5),
    rect(0.4, 0.035).at(0, -0.1),
    rect(0.4, 0.035).at(0, 0.1),
    rect(0.28, 0.035).at(0, 0.3),
  ]),
  figure('valLoveStamp', 'Love stamp', () => [
    rect(0.84, S).notched([0, 1, 2, 3], { count: 7, width: 0.5, depth: 0.06 }).holed(rect(0.62, 0.72)),
    fullHeart(0.44),
  ]),
  figure('valChocBox', 'Heart box', () => {
    // Its centre at 0, -0.1 is where the two slits below cross. Move the bow and the horizontal
    // slit together.
    const ribbon = bow(0, -0.1, 0.4)
    // The upright and level bars split the heart into parts that read as box and ribbon bands. The
    // split comes first, then each part is cut around the bow, and flatMap keeps the result a flat
    // list.
    return [
      ribbon,
      without(fullHeart(S), rect(0.05, 1), rect(1, 0.05).at(0, -0.1)).flatMap((part) =>
        beneath(part, ...ribbon),
      ),
    ]
  }),
  design('valChocBar', 'Chocolate bar', () =>
    layered(
      [
        k`-46 4 c, -32 -8 c, -20 3 c, -6 -9 c, 8 2 c, 22 -10 c, 34 1 c, 46 -8 c, 46 62 c, -46 62 c`.holed(
          heart().scaled(17).at(0, 30),
        ),
        grid([3, 3], [27, 22], box(-12, -9.4, 12, 9.4, 3)).map((piece) => piece.at(0, -32)),
      ],
      { gap: 3.4 },
    ),
  ),
  design('valCupcake', 'Cupcake', 'cupcake, cake, icing, heart', tokens.cupcake),
  figure('valCandyHeart', 'Candy heart', () => [
    without(
      fullHeart(S),
      strip(0.12, k`-0.5 -0.38, -0.12 0.1`),
      strip(0.12, k`-0.5 0.1, -0.12 -0.38`),
      oval(0.24, 0.28, 14).at(0.3, -0.14),
    ),
    oval(0.12, 0.16, 10).at(0.3, -0.14),
  ]),
  figure('valLollyHeart', 'Heart lolly', () => [
    band(0.12, fullHeart(0.62, 0.6).at(0, -0.34)),
    fullHeart(0.28).at(0, -0.34),
    rect(0.06, 0.34).at(0, 0.6),
  ]),
  figure('valGiftHeart', 'Heart gift box', () => [
    band(0.085, rect(0.82, 0.52).chamfered(0.1).at(0, 0.28)),
    rect(0.075, 0.52).at(0, 0.28),
    rect(0.82, 0.065).at(0, 0.16),
    fullHeart(0.32).at(0, -0.52),
    strip(0.085, k`-0.08 -0.32, -0.44 -0.52`),
    strip(0.085, k`0.08 -0.32, 0.44 -0.52`),
  ]),
  figure('valRing', 'Ring', () => [
    band(0.14, disc(0.6, 22).at(0, 0.32)),
    k`-0.22 -0.82, 0.22 -0.82, 0.36 -0.62, 0 -0.2, -0.36 -0.62`,
  ]),
  figure('valRingBox', 'Ring box', () => [
    rect(0.72, 0.28).chamfered(0.1, 2, 3).at(0, 0.62),
    k`-0.66 0.24, -0.56 0.1, 0.56 0.1, 0.66 0.24`,
    band(0.1, disc(0.34, 16).at(0, -0.2)),
    k`-0.16 -0.86, 0.16 -0.86, 0.26 -0.72, 0 -0.44, -0.26 -0.72`,
  ]),
  figure('valDiamond', 'Diamond', () => [
    trapezoid(0.42, 0.72, 0.2).at(0, -0.52),
    k`-0.7 -0.26, -0.28 -0.26, -0.1 0.9`,
    k`-0.22 -0.26, 0.22 -0.26, 0.06 0.9, -0.06 0.9`,
    k`0.28 -0.26, 0.7 -0.26, 0.1 0.9`,
  ]),
  design('valBalloonHeart', 'Heart balloon', 'balloon, heart balloon, love', tokens.heartBalloon),
  design('valBalloonPair', 'Balloon pair', 'balloons, heart balloons, love', tokens.balloonPair),
  design('valMug', 'Cocoa & hearts', 'mug, cocoa, hearts, love', () => [
    ...mug(heart().at(-2, 2, 0, 17)),
    heart().at(-16, -50, -12, 11),
    heart().at(14, -62, 12, 14),
  ]),
]
