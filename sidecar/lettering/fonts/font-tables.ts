// The tables of a font as bytes, for what the font library reads too trustingly. Reading beyond a table's end throws.
import type { Font } from 'fontkit/core'

/** What every format of the library has, though its types don't tell. */
interface Sfnt {
  type: string
  directory: { tables: Record<string, { length: number; transformLength?: number } | undefined> }
  _getTableStream(tag: string): { buffer: Uint8Array; pos: number }
}

export const hasTable = (font: Font, tag: string): boolean =>
  ((font as unknown as Sfnt).directory.tables[tag]?.length ?? 0) > 0

/** What a packed font says that its tables take once they are unpacked; 0 for fonts that aren't packed. */
export function unpackedBytes(font: Font): number {
  const { type, directory } = font as unknown as Sfnt
  if (!type.startsWith('WOFF')) return 0
  return Object.values(directory.tables).reduce(
    (sum, table) => sum + Math.max(table?.length ?? 0, table?.transformLength ?? 0),
    0,
  )
}

export function fontTable(font: Font, tag: string): DataView | null {
  const sfnt = font as unknown as Sfnt
  const table = sfnt.directory.tables[tag]
  if (!table) return null
  const { buffer, pos } = sfnt._getTableStream(tag)
  const length = Math.min(table.length, buffer.length - pos)
  return new DataView(buffer.buffer, buffer.byteOffset + pos, Math.max(0, length))
}

/** The part of a table that begins at an offset. */
export const tablePart = (table: DataView, offset: number): DataView =>
  new DataView(table.buffer, table.byteOffset + offset, table.byteLength - offset)

/** Which of so many sorted entries of a table holds a value: each begins with its lowest, at every `size` bytes. */
export function entryOf(table: DataView, start: number, count: number, size: number, value: number): number {
  let [low, high] = [0, count - 1]
  while (low < high) {
    const middle = (low + high + 1) >> 1
    if (table.getUint16(start + middle * size) <= value) low = middle
    else high = middle - 1
  }
  return count > 0 && table.getUint16(start + low * size) <= value ? low : -1
}

/** What a damaged table can't tell has something in its place. */
export function readable<Value>(read: () => Value, otherwise: Value): Value {
  try {
    return read()
  } catch {
    return otherwise
  }
}
