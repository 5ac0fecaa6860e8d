// Banners, badges and frames.
import {
  band,
  both,
  crease,
  design,
  each,
  figure,
  fused,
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

/**
 * Figure entries are drawn in units of about 1, design entries in tens. In the cabin, the logs are
 * cut by a rectangle wider than the door, 0.2 against 0.12 to each side, which leaves 0.08 clear;
 * a cut log can fall into several pieces, hence the flatMap. The hay bale's front, top and end are
 * separate outlines kept 4 apart: the front starts at -8 and the top ends at -12, the front ends
 * at 26 and the end face starts at 30. The badge's second band follows the same octagon, set in by
 * 0.19.
 */
export const MARKS = [
  design('tgHat', 'Pilgrim hat', 'pilgrim hat, hat, buckle, pilgrim', pilgrimHat),
  figure('tgHatBuckle', 'Buckled hat', () => [
    k`-0.3 -0.86, 0.3 -0.86, 0.41 -0.1, -0.41 -0.1`,
    both(k`0.28 0, 0.43 0, 0.48 0.34, 0.28 0.34`),
    band(0.07, rect(0.2, 0.17).at(0, 0.17)),
    rect(S, 0.12).chamfered(0.06).at(0, 0.54),
  ]),
  design('tgBonnetHat', 'Pilgrim bonnet', 'pilgrim bonnet, bonnet, pilgrim woman', () => [
    k`6 -50 c, -14 -54, -38 -46, -52 -24, -54 2, -44 24, -28 38 c, -14 32, 0 30, 6 30 c, 1 4, 1 -24`.holed(
      crease(k`-8 -34, -28 -28, -40 -14`, 5),
      crease(k`-10 -8, -28 -4, -40 6`, 5),
      crease(k`-8 16, -20 19, -28 26`, 5),
    ),
    fused(
      k`14 -57 c, 32 -56, 48 -50, 58 -42 c, 48 -18, 46 10, 50 36 c, 38 40, 26 38, 14 34 c, 8 6, 8 -28`,
      stroke(8, k`30 34, 20 54, 2 68`),
      stroke(8, k`32 34, 38 58, 34 82`),
    ),
  ]),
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
