// Shields and crests, and gears.
import {
  around,
  band,
  beneath,
  design,
  disc,
  figure,
  gear,
  half,
  heraldShield,
  k,
  ngon,
  rect,
  S,
  shape,
  solo,
  without,
} from '../../../drawing'
import { ribboned } from '../../../kits/banner-ribbons'
import { bolt, chevronAt, crown, laurel, post, rule, shield, wings } from '../../../kits/emblems'

/**
 * Gives a whole disc: gears use it as the hole to take away, and band makes a rim of it.
 */
const ring = (radius = S) => disc(radius, 32)

/**
 * In the ruled shield the second band is set in by 0.15, past the 0.1 of the first, so 0.05 stays
 * open between them. The chief is a line cut out of the shield, whereas the quartered badge adds
 * its rule and post as pieces inside a rim.
 */
export const SHIELDS = [
  solo('bdgShieldAngular', 'Angular shield', () => shield()),
  solo('bdgShieldPointed', 'Pointed shield badge', () => shield(S, S, 0.06)),
  solo(
    'bdgShieldFlat',
    'Flat-base shield badge',
    () => k`${-S} ${-S}, ${S} ${-S}, ${S} 0.3, 0.5 ${S}, -0.5 ${S}, ${-S} 0.3`,
  ),
  shape('bdgShieldRule', 'Shield (ruled)', () => [band(0.1, shield()), band(0.05, shield(), 0.15)]),
  shape('bdgShieldChief', 'Shield & chief', () => without(shield(), rule(-0.44, 1.1, 0.045))),
  design('bdgShieldRibbon', 'Shield & ribbon badge', () =>
    ribboned([heraldShield().scaled(42, 54)], 24, { across: 38, down: 9 }),
  ),
  figure('bdgShieldWings', 'Winged shield badge', () => {
    // The same plate is drawn and passed to wings, so a change of its size reaches both.
    const plate = shield(0.44, 0.56, 0.12)
    return [plate, wings(plate, 0.8)]
  }),
  solo(
    'bdgCrestStep',
    'Stepped crest',
    () => half`0 -0.78, 0.5 -0.78, 0.5 ${-S}, ${S} ${-S}, ${S} 0.1, 0 ${S}`,
  ),
  figure('bdgCrestCrown', 'Crowned crest', () => [
    shield(0.66, 0.62, 0.12).at(0, 0.33),
    crown(0.62, 0.58).map((piece) => piece.at(0, -0.37)),
  ]),
  figure('bdgShieldLaurel', 'Laurelled shield badge', () => [shield(0.47, 0.56, 0.12), laurel(7, 0.98)]),
  shape('bdgShieldQuarter', 'Quartered shield badge', () => [
    band(0.1, shield()),
    rule(-0.1, 0.74, 0.04),
    post(0, 0.68, 0.04).at(0, -0.1),
  ]),
  shape('bdgShieldChevrons', 'Chevroned shield', () => [
    band(0.1, shield()),
    chevronAt(0.1, 0.56, -0.02, -0.36),
    chevronAt(0.1, 0.5, 0.36, 0.06),
  ]),
  figure('bdgShieldStack', 'Shield stack badge', () => {
    // Each shield is narrower than the one before and 0.21 higher: the centres lie at 0.2, -0.01
    // and -0.22.
    const [front, middle, back] = [0.72, 0.58, 0.44].map((across, i) =>
      shield(across, 0.74, 0.12).at(0, 0.2 - 0.21 * i),
    )
    // Only the front shield stays whole; each of the others gives way to the one just before it.
    // The back one need not be compared with the front, because it is narrower than the middle one
    // and ends higher, so the middle already covers that part. The results are spread because
    // beneath gives a list.
    return [front, ...beneath(middle, front), ...beneath(back, middle)]
  }),
  shape('bdgShieldBolt', 'Bolt shield', () => [band(0.1, shield()), bolt(0.1, 0.6, [-0.06, 0.06])]),
]

/** A gear with a round hole: one that followed its teeth would have notches of its own. */
const gearRing = (wide: number, teeth: number, radius: number, root: number) =>
  without(gear(teeth, radius, root), ring(root - wide))

/**
 * The hole of a gear ring is its root less its width, so the wide ring opens to 0.76 - 0.24 =
 * 0.52. In the double gear the outer hole of 0.82 - 0.14 = 0.68 leaves 0.1 around the inner gear
 * of 0.58. Spokes reach from 0.46 - 0.2 = 0.26 to 0.66, overlapping the hub at 0.28 and the rim,
 * which starts at 0.62. Keep these overlaps when changing a radius, or the spokes come loose.
 */
export const GEARS = [
  solo('bdgGear8', 'Gear badge (8)', { regular: true }, () => gear(8, S, 0.66)),
  solo('bdgGear10', 'Gear badge (10)', { regular: true }, () => gear(10, S, 0.72)),
  solo('bdgGear16', 'Gear badge (16)', { regular: true }, () => gear(16, S, 0.8)),
  shape('bdgGearRingWide', 'Gear ring (wide)', { regular: true }, () => gearRing(0.24, 12, S, 0.76)),
  shape('bdgGearRingThin', 'Gear ring (thin)', { regular: true }, () => gearRing(0.12, 18, S, 0.84)),
  shape('bdgGearDouble', 'Double gear', { regular: true }, () => [
    gearRing(0.14, 16, S, 0.82),
    gearRing(0.1, 10, 0.58, 0.42),
  ]),
  shape('bdgGearSpoke', 'Spoked gear badge', { regular: true }, () => [
    gearRing(0.16, 12, S, 0.78),
    around(6, rect(0.2, 0.05), { radius: 0.46 }),
    band(0.1, ring(0.28)),
  ]),
  shape('bdgSprocket', 'Sprocket badge', { regular: true }, () =>
    without(gear(14, S, 0.8, { tooth: 0.42 }), ring(0.42)),
  ),
  shape('bdgGearShield', 'Gear & shield', { regular: true }, () => [
    gearRing(0.13, 14, S, 0.82),
    shield(0.4, 0.44),
  ]),
  shape('bdgGearBolt', 'Gear & bolt', { regular: true }, () => [
    gearRing(0.15, 12, S, 0.78),
    bolt(0.12, 0.5, [-0.04, 0.04]),
  ]),
  shape('bdgHexNut', 'Hex nut badge', { regular: true }, () => without(ngon(6), ngon(6, 0.52))),
  shape('bdgPistonBadge', 'Piston badge', { regular: true }, () => [
    band(0.1, ring()),
    [-0.47, -0.3].map((y) => rect(0.36, 0.05).at(0, y)),
    half`0 -0.19, 0.36 -0.19, 0.36 0.04, 0.12 0.1, 0.09 0.3, 0.22 0.38, 0.22 0.62, 0 0.62`.holed(
      ngon(8, 0.09).at(0, 0.48),
    ),
  ]),
]
