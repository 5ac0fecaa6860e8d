// Where the traced parts of a picture come to lie on the design.
import { type Box, boxHeight, boxUnion, boxWidth, pointsBox } from '../../geometry/box'
import { cubicFlattened } from '../../geometry/cubic-curve'
import { curvedRingCubics } from '../../geometry/curved-outline'
import type { Point } from '../../geometry/point'
import { UNITS_PER_MM } from '../../geometry/units'
import type { TracedRegion } from './traced-picture'

export interface TracePlacement {
  /** The part of the picture, in pixels, that is brought to the size. */
  readonly sizeBox: Box
  /** 0 is not given; the longer side of the box counts. */
  readonly targetWidthMm: number
  readonly targetHeightMm: number
  /** The side that the user has typed: the objects keep to it, and not only their traced edges. */
  readonly typedSide?: 'width' | 'height' | null
  /** What the design is sewn in, in document units. */
  readonly frame: Box
}

/** The box round everything that will be sewn; null when it has no width or no height. */
export function tracedShapesBox(shapes: readonly TracedRegion[]): Box | null {
  const box = boxUnion(shapes.map((shape) => (shape.points.length >= 3 ? tracedShapeBox(shape) : null)))
  return box && boxWidth(box) > 0 && boxHeight(box) > 0 ? box : null
}

/** In pixels: a small picture becomes a large design. */
const KNOWN_TO = 0.02

/** Curves reach beyond their few nodes. */
export function tracedShapeBox({ role, points, corner_nodes, corners_explicit }: TracedRegion): Box | null {
  if (role !== 'fill' || points.length < 3) return pointsBox(points)
  const curves = curvedRingCubics(points, corner_nodes, corners_explicit)
  return pointsBox(curves.flatMap((curve) => cubicFlattened(curve, KNOWN_TO)))
}

/** From pixels to the design. What is larger than the frame begins at its edge, so that it hangs out on one side only. */
export function imagePixelTransform(placement: TracePlacement): (pixel: Point) => Point {
  const { sizeBox, targetWidthMm, targetHeightMm, frame } = placement
  const [width, height] = [boxWidth(sizeBox), boxHeight(sizeBox)]
  const [side, targetMm] = width >= height ? [width, targetWidthMm] : [height, targetHeightMm]
  const scale = targetMm > 0 && side > 0 ? (targetMm * UNITS_PER_MM) / side : 1
  const left = frame.minX + Math.max(0, (boxWidth(frame) - width * scale) / 2)
  const top = frame.minY + Math.max(0, (boxHeight(frame) - height * scale) / 2)
  return ({ x, y }) => ({ x: (x - sizeBox.minX) * scale + left, y: (y - sizeBox.minY) * scale + top })
}
