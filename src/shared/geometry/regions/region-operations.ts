// Union, difference and intersection of regions. Points that an operation leaves alone come back as they were.
import type { Point } from '../point'
import { ringClockwise } from '../ring'
import { ringCrossesItself } from '../ring-repair'
import type { Nested } from './nesting'
import { type InsideRule, ringsOverlaid, type TracedRing } from './overlay'
import type { Region } from './region'
import { ringsNear } from './rings-near'

type Rings = readonly (readonly Point[])[]

/** The areas that a ring runs round, less those that its holes run round. They may cross themselves and each other. */
export const ringRegions = (outline: readonly Point[], holes: Rings = []): Region[] =>
  plainRegions(
    outlineLessHoles(
      outline,
      holeLayers(holes.map(ringClockwise), (hole) => hole),
    ),
  )

export const outlineLessHoles = (outline: readonly Point[], holes: readonly Rings[]): Nested<TracedRing>[] =>
  ringsOverlaid([[outline], ...holes])((windings, at) => {
    if (windings[at] === 0) return false
    for (let layer = 1; layer <= holes.length; layer++) if (windings[at + layer] !== 0) return false
    return true
  })

/**
 * Holes that run clockwise are one layer, as they only add to each other where they overlap. One that crosses itself
 * runs both ways, and has a layer of its own.
 */
export function holeLayers<Hole>(holes: readonly Hole[], ringOf: (hole: Hole) => readonly Point[]): Hole[][] {
  const crossed = holes.length > 1 ? holes.filter((hole) => ringCrossesItself(ringOf(hole))) : []
  return [holes.filter((hole) => !crossed.includes(hole)), ...crossed.map((hole) => [hole])]
}

export const regionsUnion = (regions: readonly Region[]): Region[] =>
  overlaid([regionsRings(regions)], (windings, at) => windings[at] > 0)

export const regionsIntersection = (regions: readonly Region[], others: readonly Region[]): Region[] =>
  overlaid(withOthers(regions, others), (windings, at) => windings[at] > 0 && windings[at + 1] > 0)

export const regionsDifference = (regions: readonly Region[], others: readonly Region[]): Region[] =>
  overlaid(withOthers(regions, others), (windings, at) => windings[at] > 0 && windings[at + 1] <= 0)

/** Only what others do near the regions matters to these. */
function withOthers(regions: readonly Region[], others: readonly Region[]): Rings[] {
  const rings = regionsRings(regions)
  return [rings, ringsNear(regionsRings(others), rings)]
}

const overlaid = (layers: readonly Rings[], inside: InsideRule): Region[] =>
  plainRegions(ringsOverlaid(layers)(inside))

export const plainRegions = (regions: readonly Nested<TracedRing>[]): Region[] =>
  regions.map(({ points, holes }) => ({ points, holes: holes.map((hole) => hole.points) }))

/** The rings of regions, outlines clockwise on screen and holes the other way: one more round inside, none outside. */
export const regionsRings = (regions: readonly Region[]): Rings =>
  regions.flatMap(({ points, holes }) => [
    ringClockwise(points),
    ...holes.map((hole) => ringClockwise(hole).toReversed()),
  ])
