// What tells the white of an eye from other small white parts: the skin that it lies on.
import { boxHeight, boxUnion } from '../../../../src/shared/geometry/box'
import type { Point } from '../../../../src/shared/geometry/point'
import type { Lab } from '../../../../src/shared/threads/colour'
import type { PixelBox } from '../parts/part-groups'
import { pixelsHull } from './small-eye-layers'
import {
  type EyeParts,
  LARGEST_WHITE_MM,
  longerSide,
  type PartPixel,
  SMALLEST_WHITE_MM2,
} from './small-eye-parts'

/** Skin of any tone, that of yellow faces included, in red and yellow. */
const SKIN = { leastRed: 3, mostRed: 28, leastYellow: 2 }
/** The white is so much lighter than the skin. */
const LIGHTER = 8
/** A face is so many times as large as the white of an eye. The iris round the light in a large eye isn't. */
const FACE = 20
/** So much of a white's border lies on the skin. The light in an eye lies on its pupil. */
const ON_SKIN = 0.1
/** How far round a white the rest of its eye is looked for, in heights of the white. */
const REACH = { beside: 1, above: 0.3, below: 1 }
/** Of its height, what one half of a white that an iris cuts in two has in common with the other. */
const SAME_HEIGHT = 0.6

export interface EyeWhite {
  /** It is in two parts where the iris reaches from lid to lid. */
  readonly parts: ReadonlySet<number>
  readonly skin: number
  readonly hull: readonly Point[]
  /** Where the rest of the eye is looked for. */
  readonly around: PixelBox
  readonly pixels: readonly PartPixel[]
}

/** Null for what is no white of an eye. */
export function eyeWhite(parts: EyeParts, white: number): EyeWhite | null {
  const halves = new Set([white, ...otherHalf(parts, white)])
  const whole = boxUnion([...halves].map((half) => parts.boxes[half]))!
  if (longerSide(whole) > LARGEST_WHITE_MM * parts.perMm) return null
  const around = boxRound(parts, whole)
  const skin = skinIn(parts, around, white)
  if (skin === null || !isWhiteOn(parts.labOf(white), parts.labOf(skin))) return null
  if (borderShare(parts, white, skin) < ON_SKIN) return null
  const pixels = parts.pixelsIn(around)
  const hull = pixelsHull(pixels.filter(({ part }) => halves.has(part)))
  return { parts: halves, skin, hull, around, pixels }
}

/** What is beyond the iris that cuts a white in two. */
function otherHalf(parts: EyeParts, white: number): number[] {
  const { width, pixels, areas } = parts.found
  const own = parts.boxes[white]
  const tall = boxHeight(own)
  return [...parts.whites].filter((other) => {
    if (other === white || parts.taken.has(other)) return false
    const { minX, maxX, minY, maxY } = parts.boxes[other]
    const [from, to] = minX > own.minX ? [own.maxX, minX] : [maxX, own.minX]
    const [top, bottom] = [Math.max(minY, own.minY), Math.min(maxY, own.maxY)]
    const row = Math.floor((top + bottom) / 2)
    return (
      bottom - top > SAME_HEIGHT * tall &&
      to > from &&
      pixels.subarray(row * width + from, row * width + to).every((part) => areas[part] < FACE * areas[white])
    )
  })
}

export function boxRound({ found }: EyeParts, box: PixelBox): PixelBox {
  const tall = boxHeight(box)
  return {
    minX: Math.max(0, Math.floor(box.minX - REACH.beside * tall)),
    maxX: Math.min(found.width, Math.ceil(box.maxX + REACH.beside * tall)),
    minY: Math.max(0, Math.floor(box.minY - REACH.above * tall)),
    maxY: Math.min(found.height, Math.ceil(box.maxY + REACH.below * tall)),
  }
}

/** The large area that has most of the pixels. */
export function skinIn(parts: EyeParts, box: PixelBox, white: number): number | null {
  const { areas } = parts.found
  const counts = new Map<number, number>()
  for (const { part } of parts.pixelsIn(box)) counts.set(part, (counts.get(part) ?? 0) + 1)
  const [most] = [...counts]
    .filter(([part]) => part > 0 && areas[part] >= FACE * areas[white])
    .sort((a, b) => b[1] - a[1])
  return most?.[0] ?? null
}

const isWhiteOn = (white: Lab, skin: Lab): boolean =>
  skin.a >= SKIN.leastRed &&
  skin.a <= SKIN.mostRed &&
  skin.b >= SKIN.leastYellow &&
  white.L >= skin.L + LIGHTER

/** Of the border of a part, what it has with another. The blend between both may have a third colour. */
function borderShare({ found, boxes, perMm }: EyeParts, part: number, other: number): number {
  const { width, pixels, areas } = found
  const { minX, maxX, minY, maxY } = boxes[part]
  let [all, shared] = [0, 0]
  for (let y = minY; y < maxY; y++)
    for (let x = minX; x < maxX; x++) {
      const pixel = y * width + x
      if (pixels[pixel] !== part) continue
      for (const beside of [pixel - 1, pixel + 1, pixel - width, pixel + width]) {
        const next = pixels[beside]
        if (next === part || !(areas[next] >= SMALLEST_WHITE_MM2 * perMm ** 2)) continue
        all++
        if (next === other) shared++
      }
    }
  return shared / all
}
