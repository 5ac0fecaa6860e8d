// Balls by their seams, panels and dimples, which are holes.
import { around, dot, k, ngon, type Piece, slot, spot } from '../../../drawing'

export const ball = (x: number, y: number, radius: number, ...holes: readonly Piece[]): Piece =>
  dot(x, y, radius).holed(holes).detail()

/** Five panels round one in the middle. */
export const soccerBall = (x: number, y: number, radius: number): Piece =>
  ball(
    x,
    y,
    radius,
    ...[
      ngon(5, 0.27 * radius),
      ...around(5, ngon(5, 0.19 * radius, 0), { radius: 0.65 * radius, first: -54 }),
    ].map((panel) => panel.at(x, y)),
  )

/** The two seams of a baseball or a tennis ball. */
export const seamedBall = (x: number, y: number, radius: number, degrees = 0, width = 2.6): Piece => {
  const r = radius
  const seam = slot(
    k`${-0.56 * r} ${-0.42 * r}, ${-0.41 * r} ${-0.15 * r}, ${-0.38 * r} ${0.15 * r},
    ${-0.56 * r} ${0.42 * r}`,
    width,
  )
  return ball(0, 0, r, seam, seam.mirrored()).at(x, y, degrees)
}

/** Small ones show a single line of the seam. */
export function cricketBall(x: number, y: number, radius: number, degrees: number): Piece {
  const isSmall = radius < 16
  const reach = (isSmall ? 0.62 : 0.76) * radius
  const apart = Math.max(3, 0.1 * radius)
  const seams = (isSmall ? [0] : [-apart, apart]).map((lower) => {
    const [end, middle] = [lower - 0.14 * radius, lower - 0.02 * radius]
    return slot(
      k`${-reach} ${end}, ${-0.32 * radius} ${middle}, ${0.32 * radius} ${middle}, ${reach} ${end}`,
      isSmall ? 3 : 2.6,
    )
  })
  return ball(0, 0, radius, ...seams).at(x, y, degrees)
}

export const golfBall = (x: number, y: number, radius: number): Piece =>
  ball(
    x,
    y,
    radius,
    ...[spot(0, 0), ...[-90, -30, 30, 90, 150, 210].map((degrees) => spot(0.56 * radius, degrees))].map(
      (place) => dot(x + place.x, y + place.y, 0.13 * radius),
    ),
  )

/** An American football, lying along the x axis, */
export const pointedBall = (a: number, b: number): Piece =>
  k`${-a} 0 c, ${-0.7 * a} ${-0.62 * b}, ${-0.28 * a} ${-0.97 * b}, ${0.28 * a} ${-0.97 * b},
    ${0.7 * a} ${-0.62 * b}, ${a} 0 c, ${0.7 * a} ${0.62 * b}, ${0.28 * a} ${0.97 * b},
    ${-0.28 * a} ${0.97 * b}, ${-0.7 * a} ${0.62 * b}`

/** and a rugby ball. */
export const roundedBall = (a: number, b: number): Piece =>
  k`${-a} 0, ${-0.88 * a} ${-0.47 * b}, ${-0.48 * a} ${-0.9 * b}, 0 ${-b}, ${0.48 * a} ${-0.9 * b},
    ${0.88 * a} ${-0.47 * b}, ${a} 0, ${0.88 * a} ${0.47 * b}, ${0.48 * a} ${0.9 * b}, 0 ${b},
    ${-0.48 * a} ${0.9 * b}, ${-0.88 * a} ${0.47 * b}`
