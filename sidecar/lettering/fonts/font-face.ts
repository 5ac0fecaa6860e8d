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
    advance: (codePoint) => font.glyphForCodePoint(codePoint).advanceWidth * scale || 0,
    kerning(codePoint, next) {
      const pair = String.fromCodePoint(codePoint, next)
      let kerning = kernings.get(pair)
      if (kerning === undefined) {
        kerning = pairKerning(font, pair) * scale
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

function pairKerning(font: Font, pair: string): number {
  try {
    const { glyphs, positions } = font.layout(pair, FEATURES)
    const kerning = positions.length === 2 ? positions[0].xAdvance - glyphs[0].advanceWidth : 0
    return Number.isFinite(kerning) ? kerning : 0
  } catch {
    // a damaged table: the letters stand at their plain distance
    return 0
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
