import { band, k, type Piece, rect, S, shape, star } from '../../../drawing'
import { chevronAt, crest, laurel, post, rule, shield, swallowtail, wings } from '../../../kits/emblems'
import { framed, ruled } from './ruled'

const edge = (outline: Piece) => band(0.11, outline)

export const SHIELD_AND_BANNER = shape('logoShieldBanner', 'Shield & banner', () => [
  framed(k`-0.92 -0.92, 0.92 -0.92, 0.92 0, 0.3 0.62, -0.3 0.62, -0.92 0`),
  swallowtail(0.72, 0.16, 0.6, 0.1).at(0, 0.84),
])

export const SHIELDS = [
  shape('logoShield', 'Shield template', () => edge(shield())),
  shape('logoShieldKeyline', 'Shield (keyline)', () => ruled(shield(), 0.08)),
  shape('logoShieldBar', 'Shield & bar', () => [edge(shield()), rule(-0.2, 0.6, 0.04)]),
  shape('logoShieldChief', 'Shield (chief)', () => [edge(shield()), rule(-0.56, 0.78, 0.09)]),
  shape('logoShieldPerFess', 'Shield (per fess)', () => [edge(shield()), rule(0, 0.8, 0.04)]),
  shape('logoShieldPerPale', 'Shield (per pale)', () => [edge(shield()), post(0, 0.78).at(0, -0.05)]),
  shape('logoShieldPerBend', 'Shield (per bend)', () => [
    edge(shield()),
    rect(0.82, 0.035).at(0.08, -0.12, -38),
  ]),
  shape('logoShieldChevron', 'Shield & chevron', () => [edge(shield()), chevronAt(0.1, 0.6, 0.2, -0.2)]),
  shape('logoShieldPointed', 'Pointed shield', () => edge(shield(S, S, 0.07))),
  shape('logoShieldFlat', 'Flat-base shield', () =>
    edge(k`${-S} ${-S}, ${S} ${-S}, ${S} 0.3, 0.52 ${S}, -0.52 ${S}, ${-S} 0.3`),
  ),
  shape('logoShieldNotched', 'Notched shield', () => edge(shield().notched(0, { width: 0.34, depth: 0.16 }))),
  shape('logoShieldStepped', 'Stepped shield', () => edge(crest())),
  shape('logoShieldRibbon', 'Shield & ribbon', () => [
    framed(shield(0.84, 0.82).at(0, -0.1)),
    swallowtail(S, 0.14, 0.55).at(0, 0.74),
  ]),
  shape('logoShieldWings', 'Winged shield', { fit: 'proportions' }, () => [
    framed(shield(0.42, 0.66).at(0, 0.14)),
    wings(0.44, -0.16, 0.46),
  ]),
  shape('logoShieldStar', 'Shield & star', () => [
    edge(shield(S, 0.84).at(0, 0.08)),
    star(5, 0.16).at(0, -0.66),
  ]),
  shape('logoShieldLaurel', 'Laurelled shield', { fit: 'proportions' }, () => [
    band(0.09, shield(0.6, 0.66).at(0, 0.06)),
    laurel(4, 0.82),
  ]),
  shape('logoShieldCrown', 'Crowned shield', () => [
    framed(shield(0.86, 0.78).at(0, 0.12)),
    rect(0.56, 0.13).notched(2, { count: 3, width: 0.72, depth: 0.13 }).at(0, -0.78),
  ]),
  shape('logoShieldQuartered', 'Quartered shield', () => [
    edge(shield()),
    rule(-0.1, 0.78),
    post(0, 0.7).at(0, -0.1),
  ]),
]
