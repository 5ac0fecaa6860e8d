/*
 * Builds the round logo templates: a ring or a ring-like outline, filled with studs, stars, bars
 * or an inner line, or joined by ribbons, wings and tabs. Angles are in degrees with -90 at the
 * top. Entries made with figure and shape draw in fractions of one, whereas the two ribbon designs
 * first scale their ring by 52 to match the ribbon's units. Helpers that return lists, such as
 * ruled and crown, are moved piece by piece.
 */
import {
  around,
  band,
  design,
  fanned,
  figure,
  gear,
  inset,
  k,
  ngon,
  octagon,
  rect,
  S,
  shape,
  star,
  strip,
  together,
  trapezoid,
  without,
} from '../../../drawing'
import { ribboned } from '../../../kits/banner-ribbons'
import {
  crown,
  framed,
  keyline,
  laurel,
  onLine,
  pip,
  post,
  ring,
  rule,
  ruled,
  rules,
  studs,
  wings,
} from '../../../kits/emblems'
import { bitten } from '../../../kits/plates'

/**
 * Kept out of the list below because the index places it at the very front of the section; adding
 * it there too would show it twice.
 */
export const SPLIT_ROUNDEL = shape('logoRoundelSplit', 'Split roundel', { regular: true }, () => [
  framed(ring()),
  rules(0.42, 0.56),
])

/**
 * The scaled ring of the banner design has a radius of 0.9 times 52, or 46.8. The pips are fanned
 * from -118 to -62 and from 62 to 118, spans of 56 degrees centred on top and bottom. In the
 * crested roundel the ring is lowered by 0.2 and its top falls to -0.54, which makes room for the
 * crown at -0.6.
 */
export const ROUNDELS = [
  shape('logoRoundel', 'Roundel', { regular: true }, () => ruled(ring())),
  shape('logoRoundelDouble', 'Roundel (double keyline)', { regular: true }, () => [
    ruled(ring()),
    keyline(ring(), 0.36),
  ]),
  shape('logoRoundelStud', 'Studded roundel', { regular: true }, () => [framed(ring()), studs(12, 0.66)]),
  shape('logoRoundelGear', 'Gear roundel', { regular: true }, () => [
    band(0.16, gear(16, S, 0.84)),
    keyline(ring(0.61), 0),
  ]),
  shape('logoRoundelStars', 'Star roundel', { regular: true }, () => [
    framed(ring()),
    around(8, star(5, 0.2), { radius: 0.6, upright: true }),
  ]),
  design('logoRoundelBanner', 'Roundel & banner', () =>
    ribboned(together(ruled(ring(0.9)), 0, 0, 0, 52), 24),
  ),
  design('logoRoundelRibbon', 'Roundel & ribbon', () =>
    ribboned(together(ruled(ring(0.9)), 0, -6, 0, 52), 38, { arch: -50, drop: -8 }),
  ),
  shape('logoRoundelSplitBar', 'Roundel (split bar)', { regular: true }, () => [
    framed(ring()),
    rules(0.2, 0.62),
  ]),
  shape('logoRoundelSplitDiag', 'Roundel (diagonal split)', { regular: true }, () => [
    framed(ring()),
    rect(0.74, 0.045).turned(-32),
  ]),
  shape('logoRoundelNotched', 'Notched roundel', { regular: true }, () => [
    band(0.11, bitten(4, S, 0.2)),
    keyline(ring(0.56), 0),
  ]),
  shape('logoRoundelChevrons', 'Chevron roundel', { regular: true }, () => [
    framed(ring()),
    around(4, strip(0.12, k`0 -0.2, 0.16 0, 0 0.2`), { radius: 0.5 }),
  ]),
  shape('logoRoundelHex', 'Hex roundel', { regular: true, fit: 'proportions' }, () => [
    framed(ngon(6)),
    keyline(ring(0.64), 0),
  ]),
  shape('logoRoundelOct', 'Octagon roundel', { regular: true }, () => [
    framed(octagon()),
    keyline(octagon(0.66), 0),
  ]),
  shape('logoRoundelSaw', 'Sawtooth roundel', { regular: true }, () => [
    band(0.14, star(20, S, 0.84)),
    keyline(ring(0.62), 0),
  ]),
  shape('logoRoundelPips', 'Roundel & pips', { regular: true }, () => [
    framed(ring()),
    fanned(3, pip(), 0.65, -118, -62),
    fanned(3, pip(), 0.65, 62, 118),
  ]),
  figure('logoRoundelWings', 'Winged roundel', () => {
    // One outline serves the edge and the wings, so the radius is changed in a single place.
    const plate = ring(0.62)
    return [ruled(plate), wings(plate, 0.9, 0.08)]
  }),
  shape('logoRoundelLaurel', 'Laurel roundel', { regular: true, fit: 'proportions' }, () => [
    framed(ring(0.67)),
    laurel(7, 1),
  ]),
  figure('logoRoundelTab', 'Roundel & tab', () =>
    onLine(framed(ring()), rect(0.36, 0.14).chamfered(0.08).at(0, -0.9)),
  ),
  figure('logoRoundelTabs', 'Roundel & tabs', () => {
    // The tab is centred on y -0.9 with a half depth of 0.13, so it lies across the ring's upper
    // edge, from -1.03 to -0.77.
    const tab = rect(0.36, 0.13).chamfered(0.08).at(0, -0.9)
    // A negative inset enlarges the cutter: the ring loses the tab's outline plus 0.06 all round,
    // and the tab itself is drawn at its true size, which leaves a clear gap. The result of
    // without is a list and is spread in.
    return [tab, tab.flipped(), ...without(framed(ring()), inset(tab, -0.06), inset(tab.flipped(), -0.06))]
  }),
  shape('logoRoundelDiamonds', 'Diamond roundel', { regular: true }, () => [
    framed(ring()),
    studs(6, 0.62, 0.17, 0.11),
  ]),
  figure('logoRoundelCrest', 'Crested roundel', () => [
    ruled(ring(0.74)).map((piece) => piece.at(0, 0.2)),
    crown(0.44, 0.4).map((piece) => piece.at(0, -0.6)),
  ]),
  shape('logoRoundelRays', 'Rayed roundel', { regular: true }, () => [
    framed(ring(0.62)),
    around(16, trapezoid(0.1, 0.06, 0.12).turned(90), { radius: 0.83 }),
  ]),
  shape('logoRoundelTri', 'Triangle roundel', { regular: true }, () => [
    framed(ring()),
    keyline(ngon(3, 0.66), 0),
  ]),
  shape('logoRoundelQuarters', 'Quartered roundel', { regular: true }, () => [
    framed(ring()),
    rule(0, 0.7),
    post(0, 0.7),
  ]),
]
