// Where the borders between parts run, from pixel corner to pixel corner.
import { GROUND, type Parts } from '../parts/parts'

/** The ways from a pixel corner to the next, clockwise. */
export const EAST = 0
const SOUTH = 1
export const WEST = 2
const NORTH = 3
export const STEP_X = [1, 0, -1, 0]
export const STEP_Y = [0, 1, 0, -1]

export function pixelBorders({ width, height, pixels, threads, joinsBefore }: Parts) {
  const partAt = (x: number, y: number) =>
    x < 0 || y < 0 || x >= width || y >= height ? GROUND : pixels[y * width + x]

  /** The parts on both sides of the way from a pixel corner in one direction. */
  const rightOf = (x: number, y: number, way: number) =>
    partAt(way === WEST || way === SOUTH ? x - 1 : x, way === WEST || way === NORTH ? y - 1 : y)
  const leftOf = (x: number, y: number, way: number) =>
    partAt(way === WEST || way === NORTH ? x - 1 : x, way === EAST || way === NORTH ? y - 1 : y)
  const hasBorder = (x: number, y: number, way: number) => rightOf(x, y, way) !== leftOf(x, y, way)

  /** Where two parts touch by their corners only, the border passes twice and no third part meets them. */
  const touching = (x: number, y: number): 'falling' | 'rising' | null => {
    const a = partAt(x - 1, y - 1)
    const b = partAt(x, y - 1)
    const c = partAt(x - 1, y)
    const d = partAt(x, y)
    if (a === b || a === c || d === b || d === c) return null
    if (a === d && b === c) return joinsBefore(threads[a], threads[b]) ? 'falling' : 'rising'
    return a === d ? 'falling' : b === c ? 'rising' : null
  }
  /** Where a border turns from the picture's edge into the picture, the area has a corner, however ragged the border is. */
  const leavesEdge = (x: number, y: number) =>
    x === 0 || x === width
      ? y > 0 && y < height && hasBorder(x, y, x === 0 ? EAST : WEST)
      : (y === 0 || y === height) && hasBorder(x, y, y === 0 ? SOUTH : NORTH)

  /** Those with a border, counted row by row: not all four pixels round them are of one part. */
  const corners: number[] = []
  /** Those where three parts meet, or two and the picture's edge. */
  const junctions = new Set<number>()
  for (let y = 0; y <= height; y++) {
    let a: number = GROUND
    let c: number = GROUND
    for (let x = 0; x <= width; x++) {
      const b = x < width && y > 0 ? pixels[(y - 1) * width + x] : GROUND
      const d = x < width && y < height ? pixels[y * width + x] : GROUND
      if (a !== b || a !== c || a !== d) {
        const corner = y * (width + 1) + x
        corners.push(corner)
        const borders = Number(a !== b) + Number(a !== c) + Number(b !== d) + Number(c !== d)
        if ((borders > 2 || leavesEdge(x, y)) && !touching(x, y)) junctions.add(corner)
      }
      a = b
      c = d
    }
  }

  /** How the border goes on after a pixel corner that is no junction. */
  const onward = (x: number, y: number, way: number): number => {
    const joined = touching(x, y)
    const right = (way + 1) % 4
    const left = (way + 3) % 4
    if (joined) return (joined === 'falling') === (way === EAST || way === WEST) ? right : left
    return hasBorder(x, y, way) ? way : hasBorder(x, y, right) ? right : left
  }
  return { columns: width + 1, corners, junctions, leftOf, rightOf, hasBorder, onward }
}
