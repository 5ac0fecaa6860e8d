// Banners, badges and frames.
import {
  band,
  both,
  design,
  disc,
  dot,
  each,
  figure,
  fringe,
  half,
  k,
  ngon,
  oval,
  placed,
  rect,
  S,
  slot,
  strip,
  stroke,
  triangle,
  without,
} from '../../../drawing'
import { swallowtail } from '../../../kits/emblems'
import { scarecrow } from '../../../kits/holidays'
import { leaf, mapleLeaf } from '../../../kits/plants'

export const MARKS = [
  figure('tgHat', 'Pilgrim hat', () => [
    k`-0.3 -0.86, 0.3 -0.86, 0.48 0.34, -0.48 0.34`,
    rect(S, 0.12).chamfered(0.06).at(0, 0.54),
  ]),
  figure('tgHatBuckle', 'Buckled hat', () => [
    k`-0.3 -0.86, 0.3 -0.86, 0.41 -0.1, -0.41 -0.1`,
    both(k`0.28 0, 0.43 0, 0.48 0.34, 0.28 0.34`),
    band(0.07, rect(0.2, 0.17).at(0, 0.17)),
    rect(S, 0.12).chamfered(0.06).at(0, 0.54),
  ]),
  design('tgBonnetHat', 'Pilgrim bonnet', 'pilgrim bonnet, bonnet, pilgrim woman', () => [
    half`0 -58, 30 -52, 46 -26, 44 4, 52 26 c, 28 24 c, 12 30, 0 32`.holed(oval(27, 32, 26).at(0, -6)),
    oval(22.5, 27.5, 24)
      .at(0, -6)
      .holed(dot(-8, -8, 2.8), dot(8, -8, 2.8), slot(k`-8 6, 0 10, 8 6`, 3)),
    both(k`3 32 c, 16 24, 28 26, 28 40, 16 46, 3 40 c`, stroke(6, k`2 38, 10 50, 16 62`)),
    disc(6, 14).at(0, 36),
  ]),
  figure('tgShip', 'Mayflower', () => [
    k`-0.95 0.2, -0.6 0.2, -0.56 0.34, 0.5 0.34, 0.54 0.1, 0.92 0.1, 0.7 0.78, -0.7 0.78`,
    k`-0.62 -0.5, -0.1 -0.5, -0.04 -0.2, -0.1 0.12, -0.62 0.12, -0.54 -0.2`,
    k`0.04 -0.66, 0.56 -0.66, 0.62 -0.3, 0.56 0, 0.04 0, 0.12 -0.3`,
    strip(0.07, k`0.28 -0.95, 0.28 0.4`),
    strip(0.07, k`-0.36 -0.8, -0.36 0.4`),
  ]),
  figure('tgCabinHarvest', 'Harvest cabin', () => [
    placed(rect(0.72, 0.1), k`0 0.02, 0 0.28, 0 0.54, 0 0.8`).flatMap((log) =>
      without(log, rect(0.2, 0.6).at(0, 0.6)),
    ),
    rect(0.12, 0.26).at(0, 0.64),
    triangle(S, 0.34).at(0, -0.46),
  ]),
  design('tgHayBale', 'Hay bale', 'hay bale, straw bale, twine', () => [
    k`-58 -26 c, ${fringe(k`-58 -26, 58 -26`, 12, 5, { lean: 0.1 })}, 58 -26 c, 58 34 c, ${fringe(k`58 34, -58 34`, 12, 5, { lean: 0.1 })}, -58 34 c`.holed(
      each([-24, 24], (x) => slot(k`${x} -20, ${x} 28`, 5)),
      each([-12, 4, 20], (y) => [
        slot(k`-50 ${y}, -34 ${y - 3}`, 3.4),
        slot(k`-12 ${y}, 10 ${y - 3}`, 3.4),
        slot(k`34 ${y}, 50 ${y - 3}`, 3.4),
      ]).flat(),
    ),
    stroke(5, k`-70 42, 70 42`),
  ]),
  figure('tgScarecrow', 'Scarecrow', () => scarecrow()),
  figure('tgBanner', 'Harvest banner', () => [
    swallowtail(S, 0.24, 0.6, 0.16).at(0, 0.2),
    mapleLeaf(0.3).at(0, -0.4),
    both(leaf(0.44, 0.22).at(0.4, -0.24, 60)),
  ]),
  figure('tgBadge', 'Harvest badge', { regular: true }, () => [
    band(0.11, ngon(8, S, -67.5)),
    band(0.06, ngon(8, S, -67.5), 0.19),
    mapleLeaf(0.46).at(0, -0.06),
    strip(0.08, k`0 0.1, 0.03 0.5`),
  ]),
]
