import { type Box, boxHeight, boxWidth } from '../../shared/geometry/box'
import { type BuiltWord, lettersBox } from './build-word'
import type { TextFailure } from './plan-lines'
import type { Factors } from './scaled-word'

const TRIES = 3
const TOLERANCE = 0.001
/** Of a steep word, a wider box would come from letters several times as high. */
const LEAST_SHOWN = 0.4

/**
 * Letters that stand aslant, or on a curve, would be squeezed if their box had to have both sides that are wanted. When only one
 * was changed, that one counts.
 */
export async function stretchAslant(
  before: Box,
  wanted: Factors,
  first: BuiltWord,
  build: (factors: Factors) => Promise<BuiltWord | TextFailure>,
): Promise<BuiltWord> {
  const side = wanted.y === 1 ? 'x' : 'y'
  if (side === 'y' && wanted.x !== 1) return first
  const growth = ({ shapes }: BuiltWord) => {
    const box = lettersBox(shapes)!
    return side === 'x' ? boxWidth(box) / boxWidth(before) : boxHeight(box) / boxHeight(before)
  }
  let best = first
  let factor = wanted[side]
  for (let i = 0; i < TRIES; i++) {
    const grown = growth(best)
    const missing = wanted[side] / grown
    /** How much of the stretch the box shows. */
    const shown = Math.log(grown) / Math.log(factor)
    if (Math.abs(missing - 1) < TOLERANCE || !(shown >= LEAST_SHOWN)) break
    factor *= missing ** (1 / shown)
    const next = await build({ ...wanted, [side]: factor })
    if (!next.ok) break
    best = next
  }
  return best
}
