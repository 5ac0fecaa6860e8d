// What lies on one large area, as a letter does, whatever colours compression has made of it.

import { connectedParts } from '../../connected-parts'
import type { Raster } from '../../picture-file'
import type { Letter } from '../../words'

export interface Ink extends Letter {
  /** Which area it lies on. */
  readonly ground: number
  readonly pixels: readonly number[]
}

/**
 * Both are below zero, as no part number is, so one comparison leaves out groups without a ground
 * and groups that touch two.
 */
const UNKNOWN = -1
const SEVERAL = -2

/** `largest` is in pixels: what has more is ground. */
export function inksOnGround({ width }: Raster, labels: Uint8Array, largest: number): Ink[] {
  const { parts, sizes, firsts } = connectedParts(width, labels)
  const parents = Int32Array.from(sizes, (_, part) => part)
  // Halves the path on its way up, so that later calls are short.
  const root = (part: number): number => {
    let top = part
    while (parents[top] !== top) top = parents[top] = parents[parents[top]]
    return top
  }
  const eachBorder = (tell: (part: number, other: number) => void) => {
    for (let pixel = 0; pixel < parts.length; pixel++) {
      const part = parts[pixel]
      if ((pixel + 1) % width && parts[pixel + 1] !== part) tell(part, parts[pixel + 1])
      if (pixel + width < parts.length && parts[pixel + width] !== part) tell(part, parts[pixel + width])
    }
  }
  // Small parts that touch become one group whatever their labels, so a letter in several shades
  // stays whole. This has to be done for the whole picture before the next pass, which files
  // grounds under the final roots.
  eachBorder((part, other) => {
    if (sizes[part] <= largest && sizes[other] <= largest) parents[root(part)] = root(other)
  })
  const grounds = new Int32Array(sizes.length).fill(UNKNOWN)
  eachBorder((part, other) => {
    if (sizes[part] <= largest === sizes[other] <= largest) return
    const [ground, own] = sizes[part] > largest ? [part, root(other)] : [other, root(part)]
    // A second ground makes the entry SEVERAL for good, since no later ground equals it.
    grounds[own] = grounds[own] === UNKNOWN || grounds[own] === ground ? ground : SEVERAL
  })

  const found = new Map<number, number[]>()
  for (let pixel = 0; pixel < parts.length; pixel++) {
    if (sizes[parts[pixel]] > largest) continue
    const own = root(parts[pixel])
    // the ground is seen within letters, too
    if (grounds[own] < 0 || labels[pixel] === labels[firsts[grounds[own]]]) continue
    const pixels = found.get(own)
    if (pixels) pixels.push(pixel)
    else found.set(own, [pixel])
  }
  return [...found].map(([own, pixels]) => {
    const ground = grounds[own]
    return { ground, pixels, ...measured(pixels, width, labels, labels[firsts[ground]]) }
  })
}

function measured(pixels: readonly number[], width: number, labels: Uint8Array, ground: number): Letter {
  // The maxima are exclusive: a single pixel at x 4 gives minX 4 and maxX 5.
  const box = { minX: width, minY: Infinity, maxX: 0, maxY: 0 }
  let edges = 0
  for (const pixel of pixels) {
    const x = pixel % width
    const y = (pixel - x) / width
    box.minX = Math.min(box.minX, x)
    box.maxX = Math.max(box.maxX, x + 1)
    box.minY = Math.min(box.minY, y)
    box.maxY = Math.max(box.maxY, y + 1)
    for (const beside of [pixel - 1, pixel + 1, pixel - width, pixel + width])
      if (labels[beside] === ground) edges++
  }
  // A bar 3 wide and 20 high has 60 pixels and 46 edges, so 120 / 46 gives about 2.6; its ends
  // make it a little less than 3. Edges round holes count too, as these carry the ground's label.
  return { box, stroke: (2 * pixels.length) / edges }
}
