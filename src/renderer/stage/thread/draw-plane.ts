import { isFinished, type PixelRect, TILE, type TilePlane } from './tiles'

/** Where the document lies in a picture, in pixels of it. */
export interface PicturePlacement {
  readonly scale: number
  readonly x: number
  readonly y: number
  readonly width: number
  readonly height: number
}

/** Whole pixels keep the pictures sharp. */
export function placementOf(context: CanvasRenderingContext2D): PicturePlacement {
  const { a, e, f } = context.getTransform()
  const { width, height } = context.canvas
  return { scale: a, x: Math.round(e), y: Math.round(f), width, height }
}

/** The part of a plane that a view shows, or that lies within some pixels round it. */
export function partInView(
  plane: TilePlane,
  { scale, x, y, width, height }: PicturePlacement,
  margin = 0,
): PixelRect {
  const size = plane.scale / scale
  return {
    x: (-x - margin) * size,
    y: (-y - margin) * size,
    width: (width + 2 * margin) * size,
    height: (height + 2 * margin) * size,
  }
}

/** Draws a part of the view, in pixels of it, from the squares of a plane; where one is missing, from another plane. */
export function drawPlane(
  context: CanvasRenderingContext2D,
  view: PicturePlacement,
  part: PixelRect,
  plane: TilePlane,
  fallback: TilePlane | null,
): void {
  const size = view.scale / plane.scale
  const inPlane = {
    x: (part.x - view.x) / size,
    y: (part.y - view.y) / size,
    width: part.width / size,
    height: part.height / size,
  }
  for (const tile of plane.within(inPlane)) {
    // Neighbours share their edges, so that no gap shows between them.
    const left = Math.max(part.x, Math.round(view.x + tile.x * size))
    const top = Math.max(part.y, Math.round(view.y + tile.y * size))
    const right = Math.min(part.x + part.width, Math.round(view.x + (tile.x + TILE) * size))
    const bottom = Math.min(part.y + part.height, Math.round(view.y + (tile.y + TILE) * size))
    if (left >= right || top >= bottom) continue
    const rect = { x: left, y: top, width: right - left, height: bottom - top }
    if (tile.picture) {
      const x = (left - view.x) / size - tile.x
      const y = (top - view.y) / size - tile.y
      const sourceWidth = Math.min(TILE - Math.max(0, x), rect.width / size)
      const sourceHeight = Math.min(TILE - Math.max(0, y), rect.height / size)
      context.drawImage(
        tile.picture,
        Math.max(0, x),
        Math.max(0, y),
        sourceWidth,
        sourceHeight,
        left,
        top,
        rect.width,
        rect.height,
      )
    } else if (fallback && !isFinished(tile)) drawPlane(context, view, rect, fallback, null)
  }
}
