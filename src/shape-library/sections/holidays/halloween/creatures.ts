// Bats, cats and spiders.
import {
  both,
  design,
  dot,
  figure,
  fused,
  k,
  layered,
  placed,
  rhomb,
  S,
  slot,
  spot,
  strip,
  stroke,
  taper,
  together,
} from '../../../drawing'
import { bat, cobweb, smallBat } from '../../../kits/holidays'
import { spider } from '../../../kits/small-animals'

/** It hangs in the upper left corner. */
const webCorner = () => [
  ...[0, 30, 60, 90].map((lean) => strip(0.08, [spot(0, 0, -S, -S), spot(1.9, lean, -S, -S)])),
  ...[0.7, 1.2, 1.7].map((reach) =>
    strip(
      0.08,
      [0, 15, 30, 45, 60, 75, 90].map((lean, i) => spot(i % 2 ? 0.9 * reach : reach, lean, -S, -S)),
    ),
  ),
]

const straightSpider = () => spider().map((piece) => piece.scaled(50).straight())

const blackWidow = () => {
  const [abdomen, ...rest] = straightSpider()
  return [abdomen.holed(k`-6 4 c, 6 4 c, 2 12 c, 6 20 c, -6 20 c, -2 12 c`.straight()), ...rest]
}
const spiderOnThread = () => [
  ...straightSpider().map((piece) => piece.turned(180)),
  stroke(5, k`0 -24, 0 -96`, 'butt'),
]

export const CREATURES = [
  figure('hwBatWide', 'Bat (spread)', () => bat(S, 0.6).holed(both(rhomb(0.03, 0.04).at(0.06, -0.14)))),
  figure('hwBatPair', 'Two bats', () => [
    smallBat(0.56).at(-0.4, -0.34, -12),
    smallBat(0.5).at(0.44, 0.34, 14),
  ]),
  figure('hwBatFlight', 'Bat trail', () => [
    smallBat(0.3).at(-0.64, 0.5, -20),
    smallBat(0.38).at(-0.06, 0.02, -14),
    smallBat(0.5).at(0.46, -0.56, -10),
  ]),
  figure('hwCatArch', 'Arched cat', { soft: true }, () => [
    k`-0.78 0.86, -0.8 0.45, -0.72 0.1, -0.6 -0.25, -0.35 -0.52, -0.05 -0.62, 0.22 -0.5, 0.38 -0.3, 0.46 -0.4,
      0.5 -0.8, 0.63 -0.58, 0.74 -0.6, 0.82 -0.8, 0.86 -0.44, 0.94 -0.28, 0.84 -0.14, 0.66 -0.1, 0.6 0.1,
      0.58 0.86, 0.42 0.86, 0.42 0.22, 0.2 0.04, -0.1 -0.04, -0.38 0.06, -0.52 0.26, -0.56 0.86`.holed(
      rhomb(0.05, 0.035).at(0.73, -0.36),
    ),
    strip(0.1, k`-0.66 0.02, -0.86 -0.12, -0.94 -0.42, -0.84 -0.66`, 'square'),
  ]),
  figure('hwCatHead', 'Cat head', { soft: true, regular: true }, () => [
    k`-0.7 -0.86, -0.36 -0.5, 0.36 -0.5, 0.7 -0.86, 0.78 -0.1, 0.66 0.36, 0.34 0.66, -0.34 0.66, -0.66 0.36,
      -0.78 -0.1`.holed(both(k`0.16 0, 0.34 -0.2, 0.52 -0.06, 0.34 0.08`), k`-0.1 0.22, 0.1 0.22, 0 0.34`),
    both(strip(0.06, k`0.76 0.24, 1.02 0.16`), strip(0.06, k`0.68 0.42, 0.98 0.48`)),
  ]),
  figure('hwCatSit', 'Sitting cat', { soft: true }, () => [
    k`-0.36 -0.95, -0.22 -0.7, 0.02 -0.7, 0.16 -0.95, 0.24 -0.5, 0.14 -0.24, 0.3 0.1, 0.44 0.5, 0.44 0.95,
      -0.46 0.95, -0.42 0.5, -0.32 0.1, -0.34 -0.24, -0.44 -0.5`.holed(
      placed(rhomb(0.05), k`-0.22 -0.5, 0.02 -0.5`),
    ),
    strip(0.12, k`0.4 0.88, 0.74 0.84, 0.84 0.5, 0.7 0.2, 0.82 0`),
  ]),
  design(
    'hwSpider',
    'Black widow (from above)',
    'spider, black widow, hourglass, halloween, creepy',
    blackWidow,
  ),
  design(
    'hwSpiderDrop',
    'Spider dropping on its thread',
    'spider, thread, dangling, halloween, creepy',
    spiderOnThread,
  ),
  figure('hwWeb', 'Cobweb', { regular: true }, () => cobweb([0.34, 0.62, 0.92], S)),
  figure('hwWebCorner', 'Web corner', { regular: true }, () => webCorner()),
  figure('hwSpiderWeb', 'Spider & web', { regular: true }, () => [
    webCorner(),
    together(spider(), 0.4, 0.5, 0, 0.56),
    strip(0.07, k`0.4 0.3, 0.4 -0.5`),
  ]),
  design('hwOwl', 'Owl on a bare branch, wing raised', 'owl, halloween, branch, night, wing, bird', () => [
    layered(
      [
        k`0 -66, 12 -65, 26 -78 c, 28 -58, 26 -46, 27 -26, 20 -4, 0 6, -20 -4, -27 -26, -26 -46, -28 -58,
          -26 -78 c, -12 -65`.holed(
          dot(-11, -50, 8.4),
          dot(11, -50, 8.4),
          k`-3.8 -40 c, 3.8 -40 c, 0 -31 c`,
          slot(k`-12 -21, -6 -16, 0 -21, 6 -16, 12 -21`, 3.4),
          slot(k`-8 -10, 0 -5, 8 -10`, 3.4),
        ),
        [
          k`16 -36 c, 34 -50, 46 -70, 70 -82 c, 74 -72, 68 -62 c, 72 -54, 62 -46 c, 64 -36, 52 -32 c, 50 -20,
            38 -20 c, 30 -12, 18 -12 c`,
          k`-18 -36 c, -32 -26, -36 -6, -28 12 c, -16 4 c`,
        ],
      ],
      { gap: 3.2 },
    ),
    dot(-11, -50, 4),
    dot(11, -50, 4),
    fused(
      stroke(taper(9, 5), k`-72 18, -30 13, 10 14, 44 10, 72 -2`),
      stroke(taper(6, 4.4), k`-44 14, -56 2, -58 -12`),
      stroke(taper(6, 4.4), k`30 12, 48 22, 60 22`),
      stroke(taper(5, 4.4), k`-20 14, -30 28, -42 32`),
    ),
  ]),
]
