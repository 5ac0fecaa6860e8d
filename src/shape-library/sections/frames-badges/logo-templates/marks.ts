/*
 * Builds the emblem-like logo marks: wings, laurels, stars, lockups and simple pictorial signs.
 * Entries put together an outer frame and a few inner pieces, placed by coordinates measured from
 * the centre with y growing downwards. Where two pieces depend on the same outline, it is held in
 * a local constant, so that both follow when its size changes.
 */
import {
  band,
  disc,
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
  framed,
  keyline,
  laurel,
  onLine,
  quartered,
  ring,
  rule,
  ruled,
  rules,
  wings,
} from '../../../kits/emblems'

/**
 * Repeated parts keep their shape by moving all their numbers alike: the second chevron of the
 * stack has both heights 0.34 lower than the first, so the rise stays 0.46. In the compass the
 * smaller star is turned by 45 degrees, half the 90 between its points, which puts them between
 * the large ones. The inner square of the monoline mark reaches 0.5 times the root of 2, about
 * 0.71, once turned.
 */
export const MARKS = [
  figure('logoWingsBar', 'Winged bar', () => {
    // The bare outline goes to wings as well as to framed, so the wings are set against the
    // plate's own edge and not against the finished band.
    const plate = rect(0.7, 0.36)
    return [framed(plate), wings(plate, 0.8)]
  }),
  figure('logoWingsRoundel', 'Winged disc', () => {
    // Shared for the same reason as in the winged bar; a new radius given to just one of the two
    // calls would part the wings from the disc.
    const plate = ring(0.56)
    return [framed(plate), wings(plate, 0.86, 0.08)]
  }),
  shape('logoLaurelPair', 'Laurel pair', { regular: true, fit: 'proportions' }, () => laurel()),
  shape('logoLaurelRing', 'Laurel ring', { regular: true, fit: 'proportions' }, () => [
    laurel(6, 0.84),
    star(5, 0.28).at(0, -0.74),
  ]),
  shape('logoStarburst', 'Starburst mark', { regular: true }, () => [
    band(0.14, star(16, S, 0.7, { flat: 0.2 })),
    keyline(ring(0.52), 0),
  ]),
  figure('logoStarBar', 'Star & bar', () => [
    star(5, 0.46).at(0, -0.42),
    rule(0.2, 0.9, 0.07),
    rule(0.46, 0.6, 0.06),
  ]),
  shape('logoDiamondPanel', 'Diamond panel', { regular: true }, () => ruled(rhomb(S))),
  shape('logoHexLockup', 'Hex lockup', { wide: true }, () => [framed(ngon(6, S, 0)), rules(0.24, 0.56)]),
  shape('logoTriLockup', 'Triangle lockup', () => [framed(ngon(3)), rule(0.14, 0.3)]),
  figure('logoChevronStack', 'Chevron stack', () => [
    chevronAt(0.2, 0.8, -0.14, -0.6),
    chevronAt(0.2, 0.8, 0.2, -0.26),
    rule(0.46, 0.8, 0.075),
  ]),
  shape('logoArrowMark', 'Arrow mark', () => [
    strip(0.34, k`-0.5 0.62, 0 -0.62, 0.5 0.62`, 'point'),
    rule(0.82, 0.66, 0.07),
  ]),
  shape('logoBoltMark', 'Bolt mark', { regular: true, bends: true }, () =>
    onLine(framed(ring(0.88)), bolt(0.2, S, [-0.14, 0.06], 0.5)),
  ),
  shape('logoCrestMonogram', 'Crest monogram', () => [framed(crest(0.8, S)), rule(0.3, 0.4)]),
  shape('logoMonolineSquare', 'Monoline square', { regular: true }, () => [
    framed(rect(S)),
    framed(rect(0.5).turned(45)),
  ]),
  shape('logoMonolineCircle', 'Monoline circle', { regular: true }, () => [
    framed(ring()),
    framed(ngon(4, 0.7)),
  ]),
  shape('logoCornerBrackets', 'Corner brackets', { regular: true }, () => brackets(S, S, 0.42, 0.13)),
  shape('logoTargetMark', 'Target mark', { regular: true }, () => [
    framed(ring()),
    framed(ring(0.64)),
    disc(0.3, 32),
  ]),
  shape('logoCompassMark', 'Compass mark', { regular: true }, () => [
    framed(ring()),
    star(4, 0.74, 0.2),
    star(4, 0.5, 0.2).turned(45),
  ]),
  shape('logoTowerMark', 'Tower mark', () => [
    framed(ziggurat(0.68, 0.7, 3, 0.4).at(0, 0.06)),
    rule(0.88, 0.86, 0.06),
  ]),
  figure('logoPeakMark', 'Peak mark', () => [
    strip(0.12, k`-0.9 0.36, -0.26 -0.6, 0.12 -0.04, 0.36 -0.36, 0.9 0.36`),
    rule(0.54, 0.9, 0.06),
  ]),
  shape('logoGridMark', 'Grid mark', { regular: true }, () => [framed(rect(S)), quartered(rect(0.26), 0.34)]),
  shape('logoKeystoneMark', 'Keystone mark', { wide: true }, () => [
    framed(trapezoid(0.5, S, 0.72)),
    rule(0.88, 0.72, 0.06),
  ]),
]
