// Lines and bars that were drawn over areas cut them in pieces: the seams of a ball, an oar across a boat. Sewn as they were drawn, the
// areas are whole again and the bars lie on them. In pieces side by side the thread of each would eat into the bar, or it into them.
import { type FoundParts, GROUND, type Parts, partEdges, partsGiven } from './parts/parts'
import { UNSEWN } from './parts/pixel-threads'

/** A finer one holds no satin. Beneath a broader one most of the thread would be wasted. */
const NARROWEST_MM = 0.5
const WIDEST_MM = 5
/** In widths: anything shorter is a dot. What is smaller is a part of a face. */
const LENGTH = 6
const SMALLEST_MM2 = 5
/** So much of its border lies on the areas that it cuts, and each piece has so much of that. */
const ON_GROUND = 0.7
const PIECE = 0.08
/** Of many pieces each has as much as this, where the stroke is no outline: what went on beneath that would come out on the page. */
const LONG_MM = 20
const ON_PAGE = 0.1
/** What it cuts off is so much of its own size: the holes of letters are smaller. */
const CUT_OFF = 0.8
/** What is long itself and darker may be an outline round it, which is not cut. It's no broader than so many times the stroke. */
const OUTLINE = 2
/** It has so much of its border with what else it frames. The patches of a ball lie between its seams and the page alone. */
const FRAMED = 0.05
/** Areas go on so far beneath it: where it is broader there is nothing in its middle. */
const BENEATH_MM = 3

interface StrokesOnGround {
  readonly strokes: ReadonlySet<number>
  /** For the pieces of an area the one that they all belong to. */
  readonly into: ReadonlyMap<number, number>
}

/** What is long and thin, such as the outline of a drawing. */
export function longParts(found: FoundParts, perMm: number): ReadonlySet<number> {
  const { areas, threads } = found
  const edges = partEdges(found)
  const long = new Set<number>()
  for (let part = 1; part < areas.length; part++) {
    const width = (2 * areas[part]) / edges[part]
    const isLong =
      threads[part] !== UNSEWN &&
      width > NARROWEST_MM * perMm &&
      width < WIDEST_MM * perMm &&
      areas[part] > Math.max(LENGTH * width ** 2, SMALLEST_MM2 * perMm ** 2)
    if (isLong) long.add(part)
  }
  return long
}

interface Cut {
  /** Where the areas are whole again. */
  readonly found: FoundParts
  /** Where the strokes lie on them. */
  readonly strokes: { readonly parts: Parts; readonly wanted: ReadonlySet<number> }
}

/** Null where no stroke cuts an area. */
export function cutByStrokes(
  found: FoundParts,
  perMm: number,
  lightness: (part: number) => number,
): Cut | null {
  const over = strokesOnGround(found, perMm, lightness)
  const { strokes, into } = over
  if (!strokes.size) return null
  const [ground] = into.values()
  const beneath = Int32Array.from(found.threads, (thread, part) =>
    strokes.has(part) ? part : thread === UNSEWN ? GROUND : ground,
  )
  const parts = { ...found, pixels: found.pixels.map((part) => beneath[part]) }
  return { found: spreadBeneath(partsGiven(found, into), over, perMm), strokes: { parts, wanted: strokes } }
}

function strokesOnGround(
  found: FoundParts,
  perMm: number,
  lightness: (part: number) => number,
): StrokesOnGround {
  const { areas, threads } = found
  const edges = partEdges(found)
  const long = longParts(found, perMm)
  const least = SMALLEST_MM2 * perMm ** 2
  const width = (part: number) => (2 * areas[part]) / edges[part]
  const neighbours = neighboursOf(found, long)
  const strokes = new Set(
    [...neighbours].flatMap(([stroke, beside]) => (cutsAreas(stroke, beside) ? stroke : [])),
  )
  const into = new Map<number, number>()
  const owner = (part: number): number => {
    const next = into.get(part)
    return next === undefined ? part : owner(next)
  }
  for (const stroke of strokes) {
    // a speck that is joined with others would be seen
    const areasBeside = [...neighbours.get(stroke)!.keys()].filter(
      (part) => threads[part] !== UNSEWN && areas[part] > least && !strokes.has(part),
    )
    for (const pieces of byThread(areasBeside).values()) {
      const [largest, ...others] = [...new Set(pieces.map(owner))].sort((p, q) => areas[q] - areas[p])
      for (const part of others) into.set(part, largest)
    }
  }
  return { strokes, into: new Map([...into.keys()].map((part) => [part, owner(part)])) }

  function byThread(parts: readonly number[]): Map<number, number[]> {
    const groups = new Map<number, number[]>()
    for (const part of parts) groups.set(threads[part], [...(groups.get(threads[part]) ?? []), part])
    return groups
  }

  function framesOthers(part: number, stroke: number): boolean {
    const framed = [...neighbours.get(part)!].reduce(
      (sum, [other, count]) => sum + (other !== stroke && areas[other] < Infinity ? count : 0),
      0,
    )
    return framed > FRAMED * edges[part]
  }

  function cutsAreas(stroke: number, beside: ReadonlyMap<number, number>): boolean {
    const all = [...beside.values()].reduce((sum, count) => sum + count, 0)
    const page = [...beside].reduce((sum, [part, count]) => sum + (threads[part] === UNSEWN ? count : 0), 0)
    const leastBorder = page < ON_PAGE * all ? Math.min(PIECE * all, LONG_MM * perMm) : PIECE * all
    const mayBeOutline = (part: number) =>
      long.has(part) && lightness(part) < lightness(stroke) && framesOthers(part, stroke)
    const isBroad = (part: number) => width(part) > (mayBeOutline(part) ? OUTLINE : 1) * width(stroke)
    // of stripes side by side none lies on the others
    const broad = [...beside.keys()].filter(
      (part) => threads[part] !== UNSEWN && beside.get(part)! > leastBorder && isBroad(part),
    )
    const cut = [...byThread(broad)].filter(([, pieces]) => pieces.length > 1)
    const grounds = new Set(cut.map(([thread]) => thread))
    const shared = [...beside].reduce(
      (sum, [part, count]) => sum + (grounds.has(threads[part]) ? count : 0),
      0,
    )
    const cutOff = cut
      .flatMap(([, pieces]) => pieces.sort((p, q) => areas[q] - areas[p]).slice(1))
      .reduce((sum, part) => sum + areas[part], 0)
    return shared >= ON_GROUND * all && cutOff >= CUT_OFF * areas[stroke]
  }
}

/** Lets the areas that strokes have cut go on beneath them, from all sides as far as their neighbours. */
function spreadBeneath(found: FoundParts, { strokes, into }: StrokesOnGround, perMm: number): FoundParts {
  const { width, height } = found
  const [pixels, areas] = [found.pixels.slice(), found.areas.slice()]
  const open: number[] = []
  for (let pixel = 0; pixel < pixels.length; pixel++) if (strokes.has(pixels[pixel])) open.push(pixel)
  const isOpen = new Uint8Array(width * height)
  for (const pixel of open) isOpen[pixel] = 1
  const cut = new Set(into.values())
  const besideOf = (pixel: number) => {
    const x = pixel % width
    const beside = [x > 0 ? pixel - 1 : -1, x + 1 < width ? pixel + 1 : -1, pixel - width, pixel + width]
    return beside.filter((next) => next >= 0 && next < pixels.length)
  }
  let rim: readonly number[] = open
  for (let step = 0; step < BENEATH_MM * perMm && rim.length > 0; step++) {
    const reached = rim.flatMap((pixel) => {
      const from = besideOf(pixel).find((next) => !isOpen[next] && cut.has(pixels[next]))
      return from === undefined ? [] : { pixel, part: pixels[from] }
    })
    for (const { pixel, part } of reached) {
      pixels[pixel] = part
      areas[part]++
      isOpen[pixel] = 0
    }
    rim = [...new Set(reached.flatMap(({ pixel }) => besideOf(pixel).filter((next) => isOpen[next])))]
  }
  for (const pixel of open) if (isOpen[pixel]) pixels[pixel] = GROUND
  for (const stroke of strokes) areas[stroke] = 0
  return { ...found, pixels, areas }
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
