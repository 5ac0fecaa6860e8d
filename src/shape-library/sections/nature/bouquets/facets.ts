// Roses and tulips of straight edges in vessels with a window in every facet.
import { both, k, lowPoly, ngon, type Piece, places, spot } from '../../../drawing'
import { facetedRose, heaped } from '../../../kits/faceted-roses'

/** A pinwheel of lopsided petals round a pentagon. */
const rose = (radius: number, first = -90): Piece =>
  k`${Array.from({ length: 5 }, (_, i) => {
    const degrees = first + 72 * i
    return [spot(44, degrees - 36), spot(55, degrees - 22), spot(60, degrees - 4), spot(56, degrees + 14)]
  }).flat()}`
    .straight()
    .holed(ngon(5, 13, first + 100).straight())
    .scaled(radius / 60)

/** Three roses in paper that is wrapped round them and tied. */
export const facetCone = (): Piece[] => {
  // The top rose shows only its bud; the two side roses use bud and petal together.
  const [bud, petal] = facetedRose(0.78, 3.6)
  // The paper flaps are not mirror images: the left one crosses the middle to x = 12, so it cannot
  // be had by mirroring the right one. The band starts at -12, 2 above the flaps' ends at -10.
  return heaped(
    [
      bud.at(0, -62),
      ...both([bud, petal].map((piece) => piece.at(-24, -40, -22))),
      k`62 -78, 6 -50, -12 -10, 12 -10`,
      k`-62 -78, -14 -54, 12 -40, 3 -10, -12 -10`,
      k`-9 2, 9 2, 22 26, 8 22, 0 28, -8 22, -22 26`,
      k`-15 -12, 15 -12, 13 1, -13 1`,
    ].map((piece) => piece.straight()),
    3.2,
  )
}

/**
 * The facet list leaves out the sides D E, E F and F G, so the foot gets no windows.
 */
export const facetBowl = (): Piece[] =>
  heaped([
    rose(23, -96).at(0, -82),
    rose(23, -86).at(-18, -54),
    rose(23, -106).at(18, -54),
    lowPoly(
      places`A -42 -40, B 42 -40, C 30 -14, D 10 -6, E 14 0, F -14 0, G -10 -6, H -30 -14, P 0 -26`,
      'A B C D E F G H',
      'A B P, B C P, C D P, G H P, H A P',
      { sharpest: 30 },
    ),
  ])

/**
 * Outline and facets shared by both vases, so each letter must keep its role in both: A B is the
 * mouth, H C the neck, E F the foot. The neck above H C has no facet. As a const tuple it can be
 * spread into the arguments of lowPoly.
 */
const VASE = ['A B C D E F G H', 'H C P, C D P, D E P, E F P, F G P, G H P'] as const

export const facetTulips = (): Piece[] => {
  // Stem and head are one outline, up the left side, round the head and down again. Heads are 26
  // wide and stand 30 apart, so they stay clear of each other.
  const tulip = (foot: number, x: number, y: number): Piece =>
    k`${foot - 2} -64, ${x - 2} ${y}, ${k`-11 -5, -13 -24, -6 -17, 0 -30, 6 -17, 13 -24, 11 -5`.at(x, y)}, ${x + 2} ${y},
      ${foot + 2} -64`
      .straight()
      .holed(k`0 -21, 4 -13, 0 -7, -4 -13`.at(x, y).straight())
  return [
    lowPoly(
      places`A -14 -60, B 14 -60, C 10 -50, D 20 -28, E 14 0, F -14 0, G -20 -28, H -10 -50, P 0 -32`,
      ...VASE,
      { sharpest: 30 },
    ),
    tulip(-5, -30, -98),
    tulip(0, 0, -118),
    tulip(5, 30, -96),
  ]
}

/**
 * No cutting is needed here: the stem starts 4 above the vase, and its tip at -104 stays below the
 * notch between two petals, at about -109.
 */
export const facetBudVase = (): Piece[] => [
  lowPoly(
    places`A -5 -62, B 5 -62, C 5 -46, D 16 -24, E 12 0, F -12 0, G -16 -24, H -5 -46, P 0 -22`,
    ...VASE,
    { sharpest: 30 },
  ),
  k`-2 -66, -2 -76, -16 -78, -20 -88, -8 -87, -2 -82, -2 -104, 2 -104, 2 -92, 10 -101, 22 -102, 17 -91, 2 -84, 2 -66`.straight(),
  rose(22).at(0, -125),
]
