// The picture under the design, where it lies now. The tool looks for areas in it while it is in hand.
import type { DesignDocument } from '../../../shared/document/design-document'
import type { Point } from '../../../shared/geometry/point'
import type { ClickPlacement, StrokeAnswer } from '../../../shared/tracing/traced/clicked-area'
import { type PictureThread, startPictureThread } from '../backdrop/picture-thread'
import type { PictureSize } from '../backdrop/picture-worker'

type Place = Readonly<Record<'x' | 'y' | 'width' | 'height', number>>

export interface PlacedPicture {
  readonly source: string
  readonly place: Place
  readonly thread: PictureThread
  /** What the engine made of its strokes, by area. It holds for this place only. */
  readonly strokes: Map<string, StrokesOfArea>
}

export interface StrokesOfArea {
  readonly asked: Promise<StrokeAnswer>
  /** Once it is there. */
  answer?: StrokeAnswer
}

let placed: PlacedPicture | null = null

/** The same record for as long as the same picture lies at the same place; null without one. */
export function placedPicture({ sourceImage, guideImage }: DesignDocument): PlacedPicture | null {
  if (!sourceImage || !guideImage) return null
  const { x, y, width, height } = guideImage
  const isSameSource = placed?.source === sourceImage
  const { place } = placed ?? {}
  if (isSameSource && place?.x === x && place.y === y && place.width === width && place.height === height)
    return placed
  const thread = isSameSource ? placed!.thread : startPictureThread(sourceImage)
  if (!isSameSource) placed?.thread.end()
  placed = { source: sourceImage, place: { x, y, width, height }, thread, strokes: new Map() }
  return placed
}

/** Gives its memory back: a large picture takes a hundred megabytes and more. */
export function leavePicture(): void {
  placed?.thread.end()
  placed = null
}

/** In shares of the picture's width and height; null beside it. */
export function placeOnPicture({ x, y }: Point, { place }: PlacedPicture): Point | null {
  const share = { x: (x - place.x) / place.width, y: (y - place.y) / place.height }
  return share.x >= 0 && share.x < 1 && share.y >= 0 && share.y < 1 ? share : null
}

export const pixelPlacement = ({ place }: PlacedPicture, size: NonNullable<PictureSize>): ClickPlacement => ({
  ox: place.x,
  oy: place.y,
  sx: place.width / size.width,
  sy: place.height / size.height,
})
