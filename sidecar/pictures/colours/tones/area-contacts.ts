// Where two quiet areas of a picture meet: at an edge that was drawn, or where one fades into the other.
import type { Raster } from '../../picture-file'
import type { Area } from '../pixels/quiet-areas'

/** Two areas with a border between them come so near each other, in pixels. */
const BORDER = 12
/** Their colours differ there by this share of what they do as a whole. */
const DRAWN_EDGE = 0.5
/** There is no line between them: nothing that goes beyond both by more levels. */
const BEYOND = 16

/** For each area those beside it, and over how many pixels there is an edge, less those where one fades into the other. */
export type AreaContacts = ReadonlyMap<number, ReadonlyMap<number, number>>

export function areaContacts(
  { width, pixels }: Raster,
  areas: readonly Area[],
  areaAt: Int32Array,
): AreaContacts {
  const contacts = new Map<number, Map<number, number>>()
  const add = (p: number, q: number, count: number) => {
    const beside = contacts.get(p) ?? new Map<number, number>()
    beside.set(q, (beside.get(q) ?? 0) + count)
    contacts.set(p, beside)
  }
  const isBetween = (before: number, middle: number, after: number) => {
    for (let channel = 0; channel < 3; channel++) {
      const a = pixels[before * 4 + channel]
      const b = pixels[after * 4 + channel]
      const level = pixels[middle * 4 + channel]
      if (level < Math.min(a, b) - BEYOND || level > Math.max(a, b) + BEYOND) return false
    }
    return true
  }
  /** In a gradient two areas are hardly different where they meet. */
  const isEdge = (before: number, after: number) => {
    const from = areas[areaAt[before]].colour
    const to = areas[areaAt[after]].colour
    let change = 0
    let length = 0
    for (let channel = 0; channel < 3; channel++) {
      const way = to[channel] - from[channel]
      change += way * (pixels[after * 4 + channel] - pixels[before * 4 + channel])
      length += way * way
    }
    return change > DRAWN_EDGE * length
  }
  for (let pixel = 0; pixel + BORDER * width < areaAt.length; pixel++) {
    const own = areaAt[pixel]
    if (own < 0) continue
    for (const step of [1, width]) {
      // only from the last pixel of the area
      if (areaAt[pixel + step] === own) continue
      const reach = step === 1 ? Math.min(BORDER, width - 1 - (pixel % width)) : BORDER
      for (let far = 2; far <= reach; far++) {
        const other = areaAt[pixel + far * step]
        if (other < 0) continue
        const middle = pixel + (far >> 1) * step
        const after = pixel + far * step
        if (other !== own && isBetween(pixel, middle, after)) {
          const count = isEdge(pixel, after) ? 1 : -1
          add(own, other, count)
          add(other, own, count)
        }
        break
      }
    }
  }
  return contacts
}
