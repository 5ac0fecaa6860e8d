import type { TextArc } from '../../../shared/document/text-object'
import { angleWithin, degrees, radians } from '../../../shared/geometry/angle'
import { type Box, boxCentre, boxHeight, boxWidth } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { vectorBetween } from '../../../shared/geometry/vector'
import { roundTo } from '../../ui/fields/number-text'

const LEAST_RADIUS_MM = 10
/** On a smaller circle its letters would stand on one another. */
const WIDEST_SPAN = Math.PI
/** A word near the middle of the frame may lean no more. */
const MOST_LEAN_DEG = 15
/** Of a word that has no letters: above the middle, as wide as a short name. */
const NO_LETTERS = { aboveMm: 20, widthMm: 40 }
/** The numbers of an arc are rounded to this. */
const ROUNDING = 0.1
/** The ends of a full circle would be one. */
const WIDEST_ARC_DEG = 359.8

/** In millimetres. */
interface Place extends Point {
  readonly width: number
  readonly height: number
}

interface Arch {
  readonly centre: Point
  readonly radius: number
  /** Where the middle of the word stands, in degrees clockwise from 12 o'clock, and how far the word reaches on either side. */
  readonly towards: number
  readonly half: number
  readonly isOutside: boolean
}

/**
 * The circle round the middle of the frame on which the letters already lie, as nearly as can be. A word that would be
 * tipped over on it, or carried out of the frame, gets an upright arch where it stands. Null: there are no letters.
 */
export function arcFromLetters(letters: Box | null, frame: Box): TextArc {
  const hoop = placeOf(frame)
  const word = letters
    ? placeOf(letters)
    : { x: hoop.x, y: hoop.y - NO_LETTERS.aboveMm, width: NO_LETTERS.widthMm, height: 0 }
  const { centre, radius, towards, half, isOutside } = roundMiddle(word, hoop) ?? uprightArch(word, hoop)
  return {
    centerX: roundTo(centre.x, 1),
    centerY: roundTo(centre.y, 1),
    radiusMm: roundTo(radius, 1),
    startDeg: roundTo(isOutside ? towards - half : towards + half, 1),
    endDeg: roundTo(isOutside ? towards + half : towards - half, 1),
    side: isOutside ? 'outside' : 'inside',
  }
}

/** The same circle, of which the wording takes so much more: letters that lean together need more than their width. */
export function arcWidened(arc: TextArc, overrunDeg: number): TextArc {
  const sense = arc.side === 'outside' ? 1 : -1
  const span = angleWithin(sense * (arc.endDeg - arc.startDeg))
  const most = (WIDEST_ARC_DEG - span) / 2
  const more = sense * Math.max(0, Math.min(most, Math.ceil(overrunDeg / 2 / ROUNDING) * ROUNDING))
  return { ...arc, startDeg: roundTo(arc.startDeg - more, 1), endDeg: roundTo(arc.endDeg + more, 1) }
}

function roundMiddle(word: Place, hoop: Place): Arch | null {
  const { x: dx, y: dy } = vectorBetween(hoop, word)
  const away = Math.hypot(dx, dy)
  const lean = degrees(Math.atan2(Math.abs(dx), Math.abs(dy)))
  const isOutside = dy <= 0
  const least = isOutside ? leastRadius(word) : leastRadiusInside(word)
  if (away < least || (away < word.width && lean > MOST_LEAN_DEG)) return null
  const towards = degrees(Math.atan2(dx, -dy))
  const radius = isOutside ? radiusWithin(toEdge(hoop, towards), word, away) : away
  const half = halfSpan(word, radius)
  const heads = radius + (isOutside ? word.height : 0)
  const top = Math.abs(towards) < half ? [0] : []
  const isInside = [towards - half, towards + half, ...top].every(
    (angle) => heads <= toEdge(hoop, angle) + ROUNDING,
  )
  return isInside ? { centre: hoop, radius, towards, half, isOutside } : null
}

function uprightArch(word: Place, hoop: Place): Arch {
  const { x: dx, y: dy } = vectorBetween(hoop, word)
  const isOutside = dy < leastRadiusInside(word)
  const radius = isOutside ? radiusWithin(hoop.height / 2, word, Math.abs(Math.min(0, dy))) : dy
  const half = halfSpan(word, radius)
  const aside = Math.max(0, hoop.width / 2 - (radius + word.height) * Math.sin(radians(half)))
  const centre = {
    x: hoop.x + Math.max(-aside, Math.min(aside, dx)),
    y: hoop.y + (isOutside ? Math.max(0, dy) : 0),
  }
  return { centre, radius, towards: isOutside ? 0 : 180, half, isOutside }
}

const leastRadius = ({ width }: Place): number => Math.max(LEAST_RADIUS_MM, width / WIDEST_SPAN)

/** Letters that hang inside their circle need the room at their heads. */
const leastRadiusInside = (word: Place): number => leastRadius(word) + word.height

const halfSpan = ({ width }: Place, radius: number): number => degrees(width / radius) / 2

/** Letters stand on their circle with their feet: near the edge of the frame their heads would leave it. */
const radiusWithin = (edge: number, word: Place, away: number): number =>
  Math.max(leastRadius(word), away - word.height / 2, Math.min(away, edge - word.height))

/** By its middle. */
function placeOf(box: Box): Place {
  const { x, y } = boxCentre(box)
  return {
    x: x / UNITS_PER_MM,
    y: y / UNITS_PER_MM,
    width: boxWidth(box) / UNITS_PER_MM,
    height: boxHeight(box) / UNITS_PER_MM,
  }
}

/** From the middle of the frame, in degrees clockwise from 12 o'clock. */
const toEdge = ({ width, height }: Place, towards: number): number =>
  Math.min(
    width / 2 / Math.abs(Math.sin(radians(towards))),
    height / 2 / Math.abs(Math.cos(radians(towards))),
  )
