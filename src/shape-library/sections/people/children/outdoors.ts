// On the playground.
import {
  band,
  both,
  box,
  crease,
  design,
  disc,
  dot,
  each,
  figure,
  fused,
  half,
  hoop,
  k,
  placed,
  rect,
  sector,
  strip,
  stroke,
  together,
  trapezoid,
} from '../../../drawing'
import { tyre } from '../../../kits/playthings'
import { bluntStar, roundArch } from '../../../kits/signs'

/**
 * Several pieces compute their ends from y so that they follow sloping supports. On the slide, the
 * rung at y = 42 runs from about x = -56.7 to x = -28, matching the two ladder rails. On the
 * climbing frame, the legs meet at y = -30 and the factors widen the rungs from there: at y = 14 a
 * rung runs from about 18.5 to 42.3. If a rail or leg moves, its factors must change too. The
 * see-saw tilts plank and seats as one group and leaves the stand outside it, so the stand stays
 * upright.
 */
export const OUTDOORS = [
  design('childSwing', 'Swing', 'swing, playground', () => [
    fused(
      stroke(7, k`-46 -52, 46 -52`),
      both(stroke(7, k`42 -52, 62 56`), stroke(7, k`42 -52, 26 56`), stroke(5, k`14 -52, 14 22`)),
      box(-23, 20, 23, 29, 2),
    ),
  ]),
  design('childSlide', 'Slide', 'slide, playground', () =>
    fused(
      stroke(6, k`-58 58, -40 -54`),
      stroke(6, k`-30 58, -16 -54`),
      stroke(6, k`-40 -54, -30 -60, -16 -54`),
      [-22, 0, 22, 42].map((y) => stroke(5, k`${-50 - 0.16 * y} ${y}, ${-23 - 0.12 * y} ${y}`)),
      stroke(9.6, k`-34 -36, -14 -36, -2 -28, 12 0, 26 28, 40 46, 64 50`),
      stroke(6, k`24 26, 24 58`),
    ),
  ),
  figure('childSeesaw', 'See-saw', () => [
    ...together(
      [
        rect(0.95, 0.07),
        ...both(strip(0.08, k`0.58 -0.04, 0.58 -0.3, 0.74 -0.3`), rect(0.14, 0.07).at(0.82, -0.1)),
      ],
      0,
      0,
      -14,
    ),
    k`-0.07 0.04, 0.07 0.04, 0.34 0.66, -0.34 0.66`,
    rect(0.6, 0.06).at(0, 0.7),
  ]),
  figure('childSandcastle', 'Sandcastle', () => {
    // The notches go into edge 0, the top one, and make the battlements. Their width and depth are
    // the same settings for each tower, so towers of different size keep one style.
    const tower = (across: number, down: number) =>
      rect(across, down).notched(0, { shape: 'square', width: 0.4, depth: 0.12, count: 2 })
    // Parts overlap to avoid cracks: the side towers are centred at x = 0.68 and reach in over the
    // ends of the middle wall, and the flagpole runs down into the centre tower. The wall is moved
    // into place before its gate is cut, so the gate's position (0, 0.54) is given in the
    // drawing's own coordinates, not relative to the wall.
    return [
      both(tower(0.23, 0.46).at(0.68, 0.34)),
      tower(0.28, 0.4).at(0, -0.08),
      rect(0.5, 0.3)
        .at(0, 0.5)
        .holed(roundArch(0.15, 0.22, 0.16).at(0, 0.54)),
      rect(0.035, 0.26).at(0, -0.62),
      k`0.02 -0.95, 0.4 -0.8, 0.02 -0.66`,
      k`-0.97 0.95, -0.8 0.78, 0.8 0.78, 0.97 0.95`,
    ]
  }),
  figure('childBucketSpade', 'Bucket & spade', { soft: true }, () => [
    trapezoid(0.46, 0.34, 0.42).at(-0.4, 0.44).holed(bluntStar(0.2).at(-0.4, 0.44)),
    rect(0.52, 0.07).at(-0.4, 0),
    sector(0.46, 0.37, 180, 360, 12).at(-0.4, 0),
    together(
      [
        rect(0.06, 0.42).at(0, -0.2),
        rect(0.2, 0.065).chamfered(0.03).at(0, -0.66),
        half`0 0.1, 0.24 0.1, 0.24 0.5, 0.12 0.72, 0 0.74`,
      ],
      0.6,
      0.14,
      10,
    ),
  ]),
  figure('childSkipRope', 'Skipping rope', { soft: true }, () => [
    both(
      strip(0.08, k`0 -0.92, 0.3 -0.9, 0.54 -0.78, 0.72 -0.54, 0.7 -0.26, 0.44 0.02, 0 0.26, -0.44 0.5`),
      rect(0.1, 0.25).chamfered(0.04).at(0.58, 0.6, -58),
    ),
  ]),
  figure('childHopscotch', 'Hopscotch', () => {
    // Built once around the origin so that the four copies are identical and only their positions
    // are listed.
    const square = band(0.075, rect(0.24))
    // The squares are 0.54 apart both across and down. The pair at x = -0.27 and x = 0.27 follows
    // from that step, so a new square size needs new positions.
    return [
      placed(square, k`0 0.76, -0.27 0.22, 0.27 0.22, 0 -0.32`),
      band(0.075, roundArch(0.46, 0.26, 0.2).at(0, -0.84)),
    ]
  }),
  design('childScooter', 'Scooter', 'scooter, kick scooter, toy', () => [
    both(hoop(15, 6.5, 28).at(40, 44)),
    fused(
      stroke(7, k`-40 26, -26 32, 14 32, 26 24`),
      stroke(7, k`36 24, 20 -50`),
      stroke(7, k`6 -48, 34 -54`),
      stroke(7, k`20 30, 36 22`),
      stroke(6, k`24 28, 34 14`),
    ),
  ]),
  figure('childTricycle', 'Tricycle', { soft: true }, () => [
    tyre(0.4, 0.42, 0.44),
    tyre(-0.62, 0.62, 0.25),
    strip(0.09, k`-0.62 0.62, -0.44 0.14, 0.24 -0.1`),
    strip(0.09, k`0.4 0.42, 0.16 -0.62`),
    strip(0.09, k`-0.02 -0.58, 0.34 -0.68`),
    k`-0.7 0.02, -0.2 0.02, -0.26 0.18, -0.56 0.18`,
  ]),
  figure('childRollerSkate', 'Roller skate', { soft: true }, () => [
    k`-0.62 -0.86, 0.02 -0.86, 0.06 -0.28, 0.5 -0.06, 0.8 0.1, 0.84 0.36, -0.62 0.36`.holed(
      [-0.62, -0.42, -0.22].map((y) => rect(0.13, 0.035).at(-0.14, y, 8)),
    ),
    rect(0.72, 0.06).at(0.1, 0.46),
    [-0.36, 0.56].map((x) => tyre(x, 0.72, 0.22)),
  ]),
  figure('childPaperPlane', 'Paper plane', () => [
    k`-0.95 -0.16, 0.95 -0.72, -0.42 0.14`,
    k`0.95 -0.66, -0.3 0.22, 0.34 0.56`,
    k`-0.42 0.24, -0.3 0.32, -0.08 0.44, -0.4 0.72`,
  ]),
  figure('childBubbleWand', 'Bubbles', { soft: true, regular: true }, () => [
    band(0.1, disc(0.3, 14).at(-0.36, 0.16)),
    strip(0.11, k`-0.52 0.4, -0.82 0.92`),
    band(0.08, disc(0.28, 14).at(0.34, -0.12)),
    band(0.07, disc(0.2, 12).at(0.02, -0.62)),
    band(0.07, disc(0.16, 10).at(0.6, -0.66)),
    disc(0.09, 8).at(0.78, 0.2),
    disc(0.07, 8).at(0.36, 0.44),
  ]),
  design('childSpaceHopper', 'Space hopper', 'space hopper, bouncy ball, toy', () =>
    fused(disc(72, 44).at(0, 20), both(stroke(11, k`42 -36, 66 -90`), disc(11, 18).at(66, -92))).holed(
      both(dot(24, 4, 7, 9)),
      crease(k`-32 36, -16 48, 0 52, 16 48, 32 36`, 9),
    ),
  ),
  design('childClimbFrame', 'Climbing frame', 'climbing frame, playground, monkey bars', () => [
    each([-1, 1], (side) => [
      stroke(6, k`${side * 30} -30, ${side * 54} 54`),
      stroke(6, k`${side * 30} -30, ${side * 16} 54`),
    ]),
    each([-8, 14, 36], (y) =>
      both(stroke(4.5, k`${26 - 0.17 * (y + 30)} ${y}, ${30 + 0.28 * (y + 30)} ${y}`)),
    ),
    stroke(6.5, k`-34 -32, 34 -32`),
    disc(9, 16).at(0, -12),
    stroke(4.5, k`-4 0, -12 -14, -9 -30`),
    stroke(4.5, k`4 0, 12 -14, 9 -30`),
    k`-7 -4 c, 7 -4 c, 6 20 c, -6 20 c`,
    stroke(5.5, k`-3 18, -8 40`),
    stroke(5.5, k`3 18, 7 40`),
  ]),
]
