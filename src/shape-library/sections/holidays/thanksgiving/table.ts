// A laid table.
import {
  band,
  both,
  design,
  disc,
  figure,
  fused,
  half,
  k,
  kite,
  oval,
  placed,
  rect,
  row,
  strip,
  together,
} from '../../../drawing'
import { roastTurkey } from '../../../kits/harvest'
import { leaf } from '../../../kits/plants'

/** It opens to the right, its tip curls up on the left. */
const horn = () =>
  k`0.42 -0.46, 0.5 0.1, 0.42 0.5, 0 0.62, -0.46 0.6, -0.8 0.36, -0.95 0, -0.86 -0.34, -0.6 -0.46,
    -0.44 -0.34, -0.6 -0.22, -0.68 0, -0.56 0.2, -0.3 0.2, 0 -0.1`

export const TABLE = [
  figure('tgCornucopia', 'Cornucopia', () => [horn(), band(0.11, oval(0.26, 0.5, 16).at(0.56, 0))]),
  figure('tgCornucopiaFull', 'Horn of plenty', () => [
    horn().scaled(0.72).at(-0.28, 0),
    disc(0.2, 11).at(0.3, 0.26),
    disc(0.2, 11).at(0.66, 0.3),
    disc(0.19, 11).at(0.42, -0.12),
    leaf(0.5, 0.26).at(0.14, -0.26, 30),
    leaf(0.44, 0.24).at(0.66, 0, 54),
  ]),
  design('tgPieSlice', 'Pie slice', 'pie slice, slice of pie, pumpkin pie', () => [
    k`-60 -4 c, 34 -30 c, 44 -12, 44 -4 c`,
    k`-60 3 c, 40 3 c, 38 32 c, -48 32 c`,
    fused(placed(disc(9, 14), k`46 -26, 54 -13, 56 1`), k`48 -10 c, 64 -6 c, 56 32 c, 45 32 c`),
    half`0 -58 c, 8 -48, 17 -42, 15 -36, 24 -30, 20 -18, 0 -14`.at(0, 0),
  ]),
  figure('tgBread', 'Bread loaf', () =>
    k`-0.95 0.06, -0.86 -0.3, -0.56 -0.5, 0.56 -0.5, 0.86 -0.3, 0.95 0.06, 0.8 0.2, 0.8 0.6, -0.8 0.6,
      -0.8 0.2`.holed(placed(strip(0.09, k`-0.1 0.16, 0.1 -0.16`), k`-0.44 -0.12, 0 -0.12, 0.44 -0.12`)),
  ),
  figure('tgJug', 'Cider jug', () => [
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
  figure('tgCandle', 'Candle', () => [
    band(0.11, rect(0.28, 0.62).at(0, 0.18)),
    kite(0.14, 0.24, 0.14, 0.6).at(0, -0.68),
    rect(0.56, 0.08).chamfered(0.04).at(0, 0.88),
  ]),
  figure('tgPlatter', 'Platter', () => [
    together(roastTurkey(), 0, -0.14, 0, 0.78),
    k`-0.95 0.46, 0.95 0.46, 0.7 0.68, -0.7 0.68`,
    both(leaf(0.34, 0.2).at(0.62, 0.46, 24)),
  ]),
]
