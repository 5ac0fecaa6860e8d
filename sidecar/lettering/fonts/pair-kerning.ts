// How much closer, or farther, two neighbours stand than their advances say. Read straight from the font's tables: the font
// library would set up a whole text for it, which takes long, and with a damaged table never ends.
import type { Font } from 'fontkit/core'
import { entryOf, fontTable, readable, tablePart } from './font-tables'

/** Tells the kerning of two glyphs, in font units. */
export type PairKerning = (first: number, second: number) => number

const PAIRS = 2
const EXTENSION = 9
/** No sound font has more; a damaged one may claim to. */
const MOST_PARTS = 500

/** What a damaged table holds is left out: the letters stand at their plain distance. */
export function pairKerning(font: Font): PairKerning {
  const lookups = readable(() => kerningLookups(fontTable(font, 'GPOS')), [])
  const plain = readable(() => plainPairs(fontTable(font, 'kern')), null)
  return (first, second) =>
    readable(() => {
      if (lookups.length === 0) return plain?.(first, second) ?? 0
      return lookups.reduce((sum, parts) => {
        for (const part of parts) {
          const kerning = partKerning(part, first, second)
          if (kerning !== null) return sum + kerning
        }
        return sum
      }, 0)
    }, 0)
}

/** The parts of each list of pairs that the feature "kern" names. */
function kerningLookups(table: DataView | null): DataView[][] {
  if (!table) return []
  const features = tablePart(table, table.getUint16(6))
  const indices = new Set<number>()
  for (let i = 0; i < Math.min(MOST_PARTS, features.getUint16(0)); i++) {
    if (features.getUint32(2 + 6 * i) !== 0x6b65726e) continue
    const feature = tablePart(features, features.getUint16(6 + 6 * i))
    for (let k = 0; k < Math.min(MOST_PARTS, feature.getUint16(2)); k++)
      indices.add(feature.getUint16(4 + 2 * k))
  }
  const lookups = tablePart(table, table.getUint16(8))
  return [...indices].map((index) => {
    const lookup = tablePart(lookups, lookups.getUint16(2 + 2 * index))
    const type = lookup.getUint16(0)
    const parts: DataView[] = []
    for (let i = 0; i < Math.min(MOST_PARTS, lookup.getUint16(4)); i++) {
      const part = tablePart(lookup, lookup.getUint16(6 + 2 * i))
      if (type === PAIRS) parts.push(part)
      if (type === EXTENSION && part.getUint16(2) === PAIRS) parts.push(tablePart(part, part.getUint32(4)))
    }
    return parts
  })
}

/** Null when this part says nothing of the pair. */
function partKerning(part: DataView, first: number, second: number): number | null {
  const covered = coverageIndex(tablePart(part, part.getUint16(2)), first)
  if (covered < 0) return null
  const [own, other] = [part.getUint16(4), part.getUint16(6)]
  const [size, otherSize] = [valueSize(own), valueSize(other)]
  const advance = own & 4 ? valueSize(own & 3) : null
  if (part.getUint16(0) === 1) {
    const pairs = tablePart(part, part.getUint16(10 + 2 * covered))
    const pairSize = 2 + size + otherSize
    const at = entryOf(pairs, 2, pairs.getUint16(0), pairSize, second)
    if (at < 0 || pairs.getUint16(2 + at * pairSize) !== second) return null
    return advance === null ? 0 : pairs.getInt16(2 + at * pairSize + 2 + advance)
  }
  const row = glyphClass(tablePart(part, part.getUint16(8)), first)
  const column = glyphClass(tablePart(part, part.getUint16(10)), second)
  const at = 16 + (row * part.getUint16(14) + column) * (size + otherSize)
  return advance === null ? 0 : part.getInt16(at + advance)
}

/** Two bytes for each of the things that a value record holds. */
function valueSize(format: number): number {
  let size = 0
  for (let bits = format & 0xff; bits > 0; bits >>= 1) size += 2 * (bits & 1)
  return size
}

function coverageIndex(coverage: DataView, glyph: number): number {
  const count = coverage.getUint16(2)
  if (coverage.getUint16(0) === 1) {
    const at = entryOf(coverage, 4, count, 2, glyph)
    return at >= 0 && coverage.getUint16(4 + 2 * at) === glyph ? at : -1
  }
  const at = entryOf(coverage, 4, count, 6, glyph)
  if (at < 0 || glyph > coverage.getUint16(6 + 6 * at)) return -1
  return coverage.getUint16(8 + 6 * at) + glyph - coverage.getUint16(4 + 6 * at)
}

function glyphClass(classes: DataView, glyph: number): number {
  if (classes.getUint16(0) === 1) {
    const index = glyph - classes.getUint16(2)
    return index >= 0 && index < classes.getUint16(4) ? classes.getUint16(6 + 2 * index) : 0
  }
  const at = entryOf(classes, 4, classes.getUint16(2), 6, glyph)
  return at >= 0 && glyph <= classes.getUint16(6 + 6 * at) ? classes.getUint16(8 + 6 * at) : 0
}

/** Fonts of old keep plain pairs in a table of their own. */
function plainPairs(table: DataView | null): PairKerning | null {
  if (table?.getUint16(0) !== 0 || table.getUint16(8) >> 8 !== 0) return null
  const count = table.getUint16(10)
  return (first, second) => {
    let [low, high] = [0, count - 1]
    const wanted = first * 0x10000 + second
    while (low <= high) {
      const middle = (low + high) >> 1
      const pair = table.getUint32(18 + 6 * middle)
      if (pair === wanted) return table.getInt16(22 + 6 * middle)
      if (pair < wanted) low = middle + 1
      else high = middle - 1
    }
    return 0
  }
}
