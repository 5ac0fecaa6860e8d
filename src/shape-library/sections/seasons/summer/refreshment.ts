// Cold drinks, melons and splashing water, in curves.
import {
  both,
  box,
  disc,
  fused,
  half,
  k,
  layered,
  type Piece,
  placed,
  slot,
  smoothed,
  stroke,
  taper,
} from '../../../drawing'

const pip = half`0 -5 c, 3.4 0, 3 4, 0 5`

/** A slice that points up, on its rind. */
export const melonWedge = (): Piece[] => [
  k`0 -60 c, 46 24 c, 25 35, 0 39, -25 35, -46 24 c`.holed(
    placed(pip, k`0 -26, -12 -2, 12 -2, -25 20, 0 22, 25 20`),
  ),
  k`50 30 c, 56 39 c, 30 54, 0 59, -30 54, -56 39 c, -50 30 c, -26 42, 0 46, 26 42`,
]

/** With a lid and a bent straw. */
export const sodaCup = (): Piece[] =>
  layered(
    [
      box(-36, -34, 36, -21, 4),
      k`-31 -17 c, 31 -17 c, 23 62 c, -23 62 c`.holed(
        slot(k`-18 12, -9 6, 0 12, 9 18, 18 12`, 4.4),
        slot(k`-17 28, -8 22, 0 28, 8 34, 17 28`, 4.4),
      ),
      stroke(7, k`2 -30, 10 -56, 14 -66, 24 -70, 38 -74`, 'butt'),
    ],
    { gap: 3.4 },
  )

/** Water that leaps up where something fell in. */
export const splash = (): Piece[] => {
  const jet = (way: Piece) => stroke(taper(15, 6), way)
  return [
    smoothed(
      fused(
        k`-48 34, -30 20, 0 16, 30 20, 48 34, 26 42, 0 44, -26 42`,
        jet(k`0 28, 0 4, 0 -28`),
        both(jet(k`12 30, 20 6, 31 -12`), jet(k`28 32, 44 18, 57 8`)),
      ),
      5,
    ),
    ...both(half`0 -11 c, 7 2, 6 8, 0 10`.at(38, -36, 28), disc(4.6, 14).at(68, -6)),
    half`0 -12 c, 7.6 2, 7 9, 0 11`.at(0, -52),
    ...both(stroke(5, k`8 56, 34 54, 58 46`)),
  ]
}

/** A round flask on its strap. */
export const waterFlask = (): Piece[] =>
  layered(
    [
      fused(disc(42, 40).at(0, 22), box(-11, -36, 11, -10)).holed(half`0 2 c, 11 20, 11 32, 0 40`),
      box(-16, -54, 16, -41, 4),
      stroke(6, k`-40 14, -46 -30, -30 -62, 0 -72, 30 -62, 46 -30, 40 14`),
    ],
    { gap: 3.4 },
  )
