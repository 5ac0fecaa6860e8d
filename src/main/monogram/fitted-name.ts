// A name as large as its place allows.
import type { TextArc } from '../../shared/document/text-object'
import type { BuiltWord } from '../lettering/build-word'
import type { MonogramBuilder } from './builder'
import { letterSize, MEASURING_EM, sizeScaled, wordSettings } from './word'

interface NamePlace {
  /** How high the ink should be, unless that makes the name wider than its place. */
  readonly inkH: number
  readonly maxW: number
  /** Extra space between letters, as a share of the ink's height. */
  readonly tracking?: number
}

/** Lengths are in millimetres. */
export interface NameFit {
  readonly em: number
  readonly letterSpacing: number
  readonly inkW: number
  readonly ascent: number
  readonly descent: number
}

/** On an arc, letters need a little more air. */
export const ARC_TRACKING = 0.08
/** The user is told of a name that is smaller than this share of what was meant. */
const NOTED_SHRINKING = 0.9

/** Null when the name can't be sewn, which the user is told. */
export async function nameFit(
  builder: MonogramBuilder,
  { inkH, maxW, tracking = 0 }: NamePlace,
): Promise<NameFit | null> {
  const { name, nameText, colors } = builder.monogram
  const { font } = name!
  const measured = await builder.letters.word(
    'measure',
    wordSettings({ text: nameText, font, heightMm: MEASURING_EM, color: colors.name }),
  )
  if (!measured.ok) {
    if (measured.missingChars) builder.note('nameMissing', { font: font.family })
    else builder.noteText(measured.error)
    return null
  }
  for (const char of measured.word.missingChars ?? []) {
    builder.note('characterMissing', { font: font.family, char })
  }
  const ink = letterSize(measured)
  const gaps = [...nameText].length - 1
  const wished = inkH / ink.h
  const width = (ink.w + gaps * tracking * ink.h) * wished
  const shrinking = Math.min(1, maxW / width)
  if (shrinking < NOTED_SHRINKING) builder.note('nameSmaller')
  const factor = wished * shrinking
  const { ascent, descent, h } = sizeScaled(ink, factor)
  return {
    em: factor * MEASURING_EM,
    letterSpacing: Math.round(tracking * h * 100) / 100,
    inkW: width * shrinking,
    ascent,
    descent,
  }
}

export async function sewnName(
  builder: MonogramBuilder,
  { em, letterSpacing }: NameFit,
  arc?: TextArc,
): Promise<BuiltWord | null> {
  const { name, nameText, colors } = builder.monogram
  const built = await builder.letters.word(
    builder.newId('n'),
    wordSettings({
      text: nameText,
      font: name!.font,
      heightMm: em,
      color: colors.name,
      letterSpacingMm: letterSpacing,
      arc,
    }),
  )
  if (built.ok) return built
  builder.noteText(built.error)
  return null
}
