// Fur, manes and scallops along a way. They grow to its left: outwards on an outline that runs clockwise.
import type { Point } from '../../../shared/geometry/point'
import { corner, type Node } from '../node'
import { Piece } from '../piece'
import { placeOn, pointOff } from './ways'

interface FringeOptions {
  /** Pointed locks that lean back, locks with sharp notches between them, or soft scallops. */
  readonly style?: 'locks' | 'mane' | 'soft'
  /** How far the tip of a lock leans back, in its own width. */
  readonly lean?: number
  /** How full a lock is behind its tip. */
  readonly belly?: number
}

/** The nodes between the two ends of the way, which the outline has itself: k`0 0 c, ${fringe(way, 5, 3)}, 40 0 c`. */
export function fringe(
  way: Iterable<Point>,
  count: number,
  height: number | ((index: number) => number),
  { style = 'locks', lean = 0.35, belly = 0.3 }: FringeOptions = {},
): Piece {
  const line = [...way]
  const high = (i: number) => (typeof height === 'number' ? height : height(i))
  const node = (i: number, share: number, out: number): Node => {
    const place = placeOn(line, (i + share) / count)
    return pointOff(place.point, place.out, out * high(i))
  }
  const tufts = Array.from({ length: count }, (_, i) => {
    const notch = i === 0 ? [] : [style === 'locks' ? node(i, 0, 0) : corner(node(i, 0, 0))]
    return style === 'soft'
      ? [...notch, node(i, 0.2, 0.72), node(i, 0.5, 1), node(i, 0.8, 0.72)]
      : [...notch, corner(node(i, 0.55 - lean, 1)), node(i, 0.8, belly)]
  })
  return new Piece(tufts.flat())
}
