// Letters grow otherwise than pictures: thin strokes and narrow gaps keep what thread needs. A word that was scaled is built
// again until it fills the box that its scaled letters would have filled.
import { type Box, boxHeight, boxWidth } from '../../shared/geometry/box'
import { type Point, pointDistance } from '../../shared/geometry/point'
import { vectorBetween } from '../../shared/geometry/vector'
import type { TextSettings } from '../../shared/lettering/text-request'
import { type BuiltWord, lettersBox, wordMoved } from './build-word'
import type { TextFailure } from './plan-lines'
import { factorsOfWord, resized } from './scaled-word'

const SIZE_TRIES = 8
/** A share of the size: below it, the height that the user sees stays the plain number that the scaling gives. */
const SIZE_TOLERANCE = 0.015
/** A try that would change the letters by less brings nothing. */
const SETTLED = 0.003
/** So low letters may become to fill the box, as a share of their height in proportion. */
const LEAST_HEIGHT = 0.9
/** So narrow letters may become to reach the width, as a share of how wide they are in proportion. */
const LEAST_NARROWING = 0.6
/** Document units: a word that is small now may be large again. */
const PLACE_TOLERANCE = 0.02
/** A place in a box, as shares of its sides. */
export const MIDDLE: Point = { x: 0.5, y: 0.5 }

export const placeInBox = (box: Box, { x, y }: Point): Point => ({
  x: box.minX + x * boxWidth(box),
  y: box.minY + y * boxHeight(box),
})

const sizeRatios = (target: Box, box: Box) => ({
  x: boxWidth(target) / boxWidth(box),
  y: boxHeight(target) / boxHeight(box),
})

export function sizeError(target: Box, { shapes }: BuiltWord): number {
  const { x, y } = sizeRatios(target, lettersBox(shapes)!)
  return Math.max(Math.abs(x - 1), Math.abs(y - 1))
}

/** A word that can't be as large as the box lies over it with `held`. */
export async function fitWord(
  target: Box,
  first: BuiltWord,
  rebuild: (settings: TextSettings) => Promise<BuiltWord | TextFailure>,
  held = MIDDLE,
): Promise<BuiltWord> {
  // The strokes of small letters are heavier than in proportion. Letters that made room for that would be specks.
  const leastMm = LEAST_HEIGHT * first.word.heightMm
  const leastPct = LEAST_NARROWING * (first.word.widthPct ?? 100)
  const next = ({ word, shapes }: BuiltWord): TextSettings => {
    const { x, y } = factorsOfWord(word, sizeRatios(target, lettersBox(shapes)!))
    const higher = Math.max(y, leastMm / word.heightMm)
    const wider = Math.max(x, (leastPct / (word.widthPct ?? 100)) * higher)
    return resized(word, { x: wider, y: higher })
  }
  let best = first
  for (let i = 0; i < SIZE_TRIES && sizeError(target, best) > SIZE_TOLERANCE; i++) {
    const settings = next(best)
    const change =
      Math.abs(settings.heightMm / best.word.heightMm - 1) +
      Math.abs((settings.widthPct ?? 100) / (best.word.widthPct ?? 100) - 1)
    if (change < SETTLED) break
    const built = await rebuild(settings)
    if (!built.ok) break
    best = built
  }
  return placedAt(best, placeInBox(target, held), held)
}

/** The word with the place `held` of its box where it is wanted. */
export function placedAt(built: BuiltWord, wanted: Point, held: Point): BuiltWord {
  const place = placeInBox(lettersBox(built.shapes)!, held)
  return pointDistance(place, wanted) > PLACE_TOLERANCE
    ? wordMoved(built, vectorBetween(place, wanted))
    : built
}
