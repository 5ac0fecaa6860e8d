// Lines that were drawn over an area cut it in pieces: the seams of a ball, the bars of a window. Sewn as they were drawn, the area is whole
// again and the lines lie on it. In pieces side by side the thread of each would eat into the lines.
import type { MeasuredEdges } from './fine-strokes'
import type { FoundParts } from './parts'
import { UNSEWN } from './pixel-threads'

/** A finer one holds no satin, and a broader one covers so much that the area beneath it would be wasted thread. */
const WIDEST_MM = 2
const NARROWEST_MM = 0.5
/** In widths: anything shorter is a dot. */
const LENGTH = 6
/** So much of its border lies on the area that it cuts, and each piece has so much of that. */
const ON_GROUND = 0.8
const PIECE = 0.08

/** For each such line, and for the pieces that it has cut, the part that they all belong to. */
export function strokesOnGround(
  found: FoundParts,
  { edges }: MeasuredEdges,
  perMm: number,
  isArea: (part: number) => boolean,
): { readonly strokes: ReadonlySet<number>; readonly into: ReadonlyMap<number, number> } {
  const { areas, threads } = found
  const width = (part: number) => (2 * areas[part]) / edges[part]
  const thin = new Set<number>()
  for (let part = 1; part < areas.length; part++) {
    const isStroke =
      threads[part] !== UNSEWN &&
      isArea(part) &&
      width(part) > NARROWEST_MM * perMm &&
      width(part) < WIDEST_MM * perMm &&
      areas[part] > LENGTH * width(part) ** 2
    if (isStroke) thin.add(part)
  }
  const strokes = new Set<number>()
  const into = new Map<number, number>()
  const owner = (part: number): number => {
    const next = into.get(part)
    return next === undefined ? part : owner(next)
  }
  for (const [stroke, beside] of neighboursOf(found, thin)) {
    const all = [...beside.values()].reduce((sum, count) => sum + count, 0)
    const sums = new Map<number, number>()
    for (const [part, count] of beside) sums.set(threads[part], (sums.get(threads[part]) ?? 0) + count)
    const [[ground, shared]] = [...sums].sort((a, b) => b[1] - a[1])
    if (ground === UNSEWN || shared < ON_GROUND * all) continue
    // of stripes side by side none lies on the others
    const pieces = [...beside.keys()].filter(
      (part) => threads[part] === ground && width(part) > width(stroke),
    )
    if (pieces.filter((part) => beside.get(part)! > PIECE * all).length < 2) continue
    const [largest, ...others] = [...new Set(pieces.map(owner))].sort((a, b) => areas[b] - areas[a])
    // the holes of letters are smaller
    if (others.reduce((sum, part) => sum + areas[part], 0) < areas[stroke]) continue
    for (const part of [stroke, ...others]) into.set(part, largest)
    strokes.add(stroke)
  }
  return { strokes, into: new Map([...into.keys()].map((part) => [part, owner(part)])) }
}

/** The parts beside each of the wanted ones, and how many pixel edges they share. */
function neighboursOf({ width, pixels }: FoundParts, wanted: ReadonlySet<number>) {
  const neighbours = new Map([...wanted].map((part) => [part, new Map<number, number>()]))
  const touch = (part: number, other: number) => {
    const beside = neighbours.get(part)
    beside?.set(other, (beside.get(other) ?? 0) + 1)
  }
  for (let pixel = 0; pixel < pixels.length; pixel++) {
    const part = pixels[pixel]
    for (const next of [(pixel + 1) % width > 0 ? pixel + 1 : pixel, pixel + width]) {
      if (next >= pixels.length || pixels[next] === part) continue
      touch(part, pixels[next])
      touch(pixels[next], part)
    }
  }
  return neighbours
}
