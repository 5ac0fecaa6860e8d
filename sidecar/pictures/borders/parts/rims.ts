// Where one area lies on a darker one and hardly covers it, a rim of that one shows, finer than thread.
import { hexToLab } from '../../../../src/shared/threads/colour'
import { areaPixels, thinParts } from '../../colours/pixels/broad-pixels'
import { colourDistance } from '../../colours/pixels/colour-distance'
import { borderLength } from '../../colours/pixels/label-counts'
import type { Parts } from './parts'
import { type PixelThreads, UNSEWN } from './pixel-threads'

const WIDEST_RIM_MM = 0.5
/** In widths. What is shorter is the corner of an area. */
const SHORTEST_RIM = 6
const ALIKE = 18
/** In widths. At the cloth an area may run out beside any other one: widened to hold thread, its end would be a bar. */
const SHORTEST_TIP = 2
const LONGEST_TIP = 40
/** What differs by more is no other shade of a thing but lies beside it, and its outline would have a step where it takes the tip. */
const OTHER_THING = 40
/** Cloth that is no wider is a line, such as those on a road. With the tip beside it, it would be twice as broad. */
const WIDEST_LINE_MM = 1
/** Of the rim's border, what the area has that covers the other, and what lies on its other side. */
const LEAST_SIDE = 0.3

/** An area that runs out in a hair, as the black hair behind a face and its ear, would end in a hook that holds thread. */
const HAIR_MM = 0.25
const SHORTEST_HAIR_MM = 1
/** One that no area holds is as thin a scrap when it lies between two others. On one ground, or longer, it was drawn. */
const LONGEST_SCRAP_MM = 8

/** Of the border of what was drawn on one ground. */
const ONE_GROUND = 0.9

/** Outlines are drawn in a colour that has hardly a broad place. */
const MOSTLY_BROAD = 0.9

/** Gives such rims to the areas that they run round. `parts` are the connected parts as they were found. */
export function withoutRims(map: PixelThreads, parts: Pick<Parts, 'pixels'>, perMm: number): PixelThreads {
  const { width, height, threads } = map
  const side = Math.round(WIDEST_RIM_MM * perMm)
  if (side < 2) return map
  const pixels = map.pixels.slice()
  const labs = threads.map(({ hex }) => hexToLab(hex))
  const isArea = areaPixels({ width, height }, pixels, side)
  const all = new Uint32Array(threads.length + 1)
  const broad = new Uint32Array(threads.length + 1)
  for (let pixel = 0; pixel < pixels.length; pixel++) {
    all[pixels[pixel]]++
    broad[pixels[pixel]] += isArea[pixel]
  }
  // A fine line that was drawn has no broad place; but here and there it is a pixel wider, and its pieces seem to hang on that.
  const broadParts = new Set(parts.pixels.filter((_, pixel) => isArea[pixel]))
  const isLine = (thread: number) => thread === UNSEWN || broad[thread] < MOSTLY_BROAD * all[thread]
  let given = false
  const give = (rim: readonly number[], thread: number) => {
    for (const pixel of rim) pixels[pixel] = thread
    given = true
  }
  const isBesideLine = (rim: readonly number[]) => {
    const isBroad = areaPixels({ width, height }, pixels, Math.round(WIDEST_LINE_MM * perMm))
    const beside = rim.flatMap((pixel) => [pixel - 1, pixel + 1, pixel - width, pixel + width])
    const cloth = beside.filter((pixel) => pixels[pixel] === UNSEWN)
    return cloth.filter((pixel) => isBroad[pixel]).length < cloth.length / 2
  }
  const hair = Math.round(HAIR_MM * perMm)
  const isScrap = (edges: ReadonlyMap<number, number>) => {
    const border = borderLength(edges)
    const sides = [...edges.values()].filter((count) => count > LEAST_SIDE * border)
    return sides.length > 1 && border < 2 * LONGEST_SCRAP_MM * perMm
  }
  // The string of a balloon is no hair of it.
  const drawn = new Uint8Array(pixels.length)
  for (const { own, pixels: line, edges } of thinParts({ width, height }, pixels, side)) {
    const border = borderLength(edges)
    if (isLine(own) || border < 2 * LONGEST_SCRAP_MM * perMm) continue
    if (Math.max(...edges.values()) > ONE_GROUND * border) for (const pixel of line) drawn[pixel] = 1
  }
  for (const { own, pixels: rim, edges, isAttached } of thinParts({ width, height }, pixels, hair)) {
    if (isLine(own) || drawn[rim[0]] || rim.length < SHORTEST_HAIR_MM * perMm) continue
    const [thread] = [...edges].reduce((most, side) => (side[1] > most[1] ? side : most))
    if (isAttached ? !broadParts.has(parts.pixels[rim[0]]) : !isScrap(edges)) continue
    give(rim, thread)
  }
  for (const { own, pixels: rim, edges, isAttached } of thinParts({ width, height }, pixels, side)) {
    if (isLine(own) || !isAttached || rim.length < SHORTEST_TIP * side * side) continue
    const border = borderLength(edges)
    const sides = [...edges].filter(([, count]) => count > LEAST_SIDE * border).map(([thread]) => thread)
    const isTip = sides.includes(UNSEWN) && rim.length < LONGEST_TIP * side * side
    const like = sides.find(
      (thread) =>
        thread !== UNSEWN &&
        (isTip ||
          (rim.length >= SHORTEST_RIM * side * side &&
            colourDistance(labs[own - 1], labs[thread - 1]) < ALIKE)),
    )
    if (like === undefined || sides.length === 1) continue
    const isBesideOther = isTip && colourDistance(labs[own - 1], labs[like - 1]) > OTHER_THING
    if (isBesideOther && isBesideLine(rim)) continue
    give(rim, isBesideOther ? UNSEWN : like)
  }
  return given ? { ...map, pixels } : map
}
