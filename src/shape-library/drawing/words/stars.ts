// Outlines that repeat round a centre.
import { angleVector, radians } from '../../../shared/geometry/angle'
import { pointBetween } from '../../../shared/geometry/point'
import { Piece } from '../piece'
import { S } from './polygons'

interface StarOptions {
  /** Where the first tip points. */
  readonly first?: number
  /** How much of each flank is cut off at the tip, from 0 to 0.9. */
  readonly flat?: number
  /** Without a radius between the tips, each flank lies on the line to the tip so many further on. */
  readonly flank?: number
}

/** A star by the radius of its tips and the one between them; 0 gives straight flanks from tip to tip. */
export function star(tips: number, outer = S, inner = 0, options: StarOptions = {}): Piece {
  const { first = -90, flat = 0, flank = 2 } = options
  const between = inner || straightFlanks(tips, outer, flank)
  const valley = (i: number) => angleVector(first + (180 / tips) * (2 * i - 1), between)
  const nodes = Array.from({ length: tips }, (_, i) => {
    const tip = angleVector(first + (360 * i) / tips, outer)
    const ends = flat ? [pointBetween(tip, valley(i), flat), pointBetween(tip, valley(i + 1), flat)] : [tip]
    return [valley(i), ...ends]
  })
  return new Piece(nodes.flat()).cornered()
}

function straightFlanks(tips: number, outer: number, flank: number): number {
  const inner =
    (outer * Math.cos(radians((180 * flank) / tips))) / Math.cos(radians((180 * (flank - 1)) / tips))
  return inner > 0 && inner < outer ? inner : outer / 2
}

interface GearOptions {
  /** The share of its room that the top of a tooth takes. */
  readonly tooth?: number
  /** How far the flanks lean out into the gaps, from 0 to 1. */
  readonly flank?: number
  readonly first?: number
}

export function gear(teeth: number, outer: number, inner: number, options: GearOptions = {}): Piece {
  const { tooth = 0.5, flank = 0.35, first = -90 } = options
  const room = 360 / teeth
  const top = (room * tooth) / 2
  const root = top + ((room * (1 - tooth)) / 2) * flank
  return new Piece(
    Array.from({ length: teeth }, (_, i) => {
      const middle = first + room * i
      return [
        angleVector(middle - root, inner),
        angleVector(middle - top, outer),
        angleVector(middle + top, outer),
        angleVector(middle + root, inner),
      ]
    }).flat(),
  ).cornered()
}

/** A line round the origin; `radius` answers how far out it is at an angle in degrees. */
export const polar = (count: number, radius: (degrees: number) => number, first = -90): Piece =>
  new Piece(
    Array.from({ length: count }, (_, i) => {
      const degrees = first + (360 * i) / count
      return angleVector(degrees, radius(degrees))
    }),
  )

/** Soft lobes: the line swings by `swing` about its radius. */
export const rosette = (lobes: number, radius: number, swing: number): Piece =>
  polar(Math.max(48, 8 * lobes), (degrees) => radius + swing * Math.cos(radians(lobes * degrees)))
