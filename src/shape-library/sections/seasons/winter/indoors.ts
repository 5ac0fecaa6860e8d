// Warm drinks, candles and the fireside.
import {
  arc,
  band,
  box,
  design,
  disc,
  figure,
  half,
  heart,
  k,
  placed,
  rect,
  row,
  S,
  slot,
  strip,
  trapezoid,
  triangle,
} from '../../../drawing'
import { fire, flame } from '../../../kits/fire'
import { logEnd } from '../../../kits/harvest'

export const COSY = [
  figure('winCocoa', 'Mug of cocoa', () => [
    band(0.12, trapezoid(0.5, 0.42, 0.5).at(-0.14, 0.28)),
    rect(0.58, 0.09).chamfered(0.04).at(-0.14, -0.28),
    band(0.11, disc(0.34, 12).at(0.56, 0.3)),
    strip(0.075, k`-0.32 -0.5, -0.2 -0.72, -0.34 -0.9`),
    strip(0.075, k`-0.14 -0.5, -0.02 -0.72, -0.16 -0.9`),
    strip(0.075, k`0.04 -0.5, 0.16 -0.72, 0.02 -0.9`),
  ]),
  figure('winSteamMug', 'Steaming mug', () => [
    band(0.12, rect(0.48, 0.38).chamfered(0.08).at(-0.12, 0.4)),
    band(0.11, disc(0.3, 12).at(0.52, 0.42)),
    rect(0.56, 0.08).chamfered(0.03).at(-0.12, -0.06),
    strip(0.08, k`-0.36 -0.24, -0.22 -0.56, -0.38 -0.88`),
    strip(0.08, k`-0.1 -0.24, 0.04 -0.56, -0.12 -0.88`),
    strip(0.08, k`0.16 -0.24, 0.3 -0.56, 0.14 -0.88`),
  ]),
  figure('winTeapot', 'Teapot', () => [
    k`-0.46 -0.14, 0.4 -0.14, 0.56 0, 0.72 -0.3, 0.95 -0.42, 0.86 -0.16, 0.7 0.3, 0.5 0.56, 0.3 0.7,
      -0.36 0.7, -0.58 0.5, -0.64 0.2`,
    strip(0.11, arc(0.3, 62, 300, 8, -0.66, 0.2)),
    k`-0.4 -0.24, -0.24 -0.42, 0.18 -0.42, 0.34 -0.24`,
    disc(0.11, 9).at(-0.03, -0.5),
  ]),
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
  figure('winLogStack', 'Log stack', { regular: true }, () => [
    row(3, 0.62, logEnd().at(-0.62, 0.6)),
    row(2, 0.62, logEnd().at(-0.31, 0.06)),
    logEnd().at(0, -0.48),
  ]),
  figure('winCandles', 'Winter candles', () => [
    rect(0.16, 0.31).at(-0.5, 0.41),
    rect(0.16, 0.43).at(0, 0.29),
    rect(0.16, 0.25).at(0.5, 0.47),
    placed(flame(0.2), k`-0.5 -0.1, 0 -0.34, 0.5 0.02`),
    rect(0.9, 0.13).chamfered(0.05).at(0, 0.82),
  ]),
  figure('winMarshmallow', 'Toasted marshmallow', () => [
    strip(0.075, k`-0.9 0.86, 0.42 -0.4`),
    rect(0.24).chamfered(0.08).at(0.56, -0.54),
    rect(0.22).chamfered(0.08).at(0.22, -0.22),
  ]),
  figure('winFireside', 'Fireside', () => [
    band(0.14, rect(0.9, 0.72).chamfered(0.2, 0, 1).at(0, 0.1)),
    rect(S, 0.08).at(0, -0.76),
    fire().at(0, 0.1, 0, 0.62),
    strip(0.1, k`-0.5 0.56, 0.5 0.56`),
  ]),
]
