// Where two quiet areas of a picture meet: at an edge that was drawn, or where one fades into the other.
import type { Raster } from '../../picture-file'
import type { Area } from '../pixels/quiet-areas'

/** Two areas with a border between them come so near each other, in pixels: compression leaves no quiet ones in a block with an edge. */
const BORDER = 12
/** At an edge their colours differ by all that they do as a whole, and in a gradient hardly at all. */
const DRAWN_EDGE = 0.5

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
        if (other !== own) {
          const count = isEdge(pixel, pixel + far * step) ? 1 : -1
          add(own, other, count)
          add(other, own, count)
        }
        break
      }
    }
  }
  return contacts
}
