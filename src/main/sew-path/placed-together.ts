/*
 * Orders units, each a cluster or a single shape, so that what is covered comes before what covers
 * it. A unit starts out at the place of its earliest member, and covers between units become sets
 * of units to wait for.
 */
import type { Shape } from '../../shared/document/shape'
import { coverageConstraints } from '../order/coverage'

/** All objects with each cluster in one piece, as near to where they were as their covers allow; null when they don't. */
export function placedTogether(shapes: readonly Shape[], clusters: readonly Shape[][]): Shape[] | null {
  const clusterOf = new Map(clusters.flatMap((members) => members.map((shape) => [shape, members] as const)))
  const units: Shape[][] = []
  const unitOf = new Map<Shape, number>()
  for (const shape of shapes) {
    if (unitOf.has(shape)) continue
    const members = clusterOf.get(shape) ?? [shape]
    for (const member of members) unitOf.set(member, units.length)
    units.push(members)
  }
  const closed = shapes.filter((shape) => shape.closed)
  const waits = units.map(() => new Set<number>())
  for (const { lower, upper } of coverageConstraints(closed)) {
    const [a, b] = [unitOf.get(closed[lower])!, unitOf.get(closed[upper])!]
    // Covers within a unit are left to the order of its members; a unit that waited for itself
    // could never be placed.
    if (a !== b) waits[b].add(a)
  }
  const placed = new Set<number>()
  while (placed.size < units.length) {
    // Searching from the front each time keeps units near their old places: if unit 0 waits for
    // unit 2, the order becomes 1, 2, 0.
    const next = units.findIndex(
      (_, unit) => !placed.has(unit) && [...waits[unit]].every((a) => placed.has(a)),
    )
    // Units are left but each waits for another, so the covers run in a circle.
    if (next < 0) return null
    placed.add(next)
  }
  return [...placed].flatMap((unit) => units[unit])
}
