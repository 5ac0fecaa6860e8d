import {
  around,
  band,
  disc,
  gear,
  grid,
  k,
  ngon,
  rect,
  rhomb,
  S,
  shape,
  star,
  strip,
  trapezoid,
} from '../../../drawing'
import { chevronAt, laurel, post, rule, rules, studs, swallowtail, wings } from '../../../kits/emblems'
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
  shape('logoRoundelStud', 'Studded roundel', { regular: true }, () => [framed(ring()), studs(12, 0.7)]),
  shape('logoRoundelGear', 'Gear roundel', { regular: true }, () => [
    band(0.16, gear(16, S, 0.84)),
    band(0.06, ring(0.61)),
  ]),
  shape('logoRoundelStars', 'Star roundel', { regular: true }, () => [
    ruled(ring()),
    studs(8, 0.71, 0.06, 0.085),
  ]),
  shape('logoRoundelBanner', 'Roundel & banner', { regular: true, fit: 'proportions' }, () => [
    ruled(ring(0.88)),
    swallowtail(S, 0.15).at(0, 0.62),
  ]),
  shape('logoRoundelRibbon', 'Roundel & ribbon', { regular: true, fit: 'proportions' }, () => [
    ruled(ring(0.82)),
    chevronAt(0.17, S, 0.46, 0.68),
  ]),
  shape('logoRoundelSplitBar', 'Roundel (split bar)', { regular: true }, () => [
    framed(ring()),
    rules(0.16, 0.62, 0.045),
  ]),
  shape('logoRoundelSplitDiag', 'Roundel (diagonal split)', { regular: true }, () => [
    framed(ring()),
    rect(0.74, 0.04).turned(-32),
  ]),
  shape('logoRoundelNotched', 'Notched roundel', { regular: true }, () => [
    band(0.12, ngon(12).notched([0, 3, 6, 9], { width: 0.5, depth: 0.13 })),
    band(0.06, ring(0.62)),
  ]),
  shape('logoRoundelChevrons', 'Chevron roundel', { regular: true }, () => [
    framed(ring()),
    around(4, strip(0.08, k`0 -0.11, 0.11 0, 0 0.11`), { radius: 0.66 }),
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
    ruled(ring(0.86)),
    grid([3, 1], [0.19, 0], rhomb(0.06, 0.07).at(0, -0.78)),
  ]),
  shape('logoRoundelWings', 'Winged roundel', { fit: 'proportions' }, () => [
    band(0.11, ring(0.6)),
    band(0.07, ring(0.42)),
    wings(0.62, 0, 0.5),
  ]),
  shape('logoRoundelLaurel', 'Laurel roundel', { regular: true, fit: 'proportions' }, () => [
    framed(ring(0.62)),
    laurel(6, 0.8),
  ]),
  shape('logoRoundelTab', 'Roundel & tab', { regular: true, fit: 'proportions' }, () => [
    ruled(ring(0.84)),
    rect(0.42, 0.12).chamfered(0.06).at(0, -0.82),
  ]),
  shape('logoRoundelTabs', 'Roundel & tabs', { regular: true, fit: 'proportions' }, () => [
    ruled(ring(0.8)),
    [-0.86, 0.86].map((y) => rect(0.4, 0.1).chamfered(0.05).at(0, y)),
  ]),
  shape('logoRoundelDiamonds', 'Diamond roundel', { regular: true }, () => [
    framed(ring()),
    studs(6, 0.68, 0.07, 0.11),
  ]),
  shape('logoRoundelCrest', 'Crested roundel', { regular: true, fit: 'proportions' }, () => [
    framed(ring(0.78)),
    band(0.06, ring(0.6)),
    trapezoid(0.16, 0.34, 0.1).at(0, -0.85),
  ]),
  shape('logoRoundelRays', 'Rayed roundel', { regular: true }, () => [
    framed(ring(0.6)),
    around(12, trapezoid(0.03, 0.1, 0.2), { radius: 0.86 }),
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
