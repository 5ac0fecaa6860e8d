// Things on a beach.
import {
  both,
  box,
  design,
  dot,
  each,
  figure,
  fused,
  half,
  k,
  layered,
  polar,
  rect,
  slot,
  spot,
  strip,
  stroke,
  together,
  trapezoid,
} from '../../../drawing'
import { beachBall } from '../../../kits/playthings'
import { scallop } from '../../../kits/small-animals'
import { canopy } from '../../../kits/weather'

/**
 * Lists beach things, with figure entries plotted in fractions and design entries, which carry
 * search words, in tens. Drawings are written inline except the ball, the scallop and the canopy,
 * which come from kits. In sumStarfish the radius 38 + 23 cos peaks at 61 every 72 degrees,
 * starting at -90. The turn of 12 moves the arms to -78, -6, 66, 138 and 210, the angles of the
 * dot rows, so turn and list must change together. Along an arm the dots sit at 14, 27 and 40 and
 * shrink from 3.6 to 2.6.
 */
export const BEACH = [
  figure('sumParasol', 'Beach parasol', () => [
    together(canopy(0.9, 0.86), 0, 0.04),
    strip(0.11, k`0 -0.1, 0 0.94`),
    k`-0.34 0.95, -0.2 0.8, 0.2 0.8, 0.34 0.95`,
  ]),
  figure('sumDeckchair', 'Deckchair', () => [
    strip(0.12, k`-0.62 0.86, 0.34 -0.78`),
    strip(0.12, k`0.62 0.86, -0.18 -0.06`),
    k`-0.02 -0.6, 0.26 -0.6, -0.1 0.06, -0.38 0.06`,
    k`-0.3 0.2, 0.56 0.2, 0.56 0.36, -0.38 0.36`,
    strip(0.1, k`-0.5 0.7, 0.5 0.7`),
  ]),
  design('sumBeachBall', 'Beach ball', 'beach ball, ball, summer', beachBall),
  figure('sumBucket', 'Bucket', { soft: true }, () => [
    trapezoid(0.62, 0.44, 0.56).at(0, 0.22),
    rect(0.68, 0.1).chamfered(0.05).at(0, -0.4),
    strip(0.09, k`-0.6 -0.42, -0.4 -0.86, 0.4 -0.86, 0.6 -0.42`),
  ]),
  figure('sumSpade', 'Beach spade', { soft: true }, () => [
    k`-0.38 0.24, 0.38 0.24, 0.32 0.62, 0.15 0.86, -0.15 0.86, -0.32 0.62`,
    rect(0.1, 0.34).at(0, -0.02),
    rect(0.34, 0.11).chamfered(0.06).at(0, -0.42),
    rect(0.1, 0.14).at(0, -0.24),
  ]),
  figure('sumBucketSpade', 'Bucket & spade', { soft: true }, () => [
    trapezoid(0.42, 0.3, 0.42).at(-0.42, 0.4),
    rect(0.48, 0.09).chamfered(0.05).at(-0.42, 0),
    strip(0.08, k`-0.82 -0.02, -0.66 -0.38, -0.18 -0.38, -0.02 -0.02`),
    k`0.3 0.34, 0.86 0.34, 0.8 0.66, 0.66 0.86, 0.5 0.86, 0.36 0.66`,
    rect(0.08, 0.3).at(0.58, 0.06),
    rect(0.28, 0.1).chamfered(0.05).at(0.58, -0.34),
  ]),
  figure('sumSandcastle', 'Sandcastle', () => [
    rect(0.24, 0.5).notched(0, { shape: 'square', count: 2, width: 0.5, depth: 0.14 }).at(-0.62, 0.2),
    rect(0.24, 0.5).notched(0, { shape: 'square', count: 2, width: 0.5, depth: 0.14 }).at(0.62, 0.2),
    rect(0.3, 0.6)
      .notched(0, { shape: 'square', count: 3, width: 0.5, depth: 0.14 })
      .at(0, 0)
      .holed(k`-0.1 0.36, -0.1 0.16, 0 0.04, 0.1 0.16, 0.1 0.36`),
    rect(0.9, 0.2).at(0, 0.72),
    rect(0.04, 0.2).at(0, -0.72),
    k`0.02 -0.95, 0.4 -0.8, 0.02 -0.66`,
  ]),
  design('sumStarfish', 'Starfish', 'starfish, sea star, beach', () =>
    polar(60, (degrees) => 38 + 23 * Math.cos((5 * (degrees + 90) * Math.PI) / 180))
      .turned(12)
      .holed(
        each([-78, -6, 66, 138, 210], (degrees) =>
          [0, 1, 2].map((i) =>
            dot(spot(14 + 13 * i, degrees).x, spot(14 + 13 * i, degrees).y, 3.6 - 0.5 * i),
          ),
        ).flat(),
      ),
  ),
  figure('sumShell', 'Scallop shell', () => scallop()),
  design('sumConch', 'Conch shell', 'conch, sea shell, spiral shell', () =>
    layered(
      [
        k`-30 12, -10 2, 14 2, 32 12, 38 26, 26 44, 6 62, -6 62, -24 46, -38 28`.holed(
          k`12 14, 24 20, 22 34, 8 48, 2 44, 4 28`,
        ),
        k`-22 -12, 0 -18, 22 -12, 29 0, 20 12, -20 12, -29 0`,
        k`-14 -32, 0 -37, 14 -32, 20 -22, 12 -10, -12 -10, -20 -22`,
        half`0 -62, 7 -50, 12 -40, 6 -30, 0 -29`,
      ],
      { gap: 3.2 },
    ).map((whorl) => whorl.turned(-24)),
  ),
  design('sumFlipFlops', 'Flip-flops', 'flip-flops, sandals, beach', () =>
    both(
      k`0 -56, 16 -50, 22 -30, 18 -4, 20 26, 16 50, 0 58, -14 50, -18 26, -16 -4, -18 -30, -13 -50`
        .holed(fused(stroke(6, k`1 -32, -9 -14, -10 2`), stroke(6, k`1 -32, 10 -14, 11 2`)))
        .at(28, 0, 5),
    ),
  ),
  design('sumSurfboard', 'Surfboard', 'surfboard, surf, beach', () => [
    half`0 -64, 10 -52, 18 -20, 18 16, 10 50, 0 56`
      .holed(
        slot(k`0 -46, 0 -14`, 4),
        slot(k`-11 -4, 11 -4`, 5),
        slot(k`-11 8, 11 8`, 5),
        slot(k`0 18, 0 42`, 4),
      )
      .at(0, 0, 16),
    stroke(6, k`-60 56, -44 48, -28 56, -12 62, 4 56, 20 48, 36 56, 52 60`),
  ]),
  design('sumSurfPair', 'Crossed surfboards', 'surfboards, crossed, surf, beach', () => {
    // The slots are cut while the board is upright, so they lean with it. The board tilts about
    // its own origin, near its middle, which is why two boards with opposite leans cross there.
    const board = (lean: number) =>
      half`0 -66, 10 -52, 16 -20, 15 18, 9 48, 0 56`
        .holed(slot(k`0 -50, 0 -26`, 4), slot(k`-9 28, 9 28`, 4), slot(k`-8 37, 8 37`, 4))
        .at(0, 0, lean)
    // The second board is given different stripes: whole() drops the slots that board() cut, and
    // two new ones replace the three. The board already leans by then, so the new slots need the
    // same turn of -32. The end at 0 -50, for example, lands near -26.5 -42.4. If the lean
    // changes, it has to change in three places here. The gap of 4 keeps the two boards apart
    // where they cross.
    return layered(
      [
        board(32),
        board(-32)
          .whole()
          .holed(slot(k`0 -50, 0 -26`, 4).at(0, 0, -32), slot(k`-9 30, 9 30`, 4).at(0, 0, -32)),
      ],
      { gap: 4 },
    )
  }),
  design('sumBeachHut', 'Beach hut', 'beach hut, striped, seaside', () => [
    k`0 -58 c, 50 -18 c, 42 -8 c, 0 -42 c, -42 -8 c, -50 -18 c`,
    k`0 -36 c, 36 -7 c, 36 50 c, -36 50 c, -36 -7 c`.holed(
      box(-12, 8, 12, 46),
      [-28, -19, 19, 28].map((x) => slot(k`${x} 0, ${x} 44`, 4)),
      dot(0, -12, 7),
    ),
    box(-9, 11, 9, 50),
    box(-50, 54, 50, 61, 2),
  ]),
]
