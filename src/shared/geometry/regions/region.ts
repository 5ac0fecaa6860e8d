// An area of the plane: what lies inside its outline and outside its holes.
import type { Point } from '../point'
import { ringArea, ringContains, ringLength } from '../ring'

export interface Region {
  points: Point[]
  holes: Point[][]
}

export const regionRings = (region: Region): Point[][] => [region.points, ...region.holes]

export const regionArea = (region: Region): number =>
  region.holes.reduce((area, hole) => area - ringArea(hole), ringArea(region.points))

export const regionContains = (region: Region, point: Point): boolean =>
  ringContains(region.points, point) && !region.holes.some((hole) => ringContains(hole, point))

/** A region of less area, in square document units, or thinner than this, in document units, is too slight to sew. */
const SLIVER_AREA = 10
const SLIVER_THICKNESS = 0.5

export function regionIsSliver(region: Region): boolean {
  const area = regionArea(region)
  const edge = regionRings(region).reduce((length, ring) => length + ringLength(ring), 0)
  return area < SLIVER_AREA || 2 * area < SLIVER_THICKNESS * edge
}

export const ringIsSliver = (ring: Point[]): boolean => regionIsSliver({ points: ring, holes: [] })
