// A line of lettering: every letter at its place, and how it joins the next one.
import type { TextPlan, TextPlanGlyph } from '../../../src/shared/lettering/text-plan'
import type { Face } from '../letter'
import { joinLetters } from './joins'
import { plannedLetter } from './plan-glyph'
import { letterSize } from './size'
import { writtenCharacters } from './written-characters'

export interface LineRequest {
  text: string
  heightMm: number
  widthPct: number
  letterSpacingMm: number
}

export function textPlan(face: Face, { text, heightMm, widthPct, letterSpacingMm }: LineRequest): TextPlan {
  const size = letterSize(heightMm, widthPct)
  const characters = writtenCharacters(face, text)
  let pen = 0
  const glyphs = characters.map(({ char, codePoint, isMark }, i): TextPlanGlyph => {
    if (codePoint === null) return { char, advance_mm: 0, contours: [] }
    const letter = face.letter(codePoint)
    const next = characters.slice(i + 1).find((following) => !following.isMark)?.codePoint
    const kerning = next ? face.kerning(codePoint, next) : 0
    const left = pen
    const advance = isMark ? 0 : (face.advance(codePoint) + kerning) * size.x + letterSpacingMm
    pen += advance
    if (!letter && char.trim() !== '') return { char, missing: true, advance_mm: advance, contours: [] }
    return { char, advance_mm: advance, ...(letter ? plannedLetter(letter, size, left) : { contours: [] }) }
  })
  joinLetters(glyphs)
  return {
    glyphs,
    total_width_mm: pen,
    ...(face.lockOnStitch && { lockOnStitch: true }),
  }
}
