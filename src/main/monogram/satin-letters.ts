// The initials as satin lettering: each is a word of its own, so that it can be edited like any other.
import { type Box, boxCentre, boxHeight, boxUnion } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { vectorSum } from '../../shared/geometry/vector'
import { letterBox } from '../../shared/monogram/frames/letter-box'
import type { MonogramLayout, TemplateLetters } from '../../shared/monogram/template'
import type { BuiltWord } from '../lettering/build-word'
import { type LaidOut, type MonogramBuilder, type MonogramPart, NOTHING } from './builder'
import { composedLetters, type LetterGroup } from './composed-letters'
import type { MonogramFrame } from './frame'
import { laurelRoomMm } from './laurel'
import { measuredLetter } from './measured-letter'
import { inkBox, type LetterSize, letterSize, sizeScaled, wordCentredOn, wordSettings } from './word'

interface Initial {
  readonly char: string
  /** Per em. */
  readonly size: LetterSize
  /** Its height by the main letter's. */
  readonly rel: number
  /** The main letter of three is sewn last, over the others. */
  readonly order: number
}

interface BuiltLetter extends Initial {
  readonly word: BuiltWord
  readonly real: LetterSize
}

/** Where the letters differ in size. */
const MAIN_LETTER: { readonly [L in MonogramLayout]?: number } = { trio: 1, stacked: 0 }
const DEFAULT_GAP = 0.07
/** Letters move up and down inside a frame by at most this share of its height. */
const SLIDE = 0.12
/** A laurel leaves so much of its room to the letter. */
const ROOM_IN_LAUREL = 0.78
/** A first build that comes so near to the wanted height is left as it is. */
const HEIGHT_TOLERANCE = 0.03
const LEAST_STACK_GAP = 0.08
const STACK_TOLERANCE = 1.01
const PASSES = 3

export async function satinLetters(builder: MonogramBuilder, frame: MonogramFrame | null): Promise<LaidOut> {
  const { letters, colors } = builder.monogram
  const initials = await measuredInitials(builder)
  if (!initials.length) return NOTHING

  const sizes = initials.map(({ size, rel }) => sizeScaled(size, rel))
  const unit = composedLetters(letters.layout, sizes, betweenLetters(letters, sizes))
  const target = targetOf(builder, frame, unit.w / unit.h)
  const built = await fittedLetters(builder, initials, target.h / unit.h, target.h)
  if (!built.length) return NOTHING

  const { centres } = composedBuilt(builder, built)
  const placed = built.map(({ word }, i) => wordCentredOn(word, vectorSum(target.centre, centres[i])))
  const boxes = placed.map(inkBox)
  const box = boxUnion(boxes)!
  const sewingOrder = [...placed.keys()].sort((a, b) => built[a].order - built[b].order)
  return {
    parts: hasDiamond(builder, placed) ? [diamondBetween(boxes, box, colors.ornament)] : [],
    words: sewingOrder.map((i) => placed[i]),
    box,
  }
}

const hasDiamond = ({ monogram }: MonogramBuilder, letters: readonly unknown[]): boolean =>
  monogram.ornaments.includes('pairDiamond') && letters.length === 2

/** By the height of the main letter. */
const betweenLetters = (
  { gap = DEFAULT_GAP }: TemplateLetters,
  sizes: readonly { readonly h: number }[],
): number => gap * Math.max(...sizes.map(({ h }) => h))

function composedBuilt(builder: MonogramBuilder, built: readonly BuiltLetter[]): LetterGroup {
  const { letters } = builder.monogram
  const sizes = built.map(({ real }) => real)
  const mainHeight = Math.max(...built.map(({ real, rel }) => real.h / rel))
  const between = betweenLetters(letters, [{ h: mainHeight }])
  const least = hasDiamond(builder, built) ? diamondWidth(mainHeight) + 2 * BESIDE_DIAMOND_MM : between
  return composedLetters(letters.layout, sizes, Math.max(between, least))
}

/** Built again where what is sewn comes out higher or lower than the letters were measured. */
async function fittedLetters(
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
async function measuredInitials(builder: MonogramBuilder): Promise<Initial[]> {
  const { letters, initials } = builder.monogram
  const { layout, sideRatio = 1 } = letters
  const main = MAIN_LETTER[layout]
  const sizes = await Promise.all(initials.map((char) => measuredLetter(builder, char)))
  return initials.flatMap((char, i) => {
    const size = sizes[i]
    if (!size) return []
    const isMain = main === undefined || i === main
    const order = layout === 'trio' && isMain ? initials.length : i
    return [{ char, size, rel: isMain ? 1 : sideRatio, order }]
  })
}

/** How high the letters should be, and where their middle should lie. */
function targetOf(
  { monogram: { letters, ornaments, box } }: MonogramBuilder,
  frame: MonogramFrame | null,
  aspect: number,
): { h: number; centre: Point } {
  const { scale } = letters
  if (frame) {
    return letterBox({
      outline: { ...frame.outline, ring: frame.fitRing },
      aspect,
      margin: frame.marginMm,
      slide: SLIDE * frame.h,
      highest: scale * frame.h,
    })
  }
  const centre = { x: 0, y: 0 }
  if (!ornaments.includes('laurel')) {
    return { h: Math.min(box.h * scale, (box.w * scale) / aspect), centre }
  }
  const highest = scale * Math.min(box.w, box.h) * ROOM_IN_LAUREL
  const diagonal = highest * Math.hypot(1, aspect)
  return { h: highest * Math.min(1, laurelRoomMm(box) / diagonal), centre }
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

const BESIDE_DIAMOND_MM = 1.5
const diamondWidth = (height: number): number => Math.max(2.5, 0.13 * height)

function diamondBetween([left, right]: readonly Box[], group: Box, color: string): MonogramPart {
  const middle = { x: (left.maxX + right.minX) / 2, y: boxCentre(group).y }
  const w = diamondWidth(boxHeight(group))
  const h = Math.max(3.5, 0.2 * boxHeight(group))
  return {
    ring: [
      { x: middle.x, y: middle.y - h / 2 },
      { x: middle.x + w / 2, y: middle.y },
      { x: middle.x, y: middle.y + h / 2 },
      { x: middle.x - w / 2, y: middle.y },
    ],
    color,
    kind: 'diamond',
    name: 'Monogram diamond',
  }
}
