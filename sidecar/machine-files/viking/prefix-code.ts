// Prefix codes: frequent symbols get short codes, and the lengths alone tell which code is whose. Within a length the
// codes rise with the symbols.
import { EngineError } from '../../protocol/engine-error'
import type { BitReader } from './bits'

const LONGEST = 16

/** The codes of all symbols with a length above 0. */
export function codesOf(lengths: ArrayLike<number>): Uint32Array {
  const codes = new Uint32Array(lengths.length)
  for (let length = 1, code = 0; length <= LONGEST; length++, code <<= 1) {
    for (let symbol = 0; symbol < lengths.length; symbol++) {
      if (lengths[symbol] === length) codes[symbol] = code++
    }
  }
  return codes
}

/** Reads the next symbol. The lengths must leave no code unused, or the data are damaged. */
export function symbolReader(lengths: ArrayLike<number>): (bits: BitReader) => number {
  const counts = new Uint16Array(LONGEST + 1)
  for (let symbol = 0; symbol < lengths.length; symbol++) {
    if (lengths[symbol] > LONGEST) throw damaged()
    if (lengths[symbol]) counts[lengths[symbol]]++
  }
  const starts = new Uint16Array(LONGEST + 2)
  let room = 1 << LONGEST
  for (let length = 1; length <= LONGEST; length++) {
    room -= counts[length] << (LONGEST - length)
    starts[length + 1] = starts[length] + counts[length]
  }
  if (room !== 0) throw damaged()

  const symbols = new Uint16Array(starts[LONGEST + 1])
  const next = starts.slice()
  for (let symbol = 0; symbol < lengths.length; symbol++) {
    if (lengths[symbol]) symbols[next[lengths[symbol]]++] = symbol
  }

  return (bits) => {
    let code = 0
    let first = 0
    for (let length = 1; length <= LONGEST; length++) {
      code = (code << 1) | bits.bit()
      const place = code - first
      if (place < counts[length]) return symbols[starts[length] + place]
      first = (first + counts[length]) << 1
    }
    throw damaged()
  }
}

export const damaged = () => new EngineError('stitchesDamaged')

/**
 * The best lengths for symbols that occur so often. Two symbols or more; rare ones are counted as more frequent when
 * their codes would get too long.
 */
export function codeLengths(counts: ArrayLike<number>): Uint8Array {
  let weights = Array.from(counts)
  for (;;) {
    const lengths = unboundedLengths(weights)
    if (lengths.every((length) => length <= LONGEST)) return lengths
    weights = weights.map((weight) => (weight + 1) >> 1)
  }
}

/** Joins the two rarest groups of symbols again and again; each time their codes grow by a bit. */
function unboundedLengths(weights: number[]): Uint8Array {
  const lengths = new Uint8Array(weights.length)
  const leaves = weights
    .map((weight, symbol) => ({ weight, symbols: [symbol] }))
    .filter(({ weight }) => weight > 0)
    .sort((a, b) => a.weight - b.weight)
  const joined: typeof leaves = []
  let leaf = 0
  let group = 0
  const rarest = () => {
    const takeLeaf = group >= joined.length || leaves[leaf]?.weight <= joined[group].weight
    return takeLeaf ? leaves[leaf++] : joined[group++]
  }
  for (let joins = leaves.length - 1; joins > 0; joins--) {
    const a = rarest()
    const b = rarest()
    const symbols = [...a.symbols, ...b.symbols]
    for (const symbol of symbols) lengths[symbol]++
    joined.push({ weight: a.weight + b.weight, symbols })
  }
  return lengths
}
