// Where the backdrop picture lies and how it is drawn. The picture itself is the design's `sourceImage`.
import * as z from 'zod'
import { UNITS_PER_MM } from '../geometry/units'
import { HOOP_FILL_FRACTION } from './hoop-fit'
import { type HoopSize, hoopCentre } from './hoop-size'

export const DEFAULT_GUIDE_OPACITY = 0.5

export const GuideImageSchema = z.object({
  x: z.number(),
  y: z.number(),
  width: z.number().positive(),
  height: z.number().positive(),
  opacity: z.number().min(0).max(1),
  visible: z.boolean(),
  /** Position and size are held. */
  locked: z.boolean().optional(),
  /** Drawn over the objects' fills instead of under them. */
  onTop: z.boolean().optional(),
})

export type GuideImage = z.infer<typeof GuideImageSchema>

/** The picture that lies on the canvas. A digitized design keeps its picture, too, but has no place for it. */
export const guidePicture = (design: {
  readonly sourceImage: string | null
  readonly guideImage?: GuideImage
}): string | null => (design.guideImage ? design.sourceImage : null)

/** Centres a picture in a frame, as large as new things are in it. */
export function traceBackdropPlacement(
  imagePx: { width: number; height: number },
  frame: Pick<HoopSize, 'width' | 'height'>,
  middle = hoopCentre(frame),
): { x: number; y: number; width: number; height: number } {
  const fieldWidth = frame.width * UNITS_PER_MM
  const fieldHeight = frame.height * UNITS_PER_MM
  const pictureWidth = imagePx.width > 0 ? imagePx.width : 1
  const pictureHeight = imagePx.height > 0 ? imagePx.height : 1
  const scale = Math.min(
    (HOOP_FILL_FRACTION * fieldWidth) / pictureWidth,
    (HOOP_FILL_FRACTION * fieldHeight) / pictureHeight,
  )
  const width = pictureWidth * scale
  const height = pictureHeight * scale
  return { x: middle.x - width / 2, y: middle.y - height / 2, width, height }
}
