// What the parts of a picture border on, and how far they reach.
import type { Box } from '../../../../src/shared/geometry/box'
import type { Parts } from './parts'

/** Blur and compression leave slivers between two colours: as long as a block of JPEG at most, in pixels, and two of them wide. */
export const LARGEST_SLIVER = 64
const SLIVER_WIDTH = 2.4

export const isThin = (area: number, edges: number): boolean => (2 * area) / edges < SLIVER_WIDTH

/** What a part or a run of pixels has become a piece of. On the way there all come nearer to it. */
export function ownerIn(owners: Int32Array | number[], part: number): number {
  let owner = part
  while (owners[owner] !== owner) owner = owners[owner] = owners[owners[owner]]
  return owner
}

/** How many pixel edges a part has with others, by their numbers. */
export type Borders = Map<number, number>

export function partBorders({ width, pixels, threads }: Parts): Borders[] {
  const borders = Array.from(threads, (): Borders => new Map())
  const touch = (part: number, other: number) => {
    if (part === other) return
    borders[part].set(other, (borders[part].get(other) ?? 0) + 1)
    borders[other].set(part, (borders[other].get(part) ?? 0) + 1)
  }
  for (let pixel = 0; pixel < pixels.length; pixel++) {
    if ((pixel + 1) % width > 0) touch(pixels[pixel], pixels[pixel + 1])
    if (pixel + width < pixels.length) touch(pixels[pixel], pixels[pixel + width])
  }
  return borders
}

/** Those of a part that took in another. The longer list stays: a ground takes in thousands of specks. */
export function joinedBorders(one: Borders, other: Borders): Borders {
  const [less, more] = one.size < other.size ? [one, other] : [other, one]
  for (const [part, edges] of less) more.set(part, (more.get(part) ?? 0) + edges)
  return more
}

/** Those of a part with what the parts beside it belong to by now. */
export function bordersNow(borders: Borders, part: number, ownerOf: (part: number) => number): Borders {
  const now: Borders = new Map()
  for (const [piece, edges] of borders) {
    const other = ownerOf(piece)
    if (other !== part) now.set(other, (now.get(other) ?? 0) + edges)
  }
  return now
}

export function partBoxes({ width, pixels, threads }: Parts): Box[] {
  const boxes = Array.from(threads, () => ({ minX: Infinity, minY: Infinity, maxX: 0, maxY: 0 }))
  for (let pixel = 0; pixel < pixels.length; pixel++) {
    const box = boxes[pixels[pixel]]
    const x = pixel % width
    const y = (pixel - x) / width
    if (x < box.minX) box.minX = x
    if (x >= box.maxX) box.maxX = x + 1
    if (y < box.minY) box.minY = y
    if (y >= box.maxY) box.maxY = y + 1
  }
  return boxes
}
