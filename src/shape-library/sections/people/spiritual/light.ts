// Candles, lamps and rays.
import {
  band,
  design,
  disc,
  each,
  figure,
  fused,
  k,
  oval,
  rect,
  S,
  slot,
  star,
  strip,
  stroke,
  trapezoid,
} from '../../../drawing'
import { blaze, flame } from '../../../kits/fire'
import { roundArch } from '../../../kits/signs'
import { rays } from '../../../kits/weather'

/**
 * Candles of one drawing are tied together by a single number. In the trio, top sets both the
 * candle's upper edge and its flame 0.28 higher. In the arch, x also picks the size, 0 being the
 * middle one: its stick spans 0.28 - 0.3 to 0.28 + 0.3 and the outer ones 0.38 - 0.2 to 0.38 +
 * 0.2, so they share a foot at 0.58. The second rays of the radiance start at -67.5, half of their
 * 45 degree step away from upright, to fall between the long ones. The oil lamp's slot is cut
 * after fusing, so it goes through the joined body.
 */
export const LIGHT = [
  figure('spirCandle', 'Candle', () => [
    flame(0.35).at(0, -0.59),
    rect(0.03, 0.1).at(0, -0.34),
    rect(0.24, 0.5).at(0, 0.26).holed(k`-0.12 -0.12, 0 -0.12, 0 0.14, -0.06 0.2, -0.12 0.14`),
    k`-0.56 0.7, 0.56 0.7, 0.4 0.95, -0.4 0.95`,
  ]),
  figure('spirCandleTrio', 'Three candles', () => [
    each(
      [
        { x: -0.52, top: 0.06 },
        { x: 0, top: -0.26 },
        { x: 0.52, top: 0.06 },
      ],
      ({ x, top }) => [
        flame(0.27).at(x, top - 0.28),
        k`${x - 0.18} ${top}, ${x + 0.18} ${top}, ${x + 0.18} 0.76, ${x - 0.18} 0.76`,
      ],
    ),
    rect(0.9, 0.11).chamfered(0.05).at(0, 0.84),
  ]),
  figure('spirFlame', 'Flame', { soft: true }, () =>
    blaze().holed(k`0.04 0.02, 0.24 0.38, 0.18 0.68, -0.16 0.68, -0.24 0.4`),
  ),
  design('spirOilLamp', 'Oil lamp', 'oil lamp, lamp, flame, light', () => [
    fused(
      k`-44 0 c, -20 -10, 10 -12, 26 -4, 40 -6, 52 -14, 62 -12 c, 58 2, 44 18, 26 28, 12 32, -14 32, -30 24`,
      k`-14 28 c, 10 28 c, 12 36, 20 42 c, -24 42 c, -16 36`,
      stroke(7, k`-38 4, -54 -8, -64 2, -58 16, -34 16`),
      k`-18 -8 c, -8 -18, 2 -18, 12 -9 c`,
      disc(4.6, 18).at(-3, -19),
    ).holed(slot(k`-24 8, -4 12, 18 8`, 3.4)),
    fused(blaze().scaled(60)).at(60, -38, 0, 0.3),
  ]),
  figure('spirLantern', 'Sanctuary lamp', () => [
    band(0.12, roundArch(0.46, 0.46, 0.6).at(0, 0.1)),
    flame(0.33).at(0, 0.27),
    trapezoid(0.42, 0.3, 0.1).at(0, 0.78),
    strip(0.08, k`-0.36 -0.2, 0 -0.86, 0.36 -0.2`),
    band(0.07, disc(0.13, 10).at(0, -0.92)),
  ]),
  design('spirHalo', 'Halo', 'halo, angel, ring of light', () => [
    oval(46, 15, 32)
      .at(0, -34)
      .holed(oval(36, 7.5, 28).at(0, -34)),
    disc(21, 26).at(0, 8),
    k`-42 62 c, -38 42, -20 34, 0 38, 20 34, 38 42, 42 62 c`,
  ]),
  figure('spirRadiance', 'Radiance', { regular: true }, () => [
    rays(8, 0.46, S, 0.26),
    rays(8, 0.46, 0.74, 0.18, { first: -67.5 }),
    disc(0.36, 14),
  ]),
  figure('spirSunburst', 'Sunburst', { regular: true }, () => [
    star(16, S, 0.62, { flat: 0.3 }).holed(disc(0.46, 16)),
    disc(0.32, 13),
  ]),
  figure('spirStarOfLight', 'Star of light', { regular: true }, () => [
    star(4, S, 0.22, { flat: 0.1 }),
    star(4, 0.6, 0.2, { first: -45, flat: 0.12 }),
  ]),
  figure('spirEternalFlame', 'Eternal flame', { soft: true, regular: true }, () => [
    band(0.12, disc(S, 28)),
    blaze().at(0, -0.12, 0, 0.44),
    k`-0.42 0.42, 0.42 0.42, 0.26 0.6, -0.26 0.6`,
  ]),
  figure('spirCandleArch', 'Candle arch', () => [
    band(0.12, roundArch(0.9, 0.9, 0.5).at(0, 0.16)),
    [-0.46, 0, 0.46].map((x) => [
      rect(0.12, x ? 0.2 : 0.3).at(x, x ? 0.38 : 0.28),
      flame(0.23).at(x, x ? -0.02 : -0.24),
    ]),
  ]),
  figure('spirTorch', 'Torch', { soft: true }, () => [
    blaze().at(0, -0.52, 0, 0.46),
    trapezoid(0.34, 0.22, 0.1).at(0, 0.1),
    trapezoid(0.15, 0.08, 0.4).at(0, 0.58),
  ]),
]
