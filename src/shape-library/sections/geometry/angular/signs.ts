// Chevrons, arrows and ribbons, and what is cut from or joined of simple outlines.
import {
  band,
  design,
  disc,
  figure,
  gear,
  inset,
  joined,
  k,
  ngon,
  rect,
  S,
  shape,
  solo,
  star,
  strip,
  trapezoid,
  without,
} from '../../../drawing'
import { bannerRibbon } from '../../../kits/banner-ribbons'
import { loopBand, woven } from '../../../kits/woven'
import { bites } from './plates'

/** It runs to the horizon. */
const road = () => {
  // The half-width grows with y, as 0.03 + 0.05 * (y + 1), so all dashes narrow towards the same
  // horizon. The lowest is about 0.115 at y 0.7 and 0.091 at 0.22. `near` must be the larger y,
  // because y grows downwards.
  const dash = (near: number, far: number) =>
    k`${-0.03 - 0.05 * (far + 1)} ${far}, ${0.03 + 0.05 * (far + 1)} ${far}, ${0.03 + 0.05 * (near + 1)} ${near},
      ${-0.03 - 0.05 * (near + 1)} ${near}`
  // Lengths and gaps shrink with distance as well: the dashes are 0.48, 0.34 and 0.24 long from
  // the bottom up, with gaps of 0.22 and 0.16.
  return trapezoid(0.2, S, S).holed(dash(-0.5, -0.74), dash(0, -0.34), dash(0.7, 0.22))
}

/** Two eyes joined by a waist, for the pins of a chain. */
const trackLink = () =>
  joined(
    ...[-0.52, 0.52].map((x) =>
      ngon(8, 0.46, 22.5)
        .at(x, 0)
        .holed(ngon(8, 0.19, 22.5).at(x, 0)),
    ),
    rect(0.3, 0.2),
  )

/** A ribbon that turns a corner: it is folded over there. */
const ribbonFold = () => [
  k`${-S} -0.8, 0.16 -0.8, 0.16 -0.22, ${-S} -0.22, -0.7 -0.51`,
  k`0.24 -0.8, 0.82 -0.22, 0.82 ${S}, 0.53 0.7, 0.24 ${S}`,
]

/**
 * The triple chevron is drawn by its corners: each is 0.29 thick along x and they stand 0.56
 * apart, so the gaps are 0.27. In the track link the eyes get their holes before they are joined.
 * The waist ends at 0.3, short of the holes, which begin beyond 0.33; a longer waist would fill
 * them in again. The banner's peak of 16 is on a larger scale than the fractions used elsewhere.
 */
export const CHEVRONS = [
  shape('angChevronUp', 'Chevron', { wide: true, fit: 'proportions' }, () =>
    strip(0.3, k`${-S} 0.42, 0 -0.42, ${S} 0.42`),
  ),
  shape('angChevronDouble', 'Double chevron', { wide: true }, () => [
    strip(0.26, k`${-S} 0.16, 0 -0.62, ${S} 0.16`),
    strip(0.26, k`${-S} 0.82, 0 0.04, ${S} 0.82`),
  ]),
  shape('angChevronTriple', 'Triple chevron', { wide: true }, () =>
    [-0.66, -0.1, 0.46].map(
      (x) => k`${x - 0.29} -0.75, ${x} -0.75, ${x + 0.49} 0, ${x} 0.75, ${x - 0.29} 0.75, ${x + 0.2} 0`,
    ),
  ),
  solo(
    'angArrowAngular',
    'Angular arrow',
    { wide: true },
    () => k`${-S} -0.24, 0.22 -0.24, 0.22 -0.66, ${S} 0, 0.22 0.66, 0.22 0.24, ${-S} 0.24`,
  ),
  figure(
    'angArrowBent',
    'Bent arrow',
    () =>
      k`-0.8 0.8, -0.8 -0.44, 0.24 -0.44, 0.24 -0.8, ${S} -0.25, 0.24 0.3, 0.24 -0.06, -0.42 -0.06, -0.42 0.8`,
  ),
  solo(
    'angArrowChisel',
    'Chisel arrow',
    () => k`0 ${-S}, ${S} -0.1, 0.3 -0.1, 0.3 ${S}, -0.3 ${S}, -0.3 -0.1, ${-S} -0.1`,
  ),
  shape('angZigzagBorder', 'Zig-zag border', { wide: true, fit: 'proportions' }, () =>
    strip(0.24, k`${-S} 0.34, -0.5 -0.34, 0 0.34, 0.5 -0.34, ${S} 0.34`),
  ),
  solo(
    'angBoltAngular',
    'Angular bolt',
    () => k`0.14 ${-S}, -0.5 0.08, -0.06 0.08, -0.2 ${S}, 0.5 -0.14, 0.08 -0.14`,
  ),
  figure('angRoadStrip', 'Road strip', road),
  figure('angTrackLink', 'Track link', trackLink),
  figure('angRibbonFold', 'Ribbon fold', ribbonFold),
  design('angBannerRibbon', 'Angular banner', () => bannerRibbon({ peak: 16 })),
  shape('angCornerRibbon', 'Corner ribbon', { regular: true }, () => [
    k`${-S} ${-S}, -0.12 ${-S}, ${-S} -0.12`,
    k`0.04 ${-S}, 0.72 ${-S}, ${-S} 0.72, ${-S} 0.04`,
  ]),
]

/**
 * The two cuts of the keyhole must overlap to form one opening: the slot starts at -0.02, while
 * the round part reaches down to about 0.14. In the interlock the loops cross near (18, -18) and
 * (-18, 18); `x > y` holds at the first and not at the second, so each loop passes over once. The
 * notched ring stays whole only while S - 0.22, the floor of its bites, exceeds the hole's 0.46.
 * The bars that split the panel and the gear are long enough to run out past the edge.
 */
export const BOOLEANS = [
  shape('angUnionCross', 'Union cross', { regular: true }, () =>
    joined(rect(S, 0.26), rect(0.26, S), rect(0.54).turned(45)),
  ),
  figure('angUnionBadge', 'Union badge', () => {
    // The squares overlap, so the union is a single outline, an eight-pointed star, and taking the
    // first result is enough. Its points lie at 0.68 * √2, about 0.96.
    const [badge] = joined(rect(0.68), rect(0.68).turned(45))
    // The border is 0.13 wide and the centre starts at 0.2, which leaves a gap of 0.07.
    return [band(0.13, badge), inset(badge, 0.2)]
  }),
  shape('angKeyhole', 'Keyhole plate', () =>
    without(
      rect(0.72, S).chamfered(0.22),
      ngon(10, 0.3, -18).at(0, -0.16),
      trapezoid(0.12, 0.26, 0.34).at(0, 0.32),
    ),
  ),
  shape('angCutOutStar', 'Star cut-out', { regular: true }, () => without(ngon(8, S, -67.5), star(5, 0.66))),
  design('angInterlock', 'Interlock', () =>
    woven([loopBand(rect(34).at(-16, -16), 12), loopBand(rect(34).at(16, 16), 12)], ({ x, y }) => x > y, 2.8),
  ),
  shape('angNotchedRing', 'Notched ring', { regular: true }, () =>
    without(disc(S, 24), disc(0.46, 24), ...bites(S, 0.22)),
  ),
  shape('angSplitPanel', 'Split panel', { regular: true }, () =>
    without(rect(S).chamfered(0.26), rect(1.6, 0.07).turned(-28)),
  ),
  shape('angGearCut', 'Cut gear', { regular: true }, () =>
    without(gear(10, S, 0.7), ngon(12, 0.3), rect(0.06, 1.2).turned(27)),
  ),
]
