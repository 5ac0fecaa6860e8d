// What holidays are known by, of straight edges: hearts, eggs, ghosts, bats, firs, bows.
import {
  arc,
  around,
  band,
  beneath,
  both,
  disc,
  fused,
  half,
  joined,
  k,
  oval,
  type Piece,
  placed,
  polar,
  rect,
  rhomb,
  single,
  star,
  strip,
  thorn,
  trapezoid,
  triangle,
  within,
} from '../drawing'
import { splineRing } from '../drawing/lines/spline'

/** A heart of curves about its middle: two round lobes and straight flanks. */
export const softHeart = (radius: number): Piece =>
  half`0 -0.63 c, ${arc(0.52, -140, 38, 7, 0.48, -0.43)}, 0 1 c`.scaled(radius)

/** The same among straight edges. */
export const fullHeart = (across: number, down = across): Piece =>
  k`${splineRing(softHeart(60).nodes)}`.faceted(40).fitted(across, down)

/** Its narrow end is up. */
export const paintedEgg = (across: number, down: number, facets = 18): Piece =>
  polar(facets, () => 1)
    .moved(({ x, y }) => ({ x: x * (1 + 0.16 * y), y }))
    .fitted(across, down)

/** A sheet of curves with a round head and so many waves along its hem. */
export const ghost = (across: number, down: number, waves = 4): Piece => {
  const hem = Array.from({ length: 2 * waves - 1 }, (_, i) => ({
    x: across * (1 - (i + 1) / waves),
    y: down * (i % 2 ? 1 : 0.82),
  }))
  const side = 0.93 * across
  const sheet = k`${arc(side, 180, 360, 8, 0, 1.06 * side - down, 1.06 * side)}, ${side} ${0.4 * down},
    ${across} ${down} c, ${hem}, ${-across} ${down} c, ${-side} ${0.4 * down}`
  return fused(sheet.scaled(60)).scaled(1 / 60)
}

/** A fir of so many tiers. */
export const fir = (across: number, down: number, tiers = 3): Piece => {
  const tier = (2 * down) / (tiers - 0.3 * (tiers - 1))
  const branches = Array.from({ length: tiers }, (_, i) =>
    triangle(across * (0.4 + (0.6 * (i + 1)) / tiers), tier / 2).at(0, tier * (0.7 * i + 0.5) - down),
  )
  return single(joined(...branches))
}

/** A bat in flight, of curves about its middle, some 116 wide. */
export const flyingBat = half`0 -11, 2.6 -13 c, 6.4 -23 c, 11 -10 c, 18 -11, 26 -16, 32 -22 c, 46 -19, 58 -6 c, 52 -6,
  47 -2, 45 6 c, 41 2, 36 3, 32 11 c, 27 6, 21 6, 17 13 c, 12 9, 8 9, 0 18 c`
const HOLLY = half`0 -0.95, 0.24 -0.62, 0.5 -0.66, 0.38 -0.34, 0.62 -0.2, 0.36 0.02, 0.54 0.32, 0.26 0.34,
  0.14 0.7, 0 0.95`

/** The same among straight edges, by half its width. */
export const smallBat = (across: number): Piece => fused(flyingBat).scaled(across / 58)
export const holly = (across: number, down: number): Piece => HOLLY.fitted(across, down)

/** Two loops and a knot, of curves. */
export const bow = (x: number, y: number, across: number): Piece[] =>
  [
    ...both(fused(k`4 -3 c, 22 -20, 44 -31, 57 -26, 60 -4, 56 20, 44 24, 22 14, 4 5 c`)),
    fused(oval(13, 15, 18)),
  ].map((piece) => piece.at(x, y, 0, across / 60))

/** An arrow with its feathers, from one point to another. */
export const loveArrow = ([from, to]: Piece, width = 0.075): Piece[] => {
  const length = Math.hypot(to.x - from.x, to.y - from.y)
  const degrees = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI
  const head = Math.min(0.28, 0.3 * length)
  const feather = k`-0.04 -0.13, 0.12 0, -0.04 0.13`
  return [
    strip(width, k`0 0, ${length - head} 0`),
    thorn({ x: length, y: 0 }, { x: length - head, y: 0 }, 1.15 * head, 0.12),
    ...[0.04, 0.26].map((x) => strip(0.8 * width, feather.at(x, 0))),
  ].map((piece) => piece.at(from.x, from.y, degrees))
}

/** An arrow that goes through something: it is seen before it and behind it. */
export const pierced = (target: Piece, way: Piece): Piece[] => [
  target,
  ...loveArrow(way, 0.09).flatMap((piece) => beneath(piece, target)),
]

/** Level stripes of a piece, each as high as its share of the way to the next one. */
export const stripes = (piece: Piece, count: number, down: number, share: number): Piece[] => {
  const step = (2 * down) / count
  return Array.from({ length: count }, (_, i) =>
    within(piece, rect(3, (step * share) / 2).at(0, step * (i + 0.5) - down)),
  ).flat()
}

/** The twisted end of a sweet's paper, to the right of the origin. */
export const paperTwist = (): Piece => k`0 -0.1, 0.5 -0.4, 0.42 -0.14, 0.53 0, 0.42 0.14, 0.5 0.4, 0 0.1`

/** A basket of three rows of wicker under a rim. */
export const wickerBasket = (): Piece[] => [
  rect(0.92, 0.09).chamfered(0.04).at(0, 0.06),
  trapezoid(0.8, 0.6, 0.36)
    .at(0, 0.56)
    .holed(
      placed(rect(0.13, 0.05), k`-0.5 0.34, -0.17 0.34, 0.17 0.34, 0.5 0.34`),
      placed(rect(0.13, 0.05), k`-0.34 0.56, 0 0.56, 0.34 0.56`),
      placed(rect(0.12, 0.05), k`-0.17 0.78, 0.17 0.78`),
    ),
]

/** Threads of a cobweb at several distances from its middle, and those that hold them. */
export const cobweb = (rings: readonly number[], reach: number): Piece[] => [
  ...rings.map((radius) => band(0.08, star(8, radius, 0.84 * radius))),
  ...around(8, rect(reach / 2, 0.04), { radius: reach / 2 }),
]

/** With its hat, on a pole. */
export const scarecrow = (): Piece[] => [
  k`-0.52 -0.73, -0.5 -0.82, -0.26 -0.84, -0.2 -1, 0.2 -1, 0.26 -0.84, 0.5 -0.82, 0.52 -0.73`,
  k`-0.24 -0.66, 0.24 -0.66, 0.22 -0.36, 0.1 -0.26, -0.1 -0.26, -0.22 -0.36`.holed(
    both(rhomb(0.05).at(0.1, -0.52)),
  ),
  k`-0.9 -0.2, 0.9 -0.2, 0.9 0.02, 0.36 0.06, 0.4 0.56, -0.4 0.56, -0.36 0.06, -0.9 0.02`.holed(
    rect(0.1).at(0.14, 0.34),
  ),
  ...both(
    k`0.7 0.1, 0.9 0.1, 0.95 0.3, 0.8 0.2, 0.66 0.3`,
    k`0.1 0.64, 0.36 0.64, 0.4 0.86, 0.26 0.74, 0.12 0.86`,
  ),
  rect(0.05, 0.24).at(0, 0.74),
]

/** Two leaves of holly over three berries. */
export const hollySprig = (): Piece[] => [
  ...both(holly(0.3, 0.56).at(0.48, -0.2, 58)),
  ...placed(disc(0.16, 9), k`-0.18 0.34, 0.18 0.34, 0 0.04`),
]

/** Over a ball of 0.76 at (0, 0.14). */
export const baubleCap = (): Piece => rect(0.17, 0.12).chamfered(0.05).at(0, -0.72)
