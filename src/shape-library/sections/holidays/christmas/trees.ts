// Christmas trees.
import {
  both,
  box,
  design,
  disc,
  figure,
  fused,
  half,
  k,
  placed,
  rect,
  S,
  slot,
  star,
  strip,
  stroke,
  taper,
  trapezoid,
  triangle,
  without,
  zigzag,
} from '../../../drawing'
import { pineCone } from '../../../kits/harvest'
import { fir } from '../../../kits/holidays'
import { leaf } from '../../../kits/plants'
import { zigzagTree } from './finery'

/** Where snow lies on a tier. */
const zigzagSnow = (across: number, y: number) => strip(0.08, zigzag(across, 0.06, 6).at(0, y))

/**
 * Figures here use fractions around 1 and designs use tens; in both, y grows downwards. The
 * garland strips overrun the triangle's sides so that the cuts split it into separate bands. On
 * the pine branch, a lower needle is drawn only where x is more than 16 from -5. That drops the
 * ones at -8 and 6, where the cone's stalk comes down, and keeps the one at -22, which is 17 away.
 * The cone is left out of the fuse so that it remains its own piece, and its `at(-7, 0)` has to
 * follow the stalk.
 */
export const TREES = [
  figure('xmasTreeTri', 'Tree (three tiers)', () => [
    fir(0.82, 0.8).at(0, -0.06),
    rect(0.11, 0.16).at(0, 0.82),
  ]),
  figure('xmasTreeFour', 'Tree (four tiers)', () => [
    fir(0.8, 0.82, 4).at(0, -0.06),
    rect(0.1, 0.14).at(0, 0.84),
  ]),
  figure('xmasTreeStar', 'Tree with star', () => [
    fir(0.78, 0.68).at(0, 0.1),
    rect(0.1).at(0, 0.86),
    star(5, 0.24).at(0, -0.84),
  ]),
  figure('xmasTreePot', 'Tree in a pot', () => [
    fir(0.76, 0.66).at(0, -0.14),
    trapezoid(0.3, 0.22, 0.24).at(0, 0.72),
    rect(0.36, 0.09).chamfered(0.04).at(0, 0.44),
  ]),
  design('xmasTreeZig', 'Tree (zigzag)', 'christmas tree, zigzag, ribbon, star', zigzagTree),
  design('xmasTreeFrame', 'Tree outline', 'christmas tree, tree outline, fir', () => [
    half`0 -60 c, 26 -26 c, 16 -26 c, 38 6 c, 24 6 c, 50 42 c, 0 42 c`.holed(
      half`0 -46 c, 10 -33 c, 3 -33 c, 3 -19 c, 23 13 c, 10 13 c, 33 35 c, 0 35 c`.whole(),
    ),
    box(-7, 40, 7, 60),
  ]),
  figure('xmasTreeBauble', 'Decorated tree', () => [
    fir(0.86, 0.84)
      .at(0, -0.02)
      .holed(placed(disc(0.075, 8), k`0 -0.42, -0.18 0, 0.18 -0.06, -0.4 0.56, 0 0.4, 0.4 0.56`)),
    rect(0.11, 0.1).at(0, 0.88),
  ]),
  figure('xmasTreeGarland', 'Garland tree', () => [
    without(
      triangle(0.84, 0.84).at(0, -0.02),
      strip(0.09, k`-0.5 -0.36, 0 -0.24, 0.5 -0.46`),
      strip(0.09, k`-0.8 0.04, 0 0.2, 0.8 -0.1`),
      strip(0.09, k`-0.9 0.44, 0 0.62, 0.9 0.3`),
    ),
    rect(0.11, 0.09).at(0, 0.88),
  ]),
  figure('xmasTreePair', 'Two trees', () => [
    fir(0.44, 0.66).at(-0.5, 0.06),
    rect(0.075, 0.12).at(-0.5, 0.8),
    fir(0.42, 0.78).at(0.5, -0.06),
    rect(0.075, 0.12).at(0.5, 0.8),
  ]),
  figure('xmasTreeSnow', 'Snowy tree', () => [
    without(
      fir(0.78, 0.78).at(0, -0.14),
      zigzagSnow(0.34, -0.36),
      zigzagSnow(0.56, 0.06),
      zigzagSnow(0.8, 0.46),
    ),
    rect(0.1, 0.12).at(0, 0.7),
    rect(S, 0.08).chamfered(0.07, 0, 1).at(0, 0.88),
  ]),
  design('xmasPineBranch', 'Pine branch', 'pine branch, fir, needles, cone', () => [
    fused(
      stroke(taper(7, 5), k`-64 -26, -10 -28, 58 -14`),
      [-50, -36, -22, -8, 6, 20, 34].flatMap((x, i) => [
        stroke(5, k`${x - 4} ${-27 + 0.8 * i}, ${x + 13} ${-54 + i}`),
        ...(Math.abs(x + 5) > 16 ? [stroke(5, k`${x - 4} ${-27 + 0.8 * i}, ${x + 15} ${-2 + i}`)] : []),
      ]),
      stroke(5, k`50 -16, 70 -28`),
      stroke(5, k`50 -16, 70 -2`),
      stroke(6, k`-8 -28, -7 8`),
    ),
    half`0 2, 14 8, 19 24, 14 46, 0 64`
      .holed([16, 28, 40].map((y) => slot(k`-11 ${y}, 0 ${y + 6}, 11 ${y}`, 3.6)))
      .at(-7, 0),
  ]),
  figure('xmasPineCone', 'Pine cone', () => [
    pineCone(),
    both(leaf(0.6, 0.16).at(0, -0.84, 70), leaf(0.5, 0.16).at(0, -0.84, 40)),
  ]),
]
