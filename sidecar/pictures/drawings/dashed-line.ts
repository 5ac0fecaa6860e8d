// The dashes of a stroke, as far as they can be sewn.
import { Path2D } from '@napi-rs/canvas'
import { mostLength } from './flat-lines'
import { numbersOf } from './lengths'
import type { Style } from './styles'

/** A line whose longest dash is shorter, in working units, is sewn whole. On a broad one dashes are bars, which may be so thin. */
const SHORTEST_DASH = 15
const THINNEST_BAR = 4
/** So is one with more dashes than these: if it runs over itself, it would keep the engine busy for minutes. */
const MOST_DASHES = 1000
/** A dash without a length is a dot between its round or square ends. The canvas needs a little of it to see where it lies. */
const DOT = 0.01

const ENDS = new Set(['round', 'square'])

/** `scale` is that of the path, and `width` that of the stroke in working units. */
export function dashedLine(path: Path2D, style: Style, scale: number, width: number): Path2D {
  const written = numbersOf(style['stroke-dasharray']).map((length) => length * scale)
  const lengths = written.length % 2 ? [...written, ...written] : written
  const dashes = lengths.filter((_, i) => i % 2 === 0)
  const ends = ENDS.has(style['stroke-linecap']) ? width : 0
  const period = total(lengths)
  const shortest = width < SHORTEST_DASH ? SHORTEST_DASH : THINNEST_BAR
  const isDashed =
    Math.min(...lengths) >= 0 && total(dashes) < period && Math.max(...dashes) + ends >= shortest
  if (!isDashed || mostLength(path) * dashes.length > MOST_DASHES * period) return path

  // The canvas knows patterns of one dash and one gap: each dash has a pattern of its own.
  const pieces = new Path2D()
  let start = -(Number.parseFloat(style['stroke-dashoffset']) || 0) * scale
  for (const [i, dash] of dashes.entries()) {
    const length = Math.max(dash, DOT)
    if (dash + ends > 0) pieces.addPath(new Path2D(path).dash(length, period - length, -start))
    start += dash + lengths[2 * i + 1]
  }
  return pieces
}

const total = (lengths: readonly number[]): number => lengths.reduce((sum, length) => sum + length, 0)
