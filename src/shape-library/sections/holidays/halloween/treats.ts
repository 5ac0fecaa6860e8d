// Sweets and costumes.
import {
  arc,
  band,
  both,
  design,
  disc,
  each,
  figure,
  fused,
  gear,
  half,
  k,
  layered,
  oval,
  rect,
  S,
  strip,
  stroke,
  taper,
  together,
  without,
} from '../../../drawing'
import { flame } from '../../../kits/fire'
import { paperTwist } from '../../../kits/holidays'
import { jackOLantern } from '../../../kits/pumpkins'

/**
 * Makes new pieces at each call, for hwSweetTrio to turn and shrink to 0.56. The twist is set at
 * 0.36, just within the oval's 0.4, and both adds its mirror image on the left.
 */
const wrappedSweet = () => [oval(0.4, 0.38, 14), ...both(paperTwist().at(0.36, 0))]

/**
 * Sizes given to figure stay near 1, while those given to design run to about 100, so numbers
 * can't be moved from one kind of entry to the other unscaled. In both, y grows downwards.
 */
export const TREATS = [
  design('hwCandyCorn', 'Candy corn', 'candy corn, sweets', () => {
    // Each half lists the right side only, from the middle line and back to it. Along that line
    // the bands stop at -27 and 13 and start again at -22 and 18, which leaves gaps of 5.
    const kernel = [
      half`0 -58, 8 -54, 17 -31 c, 0 -27`,
      half`0 -22, 19 -26 c, 32 8 c, 0 13`,
      half`0 18, 34 13 c, 42 36, 36 50, 0 56`,
    ]
    // The second kernel leans the other way and is drawn at 0.84, so its gaps of 5 shrink to 4.2.
    return layered([together(kernel, -20, 2, -14), together(kernel, 34, 8, 22, 0.84)], { gap: 3.4 })
  }),
  figure('hwCandyBag', 'Treat bag', () => [
    k`-0.62 -0.24, 0.62 -0.24, 0.72 0.86, -0.72 0.86`.holed(
      jackOLantern('oh').holes.map((hole) => hole.at(0, 0.26, 0, 0.66)),
    ),
    k`-0.66 -0.34, ${[-0.44, -0.22, 0, 0.22, 0.44].flatMap((x) => [
      { x: x - 0.11, y: -0.66 },
      { x, y: -0.54 },
    ])}, 0.55 -0.66, 0.66 -0.34`,
  ]),
  figure('hwTreatBucket', 'Trick-or-treat pail', () => [
    k`-0.8 -0.06, 0.8 -0.06, 0.62 0.86, -0.62 0.86`.holed(
      jackOLantern('grin').holes.map((hole) => hole.at(0, 0.26, 0, 0.76)),
    ),
    rect(0.88, 0.09).chamfered(0.04).at(0, -0.22),
    strip(0.09, arc(0.72, 180, 360, 14, 0, -0.22, 0.7)),
  ]),
  figure('hwLollipop', 'Lollipop', { soft: true }, () => [
    band(0.13, disc(0.58, 18).at(0, -0.34)),
    disc(0.3, 12).at(0, -0.34),
    rect(0.06, 0.38).at(0, 0.58),
  ]),
  figure('hwWrappedSweet', 'Wrapped sweet', () => [
    without(oval(0.42, 0.42, 16), strip(0.07, k`-0.4 -0.3, 0.1 0.6`), strip(0.07, k`-0.1 -0.6, 0.4 0.3`)),
    both(paperTwist().at(0.38, 0)),
  ]),
  figure('hwSweetTrio', 'Three sweets', { soft: true }, () => [
    together(wrappedSweet(), -0.4, -0.5, 16, 0.56),
    together(wrappedSweet(), 0.4, -0.02, -14, 0.56),
    together(wrappedSweet(), -0.36, 0.5, 8, 0.56),
  ]),
  design('hwPartyHat', 'Party hat', 'party hat, pumpkin face, halloween', () => [
    half`0 -40 c, 5 -40 c, 42 50 c, 20 57, 0 59`.holed(
      k`-20 24 c, -11 8 c, -3 24 c`,
      k`20 24 c, 11 8 c, 3 24 c`,
      k`-24 33 c, -8 38 c, 0 33 c, 8 38 c, 24 33 c, 13 48, 0 50, -13 48`,
    ),
    gear(8, 17, 9).at(0, -54),
  ]),
  design('hwMask', 'Mask', 'mask, masquerade, carnival', () =>
    half`0 -16, 22 -24, 46 -24, 68 -34 c, 62 -4, 46 18, 22 20, 8 8, 0 8`.holed(
      both(k`12 -4, 26 -12, 42 -6, 32 6, 18 6`),
    ),
  ),
  design('hwEyeball', 'Eyeball', 'eyeball, eye, bloodshot', () => {
    // Drawn along the x axis and then turned about the origin, the middle of the eye. It runs
    // inwards from 88 to 60, so even its fork stays clear of the iris at 44.
    const vein = (degrees: number) =>
      fused(stroke(taper(6, 4.4), k`88 0, 74 4, 60 -2`), stroke(4.4, k`74 3, 64 13`)).turned(degrees)
    // Fusing joins the veins to the rim; iris and pupil remain pieces of their own.
    return [
      fused(band(12, disc(95, 44)).curved(), [-52, 12, 76, 142, 204].map(vein)),
      band(10, disc(44, 30)).curved(),
      disc(19, 18),
    ]
  }),
  figure('hwCandleTrio', 'Three candles', () => [
    each([-0.58, 0, 0.58], (x) => {
      // Zero is falsy, so the middle candle alone gets the higher top.
      const top = x ? -0.1 : -0.4
      // rect takes half sizes: a top of -0.4 gives 0.57 about a centre of 0.17, so the candle
      // spans -0.4 to 0.74.
      return [rect(0.18, (0.74 - top) / 2).at(x, (0.74 + top) / 2), flame(0.2).at(x, top - 0.24)]
    }),
    rect(S, 0.08).at(0, 0.88),
  ]),
]
