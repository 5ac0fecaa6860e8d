// A template with the user's choices laid over it: what a monogram is built from.
import type { MonogramSettings } from './settings'
import { type MonogramBox, monogramSizeBox } from './sizes'
import {
  LAYOUT_LETTERS,
  type MonogramColours,
  type MonogramLayout,
  type MonogramTemplate,
  type TemplateFrame,
  type TemplateLetters,
  type TemplateName,
} from './template'
import { monogramTemplate } from './templates'

export interface ResolvedMonogram {
  readonly template: MonogramTemplate
  readonly letters: TemplateLetters
  readonly frame: TemplateFrame | null
  readonly name: TemplateName | null
  readonly ornaments: NonNullable<MonogramTemplate['ornaments']>
  readonly colors: MonogramColours
  /** The characters that are sewn. */
  readonly initials: readonly string[]
  /** Emoji and other signs among what was typed for them, each once. */
  readonly notInitials: readonly string[]
  readonly nameText: string
  /** The room that the monogram fills, in millimetres. */
  readonly box: MonogramBox
}

/** How large letters are once the user has taken their frame away. */
const LETTERS_ONLY_SCALE: Readonly<Record<MonogramLayout, number>> = {
  single: 0.62,
  trio: 0.92,
  trioEven: 0.92,
  stacked: 0.86,
  pair: 0.86,
  none: 0.4,
}

export function resolveMonogram(settings: MonogramSettings): ResolvedMonogram {
  const template = monogramTemplate(settings.templateId)
  const frame = resolvedFrame(template, settings)
  const { layout } = template.letters
  return {
    template,
    letters: {
      ...template.letters,
      font: settings.letterFont ?? template.letters.font,
      ...(template.frame && !frame && { scale: LETTERS_ONLY_SCALE[layout] }),
    },
    frame,
    name: template.name ? { ...template.name, font: settings.nameFont ?? template.name.font } : null,
    ornaments: template.ornaments ?? [],
    colors: { ...template.colors, ...settings.colors },
    initials: usableInitials(settings.initials, layout),
    notInitials: layout === 'none' ? [] : signsIn(settings.initials),
    nameText: template.name ? settings.name.normalize('NFC').trim() : '',
    box: monogramSizeBox(settings.size, settings.widthMm),
  }
}

/** Another shape than the template's has its own proportions. */
function resolvedFrame(
  { frame: own }: MonogramTemplate,
  { frameShape, frameStyle }: MonogramSettings,
): TemplateFrame | null {
  if (frameShape === 'none') return null
  const chosen =
    frameShape && frameShape !== own?.shape ? { shape: frameShape, style: own?.style ?? 'satin' } : own
  if (!chosen) return null
  const frame: TemplateFrame = { ...chosen, style: frameStyle ?? chosen.style }
  return frame.style === 'applique' ? { ...frame, beads: false, innerRing: false } : frame
}

/** The letters and digits of what was typed, each with its accent, as many as the layout takes. */
const usableInitials = (initials: string, layout: MonogramLayout): string[] =>
  [...initials.normalize('NFC')].filter((char) => /[\p{L}\p{N}]/u.test(char)).slice(0, LAYOUT_LETTERS[layout])

/** Nobody misses the spaces, points and dashes between initials. An emoji of several parts is one sign. */
const signsIn = (initials: string): string[] => {
  const characters = Array.from(new Intl.Segmenter().segment(initials), ({ segment }) => segment)
  return [...new Set(characters)].filter((character) => /[\p{S}&]/u.test(character))
}
