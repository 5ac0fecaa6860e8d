// How the letters of straight lettering are spaced, and how large its block is. Millimetres.
import { DEFAULT_LINE_SPACING_PCT } from '../document/text-object'
import { isAccent } from './inked-pairs'
import { clearancePushes } from './letter-clearance'
import { isJoined, letterBefore, type PlanPoint, type TextPlan, type TextPlanGlyph } from './text-plan'
import type { TextSettings } from './text-request'

export interface TextLine {
  glyphs: readonly TextPlanGlyph[]
  /** How far each glyph stands to the right of its place in the plan. */
  shifts: number[]
  /** Up to the last letter that is sewn: a space typed after a name doesn't move it off its middle. */
  width: number
}

export interface TextBlock {
  lines: TextLine[]
  /** That of the widest line. */
  width: number
  /** From one baseline to the next. */
  lineStep: number
}

export type SpacedText = Pick<
  TextSettings,
  'heightMm' | 'sewStyle' | 'letterSpacingMm' | 'wordSpacingMm' | 'lineSpacingPct' | 'direction'
>

/** In vertical lettering each line is one letter, and the letter spacing lies between the lines. */
export function textBlock(settings: SpacedText, plans: readonly TextPlan[]): TextBlock {
  const { heightMm, letterSpacingMm, lineSpacingPct = DEFAULT_LINE_SPACING_PCT, direction } = settings
  const lines = plans.map((plan) => textLine(settings, plan))
  return {
    lines,
    width: Math.max(0, ...lines.map(({ width }) => width)),
    lineStep: (heightMm * lineSpacingPct) / 100 + (direction === 'vertical' ? letterSpacingMm : 0),
  }
}

function textLine(
  { sewStyle, letterSpacingMm, wordSpacingMm = 0, direction }: SpacedText,
  { glyphs, total_width_mm }: TextPlan,
): TextLine {
  const pushes = clearancePushes(glyphs, sewStyle === 'satinColumns')
  let spacing = 0
  const shifts = glyphs.map(({ char, withLetterBefore }, i) => {
    const before = letterBefore(glyphs, i)
    if (before && direction !== 'vertical' && !isAccent(char) && !withLetterBefore) {
      if (!isJoined(before.joinsNext)) spacing += letterSpacingMm
      if (before.char.trim() === '') spacing += wordSpacingMm
    }
    return pushes[i] + spacing
  })
  const last = glyphs.findLastIndex(({ contours }) => contours.length > 0)
  const blankMm = last < 0 ? 0 : glyphs.slice(last + 1).reduce((sum, { advance_mm }) => sum + advance_mm, 0)
  return { glyphs, shifts, width: total_width_mm - blankMm + (shifts.at(last) ?? 0) }
}

/** The middle of the block about which straight lettering turns, from its position. */
export const blockPivot = ({ width, lines, lineStep }: TextBlock, heightMm: number): PlanPoint => [
  width / 2,
  ((lines.length - 1) * lineStep) / 2 - 0.35 * heightMm,
]
