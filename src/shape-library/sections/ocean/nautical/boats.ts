// Small boats under sail. Hull, mast and boom are one piece.
import { behind, k, type Piece } from '../../../drawing'
import { animalPen } from '../../../kits/pens'
import { afloat, sea } from './sea'

const { slot } = animalPen

export function sloop(): Piece[] {
  const heeling = (piece: Piece) => piece.turned(14, 0, -10)
  const hull = k`-44 -15 c, -41 -7.5 c, -22 -1.8, 0 0, 24 -4, 47 -16 c, -1 -12.8 c, -1 -105 c, -2.5 -107.5, -4 -105 c,
    -4 -27.2 c, -42 -27.2 c, -43.8 -25.6, -42 -24 c, -4 -24 c, -4 -12.9 c`
  return [
    ...afloat(heeling(hull), sea(-62, 62, 1.5, 5)),
    heeling(k`-6.6 -101 c, -6.6 -29.8 c, -40 -29.8 c, -29 -62, -15 -88`),
    heeling(k`2 -94 c, 40 -18.8 c, 3.2 -16.6 c`),
  ]
}

export function catamaran(): Piece[] {
  const leaning = (piece: Piece) => piece.turned(-5, 0, -10)
  const hulls =
    k`-46 -9.5 c, -38 -3.4, -18 -0.6, 6 0, 30 -3.4, 48 -12 c, 6 -10.6 c, 6 -23.5 c, 25 -25, 42 -30 c,
    6 -31.8 c, 6 -122 c, 4.5 -124, 3 -122 c, 3 -42.4 c, -38 -42.4 c, -39.8 -40.8, -38 -39.2 c, 3 -39.2 c, 3 -31.8 c,
    -44 -29 c, -36 -24.6, -24 -23.5 c, -24 -10.4 c`.holed(
      k`-20.5 -20.4 c, 2.5 -20.2 c, 2.5 -13.4 c, -20.5 -13.6 c`,
    )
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

/** A sprit holds the upper corner of its sail. */
export function dinghy(): Piece[] {
  const sprit = k`14.5 -33.4 c, -29.5 -89.8 c, -32.4 -88.6, -32.8 -85.4 c, 14.5 -28.2 c`
  const hull = k`-34 -16 c, -35 -10 c, -39.4 -10 c, -40.5 3 c, -32 3 c, -31 -1.6 c, -28 -1 c, 22 -1 c, 30 -6.4,
    34 -15 c, 17.5 -14.6 c, 17.5 -82 c, 16 -84.5, 14.5 -82 c, ${sprit}, 14.5 -24.8 c, -32 -24.8 c, -33.6 -23.2,
    -32 -21.6 c, 14.5 -21.6 c, 14.5 -14.4 c`
  return [
    ...afloat(hull, sea(-60, 60, -4, 5)),
    ...behind(k`11.9 -77 c, -27 -91.5 c, -30.5 -27.4 c, 11.9 -27.4 c`, [sprit]),
  ]
}

export function racingYacht(): Piece[] {
  const heeling = (piece: Piece) => piece.turned(5, 0, -10)
  const hull = k`-50 -13 c, -48 -8 c, -32 -4, -10 -2.4, 20 -3.6, 40 -7, 53 -13.6 c, 10 -12 c, -5 -12 c, -5 -118 c,
    -6.5 -120.5, -8 -118 c, -8 -26.6 c, -44 -26.6 c, -45.6 -25, -44 -23.4 c, -8 -23.4 c, -8 -12.2 c`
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
