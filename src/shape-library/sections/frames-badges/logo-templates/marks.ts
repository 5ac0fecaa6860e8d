import { band, k, ngon, rect, rhomb, S, shape, star, strip, trapezoid, ziggurat } from '../../../drawing'
import {
  bolt,
  brackets,
  chevronAt,
  crest,
  laurel,
  quartered,
  rule,
  rules,
  wings,
} from '../../../kits/emblems'
import { framed, ring, ruled } from './ruled'

export const MARKS = [
  shape('logoWingsBar', 'Winged bar', { fit: 'proportions' }, () => [
    rule(0.1, 0.3, 0.07),
    rule(0.42, 0.22, 0.05),
    wings(0.3, -0.16, 0.62),
  ]),
  shape('logoWingsRoundel', 'Winged disc', { fit: 'proportions' }, () => [
    framed(ring(0.36)),
    wings(0.38, -0.08, 0.52),
  ]),
  shape('logoLaurelPair', 'Laurel pair', { regular: true, fit: 'proportions' }, () => laurel()),
  shape('logoLaurelRing', 'Laurel ring', { regular: true, fit: 'proportions' }, () => [
    laurel(6, 0.84),
    star(5, 0.15).at(0, -0.8),
    rule(0.6, 0.36, 0.045),
  ]),
  shape('logoStarburst', 'Starburst mark', { regular: true }, () => [
    band(0.14, star(16, S, 0.7, { flat: 0.2 })),
    band(0.075, ring(0.52)),
  ]),
  shape('logoStarBar', 'Star & bar', { wide: true }, () => [
    star(5, 0.4).at(0, -0.42),
    rule(0.34, 0.86, 0.06),
    rule(0.62, 0.62, 0.045),
  ]),
  shape('logoDiamondPanel', 'Diamond panel', { regular: true }, () => ruled(rhomb(S), 0.08)),
  shape('logoHexLockup', 'Hex lockup', { wide: true }, () => [
    framed(ngon(6, S, 0)),
    rules(0.24, 0.56, 0.04),
  ]),
  shape('logoTriLockup', 'Triangle lockup', () => [band(0.11, ngon(3)), rule(0.34, 0.44, 0.045)]),
  shape('logoChevronStack', 'Chevron stack', { wide: true }, () => [
    chevronAt(0.13, 0.8, -0.1, -0.62),
    chevronAt(0.13, 0.8, 0.36, -0.16),
    rule(0.72, 0.7, 0.05),
  ]),
  shape('logoArrowMark', 'Arrow mark', () => [
    strip(0.34, k`-0.5 0.62, 0 -0.62, 0.5 0.62`, 'point'),
    rule(0.82, 0.66, 0.05),
  ]),
  shape('logoBoltMark', 'Bolt mark', { regular: true }, () => [
    bolt(0.2, S, [-0.14, 0.06], 0.5),
    band(0.075, ring(0.92)),
  ]),
  shape('logoCrestMonogram', 'Crest monogram', () => [framed(crest(0.8, S)), rule(0.34, 0.5, 0.04)]),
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
  shape('logoPeakMark', 'Peak mark', { wide: true }, () => [
    strip(0.1, k`-0.86 0.3, -0.3 -0.5, 0.16 0.02`),
    strip(0.1, k`-0.14 0.3, 0.34 -0.42, 0.86 0.3`),
    rule(0.66, 0.86, 0.05),
  ]),
  shape('logoGridMark', 'Grid mark', { regular: true }, () => [
    band(0.08, rect(S)),
    quartered(rect(0.16), 0.22),
  ]),
  shape('logoKeystoneMark', 'Keystone mark', { wide: true }, () => [
    framed(trapezoid(0.5, S, 0.72)),
    rule(0.86, 0.72, 0.05),
  ]),
]
