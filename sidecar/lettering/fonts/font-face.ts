// An installed font as a face: its glyphs are taken apart into strokes when they are first asked for, and kept.
import type { Font } from 'fontkit/core'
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
        letter = font.hasGlyphForCodePoint(codePoint)
          ? letterOfOutline(glyphOutline(font.glyphForCodePoint(codePoint), font.unitsPerEm))
          : null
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
    capHeight: font.capHeight * scale,
  }
}
