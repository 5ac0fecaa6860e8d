// Plates, crests and frames.
import { both, disc, figure, half, joined, rect, rhomb, S, star, together } from '../../../drawing'
import { quartered, shield, swallowtail } from '../../../kits/emblems'
import { bluntStar, moon, plate, pointedArch, ribbon, seal } from '../../../kits/signs'
import { bone, smallSkull } from './bones'

/**
 * The small skull without teeth is used on the plates, where fine slots would be lost. It sits at
 * 0.04 on the even plates but at -0.12 on the shield, which is broadest above.
 */
export const MARKS = [
  figure('spkBanner', 'Gothic banner', () =>
    swallowtail(S, 0.34, 0.6, 0.18).holed(moon(0.2).at(0.04, 0), both(star(4, 0.17, 0.07).at(0.42, 0))),
  ),
  figure('spkPlate', 'Gothic plate', () => [plate(rect(S, 0.8).chamfered(0.24)), smallSkull(0, 0.04, 0.54)]),
  figure('spkBadgeSkull', 'Skull badge', { regular: true }, () => [seal(16), smallSkull(0, 0.04, 0.54)]),
  figure('spkShield', 'Gothic shield', () => [plate(shield(S, 0.95)), smallSkull(0, -0.12, 0.56)]),
  figure('spkRoundelMoon', 'Moon roundel', { regular: true }, () => [
    plate(disc(S, 28)),
    moon(0.42).at(-0.06, 0),
    bluntStar(0.15).at(0.26, 0),
  ]),
  figure('spkArchPlate', 'Gothic arch plate', () => [
    plate(pointedArch(0.78, 0.95, 0.9)),
    smallSkull(0, 0.16, 0.5),
  ]),
  figure('spkCrestBones', 'Bone crest', () => [
    plate(half`0 -0.84, 0.9 -0.84, 0.9 0.1, 0 0.95`),
    [30, -30].map((turn) => bone(0.84, 0.13, turn).at(0, -0.12)),
  ]),
  figure('spkRibbon', 'Gothic ribbon', () => {
    // Relies on the order in which ribbon gives its pieces: the first has to be the broad middle,
    // as it alone gets the hole.
    const [middle, ...ends] = ribbon()
    // The crossed bones are joined first, so their crossing is part of one hole and not covered by
    // two. The ends are handed on unchanged as a nested list.
    return [middle.holed(together(joined(bone(0.52, 0.09, 26), bone(0.52, 0.09, -26)), 0, -0.22)), ends]
  }),
  figure('spkFrameGothic', 'Gothic frame', () => [
    plate(rect(0.8, S).chamfered(0.2)),
    quartered(star(4, 0.13, 0.06), 0.32, 0.46),
  ]),
  figure('spkDiamond', 'Gothic diamond', { regular: true }, () => [plate(rhomb(S)), bluntStar(0.28)]),
]
