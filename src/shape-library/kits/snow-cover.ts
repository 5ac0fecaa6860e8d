// Snow as it falls and lies, in curves some 120 units high.
import { k, type Piece, star } from '../drawing'

/** Flakes at these places, each turned another way. */
export const flakes = (places: Iterable<{ x: number; y: number }>, size = 6.8): Piece[] =>
  Array.from(places, ({ x, y }, i) => star(6, size, 0.56 * size).at(x, y, 8 + 17 * i))

interface Snow {
  readonly high: number
  readonly lumps: number
  /** How far its edges reach down past what it lies on. */
  readonly sinks?: number
}

/** Snow that lies on a level line, from one place to another. */
export const lyingSnow = (from: number, to: number, y: number, { high, lumps, sinks = 0 }: Snow): Piece => {
  const step = (to - from) / lumps
  const lump = (_: unknown, i: number) => {
    const x = from + i * step
    const top = i === 0 || i === lumps - 1 ? 0.8 * high : high
    const dip = i === 0 ? [] : k`${x} ${y - 0.55 * top} c`
    return [
      ...dip,
      ...k`${x + 0.2 * step} ${y - 0.86 * top}, ${x + 0.5 * step} ${y - top},
        ${x + 0.8 * step} ${y - 0.86 * top}`,
    ]
  }
  return k`${from} ${y + sinks} c, ${Array.from({ length: lumps }, lump).flat()}, ${to} ${y + sinks} c`
}
