// Union, difference and intersection of regions. Points that an operation leaves alone come back as they were.
import type { Point } from '../point'
import { ringClockwise } from '../ring'
import { type InsideRule, ringsOverlaid } from './overlay'
import type { Region } from './region'

type Rings = readonly (readonly Point[])[]

/** The areas that a ring runs round, less those that its holes run round. They may cross themselves and each other. */
export const ringRegions = (outline: readonly Point[], holes: Rings = []): Region[] =>
  overlaid(
    [[outline], holes.map(ringClockwise)],
    (windings, at) => windings[at] !== 0 && windings[at + 1] === 0,
  )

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
export const regionsRings = (regions: readonly Region[]): Rings =>
  regions.flatMap(({ points, holes }) => [
    ringClockwise(points),
    ...holes.map((hole) => ringClockwise(hole).toReversed()),
  ])
