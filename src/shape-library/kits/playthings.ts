// What toys and plates for children have in common, of straight edges.
import {
  band,
  bend,
  both,
  box,
  disc,
  fused,
  heart,
  k,
  oval,
  type Piece,
  sector,
  single,
  spot,
  strip,
  triangle,
  within,
  without,
} from '../drawing'

/** A wheel with an open hub. */
export const tyre = (x: number, y: number, radius: number): Piece =>
  band(0.45 * radius, disc(radius, 14)).at(x, y)

/** A balloon with its knot and its string; it hangs below the place where the balloon is. */
export const balloon = (x: number, y: number, radius: number, string: number): Piece[] => {
  const knot = Math.max(0.07, 0.16 * radius)
  const foot = radius + 0.6 * knot
  return [
    oval(0.86 * radius, radius, 16),
    triangle(knot, 0.8 * knot).at(0, foot),
    strip(
      0.07,
      k`0 ${foot}, ${0.16 * radius} ${foot + 0.35 * string}, ${-0.12 * radius} ${foot + 0.7 * string},
        0 ${foot + string}`,
    ),
  ].map((piece) => piece.at(x, y))
}

/** Eyes and a smile to cut into a face, by the radius of the face. */
export const smile = (radius: number): Piece[] => [
  ...both(oval(0.11 * radius, 0.15 * radius, 8).at(0.34 * radius, -0.2 * radius)),
  sector(0.56 * radius, 0.42 * radius, 20, 160, 10).at(0, 0.06 * radius),
]

/** The print of a bare left foot, of curves, about the origin and some 1.2 high. */
export const footprint = (): Piece[] =>
  [
    fused(k`-15 -23, 3 -26, 16 -16, 19 0, 13 14, 14 27, 8 38, -4 39, -12 30, -9 12, -18 -6`),
    ...k`-15 -38, 1 -39, 13 -34, 22 -26, 28 -16`.nodes.map(({ x, y }, i) =>
      fused(disc([7.6, 5.6, 5, 4.6, 4.2][i], 18).at(x, y)),
    ),
  ].map((piece) => piece.scaled(1 / 60))

/** A bundle of three round clouds on a flat foot, of curves. */
export const softCloud = (): Piece =>
  fused(
    box(-48, 4, 48, 31, 13),
    disc(20, 28).at(-25, 7),
    disc(28, 32).at(2, -6),
    disc(19, 28).at(29, 10),
  ).scaled(1 / 60)

/** A heart to cut into a drawing of curves, by its middle and its width. */
export const heartHole = (x: number, y: number, size: number): Piece =>
  heart()
    .scaled(size / 2)
    .straight()
    .at(x, y)

/** Three open panels round its button, of curves. */
export const beachBall = (): Piece => {
  const [x, y] = [-16, -18]
  const seam = (degrees: number) => bend({ x, y }, spot(32, degrees - 16, x / 2, y / 2), spot(70, degrees))
  const panel = (from: number) => {
    const wedge = k`${seam(from)}, ${[spot(90, from + 30)]}, ${[...seam(from + 60)].reverse()}`
    return without(single(within(wedge, disc(49, 60))), disc(17, 24).at(x, y))
  }
  return disc(56, 44).holed(disc(10, 18).at(x, y), [-30, 90, 210].flatMap(panel))
}
