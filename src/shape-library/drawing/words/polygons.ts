// Straight-edged outlines. Sizes are half sizes from the middle; angles run clockwise on screen, -90 points up.
import { angleVector } from '../../../shared/geometry/angle'
import type { Point } from '../../../shared/geometry/point'
import { vectorBetween, vectorRight, vectorUnit } from '../../../shared/geometry/vector'
import { corner, type Node, readNodes } from '../node'
import { Piece } from '../piece'

type Spliced = number | Iterable<Point>

/** A line by its nodes: k`0 -64, 7.6 -64 c, 7.9 -54`. "c" marks a corner; lines and numbers can be put in. */
export const k = (texts: TemplateStringsArray, ...values: readonly Spliced[]): Piece =>
  new Piece(readNodes(texts, values))

/** The outline whose right half this is, from its highest to its lowest place on the upright axis. */
export function half(texts: TemplateStringsArray, ...values: readonly Spliced[]): Piece {
  const nodes = readNodes(texts, values)
  const ends = [nodes[0], nodes[nodes.length - 1]]
  if (nodes.length < 3 || ends.some(({ x }) => Math.abs(x) > 1e-6)) {
    throw new Error('Half an outline starts and ends on the upright axis, at x = 0')
  }
  const right = nodes.map((node, i): Node => (i === 0 || i === nodes.length - 1 ? { ...node, x: 0 } : node))
  const left = right.slice(1, -1).map((node): Node => ({ ...node, x: -node.x }))
  return new Piece([...right, ...left.reverse()])
}

/** A place at a distance and an angle from another. */
export function spot(distance: number, degrees: number, x = 0, y = 0): Node {
  const way = angleVector(degrees, distance)
  return { x: x + way.x, y: y + way.y }
}

/** The outer half size of most straight-edged shapes. */
export const S = 0.95

/** A regular polygon; its first corner points up unless another angle is given. */
export const ngon = (count: number, radius = S, first = -90): Piece =>
  oval(radius, radius, count, first).cornered()

/** It lies on a side. */
export const octagon = (radius = S): Piece => ngon(8, radius, -67.5)

export const disc = (radius: number, count = 20): Piece => oval(radius, radius, count)

export const oval = (across: number, down: number, count = 22, first = -90): Piece =>
  new Piece(
    Array.from({ length: count }, (_, i) => {
      const way = angleVector(first + (360 * i) / count)
      return { x: across * way.x, y: down * way.y }
    }),
  )

/** From the top left, clockwise: side 0 is the top, side 1 the right. */
export const rect = (across: number, down = across): Piece => trapezoid(across, across, down)

export const trapezoid = (top: number, bottom: number, down: number, skew = 0): Piece =>
  k`${skew - top} ${-down} c, ${skew + top} ${-down} c, ${bottom} ${down} c, ${-bottom} ${down} c`

/** A rectangle by its upper left and its lower right corner, which may be rounded in a drawing of curves. */
export function box(x0: number, y0: number, x1: number, y1: number, rounding = 0): Piece {
  if (!rounding) return k`${x0} ${y0} c, ${x1} ${y0} c, ${x1} ${y1} c, ${x0} ${y1} c`
  const [r, near] = [rounding, 0.293 * rounding]
  return k`${x0} ${y0 + r} c, ${x0 + near} ${y0 + near}, ${x0 + r} ${y0} c,
    ${x1 - r} ${y0} c, ${x1 - near} ${y0 + near}, ${x1} ${y0 + r} c,
    ${x1} ${y1 - r} c, ${x1 - near} ${y1 - near}, ${x1 - r} ${y1} c,
    ${x0 + r} ${y1} c, ${x0 + near} ${y1 - near}, ${x0} ${y1 - r} c`
}

/** Its point is up; `flipped()` turns it down. */
export const triangle = (across: number, down: number): Piece =>
  k`0 ${-down} c, ${across} ${down} c, ${-across} ${down} c`

export const rhomb = (across: number, down = across): Piece => kite(across, down, down)

/** Its side corners lie a share of the way from the upper to the lower one. */
export function kite(across: number, up: number, down: number, waist = 0.5): Piece {
  const side = (up + down) * waist - up
  return k`0 ${-up} c, ${across} ${side} c, 0 ${down} c, ${-across} ${side} c`
}

/** A thorn from the middle of its base, `width` wide, to its tip, of which a share can be cut off. */
export function thorn(tip: Point, base: Point, width: number, cut = 0): Piece {
  const aside = vectorRight(vectorUnit(vectorBetween(base, tip)))
  const spot = (share: number, side: number): Node => ({
    x: tip.x + (base.x - tip.x) * share + (side * aside.x * width * share) / 2,
    y: tip.y + (base.y - tip.y) * share + (side * aside.y * width * share) / 2,
  })
  const end = cut > 0 ? [spot(cut, -1), spot(cut, 1)] : [tip]
  return new Piece([...end, spot(1, 1), spot(1, -1)].map(corner))
}

/** A stepped pyramid; its top is a share of its foot wide. */
export function ziggurat(across: number, down: number, steps: number, top = 0.28): Piece {
  const right = Array.from({ length: steps }, (_, fromTop) => {
    const tier = steps - 1 - fromTop
    const width = steps === 1 ? across : across * (1 - ((1 - top) * tier) / (steps - 1))
    const y = -down + (2 * down * fromTop) / steps
    return [
      { x: width, y },
      { x: width, y: y + (2 * down) / steps },
    ]
  }).flat()
  const left = right.map(({ x, y }) => ({ x: -x, y }))
  return new Piece([...right, ...left.reverse()]).cornered()
}
