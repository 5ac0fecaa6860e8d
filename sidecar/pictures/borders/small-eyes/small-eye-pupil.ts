// The pupil on the iris of a small eye, where there's room for one.
import { pointMiddle } from '../../../../src/shared/geometry/point'
import { circleRing } from '../../../../src/shared/geometry/ring'
import { hexToLab, type Lab } from '../../../../src/shared/threads/colour'
import { type Dot, SMALLEST_DOT_MM } from './small-eye-dot'
import type { Layer } from './small-eye-layers'
import type { EyeParts, PartPixel } from './small-eye-parts'
import { darkThread } from './small-eye-threads'

/** It has less than this share of the lightness of its iris, and that is so many times as broad as the smallest dot. */
const LIGHTNESS = 0.6
const LEAST_IRIS = 1.9

/** `seen` are the pixels of the iris, the darkest first. */
export function eyePupil(
  parts: EyeParts,
  dot: Dot,
  iris: string,
  seen: readonly PartPixel[],
  skin: Lab,
  threads: readonly string[],
): Layer[] {
  const smallest = SMALLEST_DOT_MM * parts.perMm
  const mostLight = LIGHTNESS * hexToLab(iris).L
  const dark = seen.filter(({ part }) => parts.labOf(part).L < mostLight)
  if (dark.length === 0 || dot.radius < LEAST_IRIS * smallest) return []
  const hex = darkThread(threads, parts.labOf(dark[0].part), skin)
  if (!hex || hex === iris) return []
  const mean = (axis: 'x' | 'y') => dark.reduce((sum, { middle }) => sum + middle[axis], 0) / dark.length
  const radius = Math.max(smallest, Math.min(dot.radius / LEAST_IRIS, Math.sqrt(dark.length / Math.PI)))
  return [{ ring: circleRing(pointMiddle(dot, { x: mean('x'), y: mean('y') }), radius, 24), hex }]
}
