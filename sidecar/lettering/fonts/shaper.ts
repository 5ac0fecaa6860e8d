// The joined forms of letters, their ligatures and the places of their marks, from the font's own tables. What finds them is
// loaded when it is first needed: most lettering does without.
import type { Font } from 'fontkit/core'
import { fontTable } from './font-tables'

export interface ShapedGlyph {
  id: number
  /** The first of the code points that it is drawn for. */
  from: number
  /** In font units, upward. */
  x: number
  y: number
  advance: number
}

/** The glyphs for the code points of a run as they are read, from left to right as they are seen. */
export type Shaper = (codePoints: readonly number[]) => ShapedGlyph[]

/** All that tells the form and the place of a glyph; not its outline. */
const TABLES = ['GDEF', 'GPOS', 'GSUB', 'cmap', 'head', 'hhea', 'hmtx', 'kern', 'maxp']

let harfbuzz: typeof import('harfbuzzjs') | null = null

export async function loadShaper(): Promise<void> {
  harfbuzz ??= await import('harfbuzzjs')
}

/** Null before the shaper is loaded. */
export function fontShaper(font: Font): Shaper | null {
  if (!harfbuzz) return null
  const { Blob, Buffer, BufferFlag, Face, Font: ShapedFont, shape } = harfbuzz
  const shapedFont = new ShapedFont(new Face(new Blob(shapingTables(font))))
  return (codePoints) => {
    const buffer = new Buffer()
    buffer.addCodePoints([...codePoints])
    buffer.setFlags(BufferFlag.DO_NOT_INSERT_DOTTED_CIRCLE)
    buffer.guessSegmentProperties()
    shape(shapedFont, buffer)
    const places = buffer.getGlyphPositions()
    return buffer.getGlyphInfos().map(({ codepoint, cluster }, i) => {
      const { xOffset, yOffset, xAdvance } = places[i]
      return { id: codepoint, from: cluster, x: xOffset, y: yOffset, advance: xAdvance }
    })
  }
}

/** A font file of these tables alone: they come unpacked, and whichever kind of file the font is from. */
function shapingTables(font: Font): Uint8Array {
  const tables = TABLES.flatMap((tag) => {
    const table = fontTable(font, tag)
    return table ? [{ tag, table }] : []
  })
  const padded = (length: number) => (length + 3) & ~3
  let at = 12 + 16 * tables.length
  const file = new Uint8Array(at + tables.reduce((sum, { table }) => sum + padded(table.byteLength), 0))
  const header = new DataView(file.buffer)
  header.setUint32(0, 0x00010000)
  header.setUint16(4, tables.length)
  tables.forEach(({ tag, table }, i) => {
    const entry = 12 + 16 * i
    for (let letter = 0; letter < 4; letter++) header.setUint8(entry + letter, tag.charCodeAt(letter))
    header.setUint32(entry + 8, at)
    header.setUint32(entry + 12, table.byteLength)
    file.set(new Uint8Array(table.buffer, table.byteOffset, table.byteLength), at)
    at += padded(table.byteLength)
  })
  return file
}
