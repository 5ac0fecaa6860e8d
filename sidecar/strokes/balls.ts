// Some strokes end in a ball on a thin neck. Stitches can't turn in such a neck: the ball becomes a dot of its own.
import { pointDistance } from '../../src/shared/geometry/point'
import { isRoundDot } from './dot'
import type { Piece } from './pieces'
import type { Chord, Way, Ways } from './ways'

/** A neck is at most so wide, in widths of the ball, and the ball reaches no farther beyond it. */
const NECK = 0.62
const REACH = 1.3

/** The chord across the neck of a ball at either end of a piece. */
export function neckToCut(piece: Piece, ways: Ways): Chord | null {
  const count = piece.length
  const first = ways.longest({ from: 0, to: count - 1 })
  const seen = (way: Way): Chord | null => {
    let neck: Chord | null = null
    let narrowest = NECK
    for (let at: Way | null = way; at; at = at.next) {
      const ball = Math.sqrt((4 * ways.area(at)) / Math.PI)
      const mouth = pointDistance(piece[at.from % count], piece[at.to % count])
      if (mouth >= narrowest * ball || at.length > REACH * ball) continue
      const ring = Array.from({ length: at.to - at.from + 1 }, (_, i) => piece[(at!.from + i) % count])
      if (ring.some(({ cut }, i) => cut && i < ring.length - 1) || !isRoundDot(ring)) continue
      narrowest = mouth / ball
      neck = at
    }
    return neck
  }
  // once from either end, as each looks at the other
  const there = seen(ways.longest(ways.around(first.tip)))
  return there ?? seen(ways.longest(ways.around(ways.longest(ways.around(first.tip)).tip)))
}
