// What stands in a garden.
import {
  arc,
  band,
  behind,
  both,
  box,
  design,
  disc,
  each,
  figure,
  fused,
  half,
  k,
  placed,
  rect,
  S,
  slot,
  strip,
  stroke,
  teardrop,
  together,
  trapezoid,
  triangle,
  within,
} from '../../../drawing'
import { flower, leaf, leafFrom } from '../../../kits/plants'
import { perchedBird } from '../../../kits/small-animals'

/**
 * Several entries rest on numbers that must agree. The trellis strips run 2.4 across and are
 * clipped to 0.79, inside the frame's 0.86, so no end sticks out. The arch goes along its outer
 * arc from 180 to 360 degrees and back along the inner one from 360 to 180; the opposite
 * directions close it into a band 0.16 thick. The gate's pickets drop with the square of their
 * index: tops at y -40 in the middle, -35 beside it and -20 outside. Its rails reach x 46, 4 into
 * the posts that start at 42, so they join.
 */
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
  design('gdnGate', 'Garden gate', 'garden gate, gate, picket gate', () => [
    both(box(42, -34, 54, 58), disc(9, 14).at(48, -40)),
    each([-2, -1, 0, 1, 2], (i) =>
      half`0 ${-40 + 5 * i * i} c, 5.5 ${-32 + 5 * i * i} c, 5.5 52 c, 0 52`.at(14.5 * i, 0),
    ),
    box(-46, -8, 46, 0),
    box(-46, 34, 46, 42),
    stroke(6, k`-32 36, 32 -4`, 'butt'),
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
  design('gdnColdFrame', 'Cold frame', 'cold frame, seedlings, glass', () => [
    box(-58, 18, 58, 54).holed(slot(k`-50 36, 50 36`, 4)),
    k`-44 -58 c, 44 -58 c, 58 -18 c, -58 -18 c`.holed(
      k`-37 -51 c, -5 -51 c, -5 -25 c, -46 -25 c`,
      k`37 -51 c, 5 -51 c, 5 -25 c, 46 -25 c`,
    ),
    both(stroke(5, k`54 -20, 54 20`)),
    each([-30, 0, 30], (x) => [
      stroke(4.5, k`${x} 20, ${x} 6`),
      leafFrom(x, 8, -150, 17, 9),
      leafFrom(x, 8, -30, 17, 9),
    ]),
  ]),
  design('gdnWaterButt', 'Water butt', 'water butt, rain barrel, rainwater', () => {
    // Each hoop sags by 4 in the middle to look round. It runs to x 40 although the barrel is at
    // most about 33 wide, so that it crosses both edges completely.
    const hoops = [-20, 18].map((y) => stroke(3.6, k`-40 ${y}, 0 ${y + 4}, 40 ${y}`, 'butt'))
    // The hoops are not returned themselves. They only cut the barrel, and with a gap of 0 each
    // leaves an open groove as wide as its stroke, 3.6, which divides the barrel into separate
    // parts. Lid and stand each keep 4 from the barrel: the lid ends at -42 above its top at -38,
    // and the stand starts at 40 below its foot at 36. The drop hangs at x 54, straight under the
    // end of the spout.
    return [
      behind(half`0 -38 c, 27 -38 c, 33 -16, 33 10, 27 36 c, 0 36 c`, hoops, { gap: 0 }),
      box(-31, -49, 31, -42, 2),
      fused(box(-36, 40, 36, 47, 1), both(box(20, 44, 30, 62))),
      fused(stroke(7, k`36 6, 52 6, 54 18`, 'butt'), stroke(5, k`44 5, 44 -5`), stroke(5, k`38 -6, 50 -6`)),
      teardrop().scaled(4.8, 7.6).at(54, 33),
    ]
  }),
  figure('gdnBench', 'Garden bench', () => [
    placed(rect(0.86, 0.09), k`0 -0.6, 0 -0.32, 0 -0.04`),
    rect(S, 0.1).at(0, 0.26),
    both(rect(0.07, 0.74).at(0.7, 0.04), rect(0.07, 0.3).at(0.48, 0.56)),
  ]),
]
