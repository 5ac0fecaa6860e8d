import { boxCentre, pointsBox } from '../geometry/box'
import type { Point } from '../geometry/point'
import { regionsGrown } from '../geometry/regions/offset'
import type { Region } from '../geometry/regions/region'
import { regionsUnion, ringRegions } from '../geometry/regions/region-operations'
import { ringContains } from '../geometry/ring'

/** A piece of a drawing that is too small to be sewn alone. */
export interface Speck {
  readonly hex: string
  readonly outline: readonly Point[]
  /** Its place in the order of the drawing. */
  readonly turn: number
}

/** Pieces of one colour no farther apart, in document units, are one area to the eye. */
const GAP = 1.5
/** More are a texture, or made to keep the reader busy. */
const MOST_SPECKS = 2000

/** Small pieces that lie side by side, as the strands of a cord, are one area. */
export function specksJoined(specks: readonly Speck[]): { hex: string; region: Region; turn: number }[] {
  if (specks.length > MOST_SPECKS) return []
  const colours = new Set(specks.map(({ hex }) => hex))
  return [...colours].flatMap((hex) => {
    const pieces = specks.filter((speck) => speck.hex === hex)
    if (pieces.length < 2) return []
    const areas = regionsUnion(pieces.flatMap(({ outline }) => ringRegions(outline)))
    return regionsGrown(regionsGrown(areas, GAP / 2), -GAP / 2).map((region) => {
      const own = pieces.filter(({ outline }) => ringContains(region.points, boxCentre(pointsBox(outline)!)))
      return { hex, region, turn: Math.max(pieces[0].turn, ...own.map(({ turn }) => turn)) }
    })
  })
}
