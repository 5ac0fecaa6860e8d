// Plates, windows and vessels.
import {
  around,
  band,
  both,
  disc,
  figure,
  fused,
  half,
  joined,
  k,
  rect,
  rhomb,
  S,
  sector,
  single,
  together,
  trapezoid,
} from '../../../drawing'
import { shield, swallowtail } from '../../../kits/emblems'
import { blaze } from '../../../kits/fire'
import { plume } from '../../../kits/plumes'
import { longCross, plate, pointedArch, ribbon, roundArch, seal } from '../../../kits/signs'
import { prayingHand } from './figures'
import { lotus } from './lotus'

/**
 * What lies on a plate is centred by eye rather than by rule: the tall cross moves up by 0.08 on
 * the roundel and by 0.16 on the shield, which narrows below. The prayer plate is the one drawing
 * here made at the larger scale. The praying hand is some 60 units high, so the plate's pieces are
 * enlarged 60 times to match it, and the hand is then reduced to 0.56 to fit inside. The bell's
 * ring runs from 150 to 390 degrees and leaves its opening at the bottom, where it meets the bell.
 */
export const MARKS = [
  figure('spirCrossRoundel', 'Cross roundel', { regular: true }, () => [
    plate(disc(S, 28)),
    longCross(0.2, 0.32, 0.34, 0.52).at(0, -0.08),
  ]),
  figure('spirLotusBadge', 'Lotus badge', { regular: true }, () => [
    seal(20),
    together(lotus(0.5, [38, 0.48], [70, 0.44]), 0, 0.24),
  ]),
  figure('spirOmPlate', 'Spiritual plate', () => [
    plate(rect(S, 0.78).chamfered(0.18)),
    blaze().at(0, 0.02, 0, 0.24),
    both(...[-30, 0, 30].map((turn) => k`0.32 -0.035, 0.52 -0.02, 0.52 0.02, 0.32 0.035`.turned(turn))),
  ]),
  figure('spirArchWindow', 'Arched window', () => [
    band(0.13, roundArch(0.62, 0.95, 0.86)),
    rect(0.05, 0.86).at(0, 0),
    [-0.24, 0.26].map((y) => rect(0.54, 0.05).at(0, y)),
  ]),
  figure('spirGothicWindow', 'Gothic window', () => [
    band(0.12, pointedArch(0.64, 0.95, 0.9)),
    both(pointedArch(0.19, 0.44, 0.52).at(0.25, 0.2)),
    disc(0.15, 10).at(0, -0.42),
  ]),
  figure('spirRoseWindow', 'Rose window', { regular: true }, () => [
    band(0.11, disc(S, 28)),
    around(8, plume(0.46, 0.34, { waist: 0.7, foot: 0.3 }), { radius: 0.3 }),
    disc(0.19, 12),
  ]),
  figure('spirBanner', 'Blessing banner', () =>
    swallowtail(S, 0.34, 0.6, 0.18).holed(
      longCross(0.1, 0.13, 0.14, 0.24).at(0, -0.05),
      both(rhomb(0.08, 0.1).at(0.42, 0)),
    ),
  ),
  figure('spirShieldCross', 'Cross shield', () => [
    plate(shield(S, 0.95)),
    longCross(0.2, 0.32, 0.32, 0.5).at(0, -0.16),
  ]),
  figure('spirRosette', 'Rosette', { regular: true }, () => [
    around(10, plume(0.5, 0.3), { radius: 0.42 }),
    band(0.1, disc(0.36, 14)),
  ]),
  figure('spirPrayerPlate', 'Prayer plate', () => [
    plate(roundArch(0.7, 0.95, 0.9)).map((piece) => piece.scaled(60)),
    both(fused(prayingHand()).at(1, 9, 0, 0.56)),
  ]),
  figure('spirBlessingRibbon', 'Blessing ribbon', ribbon),
  figure('spirChalice', 'Chalice', { soft: true }, () => [
    k`-0.5 -0.92, 0.5 -0.92, 0.46 -0.5, 0.3 -0.2, 0.08 -0.04, -0.08 -0.04, -0.3 -0.2, -0.46 -0.5`.holed(
      longCross(0.1, 0.14, 0.14, 0.22).at(0, -0.58),
    ),
    rect(0.08, 0.34).at(0, 0.22),
    rhomb(0.2, 0.14).at(0, 0.24),
    trapezoid(0.12, 0.46, 0.17).at(0, 0.7),
  ]),
  figure('spirBell', 'Bell', { soft: true }, () => [
    half`0 -0.56, 0.22 -0.56, 0.38 -0.36, 0.44 0.1, 0.62 0.42, 0 0.42`,
    rect(0.68, 0.09).chamfered(0.04).at(0, 0.5),
    disc(0.17, 10).at(0, 0.72),
    sector(0.2, 0.1, 150, 390, 12).at(0, -0.68),
  ]),
  figure('spirTrefoilPlate', 'Trefoil plate', { regular: true }, () => {
    // Size and distance are both 0.46, so the three circles pass through the middle of the plate
    // and leave no hole there. Their centres are about 0.8 apart, less than the 0.92 that two
    // radii make, so neighbours overlap.
    const lobes = around(3, disc(0.46, 20), { radius: 0.46 })
    // The lobes are joined into one outline before the band is made; three separate bands would
    // cross inside the plate. The small discs sit at 0.36, a little nearer to the middle than the
    // lobes' own centres.
    return [band(0.13, single(joined(...lobes)).whole()), around(3, disc(0.15, 10), { radius: 0.36 })]
  }),
]
