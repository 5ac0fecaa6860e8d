// Trees of straight edges, with a window in each facet.
import { pointBetween } from '../../../../shared/geometry/point'
import { vectorBetween, vectorUnit } from '../../../../shared/geometry/vector'
import {
  blunted,
  each,
  joined,
  k,
  lowPoly,
  ngon,
  type Piece,
  places,
  rhomb,
  single,
  spot,
} from '../../../drawing'
import { leftOf, pointOff } from '../../../drawing/words/ways'
import { treePen } from '../../../kits/pens'

const { slot } = treePen

export const facetedOak = (): Piece =>
  lowPoly(
    places`a -40 -42, b -52 -60, c -40 -86, d -14 -101, e 14 -101, f 40 -86, g 52 -60, h 40 -42, i 16 -34, j -16 -34, p -18 -66, q 18 -66,
    t 6 -26, u 12 0, v -12 0, w -6 -26`,
    'v w j a b c d e f g h i t u',
    'a b p, b c p, c d p, d q p, d e q, e f q, f g q, g h q, h i q, i p q, i j p, j a p',
  )

const diamond = (x: number, y: number, across: number, down: number): Piece =>
  k`${blunted([...rhomb(across, down)])}`.straight().at(x, y)

export const facetedCypress = (): Piece =>
  k`0 -124, 8 -100, 13 -72, 14 -44, 10 -18, 4 -12, 4 0, -4 0, -4 -12, -10 -18, -14 -44, -13 -72, -8 -100`
    .straight()
    .holed(
      diamond(0, -96, 3.6, 9),
      diamond(0, -72, 5.5, 11),
      diamond(0, -46, 5.8, 11),
      diamond(0, -24, 3.6, 6),
    )

export const facetedRoots = (): Piece =>
  lowPoly(
    places`a -34 -50, b -42 -70, c -24 -92, d 0 -99, e 24 -92, f 42 -70, g 34 -50, h 14 -42, i -14 -42, p -14 -68, q 14 -68, r 0 -54,
    k1 -52 -5, k2 -5.5 -5, k3 -5.5 -32, k4 5.5 -32, k5 5.5 -5, k6 52 -5, k7 52 0, k8 12 0, r1 26 9, r2 44 24, r3 22 15, r4 6 7,
    t1 3.4 18, t2 0 36, t3 -3.4 18, l4 -6 7, l3 -22 15, l2 -44 24, l1 -26 9, m8 -12 0, m7 -52 0`,
    'k1 k2 k3 i a b c d e f g h k4 k5 k6 k7 k8 r1 r2 r3 r4 t1 t2 t3 l4 l3 l2 l1 m8 m7',
    'a b p, b c p, c d p, d q p, d e q, e f q, f g q, g h q, h r q, h i r, i p r, i a p, p q r',
  )

/** A six-sided leaf with its rib, which leaves the crown and droops. */
const frond = (degrees: number, length: number, droop: number): Piece => {
  const at = (share: number) => {
    const place = spot(10 + length * share, degrees, 14, -92)
    return { x: place.x, y: place.y + droop * share ** 2 }
  }
  const spine = [at(0), at(0.5), at(1)]
  const halves = [2.6, 7, 1.3]
  const edge = (side: 1 | -1) =>
    spine.map((point, i) => {
      const [from, to] = [spine[Math.max(0, i - 1)], spine[Math.min(2, i + 1)]]
      return pointOff(point, leftOf(vectorUnit(vectorBetween(from, to))), side * halves[i])
    })
  const rib = [pointBetween(spine[0], spine[1], 0.5), pointBetween(spine[1], spine[2], 0.3)]
  return k`${edge(1)}, ${edge(-1).reverse()}`.straight().holed(slot(k`${rib}`, 2.5))
}

export const facetedPalm = (): Piece => {
  const fronds = [
    frond(160, 36, 22),
    frond(205, 42, 26),
    frond(252, 36, 16),
    frond(296, 38, 20),
    frond(340, 42, 26),
    frond(22, 34, 22),
  ]
  const trunk = k`5 0, -5 0, 0.4 -31, 6.4 -60.6, 10 -84, 10 -92, 18 -92, 17 -84, 14.4 -59.4, 9.6 -29`
  return single(joined(trunk, ngon(8, 11.6).at(14, -92), ...fronds.map((each) => each.whole()))).holed(
    fronds.flatMap(({ holes }) => holes),
  )
}

export const facetedAcacia = (): Piece =>
  k`4.5 0, -4.5 0, -3.5 -30, -40 -72, -58 -74, -64 -80, -52 -90, -34 -97, -12 -99, 10 -104, 34 -98, 54 -90,
    64 -80, 58 -74, 42 -72, 3.5 -30`
    .straight()
    .holed(
      each(
        [
          k`-1.5 -39, -4.5 -68, -30 -68`,
          k`1.5 -39, 30 -68, 4.5 -68`,
          k`-46 -79, -22 -78, -34 -91`,
          k`-14 -78, 14 -78, 0 -96`,
          k`46 -79, 34 -91, 22 -78`,
        ],
        (window) => k`${blunted(window.nodes)}`.straight(),
      ),
    )

const poplar = (x: number, high: number): Piece => {
  const side = k`2.6 -9, 2.6 -14, 7.4 ${-0.24 * high}, 9.4 ${-0.55 * high}, 4 ${-0.86 * high}`
  return k`${side.mirrored().nodes.toReversed()}, 0 ${-high}, ${side.nodes.toReversed()}`
    .straight()
    .holed(diamond(0, -0.66 * high, 3.6, 0.11 * high), diamond(0, -0.36 * high, 4.2, 0.11 * high))
    .at(x, 0)
}

export const facetedPoplars = (): Piece[] => [
  poplar(-26, 92),
  poplar(0, 114),
  poplar(26, 82),
  k`44 0, -44 0, -36 -4.5, -14 -5.5, 14 -5.5, 36 -4.5`.straight(),
]
