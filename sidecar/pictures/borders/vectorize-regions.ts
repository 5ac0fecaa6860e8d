// The engine method "vectorizeRegions": the areas of a picture as outlines that meet edge to edge.
import type { Point } from '../../../src/shared/geometry/point'
import type { TracedPicture, TraceRequest } from '../../../src/shared/tracing/traced/traced-picture'
import { listParam, textParam } from '../../protocol/params'
import { colourAreas } from '../colours/colour-areas'
import { isPhotographedDrawing, isTooFine } from './parts/calm-photo'
import { pixelThreads } from './parts/pixel-threads'
import { partedPicture } from './steps'

export async function vectorizeRegions(params: TraceRequest): Promise<TracedPicture> {
  const areas = await colourAreas(textParam(params, 'image_path'))
  if (listParam(params, 'color_roles').length === 0) return { shapes: [], left_out: [] }
  const { shapes, leftOut, isOfPhoto, map } = partedPicture(areas, params)
  const hasTones = isOfPhoto && !isPhotographedDrawing(map)
  const { view } = areas.picture
  const scale = areas.raster.width / view.width
  const place = ({ x, y }: Point) => ({
    x: rounded(view.left + x / scale),
    y: rounded(view.top + y / scale),
  })
  return {
    shapes: shapes.map((shape) => ({
      ...shape,
      ...(hasTones && { of_photo: true as const }),
      points: shape.points.map(place),
      holes: shape.holes?.map((hole) => hole.map(place)),
      area: rounded((shape.area ?? 0) / scale ** 2),
    })),
    left_out: leftOut.map(place),
    ...(isOfPhoto && isTooFine(pixelThreads(areas, params.color_roles), 'drawing') && { is_too_fine: true }),
  }
}

const rounded = (length: number): number => Math.round(length * 1000) / 1000
