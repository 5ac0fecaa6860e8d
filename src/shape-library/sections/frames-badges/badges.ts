/*
 * Defines seals, plaques, stars, shields, gears and rank marks as lists of catalogue entries and
 * joins them into one exported section. An entry pairs an id and a title with a function that
 * draws the shape around the origin, mostly within about one unit each way. Entries made with solo
 * draw a single outline, while those made with shape build theirs from several parts or from
 * helpers such as band and without. Drawings that need more room have a function of their own
 * ahead of the lists, and ring and seal supply the common circles and toothed discs for the later
 * groups.
 */
import { radians } from '../../../shared/geometry/angle'
import { vectorUnit } from '../../../shared/geometry/vector'
import {
  arc,
  around,
  band,
  bend,
  box,
  disc,
  gear,
  grid,
  half,
  heraldShield,
  k,
  ngon,
  oval,
  polar,
  rect,
  rhomb,
  S,
  section,
  shape,
  solo,
  squircle,
  star,
  trapezoid,
  without,
} from '../../drawing'
import { bolt, chevronAt, laurel, post, rule, shield, studs, swallowtail, wings } from '../../kits/emblems'
import { cog, plaque, scalloped, ticket } from '../../kits/plates'

/** An oval whose scallops are all as long as the shape is placed, wider than high. */
const scallopedOval = () => {
  // The proportions the outline is meant to be stretched to. Dividing by them at the end undoes
  // that stretch in advance, so scallops of equal length here look equal once the shape is placed.
  const wide = { x: 1.3, y: 0.8 }
  // Half width, half height and scallop depth. The half width and the depth add up to 1.3, so the
  // outline reaches exactly x 1 after the division.
  const [across, down, swing] = [1.245, 0.521, 0.055]
  const edge = [...oval(across, down, 2000).faceted(256)]
  // Dividing x and y by the squared half axes gives the direction square to the oval, and the push
  // goes along it. A wave takes 16 points, so the 256 points make 16 whole scallops and the last
  // meets the first; keep the point count a multiple of 16.
  return k`${edge.map(({ x, y }, i) => {
    const out = vectorUnit({ x: x / across ** 2, y: y / down ** 2 })
    const push = swing * Math.cos((2 * Math.PI * i) / 16)
    return { x: (x + out.x * push) / wide.x, y: (y + out.y * push) / wide.y }
  })}`
}

/**
 * The long radii, with centres far below and above, give shallow curves: the top rises only about
 * 0.05 from its ends to y -0.8.
 */
const keystone = () =>
  k`${arc(4, 261, 279, 8, 0, 3.2)}, 1 0.72, ${arc(4.2, 81, 99, 8, 0, -3.4)}, -1 0.72`.fitted()

/**
 * The ribbon ends start at x 0.72, inside the band that stops at 0.75, so no gap opens between
 * them. The point at 0.86 is the notch in the ribbon's end.
 */
const circleBanner = () => {
  const tab = k`0.72 0.42, 1 0.42, 0.86 0.65, 1 0.88, 0.72 0.88`
  return [disc(0.82, 36).curved().at(0, -0.14), tab.mirrored(), box(-0.75, 0.38, 0.75, 0.92), tab]
}

/**
 * The rosette shrinks to 0.62 and moves up by 0.38, so it reaches down to about y 0.24 and covers
 * the upper ends of both ribbons.
 */
const awardRosette = () => {
  const tail = k`0.08 0.06, 0.4 -0.04, 0.62 0.88, 0.24 1`
  return [scalloped(10, 0.15).curved().at(0, -0.38, 0, 0.62), tail.mirrored(), tail]
}

/**
 * The disc spans y 0 to 1 and the ribbon runs down to 0.2, so the two overlap.
 */
const medal = () => [k`-0.5 -1, 0 -0.55, 0.5 -1, 0.2 0.2, -0.2 0.2`, disc(0.5, 32).curved().at(0, 0.5)]

const waxSeal = () => {
  // The waves repeat 5 and 9 times round the circle. Both are whole numbers, so the outline closes
  // without a step. Together they move the radius by at most 0.105, which keeps it above 0.79 and
  // well outside the opening of 0.6.
  const wobble = (degrees: number) =>
    0.9 + 0.06 * Math.cos(radians(5 * degrees)) + 0.045 * Math.cos(radians(9 * degrees) + 1.2)
  // The outline is fitted before the opening is cut, so the opening keeps its radius of 0.6 and
  // stays 0.15 away from the inner disc of 0.45.
  return [polar(56, wobble).fitted().holed(disc(0.6, 30)).curved(), disc(0.45, 26).curved()]
}

/**
 * Scallops get shallower as their number grows, from 0.14 for 8 to 0.07 for 24, because each one
 * has less of the rim to itself.
 */
const SEALS = [
  solo('sealScallop8', 'Seal (8 scallops)', () => scalloped(8, 0.14).curved()),
  solo('sealScallop12', 'Seal (12 scallops)', () => scalloped(12, 0.1).curved()),
  solo('sealScallop16', 'Seal (16 scallops)', () => scalloped(16, 0.09).curved()),
  solo('sealScallop24', 'Seal (24 scallops)', () => scalloped(24, 0.07).curved()),
  solo('sealPinked', 'Certificate Seal (pinked)', () => star(20, 1, 0.86)),
  solo('rosetteBadge', 'Rosette Badge', () => scalloped(10, 0.15).curved()),
  solo('gearBadge', 'Gear Badge', () => cog(12, 0.82)),
  solo('gearRing', 'Gear Ring', () => cog(12, 0.82).holed(disc(0.55, 32))),
  solo('shield', 'Shield', heraldShield),
  solo('shieldPointed', 'Shield (pointed crest)', () =>
    half`0 -0.9, 0.55 -1, 1 -0.9, 0.95 0.1, 0.6 0.62, 0 1`.fitted(),
  ),
  solo('shieldRound', 'Shield (round)', () => k`-1 -1, 1 -1, ${arc(1, 0, 180, 20)}`.fitted().curved()),
  solo('shieldSwiss', 'Shield (curved)', () => {
    // The three corners are taken from one point list by position, so their order matters.
    const [left, right, foot] = k`-1 -1, 1 -1, 0 1`
    // The side runs from the right corner down to the foot, and its mirror image has to carry on
    // from the foot up to the left corner for the outline to close.
    const side = bend(right, { x: 0.95, y: 0.35 }, foot, 12)
    return k`${bend(left, { x: 0, y: -0.82 }, right)}, ${side}, ${side.mirrored()}`.fitted().curved()
  }),
  solo('shieldBanner', 'Shield (banner top)', () =>
    k`-1 -1, 1 -1, 0.82 -0.72, 1 -0.44, 1 0.3, 0 1, -1 0.3, -1 -0.44, -0.82 -0.72`.fitted(),
  ),
]

/**
 * Stars cut out of other shapes keep an inner radius of 0.45 times the outer one: 0.324 for 0.72
 * and 0.189 for 0.42. Change both numbers together to keep the same star.
 */
const PLAQUES = [
  solo('plaque', 'Plaque', { wide: true }, () => plaque().curved()),
  solo('plaqueStep', 'Plaque (stepped)', { wide: true }, () =>
    k`-0.78 -0.7, 0.78 -0.7, 0.78 -0.48, 1 -0.48, 1 0.48, 0.78 0.48, 0.78 0.7, -0.78 0.7, -0.78 0.48, -1 0.48, -1 -0.48,
      -0.78 -0.48`.fitted(),
  ),
  solo('keystone', 'Keystone', () => keystone().curved()),
  solo('ticket', 'Ticket', { wide: true }, () => ticket().curved()),
  solo('tag', 'Tag / Label', { wide: true }, () =>
    k`-1 0, -0.45 -0.55, 1 -0.55, 1 0.55, -0.45 0.55`.holed(disc(0.14, 12).at(-0.62, 0)),
  ),
  solo(
    'bevelBadge',
    'Bevel Badge',
    () => k`-0.62 -1, 0.62 -1, 1 -0.4464, 1 0.4464, 0.62 1, -0.62 1, -1 0.4464,
    -1 -0.4464`,
  ),
  solo('tvScreen', 'Screen Badge', { wide: true }, () => squircle(3.2).scaled(1, 0.78).curved()),
  solo('emblemOval', 'Scalloped Emblem (oval)', { wide: true }, () => scallopedOval().curved()),
  solo('starCutBadge', 'Circle + Star Cutout', { regular: true }, () =>
    disc(1, 40)
      .holed(star(5, 0.72, 0.324))
      .curved(),
  ),
  shape('circleBanner', 'Circle + Banner', circleBanner),
  shape('ovalBanner', 'Oval + Banner', { wide: true }, () => [
    oval(1, 0.68, 36).curved().at(0, -0.1),
    box(-0.85, 0.35, 0.85, 0.85),
  ]),
  shape('awardRosette', 'Award Rosette', { fit: 'proportions' }, awardRosette),
  shape('medal', 'Medal', { fit: 'proportions' }, medal),
  solo('policeBadge', 'Police Badge (7-point)', () => star(7, 1, 0.74).holed(star(5, 0.42, 0.189))),
  shape('sheriffStar', 'Sheriff Star (tipped)', () => [
    star(6, 0.88, 0.42).holed(disc(0.26, 18)),
    around(6, disc(0.12, 12).curved(), { radius: 0.92 }),
  ]),
  solo('bottleCap', 'Bottle Cap', { regular: true }, () =>
    scalloped(21, 0.06).holed(disc(0.68, 32)).curved(),
  ),
  shape('waxSeal', 'Wax Seal', waxSeal),
  shape('hexBadge', 'Hex Badge (bolted)', () => [ngon(6, 1).holed(ngon(6, 0.72)), ngon(6, 0.55)]),
  solo(
    'diamondPlaque',
    'Plaque (pointed ends)',
    { wide: true },
    () => k`-1 0, -0.72 -0.5, 0.72 -0.5, 1 0, 0.72 0.5, -0.72 0.5`,
  ),
]

const ring = (radius = S) => disc(radius, 32)
/**
 * The inner radius sets how deep the valleys go. With flat left at 0, as in the pinked seals, no
 * flattening of the tips is asked for.
 */
const seal = (tips: number, inner: number, flat = 0) => star(tips, S, inner, { flat })

/**
 * More tips go with a larger inner radius, 0.78 for 8 and 0.88 for 24, so that narrow teeth do not
 * turn into spikes. Parts inside a band need a radius below the valleys less the band's thickness:
 * the double seal has 0.86 less 0.13, or 0.73, and its ring of 0.6 fits within.
 */
const ANGULAR_SEALS = [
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
    studs(8, 0.6),
  ]),
  solo('bdgRosetteAngular', 'Angular rosette', { regular: true }, () => seal(10, 0.62, 0.5)),
  shape('bdgRosetteRibbon', 'Rosette & ribbons', { fit: 'proportions' }, () => {
    // The tail starts at y 0.5, inside the star's outer radius of 0.72, and widens outwards on its
    // way down.
    const tail = k`0.08 0.5, 0.3 0.5, 0.42 0.86, 0.16 ${S}`
    return [star(12, 0.72, 0.46, { flat: 0.46 }), tail.mirrored(), tail]
  }),
  shape('bdgRosetteTails', 'Rosette & tails', { fit: 'proportions' }, () => {
    // The size is given as half width and half height, so the tail covers x 0.075 to 0.385 and y
    // 0.48 to 0.96. With its mirror image it leaves 0.15 free in the middle.
    const tail = rect(0.155, 0.24).notched(2, { width: 0.5, depth: 0.075 }).at(0.23, 0.72)
    return [band(0.15, star(10, 0.7, 0.44, { flat: 0.5 })), tail.mirrored(), tail]
  }),
  shape('bdgSealNotched', 'Notched seal', { regular: true }, () =>
    band(0.14, ngon(12).notched([0, 2, 4, 6, 8, 10], { width: 0.5, depth: 0.14 })),
  ),
  shape('bdgSealQuartered', 'Quartered seal', { regular: true }, () => [
    band(0.12, seal(16, 0.85, 0.4)),
    rule(0, 0.66, 0.04),
    post(0, 0.66, 0.04),
  ]),
]

/**
 * Where parts stand side by side, their distances have to exceed the sum of their radii. In the
 * cluster the lower stars are 1 apart with radii of 0.34, and the upper star is about 0.91 from
 * each against a sum of 0.74. The two chevrons under the star are the same shape moved down by
 * 0.36, so their four numbers change in step.
 */
const STARS = [
  solo('bdgSheriff5', 'Sheriff star (5)', { regular: true }, () => seal(5, 0.46, 0.28)),
  solo('bdgSheriff6', 'Sheriff star (6)', { regular: true }, () => seal(6, 0.52, 0.28)),
  solo('bdgSheriff7', 'Sheriff star (7)', { regular: true }, () => seal(7, 0.56, 0.26)),
  shape('bdgSheriffRing', 'Sheriff star (ring)', { regular: true }, () => band(0.12, seal(6, 0.5, 0.28))),
  shape('bdgStarInDisc', 'Star in disc', { regular: true }, () => [band(0.1, ring()), star(5, 0.62)]),
  shape('bdgStarCutDisc', 'Star cut-out badge', { regular: true }, () => without(ring(), star(5, 0.68))),
  shape('bdgStarRibbon', 'Star & ribbon', { wide: true }, () => [
    star(5, 0.56).at(0, -0.3),
    swallowtail(S, 0.16, 0.55, 0.13).at(0, 0.66),
  ]),
  shape('bdgStarBar', 'Star bar badge', { wide: true }, () => [
    band(0.08, rect(S, 0.28).at(0, 0.34)),
    star(5, 0.42).at(0, -0.48),
  ]),
  shape('bdgStarCluster', 'Star cluster', { wide: true }, () => [
    star(5, 0.4).at(0, -0.42),
    star(5, 0.34).at(-0.5, 0.34),
    star(5, 0.34).at(0.5, 0.34),
  ]),
  shape('bdgStarBurstBadge', 'Starburst badge', { regular: true }, () => [
    band(0.17, seal(12, 0.62, 0.3)),
    band(0.12, ring(0.52)),
  ]),
  shape('bdgStarStud', 'Studded star', { regular: true }, () => [
    band(0.12, seal(5, 0.44, 0.26)),
    studs(5, 0.5),
  ]),
  shape('bdgStarLaurel', 'Star & laurel', { regular: true, fit: 'proportions' }, () => [
    star(5, 0.44).at(0, -0.08),
    laurel(5, 0.82),
  ]),
  shape('bdgStarShield', 'Star shield badge', () => [band(0.11, shield()), star(5, 0.32).at(0, -0.32)]),
  shape('bdgStarChevron', 'Star & chevron badge', { wide: true }, () => [
    star(5, 0.4).at(0, -0.46),
    chevronAt(0.13, 0.8, 0.5, 0.1),
    chevronAt(0.13, 0.8, 0.86, 0.46),
  ]),
]

/**
 * The outline narrows towards its foot, so what goes inside sits high or gets smaller lower down.
 * The quartering lines cross at y -0.1 instead of the centre, which takes both the rule's own
 * position and the shift of the post. The lower of the two chevrons is narrower, 0.5 against 0.56.
 * In the stack the plates end at y 0.76 and begin again at 0.81, a gap of 0.05.
 */
const SHIELDS = [
  solo('bdgShieldAngular', 'Angular shield', () => shield()),
  solo('bdgShieldPointed', 'Pointed shield badge', () => shield(S, S, 0.06)),
  solo(
    'bdgShieldFlat',
    'Flat-base shield badge',
    () => k`${-S} ${-S}, ${S} ${-S}, ${S} 0.3, 0.5 ${S}, -0.5 ${S}, ${-S} 0.3`,
  ),
  shape('bdgShieldRule', 'Shield (ruled)', () => [band(0.1, shield()), band(0.05, shield(), 0.15)]),
  shape('bdgShieldChief', 'Shield & chief', () => [shield(), rule(-0.72, 0.8, 0.06)]),
  shape('bdgShieldRibbon', 'Shield & ribbon badge', { wide: true }, () => [
    shield(0.82, 0.8).at(0, -0.12),
    swallowtail(S, 0.16, 0.55, 0.13).at(0, 0.72),
  ]),
  shape('bdgShieldWings', 'Winged shield badge', { fit: 'proportions' }, () => [
    shield(0.38, 0.62).at(0, 0.16),
    wings(0.4, -0.14, 0.48),
  ]),
  solo(
    'bdgCrestStep',
    'Stepped crest',
    () => half`0 -0.78, 0.5 -0.78, 0.5 ${-S}, ${S} ${-S}, ${S} 0.1, 0 ${S}`,
  ),
  shape('bdgCrestCrown', 'Crowned crest', () => [
    shield(0.86, 0.78).at(0, 0.14),
    rect(0.55, 0.14).notched(2, { count: 3, width: 0.72, depth: 0.14 }).at(0, -0.76),
  ]),
  shape('bdgShieldLaurel', 'Laurelled shield badge', { fit: 'proportions' }, () => [
    shield(0.58, 0.64).at(0, 0.08),
    laurel(5, 0.84),
  ]),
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
  shape('bdgShieldStack', 'Shield stack badge', () => [
    shield(0.66, 0.62).at(0, -0.24),
    rect(0.86, 0.14).chamfered(0.07).at(0, 0.62),
    rect(0.62, 0.07).chamfered(0.04).at(0, 0.88),
  ]),
  shape('bdgShieldBolt', 'Bolt shield', () => [band(0.1, shield()), bolt(0.1, 0.6, [-0.06, 0.06])]),
]

/**
 * The second radius is the bottom of the teeth, and it grows with their number, from 0.66 for 8 to
 * 0.8 for 16. Parts that must touch are sized to meet: the spokes run from 0.18 to 0.62, from just
 * inside the hub of 0.2 to the inner edge of the rim, 0.78 less 0.16. In the piston the head ends
 * at y 0 and the rod starts at -0.06, and the rod's lower end at 0.54 passes the foot's upper edge
 * at 0.49.
 */
const GEARS = [
  solo('bdgGear8', 'Gear badge (8)', { regular: true }, () => gear(8, S, 0.66)),
  solo('bdgGear10', 'Gear badge (10)', { regular: true }, () => gear(10, S, 0.72)),
  solo('bdgGear16', 'Gear badge (16)', { regular: true }, () => gear(16, S, 0.8)),
  shape('bdgGearRingWide', 'Gear ring (wide)', { regular: true }, () => band(0.24, gear(12, S, 0.76))),
  shape('bdgGearRingThin', 'Gear ring (thin)', { regular: true }, () => band(0.12, gear(18, S, 0.84))),
  shape('bdgGearDouble', 'Double gear', { regular: true }, () => [
    band(0.14, gear(16, S, 0.82)),
    band(0.1, gear(10, 0.58, 0.42)),
  ]),
  shape('bdgGearSpoke', 'Spoked gear badge', { regular: true }, () => [
    band(0.16, gear(12, S, 0.78)),
    around(6, rect(0.04, 0.22), { radius: 0.4 }),
    band(0.06, ring(0.2)),
  ]),
  shape('bdgSprocket', 'Sprocket badge', { regular: true }, () =>
    without(gear(14, S, 0.8, { tooth: 0.42 }), ring(0.42)),
  ),
  shape('bdgGearShield', 'Gear & shield', { regular: true }, () => [
    band(0.13, gear(14, S, 0.82)),
    shield(0.4, 0.44),
  ]),
  shape('bdgGearBolt', 'Gear & bolt', { regular: true }, () => [
    band(0.15, gear(12, S, 0.78)),
    bolt(0.12, 0.5, [-0.04, 0.04]),
  ]),
  shape('bdgHexNut', 'Hex nut badge', { regular: true }, () => without(ngon(6), ngon(6, 0.52))),
  shape('bdgPistonBadge', 'Piston badge', { regular: true }, () => [
    band(0.1, ring()),
    rect(0.34, 0.24).chamfered(0.08).at(0, -0.24),
    rect(0.11, 0.3).at(0, 0.24),
    rect(0.24, 0.09).chamfered(0.05).at(0, 0.58),
  ]),
]

/**
 * The last two numbers of a chevron are the heights of its feet and its tip. A tip with the
 * smaller y points up, and the inverted pair and the rocker swap that order. The three chevrons
 * keep a drop of 0.54 and stand 0.4 apart. Ribbons in the stack are 0.4 high and 0.4 apart, so
 * neighbours meet edge to edge. The pinned medal's link spans y -0.56 to -0.28, which overlaps
 * both the bar ending at -0.52 and the ring starting at -0.5.
 */
const RANKS = [
  shape('bdgChevronOne', 'One chevron', { wide: true }, () => chevronAt(0.2, S, 0.4, -0.4)),
  shape('bdgChevronTwo', 'Two chevrons', { wide: true }, () => [
    chevronAt(0.16, S, 0.1, -0.62),
    chevronAt(0.16, S, 0.62, -0.1),
  ]),
  shape('bdgChevronThree', 'Three chevrons', { wide: true }, () =>
    [-0.7, -0.3, 0.1].map((tip) => chevronAt(0.13, S, tip + 0.54, tip)),
  ),
  shape('bdgChevronDown', 'Inverted chevrons', { wide: true }, () => [
    chevronAt(0.15, S, -0.6, -0.06),
    chevronAt(0.15, S, -0.1, 0.44),
  ]),
  shape('bdgChevronRocker', 'Chevron & rocker', { wide: true }, () => [
    chevronAt(0.16, 0.8, 0.06, -0.56),
    chevronAt(0.15, S, 0.3, 0.82),
  ]),
  shape('bdgRibbonBar', 'Ribbon bar', { wide: true }, () => [
    band(0.07, rect(S, 0.26)),
    [-0.42, 0, 0.42].map((x) => post(x, 0.19)),
  ]),
  shape('bdgRibbonStack', 'Ribbon stack', { wide: true }, () =>
    [-0.4, 0, 0.4].map((y) => band(0.06, rect(S, 0.2).at(0, y))),
  ),
  shape('bdgMedalDrop', 'Medal & drop ribbon', { fit: 'proportions' }, () => [
    trapezoid(0.14, 0.26, 0.28).at(0, -0.66),
    band(0.12, star(12, 0.58, 0.4, { flat: 0.4 })),
  ]),
  shape('bdgMedalPin', 'Pinned medal', { fit: 'proportions' }, () => [
    rect(0.34, 0.2).notched(2, { width: 0.5, depth: 0.12 }).at(0, -0.72),
    rect(0.06, 0.14).at(0, -0.42),
    band(0.1, ring(0.5)),
  ]),
  shape('bdgWingBadge', 'Wing badge', { fit: 'proportions' }, () => [
    band(0.1, ring(0.32)),
    wings(0.34, -0.04, 0.54),
  ]),
  shape('bdgBarStar', 'Service bar', { wide: true }, () => [
    band(0.075, rect(S, 0.3)),
    grid([3, 1], [0.4, 0], rhomb(0.075, 0.026)),
  ]),
  shape('bdgTabBadge', 'Tab badge', { wide: true }, () => [
    band(0.08, rect(S, 0.34).chamfered(0.2, 1, 3)),
    grid([2, 1], [1.44, 0], rhomb(0.07, 0.028)),
  ]),
  solo(
    'bdgArrowhead',
    'Arrowhead badge',
    () => k`0 ${-S}, 0.68 0.3, 0.3 0.18, 0.16 ${S}, -0.16 ${S}, -0.3 0.18, -0.68 0.3`,
  ),
  shape('bdgLozengeBadge', 'Lozenge badge', () => [band(0.12, rhomb(0.66, S)), band(0.06, rhomb(0.4, 0.6))]),
  shape('bdgTriangleBadge', 'Triangle badge', () => [band(0.12, ngon(3, S, 90)), star(5, 0.2).at(0, 0.2)]),
  shape('bdgPentBadge', 'Pentagon badge', { regular: true }, () => [
    band(0.12, ngon(5)),
    band(0.06, ngon(5, 0.56)),
  ]),
]

/**
 * A list reaches the exported section only by being spread here, and the entries keep the order of
 * the lists.
 */
export const shapes = section(
  ...SEALS,
  ...PLAQUES,
  ...ANGULAR_SEALS,
  ...STARS,
  ...SHIELDS,
  ...GEARS,
  ...RANKS,
)
