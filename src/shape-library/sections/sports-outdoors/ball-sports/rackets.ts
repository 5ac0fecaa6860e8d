// Tennis, badminton, table tennis and volleyball.
import { behind, box, dot, fused, k, oval, type Piece, slot, stroke, windows } from '../../../drawing'
import { ball } from './balls'

/** An upright racket, the end of its handle at the origin. */
interface Racket {
  readonly head: Piece
  /**
   * The opening inside the frame. It is smaller than the head by the frame's thickness: 22 - 17.6
   * = 4.4 for the tennis racket.
   */
  readonly bed: Piece
  /**
   * These run past the bed on both sides, so that they divide it from edge to edge.
   */
  readonly strings: readonly Piece[]
  readonly shaft: readonly Piece[]
  /**
   * A second opening, below the head, for a racket whose shaft forks.
   */
  readonly throat?: Piece
}

const strings = (width: number, upright: readonly Piece[], level: readonly Piece[]) =>
  [...upright, ...level].map((way) => stroke(width, way, 'butt'))

const TENNIS: Racket = {
  head: oval(22, 28, 36).at(0, -80),
  bed: oval(17.6, 23.6, 36).at(0, -80),
  strings: strings(
    2.8,
    [-6, 6].map((x) => k`${x} -112, ${x} -48`),
    [-92, -80, -68].map((y) => k`-26 ${y}, 26 ${y}`),
  ),
  shaft: [k`-13 -55 c, 13 -55 c, 3.6 -40 c, -3.6 -40 c`, box(-3.6, -41, 3.6, -6), box(-4.6, -7, 4.6, 0)],
  throat: k`-4.6 -49.4 c, 4.6 -49.4 c, 0 -42.6 c`,
}

const BADMINTON: Racket = {
  head: oval(16, 21, 36).at(0, -100),
  bed: oval(12.6, 17.6, 36).at(0, -100),
  strings: strings(2.6, [k`-5 -125, -5 -75`], [k`-20 -108, 20 -108`, k`-20 -96, 20 -96`]),
  shaft: [
    k`-5 -81 c, 5 -81 c, 1.6 -74 c, 1.6 -34 c, -1.6 -34 c, -1.6 -74 c`,
    box(-3.2, -35, 3.2, -6),
    box(-4.2, -7, 4.2, 0),
  ],
}

/**
 * The parts are fused before the openings are cut, so the overlap of head and shaft cannot fill
 * the bed or the throat.
 */
const racket = ({ head, bed, strings, shaft, throat }: Racket): Piece =>
  fused(head, ...shaft).holed(windows(bed, strings, 23), ...(throat ? [throat] : []))

export const tennisRackets = () => {
  const front = racket(TENNIS).at(-28, 0, 40)
  return [...behind(racket(TENNIS).at(28, 0, -40), [front]), front, ball(0, -10, 7.6)]
}

/** The tip of its cork at the origin, the feathers up. Small ones have fewer feathers. */
function shuttlecock(isSmall = false): Piece {
  const count = isSmall ? 3 : 5
  // The feathers' edge is 42 wide, from -21 to 21, however many scallops share it: 8.4 each for
  // five, 14 for three.
  const step = 42 / count
  const scallops = Array.from({ length: count }, (_, i) => {
    const [from, to] = [-21 + i * step, -21 + (i + 1) * step]
    const middle = (from + to) / 2
    // Each scallop gives its start but not its end, since the next one begins there; the last end,
    // 21 -67, closes the row in `body`. The term in 0.05 raises the edge towards the sides, so the
    // outermost start is at -67.05.
    return k`${from} ${-66 - 0.05 * Math.abs(from)} c, ${from + step / 4} -70.6,
      ${middle} ${-72.4 - 0.05 * Math.abs(middle)}, ${to - step / 4} -70.6`
  }).flatMap(({ nodes }) => nodes)
  const body = k`9 -14 c, 6.4 -3, 0 0, -6.4 -3, -9 -14 c, ${scallops}, 21 -67 c`
  const collar = slot(k`-4.6 -11.6, 4.6 -11.6`, isSmall ? 2.4 : 2.6)
  if (isSmall) return body.holed(collar)
  // The factors spread the shafts upwards: the one for 12 runs from x = 6 to about 13.
  const shafts = [-12, -4, 4, 12].map((x) => slot(k`${0.5 * x} -39, ${1.08 * x} -59`))
  return body.holed(slot(k`-8 -31, 0 -32.6, 8 -31`), shafts, collar)
}

export const shuttle = () => shuttlecock().at(0, 0, 25)

export const badmintonRacket = () => [
  racket(BADMINTON).at(-26, 0, 25),
  shuttlecock(true).at(-42, -60, -32, 0.8),
]

export const tableTennis = () => {
  // The handle widens where it enters the disc, and ends inside it, so no gap shows once they are
  // fused.
  const paddle = fused(dot(0, -48, 22), k`-4.4 0 c, 4.4 0 c, 4 -28 c, 6.4 -30.4 c, -6.4 -30.4 c, -4 -28 c`)
  const front = paddle.at(-10, 0, 40)
  return [...behind(paddle.at(10, 0, -40), [front]), front, ball(0, -72, 6.4)]
}

/** Three seams meet in the middle; beside each run two more. */
export const volleyball = () => {
  // It stops about 33 from the middle of a ball of radius 38, which keeps the rim unbroken.
  const seam = stroke(2.8, k`0 0, 12 -5, 23 -4, 33 2`, 'butt')
  const beside = [k`9.6 -14, 20 -14.6, 32 -9.6`, k`5 -24, 13 -24.6, 22 -22.6`].map((way) => slot(way, 2.8))
  const turns = [-90, 30, 150]
  // The three runs share the middle, so they are fused into one opening; the six seams beside them
  // stay separate.
  return ball(
    0,
    0,
    38,
    fused(turns.map((degrees) => seam.turned(degrees))),
    ...turns.flatMap((degrees) => beside.map((way) => way.turned(degrees))),
  )
}
