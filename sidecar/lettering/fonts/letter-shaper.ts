// The letters of a run whose forms depend on their neighbours: each is drawn in one piece with its marks, and a ligature with
// all its letters.
import type { Font } from 'fontkit/core'
import type { Point } from '../../../src/shared/geometry/point'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { regionsUnion } from '../../../src/shared/geometry/regions/region-operations'
import { EM, type Letter, type ShapedLetter } from '../letter'
import { readable } from './font-tables'
import { glyphOutline } from './glyph-outline'
import { letterOfOutline } from './letter-of-outline'
import { fontShaper, type ShapedGlyph, type Shaper } from './shaper'
import { isSound } from './sound-glyph'

/** The glyph that fonts draw for what they lack. */
const MISSING = 0

/** Null where shaping isn't at hand, or the font's tables don't allow it. */
export function letterShaper(font: Font): (codePoints: readonly number[]) => ShapedLetter[] | null {
  const scale = EM / font.unitsPerEm
  const letters = new Map<string, Letter>()
  let shaper: Shaper | null = null

  /** Letters that come again, as they do in every preview of a word, are taken apart once. */
  function drawn(glyphs: readonly ShapedGlyph[]): Letter {
    const key = glyphs.map(({ id, x, y }) => `${id} ${x} ${y}`).join(',')
    let letter = letters.get(key)
    if (!letter) {
      const outlines = glyphs.map(({ id, x, y }) => {
        const glyph = font.getGlyph(id)
        const outline = isSound(font, glyph) ? glyphOutline(glyph, font.unitsPerEm) : []
        return moved(outline, x * scale, -y * scale)
      })
      const outline = outlines.length > 1 ? regionsUnion(outlines.flat()) : outlines.flat()
      letter = letterOfOutline(outline)
      letters.set(key, letter)
    }
    return letter
  }

  return (codePoints) =>
    readable(() => {
      shaper ??= fontShaper(font)
      if (!shaper) return null
      const pieces = inPieces(shaper(codePoints))
      const starts = pieces.map(({ from }) => from).sort((a, b) => a - b)
      return pieces.map(({ from, glyphs, advance }): ShapedLetter => {
        const to = starts.find((start) => start > from) ?? codePoints.length
        const known = glyphs.filter(({ id }) => id !== MISSING)
        const missing = known.length < glyphs.length ? codePoints.slice(from, to) : []
        return {
          from,
          to,
          letter: known.length > 0 ? drawn(known) : null,
          advance: advance * scale,
          missing: missing.filter((codePoint) => !font.hasGlyphForCodePoint(codePoint)),
        }
      })
    }, null)
}

interface Piece {
  from: number
  /** At their places from the start of the piece. */
  glyphs: ShapedGlyph[]
  advance: number
}

/** Glyphs that are drawn for the same characters. */
function inPieces(glyphs: readonly ShapedGlyph[]): Piece[] {
  const pieces: Piece[] = []
  for (const glyph of glyphs) {
    let piece = pieces.at(-1)
    if (piece?.from !== glyph.from) {
      piece = { from: glyph.from, glyphs: [], advance: 0 }
      pieces.push(piece)
    }
    piece.glyphs.push({ ...glyph, x: glyph.x + piece.advance })
    piece.advance += glyph.advance
  }
  return pieces
}

const moved = (regions: readonly Region[], dx: number, dy: number): Region[] => {
  const ring = (points: readonly Point[]) => points.map(({ x, y }) => ({ x: x + dx, y: y + dy }))
  return regions.map(({ points, holes }) => ({ points: ring(points), holes: holes.map(ring) }))
}
