import {
  band,
  design,
  figure,
  heraldShield,
  k,
  type Piece,
  rect,
  S,
  shape,
  star,
  together,
} from '../../../drawing'
import { bannerRibbon, ribboned } from '../../../kits/banner-ribbons'
import { chevronAt, crest, crown, laurel, onLine, post, rule, shield, wings } from '../../../kits/emblems'
import { framed, ruled } from './ruled'

const edge = (outline: Piece) => band(0.11, outline)

export const SHIELD_AND_BANNER = design('logoShieldBanner', 'Shield & banner', () => [
  framed(k`-0.84 -0.92, 0.84 -0.92, 0.84 0, 0.26 0.62, -0.26 0.62, -0.84 0`.straight()).at(0, -12, 0, 52),
  together(bannerRibbon({ across: 36, down: 9, drop: 7, tail: 14, notch: 7 }), 0, 34),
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
  design('logoShieldRibbon', 'Shield & ribbon', () =>
    ribboned([framed(heraldShield().straight().scaled(0.84, 1)).at(0, 0, 0, 52)], 22, { across: 40 }),
  ),
  figure('logoShieldWings', 'Winged shield', () => [
    band(0.08, shield(0.4, 0.5, 0.12)),
    wings(0.47, 0, 0.76),
  ]),
  shape('logoShieldStar', 'Shield & star', () =>
    onLine(edge(shield(S, 0.82, 0.12).at(0, 0.13)), star(5, 0.3).at(0, -0.64)),
  ),
  figure('logoShieldLaurel', 'Laurelled shield', () => [
    band(0.09, shield(0.46, 0.52, 0.12)),
    laurel(6, 0.84),
  ]),
  figure('logoShieldCrown', 'Crowned shield', () => [
    band(0.09, shield(0.66, 0.64, 0.12)).at(0, 0.31),
    crown(0.6, 0.56).map((piece) => piece.at(0, -0.42)),
  ]),
  shape('logoShieldQuartered', 'Quartered shield', () => [
    edge(shield()),
    rule(-0.1, 0.78),
    post(0, 0.7).at(0, -0.1),
  ]),
]
