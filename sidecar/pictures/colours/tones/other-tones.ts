// Whether two quiet areas were drawn in different tones, or differ only by the dirt of compression.
import { labDistance } from '../../../../src/shared/threads/colour'
import type { JpegSteps } from '../../compression/jpeg-steps'
import { colourDistance, hueOffset } from '../pixels/colour-distance'
import type { Area } from '../pixels/quiet-areas'

/** Two tones are so different; less where both are seen clearly. */
const OTHER_TONE = 3.4
const CLEAR_TONE = 2.5
/** An area is clear that is broad enough to show one colour to the last level, over several blocks of a JPEG. */
const CLEAR_BREADTH = 8
export const CLEAR_SHARE = 0.5
const CLEAR_PIXELS = 1000
/** Of the difference between two tones, what is more than hue. */
const LIGHTER_BY = 0.5
/** What differs in hue alone is the dirt of compression, unless it does so by this much in areas broader than this. */
const OTHER_HUE = 8
const LEAST_BREADTH = 3.5
/** The stronger the difference, the less far such dirt reaches: their product is at most this. */
const DIRT_REACH = 85
/** But a JPEG keeps hue in steps, and what lies between two of them comes out as either: they differ by no more levels, or by one step. */
const HUE_STEP = 4.5
const ONE_STEP = 1.15 / 8
/** A hue that goes on over several blocks of a JPEG is no dirt. In levels times pixels; a broad area fills a block with less. */
const DRAWN_HUE = 4500
const BROAD_HUE = 1800

export type AreOtherTones = (one: Area, other: Area) => boolean

/** Whether two areas differ in hue by more than what lies between two steps may. */
export function otherHues(compression: JpegSteps | null): AreOtherTones {
  const most = Math.max(HUE_STEP, ONE_STEP * (compression?.hue[0] ?? 0))
  return (p, q) => hueOffset(p.colour, q.colour) > most
}

const isClearArea = ({ breadth, exact, pixels }: Area): boolean =>
  breadth > CLEAR_BREADTH && exact > CLEAR_SHARE && exact * pixels > CLEAR_PIXELS

/** `size` is that of a pixel of the picture: in an enlarged one the blocks of a JPEG are larger. */
export const otherTones =
  (size: number, areOtherHues: AreOtherTones): AreOtherTones =>
  (p, q) => {
    const distance = labDistance(p.lab, q.lab)
    const breadth = Math.min(p.breadth, q.breadth)
    const hue = hueOffset(p.colour, q.colour)
    const isOtherHue =
      areOtherHues(p, q) &&
      ((distance > OTHER_HUE && breadth > LEAST_BREADTH && distance * breadth > DIRT_REACH) ||
        hue * Math.min(p.exact * p.pixels, q.exact * q.pixels) >
          size * (breadth > LEAST_BREADTH ? BROAD_HUE : DRAWN_HUE))
    return (
      colourDistance(p.lab, q.lab) > (isClearArea(p) && isClearArea(q) ? CLEAR_TONE : OTHER_TONE) &&
      (isOtherHue || Math.abs(p.lab.L - q.lab.L) > LIGHTER_BY * distance)
    )
  }
