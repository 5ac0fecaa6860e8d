// Strips of straight lines: Greek keys, frets and steps.
import { box, k, type Piece, rect, rhomb, row, star, strip, within } from '../../../drawing'
import { bar, barredWindow, keyWay, lattice } from '../../../kits/woven'

const BAND = 4
/**
 * Twice BAND, so lines one step apart leave a gap as wide as the line itself.
 */
const STEP = 8

/**
 * Each letter is a direction, each number a count of steps; the path winds inwards and ends at 2
 * right, 2 up.
 */
const KEY = 'u3 r3 d2 l2 u1 r1'

interface KeyBand {
  /** In steps: from one key to the next, and from rule to rule. */
  readonly pitch: number
  readonly height: number
  readonly count: number
}

/**
 * The rules run from -2 to length - 2, so the next strip begins exactly with its own upright. For
 * greekKey the length is 4 * 4 * 8 = 128. The 2s are half of BAND and must change with it.
 */
function keyBetweenRules(turns: string, { pitch, height, count }: KeyBand): Piece {
  const length = count * pitch * STEP
  const rule = box(-2, -2, length - 2, 2)
  return lattice(
    rule,
    rule.at(0, -height * STEP),
    row(count, pitch * STEP, bar(BAND, keyWay(0, turns, STEP))),
    row(count, pitch * STEP, box(-2, -height * STEP, 2, 0)),
  )
}

export const greekKey = () => keyBetweenRules(KEY, { pitch: 4, height: 4, count: 4 })

export const doubleGreekKey = () =>
  keyBetweenRules('u5 r5 d4 l4 u3 r3 d2 l2 u1 r1', { pitch: 6, height: 6, count: 3 })

/**
 * The wider pitch leaves x = 26 to 46 free between keys, so the square sits at 36, halfway between
 * the rules.
 */
export const keyAndDot = () => [
  keyBetweenRules(KEY, { pitch: 6, height: 4, count: 3 }),
  row(3, 48, rect(3.2).at(36, -16)).map((piece) => piece.straight()),
]

export const meander = () => {
  const turn = k`4 0, 4 -20, 12 -20, 12 0`
  return strip(BAND, k`0 0, ${row(5, 16, turn).flatMap(({ nodes }) => nodes)}, 80 0`).straight()
}

export const castellated = () => {
  const merlon = k`4 -14, 4 -25, 14 -25, 14 -14`
  return k`0 0, 0 -14, ${row(5, 18, merlon).flatMap(({ nodes }) => nodes)}, 90 -14, 90 0`
    .straight()
    .holed(row(5, 18, box(7.3, -18, 10.7, -6)))
}

export const diamondChain = () =>
  lattice(
    row(4, 25.5, rhomb(11, 17)),
    row(4, 25.5, box(-12.75, -2.7, -8, 2.7)),
    row(4, 25.5, box(8, -2.7, 12.75, 2.7)),
  ).holed(row(4, 25.5, rhomb(6.38, 9.86)))

export const chevronBand = () => {
  const chevron = k`0 -15, 7 -15, 19 0, 7 15, 0 15, 12 0`
  // Eight chevrons, starting one pitch early, fill a window of 91, which is seven pitches of 13,
  // so the pattern joins up.
  return row(8, 13, chevron.at(-13, 0)).flatMap((each) => within(each, box(-1.3, -15, 89.7, 15)))
}

export const tFret = () => {
  const hanging = [bar(BAND, k`0 0, 0 20`), bar(BAND, k`-6 20, 6 20`)]
  const rule = box(-8, -2, 120, 2)
  const comb = lattice(
    rule,
    hanging.flatMap((piece) => row(4, 32, piece)),
  )
  // Turning about 56, 14 sends stems at 0, 32, 64, 96 to 112, 80, 48, 16, midway between the
  // others.
  return [comb, comb.turned(180, 56, 14)]
}

export const stepFret = () => {
  const steps = k`0 0, 0 -11, 7.6 -11, 7.6 -22, 15.2 -22, 15.2 -33, 22.8 -33, 22.8 -22, 30.4 -22, 30.4 -11,
    38 -11, 38 0`
  // Half a step, 3.8, is left at either end, so two strips meet in a full 7.6.
  return strip(3.6, k`-3.8 0, ${row(3, 45.6, steps).flatMap(({ nodes }) => nodes)}, 133 0`).straight()
}

export const decoStep = () => {
  const up = [box(-14, -8.2, 14, -2), box(-9, -13.4, 9, -8), box(-4, -18.6, 4, -13.2)]
  return within(
    lattice(
      box(-16, -3, 112, 3),
      up.flatMap((step) => row(4, 32, step)),
      up.flatMap((step) => row(5, 32, step.flipped().at(-16, 0))),
    ),
    box(-16, -20, 112, 20),
  )
}

/**
 * Five links for four stars, because the outer two are cut through the middle. An inner radius of
 * 3 * cos 36° puts the inner points on the sides of a pentagon, so the hole is a pentagon.
 */
export const starStrip = () =>
  within(
    lattice(row(4, 25.5, star(5, 14, 6.2).at(0, 2)), row(5, 25.5, box(-16.5, -4.4, -9, -0.2))),
    box(-12.75, -20, 89.25, 20),
  ).map((piece) =>
    piece.holed(
      row(
        4,
        25.5,
        star(5, 3, 3 * Math.cos(Math.PI / 5))
          .turned(36)
          .at(0, 2),
      ),
    ),
  )

export const trellis = () => {
  const diamond = barredWindow(k`0 -15, 12 0, 0 15, -12 0`, 1.6)
  const triangle = barredWindow(k`0 15, 24 15, 12 0`, 3, 1.6, 1.6)
  // Wider than needed; it is trimmed to five pitches of 24 after the windows are cut, so half
  // windows at both ends match.
  const plate = box(-36, -15, 132, 15).holed(
    row(7, 24, diamond.at(-24, 0)),
    row(6, 24, triangle.at(-24, 0)),
    row(6, 24, triangle.flipped().at(-24, 0)),
  )
  return within(plate.straight(), box(-12, -15, 108, 15))
}
