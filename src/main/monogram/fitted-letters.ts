// The initials built as high as they should be.
import type { MonogramLayout, TemplateLetters } from '../../shared/monogram/template'
import type { BuiltWord } from '../lettering/build-word'
import type { MonogramBuilder } from './builder'
import { composedLetters, type LetterGroup } from './composed-letters'
import { measuredLetter } from './measured-letter'
import { type LetterSize, letterSize, wordSettings } from './word'

export interface Initial {
  readonly char: string
  /** Per em. */
  readonly size: LetterSize
  /** Its height by the main letter's. */
  readonly rel: number
  /** The main letter of three is sewn last, over the others. */
  readonly order: number
}

export interface BuiltLetter extends Initial {
  readonly word: BuiltWord
  readonly real: LetterSize
}

/** Which letter is the largest, in the layouts whose letters differ in size. */
const MAIN_LETTER: { readonly [L in MonogramLayout]?: number } = { trio: 1, stacked: 0 }
const DEFAULT_GAP = 0.07
/** A first build that comes so near to the wanted height is left as it is. */
const HEIGHT_TOLERANCE = 0.03
const LEAST_STACK_GAP = 0.08
const STACK_TOLERANCE = 1.01
const PASSES = 3
const BESIDE_DIAMOND_MM = 1.5

/** Of the diamond between two letters, by their height. */
export const diamondWidth = (height: number): number => Math.max(2.5, 0.13 * height)

export const hasDiamond = ({ monogram }: MonogramBuilder, letters: readonly unknown[]): boolean =>
  monogram.ornaments.includes('pairDiamond') && letters.length === 2

/** By the height of the main letter. */
export const betweenLetters = (
  { gap = DEFAULT_GAP }: TemplateLetters,
  sizes: readonly { readonly h: number }[],
): number => gap * Math.max(...sizes.map(({ h }) => h))

export function composedBuilt(builder: MonogramBuilder, built: readonly BuiltLetter[]): LetterGroup {
  const { letters } = builder.monogram
  const sizes = built.map(({ real }) => real)
  const mainHeight = Math.max(...built.map(({ real, rel }) => real.h / rel))
  const between = betweenLetters(letters, [{ h: mainHeight }])
  const least = hasDiamond(builder, built) ? diamondWidth(mainHeight) + 2 * BESIDE_DIAMOND_MM : between
  return composedLetters(letters.layout, sizes, Math.max(between, least))
}

/** Built again where what is sewn comes out higher or lower than the letters were measured. */
export async function fittedLetters(
  builder: MonogramBuilder,
  initials: readonly Initial[],
  firstEm: number,
  height: number,
): Promise<BuiltLetter[]> {
  const { layout, gap = DEFAULT_GAP } = builder.monogram.letters
  let em = firstEm
  let sideFactor = 1
  for (let pass = 1; ; pass++) {
    const built = await builtLetters(builder, initials, (rel) => em * rel * (rel === 1 ? 1 : sideFactor))
    if (!built.length || pass === PASSES) return built
    const group = composedBuilt(builder, built)
    if (pass === 1 && Math.abs(group.h / height - 1) > HEIGHT_TOLERANCE) {
      em *= height / group.h
      continue
    }
    if (layout !== 'stacked' || built.length < 3) return built
    const [large, upper, lower] = built.map(({ real }) => real.h)
    const room = large * (1 - Math.max(LEAST_STACK_GAP, gap))
    if (upper + lower <= STACK_TOLERANCE * room) return built
    sideFactor *= room / (upper + lower)
  }
}

/** Those that the font can sew. */
export async function measuredInitials(builder: MonogramBuilder): Promise<Initial[]> {
  const { letters, initials } = builder.monogram
  const { layout, sideRatio = 1 } = letters
  const main = MAIN_LETTER[layout]
  const sizes = await Promise.all(initials.map((char) => measuredLetter(builder, char)))
  return initials.flatMap((char, i) => {
    const size = sizes[i]
    if (typeof size === 'string') {
      builder.noteText(size)
      return []
    }
    const isMain = main === undefined || i === main
    const order = layout === 'trio' && isMain ? initials.length : i
    return [{ char, size, rel: isMain ? 1 : sideRatio, order }]
  })
}

async function builtLetters(
  builder: MonogramBuilder,
  initials: readonly Initial[],
  heightOf: (rel: number) => number,
): Promise<BuiltLetter[]> {
  const { letters, colors } = builder.monogram
  const words = await Promise.all(
    initials.map(({ char, rel }) => {
      const settings = { text: char, font: letters.font, heightMm: heightOf(rel), color: colors.letters }
      return builder.letters.word(builder.newId('t'), wordSettings(settings))
    }),
  )
  return initials.flatMap((initial, i) => {
    const word = words[i]
    if (word.ok) return [{ ...initial, word, real: letterSize(word) }]
    builder.noteText(word.error)
    return []
  })
}
