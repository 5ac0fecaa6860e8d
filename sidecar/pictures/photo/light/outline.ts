// The area that a photo fills, in millimetres from its top left corner. It is always convex, so that each row crosses it once.
import type { Point } from '../../../../src/shared/geometry/point'
import type { PhotoStitchRequest } from '../../../../src/shared/photo-stitch/photo-stitch'
import type { PhotoShape } from '../../../../src/shared/photo-stitch/settings'

/** Of the shorter side. */
const CORNER_SHARE = 0.12
const ARC_STEPS = 24

/** Of a crop that reaches past the photo, only what lies on the photo. */
export function photoOutline({ shape, width_mm, height_mm, crop }: PhotoStitchRequest): Point[] {
  const photo = {
    minX: (-crop.x / crop.w) * width_mm,
    maxX: ((1 - crop.x) / crop.w) * width_mm,
    minY: (-crop.y / crop.h) * height_mm,
    maxY: ((1 - crop.y) / crop.h) * height_mm,
  }
  let ring = corners(shape, width_mm, height_mm)
  ring = heldBack(ring, ({ x }) => x - photo.minX)
  ring = heldBack(ring, ({ x }) => photo.maxX - x)
  ring = heldBack(ring, ({ y }) => y - photo.minY)
  return heldBack(ring, ({ y }) => photo.maxY - y)
}

/** Each corner is a quarter of an ellipse: of none, of a small one, or of the whole shape. */
function corners(shape: PhotoShape, width: number, height: number): Point[] {
  const small = CORNER_SHARE * Math.min(width, height)
  const radii = {
    rectangle: { x: 0, y: 0 },
    rounded: { x: small, y: small },
    oval: { x: width / 2, y: height / 2 },
    circle: { x: width / 2, y: height / 2 },
  }[shape]
  const steps = radii.x > 0 ? ARC_STEPS : 0
  return [0, 1, 2, 3].flatMap((corner) => {
    const centre = {
      x: corner === 0 || corner === 3 ? radii.x : width - radii.x,
      y: corner < 2 ? radii.y : height - radii.y,
    }
    return Array.from({ length: steps + 1 }, (_, i) => {
      const angle = ((corner + 2 + (steps > 0 ? i / steps : 0)) * Math.PI) / 2
      return { x: centre.x + radii.x * Math.cos(angle), y: centre.y + radii.y * Math.sin(angle) }
    })
  })
}

/** The part of a convex ring in which a value that changes evenly is above 0. */
function heldBack(ring: readonly Point[], value: (point: Point) => number): Point[] {
  return ring.flatMap((point, i) => {
    const next = ring[(i + 1) % ring.length]
    const [here, there] = [value(point), value(next)]
    const kept = here >= 0 ? [point] : []
    if (here < 0 === there < 0 || here === 0 || there === 0) return kept
    const share = here / (here - there)
    return [...kept, { x: point.x + (next.x - point.x) * share, y: point.y + (next.y - point.y) * share }]
  })
}
