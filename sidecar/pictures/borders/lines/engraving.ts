// Engravings: lines so dense that the white between them would close if each were widened to a satin. Broad places are sewn as
// areas, the lines between them as single lines of thread, as many as leave cloth between one another.
import type { TracedRegion } from '../../../../src/shared/tracing/traced/traced-picture'
import type { FoundParts } from '../parts/parts'
import { type PixelThreads, UNSEWN } from '../parts/pixel-threads'
import { engravedLines } from './engraved-lines'
import type { MeasuredEdges } from './fine-strokes'
import { grown, shrunk } from './pixel-distances'
import { threeOrMore } from './traced-lines'

/** A place that holds a disc of this width is an area. */
const AREA_WIDTH_MM = 0.85
const LEAST_AREA_MM2 = 1.5
/** Areas grow when they are sewn; by so much they are traced smaller. */
const GROWTH_MM = 0.15
/** White that is narrower than this is lost in thread. */
const LEAST_GAP_MM = 0.2

/** An engraving has so much border, and by this share of it its next line lies as near as widened ones would touch. */
const LEAST_BORDER_MM = 1500
const CROWDED_SHARE = 0.25
/** It is drawn on bare cloth. Dark lines between colours are none. */
const CLOTH_SHARE = 0.9

export interface Engraving {
  /** With the broad places only. */
  readonly map: PixelThreads
  readonly lines: readonly TracedRegion[]
}

/** Colours that the user wants sewn as lines are none. */
export function engravedParts(
  { threads }: PixelThreads,
  found: FoundParts,
  { edges, crowded }: MeasuredEdges,
  perMm: number,
): readonly number[] {
  const isDense = (part: number) =>
    found.threads[part] !== UNSEWN &&
    threads[found.threads[part] - 1].role === 'fill' &&
    edges[part] > LEAST_BORDER_MM * perMm &&
    crowded[part] > CROWDED_SHARE * edges[part]
  const dense = [...found.areas.keys()].filter(isDense)
  return dense.filter((part) => clothShare(found, part) > CLOTH_SHARE)
}

/** How much of a part's border is beside bare cloth, from 0 to 1. */
function clothShare({ width, pixels, threads }: FoundParts, part: number): number {
  let [cloth, all] = [0, 0]
  for (let pixel = 0; pixel < pixels.length; pixel++) {
    if (pixels[pixel] !== part) continue
    for (const beside of [pixel - 1, pixel + 1, pixel - width, pixel + width]) {
      const other = pixels[beside] ?? part
      if (other === part) continue
      all++
      if (threads[other] === UNSEWN) cloth++
    }
  }
  return cloth / all
}

export function engraving(
  map: PixelThreads,
  found: FoundParts,
  engraved: readonly number[],
  perMm: number,
): Engraving {
  const pixels = map.pixels.slice()
  const lines: TracedRegion[] = []
  const done = new Set<number>()
  for (const part of engraved) {
    if (done.has(part)) continue
    const thread = found.threads[part]
    const { hex } = map.threads[thread - 1]
    const { inside, left, top, width } = partInBox(found, part, done)
    const mask = withoutGaps(width, inside, (LEAST_GAP_MM / 2) * perMm)
    const area = broadPlaces(width, mask, perMm)
    const strokes = mask.map((is, at) => is & ~area[at])
    for (const line of engravedLines({ width, inside: strokes }, area, perMm)) {
      const points = line.map(({ x, y }) => ({ x: x + left, y: y + top }))
      lines.push({ points: threeOrMore(points), role: 'outline', hex, area: 0 })
    }
    const sewn = shrunk(width, area, GROWTH_MM * perMm)
    for (let at = 0; at < mask.length; at++) {
      if (mask[at])
        pixels[(Math.floor(at / width) + top) * map.width + (at % width) + left] = sewn[at] ? thread : UNSEWN
    }
  }
  return { map: { ...map, pixels }, lines }
}

/** The part and those of its thread that lie whole in the box round it, with an empty pixel all round. They join `done`. */
function partInBox({ width, pixels, threads }: FoundParts, part: number, done: Set<number>) {
  let [left, top, right, bottom] = [Infinity, Infinity, 0, 0]
  for (let pixel = 0; pixel < pixels.length; pixel++) {
    if (pixels[pixel] !== part) continue
    const x = pixel % width
    const y = (pixel - x) / width
    left = Math.min(left, x)
    right = Math.max(right, x)
    top = Math.min(top, y)
    bottom = y
  }
  const beyond = new Set<number>(done)
  for (let x = left; x <= right; x++) beyond.add(pixels[top * width + x]).add(pixels[bottom * width + x])
  for (let y = top; y <= bottom; y++) beyond.add(pixels[y * width + left]).add(pixels[y * width + right])
  beyond.delete(part)
  const across = right - left + 3
  const inside = new Uint8Array(across * (bottom - top + 3))
  for (let y = top; y <= bottom; y++) {
    for (let x = left; x <= right; x++) {
      const other = pixels[y * width + x]
      if (threads[other] !== threads[part] || beyond.has(other)) continue
      inside[(y - top + 1) * across + x - left + 1] = 1
      done.add(other)
    }
  }
  return { inside, left: left - 1, top: top - 1, width: across }
}

function withoutGaps(width: number, inside: Uint8Array, by: number): Uint8Array {
  const mask = shrunk(width, grown(width, inside, by), by + 0.5)
  return mask.map((is, at) => is | inside[at])
}

function broadPlaces(width: number, mask: Uint8Array, perMm: number): Uint8Array {
  const radius = (AREA_WIDTH_MM / 2) * perMm
  const area = grown(width, shrunk(width, mask, radius), radius).map((is, at) => is & mask[at])
  return withoutSmall(width, area, LEAST_AREA_MM2 * perMm ** 2)
}

function withoutSmall(width: number, mask: Uint8Array, least: number): Uint8Array {
  const seen = new Uint8Array(mask.length)
  for (let first = 0; first < mask.length; first++) {
    if (!mask[first] || seen[first]) continue
    const part = [first]
    seen[first] = 1
    for (const pixel of part) {
      for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width]) {
        if (!mask[next] || seen[next]) continue
        seen[next] = 1
        part.push(next)
      }
    }
    if (part.length < least) for (const pixel of part) mask[pixel] = 0
  }
  return mask
}
