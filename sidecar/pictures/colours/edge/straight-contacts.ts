// Where colours run out of the picture, as those of a flag do. What was cut out closely only touches the border.
import type { Raster } from '../../picture-file'
import { NO_COLOUR } from '../pixels/growing'

/** The outermost pixels may be mixed with what lies beyond them: as many as a soft edge is wide. */
export const RIM = 3
/** Contacts are compared with what lies this share of the shorter side farther in. */
const INWARD = 0.015
/** A round area that touches the border, or one with round corners, is broader there: by more than this for each pixel inward. */
const ROUNDED = 0.5
/** Of the side. What is shorter only touches it with a corner. */
const SHORTEST = 0.03

/** The sides of a picture as steps between pixels, along each side and from it into the picture. */
function pictureSides({ width, height }: Pick<Raster, 'width' | 'height'>) {
  const last = width * height - 1
  return [
    { first: 0, along: 1, into: width, length: width },
    { first: last, along: -1, into: -width, length: width },
    { first: 0, along: width, into: 1, length: height },
    { first: last, along: -width, into: -1, length: height },
  ]
}

/** For each colour the sides of the picture, 0 to 3, that it reaches in a straight line. */
export function straightContacts(
  { width, height }: Pick<Raster, 'width' | 'height'>,
  labels: Uint8Array,
  shown: readonly number[],
): number[][] {
  const sides = shown.map((): number[] => [])
  const inward = Math.max(2, Math.round(Math.min(width, height) * INWARD))
  if (Math.min(width, height) <= 2 * (RIM + inward)) return sides
  const colourAt = (pixel: number) => (labels[pixel] === NO_COLOUR ? NO_COLOUR : shown[labels[pixel]])
  for (const [side, { first, along, into, length }] of pictureSides({ width, height }).entries()) {
    const at = (place: number, depth: number) => colourAt(first + place * along + depth * into)
    for (let from = RIM; from < length - RIM; ) {
      const colour = at(from, RIM)
      let to = from + 1
      while (to < length - RIM && at(to, RIM) === colour) to++
      const isLong = to - from > SHORTEST * length
      if (isLong && colour !== NO_COLOUR && !sides[colour].includes(side)) {
        const depth = RIM + inward
        const middle = (from + to) >> 1
        let [before, after] = [middle, middle]
        while (before > RIM && at(before - 1, depth) === colour) before--
        while (after < length - RIM && at(after, depth) === colour) after++
        const isStraight = after > middle && after - before - (to - from) <= ROUNDED * inward
        if (isStraight) sides[colour].push(side)
      }
      from = to
    }
  }
  return sides
}
