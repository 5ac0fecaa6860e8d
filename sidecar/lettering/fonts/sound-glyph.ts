// Whether a glyph is one that a letter can have. The font library believes whatever a damaged font says of its glyphs.
import type { Font, Glyph } from 'fontkit/core'
import { fontTable, readable } from './font-tables'

/** No glyph is so large; a damaged one may be, and its outline would take minutes. */
const LARGEST_EMS = 20
/** Nor is any drawn of so many other glyphs, or with so many points. */
const MOST_PARTS = 1000
const MOST_POINTS = 0x10000

export function isSound(font: Font, glyph: Glyph): boolean {
  if (!readable(() => isFinelyDrawn(font, glyph.id), false)) return false
  const { width, height } = glyph.path.cbox
  return Math.max(width, height) < LARGEST_EMS * font.unitsPerEm && Number.isFinite(glyph.advanceWidth)
}

const does = { words: 0x01, scale: 0x08, more: 0x20, twoScales: 0x40, matrix: 0x80 }

/** Asks the table itself: a glyph may name others as its parts, and those others again, without an end. */
function isFinelyDrawn(font: Font, id: number): boolean {
  const places = glyphPlaces(font)
  const table = places && fontTable(font, 'glyf')
  if (!table) return true
  const open = [id]
  let parts = 0
  let points = 0
  for (let part = open.pop(); part !== undefined; part = open.pop()) {
    if (++parts > MOST_PARTS) return false
    let at = places[part]
    if (at === places[part + 1]) continue
    const contours = table.getInt16(at)
    at += 10
    if (contours > 0) points += table.getUint16(at + 2 * (contours - 1)) + 1
    if (points > MOST_POINTS) return false
    for (let flags = contours < 0 ? does.more : 0; flags & does.more; ) {
      flags = table.getUint16(at)
      open.push(table.getUint16(at + 2))
      if (open.length > MOST_PARTS) return false
      at += flags & does.words ? 8 : 6
      if (flags & does.scale) at += 2
      else if (flags & does.twoScales) at += 4
      else if (flags & does.matrix) at += 8
    }
  }
  return true
}

/** Where the outline of each glyph begins; null for fonts that keep them in another way. */
function glyphPlaces(font: Font): readonly number[] | null {
  const { type, loca } = font as unknown as { type: string; loca?: { offsets: readonly number[] } }
  return type === 'WOFF2' ? null : (loca?.offsets ?? null)
}
