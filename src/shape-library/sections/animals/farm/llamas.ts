// Llamas and alpacas. They face right and stand on the line y = 0; heads are drawn about their eye.
import { both, crease, dot, fused, half, k, type Piece, type Pieces, rhomb, slot } from '../../../drawing'
import { wool } from '../../../kits/animals/wool'

const FORE = k`5 -38, 4 -20, 3.6 -8, 6 0 c, -3.4 0 c, -3 -8, -3 -22, -4 -36`
const HIND = k`10 -40, 6 -28, 3.4 -18, 3.8 -8, 6 0 c, -3.4 0 c, -3 -8, -4.6 -16, -6.6 -22, -5 -32`

/** A long neck, ears like bananas, a woolly tail and a blanket on its back. */
export const llama = (): Piece =>
  k`${FORE.at(24, 0)}, ${FORE.at(11, 0).nodes.slice(1)}, 4 -36, -6 -35, -12 -37,
    ${HIND.at(-22, 0).nodes.slice(1)}, ${HIND.at(-34, 0).nodes.slice(2)}, -40 -44 c, -48 -42, -56 -48 c, -54 -58, -60 -66 c, -52 -74,
    -40 -72, -24 -71, -8 -70, 4 -71, 13 -78, 17 -90, 19 -104, 22 -114, ${k`-10 -6 c, -17 -16, -12 -29 c, -5 -24, -2 -11 c, 1 -21, 7 -28 c, 11 -18,
    6 -8 c, 13 -5, 20 0, 22 5 c, 22 11, 16 13, 8 12, 1 14`.at(
      36,
      -112,
    )}, 39 -88 c, 43 -78, 39 -70 c, 42 -60, 36 -52 c, 34 -46`.holed(
    dot(38, -112, 2.8),
    crease(k`-30 -64, -29 -50`, 4),
    crease(k`2 -64, 1 -50`, 4),
    [-21, -14, -7].map((x) => rhomb(2.8, 5.4).at(x, -57)),
  )

/** From the front, under a mop of hair: about the middle between its eyes. */
const ALPACA =
  half`0 -46, 7 -45, 11 -41 c, 10 -53, 15 -68 c, 23 -58, 24 -42, 22 -37 c, 30 -33, 29 -22 c, 35 -14, 30 -4 c,
  32 6, 25 12 c, 24 21, 21 30 c, 0 33`.holed(
    half`0 -15 c, 4 -9, 10 -15 c, 14 -10, 20 -11 c, 21 0, 17 14, 11 23, 0 26`,
  )
/** The eyes stand well apart from the nose: across a narrow gap the thread would run on. */
const ALPACA_FEATURES = [
  ...both(dot(12.2, -2.4, 3.4, 3.8)),
  half`0 10.4, 4.4 10.4, 5 13, 2.1 15.6, 2.1 17.6, 7 18.6, 7 21.2, 0 21.6`,
]

/** Fluffy down to its hooves. */
export const alpaca = (): Pieces => {
  const leg = k`7 -26, 8 -14, 5 -6, 7 0 c, -5 0 c, -5 -6, -8 -13, -7 -24`
  const body = k`${leg.at(22, 0)}, ${leg.at(2, 0).nodes.slice(1)}, -8 -28, ${leg.at(-20, 0).nodes.slice(1)},
    ${leg.at(-40, 0).nodes.slice(1)}, -50 -40, -53 -50, -48 -60, -34 -66, -14 -65, 0 -66, 8 -72, 11 -80, 13 -89 c,
    45 -89 c,
    44 -72, 42 -54, 35 -36`
  return [
    fused(body, ALPACA.at(29, -112, 0, 0.78)),
    ALPACA_FEATURES.map((piece) => piece.at(29, -112, 0, 0.78)),
  ]
}

/** Its ears bend towards each other like bananas. */
export const llamaHead = (): Piece =>
  k`-14 2 c, ${wool(k`-14 2, -12 -16, -9 -34, -5 -50`, 4, 3).nodes.slice(1)}, -5 -62, -12 -74, -11 -88,
    -2 -99 c, 4 -89, 5 -79, 8 -69 c, ${wool(k`8 -69, 14 -73, 21 -74`, 2, 2.6).nodes.slice(1)}, 19 -86, 24 -97,
    33 -103 c, 37 -91, 34 -78, 28 -68, 34 -62, 43 -58, 51 -53, 54 -46, 50 -40, 42 -39, 32 -41, 24 -38 c,
    ${wool(k`24 -38, 22 -22, 23 -8, 27 4`, 4, 3).nodes.slice(1)}, 6 8`.holed(
    dot(22, -56, 3),
    dot(47, -49, 1.6, 2.1, 30),
    slot(k`42 -43.6, 35 -46, 30 -45`, 2.4),
  )

export const alpacaHead = (): Pieces => [
  fused(ALPACA, half`0 27, 20 26 c, 26 34, 23 42 c, 27 52, 26 62 c, 0 66`),
  ALPACA_FEATURES,
]
