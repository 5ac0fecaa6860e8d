// Sun, clouds, rain, snow and the sea, of straight edges.
import { angleVector, radians } from '../../shared/geometry/angle'
import {
  arc,
  around,
  beneath,
  box,
  disc,
  fused,
  inset,
  joined,
  k,
  ngon,
  type Piece,
  rect,
  slot,
  strip,
  stroke,
} from '../drawing'

interface Rays {
  /** The middle of the sun. */
  readonly x?: number
  readonly y?: number
  /** Where the first ray points. */
  readonly first?: number
  /** How wide a ray is at its end, as a share of its width at the sun. */
  readonly tip?: number
}

/** Rays between two distances from the middle of the sun. */
export const rays = (
  count: number,
  from: number,
  to: number,
  width: number,
  { x = 0, y = 0, first = -90, tip = 0.3 }: Rays = {},
): Piece[] => {
  const [root, end] = [width / 2, (width * tip) / 2]
  const ray = k`${from} ${-root}, ${to} ${-end}, ${to} ${end}, ${from} ${root}`
  return around(count, ray, { first }).map((piece) => piece.at(x, y))
}

/** Three round lobes on a flat foot, of curves. */
export const rainCloud = (across: number, down: number): Piece => {
  const [wide, high] = [60 * across, 60 * down]
  const lobe = (x: number, size: number) =>
    disc(size * high, 28).at(x * wide, Math.min(0.18, 0.97 - size) * high)
  const foot = box(-wide, 0.1 * high, wide, high, 0.42 * high)
  return fused(foot, lobe(-0.45, 0.7), lobe(0.04, 1.05), lobe(0.5, 0.74)).scaled(1 / 60)
}

/** A drop with its tip up. */
export const drop = (down: number, across: number): Piece => {
  const radius = Math.min(across, 0.72 * down)
  const middle = down - radius
  const touch = (Math.acos(radius / (down + middle)) * 180) / Math.PI
  return k`0 ${-down}, ${arc(radius, touch - 90, 270 - touch, 14, 0, middle)}`
}

/** A band of water whose upper edge rolls between so many crests. */
export const sea = (across: number, down: number, crests: number, swing: number): Piece => {
  const steps = 10 * crests
  const top = Array.from({ length: steps + 1 }, (_, i) => ({
    x: across * ((2 * i) / steps - 1),
    y: swing * (0.5 - 0.5 * Math.cos(radians(36 * i))) - down,
  }))
  return k`${top}, ${across} ${down}, ${-across} ${down}`
}

/** A breeze that blows to the right, and curls up at its end. */
export const gust = (length: number, curl: number): Piece =>
  strip(0.1, k`${curl - length} 0, ${arc(curl, 90, -170, 9, 0, -curl)}`)

interface Flake {
  readonly reach: number
  /** Half the width of an arm. */
  readonly arm: number
  /** Pairs of twigs: how far out they grow, and how long they are. */
  readonly twigs?: readonly (readonly [from: number, length: number])[]
  /** What else stands on the arm that points up. */
  readonly more?: readonly Piece[]
}

/** A snow crystal of six arms that meet in a hexagon: one piece, or they would be sewn across each other. */
export const snowflake = ({ reach, arm, twigs = [], more = [] }: Flake): Piece[] => {
  const twig = (from: number, length: number, side: 1 | -1) =>
    rect(0.85 * arm, length / 2)
      .at(0, -length / 2)
      .at(0, -from, 52 * side)
  const pieces = [
    rect(arm, reach / 2).at(0, -reach / 2),
    ...twigs.flatMap(([from, length]) => [twig(from, length, 1), twig(from, length, -1)]),
    ...more,
  ]
  const arms = Array.from({ length: 6 }, (_, i) => pieces.map((piece) => piece.turned(60 * i)))
  return joined(ngon(6, 2.9 * arm), ...arms.flat())
}

/** The panels of an open umbrella, parted by seams, under a small cap; its hem lies on the line y = 0. */
export const canopy = (across: number, down: number, panels = 5): Piece[] => {
  const seam = (side: number) =>
    Array.from({ length: 6 }, (_, i) => {
      const way = angleVector(-70 + 14 * i)
      return { x: side * across * way.x, y: down * way.y }
    })
  const panel = (_: unknown, i: number) => {
    const [left, right] = [(2 * i) / panels - 1, (2 * i + 2) / panels - 1]
    const hem = { x: (across * (left + right)) / 2, y: -0.14 * down }
    return inset(k`${seam(right)}, ${[hem]}, ${seam(left).reverse()}`, 0.035)
  }
  const cap = k`${-0.36 * across} ${-0.86 * down}, 0 ${-1.06 * down}, ${0.36 * across} ${-0.86 * down}`
  return [...Array.from({ length: panels }, panel), cap]
}

/** A sun that looks out from behind a cloud, or whatever is in front of it. */
export const sunBehind = (front: Piece, x: number, y: number, radius: number): Piece[] =>
  joined(disc(radius, 14), ...rays(10, 0.9 * radius, 1.75 * radius, 0.38 * radius)).flatMap((piece) =>
    beneath(piece.at(x, y), front),
  )

/** A wave of curves that curls over to the right, some 120 units wide. */
export const breakingWave = (): Piece =>
  fused(
    k`-62 48 c, -62 41 c, -42 26, -26 -8, 2 -36, 34 -40, 54 -22, 56 2 c, 50 4 c, 42 -10, 28 -14, 14 -4, 12 14,
      26 32,
      46 39, 62 41 c, 62 48 c`,
  ).holed(slot(k`-32 28, -18 0, 2 -20`, 4))

/** A plain snow crystal of curves, in one piece: to cut out of something. */
export const crystal = (reach: number, width = 4.4): Piece => {
  const twig = (side: 1 | -1) =>
    stroke(width, k`${0.5 * reach} 0, ${0.82 * reach} ${0.3 * reach * side}`, 'butt')
  return fused(around(6, fused(stroke(width, k`0 0, ${reach} 0`, 'butt'), twig(1), twig(-1))))
}
