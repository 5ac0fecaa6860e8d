// An installed font as a face: its glyphs are taken apart into strokes when they are first asked for, and kept.
import type { Font } from 'fontkit/core'
import { pointsBox } from '../../../src/shared/geometry/box'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { EM, type Face, type Letter } from '../letter'
import { letterOfOutline } from '../strokes/letter-of-outline'
import { glyphOutline } from './glyph-outline'

/** One letter stays one letter: a caret stands between any two. */
const FEATURES = { kern: true, liga: false, clig: false, dlig: false, calt: false, ccmp: false }

export function fontFace(font: Font): Face {
  const scale = EM / font.unitsPerEm
  const letters = new Map<number, Letter | null>()
  const kernings = new Map<string, number>()
  const advance = (codePoint: number) => font.glyphForCodePoint(codePoint).advanceWidth * scale
  return {
    letter(codePoint) {
      let letter = letters.get(codePoint)
      if (letter === undefined) {
        const outline = fontOutline(font, codePoint)
        letter = outline && letterOfOutline(outline)
        letters.set(codePoint, letter)
      }
      return letter
    },
    advance,
    kerning(codePoint, next) {
      const pair = String.fromCodePoint(codePoint, next)
      let kerning = kernings.get(pair)
      if (kerning === undefined) {
        const { positions } = font.layout(pair, FEATURES)
        kerning = positions.length === 2 ? positions[0].xAdvance * scale - advance(codePoint) : 0
        kernings.set(pair, kerning)
      }
      return kerning
    },
    get capHeight() {
      return capHeight(font)
    },
  }
}

/** A character of which the font has nothing to sew is missing: no glyph, a picture instead of an outline, or damage. */
function fontOutline(font: Font, codePoint: number): Region[] | null {
  if (!font.hasGlyphForCodePoint(codePoint)) return null
  try {
    const outline = glyphOutline(font.glyphForCodePoint(codePoint), font.unitsPerEm)
    return outline.length > 0 || String.fromCodePoint(codePoint).trim() === '' ? outline : null
  } catch {
    return null
  }
}

/** Measured on a capital: what fonts say of themselves is often missing, and sometimes wrong. */
function capHeight(font: Font): number | null {
  for (const char of 'HIEX') {
    const letter = fontOutline(font, char.codePointAt(0)!)
    const box = pointsBox((letter ?? []).flatMap(({ points }) => points))
    if (box && box.minY < 0) return -box.minY
  }
  return null
}
