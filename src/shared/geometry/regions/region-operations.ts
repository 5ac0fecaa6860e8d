// Union, difference and intersection of regions. Points that an operation leaves alone come back as they were.
import type { Point } from '../point'
import { ringSignedArea } from '../ring'
import { type InsideRule, ringsOverlaid } from './overlay'
import type { Region } from './region'

type Rings = readonly (readonly Point[])[]

/** The areas that a ring runs round, less those that its holes run round. They may cross themselves and each other. */
export function ringRegions(outline: readonly Point[], holes: Rings = []): Region[] {
  const layers = [[outline], ...holes.map((hole) => [hole])]
  return overlaid(layers, (windings, at) => {
    if (windings[at] === 0) return false
    for (let layer = 1; layer < layers.length; layer++) if (windings[at + layer] !== 0) return false
    return true
  })
}

export const regionsUnion = (regions: readonly Region[]): Region[] =>
  overlaid([regionsRings(regions)], (windings, at) => windings[at] > 0)

export const regionsIntersection = (regions: readonly Region[], others: readonly Region[]): Region[] =>
  overlaid(
    [regionsRings(regions), regionsRings(others)],
    (windings, at) => windings[at] > 0 && windings[at + 1] > 0,
  )

export const regionsDifference = (regions: readonly Region[], others: readonly Region[]): Region[] =>
  overlaid(
    [regionsRings(regions), regionsRings(others)],
    (windings, at) => windings[at] > 0 && windings[at + 1] <= 0,
  )

const overlaid = (layers: readonly Rings[], inside: InsideRule): Region[] =>
  ringsOverlaid(layers)(inside).map(({ points, holes }) => ({
    points,
    holes: holes.map((hole) => hole.points),
  }))

/** The rings of regions, outlines clockwise on screen and holes the other way: one more round inside, none outside. */
export const regionsRings = (regions: readonly Region[]): Point[][] =>
  regions.flatMap(({ points, holes }) => [
    ringSignedArea(points) < 0 ? points.toReversed() : points,
    ...holes.map((hole) => (ringSignedArea(hole) > 0 ? hole.toReversed() : hole)),
  ])
