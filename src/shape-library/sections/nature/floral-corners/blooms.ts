// Flowers seen from the front, about their middle.
import { around, each, k, type Piece, spot } from '../../../drawing'
import { blossom, openRose, petal, spiral } from '../../../kits/blossoms'
import { gardenPen } from '../../../kits/pens'

const { slot, dot } = gardenPen

/** The hole in the middle of a bloom, clear of the dips between its petals. */
const eye = (radius: number, dip: number): Piece[] => {
  // Keeps a rim of 2.2 inside the dips and drops a hole below 1.3: cherryBlossom(13) gets 1.31,
  // while at 12 the 1.04 left over gives none.
  const open = Math.min(radius, dip - 2.2)
  return open >= 1.3 ? [dot(0, 0, open)] : []
}

export function rose(radius: number, first = -90): Piece {
  const edges = (from: number) =>
    slot(k`${[spot(0.56 * radius, from + 12), spot(0.49 * radius, from + 50)]}`, 2.6)
  // Three versions by size: below 18 a plain arc of seven points over 200 degrees, below 21 a
  // short spiral, and from 21 a tighter one with more turn.
  const heart = () => {
    if (radius < 18)
      return slot(
        k`${Array.from({ length: 7 }, (_, i) => spot(0.32 * radius, first + 40 + (200 * i) / 6))}`,
        2.6,
      )
    return radius < 21
      ? slot(spiral(0.4 * radius, 0.1 * radius, first + 50, 0.9, 9), 3)
      : slot(spiral(0.3 * radius, 0.08 * radius, first + 50, 1.1, 12), 3)
  }
  // The five edge slots, 72 degrees apart, need a radius of 26, so a rose of 12 to 17 has its
  // heart alone.
  return openRose(radius, first).holed(
    radius >= 26 ? each([-36, 36, 108, 180, 252], (degrees) => edges(first + degrees)) : [],
    heart(),
  )
}

/** Broad petals round an open middle with its stamens. */
export const wildRose = (radius: number, first = -90): Piece =>
  blossom(
    5,
    0.46 * radius,
    petal(0.42 * radius, radius, 0.5 * radius, { tip: 'notch', root: 0.36 * radius, notch: 0.07 * radius }),
    first,
  ).holed(
    dot(0, 0, Math.max(1.8, 0.12 * radius)),
    radius < 20 ? [] : around(5, dot(0, 0, 0.075 * radius), { radius: 0.36 * radius, first }),
  )

export function peony(radius: number, first = -90): Piece {
  // Measures are for a radius of 64 and shrink with it; a peony of 18 has tips between 16.3 and
  // 18.
  const size = radius / 64
  // One reach for each of the eight petals, so this list must grow if the petal count does.
  const tips = [64, 59, 63, 58, 64, 60, 62, 58]
  const lip = (from: number) =>
    slot(k`${[spot(0.36 * radius, from), spot(0.42 * radius, from + 30), spot(0.36 * radius, from + 60)]}`)
  return blossom(
    8,
    43 * size,
    (i) => petal(43 * size, tips[i] * size, 19 * size, { widest: 0.66, root: 15.5 * size }),
    first,
  ).holed(each([20, 140, 260], (degrees) => lip(first + degrees)))
}

export function daisy(radius: number, first = -90): Piece {
  const size = radius / 37
  // Below a radius of about 20 both floors take over, so thin petals stop narrowing; under 16
  // there are also nine petals instead of eleven.
  const leaf = petal(15 * size, radius, Math.max(2.4, 4.4 * size), { root: Math.max(1.3, 2.4 * size) })
  return blossom(radius < 16 ? 9 : 11, 15 * size, leaf, first).holed(eye(8.4 * size, 15 * size))
}

export function cherryBlossom(radius: number, first = -90): Piece {
  // Under 14 the notch is left out and the petal keeps its default tip, as in the radius 12 and 13
  // blossoms of the garlands.
  const tip = radius >= 14 ? ({ tip: 'notch', notch: 0.15 * radius } as const) : {}
  const leaf = petal(0.27 * radius, radius, 0.39 * radius, { root: 0.15 * radius, ...tip })
  return blossom(5, 0.27 * radius, leaf, first).holed(eye(0.12 * radius, 0.27 * radius))
}

/**
 * The middle is 2.38 at a radius of 13; the floor of 1.5 counts only below about 9.6.
 */
export const anemone = (radius: number, first = -90): Piece =>
  blossom(6, 0.4 * radius, petal(0.4 * radius, radius, 0.31 * radius, { root: 0.14 * radius }), first).holed(
    dot(0, 0, Math.max(1.5, 0.26 * radius - 1)),
  )

/** The open face of a morning glory: five points on a nearly round rim. */
export const morningGlory = (radius: number, first = -90): Piece =>
  k`${around(5, k`1 0 c, ${[spot(0.95, 12), spot(0.93, 36), spot(0.95, 60)]}`, { first }).flatMap((edge) => edge.nodes)}`
    .scaled(radius)
    .holed(dot(0, 0, 0.2 * radius), around(5, slot(k`${0.38 * radius} 0, ${0.72 * radius} 0`), { first }))
