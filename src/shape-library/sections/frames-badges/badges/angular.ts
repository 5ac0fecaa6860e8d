// Seals and stars of straight edges.
import {
  band,
  both,
  design,
  disc,
  figure,
  layered,
  rect,
  S,
  shape,
  solo,
  star,
  together,
  without,
} from '../../../drawing'
import { bannerRibbon } from '../../../kits/banner-ribbons'
import { chevronAt, laurel, post, rule, shield, studs } from '../../../kits/emblems'
import { bitten } from '../../../kits/plates'
import { pleats, swallowTail } from '../../../kits/rosettes'

/**
 * Gives a whole disc, which turns into an open hoop only where a caller passes it to band. The
 * starburst uses it as a hole, and the star cut-out as the plate that loses a star.
 */
const ring = (radius = S) => disc(radius, 32)
/**
 * Holds the outer radius at S, so entries differ only in tips, inner radius and flat. The inner
 * radius rises with the number of tips to keep crowded notches shallow: 0.78 for 8 tips, 0.88 for
 * 24. The pinked seals leave flat out and so get 0.
 */
const seal = (tips: number, inner: number, flat = 0) => star(tips, S, inner, { flat })

/**
 * Each entry hands over a function, not finished geometry. Entries made with design measure in
 * tens of units, the others in fractions around S, so numbers can't be copied from one kind to the
 * other. In the ribboned rosette the hole of 18.5 and the disc of 15 leave an open ring 3.5 wide;
 * enlarging the disc closes it.
 */
export const ANGULAR_SEALS = [
  solo('bdgSealAngular8', 'Angular seal (8)', { regular: true }, () => seal(8, 0.78, 0.42)),
  solo('bdgSealAngular12', 'Angular seal (12)', { regular: true }, () => seal(12, 0.82, 0.42)),
  solo('bdgSealAngular16', 'Angular seal (16)', { regular: true }, () => seal(16, 0.85, 0.4)),
  solo('bdgSealAngular24', 'Angular seal (24)', { regular: true }, () => seal(24, 0.88, 0.38)),
  solo('bdgSealPinked16', 'Pinked seal (16)', { regular: true }, () => seal(16, 0.8)),
  solo('bdgSealPinked28', 'Pinked seal (28)', { regular: true }, () => seal(28, 0.87)),
  shape('bdgSealRing', 'Seal ring', { regular: true }, () => band(0.16, seal(16, 0.85, 0.4))),
  shape('bdgSealDouble', 'Double seal', { regular: true }, () => [
    band(0.13, seal(20, 0.86, 0.4)),
    band(0.06, ring(0.6)),
  ]),
  shape('bdgSealStud', 'Studded seal', { regular: true }, () => [
    band(0.14, seal(16, 0.84, 0.4)),
    studs(8, 0.56, 0.1),
  ]),
  solo('bdgRosetteAngular', 'Angular rosette', { regular: true }, () => seal(10, 0.62, 0.5)),
  design('bdgRosetteRibbon', 'Rosette & ribbons', () => [
    ...layered([pleats(16, 38, 'pointed').holed(disc(18.5, 24)), both(swallowTail(82, 15, -30))]),
    disc(15, 24),
  ]),
  design('bdgRosetteTails', 'Rosette & tails', () =>
    layered([pleats(12, 36).holed(disc(17, 30)), both(swallowTail(72, 18).at(11.5, 0))]),
  ),
  figure('bdgSealNotched', 'Notched seal', () => band(0.13, bitten(8, S, 0.15))),
  shape('bdgSealQuartered', 'Quartered seal', { regular: true }, () => [
    band(0.12, seal(16, 0.85, 0.4)),
    rule(0, 0.66, 0.04),
    post(0, 0.66, 0.04),
  ]),
]

/**
 * Star in disc keeps the star as a piece of its own inside a rim, while the cut-out badge takes
 * the star away from the disc. Heights grow downwards, so a star at a negative height stands above
 * its ribbon, bar or chevrons. The two chevrons under the last star are one form moved by 0.3: 0.5
 * and 0.12 become 0.8 and 0.42.
 */
export const STARS = [
  solo('bdgSheriff5', 'Sheriff star (5)', { regular: true }, () => seal(5, 0.46, 0.28)),
  solo('bdgSheriff6', 'Sheriff star (6)', { regular: true }, () => seal(6, 0.52, 0.28)),
  solo('bdgSheriff7', 'Sheriff star (7)', { regular: true }, () => seal(7, 0.56, 0.26)),
  shape('bdgSheriffRing', 'Sheriff star (ring)', { regular: true }, () => band(0.12, seal(6, 0.5, 0.28))),
  shape('bdgStarInDisc', 'Star in disc', { regular: true }, () => [band(0.1, ring()), star(5, 0.62)]),
  shape('bdgStarCutDisc', 'Star cut-out badge', { regular: true }, () => without(ring(), star(5, 0.68))),
  design('bdgStarRibbon', 'Star & ribbon', () => [
    star(5, 36, 16).at(0, -25),
    together(bannerRibbon({ across: 40, down: 10, drop: 8, tail: 15, notch: 8 }), 0, 22),
  ]),
  figure('bdgStarBar', 'Star bar badge', () => [
    band(0.09, rect(S, 0.24).at(0, 0.42)),
    star(5, 0.5).at(0, -0.4),
  ]),
  figure('bdgStarCluster', 'Star cluster', () => [
    star(5, 0.5).at(0, -0.36),
    both(star(5, 0.36).at(0.56, 0.3, 12)),
  ]),
  shape('bdgStarBurstBadge', 'Starburst badge', { regular: true }, () => [
    seal(16, 0.74, 0.2).holed(ring(0.58)),
    band(0.09, ring(0.5)),
  ]),
  shape('bdgStarStud', 'Studded star', { regular: true }, () => [
    band(0.12, seal(5, 0.44, 0.26)),
    studs(5, 0.45, 0.07),
  ]),
  shape('bdgStarLaurel', 'Star & laurel', { regular: true, fit: 'proportions' }, () => [
    star(5, 0.44).at(0, -0.08),
    laurel(5, 0.82),
  ]),
  shape('bdgStarShield', 'Star shield badge', () => [band(0.11, shield()), star(5, 0.44).at(0, -0.22)]),
  figure('bdgStarChevron', 'Star & chevron badge', () => [
    star(5, 0.42).at(0, -0.52),
    chevronAt(0.17, 0.72, 0.5, 0.12),
    chevronAt(0.17, 0.72, 0.8, 0.42),
  ]),
]
