import type { Shape } from '../document/shape'
import { coverageConstraints } from '../sewing-order/coverage'

/**
 * A function that puts each of some clusters into one piece, as near to where the objects were as their covers allow; it
 * answers null when they don't.
 */
export function clusterPlacing(shapes: readonly Shape[]) {
  const closed = shapes.filter((shape) => shape.closed)
  const covers = coverageConstraints(closed)

  return (clusters: readonly (readonly Shape[])[]): Shape[] | null => {
    const clusterOf = new Map(
      clusters.flatMap((members) => members.map((shape) => [shape, members] as const)),
    )
    const units: (readonly Shape[])[] = []
    const unitOf = new Map<Shape, number>()
    for (const shape of shapes) {
      if (unitOf.has(shape)) continue
      const members = clusterOf.get(shape) ?? [shape]
      for (const member of members) unitOf.set(member, units.length)
      units.push(members)
    }

    const uppers = units.map((): number[] => [])
    const waits = new Int32Array(units.length)
    for (const { lower, upper } of covers) {
      const [a, b] = [unitOf.get(closed[lower])!, unitOf.get(closed[upper])!]
      if (a === b) continue
      uppers[a].push(b)
      waits[b]++
    }
    // Of the units that wait for none, the first is always next: it stands at the end.
    const free = units.flatMap((_, unit) => (waits[unit] === 0 ? unit : [])).reverse()
    const placed: (readonly Shape[])[] = []
    for (let unit = free.pop(); unit !== undefined; unit = free.pop()) {
      placed.push(units[unit])
      for (const upper of uppers[unit]) {
        if (--waits[upper] === 0) free.splice(free.findLastIndex((other) => other > upper) + 1, 0, upper)
      }
    }
    return placed.length === units.length ? placed.flat() : null
  }
}
