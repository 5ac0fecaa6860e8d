// Lashes and dark lids, which look out beneath the white of a small eye.
import { type Point, pointBetween, pointDistance } from '../../../../src/shared/geometry/point'
import { ringCentroid, ringContains } from '../../../../src/shared/geometry/ring'
import type { Dot } from './small-eye-dot'
import { type Layer, pixelsHull, smoothRing } from './small-eye-layers'
import type { EyeParts } from './small-eye-parts'
import { darkThread, isDarkOn } from './small-eye-threads'
import type { EyeWhite } from './small-eye-white'

/** How far they reach from the middle of the white, for its edge there: a brow lies beyond. */
const REACH = 1.35
/** They are farther from the middle of the dot, in its radii, and smaller ones aren't seen. */
const BEYOND_DOT = 1.2
const SMALLEST_MM2 = 0.35

/** `white` is as it's sewn, `own` are the parts of the eye. */
export function eyeLashes(
  parts: EyeParts,
  { skin, pixels }: EyeWhite,
  white: readonly Point[],
  dot: Dot,
  own: readonly number[],
  threads: readonly string[],
): Layer[] {
  const ground = parts.labOf(skin)
  const dark = new Set(own.filter((part) => isDarkOn(ground, parts.labOf(part))))
  const middle = ringCentroid(white)
  const isBeside = (place: Point) =>
    !ringContains(white, place) &&
    ringContains(white, pointBetween(middle, place, 1 / REACH)) &&
    pointDistance(place, dot) > BEYOND_DOT * dot.radius
  const lashes = pixels.filter(({ part, middle }) => dark.has(part) && isBeside(middle))
  if (lashes.length < SMALLEST_MM2 * parts.perMm ** 2) return []
  const colours = lashes.map(({ part }) => parts.labOf(part))
  const darkest = colours.reduce((most, colour) => (colour.L < most.L ? colour : most))
  const hex = darkThread(threads, darkest, ground)
  return hex ? [{ ring: smoothRing(pixelsHull(lashes)), hex }] : []
}
