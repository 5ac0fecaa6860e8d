import {
  around,
  band,
  design,
  disc,
  fanned,
  figure,
  gear,
  inset,
  k,
  ngon,
  rect,
  rhomb,
  S,
  shape,
  star,
  strip,
  together,
  trapezoid,
  without,
} from '../../../drawing'
import { ribboned } from '../../../kits/banner-ribbons'
import { crown, laurel, onLine, post, rule, rules, studs, wings } from '../../../kits/emblems'
import { bitten } from '../../../kits/plates'
import { framed, ring, ruled } from './ruled'

const octagon = (radius = S) => ngon(8, radius, -67.5)

export const SPLIT_ROUNDEL = shape('logoRoundelSplit', 'Split roundel', { regular: true }, () => [
  band(0.12, disc(0.92, 32).faceted(20)),
  rules(0.42, 0.56, 0.05),
])

export const ROUNDELS = [
  shape('logoRoundel', 'Roundel', { regular: true }, () => ruled(ring())),
  shape('logoRoundelDouble', 'Roundel (double keyline)', { regular: true }, () => [
    framed(ring()),
    band(0.06, ring(), 0.17),
    band(0.06, ring(), 0.29),
  ]),
  shape('logoRoundelStud', 'Studded roundel', { regular: true }, () => [
    framed(ring()),
    studs(12, 0.68, 0.08),
  ]),
  shape('logoRoundelGear', 'Gear roundel', { regular: true }, () => [
    band(0.16, gear(16, S, 0.84)),
    band(0.06, ring(0.61)),
  ]),
  shape('logoRoundelStars', 'Star roundel', { regular: true }, () => [
    framed(ring()),
    around(8, star(5, 0.15), { radius: 0.66, upright: true }),
  ]),
  design('logoRoundelBanner', 'Roundel & banner', () =>
    ribboned(together(ruled(ring(0.9)), 0, 0, 0, 52), 24),
  ),
  design('logoRoundelRibbon', 'Roundel & ribbon', () =>
    ribboned(together(ruled(ring(0.9)), 0, -6, 0, 52), 38, { arch: -50, drop: -8 }),
  ),
  shape('logoRoundelSplitBar', 'Roundel (split bar)', { regular: true }, () => [
    framed(ring()),
    rules(0.16, 0.62, 0.045),
  ]),
  shape('logoRoundelSplitDiag', 'Roundel (diagonal split)', { regular: true }, () => [
    framed(ring()),
    rect(0.74, 0.04).turned(-32),
  ]),
  shape('logoRoundelNotched', 'Notched roundel', { regular: true }, () => [
    band(0.11, bitten(4, S, 0.2)),
    band(0.07, ring(0.56)),
  ]),
  shape('logoRoundelChevrons', 'Chevron roundel', { regular: true }, () => [
    framed(ring()),
    around(4, strip(0.09, k`0 -0.17, 0.15 0, 0 0.17`), { radius: 0.58 }),
  ]),
  shape('logoRoundelHex', 'Hex roundel', { regular: true, fit: 'proportions' }, () => [
    band(0.11, ngon(6)),
    band(0.06, ring(0.64)),
  ]),
  shape('logoRoundelOct', 'Octagon roundel', { regular: true }, () => [
    band(0.11, octagon()),
    band(0.06, octagon(0.66)),
  ]),
  shape('logoRoundelSaw', 'Sawtooth roundel', { regular: true }, () => [
    band(0.14, star(20, S, 0.84)),
    band(0.06, ring(0.62)),
  ]),
  shape('logoRoundelPips', 'Roundel & pips', { regular: true }, () => [
    framed(ring()),
    fanned(3, rhomb(0.09), 0.68, -112, -68),
    fanned(3, rhomb(0.09), 0.68, 68, 112),
  ]),
  figure('logoRoundelWings', 'Winged roundel', () => [
    band(0.09, ring(0.44)),
    band(0.06, ring(0.28)),
    wings(0.52, 0.02, 0.8),
  ]),
  shape('logoRoundelLaurel', 'Laurel roundel', { regular: true, fit: 'proportions' }, () => [
    framed(ring(0.58)),
    laurel(6, 0.85),
  ]),
  figure('logoRoundelTab', 'Roundel & tab', () =>
    onLine(framed(ring()), rect(0.36, 0.14).chamfered(0.08).at(0, -0.9)),
  ),
  figure('logoRoundelTabs', 'Roundel & tabs', () => {
    const tab = rect(0.36, 0.13).chamfered(0.08).at(0, -0.9)
    return [tab, tab.flipped(), ...without(framed(ring()), inset(tab, -0.06), inset(tab.flipped(), -0.06))]
  }),
  shape('logoRoundelDiamonds', 'Diamond roundel', { regular: true }, () => [
    framed(ring()),
    studs(6, 0.68, 0.07, 0.11),
  ]),
  figure('logoRoundelCrest', 'Crested roundel', () => [
    framed(ring(0.74)).at(0, 0.2),
    band(0.06, ring(0.56)).at(0, 0.2),
    crown(0.44, 0.4).map((piece) => piece.at(0, -0.6)),
  ]),
  shape('logoRoundelRays', 'Rayed roundel', { regular: true }, () => [
    framed(ring(0.62)),
    around(16, trapezoid(0.1, 0.06, 0.12).turned(90), { radius: 0.83 }),
  ]),
  shape('logoRoundelTri', 'Triangle roundel', { regular: true }, () => [
    framed(ring()),
    band(0.06, ngon(3, 0.62)),
  ]),
  shape('logoRoundelQuarters', 'Quartered roundel', { regular: true }, () => [
    framed(ring()),
    rule(0, 0.7),
    post(0, 0.7),
  ]),
]
