// Machines of the farm.
import { box, dot, fused, k, layered, row, stroke } from '../../../drawing'
import { leftward, wheel } from '../../../kits/vehicles'

/** A tractor from its seat to its nose, without wheels. */
const body = k`-34 -24 c, 34 -20 c, 50 -22 c, 54 -26 c, 54 -42, 50 -47 c, 12 -50 c, 6 -80 c, 10 -83 c, 10 -88 c, -40 -88 c, -40 -83 c, -35 -80 c, -36 -54 c`
const cabWindow = k`-29 -82 c, 0.6 -82 c, 6 -51 c, -6 -47 c, -16 -54 c, -29 -56 c`

export const tractor = () =>
  leftward(
    layered([
      [...wheel(-26, 27), ...wheel(40, 16)],
      body.holed(cabWindow, row(3, 8, stroke(2.8, k`26 -41, 26 -29`, 'butt'))),
      stroke(4.6, k`20 -46, 20 -74, 22 -78`, 'butt'),
    ]),
  )

export const tractorTrailer = () => {
  const rolls = [dot(-26, -27, 27).holed(dot(-26, -27, 10)), dot(40, -16, 16).holed(dot(40, -16, 6))]
  const chimney = stroke(6, k`20 -46, 20 -76`, 'butt')
  // the tractor is drawn smaller than alone, and its gaps wider
  const pulling = layered([rolls, body.holed(cabWindow), chimney], { gap: 4.6 })
  return leftward(
    pulling.map((piece) => piece.at(32, 0, 0, 0.72)),
    k`-74 -54 c, -6 -54 c, -10 -26 c, -70 -26 c`.holed(stroke(3.4, k`-64 -43, -16 -43`, 'butt')),
    layered([dot(-40, -12, 12).holed(dot(-40, -12, 4.6)), box(-66, -22, -9, -15)], { gap: 3.4 }),
  )
}

export const combineHarvester = () => {
  const reel = Array.from({ length: 6 }, (_, i) => stroke(3, k`2 0, 14.4 0`, 'butt').at(62, -17, 60 * i))
  const hull = k`-62 -26 c, 24 -22 c, 40 -30 c, 42 -44 c, 36 -72 c, 10 -72 c, 8 -56 c, 0 -56 c, -2 -70 c, -44 -70 c, -50 -54 c, -62 -50 c`
  return leftward(
    layered([
      [...wheel(12, 21), ...wheel(-42, 13)],
      hull.holed(
        k`15 -67 c, 32.6 -67 c, 37 -46 c, 15 -46 c`,
        row(3, 11, stroke(2.8, k`-40 -50, -40 -36`, 'butt')),
      ),
    ]),
    stroke(5, k`-24 -73, -50 -84, -76 -80, -82 -72`, 'butt'),
    fused(dot(62, -17, 16).holed(dot(62, -17, 12.4)), dot(62, -17, 4), reel),
    k`36 -26 c, 44 -24 c, 58 2 c, 36 2 c`,
  )
}

export const baler = () =>
  leftward(
    layered([
      wheel(-4, 15),
      k`-40 -20 c, -48 -36, -46 -60, -34 -74, -14 -82, 10 -80, 30 -68, 38 -48, 36 -28, 30 -18 c`.holed(
        dot(-4, -50, 23),
      ),
    ]),
    dot(-4, -50, 19.6).holed(
      stroke(2.8, k`-4 -48, 4 -50, 4 -42, -6 -38, -14 -46, -10 -58, 2 -60, 12 -52`, 'round'),
    ),
    fused(stroke(5, k`32 -26, 58 -16`, 'butt'), dot(62, -14, 5.4)).holed(dot(62, -14, 2.2)),
  )

export const snowPlough = () => [
  layered([
    wheelsOfPlough(),
    k`-62 -14 c, 40 -14 c, 42 -18 c, 42 -34, 38 -42 c, 30 -64 c, 26 -67 c, 4 -67 c, 0 -63 c, 0 -44 c, -62 -44 c`.holed(
      k`7 -61 c, 24 -61 c, 31 -42 c, 7 -42 c`,
      row(4, 13, stroke(2.8, k`-52 -38, -52 -26`, 'butt')),
    ),
  ]),
  k`8 -70 c, 10 -76 c, 20 -76 c, 22 -70 c`.detail(),
  stroke(6, k`40 -20, 54 -17`, 'butt'),
  k`50 -44 c, 58 -47 c, 56 -34, 59 -18, 70 -2 c, 58 1 c, 50 -14, 48 -30`,
]

const wheelsOfPlough = () => [...wheel(-44, 12), ...wheel(-16, 12), ...wheel(24, 12)]
