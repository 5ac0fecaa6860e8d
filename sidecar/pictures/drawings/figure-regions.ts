// What a figure adds to a drawing: its fill first, and its stroke on top of it.
import type { Point } from '../../../src/shared/geometry/point'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { regionsUnion } from '../../../src/shared/geometry/regions/region-operations'
import type { DrawnRegion } from '../../../src/shared/tracing/traced-drawing'
import type { Figure } from './drawn-figures'
import {
  areasClipped,
  filledAreas,
  linesClipped,
  strokedAreas,
  strokedLines,
  strokeWidth,
} from './figure-areas'
import type { PaintedAreas } from './painted-areas'
import { type Colour, paledHex } from './paints'

export interface FigureRegion {
  readonly points: readonly Point[]
  readonly holes?: readonly (readonly Point[])[]
  readonly paint: Pick<DrawnRegion, 'kind' | 'open' | 'width' | 'fill' | 'stroke'>
}

/** Thinner strokes are sewn as lines, in working units. */
const THINNEST_AREA = 8
/** Fainter colours are no threads where they lie on others. */
const THREAD_OPACITY = 0.5

/** `painted` is all that lies below; what the figure covers is added to it. */
export function figureRegions(figure: Figure, painted: PaintedAreas): FigureRegion[] {
  const { clips, style, fill, stroke } = figure
  const width = stroke ? strokeWidth(figure) : 0
  const shown = (areas: readonly Region[], colour: Colour): Region[] => {
    const seen = areasClipped(areas, clips)
    if (colour.opacity < THREAD_OPACITY) return painted.beside(seen)
    painted.add(seen)
    return seen
  }
  const filled = fill ? filledAreas(figure, style['fill-rule']) : []
  const stroked = width >= THINNEST_AREA ? strokedAreas(figure) : []
  if (fill && stroke && paledHex(fill) === paledHex(stroke) && filled.length > 0) {
    const paint = { fill: paledHex(fill) }
    return shown(regionsUnion([...filled, ...stroked]), fill).map((region) => ({ ...region, paint }))
  }
  const regions: FigureRegion[] = []
  if (fill) {
    const paint = { fill: paledHex(fill) }
    regions.push(...shown(filled, fill).map((region) => ({ ...region, paint })))
  }
  if (!stroke) return regions
  const paint = { stroke: paledHex(stroke) }
  regions.push(...shown(stroked, stroke).map((region) => ({ ...region, paint })))
  if (width > 0 && width < THINNEST_AREA) {
    for (const { points, closed } of linesClipped(strokedLines(figure), clips))
      regions.push({ points, paint: { kind: 'outline', ...paint, width, ...(!closed && { open: true }) } })
  }
  return regions
}
