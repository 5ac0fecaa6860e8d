// A small eye is sewn in layers, each a smooth ring in one thread.
import { convexHull } from '../../../../src/shared/geometry/hull'
import type { Point } from '../../../../src/shared/geometry/point'
import { polylineResampled } from '../../../../src/shared/geometry/polyline'
import { ringLength } from '../../../../src/shared/geometry/ring'
import { smoothLine } from '../pieces/smooth-line'
import type { PartPixel } from './small-eye-parts'

export interface Layer {
  readonly ring: readonly Point[]
  readonly hex: string
}

export interface SmallEye {
  /** What looks out beneath the white. */
  readonly lashes: readonly Layer[]
  readonly white: Layer
  /** What lies on it: a dot, and a pupil where that is an iris with room for one. */
  readonly dots: readonly Layer[]
  /** The parts that it stands for, and the one that goes on beneath it. */
  readonly parts: readonly number[]
  readonly skin: number
}

export const pixelsHull = (pixels: readonly PartPixel[], others: readonly Point[] = []): Point[] =>
  convexHull([
    ...pixels.flatMap(({ middle: { x, y } }) =>
      [-0.5, 0.5].flatMap((across) => [-0.5, 0.5].map((down) => ({ x: x + across, y: y + down }))),
    ),
    ...others,
  ])

export function smoothRing(ring: readonly Point[]): readonly Point[] {
  const evenly = polylineResampled([...ring, ring[0]], Math.round(ringLength(ring)) + 1).slice(0, -1)
  return smoothLine(evenly, true, 1)
}
