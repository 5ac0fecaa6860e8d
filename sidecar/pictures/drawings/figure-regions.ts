// What a figure adds to a drawing: its fill first, and its stroke on top of it.
import type { Point } from '../../../src/shared/geometry/point'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { regionsDifference, regionsUnion } from '../../../src/shared/geometry/regions/region-operations'
import type { DrawnRegion } from '../../../src/shared/tracing/traced/traced-drawing'
import type { Figure } from './figure'
import {
  areasClipped,
  filledAreas,
  linesClipped,
  strokedAreas,
  strokedLines,
  strokeWidth,
} from './figure-areas'
import type { PaintedAreas } from './painted-areas'
import { hidesItsFill, isPlainPaint, paintedParts } from './painted-parts'
import { type Colour, paledHex } from './paints'
import type { SeenColours } from './seen-colours'

export interface FigureRegion {
  readonly points: readonly Point[]
  readonly holes?: readonly (readonly Point[])[]
  readonly paint: Pick<DrawnRegion, 'kind' | 'open' | 'width' | 'fill' | 'stroke'>
  /** In `SeenColours`. */
  readonly look?: number
}

/** Thinner strokes are sewn as lines, in working units. */
const THINNEST_AREA = 6

/** `painted` is all that lies below; what the figure covers is added to it. `look` is there when not all paints are plain. */
export function figureRegions(
  figure: Figure,
  painted: PaintedAreas,
  look: SeenColours | null,
): FigureRegion[] {
  const { clips, style, fill, stroke } = figure
  const width = stroke ? strokeWidth(figure) : 0
  /** `bare` is what the figure's own stroke leaves to be seen. */
  const shown = (
    covered: readonly Region[],
    colour: Colour,
    paint: FigureRegion['paint'],
    bare = covered,
  ): FigureRegion[] => {
    const whole = areasClipped(covered, clips)
    const seen = bare === covered ? whole : areasClipped(bare, clips)
    const isPlain = isPlainPaint(colour)
    const parts = look
      ? paintedParts(figure, colour, seen, look)
      : [{ areas: seen, isShade: false, isStep: false }]
    return parts.flatMap(({ areas: own, isShade, isStep }) => {
      const areas = own === seen ? whole : own
      const regions = isShade ? painted.beside(areas) : areas
      if (!isShade) painted.add(areas)
      const together = isStep ? regions : undefined
      return regions.map((region) => ({ ...region, paint, look: look?.own(region, isPlain, together) }))
    })
  }
  const filled = fill ? filledAreas(figure, style['fill-rule']) : []
  const stroked = width >= THINNEST_AREA ? strokedAreas(figure) : []
  if (fill && stroke && paledHex(fill) === paledHex(stroke) && filled.length > 0)
    return shown(regionsUnion([...filled, ...stroked]), fill, { fill: paledHex(fill) })
  const bare =
    fill && look && stroked.length && hidesItsFill(figure) ? regionsDifference(filled, stroked) : filled
  const regions: FigureRegion[] = fill ? shown(filled, fill, { fill: paledHex(fill) }, bare) : []
  if (!stroke) return regions
  const paint = { stroke: paledHex(stroke) }
  regions.push(...shown(stroked, stroke, paint))
  if (width > 0 && width < THINNEST_AREA) {
    for (const { points, closed } of linesClipped(strokedLines(figure), clips))
      regions.push({ points, paint: { kind: 'outline', ...paint, width, ...(!closed && { open: true }) } })
  }
  return regions
}
