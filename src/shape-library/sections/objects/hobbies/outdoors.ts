// Camping, hiking and fishing.
import {
  band,
  beneath,
  both,
  box,
  design,
  disc,
  dot,
  each,
  figure,
  fused,
  half,
  hoop,
  joined,
  k,
  rect,
  S,
  sector,
  slot,
  strip,
  stroke,
  taper,
  teardrop,
  together,
  trapezoid,
} from '../../../drawing'
import { plume } from '../../../kits/plumes'
import { plate } from '../../../kits/signs'

/**
 * Several shapes depend on points that must move together. The bicycle's frame strokes end on the
 * wheel centres at (-36, 18) and (36, 18) and on the crank at (-2, 20), so shifting a wheel means
 * editing the frame as well. The fishing reel is built about the origin and moved to (-22, 26);
 * its hole comes after the move and so repeats that position. The backpack's pocket is 0.09
 * smaller than its opening on every side, which leaves an even gap. The boot's upper ends at 0.5
 * and its sole starts at 0.54, which keeps them apart.
 */
export const OUTDOORS = [
  figure('hobTent', 'Tent', () => [
    both(k`0.03 -0.68, 0.95 0.62, 0.3 0.62, 0.03 -0.06`),
    k`0 0.1, 0.2 0.62, -0.2 0.62`,
    both(strip(0.08, k`-0.06 -0.62, 0.1 -0.9`)),
    rect(0.95, 0.06).at(0, 0.78),
  ]),
  figure('hobCampfire', 'Campfire', () => [
    both(strip(0.16, k`-0.76 0.84, 0.76 0.5`)),
    half`0 -0.95, 0.14 -0.62, 0.34 -0.4, 0.42 -0.56, 0.56 -0.16, 0.5 0.2, 0.3 0.42, 0 0.42`.holed(
      k`0 -0.3, 0.2 0.04, 0.14 0.28, -0.14 0.28, -0.2 0.04`,
    ),
  ]),
  figure('hobBackpack', 'Backpack', { soft: true }, () => [
    rect(0.6, 0.72)
      .chamfered(0.2, 0, 1)
      .at(0, 0.16)
      .holed(rect(0.42, 0.27).at(0, 0.5), rect(0.42, 0.05).at(0, -0.14)),
    rect(0.33, 0.18).at(0, 0.5),
    band(0.1, rect(0.24, 0.24).chamfered(0.1).at(0, -0.66)),
    both(rect(0.14, 0.28).chamfered(0.06).at(0.68, 0.46)),
  ]),
  figure('hobCompass', 'Compass', { regular: true }, () => [
    plate(disc(S, 28)),
    together([k`0 -0.62, 0.17 0, -0.17 0`, k`-0.13 0.08, 0.13 0.08, 0 0.52`], 0, 0, 32),
  ]),
  design('hobBinoculars', 'Binoculars', 'binoculars, field glasses, birdwatching', () => [
    fused(both(k`9 -35 c, 28 -35 c, 34 -20, 44 6, 46 26 c, 12 26 c, 10 10`), box(-14, -22, 14, -4, 1)).holed(
      both(slot(k`22 -22, 32 8`, 3.6)),
    ),
    both(box(9, -51, 29, -40, 3), box(9, 31, 50, 48, 5)),
  ]),
  design('hobFishingRod', 'Fishing rod', 'fishing rod, rod, reel, float, hook, angling', () => [
    fused(
      stroke(taper(6.6, 4), k`-44 40, -14 -8, 12 -40, 34 -56, 50 -59`),
      stroke(11, k`-58 62, -42 37`),
      stroke(3.8, k`49 -58, 49 14`),
    ),
    fused(disc(10, 28), stroke(4, k`0 0, 15 9`), disc(4.4, 18).at(16, 10))
      .at(-22, 26)
      .holed(disc(4, 18).at(-22, 26)),
    dot(49, 22, 10),
    stroke(4.4, k`49 30, 49 50, 45 60, 36 60, 31 52`),
  ]),
  figure('hobFishingFly', 'Fishing fly', { soft: true }, () => {
    // The three wings fan out from one foot at (0.44, -0.58). They are made before the list
    // because each later wing goes beneath the ones before it and needs them as arguments: the
    // first lies on top, the second under it, the third under both. Changing the order changes
    // which wing shows whole. The small plumes further down are first moved 0.14 along x and then
    // turned, so each starts 0.14 away from their shared point, in its own direction.
    const wing = [-141, -160, -178].map((turn) => plume(0.86, 0.2).at(0.44, -0.58, turn))
    return [
      strip(0.11, k`0.62 -0.3, -0.44 -0.3, -0.72 -0.1, -0.7 0.2, -0.46 0.34, -0.3 0.2`),
      band(0.08, disc(0.16, 10).at(0.74, -0.3)),
      wing[0],
      beneath(wing[1], wing[0]),
      beneath(wing[2], wing[0], wing[1]),
      each([62, 95, 128], (turn) => plume(0.42, 0.14, { foot: 0.2 }).at(0.14, 0).at(0.3, -0.27, turn)),
    ]
  }),
  design('hobBicycle', 'Bicycle', 'bicycle, bike, cycling', () =>
    fused(
      both(hoop(25, 18.5, 40).at(36, 18)),
      stroke(5.4, k`-36 18, -16 -16 c, 22 -16 c, -2 20 c, -36 18`),
      stroke(5.4, k`-2 20, -19 -26`),
      stroke(5.4, k`36 18, 18 -34 c, 32 -38`),
      stroke(7, k`-28 -28, -10 -28`),
      disc(6, 14).at(-2, 20),
    ),
  ),
  figure('hobBoot', 'Hiking boot', () => [
    k`-0.62 -0.8, 0.06 -0.8, 0.12 -0.16, 0.62 0.12, 0.84 0.28, 0.86 0.5, -0.62 0.5`
      .chamfered(0.07)
      .holed(each([-0.5, -0.24, 0.02], (y) => rect(0.14, 0.04).at(-0.14, y, 8))),
    rect(0.77, 0.14).notched(2, { shape: 'square', width: 0.4, depth: 0.1, count: 5 }).at(0.13, 0.68),
  ]),
  figure('hobCanoe', 'Canoe', () => [
    k`-0.95 -0.1, -0.66 0.14, 0.66 0.14, 0.95 -0.1, 0.84 0.34, 0.6 0.54, -0.6 0.54, -0.84 0.34`,
    strip(0.08, k`-0.42 -0.7, 0.22 0.2`),
    plume(0.5, 0.24, { waist: 0.6, foot: 0.4 }).at(-0.34, -0.56, -126),
    strip(0.09, k`-0.8 0.76, -0.4 0.68, 0 0.76, 0.4 0.68, 0.8 0.76`),
  ]),
  figure('hobLantern', 'Camp lantern', () => [
    band(0.12, rect(0.44, 0.44).chamfered(0.12).at(0, 0.14)),
    teardrop().scaled(0.13, 0.22).at(0, 0.16),
    trapezoid(0.16, 0.44, 0.13).at(0, -0.4),
    trapezoid(0.4, 0.52, 0.13).at(0, 0.66),
    sector(0.4, 0.31, 190, 350, 12).at(0, -0.42),
  ]),
  figure('hobMap', 'Folded map', () => {
    // Two bars turned 45 degrees each way cross at the origin, and joining them makes one cut of
    // the overlap. The cross is then moved to (0.65, 0.04), near the middle of the third panel.
    // The panels are 0.07 apart, and their top edges rise, fall and rise by 0.2 while the lower
    // edges follow, which gives the folds. A panel's slope has to stay opposite to its
    // neighbour's.
    const cross = joined(rect(0.17, 0.04).turned(45), rect(0.17, 0.04).turned(-45))
    return [
      k`-0.95 -0.46, -0.36 -0.66, -0.36 0.46, -0.95 0.66`.holed(
        rect(0.12, 0.04).at(-0.72, 0.3, -40),
        rect(0.12, 0.04).at(-0.52, 0.02, -70),
      ),
      k`-0.29 -0.66, 0.29 -0.46, 0.29 0.66, -0.29 0.46`.holed(
        rect(0.12, 0.04).at(-0.1, -0.14, 20),
        rect(0.12, 0.04).at(0.14, 0.1, 50),
      ),
      k`0.36 -0.46, 0.95 -0.66, 0.95 0.46, 0.36 0.66`.holed(together(cross, 0.65, 0.04)),
    ]
  }),
]
