// A name as large as its place allows.
import type { TextArc } from '../../shared/document/text-object'
import type { BuiltWord } from '../lettering/build-word'
import type { MonogramBuilder } from './builder'
import { type LetterSize, letterSize, MEASURING_EM, sizeScaled, type WordLook, wordSettings } from './word'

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

/** Letters lower than this are sewn wider than they are drawn, to keep them open. */
const SMALL_EM = 10
/** Nothing lower can be read. */
const LEAST_EM = 2
const SMALL_PASSES = 4
const FITS = 1.01

/** Null when the name can't be sewn, which the user is told. */
export async function nameFit(
  builder: MonogramBuilder,
  { inkH, maxW, tracking = 0 }: NamePlace,
): Promise<NameFit | null> {
  const { name, nameText } = builder.monogram
  const { font } = name!
  if (inkH < LEAST_EM) {
    builder.note('nameNoRoom')
    return null
  }
  const measured = await builtName(builder, 'measure', { heightMm: MEASURING_EM })
  if (!measured.ok) {
    if (measured.missingChars) builder.note('nameMissing', { font: font.family })
    else builder.noteText(measured.error)
    return null
  }
  for (const char of measured.word.missingChars ?? []) {
    builder.note('characterMissing', { font: font.family, char })
  }
  const gaps = [...nameText].length - 1
  const widthOf = ({ w, h }: LetterSize) => w + gaps * tracking * h
  const drawn = letterSize(measured)
  const wished = (inkH / drawn.h) * MEASURING_EM
  let em = Math.max(LEAST_EM, Math.min(wished, (maxW / widthOf(drawn)) * MEASURING_EM))
  let ink = sizeScaled(drawn, em / MEASURING_EM)

  let isTooLong = false
  let before = { em: MEASURING_EM, width: widthOf(drawn) }
  for (let pass = 0; em < SMALL_EM; pass++) {
    const small = await builtName(builder, 'measure', { heightMm: em })
    if (!small.ok) break
    ink = letterSize(small)
    const width = widthOf(ink)
    isTooLong = width > FITS * maxW && em === LEAST_EM
    if (width <= FITS * maxW || isTooLong || pass === SMALL_PASSES) break
    const growth = (before.width - width) / (before.em - em)
    before = { em, width }
    em = Math.max(LEAST_EM, em - (width - maxW) / growth)
  }
  if (isTooLong) builder.note('nameTooLong')
  else if (em < NOTED_SHRINKING * wished) builder.note('nameSmaller')
  return {
    em,
    letterSpacing: Math.round(tracking * ink.h * 100) / 100,
    inkW: widthOf(ink),
    ascent: ink.ascent,
    descent: ink.descent,
  }
}

export async function sewnName(
  builder: MonogramBuilder,
  { em, letterSpacing }: NameFit,
  arc?: TextArc,
): Promise<BuiltWord | null> {
  const look = { heightMm: em, letterSpacingMm: letterSpacing, arc }
  const built = await builtName(builder, builder.newId('n'), look)
  if (!built.ok) {
    builder.noteText(built.error)
    return null
  }
  if (built.belowMinHeight) builder.note('nameTiny')
  return built
}

function builtName(
  { monogram: { name, nameText, colors }, letters }: MonogramBuilder,
  id: string,
  look: Pick<WordLook, 'heightMm' | 'letterSpacingMm' | 'arc'>,
) {
  return letters.word(id, wordSettings({ text: nameText, font: name!.font, color: colors.name, ...look }))
}
