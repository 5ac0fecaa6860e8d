// Stars and stripes in the wind.
import {
  behind,
  box,
  fused,
  half,
  k,
  type Node,
  type Piece,
  type Pieces,
  rhomb,
  slot,
  star,
  stroke,
} from '../../../drawing'

interface Flag {
  readonly width: number
  readonly height: number
  /** How far the cloth swings up and down, and how often. */
  readonly swing: number
  /**
   * Full sine waves across the width; 1 gives a single rise and fall.
   */
  readonly waves: number
  /**
   * Counts the bands of cloth, so one seam fewer is cut.
   */
  readonly stripes: number
  /** How many stars stand in each row. */
  readonly stars: readonly number[]
  readonly starSize: number
}

/** A flag by its upper corner at the pole. It hardly moves there, and waves more and more towards its free end. */
function wavingFlag({ width, height, swing, waves, stripes, stars, starSize }: Flag): Piece {
  // The last factor grows from 0 at the pole to 1 at 0.625 of the width, which pins the upper
  // corner at 0 0. With width 60, swing 4 and one wave, the free end lies at 4 * sin(2π - 0.5),
  // about -1.9.
  const lift = (x: number) =>
    swing * Math.sin((2 * Math.PI * waves * x) / width - 0.5) * Math.min(1, (1.6 * x) / width)
  // The lift depends on x alone, so edges, seams and stars at the same x move together and the
  // cloth keeps its height.
  const node = (x: number, y: number): Node => ({ x, y: y + lift(x) })
  const edge = (y: number) => Array.from({ length: 8 }, (_, i) => node((width * (i + 1)) / 9, y))
  const end = lift(width)

  const covered = Math.round(stripes / 2)
  const canton = { width: 0.42 * width, height: (height * covered) / stripes }
  const seams = Array.from({ length: stripes - 1 }, (_, i) => {
    // Seams beside the star field start to its right. With six stripes `covered` is 3: seams one
    // and two start there, while the third runs along the field's lower edge from near the pole.
    const from = i + 1 < covered ? canton.width + 2.8 : 4.6
    const step = (width - 4.6 - from) / 6
    const y = (height * (i + 1)) / stripes
    return slot(
      Array.from({ length: 7 }, (_, j) => node(from + step * j, y)),
      3.6,
    )
  })

  const most = Math.max(...stars)
  const [left, right] = [starSize + 3.4, canton.width - starSize - 1]
  const [top, bottom] = [starSize + 3.4, canton.height - 0.81 * starSize - 5.2]
  // Shorter rows are centred against the longest: in 3, 2, 3 the pair stands at shares 0.25 and
  // 0.75, between its neighbours. The longest row needs at least two stars, because `most - 1` is
  // a divisor.
  const places = stars.flatMap((count, row) => {
    const y = stars.length === 1 ? (top + bottom) / 2 : top + ((bottom - top) * row) / (stars.length - 1)
    return Array.from({ length: count }, (_, i) =>
      node(left + ((right - left) * (i + (most - count) / 2)) / (most - 1), y),
    )
  })
  // The lower edge is reversed so that the outline runs back to the pole without crossing itself.
  return k`0 0 c, ${edge(0)}, ${width} ${end} c, ${width} ${height + end} c, ${edge(height).reverse()}, 0 ${height} c`.holed(
    seams,
    places.map(({ x, y }) => star(5, starSize, starSize / 2).at(x, y)),
  )
}

export const flagWaving = () =>
  [
    wavingFlag({
      width: 88,
      height: 56,
      swing: 5,
      waves: 1.1,
      stripes: 6,
      stars: [3, 2, 3],
      starSize: 3.2,
    }).at(-36, -92),
    fused(
      stroke(4.4, k`-41.4 -95, -41.4 22`, 'butt'),
      rhomb(5, 6.5).at(-41.4, -99.5),
      k`-47.4 19 c, -35.4 19 c, -33.8 26 c, -49 26 c`,
    ),
  ].map((piece) => piece.turned(-20))

export const flagsCrossed = (): Pieces => {
  const flag = wavingFlag({
    width: 60,
    height: 36,
    swing: 4,
    waves: 1,
    stripes: 4,
    stars: [3],
    starSize: 3,
  }).at(6, -108)
  const pole = fused(
    box(-2.3, -112, 2.3, 0),
    half`0 -122, 3.4 -114, 6.4 -113, 6.4 -110.4, 0 -110.4`.cornered(),
  )
  // Each side is mirrored before it is turned and moved, so opposite angles and offsets give a
  // symmetrical cross.
  const [right, left] = [
    [pole, flag],
    [pole.mirrored(), flag.mirrored()],
  ].map((pieces, i) => pieces.map((piece) => (i === 0 ? piece.at(-22, 14, 28) : piece.at(22, 14, -28))))
  return [behind(right[0], [left[0]], { gap: 3 }), left[0], right[1], left[1]]
}
