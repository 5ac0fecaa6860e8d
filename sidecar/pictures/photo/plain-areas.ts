// A wall, a shirt, dark hair: what has much the same colour up to an edge is one area, and is sewn in one thread. Settled row by row,
// soft shades would become wedges and patches.
import type { Lab } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'
import { distance, joinedSquares, meanOf, rootOf } from './joined-squares'
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

/** Areas are looked for in squares of this size. */
const SQUARE_MM = 0.8
/** Smaller areas are patterns and details: rows sew them as they are. */
const LEAST_MM2 = 60
/** What differs from all areas near by by more steps is a detail in them: a button, a line of print. */
const DETAIL = 14
/** How far from its own colour an area may go to keep an edge, in shares of the contrast there, squared. */
const KEPT_EDGE = 2
/** Areas that are both darker are black to the eye: an edge between them is hardly seen. */
const BLACK = 15
/** So much of a cell is face: it is none of an area. */
const FACE = 0.5
/** Another hue is worse than another lightness. */
const HUE = 2

export interface PlainAreas {
  /** The area of each cell, or -1. */
  readonly ofCell: Int32Array
  readonly areas: readonly Area[]
  /** Those that each has an edge with, and the contrast there. */
  readonly neighbours: readonly (readonly [area: number, contrast: number])[][]
}

export interface Area {
  readonly colour: Lab
  readonly mm2: number
}

export function plainAreas(photo: PhotoRows, faces: Float32Array): PlainAreas {
  const { rows, columns, cellMm, rowMm, inside, light } = photo
  const [wide, high] = [cellMm, rowMm].map((mm) => Math.max(1, Math.round(SQUARE_MM / mm)))
  const width = Math.ceil(columns / wide)
  const squareOf = (cell: number) =>
    Math.floor(Math.floor(cell / columns) / high) * width + Math.floor((cell % columns) / wide)
  const count = width * Math.ceil(rows / high)
  const sums = new Float32Array(count * 4)
  for (let cell = 0; cell < inside.length; cell++) {
    if (!inside[cell] || faces[cell] >= FACE) continue
    const at = squareOf(cell) * 4
    for (let channel = 0; channel < 3; channel++) sums[at + channel] += light[cell * 3 + channel]
    sums[at + 3]++
  }
  const squares = Array.from({ length: count }, (_, i) => {
    const cells = sums[i * 4 + 3]
    return cells ? labOfLight(sums[i * 4] / cells, sums[i * 4 + 1] / cells, sums[i * 4 + 2] / cells) : null
  })
  const { regions, borders } = joinedSquares(squares, width)
  const squareMm2 = wide * high * cellMm * rowMm
  const large = regions.flatMap(({ into, size }, i) =>
    into === i && size * squareMm2 >= LEAST_MM2 ? [i] : [],
  )
  large.sort((one, other) => regions[other].size - regions[one].size)
  const place = new Map(large.map((region, area) => [region, area]))
  const areas = large.map((i): Area => ({ colour: meanOf(regions[i]), mm2: regions[i].size * squareMm2 }))
  const ofSquare = Int32Array.from(squares, (_, i) => place.get(rootOf(regions, i)) ?? -1)
  /** Borders follow the photo and not the squares: each cell belongs to the square near by that is most like it. */
  const areaOf = (cell: number): number => {
    const lab = labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2])
    const square = squareOf(cell)
    let [area, least] = [-1, DETAIL]
    for (const right of [-1, 0, 1]) {
      if ((square % width) + right < 0 || (square % width) + right >= width) continue
      for (const near of [square + right - width, square + right, square + right + width]) {
        const own = squares[near]
        if (!own || ofSquare[near] < 0) continue
        const off = distance(lab, own)
        if (off < least) [area, least] = [ofSquare[near], off]
      }
    }
    return area
  }
  const ofCell = Int32Array.from(inside, (isInside, cell) => (isInside ? areaOf(cell) : -1))
  const neighbours = areas.map((): [number, number][] => [])
  for (const [one, other, contrast, length] of borders) {
    const [first, second] = [place.get(one), place.get(other)]
    if (first === undefined || second === undefined) continue
    if (Math.max(areas[first].colour.L, areas[second].colour.L) < BLACK) continue
    neighbours[first].push([second, contrast / length])
    neighbours[second].push([first, contrast / length])
  }
  return { ofCell, areas, neighbours }
}

/** The thread of an area, how far that is from its colour, and the contrast of its sharpest lost edge: both squared. */
interface SewnArea {
  thread: SewnThread
  off: number
  lost: number
}

/** Each area takes the nearest thread, or another one that is hardly further from it when a larger neighbour has that. */
export function sewnAreas({ areas, neighbours }: PlainAreas, threads: readonly SewnThread[]): SewnArea[] {
  const sewn: SewnArea[] = []
  // They come from the largest to the smallest.
  areas.forEach(({ colour }, area) => {
    let best: SewnArea | null = null
    for (const thread of threads) {
      const off = fromArea(thread, colour)
      let lost = 0
      for (const [other, contrast] of neighbours[area]) {
        if (sewn[other]?.thread === thread) lost = Math.max(lost, contrast ** 2)
      }
      if (!best || off + KEPT_EDGE * lost < best.off + KEPT_EDGE * best.lost) best = { thread, off, lost }
    }
    if (best) sewn.push(best)
  })
  return sewn
}

/** The photo with each area in the colour of its thread. Faces stay. */
export function inOneThread(
  photo: PhotoRows,
  plain: PlainAreas,
  threads: readonly SewnThread[],
  faces: Float32Array,
): PhotoRows {
  const sewn = sewnAreas(plain, threads)
  const light = Float32Array.from(photo.light)
  plain.ofCell.forEach((area, cell) => {
    if (area >= 0 && faces[cell] < FACE) light.set(sewn[area].thread.light, cell * 3)
  })
  return { ...photo, light }
}

const fromArea = ({ lab }: SewnThread, { L, a, b }: Lab) =>
  (lab.L - L) ** 2 + HUE * ((lab.a - a) ** 2 + (lab.b - b) ** 2)
