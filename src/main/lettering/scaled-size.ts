// How large a word should be after a scaling. Small letters are longer than in proportion, because their strokes and gaps are kept
// wide enough for thread: what they measure says little about the size that they should have when they are large again.
import type { TextObject, TextScaledFrom } from '../../shared/document/text-object'
import { type Box, boxHeight, boxWidth } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { isOnCurve } from '../../shared/lettering/text-placement'
import type { TextSettings } from '../../shared/lettering/text-request'
import { type BuiltWord, lettersBox } from './build-word'
import { MIDDLE } from './fit-word'
import type { TextFailure } from './plan-lines'
import { type Factors, factorsOfWord, resized, wordScaled } from './scaled-word'
import type { WholeWord } from './whole-words'

/** Letters of this height have the proportions of their font. */
const LARGE_MM = 30
/** A word that comes so near to the size that it had before all scalings gets just that one back. */
const BACK_TOLERANCE = 0.0005
const NOWHERE = { x: 0, y: 0 }

export interface ScaledSize {
  /** By which the rest of the word is to be scaled, such as its arc. */
  readonly factors: Factors
  readonly settings: Pick<TextSettings, 'heightMm' | 'widthPct' | 'scaledFrom'>
  /** How wide and high its letters should be, in document units. Null for a word that gets back the size it once had. */
  readonly sides: Factors | null
  readonly before: Box
  /** The place in the box that the scaling leaves where it is. */
  readonly held: Point
}

/** An "l" of running stitches has none. */
export const hasArea = (box: Box | null): box is Box =>
  box !== null && boxWidth(box) > 0 && boxHeight(box) > 0

export const isEven = ({ x, y }: Factors) => Math.abs(x / y - 1) < 1e-9

const times = (a: Factors, b: Factors): Factors => ({ x: a.x * b.x, y: a.y * b.y })

/**
 * `anchor` is that of a word that is scaled by itself. Null where only the box of the scaled letters can tell: when a word that
 * is bent or stands aslant is stretched one way, its letters change in more than their width and height.
 */
export async function sizeAfter(
  { word, letters }: WholeWord,
  wanted: Factors,
  build: (settings: TextSettings) => Promise<BuiltWord | TextFailure>,
  anchor: Point | null,
): Promise<ScaledSize | null> {
  const before = lettersBox(letters)
  if (!hasArea(before) || !(isEven(wanted) || isPlain(word))) return null
  const from = word.scaledFrom ?? { heightMm: word.heightMm, widthPct: word.widthPct, x: 1, y: 1, excess: 1 }
  const sides = { x: boxWidth(before), y: boxHeight(before) }
  const large = await largeSides({ ...word, ...sizeOf(from) }, sides, build)
  if (!large) return null
  const isWide = sides.x > sides.y
  const longer = ({ x, y }: Factors) => (isWide ? x : y)
  const excess = word.scaledFrom ? from.excess : longer(sides) / longer(large)
  const due = times(large, { x: excess, y: excess })

  // Who pulls at the edge of a word, or types its width, means the box that is there; a percentage means the word.
  const held = anchor ? shareOfBox(anchor, before) : MIDDLE
  const isPulled = [held.x, held.y].some((share) => share < 1e-6 || share > 1 - 1e-6)
  const seen = { x: sides.x / due.x, y: sides.y / due.y }
  const evenlySeen = { x: longer(seen), y: longer(seen) }
  const factors = isPulled ? times(wanted, isEven(wanted) ? evenlySeen : seen) : wanted
  const share = times(from, factorsOfWord(word, factors))
  const isBack = word.scaledFrom && [share.x, share.y].every((part) => Math.abs(part - 1) < BACK_TOLERANCE)
  const scaledFrom = isBack ? undefined : { ...from, ...share, excess }
  return {
    factors,
    settings: { ...sizeOf(scaledFrom ?? { ...from, x: 1, y: 1 }), scaledFrom },
    sides: isBack ? null : times(due, factors),
    before,
    held: isPulled ? held : MIDDLE,
  }
}

const isPlain = (word: TextObject) =>
  !isOnCurve(word) && (word.transform?.kind ?? 'none') === 'none' && (word.rotateDeg ?? 0) % 90 === 0

/** What a word would have if thread were as fine as ink. */
export const sizeOf = ({ heightMm, widthPct, x, y }: TextScaledFrom) =>
  resized({ heightMm, widthPct }, { x, y })

export const shareOfBox = ({ x, y }: Point, box: Box): Point => ({
  x: (x - box.minX) / boxWidth(box),
  y: (y - box.minY) / boxHeight(box),
})

/** The sides of the word if its letters had the proportions that they have when they are large. */
async function largeSides(
  word: TextObject,
  sides: Factors,
  build: (settings: TextSettings) => Promise<BuiltWord | TextFailure>,
): Promise<Factors | null> {
  const grown = LARGE_MM / word.heightMm
  if (grown <= 1 && !word.scaledFrom) return sides
  const built = await build(wordScaled(word, NOWHERE, { x: grown, y: grown }, NOWHERE))
  const box = built.ok ? lettersBox(built.shapes) : null
  return hasArea(box) ? { x: boxWidth(box) / grown, y: boxHeight(box) / grown } : null
}
