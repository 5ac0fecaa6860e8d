/*
 * Joins the children's shapes into one section for the library. Two emblems drawn here come first,
 * followed by the seven lists from the neighbouring modules. The lists are spread, so section
 * receives single shapes rather than arrays, in the order written.
 */
import { band, both, design, figure, fused, k, section, strip, stroke, together } from '../../../drawing'
import { CHARACTERS } from './characters'
import { GARDEN_TOYS } from './garden-toys'
import { MARKS } from './marks'
import { OUTDOORS } from './outdoors'
import { PARTY } from './party'
import { SCHOOL } from './school'
import { TOYS } from './toys'

const EMBLEMS = [
  figure('childBlock', 'Building block', { regular: true }, () => [
    band(0.15, k`0 -0.9, 0.82 -0.45, 0.82 0.45, 0 0.9, -0.82 0.45, -0.82 -0.45`),
    strip(0.13, k`0 0.02, 0 0.84`),
    strip(0.13, k`0.04 0, -0.76 -0.44`),
    strip(0.13, k`-0.04 0, 0.76 -0.44`),
  ]),
  design('childKite', 'Kite', 'kite, windy day, flying', () => {
    const bow = both(k`-2 0 c, 13 -7 c, 13 7 c`)
    // The four panes leave gaps of about 5 along the spars. The tilt of 18 is applied last to the
    // flattened list, so sail, tail and bows turn round one origin and stay together.
    return [
      both(k`2.4 -66 c, 2.4 -26 c, 33 -26 c`, k`2.4 -21 c, 2.4 28 c, 33 -21 c`),
      fused(
        stroke(4.4, k`0 32, 8 46, 2 58, -10 70, -8 86`),
        together(bow, 7, 47, 14),
        together(bow, -9, 70, -24),
      ),
    ]
      .flat()
      .map((piece) => piece.turned(18))
  }),
]

export const shapes = section(
  ...EMBLEMS,
  ...TOYS,
  ...OUTDOORS,
  ...SCHOOL,
  ...CHARACTERS,
  ...PARTY,
  ...MARKS,
  ...GARDEN_TOYS,
)
