import {
  band,
  figure,
  k,
  ngon,
  rect,
  rhomb,
  S,
  shape,
  star,
  strip,
  trapezoid,
  ziggurat,
} from '../../../drawing'
import {
  bolt,
  brackets,
  chevronAt,
  crest,
  laurel,
  onLine,
  quartered,
  rule,
  rules,
  wings,
} from '../../../kits/emblems'
import { framed, ring, ruled } from './ruled'

export const MARKS = [
  figure('logoWingsBar', 'Winged bar', () => [band(0.08, rect(0.5, 0.2)), wings(0.58, 0, 0.74)]),
  figure('logoWingsRoundel', 'Winged disc', () => [framed(ring(0.4)), wings(0.48, 0.02, 0.76)]),
  shape('logoLaurelPair', 'Laurel pair', { regular: true, fit: 'proportions' }, () => laurel()),
  shape('logoLaurelRing', 'Laurel ring', { regular: true, fit: 'proportions' }, () => [
    laurel(6, 0.84),
    star(5, 0.22).at(0, -0.74),
  ]),
  shape('logoStarburst', 'Starburst mark', { regular: true }, () => [
    band(0.14, star(16, S, 0.7, { flat: 0.2 })),
    band(0.075, ring(0.52)),
  ]),
  figure('logoStarBar', 'Star & bar', () => [
    star(5, 0.46).at(0, -0.42),
    rule(0.2, 0.9, 0.07),
    rule(0.46, 0.6, 0.06),
  ]),
  shape('logoDiamondPanel', 'Diamond panel', { regular: true }, () => ruled(rhomb(S), 0.08)),
  shape('logoHexLockup', 'Hex lockup', { wide: true }, () => [
    framed(ngon(6, S, 0)),
    rules(0.24, 0.56, 0.04),
  ]),
  shape('logoTriLockup', 'Triangle lockup', () => [band(0.11, ngon(3)), rule(0.14, 0.3, 0.04)]),
  figure('logoChevronStack', 'Chevron stack', () => [
    chevronAt(0.2, 0.8, -0.14, -0.6),
    chevronAt(0.2, 0.8, 0.2, -0.26),
    rule(0.46, 0.8, 0.075),
  ]),
  shape('logoArrowMark', 'Arrow mark', () => [
    strip(0.34, k`-0.5 0.62, 0 -0.62, 0.5 0.62`, 'point'),
    rule(0.82, 0.66, 0.05),
  ]),
  shape('logoBoltMark', 'Bolt mark', { regular: true, bends: true }, () =>
    onLine(band(0.09, ring(0.88)), bolt(0.2, S, [-0.14, 0.06], 0.5)),
  ),
  shape('logoCrestMonogram', 'Crest monogram', () => [framed(crest(0.8, S)), rule(0.3, 0.4, 0.04)]),
  shape('logoMonolineSquare', 'Monoline square', { regular: true }, () => [
    band(0.075, rect(S)),
    band(0.06, rect(0.62).turned(45)),
  ]),
  shape('logoMonolineCircle', 'Monoline circle', { regular: true }, () => [
    band(0.075, ring()),
    band(0.06, ngon(4, 0.68)),
  ]),
  shape('logoCornerBrackets', 'Corner brackets', { regular: true }, () => brackets(S, S, 0.42, 0.1)),
  shape('logoTargetMark', 'Target mark', { regular: true }, () => [
    band(0.08, ring()),
    band(0.07, ring(0.62)),
    band(0.07, ring(0.3)),
  ]),
  shape('logoCompassMark', 'Compass mark', { regular: true }, () => [
    band(0.08, ring()),
    star(4, 0.7, 0.16),
    star(4, 0.44, 0.1).turned(45),
  ]),
  shape('logoTowerMark', 'Tower mark', () => [
    band(0.09, ziggurat(0.62, 0.7, 3, 0.34).at(0, 0.06)),
    rule(0.86, 0.86, 0.05),
  ]),
  figure('logoPeakMark', 'Peak mark', () => [
    strip(0.12, k`-0.9 0.36, -0.26 -0.6, 0.12 -0.04, 0.36 -0.36, 0.9 0.36`),
    rule(0.54, 0.9, 0.06),
  ]),
  shape('logoGridMark', 'Grid mark', { regular: true }, () => [
    band(0.08, rect(S)),
    quartered(rect(0.26), 0.34),
  ]),
  shape('logoKeystoneMark', 'Keystone mark', { wide: true }, () => [
    framed(trapezoid(0.5, S, 0.72)),
    rule(0.86, 0.72, 0.05),
  ]),
]
