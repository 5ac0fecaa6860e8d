// A thin stroke that is sewn as a line: one line along its middle, walked there and back, in place of both its sides.
import type { Box } from '../../../../src/shared/geometry/box'
import { type Point, pointBetween, pointDistance } from '../../../../src/shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../../src/shared/geometry/polyline'
import { polylineSimplified, ringSimplified } from '../../../../src/shared/geometry/polyline-simplified'
import { ringCentroid, ringLength } from '../../../../src/shared/geometry/ring'
import { vectorBetween, vectorScaled, vectorSum, vectorUnit } from '../../../../src/shared/geometry/vector'
import type { Parts } from '../parts/parts'
import { smoothLine } from '../pieces/smooth-line'
import { around, type Mask, thin } from './thinned-part'

export interface Chain {
  readonly from: number
  readonly to: number
  readonly line: readonly Point[]
}

/** The middle of a stroke runs from pixel to pixel: it is known no better than this, and smoothed over so many pixels. */
const KNOWN_TO = 0.5
const SMOOTHING = 2
/** A fork is no larger, to either side: where forks lie densely, all of them would be one, and each line a ray of it. */
const FORK = 1

/**
 * A closed walk over the middle of a part about so `wide`, in steps that stay within the tolerance. Ends that stand out less than
 * `shortest`, as the bar of a small t does, are made so long, and so are the legs of small rings.
 */
export function centreLine(
  parts: Parts,
  part: number,
  box: Box,
  wide: number,
  tolerance: number,
  shortest = 0,
): Point[] {
  const { mask, left, top } = partMask(parts, part, box)
  thin(mask)
  const place = (pixel: number): Point => ({
    x: left + (pixel % mask.width) + 0.5,
    y: top + Math.floor(pixel / mask.width) + 0.5,
  })
  const { chains, places, ring } = skeletonChains(mask, place)
  const within = Math.max(KNOWN_TO, tolerance)
  if (ring) {
    const simple = ringSimplified(ring, within)
    return ringLength(simple) < shortest * simple.length ? smallRing(ring, shortest) : simple
  }
  const simple = withEndsOf(shortest, withoutSpurs(chains, wide)).map((chain) => ({
    ...chain,
    line: polylineSimplified(chain.line, within),
  }))
  return walkedThereAndBack(simple, places.length)
}

/** Of even legs that are no shorter, and four at least: a triangle is no ring. */
function smallRing(ring: readonly Point[], shortest: number): Point[] {
  const legs = Math.max(4, Math.floor(ringLength(ring) / shortest))
  const points = polylineResampled([...ring, ring[0]], legs + 1).slice(1)
  const larger = Math.max(1, (shortest * legs) / ringLength(points))
  const middle = ringCentroid(points)
  return points.map((point) => pointBetween(middle, point, larger))
}

/** How many lines meet at each node. */
function lineCounts(chains: readonly Chain[]): ReadonlyMap<number, number> {
  const lines = new Map<number, number>()
  for (const { from, to } of chains)
    for (const node of [from, to]) lines.set(node, (lines.get(node) ?? 0) + 1)
  return lines
}

function withEndsOf(shortest: number, chains: readonly Chain[]): readonly Chain[] {
  const lines = lineCounts(chains)
  return chains.map((chain) => {
    const { from, to, line } = chain
    const missing = shortest - polylineLength(line)
    const ends = [lines.get(from) === 1, lines.get(to) === 1]
    if (missing <= 0 || ends[0] === ends[1]) return chain
    const outwards = ends[1] ? line : line.toReversed()
    const [root, tip] = [outwards[0], outwards[outwards.length - 1]]
    const way = vectorScaled(vectorUnit(vectorBetween(root, tip)), missing)
    const longer = [...outwards, vectorSum(tip, way)]
    return { ...chain, line: ends[1] ? longer : longer.toReversed() }
  })
}

/** A bump in the edge of a stroke leaves a short line of its own beside the middle. */
function withoutSpurs(chains: readonly Chain[], wide: number): readonly Chain[] {
  const lines = lineCounts(chains)
  const isSpur = ({ from, to, line }: Chain) => {
    const [fewer, more] = [lines.get(from) ?? 0, lines.get(to) ?? 0].sort((a, b) => a - b)
    return fewer === 1 && more > 2 && polylineLength(line) < wide
  }
  return chains.filter((chain) => !isSpur(chain))
}

function partMask({ width, height, pixels }: Parts, part: number, box: Box) {
  // borders may lie a pixel beside those of the pixels
  const left = Math.max(0, Math.floor(box.minX) - 1)
  const right = Math.min(width - 1, Math.ceil(box.maxX))
  const top = Math.max(0, Math.floor(box.minY) - 1)
  const bottom = Math.min(height - 1, Math.ceil(box.maxY))
  const maskWidth = right - left + 3
  const inside = new Uint8Array(maskWidth * (bottom - top + 3))
  for (let y = top; y <= bottom; y++) {
    for (let x = left; x <= right; x++) {
      if (pixels[y * width + x] === part) inside[(y - top + 1) * maskWidth + x - left + 1] = 1
    }
  }
  return { mask: { width: maskWidth, inside }, left: left - 1, top: top - 1 }
}

/** The lines between the ends and the forks of a thinned drawing. One without either is a ring. */
export function skeletonChains({ width, inside }: Mask, place: (pixel: number) => Point) {
  const steps = around(width)
  const besides = (pixel: number) => steps.map((step) => pixel + step).filter((other) => inside[other])
  const nodes = new Map<number, number>()
  const places: Point[] = []
  const pixels: number[] = []
  for (let pixel = 0; pixel < inside.length; pixel++) if (inside[pixel]) pixels.push(pixel)

  const isNear = (pixel: number, other: number) =>
    Math.abs((pixel % width) - (other % width)) <= FORK &&
    Math.abs(Math.floor(pixel / width) - Math.floor(other / width)) <= FORK

  // pixels of a fork that touch are one
  for (const pixel of pixels) {
    if (nodes.has(pixel) || besides(pixel).length === 2) continue
    const fork = [pixel]
    nodes.set(pixel, places.length)
    for (const member of fork) {
      for (const other of besides(member)) {
        if (nodes.has(other) || besides(other).length < 3 || besides(pixel).length < 3) continue
        if (!isNear(pixel, other)) continue
        nodes.set(other, places.length)
        fork.push(other)
      }
    }
    const points = fork.map(place)
    places.push({
      x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
      y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
    })
  }
  if (places.length === 0)
    return { chains: [], places, ring: smoothLine(ringOf(pixels, besides).map(place), true, SMOOTHING) }

  const seen = new Set<number>()
  /** Forks beside one another. */
  const joined = new Set<number>()
  const chains: Chain[] = []
  const walkFrom = (start: number, from: number) => {
    for (const first of besides(start)) {
      const direct = nodes.get(first)
      if (direct !== undefined) {
        const pair = from * places.length + direct
        if (direct > from && !joined.has(pair))
          chains.push({ from, to: direct, line: [places[from], places[direct]] })
        joined.add(pair)
        continue
      }
      if (seen.has(first)) continue
      const walked = [first]
      let before = start
      let at = first
      for (;;) {
        seen.add(at)
        const next = besides(at).find((other) => other !== before) as number
        before = at
        at = next
        if (nodes.has(at)) break
        walked.push(at)
      }
      const to = nodes.get(at) as number
      chains.push({
        from,
        to,
        line: smoothLine([places[from], ...walked.map(place), places[to]], false, SMOOTHING),
      })
    }
  }
  for (const [start, from] of nodes) walkFrom(start, from)
  // rings beside other lines begin anywhere
  for (const pixel of pixels) {
    if (nodes.has(pixel) || seen.has(pixel)) continue
    nodes.set(pixel, places.length)
    places.push(place(pixel))
    walkFrom(pixel, places.length - 1)
  }
  return { chains, places, ring: null }
}

function ringOf(pixels: readonly number[], besides: (pixel: number) => number[]): number[] {
  const ring = [pixels[0]]
  for (let next = besides(pixels[0])[0]; next !== pixels[0]; ) {
    ring.push(next)
    next = besides(next).find((other) => other !== ring[ring.length - 2]) as number
  }
  return ring
}

/** Every line is walked twice, so that all look alike, and the walk ends where it began. */
export function walkedThereAndBack(chains: readonly Chain[], nodeCount: number): Point[] {
  const at = Array.from({ length: nodeCount }, (): number[] => [])
  chains.forEach(({ from, to }, i) => {
    at[from].push(i)
    if (to !== from) at[to].push(i)
  })
  // a ring whose spurs are gone has no end, and nodes that no line leads to any more
  const end = at.findIndex((list) => list.length === 1)
  const begin = Math.max(0, end < 0 ? at.findIndex((list) => list.length > 0) : end)
  const walk: Point[] = []
  const go = (line: readonly Point[]) => {
    for (const point of line) {
      const last = walk[walk.length - 1]
      if (!last || pointDistance(last, point) > 0.01) walk.push(point)
    }
  }
  const walked = new Uint8Array(chains.length)
  const reached = new Uint8Array(nodeCount)
  reached[begin] = 1
  /** The nodes on the way, each with the line back from it. */
  const way: { node: number; back: readonly Point[] }[] = [{ node: begin, back: [] }]
  for (let here = way.at(-1); here; here = way.at(-1)) {
    const { node, back } = here
    const next = at[node].find((chain) => !walked[chain])
    if (next === undefined) {
      go(back)
      way.pop()
      continue
    }
    walked[next] = 1
    const { from, to, line } = chains[next]
    const there = from === node ? line : line.toReversed()
    const other = from === node ? to : from
    go(there)
    if (reached[other]) go(there.toReversed())
    else {
      reached[other] = 1
      way.push({ node: other, back: there.toReversed() })
    }
  }
  if (walk.length > 1 && pointDistance(walk[0], walk[walk.length - 1]) < 0.01) walk.pop()
  return walk
}
