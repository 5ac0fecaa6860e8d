// Machines of the farm.
import { box, dot, fused, k, layered, row, spot, stroke, windows } from '../../../drawing'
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

/** A wheel of a long machine, which would be too fine with a rim. */
const roll = (x: number, radius: number) => dot(x, -radius, radius).holed(dot(x, -radius, 0.38 * radius))

export const tractorTrailer = () => {
  const rolls = [roll(-26, 27), roll(40, 16)]
  const chimney = stroke(6, k`20 -46, 20 -76`, 'butt')
  // the tractor is drawn smaller than alone, and its gaps wider
  const pulling = layered([rolls, body.holed(cabWindow), chimney], { gap: 4.6 })
  return leftward(
    pulling.map((piece) => piece.at(32, 0, 0, 0.72)),
    k`-74 -54 c, -6 -54 c, -10 -26 c, -70 -26 c`.holed(stroke(3.4, k`-64 -43, -16 -43`, 'butt')),
    layered([roll(-40, 12), box(-66, -22, -9, -15)], { gap: 3.4 }),
  )
}

export const combineHarvester = () => {
  const [x, y] = [66, -28]
  const bats = Array.from({ length: 6 }, (_, i) => stroke(4, [{ x, y }, spot(17, 60 * i + 30, x, y)], 'butt'))
  const body = fused(
    k`-66 -30 c, -64 -50, -54 -84 c, 6 -84 c, 8 -98 c, 34 -98 c, 44 -58 c, 44 -38 c, 32 -22 c, -50 -22 c`,
    stroke(8, k`-20 -82, -24 -96, -34 -100, -70 -100`, 'butt'),
  ).holed(
    k`14 -92 c, 29.4 -92 c, 37.4 -58 c, 14 -58 c`,
    stroke(4, k`-46 -72, 2 -72`, 'butt'),
    stroke(4, k`-51 -60, -20 -60`, 'butt'),
  )
  return leftward(
    layered(
      [
        [roll(12, 22), roll(-42, 14)],
        body,
        dot(x, y, 19).holed(windows(dot(x, y, 14.6), [dot(x, y, 4.6), ...bats])),
        k`30 -42 c, 44 -42 c, 48 -12 c, 86 -6 c, 86 0 c, 38 0 c`,
      ],
      { gap: 3.4 },
    ),
  )
}

/** A finished bale lies behind it, rolled up like the one inside. */
export const baler = () => {
  const straw = stroke(
    3.8,
    Array.from({ length: 21 }, (_, i) => spot(3 + 0.8 * i, 34 * i + 30)),
  )
  return leftward(
    dot(-54, -25, 25).holed(straw.at(-54, -25)),
    layered(
      [
        roll(14, 15),
        k`-20 -24 c, -26 -50, -20 -76, -4 -92 c, 28 -92 c, 42 -80, 50 -56, 48 -26 c, 38 -18 c, -16 -18 c`.holed(
          straw.at(12, -60),
        ),
        fused(stroke(7, k`40 -30, 70 -17`, 'butt'), dot(72, -16, 7)),
      ],
      { gap: 3.4 },
    ),
  )
}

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
