// Dividers of straight lines.
import { both, box, k, rhomb, spot } from '../../../drawing'
import { bar, lattice } from '../../../kits/woven'

/**
 * The right half alone is listed and given to both. The stairs begin and end at x 0 and reach x 15
 * in treads of 5.
 */
export const decoDivider = () => {
  const steps = k`0 -15, 5 -15, 5 -10, 10 -10, 10 -5, 15 -5, 15 5, 10 5, 10 10, 5 10, 5 15, 0 15`
  // Each bar starts inside the stairs, at 8 where they reach 10 and at 14 where they reach 15, so
  // that no gap opens at the join.
  return lattice(both(steps, box(8, -10, 40, -5.6), box(14, -2.2, 56, 2.2), box(8, 5.6, 40, 10))).holed(
    rhomb(8),
  )
}

export const chevronDivider = () => {
  const chevron = k`0 0, 13 -13, 19 -13, 6 0, 19 13, 13 13`
  return both(
    [4, 16, 28].map((x) => chevron.at(x, 0)),
    box(42, -2.6, 52, 2.6),
  ).map((piece) => piece.straight())
}

export const diamondChain = () => {
  const diamond = (x: number, height: number) => rhomb(0.8 * height, height).at(x, 0)
  // Width and height shrink in proportion, so the frame is equally thick at each size. Height 15
  // leaves a window of 10.2; the last diamond stays whole, since 6 would leave 1.2.
  const window = (x: number, height: number) => diamond(x, height - 4.8)
  return lattice(
    diamond(0, 15),
    both(box(0, -2.2, 50, 2.2), diamond(23, 11), diamond(40, 8.6), diamond(52, 6)),
  ).holed(window(0, 15), both(window(23, 11), window(40, 8.6)))
}

/**
 * The runs of the key lie 8 apart, twice the 4 given to bar.
 */
export const greekKeyDivider = () =>
  lattice(
    box(-9.6, -12, 9.6, 12),
    both(
      bar(4, k`0 12, 50 12`),
      bar(4, k`14 12, 14 -12, 36 -12, 36 4, 22 4, 22 -4, 28 -4`),
      box(46, 4, 56, 14),
    ),
  ).holed(rhomb(6))

export const arrowDivider = () => {
  const feather = k`0 -2.4, -1.5 -13, -8 -13, -7 -2.4, -7 2.4, -8 13, -1.5 13, 0 2.4`
  return lattice(
    box(-50, -2.4, 38, 2.4),
    k`32 -13, 58 0, 32 13, 37 0`,
    feather.at(-30, 0),
    feather.at(-41, 0),
  )
}

export const compassDivider = () => {
  const points = Array.from({ length: 16 }, (_, i) =>
    spot(i % 4 === 0 ? 17 : i % 2 === 0 ? 11.5 : 7.2, -90 + 22.5 * i),
  )
  return [k`${points}`.straight(), both(lattice(box(21, -2.5, 52, 2.5), rhomb(7).at(53, 0)))]
}
