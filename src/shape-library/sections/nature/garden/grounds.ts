// What stands in a garden.
import {
  arc,
  band,
  both,
  each,
  figure,
  k,
  placed,
  rect,
  S,
  strip,
  together,
  trapezoid,
  triangle,
  within,
  without,
} from '../../../drawing'
import { flower, leaf } from '../../../kits/plants'
import { perchedBird } from '../../../kits/small-animals'

export const BUILD = [
  figure('gdnGreenhouse', 'Greenhouse', () => [
    band(0.12, k`-0.86 0.66, -0.86 -0.2, 0 -0.72, 0.86 -0.2, 0.86 0.66`),
    placed(rect(0.05, 0.36), k`-0.44 0.3, 0 0.3, 0.44 0.3`),
    rect(0.8, 0.05).at(0, 0.06),
    strip(0.07, k`-0.62 -0.36, 0 -0.72, 0.62 -0.36`),
    rect(0.95, 0.1).chamfered(0.04).at(0, 0.82),
  ]),
  figure('gdnShed', 'Garden shed', () => [
    rect(0.66, 0.44).at(0, 0.32).holed(rect(0.15).at(-0.32, 0.22), rect(0.16, 0.3).at(0.3, 0.36)),
    k`-0.9 -0.06, 0 -0.62, 0.9 -0.06, 0.78 0.06, 0 -0.42, -0.78 0.06`,
    triangle(0.5, 0.17).at(0, -0.16),
    rect(0.86, 0.07).at(0, 0.8),
  ]),
  figure('gdnPicketFence', 'Picket fence', () => [
    each(
      [-0.72, -0.36, 0, 0.36, 0.72],
      (x) => k`${x - 0.09} 0.72, ${x + 0.09} 0.72, ${x + 0.09} -0.44, ${x} -0.7, ${x - 0.09} -0.44`,
    ),
    rect(0.9, 0.08).at(0, -0.16),
    rect(0.9, 0.08).at(0, 0.34),
  ]),
  figure('gdnTrellis', 'Trellis', () => [
    band(0.11, rect(0.86, S)),
    each([-1.05, -0.35, 0.35, 1.05], (x) =>
      within(
        rect(0.79, 0.88),
        strip(0.075, k`${x - 1.2} -1.2, ${x + 1.2} 1.2`),
        strip(0.075, k`${x + 1.2} -1.2, ${x - 1.2} 1.2`),
      ),
    ),
  ]),
  figure('gdnArch', 'Garden arch', () => [
    k`-0.7 0.9, -0.86 0.9, ${arc(0.86, 180, 360, 16, 0, -0.06)}, 0.86 0.9, 0.7 0.9,
      ${arc(0.7, 360, 180, 14, 0, -0.06)}`,
    flower(0, -0.84, 0.24, 5),
    both(flower(0.74, -0.4, 0.2, 5)),
    both(leaf(0.36, 0.22).at(0.76, 0.16, 50), leaf(0.36, 0.22).at(0.76, 0.56, -50)),
    rect(S, 0.07).at(0, 0.9),
  ]),
  figure('gdnGate', 'Garden gate', () => [
    band(0.12, k`-0.66 0.72, -0.66 -0.2, 0 -0.62, 0.66 -0.2, 0.66 0.72`),
    placed(rect(0.05, 0.34), k`-0.34 0.3, 0 0.3, 0.34 0.3`),
    rect(0.6, 0.05).at(0, 0.02),
    both(rect(0.09, 0.78).chamfered(0.03).at(0.86, 0.16)),
    rect(0.95, 0.07).chamfered(0.03).at(0, 0.88),
  ]),
  figure('gdnBirdbath', 'Birdbath', () => [
    k`-0.8 -0.4, 0.8 -0.4, 0.62 -0.16, 0.3 -0.04, -0.3 -0.04, -0.62 -0.16`,
    trapezoid(0.11, 0.2, 0.38).at(0, 0.3),
    rect(0.44, 0.12).chamfered(0.06).at(0, 0.76),
    together(perchedBird(), 0.34, -0.4),
  ]),
  figure('gdnBirdTable', 'Bird table', () => [
    k`-0.86 -0.16, 0 -0.72, 0.86 -0.16, 0.7 -0.02, 0 -0.48, -0.7 -0.02`,
    rect(0.66, 0.08).chamfered(0.03).at(0, 0.06),
    both(rect(0.05, 0.12).at(0.56, -0.04)),
    trapezoid(0.08, 0.15, 0.36).at(0, 0.5),
    rect(0.42, 0.08).chamfered(0.03).at(0, 0.9),
  ]),
  figure('gdnCompostBin', 'Compost bin', () => [
    placed(rect(0.66, 0.1), k`0 -0.06, 0 0.22, 0 0.5, 0 0.78`),
    both(rect(0.07, 0.56).at(0.62, 0.36)),
    k`-0.56 -0.24, -0.3 -0.46, 0 -0.52, 0.3 -0.46, 0.56 -0.24`,
    leaf(0.42, 0.22).at(0, -0.46, 10),
    leaf(0.36, 0.2).at(-0.16, -0.44, -46),
    leaf(0.36, 0.2).at(0.2, -0.44, 56),
  ]),
  figure('gdnColdFrame', 'Cold frame', () => [
    band(0.12, k`-0.86 0.5, -0.86 -0.16, 0.86 -0.5, 0.86 0.5`),
    rect(0.05, 0.44).chamfered(0.02).at(-0.3, 0.06, -11),
    rect(0.05, 0.44).chamfered(0.02).at(0.3, 0.06, -11),
    rect(0.95, 0.11).chamfered(0.04).at(0, 0.74),
  ]),
  figure('gdnWaterButt', 'Water butt', () => [
    without(
      k`-0.44 -0.44, 0.44 -0.44, 0.56 0.1, 0.46 0.72, -0.46 0.72, -0.56 0.1`,
      ...placed(rect(0.7, 0.04), k`0 -0.16, 0 0.42`),
    ),
    rect(0.52, 0.08).at(0, -0.58),
    strip(0.1, k`0.44 0.56, 0.74 0.56, 0.74 0.78`),
    strip(0.1, k`-0.1 -0.6, -0.1 -0.95`),
    rect(0.6, 0.07).at(0, 0.86),
  ]),
  figure('gdnBench', 'Garden bench', () => [
    placed(rect(0.86, 0.09), k`0 -0.6, 0 -0.32, 0 -0.04`),
    rect(S, 0.1).at(0, 0.26),
    both(rect(0.07, 0.74).at(0.7, 0.04), rect(0.07, 0.3).at(0.48, 0.56)),
  ]),
]
