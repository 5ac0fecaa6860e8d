// An installed font as a face: its glyphs are taken apart into strokes when they are first asked for, and kept.
import type { Font } from 'fontkit/core'
import { pointsBox } from '../../../src/shared/geometry/box'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { EM, type Letter, type LetterFace } from '../letter'
import { readable } from './font-tables'
import { glyphOutline } from './glyph-outline'
import { letterOfOutline } from './letter-of-outline'
import { letterShaper } from './letter-shaper'
import { pairKerning } from './pair-kerning'
import { isSound } from './sound-glyph'

export function fontFace(font: Font): LetterFace {
  const scale = EM / font.unitsPerEm
  const letters = new Map<number, Letter | null>()
  const kerning = pairKerning(font)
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
    advance: (codePoint) => readable(() => font.glyphForCodePoint(codePoint).advanceWidth, 0) * scale || 0,
    kerning: (codePoint, next) =>
      readable(() => kerning(font.glyphForCodePoint(codePoint).id, font.glyphForCodePoint(next).id), 0) *
      scale,
    shaped: letterShaper(font),
    get capHeight() {
      return capHeight(font)
    },
  }
}

/** A character of which the font has nothing to sew is missing: no glyph, a picture instead of an outline, or damage. */
function fontOutline(font: Font, codePoint: number): Region[] | null {
  return readable(() => {
    if (!font.hasGlyphForCodePoint(codePoint)) return null
    const glyph = font.glyphForCodePoint(codePoint)
    const sound = isSound(font, glyph)
    const outline = sound ? glyphOutline(glyph, font.unitsPerEm) : []
    return outline.length > 0 || (sound && !String.fromCodePoint(codePoint).trim()) ? outline : null
  }, null)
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
