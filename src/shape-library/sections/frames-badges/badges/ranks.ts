// Chevrons, bars and medals.
import {
  band,
  box,
  design,
  disc,
  figure,
  fused,
  grid,
  k,
  ngon,
  rect,
  rhomb,
  S,
  sector,
  shape,
  slot,
  solo,
  star,
  stroke,
} from '../../../drawing'
import { chevronAt, post, wings } from '../../../kits/emblems'

const ring = (radius = S) => disc(radius, 32)

/** A ribbon of three stripes, and a medal whose middle is open. */
const dropMedal = () => [
  k`-20 -62 c, -7.6 -62 c, -7.6 -16 c, -20 -26 c`,
  k`-4.8 -62 c, 4.8 -62 c, 4.8 -12 c, 0 -8 c, -4.8 -12 c`,
  k`7.6 -62 c, 20 -62 c, 20 -26 c, 7.6 -16 c`,
  disc(33, 40).at(0, 31).holed(disc(24, 40).at(0, 31)),
]

/**
 * The pieces are kept apart by their coordinates: the bar ends at -50 and the ribbon starts at
 * -47, and the ribbon's point at -8 stays clear of the link that starts at -4. The link runs down
 * to 6, past the star's top at 32 - 33 = -1, so that the two fuse into one piece. The hole starts
 * at 32 - 20 = 12 and leaves the link whole.
 */
const pinnedMedal = () => [
  box(-26, -62, 26, -50, 2),
  k`-20 -47 c, 20 -47 c, 20 -22 c, 0 -8 c, -20 -22 c`.holed(slot(k`-8 -42, -8 -20`), slot(k`8 -42, 8 -20`)),
  fused(stroke(5, k`0 -4, 0 6`, 'butt'), star(8, 33, 27).at(0, 32)).holed(disc(20, 40).at(0, 32)),
]

/**
 * The last two numbers of chevronAt are the heights of the ends and of the tip, so a tip with the
 * larger number points down, as in the inverted pair. The three chevrons keep a rise of 0.54: a
 * tip at -0.7 has its ends at -0.16. The rocker is as thick as its chevrons, 1.2 - 1.01 = 0.19,
 * and about as wide, since 1.2 times the cosine of 48 degrees is 0.8.
 */
export const RANKS = [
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
  figure('bdgChevronRocker', 'Chevron & rocker', () => [
    chevronAt(0.19, 0.8, -0.14, -0.62),
    chevronAt(0.19, 0.8, 0.18, -0.3),
    sector(1.2, 1.01, 48, 132, 16).at(0, -0.52),
  ]),
  figure('bdgRibbonBar', 'Ribbon bar', () => [
    band(0.08, rect(S, 0.3)),
    [-0.46, 0, 0.46].map((x) => post(x, 0.16, 0.07)),
  ]),
  figure('bdgRibbonStack', 'Ribbon stack', () =>
    [-0.5, 0, 0.5].map((y) => band(0.075, rect(S, 0.21).at(0, y))),
  ),
  design('bdgMedalDrop', 'Medal & drop ribbon', dropMedal),
  design('bdgMedalPin', 'Pinned medal', pinnedMedal),
  figure('bdgWingBadge', 'Wing badge', () => {
    // Held in a variable because the rim and the wings must start from the same disc.
    const plate = ring(0.4)
    // The wings are given the whole disc, not the rim that band makes of it.
    return [band(0.12, plate), wings(plate, 0.8)]
  }),
  figure('bdgBarStar', 'Service bar', () => [
    band(0.08, rect(S, 0.34)),
    grid([3, 1], [0.5, 0], star(5, 0.17).at(0, 0.015)),
  ]),
  figure('bdgTabBadge', 'Tab badge', () => [
    band(0.09, rect(S, 0.42).chamfered(0.24, 1, 3)),
    grid([2, 1], [1.36, 0], rhomb(0.085)),
  ]),
  solo(
    'bdgArrowhead',
    'Arrowhead badge',
    () => k`0 ${-S}, 0.68 0.3, 0.3 0.18, 0.16 ${S}, -0.16 ${S}, -0.3 0.18, -0.68 0.3`,
  ),
  shape('bdgLozengeBadge', 'Lozenge badge', () => [band(0.12, rhomb(0.66, S)), band(0.06, rhomb(0.4, 0.6))]),
  shape('bdgTriangleBadge', 'Triangle badge', () => [band(0.12, ngon(3, S, 90)), star(5, 0.28).at(0, -0.04)]),
  shape('bdgPentBadge', 'Pentagon badge', { regular: true }, () => [
    band(0.12, ngon(5)),
    band(0.06, ngon(5, 0.56)),
  ]),
]
