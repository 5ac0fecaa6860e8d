// The sea, and what swims on it.
import {
  around,
  both,
  design,
  disc,
  figure,
  fused,
  k,
  placed,
  rect,
  S,
  sector,
  shape,
  slot,
  solo,
  strip,
  stroke,
} from '../../../drawing'
import { breakingWave, drop, sea } from '../../../kits/weather'
import { splash } from './refreshment'

/**
 * Lists the shapes of the sea and of things used on it, each with a function that draws it when
 * called; `splash` is passed as it is. The wave band repeats one strip of sea at equal steps of
 * 0.58. In the breaking wave, three foam discs are fused to the crest before the slots are cut,
 * while two loose drops stay separate. The lifebuoy alternates four parts of 54 degrees with four
 * of 22, offset by 45, which leaves eight gaps of 7 degrees. A flipper is moved to x 0.5 and
 * turned before `both` makes the pair, so that the two stay apart.
 */
export const WATER = [
  design('sumWave', 'Wave', 'wave, sea, surf', () => [
    breakingWave(),
    stroke(6, k`-58 60, -38 56, -18 61, 2 56, 22 61, 42 56, 58 60`),
  ]),
  shape('sumWaveBand', 'Wave band', { wide: true, bends: true }, () =>
    placed(sea(S, 0.19, 3, 0.26), k`0 -0.52, 0 0.06, 0 0.64`),
  ),
  design('sumWaveCrest', 'Breaking wave', 'wave, breaker, surf, sea', () => [
    fused(
      k`-72 40 c, -70 20, -50 -20, -16 -42, 22 -44, 50 -28, 62 -4, 54 14, 38 16, 32 4 c, 40 2, 42 -8, 34 -16,
        18 -20, 4 -12, 0 6,
        10 24, 34 32, 72 30 c, 72 40 c`,
      placed(disc(8, 14), k`58 -2, 50 12, 38 14`),
    ).holed(slot(k`-46 22, -34 0, -14 -18`, 4), slot(k`-24 28, -18 12, -10 0`, 4)),
    disc(5, 12).at(72, -10),
    disc(4, 12).at(66, 16),
  ]),
  design('sumSplash', 'Splash', 'splash, water, drops', splash),
  solo('sumDroplet', 'Water drop', { bends: true }, () => drop(S, 0.58)),
  figure('sumLifebuoy', 'Lifebuoy', { regular: true }, () => [
    around(4, sector(0.92, 0.5, -27, 27, 7)),
    around(4, sector(S, 0.47, -11, 11, 2), { first: -45 }),
  ]),
  figure('sumSnorkel', 'Mask & snorkel', { soft: true }, () => [
    k`-0.82 -0.3, -0.66 -0.46, 0.3 -0.46, 0.46 -0.3, 0.46 0.14, 0.28 0.38, 0.04 0.38, -0.18 0.16, -0.4 0.38,
      -0.64 0.38, -0.82 0.14`.holed(
      k`-0.68 -0.24, -0.6 -0.33, 0.24 -0.33, 0.32 -0.24, 0.32 0.08, 0.22 0.24, 0.1 0.24, -0.18 0, -0.46 0.24,
        -0.58 0.24, -0.68 0.08`,
    ),
    strip(0.14, k`0.72 -0.95, 0.72 0.3, 0.56 0.62, 0.24 0.7, 0 0.62`),
    rect(0.12, 0.06).at(0.56, -0.1),
  ]),
  figure('sumFlippers', 'Flippers', { soft: true }, () =>
    both(
      k`-0.14 -0.9, 0.14 -0.9, 0.16 -0.44, 0.42 0.36, 0.3 0.86, 0 0.78, -0.3 0.86, -0.42 0.36, -0.16 -0.44`
        .holed(rect(0.05, 0.3).at(-0.12, 0.32, 8), rect(0.05, 0.3).at(0.12, 0.32, -8))
        .at(0.5, 0, -10),
    ),
  ),
  figure('sumSailboat', 'Sailboat', () => [
    k`0.06 -0.9, 0.72 0.3, 0.06 0.3`,
    k`-0.08 -0.62, -0.08 0.3, -0.66 0.3`,
    k`-0.95 0.46, 0.95 0.46, 0.66 0.86, -0.66 0.86`,
  ]),
  figure('sumSailboatSea', 'Boat at sea', () => [
    k`0.04 -0.9, 0.6 0.06, 0.04 0.06`,
    k`-0.08 -0.66, -0.08 0.06, -0.58 0.06`,
    k`-0.82 0.2, 0.82 0.2, 0.56 0.5, -0.56 0.5`,
    sea(S, 0.17, 3, 0.22).at(0, 0.78),
  ]),
]
