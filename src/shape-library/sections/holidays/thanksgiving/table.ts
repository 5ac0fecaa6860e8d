// A laid table.
import {
  band,
  both,
  crease,
  design,
  disc,
  figure,
  fringe,
  fused,
  k,
  layered,
  type Piece,
  placed,
  rect,
  row,
  slot,
  strip,
  together,
} from '../../../drawing'
import { roastTurkey } from '../../../kits/harvest'
import { leaf } from '../../../kits/plants'
import { candleInDish } from './pilgrims'

/** A basket horn of curves that opens to the right; its tip curls up on the left. */
const hornOfPlenty = (): Piece =>
  fused(
    k`26 -26 c, 8 -14, -14 -8, -30 -8, -42 -14, -44 -26, -36 -32, -28 -28 c, -26 -36 c, -40 -44, -56 -34,
      -58 -14, -48 8, -28 24, 0 34, 28 36 c`,
    k`28 -32, 36 -20, 38 4, 36 28, 28 40, 20 28, 18 4, 20 -20`,
  ).holed(slot(k`6 -6, 10 8, 6 24`, 4), slot(k`-10 -1, -6 8, -10 19`, 4), slot(k`-26 0, -23 6, -27 12`, 4))

/**
 * The full horn lists its fruit first, so the fruit lies in front of the mouth and the horn comes
 * last. In the pie slice the crust reaches down to -48 over a filling that begins at -60, so the
 * layering has an overlap to cut. The fork in the table setting is built from parts that must
 * agree: three tines 0.12 apart from -0.94 put the middle one at -0.82, where the bar and handle
 * are centred, and the bar's 0.155 is 0.12 plus the tine's 0.035, so it ends flush with the outer
 * tines.
 */
export const TABLE = [
  design('tgCornucopia', 'Cornucopia', 'cornucopia, horn of plenty, harvest', () => [hornOfPlenty()]),
  design('tgCornucopiaFull', 'Horn of plenty', 'cornucopia, horn of plenty, fruit, harvest', () => [
    ...layered(
      [
        [disc(14, 22).at(36, 22), disc(12, 22).at(58, 28)],
        k`42 -6, 54 -10, 66 -2, 66 12, 56 16, 46 12`,
        disc(13, 22).at(34, -8),
        k`34 -22 c, 42 -40, 58 -44, 70 -38 c, 64 -22, 50 -16`,
        hornOfPlenty().at(-8, 0),
      ],
      { gap: 3.2 },
    ),
  ]),
  design('tgPieSlice', 'Pie slice', 'pie slice, slice of pie, pumpkin pie', () =>
    layered(
      [
        k`-90 -76 c, ${fringe(k`-90 -76, 90 -76`, 6, 12, { style: 'soft' })}, 90 -76 c, 86 -48 c, -86 -48 c`,
        k`-86 -60 c, 86 -60 c, 6 82 c, -6 82 c`.holed(
          both(crease(k`20 -28, 32 -16`, 6)),
          crease(k`-6 -22, 6 -10`, 6),
          crease(k`-10 10, 4 20`, 6),
        ),
      ],
      { gap: 5 },
    ),
  ),
  figure('tgBread', 'Bread loaf', { soft: true }, () =>
    k`-0.95 0.06, -0.86 -0.3, -0.56 -0.5, 0.56 -0.5, 0.86 -0.3, 0.95 0.06, 0.8 0.2, 0.8 0.6, -0.8 0.6,
      -0.8 0.2`.holed(placed(strip(0.09, k`-0.1 0.16, 0.1 -0.16`), k`-0.44 -0.12, 0 -0.12, 0.44 -0.12`)),
  ),
  figure('tgJug', 'Cider jug', { soft: true }, () => [
    k`-0.22 -0.6, 0.16 -0.6, 0.26 -0.36, 0.5 -0.1, 0.54 0.5, 0.36 0.86, -0.42 0.86, -0.6 0.5, -0.56 -0.1,
      -0.32 -0.36`.holed(rect(0.32, 0.05).at(-0.03, 0.1), rect(0.32, 0.05).at(-0.03, 0.42)),
    rect(0.26, 0.09).at(-0.03, -0.78),
    strip(0.11, k`0.1 -0.46, 0.56 -0.56, 0.76 -0.3, 0.48 0`),
  ]),
  figure('tgSetting', 'Table setting', () => [
    band(0.11, disc(0.58, 20)),
    disc(0.32, 14),
    rect(0.05, 0.44).at(-0.82, 0.26),
    row(3, 0.12, rect(0.035, 0.18).at(-0.94, -0.44)),
    rect(0.155, 0.06).at(-0.82, -0.24),
    k`0.72 -0.62, 0.9 -0.46, 0.92 0.1, 0.76 0.1`,
    rect(0.05, 0.32).at(0.82, 0.38),
  ]),
  design('tgCandle', 'Candle', 'candle, candlestick, light', candleInDish),
  figure('tgPlatter', 'Platter', () => [
    together(roastTurkey(), 0, -0.14, 0, 0.78),
    k`-0.95 0.46, 0.95 0.46, 0.7 0.68, -0.7 0.68`,
    both(leaf(0.34, 0.2).at(0.62, 0.46, 24)),
  ]),
]
