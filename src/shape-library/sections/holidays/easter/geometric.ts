// Easter in straight edges.
import { blunted, box, fused, k, ngon, type Piece, placed, stacked, strip } from '../../../drawing'

const pane = (corners: Piece): Piece => k`${blunted(corners.nodes)}`.straight()

export const hare = (): Piece =>
  k`51 -38, 50 -33, 42 -30, 38 -24, 58 -19, 58 -15, 50 -15, 32 -19, 16 -20, 2 -22, -14 -22, -26 -20, -40 -12,
    -54 -8, -58 -12, -48 -18, -40 -26, -46 -30, -46 -38, -38 -40, -34 -46, -18 -52, 4 -50, 20 -50, 28 -54,
    10 -58, -2 -67, 16 -66, 32 -60, 38 -53, 46 -48`
    .straight()
    .holed(
      [k`-38 -20, -34 -33, -20 -40, -8 -36`, k`22 -30, 28 -41`].map((way) => strip(3, way).straight()),
      k`39 -46, 43 -44, 40 -40`.straight(),
    )

export const tulip = (): Piece =>
  fused(
    k`0 -60, 15 -78, 16 -92, 13 -104, 6 -92, 0 -108, -6 -92, -13 -104, -16 -92, -15 -78`.cornered(),
    box(-2.4, -62, 2.4, 0),
    k`-2 -12, -16 -28, -25 -47.5, -22.5 -51, -10 -42, -2 -30`.cornered(),
    k`2 -22, 10 -42, 21.5 -59, 24.5 -56.5, 18 -30, 2 -12.5`.cornered(),
  ).holed(pane(k`-11 -88, -3 -86, -5 -72`), pane(k`11 -88, 5 -72, 3 -86`))

/** Its wool is six-cornered. */
export const lamb = (): Piece[] => {
  const lock = ngon(6, 17)
  return stacked(
    [
      ...[-34, -18, 4, 20].map((x) => box(x - 4.5, -30, x + 4.5, 0)),
      fused(placed(lock, k`-40 -44, -10.6 -44, 18.8 -44, -25.3 -69.4, 4.1 -69.4`)).cornered(),
      k`28 -92, 44 -92, 66 -68, 62 -56, 48 -56, 36 -66, 26 -60, 14 -64, 18 -78`
        .straight()
        .holed(k`44 -80, 49 -76, 44 -73`.straight()),
    ],
    { gap: 3.4 },
  )
}

export const carrot = (): Piece => {
  const frond = k`-3 4, -8 -20, 0 -44, 8 -20, 3 4`.cornered()
  return fused(
    k`-17 -50, -9 -60, 9 -60, 17 -50, 12 -24, 2.4 6, -2.4 6, -12 -24`.cornered(),
    [-38, 0, 38].map((lean) => frond.at(0, -58, lean)),
  )
    .holed([k`-10 -44, 3 -47`, k`-3 -29, 8 -32`, k`-5 -14, 2.6 -16`].map((way) => strip(3.2, way).straight()))
    .turned(30)
}
