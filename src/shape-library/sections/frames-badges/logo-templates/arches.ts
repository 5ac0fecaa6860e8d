/*
 * Builds the arch-shaped logo templates as a list of entries, each pairing a key, a label and
 * options with a function that returns the drawing. Curved bars come from the local arch helper,
 * the rest from gates, rules and posts of the emblem kit. Angles are in degrees with 270 at the
 * top and 90 at the bottom, and y grows downwards, so a bar under an arch has a positive y.
 */
import { both, rect, S, sector, shape, trapezoid, ziggurat } from '../../../drawing'
import { chevronAt, framed, gate, onLine, pillar, pip, post, rays, rule, ruled } from '../../../kits/emblems'

/**
 * The outer radius stays at S and width is taken off the inside, so a thicker arch never grows
 * outwards. From 200 to 340 is a 140 degree sweep centred on the top.
 */
const arch = (width: number, from: number, to: number) => sector(S, S - width, from, to, 20)

/**
 * In the arc ring the sweeps 195 to 345 and 15 to 165 leave 30 degrees open at either side, where
 * the pips sit. The segmented arc writes the same span as 200 to 340 as -160 to -20.
 */
export const ARCHES = [
  shape('logoArch', 'Arch template', { bends: true }, () => framed(gate(S, 0.55))),
  shape('logoArchStepped', 'Stepped arch', { bends: true }, () => framed(ziggurat(S, S, 4, 0.42))),
  shape('logoArchDouble', 'Double arch', { bends: true }, () => ruled(gate(S, 0.55))),
  shape('logoArcTop', 'Arc (top)', { wide: true }, () => [arch(0.16, 200, 340), rule(0.5, 0.72, 0.07)]),
  shape('logoArcBottom', 'Arc (bottom)', { wide: true }, () => [arch(0.16, 20, 160), rule(-0.5, 0.72, 0.07)]),
  shape('logoArcPair', 'Arc pair', { regular: true }, () => [arch(0.15, 202, 338), arch(0.15, 22, 158)]),
  shape('logoArcRing', 'Arc ring', { regular: true }, () => [
    arch(0.14, 195, 345),
    arch(0.14, 15, 165),
    both(pip(0.13, 0.16).at(-0.88, 0)),
  ]),
  shape('logoArchGate', 'Gate arch', { bends: true }, () => [
    framed(gate(S, 0.55)),
    post(0, 0.17).at(0, 0.33),
    rule(0.16, 0.72),
  ]),
  shape('logoArchKeystone', 'Keystone arch', { bends: true }, () =>
    onLine(framed(gate(S, 0.8)), trapezoid(0.2, 0.13, 0.15).at(0, -1.02)),
  ),
  shape('logoArcSegments', 'Segmented arc', { wide: true }, () => [
    rays(7, { tip: 0.29, foot: 0.22, length: 0.22 }, { radius: 0.7, from: -160, to: -20 }),
    rule(0.5, 0.7, 0.07),
  ]),
  shape('logoArchWindow', 'Window arch', { bends: true }, () => [
    framed(gate(S, 0.6)),
    post(0, 0.72).at(0, -0.2),
    rule(0.1, 0.76),
  ]),
  shape('logoArchTablet', 'Tablet arch', { bends: true }, () => [
    framed(gate(0.82, 0.62)),
    rect(S, 0.09).chamfered(0.05).at(0, 0.86),
  ]),
  shape('logoArcChevron', 'Arc & chevron', { wide: true }, () => [
    arch(0.15, 200, 340),
    chevronAt(0.11, 0.6, 0.62, 0.24),
  ]),
  shape('logoArchPillars', 'Pillared arch', { bends: true }, () => [
    framed(gate(0.64, 0.7)),
    both(pillar(0.84, -0.02, 0.72)),
  ]),
]
