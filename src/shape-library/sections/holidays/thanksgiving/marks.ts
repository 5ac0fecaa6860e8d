// Banners, badges and frames.
import {
  band,
  both,
  crease,
  design,
  each,
  figure,
  fused,
  half,
  k,
  ngon,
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
import { mayflower, pilgrimHat } from './pilgrims'

export const MARKS = [
  design('tgHat', 'Pilgrim hat', 'pilgrim hat, hat, buckle, pilgrim', pilgrimHat),
  figure('tgHatBuckle', 'Buckled hat', () => [
    k`-0.3 -0.86, 0.3 -0.86, 0.41 -0.1, -0.41 -0.1`,
    both(k`0.28 0, 0.43 0, 0.48 0.34, 0.28 0.34`),
    band(0.07, rect(0.2, 0.17).at(0, 0.17)),
    rect(S, 0.12).chamfered(0.06).at(0, 0.54),
  ]),
  design('tgBonnetHat', 'Pilgrim bonnet', 'pilgrim bonnet, bonnet, pilgrim woman', () =>
    fused(half`0 -56, 20 -51, 44 -34, 56 6, 90 40 c, 42 60 c, 0 60`, both(stroke(9, k`50 50, 34 90`))).holed(
      crease(k`-58 22, -30 32, 0 35, 30 32, 58 22`, 6),
      crease(k`0 -40, 0 18`, 5),
      both(crease(k`20 -36, 27 12`, 5)),
    ),
  ),
  design('tgShip', 'Mayflower', 'mayflower, ship, galleon, pilgrims, sailing ship', mayflower),
  figure('tgCabinHarvest', 'Harvest cabin', () => [
    placed(rect(0.72, 0.1), k`0 0.02, 0 0.28, 0 0.54, 0 0.8`).flatMap((log) =>
      without(log, rect(0.2, 0.6).at(0, 0.6)),
    ),
    rect(0.12, 0.26).at(0, 0.64),
    triangle(S, 0.34).at(0, -0.46),
  ]),
  design('tgHayBale', 'Hay bale', 'hay bale, straw bale, twine', () => [
    k`-68 -8 c, 26 -8 c, 26 42 c, -68 42 c`.holed(
      each([-46, 4], (x) => slot(k`${x} -3, ${x} 37`, 4)),
      slot(k`-62 6, -52 4`, 3),
      slot(k`-62 22, -53 24`, 3),
      slot(k`-38 8, -22 4`, 3),
      slot(k`-20 16, -4 19`, 3),
      slot(k`-38 26, -24 23`, 3),
      slot(k`-18 32, -5 29`, 3),
      slot(k`11 10, 20 8`, 3),
      slot(k`11 26, 20 28`, 3),
    ),
    k`-66 -12 c, -40 -36 c, 56 -36 c, 28 -12 c`.holed(
      slot(k`-41 -16, -20 -33`, 4),
      slot(k`7 -16, 30 -33`, 4),
    ),
    k`30 -9 c, 60 -35 c, 60 14 c, 30 41 c`.holed(
      slot(k`37 0, 53 -14`, 3),
      slot(k`37 14, 53 0`, 3),
      slot(k`37 28, 53 14`, 3),
    ),
    stroke(4, k`-80 48, -64 44`),
    stroke(4, k`-50 49, -30 47`),
    stroke(4, k`-8 47, 12 50`),
    stroke(4, k`38 46, 56 40`),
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
