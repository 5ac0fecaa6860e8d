// Cameras, and the film in them.
import { box, dot, fused, k, type Piece, slot, stroke } from '../../../drawing'
import { reel } from './film'

/** A lens lies free in the round opening that a camera has for it. */
const lens = (x: number, y: number, opening: number): Piece[] => {
  // Barrel, front and glass each leave a ring of 2.6 around them or a rim of at least 4.4. An
  // opening of 24 gives a barrel of 21.4, a front of about 13.3 and a glass of about 10.7.
  const barrel = opening - 2.6
  const front = barrel - Math.max(4.4, 0.38 * barrel)
  const glass = dot(x, y, front - 2.6)
  // The offset is negative for both x and y, which puts the gleam at the upper left. It is cut
  // only when the front exceeds 10.6: an opening of 24 gets one, while 19, with a front of about
  // 10.2, does not.
  const gleam = -0.36 * (front - 2.6)
  return [
    dot(x, y, barrel)
      .holed(dot(x, y, front))
      .detail(),
    (front > 10.6 ? glass.holed(dot(x + gleam, y + gleam, 2.6)) : glass).detail(),
  ]
}

/**
 * Each leg must be given from the head down, since its first end is round and its second is cut
 * flat for the ground.
 */
const tripod = (head: Piece, ...legs: readonly Piece[]): Piece =>
  fused(
    head,
    legs.map((leg) => stroke(4, leg, 'round', 'butt')),
  )

export const bellowsCamera = (): Piece[] => {
  // Odd folds are drawn in by 3.6 on top of the steady narrowing, which makes the zigzag: half
  // heights of 26, 20.5, 22.2 and so on. The upper edge runs left to right and the lower is
  // reversed to close the outline.
  const folds = [0, 1, 2, 3, 4, 5, 6].map((i) => ({
    x: -29.6 + 7.6 * i,
    half: 26 - 1.9 * i - (i % 2 ? 3.6 : 0),
  }))
  return [
    tripod(box(-24, -37.6, -4, -32, 1.2), k`-18 -34, -44 0`, k`-10 -34, 16 0`, k`-14 -34, -14 0`),
    box(-50, -88, -32, -40, 2).holed(slot(k`-45 -80, -37 -72`, 2.4)),
    k`${folds.map(({ x, half }) => ({ x, y: -64 - half }))},
      ${folds.map(({ x, half }) => ({ x, y: -64 + half })).reverse()}`.cornered(),
    fused(
      box(18.6, -82, 25, -46, 1.2),
      box(23, -74, 36, -54, 1.6),
      k`34 -76 c, 40 -78 c, 40 -50 c, 34 -52 c`,
    ).holed(dot(31, -64, 3)),
  ]
}

export const twinLens = (): Piece[] => [
  k`-24 -104 c, 24 -104 c, 22 -94.4 c, -22 -94.4 c`,
  fused(box(-30, -92, 30, 0, 5), dot(31, -60, 6)).holed(dot(0, -64, 14), dot(0, -26, 14)),
  ...lens(0, -64, 14),
  ...lens(0, -26, 14),
]

export const mirrorless = (): Piece[] => [
  fused(
    box(-50, -62, 50, -4, 6),
    box(-56, -56, -40, -6, 5),
    k`-12 -76 c, 12 -76 c, 18 -60 c, -18 -60 c`,
    box(28, -67, 40, -60, 1.6),
  ).holed(dot(4, -33, 24)),
  ...lens(4, -33, 24),
]

/**
 * The print starts at -27.2, just below the camera's foot at -30, and hangs on past y 0.
 */
export const instantCamera = (): Piece[] => [
  box(-44, -104, 44, -30, 8).holed(
    dot(0, -62, 19),
    box(-36, -98, -14, -86, 2),
    box(22, -98, 34, -88, 2),
    box(-28, -40, 28, -35.4, 2),
  ),
  ...lens(0, -62, 19),
  box(-24, -27.2, 24, 24, 1.6).holed(box(-19, -22.2, 19, 12, 1)),
]

export const boxCamera = (): Piece[] => {
  const body = fused(
    box(-42, -86, 42, 0, 4),
    dot(44, -60, 5),
    stroke(4, k`-16 -84, -12 -96, 0 -100, 12 -96, 16 -84`, 'butt'),
  )
  return [
    body.holed(dot(0, -38, 19), box(-34, -78, -22, -68, 1.6), box(22, -78, 34, -68, 1.6)),
    ...lens(0, -38, 19),
  ]
}

/**
 * The reel centres are 31 apart with radii of 14, so 3 units stay free between them.
 */
export const movieCamera = (): Piece[] => [
  fused(
    box(-34, -74, 22, -44, 3),
    box(-42, -68, -32, -58, 1.6),
    box(20, -66, 32, -52, 1.2),
    k`30 -70 c, 46 -76 c, 46 -40 c, 30 -48 c`,
  ).holed(slot(k`-26 -66, -18 -52`, 2.4)),
  reel(-20, -92, 14, 3, -90),
  reel(11, -92, 14, 3, -90),
  tripod(box(-10, -41.6, 10, -36, 1.2), k`-4 -38, -34 0`, k`4 -38, 34 0`, k`0 -38, 0 0`),
]
