// Banners, badges and frames.
import { band, both, figure, k, ngon, placed, rect, S, strip, triangle, without } from '../../../drawing'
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
  figure('tgBonnetHat', 'Pilgrim bonnet', () => [
    k`-0.1 -0.8, 0.3 -0.7, 0.56 -0.4, 0.6 0, 0.4 0.36, 0.1 0.5, 0.02 0.1, -0.14 -0.3`,
    k`-0.24 -0.84, -0.28 -0.3, -0.14 0.1, -0.06 0.56, -0.3 0.62, -0.52 0.2, -0.6 -0.4`,
    strip(0.1, k`0 0.5, 0.14 0.95`),
    strip(0.1, k`-0.02 0.5, -0.26 0.92`),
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
  figure('tgHayBale', 'Hay bale', () => [
    without(
      rect(0.86, 0.5).chamfered(0.1).at(0, 0.1),
      ...placed(rect(0.04, 0.7), k`-0.4 0.1, 0.4 0.1`),
      strip(0.07, k`-0.24 -0.16, 0.2 -0.1`),
      strip(0.07, k`-0.16 0.12, 0.24 0.08`),
      strip(0.07, k`-0.22 0.34, 0.16 0.38`),
    ),
    both(strip(0.06, k`0.6 -0.36, 0.72 -0.6`), strip(0.06, k`0.2 -0.36, 0.14 -0.62`)),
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
