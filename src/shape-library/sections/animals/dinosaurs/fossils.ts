// What is left of them, and a volcano.
import { dot, fused, half, k, type Piece, slot } from '../../../drawing'
import { tyrannosaurus } from './hunters'

/** A spiral that grows by 2.15 with each turn. */
export const ammonite = (): Piece => {
  // Turn 0 is the mouth, with radius 58. Negative turns wind inwards: one full turn back gives 58
  // / 2.15, about 27.
  const reach = (turn: number) => 58 * 2.15 ** (turn / (2 * Math.PI))
  // Taking off 0.5 radian swings the whole spiral, so the mouth lies up and to the right, near
  // 50.9 -27.8.
  const at = (radius: number, turn: number) => ({
    x: radius * Math.cos(turn - 0.5),
    y: radius * Math.sin(turn - 0.5),
  })
  // Both ends are included, so 22 steps give 23 values.
  const turns = (from: number, to: number, steps: number) =>
    Array.from({ length: steps + 1 }, (_, i) => from + ((to - from) * i) / steps)
  const round = -2 * Math.PI
  // The first and last points share an angle but have radii of 27 and 58. Marking these two as
  // corners keeps the step at the mouth sharp.
  const shell = turns(round, 0, 22).map((turn, i) => ({
    ...at(reach(turn), turn),
    ...(i % 22 === 0 && { corner: true as const }),
  }))
  // Eleven ribs stay 0.42 radian clear of the mouth at either end. A rib starts 4.6 outside the
  // inner whorl and stops 3.6 inside the rim: the last runs from radius 30.2 to 51.5. The growing
  // turn offsets make it bend.
  const ribs = turns(round + 0.42, -0.42, 10).map((turn) => {
    const [inner, outer] = [reach(turn + round) + 4.6, reach(turn) - 3.6]
    return slot(k`${[at(inner, turn), at((inner + outer) / 2, turn + 0.05), at(outer, turn + 0.13)]}`, 2.6)
  })
  // The groove carries the same spiral on inside the shell, from radius 26 down to about 14.4.
  const seam = turns(round - 0.3, round - 0.3 - 1.55 * Math.PI, 15).map((turn) => at(reach(turn), turn))
  return k`${shell}`.holed(slot(k`${seam}`, 2.8), ribs)
}

/** Three toes. */
export const footprint = (): Piece =>
  half`0 -100 c, 6 -90, 9 -76, 8 -60, 9 -50, 15 -54, 22 -66, 30 -74, 34.5 -78 c, 35 -64, 31 -48, 25 -34 c,
    19 -24, 16 -14, 9 -4, 0 0`

export const bones = (): Piece => {
  // The arm starts at x = -2, just behind the centre, so the four turned copies overlap there and
  // fuse into one cross.
  const arm = k`-2 -5.4, 20 -4.6, 38 -5, 45 -6.4, 47 -11, 52 -12.6, 58 -11, 60.6 -6, 58 0 c, 60.6 6, 58 11,
    52 12.6, 47 11, 45 6.4, 38 5, 20 4.6, -2 5.4`
  return fused([45, 135, 225, 315].map((degrees) => arm.turned(degrees)))
}

/**
 * The eye is cut after the dinosaur has been scaled and placed, so 80.3 -37.8 belongs to the
 * finished picture. Change the scale or the place and the eye must be moved by hand.
 */
export const volcano = (): Piece[] => [
  k`-82 0 c, -66 -18, -56 -38, -50 -56 c, -46 -58, -45 -66, -50 -74 c, -41 -72, -39 -66 c, -38 -74, -33 -82 c,
    -29 -74, -30 -66 c, -26 -72, -18 -73 c, -22 -66, -22 -60, -20 -56 c, -14 -38, -4 -18, 10 0 c`.holed(
    slot(k`-42 -50, -45 -38, -52 -26`, 3.8),
    slot(k`-31 -50, -29 -36, -24 -22`, 3.8),
  ),
  k`-58 -86, -62 -94, -54 -101, -48 -100, -42 -110, -30 -110, -24 -102, -14 -105, -7 -98, -10 -88, -18 -86`,
  tyrannosaurus()
    .whole()
    .scaled(0.62)
    .at(53, 0)
    .holed(dot(80.3, -37.8, 2)),
]
