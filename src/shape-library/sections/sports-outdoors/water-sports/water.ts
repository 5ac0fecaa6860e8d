// What it all floats on.
import { k, type Piece, slot } from '../../../drawing'

interface Swell {
  /** Of its crests, and how deep the troughs between them lie. */
  readonly top: number
  readonly swing: number
  readonly foot: number
  readonly crests?: number
}

/** Water with a rolling surface, as wide to both sides of the middle. */
export const swell = (across: number, { top, swing, foot, crests = 4 }: Swell): Piece => {
  const surface = Array.from({ length: 2 * crests + 1 }, (_, i) => ({
    x: -across + (across * i) / crests,
    y: top + (i % 2 ? 0 : swing),
  }))
  return k`${across} ${foot} c, ${-across} ${foot} c, ${-across} ${top + swing} c, ${surface.slice(1, -1)},
    ${across} ${top + swing} c`
}

export const barrelWave = (): Piece =>
  k`-62 0 c, -62 -3.2 c, -42 -6, -20 -9, 0 -18, 10 -32, 6 -46, -8 -53, -24 -50, -36 -42, -42 -30 c, -45 -39,
    -54 -45 c, -44 -49, -49 -60 c, -38 -60, -36 -71 c, -20 -71, 2 -74, 24 -68, 42 -50, 54 -24, 62 0 c`.holed(
    slot(k`4 -9, 20 -22, 23 -40, 14 -56`, 3),
    slot(k`26 -9, 36 -26, 34 -46`, 2.8),
  )
