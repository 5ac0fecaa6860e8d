// One more needle point where a bent row would be cut short.
import { pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import type { RowBreaks } from './back-and-forth'
import type { Rows } from './rows'

/** A stitch that leaves its row further than this where the row bends is made of two. In document units. */
const BESIDE = 1
/** Shorter stitches are never divided. */
const SHORTEST = 14

/** The same needle points, with one more wherever a stitch would cut a bend and leave a gap beside it. */
export function bendBreaks({ space, v }: Rows, breaks: RowBreaks): RowBreaks {
  const straight: number[] = []
  const placeAt = (u: number, row: number) => {
    space.place(u, v[row])
    return { x: space.x, y: space.y }
  }
  return (row, from, to, into) => {
    const breakCount = breaks(row, from, to, straight)
    let count = 0
    let begin = from
    for (let i = 0; i <= breakCount; i++) {
      const end = i < breakCount ? straight[i] : to
      const middle = (begin + end) / 2
      const chord = pointMiddle(placeAt(begin, row), placeAt(end, row))
      if (end - begin > SHORTEST && pointDistance(chord, placeAt(middle, row)) > BESIDE)
        into[count++] = middle
      if (i < breakCount) into[count++] = end
      begin = end
    }
    return count
  }
}
