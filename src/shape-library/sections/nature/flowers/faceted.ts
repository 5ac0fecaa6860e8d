// Flowers of straight edges.
import { around, k, ngon, type Piece, strip } from '../../../drawing'
import { radial } from '../../../kits/blossoms'

/** The outline of so many equal petals, each by its distances and angles. */
const ring = (count: number, petal: Piece, first = -90): Piece =>
  k`${around(count, radial(petal), { first }).flatMap(({ nodes }) => nodes)}`.straight()

/** The same window in each petal. */
const windows = (count: number, window: Piece, first = -90): Piece[] =>
  around(count, radial(window).straight(), { first })

const slits = (count: number, way: Piece, width = 3.2, first = -90): Piece[] =>
  around(count, strip(width, radial(way)).straight(), { first })

export const blossom4 = () =>
  ring(4, k`13 -45, 33 -25, 52 -12, 56 0, 52 12, 33 25`).holed(
    windows(4, k`21 0, 38 -7.5, 45 0, 38 7.5`),
    ngon(4, 6.5).straight(),
  )

export const petalRing = () =>
  around(8, radial(k`18 0, 33 -13, 56 0`).straight().at(0, -1.3)).flatMap((half, i) => [
    half,
    radial(k`18 0, 33 13, 56 0`)
      .straight()
      .at(0, 1.3)
      .turned(45 * i - 90),
  ])

export const flwGeoRose = () => {
  const heart = k`${Array.from({ length: 9 }, (_, i) => ({ x: 30 - 2.9 * i, y: -20 + 62 * i }))}`
  return ring(5, k`44 -36, 55 -22, 60 -4, 56 14`).holed(
    strip(3, radial(heart)).straight(),
    slits(5, k`39 0, 34 26`, 3.2, -126),
  )
}

export const flwGeoTulip = () =>
  k`-3 76, -3 52, -30 22, -34 2, -3 34, -3 -8, -16 -12, -28 -30, -30 -78, -14 -60, 0 -88, 14 -60, 30 -78, 28 -30,
    16 -12, 3 -8, 3 22, 34 -12, 32 10, 3 40, 3 76`
    .straight()
    .holed(strip(3.5, k`-10 -54, -15 -22`).straight(), strip(3.5, k`10 -54, 15 -22`).straight())

export const flwGeoLily = () =>
  ring(6, k`15 -30, 34 -13, 60 0, 34 13`).holed(slits(6, k`21 0, 42 0`, 3.8), ngon(6, 6).straight())

export const blmGeoForgetMeNot = () =>
  ring(5, k`13 0, 34 9.5, 52 20, 52 52, 34 62.5`, -126).holed(
    ngon(5, 10, -126).straight(),
    windows(5, k`24 -3.2, 42 -5, 42 5, 24 3.2`),
  )

export const blmGeoCornflower = () =>
  ring(8, k`17 -22.5, 20 -7, 46 -15, 59 -14, 49 -6.5, 61 0, 49 6.5, 59 14, 46 15, 20 7`).holed(
    ngon(8, 9, -67.5).straight(),
    windows(8, k`29 -3, 44 -5.5, 44 5.5, 29 3`),
  )

export const blmGeoMarigold = () => {
  const frill = (inner: number, outer: number, spread: number) =>
    k`${inner} ${-spread}, ${outer} ${-spread / 2}, ${outer - 0.45 * (outer - inner)} 0, ${outer} ${spread / 2},
      ${inner} ${spread}`
  return ring(12, k`42 0, 54 6, 61 9, 53 15, 61 21, 54 24`).holed(
    ngon(6, 6, -60).straight(),
    slits(9, frill(27, 35, 14), 2.4, -70),
    slits(5, frill(13, 20, 22), 2.4),
  )
}

export const blmGeoGerbera = () => [
  ring(18, k`36 0, 59 4, 61 10, 59 16`).holed(
    ngon(12, 16, -75).straight(),
    windows(9, k`21 -6.5, 32 0, 21 6.5`, -80),
  ),
  ring(8, k`10 0, 7.4 22.5`),
]
