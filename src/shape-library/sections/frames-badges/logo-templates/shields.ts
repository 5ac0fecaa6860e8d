/*
 * Builds the shield templates: a shield outline with an edge, then bars, a chevron, a star, wings,
 * a crown or a ribbon. Inner pieces are placed by hand from the centre, so a change to the
 * shield's proportions calls for new offsets. The ribbon designs scale the shield by 52 to bring
 * it into the ribbon's larger units.
 */
import { design, figure, k, rect, S, shape, star, together } from '../../../drawing'
import { bannerRibbon, ribboned } from '../../../kits/banner-ribbons'
import {
  chevronAt,
  crest,
  crown,
  framed,
  heater,
  laurel,
  onLine,
  post,
  rule,
  ruled,
  shield,
  wings,
} from '../../../kits/emblems'

/**
 * Exported on its own so that the index can put it ahead of the lists. The shield is scaled by 52,
 * turning 0.84 into 43.68, and raised by 18, while the ribbon is lowered by 34.
 */
export const SHIELD_AND_BANNER = design('logoShieldBanner', 'Shield & banner', () => [
  framed(heater(0.84, 0.84).straight()).at(0, -18, 0, 52),
  together(bannerRibbon({ across: 36, down: 9, drop: 7, tail: 14, notch: 7 }), 0, 34),
])

/**
 * The const assertion keeps the type of bends as true, where it would otherwise widen to boolean.
 * The object is shared, so an option added here reaches all entries that use it.
 */
const BENT = { bends: true } as const

/**
 * A framed shield is one piece and takes at directly; a crown is a list and has to be mapped. In
 * the quartered shield the post is centred on -0.12, the height of the rule, so the arms cross at
 * the middle of the post.
 */
export const SHIELDS = [
  shape('logoShield', 'Shield template', BENT, () => framed(heater())),
  shape('logoShieldKeyline', 'Shield (keyline)', BENT, () => ruled(heater())),
  shape('logoShieldBar', 'Shield & bar', BENT, () => [framed(heater()), rule(-0.2, 0.6)]),
  shape('logoShieldChief', 'Shield (chief)', BENT, () => [framed(heater()), rule(-0.56, 0.72, 0.1)]),
  shape('logoShieldPerFess', 'Shield (per fess)', BENT, () => [framed(heater()), rule(0, 0.7)]),
  shape('logoShieldPerPale', 'Shield (per pale)', BENT, () => [framed(heater()), post(0, 0.68).at(0, -0.06)]),
  shape('logoShieldPerBend', 'Shield (per bend)', BENT, () => [
    framed(heater()),
    rect(0.74, 0.045).at(0.06, -0.14, -38),
  ]),
  shape('logoShieldChevron', 'Shield & chevron', BENT, () => [
    framed(heater()),
    chevronAt(0.1, 0.6, 0.2, -0.2),
  ]),
  shape('logoShieldPointed', 'Pointed shield', () => framed(shield(S, S, 0.07))),
  shape('logoShieldFlat', 'Flat-base shield', () =>
    framed(k`${-S} ${-S}, ${S} ${-S}, ${S} 0.3, 0.52 ${S}, -0.52 ${S}, ${-S} 0.3`),
  ),
  shape('logoShieldNotched', 'Notched shield', BENT, () =>
    framed(heater().notched(0, { width: 0.34, depth: 0.16 })),
  ),
  shape('logoShieldStepped', 'Stepped shield', () => framed(crest())),
  design('logoShieldRibbon', 'Shield & ribbon', () =>
    ribboned([framed(heater(0.86, 1).straight()).at(0, 0, 0, 52)], 22, { across: 40 }),
  ),
  figure('logoShieldWings', 'Winged shield', () => {
    // Held once so that wings and edge use the same outline.
    const plate = heater(0.58, 0.7)
    return [framed(plate), wings(plate, 0.88)]
  }),
  shape('logoShieldStar', 'Shield & star', BENT, () =>
    onLine(framed(heater(S, 0.82).at(0, 0.13)), star(5, 0.34).at(0, -0.64)),
  ),
  figure('logoShieldLaurel', 'Laurelled shield', () => [framed(heater(0.53, 0.64)), laurel(7, 1.04)]),
  figure('logoShieldCrown', 'Crowned shield', () => [
    framed(heater(0.66, 0.66)).at(0, 0.31),
    crown(0.6, 0.56).map((piece) => piece.at(0, -0.42)),
  ]),
  shape('logoShieldQuartered', 'Quartered shield', BENT, () => [
    framed(heater()),
    rule(-0.12, 0.7),
    post(0, 0.62).at(0, -0.12),
  ]),
]
