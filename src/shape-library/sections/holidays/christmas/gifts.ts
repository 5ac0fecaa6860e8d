// Presents and ribbons.
import {
  around,
  band,
  beneath,
  both,
  box,
  design,
  disc,
  figure,
  k,
  layered,
  rect,
  S,
  slot,
  star,
  strip,
} from '../../../drawing'
import { bow } from '../../../kits/holidays'
import { ribbonBow } from './finery'

/**
 * Each entry hands over a function that builds its pieces, so the order inside that function is
 * the drawing's order. The parcel depends on it: both turns its two boxes into four pieces at
 * indexes 0 to 3, and whatever follows belongs to the bow. Those four go through beneath with the
 * bow's pieces, while the bow passes unchanged, so adding a box means changing both fours. The tag
 * is drawn upright and then every piece gets the same turn of 20, which keeps the string in its
 * hole. The rosette's folds are made round the origin before they move to the disc's centre at 0
 * -18.
 */
export const GIFTS = [
  figure('xmasGift', 'Gift box', () => [
    both(rect(0.34, 0.38).at(0.42, 0.52)),
    both(rect(0.38, 0.11).at(0.46, -0.06)),
    bow(0, -0.47, 0.6),
  ]),
  figure('xmasGiftTall', 'Tall gift', () => [
    both(rect(0.2, 0.56).at(0.27, 0.38)),
    both(rect(0.24, 0.1).at(0.3, -0.36)),
    bow(0, -0.66, 0.5),
  ]),
  figure('xmasGiftStack', 'Gift stack', () => [
    both(rect(0.36, 0.22).at(0.42, 0.7)),
    both(rect(0.24, 0.18).at(0.3, 0.22)),
    both(rect(0.14, 0.15).at(0.2, -0.2)),
    bow(0, -0.52, 0.4),
  ]),
  design('xmasBow', 'Ribbon bow', 'bow, ribbon, gift, christmas', ribbonBow),
  design('xmasRosette', 'Ribbon rosette', 'rosette, ribbon, award, gift', () => [
    ...layered(
      [
        disc(16, 24).at(0, -18),
        around(8, k`18 -5 c, 40 -15 c, 43 0, 40 15 c, 18 5 c`).map((fold) => fold.at(0, -18)),
        both(k`2 10 c, 24 6 c, 38 58 c, 24 52 c, 16 64 c`),
      ],
      { gap: 3.4 },
    ),
  ]),
  figure('xmasTag', 'Gift tag', () =>
    [
      k`-0.3 -0.8, 0.3 -0.8, 0.6 -0.46, 0.6 0.9, -0.6 0.9, -0.6 -0.46`.holed(
        disc(0.11, 9).at(0, -0.54),
        star(5, 0.34).at(0, 0.24),
      ),
      strip(0.06, k`0 -0.62, 0.2 -0.95, 0.5 -0.95`),
    ].map((piece) => piece.turned(20)),
  ),
  figure('xmasGiftBag', 'Gift bag', () => [
    k`-0.6 -0.28, 0.6 -0.28, 0.6 0.9, -0.6 0.9`.holed(star(5, 0.36).at(0, 0.32)),
    strip(0.08, k`-0.3 -0.26, -0.28 -0.66, -0.14 -0.82, 0.14 -0.82, 0.28 -0.66, 0.3 -0.26`),
  ]),
  design('xmasCracker', 'Cracker', 'christmas cracker, cracker, pull', () => [
    box(-30, -17, 30, 17, 3).holed(star(5, 11, 5), slot(k`-22 -10, -22 10`, 4), slot(k`22 -10, 22 10`, 4)),
    both(
      k`30 -6 c, 36 -6 c, 46 -17 c, 70 -17 c, 64 -10 c, 70 -4 c, 64 2 c, 70 9 c, 66 17 c, 46 17 c, 36 6 c,
        30 6 c`.holed(slot(k`50 -7, 58 -7`, 3), slot(k`50 7, 58 7`, 3)),
    ),
    box(28, -7, 40, 7),
    box(-40, -7, -28, 7),
    star(4, 11, 4).at(0, -36),
    star(4, 9, 3.6).at(24, -32),
    star(4, 9, 3.6).at(-24, -32),
  ]),
  figure('xmasParcel', 'Parcel', () =>
    [both(rect(0.36, 0.26).at(0.46, -0.36), rect(0.36, 0.26).at(0.46, 0.36)), bow(0, 0, 0.4)]
      .flat()
      .flatMap((piece, i, all) => (i < 4 ? beneath(piece, ...all.slice(4)) : [piece])),
  ),
  figure('xmasGiftFrame', 'Gift frame', { regular: true }, () => [
    band(0.12, rect(S).chamfered(0.1)),
    band(0.06, rect(S).chamfered(0.1), 0.2),
    bow(0, -0.8, 0.44),
  ]),
]
