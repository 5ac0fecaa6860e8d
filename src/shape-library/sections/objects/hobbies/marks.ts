// Plates, badges and ribbons of hobbies.
import {
  band,
  both,
  design,
  disc,
  figure,
  fused,
  k,
  layered,
  ngon,
  rect,
  rhomb,
  rosette,
  S,
  star,
  stroke,
  trapezoid,
} from '../../../drawing'
import { shield, swallowtail } from '../../../kits/emblems'
import { pleats, swallowTail } from '../../../kits/rosettes'
import { bluntStar, plate, roundArch, seal } from '../../../kits/signs'
import { palette } from './art'
import { guitar, quaver } from './music'

/**
 * A ring centred on the origin, so that each mark can place it: the arch lifts it by 0.22, the
 * diamond uses it as it is, and the banner halves it to a radius of 0.13. A change here alters all
 * three.
 */
const cotton = disc(0.26, 14).holed(disc(0.11, 10))

/**
 * Marks combine a backing with a motif, and borrowed motifs must be scaled to fit it. The guitar
 * comes in the larger design units, so its octagon has radius 84 instead of 1 and its band is 0.12
 * * 84, about 10; the guitar itself shrinks to 0.78. The award's star reaches 15 inside a hole of
 * radius 22, which leaves 7 clear at the points. On the prize ribbon the figure 1 is cut before
 * the rosette moves up by 20, so the cut travels with it.
 */
export const MARKS = [
  figure('hobStamp', 'Postage stamp', () => [
    rect(0.8, 0.93).notched([0, 1, 2, 3], { width: 0.5, depth: 0.06, count: 6 }).holed(rect(0.55, 0.68)),
    bluntStar(0.4),
  ]),
  design('hobRosette', 'Award rosette', 'award, rosette, prize, winner', () => [
    layered([pleats(18, 40, 'pointed').holed(disc(22, 36)), both(swallowTail(84, 19, -20).at(7, 0))], {
      gap: 3,
    }),
    star(5, 15, 7),
  ]),
  figure('hobPalettePlate', 'Palette plate', () => [
    plate(rect(S, 0.78).chamfered(0.16)),
    palette().at(0, 0, 0, 0.48),
  ]),
  figure('hobNotePlate', 'Music plate', () => [plate(roundArch(0.72, 0.9, 0.9)), quaver(0.02, 0.06, 0.6)]),
  figure('hobCameraBadge', 'Camera badge', { regular: true }, () => [
    seal(16),
    rect(0.4, 0.25).chamfered(0.06).at(0, 0.05).holed(disc(0.14, 9).at(0, 0.05)),
    trapezoid(0.1, 0.15, 0.07).at(0, -0.25),
  ]),
  figure('hobBookPlate', 'Book plate', () => [
    plate(rect(0.78, 0.9).chamfered(0.2, 0, 1)),
    both(k`0.03 -0.18, 0.16 -0.26, 0.42 -0.22, 0.42 0.3, 0.16 0.26, 0.03 0.34`),
  ]),
  figure('hobGuitarBadge', 'Guitar badge', { regular: true }, () => [
    band(0.12 * 84, ngon(8, 84, -67.5)),
    guitar().map((piece) => fused(piece.at(0, 4, 0, 0.78))),
  ]),
  figure('hobCraftBanner', 'Craft banner', () =>
    swallowtail(S, 0.32, 0.6, 0.18).holed(both(bluntStar(0.19).at(0.46, 0)), cotton.whole().scaled(0.5)),
  ),
  design('hobRibbonAward', 'Prize ribbon', 'prize ribbon, first prize, award, winner', () =>
    layered(
      [
        rosette(12, 36, 3)
          .holed(fused(stroke(7, k`-7 -8, 2 -15 c, 2 14`, 'butt'), stroke(6, k`-7 14, 11 14`, 'butt')))
          .at(0, -20),
        both(k`2 8 c, 24 2 c, 32 62 c, 20 54 c, 9 64 c`),
      ],
      { gap: 3.4 },
    ),
  ),
  figure('hobHobbyShield', 'Hobby shield', () => [plate(shield(S, 0.9)), quaver(0, -0.1, 0.5)]),
  figure('hobDiamondMark', 'Hobby diamond', { regular: true }, () => [plate(rhomb(S)), cotton]),
  figure('hobArchPlate', 'Hobby arch', () => [
    plate(roundArch(0.66, 0.94, 0.88)),
    cotton.at(0, -0.22),
    rect(0.34, 0.07).at(0, 0.36),
  ]),
]
