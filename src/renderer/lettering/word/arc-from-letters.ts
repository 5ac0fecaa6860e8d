import type { TextArc } from '../../../shared/document/text-object'
import { degrees } from '../../../shared/geometry/angle'
import { type Box, boxCentre, boxWidth } from '../../../shared/geometry/box'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { vectorBetween } from '../../../shared/geometry/vector'
import { roundTo } from '../../ui/fields/number-text'

const LEAST_RADIUS_MM = 10
/** On a smaller circle its letters would stand on one another. */
const WIDEST_SPAN = Math.PI
const SEEN_MM = 0.1
/** Of a word that has no letters: above the middle, as wide as a short name. */
const NO_LETTERS = { aboveMm: 20, widthMm: 40 }

/** The circle round the middle of the frame on which the letters already lie, as nearly as can be. Null: there are no letters. */
export function arcFromLetters(letters: Box | null, frameMiddle: Point): TextArc {
  const centre = { x: frameMiddle.x / UNITS_PER_MM, y: frameMiddle.y / UNITS_PER_MM }
  const middle: Point = letters
    ? { x: boxCentre(letters).x / UNITS_PER_MM, y: boxCentre(letters).y / UNITS_PER_MM }
    : { x: centre.x, y: centre.y - NO_LETTERS.aboveMm }
  const widthMm = letters ? boxWidth(letters) / UNITS_PER_MM : NO_LETTERS.widthMm
  const distance = pointDistance(centre, middle)
  // A word in the middle of the frame lies on no side of it: it goes to the top.
  const { x: dx, y: dy } = distance < SEEN_MM ? { x: 0, y: -1 } : vectorBetween(centre, middle)
  const radius = Math.max(LEAST_RADIUS_MM, distance, widthMm / WIDEST_SPAN)
  const towards = degrees(Math.atan2(dx, -dy))
  const half = degrees(widthMm / radius) / 2
  const isOutside = dy <= 0
  return {
    centerX: roundTo(centre.x, 1),
    centerY: roundTo(centre.y, 1),
    radiusMm: roundTo(radius, 1),
    startDeg: roundTo(isOutside ? towards - half : towards + half, 1),
    endDeg: roundTo(isOutside ? towards + half : towards - half, 1),
    side: isOutside ? 'outside' : 'inside',
  }
}
