// Small boats under sail. Hull, mast and boom are one piece.
import { fused, k, type Piece, stroke } from '../../../drawing'
import { animalPen } from '../../../kits/pens'
import { afloat, sea } from './sea'

const { slot } = animalPen

export function sloop(): Piece[] {
  // Hull and sails must share this angle and pivot, or the gaps between them go askew. The sea is
  // not passed through it and stays level.
  const heeling = (piece: Piece) => piece.turned(14, 0, -10)
  // One outline runs along the hull, up the mast at x -1, down its other side at -4 and round the
  // boom, so nothing has to be joined afterwards.
  const hull = k`-44 -15 c, -41 -7.5 c, -22 -1.8, 0 0, 24 -4, 47 -16 c, -1 -12.8 c, -1 -105 c, -2.5 -107.5, -4 -105 c,
    -4 -27.2 c, -42 -27.2 c, -43.8 -25.6, -42 -24 c, -4 -24 c, -4 -12.9 c`
  // The mainsail keeps 2.6 from the spars: its edge is at x -6.6 beside the mast at -4, its foot
  // at y -29.8 above the boom at -27.2.
  return [
    ...afloat(heeling(hull), sea(-62, 62, 1.5, 5)),
    heeling(k`-6.6 -101 c, -6.6 -29.8 c, -40 -29.8 c, -29 -62, -15 -88`),
    heeling(k`2 -94 c, 40 -18.8 c, 3.2 -16.6 c`),
  ]
}

export function catamaran(): Piece[] {
  const leaning = (piece: Piece) => piece.turned(-5, 0, -10)
  // The outline takes in both hulls, the mast and the boom; the hole opens the space between the
  // hulls.
  const hulls =
    k`-46 -9.5 c, -38 -3.4, -18 -0.6, 6 0, 30 -3.4, 48 -12 c, 6 -10.6 c, 6 -23.5 c, 25 -25, 42 -30 c,
    6 -31.8 c, 6 -122 c, 4.5 -124, 3 -122 c, 3 -42.4 c, -38 -42.4 c, -39.8 -40.8, -38 -39.2 c, 3 -39.2 c, 3 -31.8 c,
    -44 -29 c, -36 -24.6, -24 -23.5 c, -24 -10.4 c`.holed(
      k`-20.5 -20.4 c, 2.5 -20.2 c, 2.5 -13.4 c, -20.5 -13.6 c`,
    )
  // The batten reaches equally far to both sides and rises to the right by 0.42 per unit. At (-24,
  // -64) with reach 4 it runs from (-28, -62.32) to (-20, -65.68).
  const batten = (x: number, y: number, reach: number) =>
    slot(k`${x - reach} ${y + 0.42 * reach}, ${x + reach} ${y - 0.42 * reach}`, 2.4)
  return [
    ...afloat(leaning(hulls), sea(-62, 62, 1, 5)),
    leaning(
      k`0.6 -118 c, 0.6 -45 c, -37 -45 c, -30 -66, -18 -90, -8 -108`.holed(
        batten(-24, -64, 4),
        batten(-15, -82, 4),
        batten(-7, -99, 3.5),
      ),
    ),
    leaning(k`8.6 -104 c, 38 -35 c, 9 -35 c`),
  ]
}

/** One mast, one tall sail with its battens, and a jib. */
export const dinghy = (): Piece[] => [
  ...afloat(
    fused(
      k`-48 -20 c, 50 -20 c, 44 -8, 34 -1, -30 -1, -42 -8`,
      stroke(5, k`8 -18, 8 -108`),
      stroke(4.6, k`8 -30, -44 -30`),
    ),
    sea(-56, 56, -3, 5),
  ),
  k`2.4 -106 c, 2.4 -35.4 c, -44 -35.4 c, -34 -62, -16 -88`.holed(
    slot(k`-20 -70, -8 -70`, 3.6),
    slot(k`-28 -52, -12 -52`, 3.6),
  ),
  k`13.6 -94 c, 26 -76, 46 -42, 54 -28 c, 13.6 -28 c`,
]

export function racingYacht(): Piece[] {
  const heeling = (piece: Piece) => piece.turned(5, 0, -10)
  // As the mast's left edge is at x -8 and the boom's top at y -26.6, the mainsail below starts
  // 2.6 away from each, at -10.6 and -29.2. Moving a spar means moving the sail.
  const hull = k`-50 -13 c, -48 -8 c, -32 -4, -10 -2.4, 20 -3.6, 40 -7, 53 -13.6 c, 10 -12 c, -5 -12 c, -5 -118 c,
    -6.5 -120.5, -8 -118 c, -8 -26.6 c, -44 -26.6 c, -45.6 -25, -44 -23.4 c, -8 -23.4 c, -8 -12.2 c`
  // Its inner edge stays right of the mast, whose right side is at x -5; the closest place is the
  // top corner at -1.5.
  const spinnaker =
    k`-1.5 -114 c, 16 -112, 36 -103, 52 -86, 60 -66, 59 -46, 54 -30 c, 40 -36, 24 -38, 6.5 -31 c,
    3.5 -50, 2.4 -76, 1.2 -98`.holed(
      slot(k`8 -106, 26 -78, 36 -44`, 2.4),
      slot(k`18 -108, 42 -80, 50 -50`, 2.4),
    )
  return [
    ...afloat(heeling(hull), sea(-62, 62, -2, 5)),
    heeling(k`-10.6 -113 c, -10.6 -29.2 c, -42 -29.2 c, -32 -64, -20 -95`),
    heeling(spinnaker),
  ]
}
