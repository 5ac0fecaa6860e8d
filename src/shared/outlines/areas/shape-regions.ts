// The regions of drawn blocks, laid over one another without losing the curves that they follow.
import type { Point } from '../../geometry/point'
import type { Nested } from '../../geometry/regions/nesting'
import { type InsideRule, ringsOverlaid, type TracedRing } from '../../geometry/regions/overlay'
import { holeLayers, outlineLessHoles } from '../../geometry/regions/region-operations'
import type { OutlineRecord } from '../shape-outline'
import { type DrawnLine, drawnLine, drawnRings } from './drawn-lines'

export interface DrawnRegions {
  regions: Nested<TracedRing>[]
  /** the lines whose edges the regions' edges are, in order */
  lines: DrawnLine[]
}

/** What a block covers: its outline less its holes. */
export function shapeRegions(shape: OutlineRecord): DrawnRegions {
  const { outline, holes } = drawnRings(shape)
  const sewn = ({ sewn: points }: DrawnLine) => points.map(({ point }) => point)
  const layers = holeLayers(holes, sewn)
  return {
    regions: outlineLessHoles(
      sewn(outline),
      layers.map((layer) => layer.map(sewn)),
    ),
    lines: [outline, ...layers.flat()],
  }
}

/** Rings of no shape, to lay over shapes. */
export const plainRings = (rings: readonly (readonly Point[])[]): DrawnRegions => {
  let edge = 0
  return {
    regions: rings.map((points) => ({ points: [...points], sources: points.map(() => edge++), holes: [] })),
    lines: rings.map((points) => drawnLine(points, true, false, null, false)),
  }
}

/** Lays regions over one another, a layer for each entry. The edges of a result are still those of the drawn lines. */
export function regionsOverlaid(layers: readonly DrawnRegions[]): {
  lines: DrawnLine[]
  trace: (inside: InsideRule) => Nested<TracedRing>[]
} {
  const drawnEdges: number[] = []
  const lines: DrawnLine[] = []
  let edgesBefore = 0
  const rings = layers.map((layer) => {
    const layerRings = layer.regions.flatMap((region) => [region, ...region.holes])
    for (const { sources } of layerRings) for (const edge of sources) drawnEdges.push(edge + edgesBefore)
    lines.push(...layer.lines)
    edgesBefore += layer.lines.reduce((count, { sewn }) => count + sewn.length, 0)
    return layerRings.map(({ points }) => points)
  })
  const trace = ringsOverlaid(rings)
  const drawn = ({ points, sources }: TracedRing): TracedRing => ({
    points,
    sources: sources.map((edge) => drawnEdges[edge]),
  })
  return {
    lines,
    trace: (inside) => trace(inside).map((region) => ({ ...drawn(region), holes: region.holes.map(drawn) })),
  }
}
