// Seals, plaques and the best known badges.
import { radians } from '../../../../shared/geometry/angle'
import { vectorUnit } from '../../../../shared/geometry/vector'
import {
  arc,
  around,
  bend,
  both,
  design,
  disc,
  figure,
  half,
  heraldShield,
  k,
  layered,
  ngon,
  oval,
  polar,
  shape,
  solo,
  squircle,
  star,
} from '../../../drawing'
import { ribboned } from '../../../kits/banner-ribbons'
import { cog, plaque, scalloped, ticket } from '../../../kits/plates'
import { pleats, swallowTail } from '../../../kits/rosettes'

/** An oval whose scallops are all as long as the shape is placed, wider than high. */
const scallopedOval = () => {
  // Half the width and height with the scallops included: 1.24 + 0.06 = 1.3 and 0.74 + 0.06 = 0.8.
  // A change to the measures below has to be carried over to these.
  const wide = { x: 1.3, y: 0.8 }
  const [across, down, swing] = [1.24, 0.74, 0.06]
  // The wave below counts points, not distance, so the scallops are equally long only if these
  // points lie evenly along the edge.
  const edge = [...oval(across, down, 2000).faceted(256)]
  // Each point moves along the outward normal of the oval, whose direction is x over the width
  // squared and y over the height squared. One wave takes 16 points, so 256 points hold 16 whole
  // scallops and the outline closes without a seam. The division comes after the push, so the
  // scallops are even at the placed proportions, not in the unit square. A crest at the end of the
  // long axis gives (1.24 + 0.06) / 1.3 = 1.
  return k`${edge.map(({ x, y }, i) => {
    const out = vectorUnit({ x: x / across ** 2, y: y / down ** 2 })
    const push = swing * Math.cos((2 * Math.PI * i) / 16)
    return { x: (x + out.x * push) / wide.x, y: (y + out.y * push) / wide.y }
  })}`
}

/**
 * The outline runs left to right over the top arc, out to the right corner, back along the foot
 * arc and to the left corner. Both arcs have distant centres and so bulge only a little: the top
 * reaches 3.2 - 4 = -0.8, the foot 4.2 - 3.4 = 0.8.
 */
const keystone = () =>
  k`${arc(4, 261, 279, 8, 0, 3.2)}, 1 0.72, ${arc(4.2, 81, 99, 8, 0, -3.4)}, -1 0.72`.fitted()

const awardRosette = () => [
  ...layered([pleats(14, 36).holed(disc(17, 24)), both(swallowTail(74, 20, -17))]),
  disc(13.6, 24).holed(star(5, 9, 4.4)),
]

/** It hangs from two ends of a ribbon. */
const medal = () => [
  ...layered(
    [k`-30 -62 c, -13 -62 c, 14 -10 c, 0 -6 c, -7 -12 c`, k`30 -62 c, 13 -62 c, -14 -10 c, 0 -6 c, 7 -12 c`],
    { gap: 3 },
  ),
  disc(30, 40).at(0, 30).holed(disc(25, 36).at(0, 30)),
  disc(21.4, 36).at(0, 30),
]

const waxSeal = () => {
  // Gives the radius for an angle. The factors 5 and 9 must stay whole numbers, or the edge would
  // not meet itself after 360 degrees. The radius can't leave the range 0.795 to 1.005, so the
  // edge stays outside the hole of 0.6.
  const wobble = (degrees: number) =>
    0.9 + 0.06 * Math.cos(radians(5 * degrees)) + 0.045 * Math.cos(radians(9 * degrees) + 1.2)
  // The hole is cut after fitting, so it keeps its radius of 0.6 and leaves 0.15 of open space
  // around the inner disc of 0.45.
  return [polar(56, wobble).fitted().holed(disc(0.6, 30)).curved(), disc(0.45, 26).curved()]
}

/**
 * Scallops get shallower as they get more numerous, from 0.14 for 8 to 0.07 for 24.
 */
export const SEALS = [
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
    const [left, right, foot] = k`-1 -1, 1 -1, 0 1`
    // Only the right side is worked out; the left is its mirror image, so moving this one control
    // point keeps the shield even.
    const side = bend(right, { x: 0.95, y: 0.35 }, foot, 12)
    // The crest is drawn towards -0.82, lower than its corners at -1, so it dips in the middle.
    return k`${bend(left, { x: 0, y: -0.82 }, right)}, ${side}, ${side.mirrored()}`.fitted().curved()
  }),
  solo('shieldBanner', 'Shield (banner top)', () =>
    k`-1 -1, 1 -1, 0.82 -0.72, 1 -0.44, 1 0.3, 0 1, -1 0.3, -1 -0.44, -0.82 -0.72`.fitted(),
  ),
]

/**
 * The discs of the tipped sheriff star sit at 0.92 with a radius of 0.12, so they reach in to 0.8
 * and cover the tips at 0.88.
 */
export const PLAQUES = [
  solo('plaque', 'Plaque', { wide: true }, () => plaque().curved()),
  solo('plaqueStep', 'Plaque (stepped)', { wide: true }, () =>
    k`-0.78 -0.7, 0.78 -0.7, 0.78 -0.48, 1 -0.48, 1 0.48, 0.78 0.48, 0.78 0.7, -0.78 0.7, -0.78 0.48, -1 0.48, -1 -0.48,
      -0.78 -0.48`.fitted(),
  ),
  solo('keystone', 'Keystone', () => keystone().curved()),
  solo('ticket', 'Ticket', { wide: true }, () => ticket().curved()),
  figure('tag', 'Tag / Label', () =>
    k`-0.95 0, -0.55 -0.45, 0.95 -0.45, 0.95 0.45, -0.55 0.45`.holed(disc(0.11, 16).at(-0.58, 0)),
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
  design('circleBanner', 'Circle + Banner', () => ribboned([disc(46, 40)], 15)),
  design('ovalBanner', 'Oval + Banner', () => ribboned([oval(54, 44, 40)], 16)),
  design('awardRosette', 'Award Rosette', awardRosette),
  design('medal', 'Medal', medal),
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
    () => k`-1 0, -0.64 -0.8, 0.64 -0.8, 1 0, 0.64 0.8, -0.64 0.8`,
  ),
]
