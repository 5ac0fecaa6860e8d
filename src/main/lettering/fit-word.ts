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
/** Every try has to come nearer by this share. */
const LEAST_GAIN = 0.05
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
  let best = first
  for (let i = 0; i < SIZE_TRIES && sizeError(target, best) > SIZE_TOLERANCE; i++) {
    const ratios = factorsOfWord(best.word, sizeRatios(target, lettersBox(best.shapes)!))
    const next = await rebuild(resized(best.word, ratios))
    if (!next.ok || sizeError(target, next) > sizeError(target, best) * (1 - LEAST_GAIN)) break
    best = next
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
