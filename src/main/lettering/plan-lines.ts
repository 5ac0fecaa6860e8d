// Asks the engine for the letters of a wording, line by line, in the font where it is on this computer.

import { inOrder } from '../../shared/in-order'
import { type FontLink, isBuiltInFontPath } from '../../shared/lettering/font-face'
import { textLines } from '../../shared/lettering/text-lines'
import type { TextPlan } from '../../shared/lettering/text-plan'
import type { TextSettings } from '../../shared/lettering/text-request'
import type { TextValues } from '../../shared/localisation'
import { callSidecar, sidecarErrorText, stitchRequestsInFlight } from '../engine'
import { despiteCrashes } from '../engine/despite-crashes'
import { linkTextFont } from '../fonts/font-list'
import { mainT } from '../localisation'
import { log } from '../log'

export interface TextFailure {
  ok: false
  error: string
  /** The font that this computer doesn't have. */
  fontMissing?: string
  /** The font has none of the wording's characters. */
  missingChars?: readonly string[]
}

export interface PlannedLines {
  ok: true
  /** With the font as it was found here. */
  settings: TextSettings
  plans: TextPlan[]
  missingChars: string[]
}

export const failure = (key: string, values?: TextValues): TextFailure => ({
  ok: false,
  error: mainT(`lettering.${key}`, values),
})

export async function planLines(wanted: TextSettings): Promise<PlannedLines | TextFailure> {
  let link: FontLink
  try {
    link = await linkTextFont(wanted)
  } catch (error) {
    return failure('fontListUnreadable', { reason: sidecarErrorText(error) })
  }
  if (link.kind === 'missing') {
    return { ...failure('fontMissing', { font: link.name }), fontMissing: link.name }
  }
  const settings = withFont(wanted, link)
  try {
    // Whoever typed a word has gone on by the time that its engine ends, and doesn't type it again.
    const plans = await despiteCrashes(() =>
      inOrder(textLines(settings), stitchRequestsInFlight(), (line) => planLine(settings, line)),
    )
    const missing = plans.flatMap(({ glyphs }) => glyphs.filter((glyph) => glyph.missing))
    return { ok: true, settings, plans, missingChars: [...new Set(missing.map(({ char }) => char))] }
  } catch (error) {
    return failure('outlinesFailed', { reason: sidecarErrorText(error) })
  }
}

function withFont(settings: TextSettings, link: Exclude<FontLink, { kind: 'missing' }>): TextSettings {
  const { face } = link
  if (link.kind === 'here') {
    const fontStyle = isBuiltInFontPath(settings.fontPath) ? undefined : (settings.fontStyle ?? face?.style)
    return { ...settings, fontStyle }
  }
  const { family, style, path, faceIndex } = link.face
  log.info(`[text] ${settings.fontFamily}: ${settings.fontPath} is not here; ${link.kind} ${path}`)
  return { ...settings, fontFamily: family, fontStyle: style, fontPath: path, faceIndex }
}

/** The spacing of the letters is the layout's. */
const planLine = ({ fontPath, faceIndex, heightMm, widthPct = 100 }: TextSettings, text: string) =>
  text === ''
    ? ({ glyphs: [], total_width_mm: 0 } satisfies TextPlan)
    : callSidecar('getTextPlan', {
        font_path: fontPath,
        face_index: faceIndex,
        text,
        height_mm: heightMm,
        letter_spacing_mm: 0,
        width_pct: widthPct,
      })
