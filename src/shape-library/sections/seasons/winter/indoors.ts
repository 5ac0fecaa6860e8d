// Warm drinks, candles and the fireside.
import {
  band,
  box,
  design,
  figure,
  half,
  heart,
  k,
  placed,
  rect,
  S,
  slot,
  strip,
  triangle,
} from '../../../drawing'
import { mug, steam, teapot } from '../../../kits/cups'
import { fire, flame } from '../../../kits/fire'
import { crystal } from '../../../kits/weather'
import { lyingLogs, toastedMarshmallow } from './snowfield'

/**
 * Lists the indoor winter shapes, each with a function that draws it when called; the logs and the
 * toasted marshmallow come ready from the snowfield module. Both mugs share one kit drawing and
 * differ in pattern and steam. Cocoa steam is placed at -58 rather than -42, because the
 * marshmallows reach up to y -50. The candles all end at y 0.72, and each flame is set 0.2 above
 * its candle's top: the first has its top at 0.41 - 0.31 = 0.1 and its flame at -0.1. Changing a
 * candle's height therefore means moving its centre and its flame as well.
 */
export const COSY = [
  design('winCocoa', 'Mug of cocoa', 'cocoa, hot chocolate, mug, marshmallows', () => [
    ...mug(crystal(17, 4)),
    box(-28, -50, -12, -36.5, 4),
    box(-8, -50, 8, -36.5, 4),
    box(12, -50, 28, -36.5, 4),
    ...steam(2, 32).map((wisp) => wisp.at(-2, -58)),
  ]),
  design('winSteamMug', 'Steaming mug', 'mug, steam, hot drink, tea, coffee', () => [
    ...mug(
      slot(k`-26 -10, -14 -18, -2 -10, 10 -18, 22 -10`, 4.4),
      slot(k`-26 12, -14 4, -2 12, 10 4, 22 12`, 4.4),
    ),
    ...steam(3, 34).map((wisp) => wisp.at(-2, -42)),
  ]),
  design('winTeapot', 'Teapot', 'teapot, tea', () => teapot()),
  design('winHotBottle', 'Hot water bottle', 'hot water bottle, warm, cosy', () => [
    half`0 -38, 10 -38 c, 14 -30, 34 -24, 38 -10, 38 46, 30 58, 0 60`.holed(
      heart().at(0, 12, 0, 17),
      slot(k`-24 44, 24 44`, 4),
    ),
    k`-8 -36 c, -16 -54 c, 16 -54 c, 8 -36 c`,
    box(-8, -66, 8, -52, 3),
  ]),
  figure('winBlanket', 'Folded blanket', () => [
    rect(0.88, 0.15).chamfered(0.05).at(0, -0.48),
    rect(0.85, 0.15).chamfered(0.05).at(0.02, -0.12),
    rect(0.82, 0.15).chamfered(0.05).at(0.04, 0.24),
    band(0.09, rect(0.86, 0.2).chamfered(0.06).at(0.06, 0.66)),
    placed(rect(0.045, 0.11), k`-0.5 0.66, -0.16 0.66, 0.18 0.66, 0.52 0.66`),
  ]),
  figure('winLantern', 'Winter lantern', () => [
    band(0.11, rect(0.44, 0.5).chamfered(0.1).at(0, 0.14)),
    rect(0.56, 0.11).chamfered(0.05).at(0, -0.44),
    rect(0.56, 0.11).chamfered(0.05).at(0, 0.74),
    strip(0.08, k`-0.24 -0.52, 0 -0.9, 0.24 -0.52`),
    triangle(0.12, 0.22).at(0, 0.2),
  ]),
  design('winLogStack', 'Log stack', 'logs, firewood, stack', lyingLogs),
  figure('winCandles', 'Winter candles', () => [
    rect(0.16, 0.31).at(-0.5, 0.41),
    rect(0.16, 0.43).at(0, 0.29),
    rect(0.16, 0.25).at(0.5, 0.47),
    placed(flame(0.2), k`-0.5 -0.1, 0 -0.34, 0.5 0.02`),
    rect(0.9, 0.13).chamfered(0.05).at(0, 0.82),
  ]),
  design('winMarshmallow', 'Toasted marshmallow', 'marshmallow, toasted, stick, fire', toastedMarshmallow),
  figure('winFireside', 'Fireside', () => [
    band(0.14, rect(0.9, 0.72).chamfered(0.2, 0, 1).at(0, 0.1)),
    rect(S, 0.08).at(0, -0.76),
    fire().at(0, 0.1, 0, 0.62),
    strip(0.1, k`-0.5 0.56, 0.5 0.56`),
  ]),
]
