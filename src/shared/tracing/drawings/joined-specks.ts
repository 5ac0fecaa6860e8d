import { boxCentre, pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { regionsGrown } from '../../geometry/regions/offset'
import { type Region, regionArea } from '../../geometry/regions/region'
import { regionsUnion, ringRegions } from '../../geometry/regions/region-operations'
import { ringContains } from '../../geometry/ring'
import { areaOf } from '../../overlap/thread-areas'
import { meanWidth } from './flattened'

/** A piece of a drawing that is too small to be sewn alone. */
export interface Speck {
  readonly hex: string
  /** Its outline, then its holes. */
  readonly rings: readonly (readonly Point[])[]
  /** Its place in the order of the drawing. */
  readonly turn: number
}

/** Between pieces of one colour that are no farther apart, in document units, thread leaves nothing to see. */
const GAP = 4
/** Fewer are a letter or a lone detail. */
const FEWEST = 4
/** Where pieces cover less, what lies between them is seen as well. */
const LEAST_COVERED = 0.6
/** Lines as fine as hairs round so many places are a net, as those between feathers are. Thread would bury what it surrounds. */
const MESHES = 3
const HAIR = 1.3
/** More are a texture, or made to keep the reader busy. */
const MOST_SPECKS = 2000

/** Small pieces that lie side by side, as the strands of a cord or the grains of an ear, are one area. */
export function specksJoined(specks: readonly Speck[]): { hex: string; region: Region; turn: number }[] {
  if (specks.length > MOST_SPECKS) return []
  const colours = new Set(specks.map(({ hex }) => hex))
  return [...colours].flatMap((hex) => {
    const pieces = specks.filter((speck) => speck.hex === hex)
    if (pieces.length < FEWEST) return []
    const areas = regionsUnion(
      pieces.flatMap(({ rings: [outline, ...holes] }) => ringRegions(outline, holes)),
    )
    return regionsGrown(regionsGrown(areas, GAP / 2), -GAP / 2).flatMap((region) => {
      const isWithin = (ring: readonly Point[]) => ringContains(region.points, boxCentre(pointsBox(ring)!))
      const own = pieces.filter(({ rings }) => isWithin(rings[0]))
      const within = areas.filter(({ points }) => isWithin(points))
      if (own.length < FEWEST || areaOf(within) < LEAST_COVERED * regionArea(region)) return []
      if (region.holes.length >= MESHES && meanWidth(within) < HAIR) return []
      return { hex, region, turn: Math.max(...own.map(({ turn }) => turn)) }
    })
  })
}
