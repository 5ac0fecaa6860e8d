// Corners of straight lines.
import { arc, box, k, rhomb, spot } from '../../../drawing'
import { mitred } from '../../../kits/scrolls'
import { bar, lattice } from '../../../kits/woven'

export const greekKeyCorner = () => {
  // Keys are 24 wide in steps of 28. The spiral in the corner spans 4 to 28 and so keeps the same
  // rhythm.
  const key = k`0 0, 24 0, 24 24, 8 24, 8 9, 16 9, 16 16`
  // The spiral is not symmetrical about the diagonal, so it stays outside `mitred` and is drawn
  // once.
  return lattice(
    mitred(
      [32, 60, 88].map((x) => bar(4.4, key.at(x, 4))),
      bar(4.4, k`4 4, 90 4`),
    ),
    bar(4.4, k`4 4, 4 32, 28 32, 28 12, 12 12, 12 24, 20 24, 20 20`),
  )
}

export const decoStepCorner = () => {
  // Each inner line ends 15 sooner than the one before: 4 + 114 = 118, then 103, then 88.
  const steps = (at: number, run: number) =>
    bar(3.6, k`${0} ${run}, 0 14, 7 14, 7 7, 14 7, 14 0, ${run} 0`.at(at, at))
  const ray = (degrees: number) =>
    k`${[spot(16, -6), spot(38, -5.5), spot(38, 5.5), spot(16, 6)]}`.at(29, 29, degrees)
  // The fan is centred on 29 29, the inner step of the third line (22 + 7). The rays start at 16,
  // inside the disc of 20, so they hold on to it.
  return [
    steps(4, 114),
    steps(13, 90),
    lattice(steps(22, 66), k`0 0, ${arc(20, 0, 90, 6)}`.at(29, 29), [25, 45, 65].map(ray)),
  ].map((piece) => piece.straight())
}

export const spiralKeyCorner = () => {
  const hook = k`26 0, 26 30, 0 30, 0 9, 17 9, 17 21, 9 21`
  // The last hook starts at 114 + 26 = 140, exactly where the line ends.
  return lattice(
    mitred(
      bar(4.4, k`4 4, 140 4`),
      [44, 79, 114].map((x) => bar(4.4, hook.at(x, 4))),
      bar(4.4, k`24 4, 24 24, 13 24, 13 14`),
    ),
  )
}

/**
 * The hooks are holes in a solid band. Steps of 30 for hooks 26 wide leave bars of 4, the same as
 * the margins.
 */
export const fretCorner = () => {
  const hooks = [34, 64, 94].flatMap((x) =>
    [k`0 6, 16 6, 16 12, 6 12, 6 26, 0 26`, k`10 16, 20 16, 20 6, 26 6, 26 26, 10 26`].map((hook) =>
      hook.at(x, 0),
    ),
  )
  return k`2 2, 124 2, 124 30, 30 30, 30 124, 2 124`
    .straight()
    .holed(mitred(hooks), box(6, 6, 14, 14), k`18 6, 26 6, 26 26, 6 26, 6 18, 18 18`)
}

export const latticeCorner = () => {
  // A checkerboard of nine places whose i + j is 2, 4 or 6. A sum of 8 would put the middle of a
  // hole on the slanting edge, where x + y = 100.
  const places = [1, 2, 3, 4, 5, 6, 7].flatMap((i) =>
    [1, 2, 3, 4, 5, 6, 7]
      .filter((j) => (i + j) % 2 === 0 && i + j <= 6.7)
      .map((j) => [2 + 12 * i, 2 + 12 * j]),
  )
  return lattice(k`2 2, 98 2, 2 98`, mitred(box(90, 2, 120, 8))).holed(
    places.map(([x, y]) => rhomb(7.6).at(x, y)),
  )
}

export const decoFanCorner = () =>
  lattice(
    k`${arc(34, 0, 90, 12)}, 0 0`.at(4, 4),
    k`${arc(64, 0, 90, 12)}, ${arc(58, 90, 0, 12)}`.at(4, 4),
    [15, 30, 45, 60, 75].map((degrees) => bar(5, k`30 0, 60 0`).at(4, 4, degrees)),
    mitred(box(60, 1.5, 120, 6.5), box(60, 12, 104, 17), box(58, 22.5, 88, 27.5)),
  )

export const mitredDiamondCorner = () => {
  // One outline covers both arms, so it needs no `mitred`. Each arm ends in a point: `edge(2, 114,
  // 5)` has its tip at 119 4.5.
  const edge = (at: number, run: number, width: number) =>
    k`${at} ${at}, ${run} ${at}, ${run + width} ${at + width / 2}, ${run} ${at + width},
      ${at + width} ${at + width}, ${at + width} ${run}, ${at + width / 2} ${run + width}, ${at} ${run}`
  return [edge(2, 114, 5), edge(13, 96, 4.4), rhomb(11).holed(rhomb(5.5)).at(33, 33)].map((piece) =>
    piece.straight(),
  )
}

export const keySquareCorner = () =>
  lattice(mitred(bar(4.4, k`4 26, 4 4, 104 4, 104 22, 90 22, 90 12`)), box(4, 4, 30, 30)).holed(
    rhomb(8).at(17, 17),
  )
