// An area of the plane: what lies inside its outline and outside its holes.
import { type Box, pointsBox } from '../box'
import type { Point } from '../point'
import { ringArea, ringContains, ringLength } from '../ring'

export interface Region {
  points: Point[]
  holes: Point[][]
}

export const regionRings = (region: Region): Point[][] => [region.points, ...region.holes]

export const regionBox = (region: Region): Box | null => pointsBox(region.points)

export const regionArea = (region: Region): number =>
  region.holes.reduce((area, hole) => area - ringArea(hole), ringArea(region.points))

export const regionContains = (region: Region, point: Point): boolean =>
  ringContains(region.points, point) && !region.holes.some((hole) => ringContains(hole, point))

/** About how thick a region is that is much longer than wide. */
export function regionThickness(region: Region): number {
  const edge = regionRings(region).reduce((length, ring) => length + ringLength(ring), 0)
  return edge > 0 ? (2 * regionArea(region)) / edge : 0
}
