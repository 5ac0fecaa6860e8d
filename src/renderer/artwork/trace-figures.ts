import type { TracedRegion } from '../../shared/tracing/traced-picture'

export interface TraceFigures {
  readonly paths: number
  /** Of outlines and holes. */
  readonly nodes: number
  readonly holes: number
  readonly colours: number
}

export function traceFigures(paths: readonly TracedRegion[]): TraceFigures {
  const rings = paths.flatMap(({ points, holes = [] }) => [points, ...holes])
  return {
    paths: paths.length,
    nodes: rings.reduce((sum, ring) => sum + ring.length, 0),
    holes: rings.length - paths.length,
    colours: new Set(paths.map(({ hex }) => hex)).size,
  }
}
