import { type ColorStyles, styleRole } from '../../shared/tracing/traced/colour-styles'
import type { TracedRegion } from '../../shared/tracing/traced/traced-picture'

export interface TraceFigures {
  readonly paths: number
  /** Of outlines and holes. */
  readonly nodes: number
  readonly holes: number
  readonly colours: number
  /** Strokes of areas that are sewn as lines, since satin would close them up. */
  readonly fineLines: number
}

export function traceFigures(paths: readonly TracedRegion[], styles: ColorStyles = {}): TraceFigures {
  const rings = paths.flatMap(({ points, holes = [] }) => [points, ...holes])
  return {
    paths: paths.length,
    nodes: rings.reduce((sum, ring) => sum + ring.length, 0),
    holes: rings.length - paths.length,
    colours: new Set(paths.map(({ hex }) => hex)).size,
    fineLines: paths.filter(({ role, hex }) => role === 'outline' && styleRole(styles[hex]) === 'fill')
      .length,
  }
}
