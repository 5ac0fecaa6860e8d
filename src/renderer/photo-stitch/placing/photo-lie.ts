// How a placed photo lies after the user moved, resized, turned or mirrored it on the hoop.

import { photoTransform } from '../../../shared/document/photo-marks'
import type { PhotoStitchRecord } from '../../../shared/document/placed-records'
import type { Shape } from '../../../shared/document/shape'
import { degrees } from '../../../shared/geometry/angle'
import type { Point } from '../../../shared/geometry/point'
import { placedPhotoCentre } from './placement'

export interface PhotoLie {
  /** Of its middle. */
  readonly centre: Point
  /** Clockwise, after it was mirrored. */
  readonly turnedDeg: number
  /** Upside down. */
  readonly isMirrored: boolean
  /** How many times as wide and as high as it was placed. */
  readonly scaleX: number
  readonly scaleY: number
}

/** Null when none of its objects is left. A photo of an older design is only known to have been moved. */
export function photoLie(
  shapes: readonly Pick<Shape, 'id' | 'groupId' | 'points'>[],
  record: Pick<PhotoStitchRecord, 'groupId' | 'offset' | 'offsets' | 'marks'>,
): PhotoLie | null {
  const left = shapes.filter(({ groupId }) => groupId === record.groupId)
  // An object that was edited by itself tells less than one with more thread.
  for (const { id, points } of left.toSorted((a, b) => b.points.length - a.points.length)) {
    const transform = photoTransform(points, record.marks?.[id])
    if (!transform) continue
    const { a, b, c, d, e, f } = transform
    const scaleX = Math.hypot(a, b)
    const area = a * d - b * c
    return {
      centre: { x: e, y: f },
      turnedDeg: Math.round(degrees(Math.atan2(b, a)) * 100) / 100,
      isMirrored: area < 0,
      scaleX,
      scaleY: Math.abs(area) / scaleX,
    }
  }
  const centre = placedPhotoCentre(shapes, record)
  return centre && { centre, turnedDeg: 0, isMirrored: false, scaleX: 1, scaleY: 1 }
}
