// Where one area lies on a darker one and hardly covers it, a rim of that one shows, finer than thread.
import { hexToLab } from '../../../src/shared/threads/colour'
import { colourDistance } from '../colours/colour-distance'
import { areaPixels } from '../colours/fringes'
import { type PixelThreads, UNSEWN } from './pixel-threads'

const WIDEST_RIM_MM = 0.5
/** In widths. What is shorter is the corner of an area. */
const SHORTEST_RIM = 6
const ALIKE = 18
/** In widths. At the cloth an area may run out beside any other one: widened to hold thread, its end would be a bar. */
const SHORTEST_TIP = 2
const LONGEST_TIP = 40
/** Of the rim's border, what the area has that covers the other, and what lies on its other side. */
const LEAST_SIDE = 0.3

/** Outlines are drawn in a colour that has hardly a broad place. */
const MOSTLY_BROAD = 0.9

/** Gives such rims to the areas that they run round. */
export function giveRims({ width, height, pixels, threads }: PixelThreads, perMm: number): boolean {
  const side = Math.round(WIDEST_RIM_MM * perMm)
  if (side < 2) return false
  const labs = threads.map(({ hex }) => hexToLab(hex))
  const isArea = areaPixels({ width, height }, pixels, side)
  const all = new Uint32Array(threads.length + 1)
  const broad = new Uint32Array(threads.length + 1)
  for (let pixel = 0; pixel < pixels.length; pixel++) {
    all[pixels[pixel]]++
    broad[pixels[pixel]] += isArea[pixel]
  }
  const seen = new Uint8Array(pixels.length)
  let given = false
  for (let first = 0; first < pixels.length; first++) {
    const own = pixels[first]
    if (isArea[first] || seen[first] || own === UNSEWN || broad[own] < MOSTLY_BROAD * all[own]) continue
    const rim = [first]
    seen[first] = 1
    const edges = new Map<number, number>()
    let isAttached = false
    for (const pixel of rim) {
      const x = pixel % width
      const beside = [pixel - width, pixel + width]
      if (x > 0) beside.push(pixel - 1)
      if (x + 1 < width) beside.push(pixel + 1)
      for (const next of beside) {
        const thread = pixels[next] ?? UNSEWN
        if (thread !== own) edges.set(thread, (edges.get(thread) ?? 0) + 1)
        else if (isArea[next]) isAttached = true
        else if (!seen[next]) {
          seen[next] = 1
          rim.push(next)
        }
      }
    }
    if (!isAttached || rim.length < SHORTEST_TIP * side * side) continue
    const border = [...edges.values()].reduce((sum, count) => sum + count, 0)
    const sides = [...edges].filter(([, count]) => count > LEAST_SIDE * border).map(([thread]) => thread)
    const isTip = sides.includes(UNSEWN) && rim.length < LONGEST_TIP * side * side
    const like = sides.find(
      (thread) =>
        thread !== UNSEWN &&
        (isTip ||
          (rim.length >= SHORTEST_RIM * side * side &&
            colourDistance(labs[own - 1], labs[thread - 1]) < ALIKE)),
    )
    if (like === undefined || sides.length < 2) continue
    for (const pixel of rim) pixels[pixel] = like
    given = true
  }
  return given
}
