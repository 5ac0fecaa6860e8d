// The lines of an engraving: as many as leave cloth between one another, those that touch as one walk of the needle.
import { type Point, pointDistance } from '../../../../src/shared/geometry/point'
import { polylineSimplified } from '../../../../src/shared/geometry/polyline-simplified'
import { ringLength } from '../../../../src/shared/geometry/ring'
import { type Chain, skeletonChains, walkedThereAndBack } from './centre-line'
import { distances, STRAIGHT } from './pixel-distances'
import { type Mask, thin } from './thinned-part'

/** From the middle of one line to that of the next. */
const PITCH_MM = 0.75
const NEAR_AREA_MM = 0.3
const SHORTEST_LINE_MM = 1.6
const STRAYED_MM = 0.06
/** Lines that go on at a fork turn by no more than this, as a cosine. */
const ONWARD = 0.6
/** A line that crosses others, or begins at one, is so near to them for this many pitches. */
const CROSSING = 1.5

type Line = readonly Point[]

/** Closed walks over the thin strokes of a mask, which are taken from it; `area` is what is sewn broadly. */
export function engravedLines(strokes: Mask, area: Uint8Array, perMm: number): readonly Line[] {
  const { width, inside } = strokes
  const fromArea = distances(width, area, 1)
  const { chains, places } = chainsOf(strokes)
  const kept = withRoom(strokesOf(chains, places.length), fromArea, width, perMm)
  inside.fill(0)
  for (const line of kept) {
    for (let i = 0; i < line.length; i++) {
      const { x, y } = line[i]
      const next = line[Math.min(i + 1, line.length - 1)]
      for (const part of [0, 0.5])
        inside[Math.floor(y + (next.y - y) * part) * width + Math.floor(x + (next.x - x) * part)] = 1
    }
  }
  return walks(chainsOf(strokes), STRAYED_MM * perMm).filter(
    (walk) => ringLength(walk) > 1.5 * SHORTEST_LINE_MM * perMm,
  )
}

interface Network {
  readonly chains: readonly Chain[]
  readonly places: readonly Point[]
}

function chainsOf(mask: Mask): Network {
  if (!mask.inside.includes(1)) return { chains: [], places: [] }
  thin(mask)
  const { chains, places, ring } = skeletonChains(mask, (pixel) => ({
    x: (pixel % mask.width) + 0.5,
    y: Math.floor(pixel / mask.width) + 0.5,
  }))
  return ring
    ? { chains: [{ from: 0, to: 0, line: [...ring, ring[0]] }], places: [ring[0]] }
    : { chains, places }
}

/** One for all lines that touch. */
function walks({ chains, places }: Network, within: number): readonly Line[] {
  const at = places.map((): number[] => [])
  chains.forEach(({ from, to }, chain) => {
    at[from].push(chain)
    at[to].push(chain)
  })
  const numbers = new Int32Array(places.length).fill(-1)
  return places.flatMap((_, first) => {
    if (numbers[first] >= 0) return []
    const nodes = [first]
    const own = new Set<number>()
    numbers[first] = 0
    for (const node of nodes) {
      for (const chain of at[node]) {
        own.add(chain)
        for (const next of [chains[chain].from, chains[chain].to]) {
          if (numbers[next] >= 0) continue
          numbers[next] = nodes.length
          nodes.push(next)
        }
      }
    }
    const touching = [...own].map((chain): Chain => {
      const { from, to, line } = chains[chain]
      return { from: numbers[from], to: numbers[to], line: polylineSimplified(line, within) }
    })
    const walk = touching.length ? walkedThereAndBack(touching, nodes.length) : []
    return walk.length > 1 ? [walk] : []
  })
}

/** At each fork the two lines that go on most nearly straight are one stroke. */
function strokesOf(chains: readonly Chain[], nodeCount: number): readonly Line[] {
  interface End {
    readonly chain: number
    readonly last: boolean
    readonly way: Point
  }
  const at = Array.from({ length: nodeCount }, (): End[] => [])
  const wayFrom = (line: readonly Point[]): Point => {
    const to = line[Math.min(6, line.length - 1)]
    const length = pointDistance(line[0], to) || 1
    return { x: (to.x - line[0].x) / length, y: (to.y - line[0].y) / length }
  }
  chains.forEach(({ from, to, line }, chain) => {
    at[from].push({ chain, last: false, way: wayFrom(line) })
    at[to].push({ chain, last: true, way: wayFrom(line.toReversed()) })
  })
  /** For both ends of each chain the end that goes on there. */
  const onward = new Int32Array(2 * chains.length).fill(-1)
  const name = ({ chain, last }: End) => 2 * chain + Number(last)
  for (const ends of at) {
    const pairs = ends
      .flatMap((a, i) =>
        ends.slice(i + 1).map((b) => ({ a, b, turn: -(a.way.x * b.way.x + a.way.y * b.way.y) })),
      )
      .filter(({ a, b, turn }) => turn > ONWARD && a.chain !== b.chain)
      .sort((a, b) => b.turn - a.turn)
    for (const { a, b } of pairs) {
      if (onward[name(a)] >= 0 || onward[name(b)] >= 0) continue
      onward[name(a)] = name(b)
      onward[name(b)] = name(a)
    }
  }
  const used = new Uint8Array(chains.length)
  const strokes: Line[] = []
  const follow = (start: number) => {
    const line: Point[] = []
    for (let end = start; end >= 0 && !used[end >> 1]; end = onward[end ^ 1]) {
      used[end >> 1] = 1
      const piece = chains[end >> 1].line
      for (const point of end & 1 ? piece.toReversed() : piece) line.push(point)
    }
    if (line.length > 1) strokes.push(line)
  }
  for (let end = 0; end < onward.length; end++) if (onward[end] < 0) follow(end)
  for (let end = 0; end < onward.length; end++) follow(end)
  return strokes
}

/** The longest lines first, each as far as it keeps away from areas and from the lines before it. */
function withRoom(
  all: readonly Line[],
  fromArea: Uint16Array,
  width: number,
  perMm: number,
): readonly Line[] {
  const height = fromArea.length / width
  const pitch = PITCH_MM * perMm
  const taken = new Uint8Array(fromArea.length)
  const cell = ({ x, y }: Point) => Math.floor(y) * width + Math.floor(x)
  const kept: Line[] = []
  const reach = Math.ceil(pitch)
  const take = ({ x, y }: Point) => {
    for (let dy = -reach; dy <= reach; dy++) {
      for (let dx = -reach; dx <= reach; dx++) {
        const [px, py] = [Math.floor(x) + dx, Math.floor(y) + dy]
        if (dx * dx + dy * dy < pitch * pitch && px >= 0 && py >= 0 && px < width && py < height)
          taken[py * width + px] = 1
      }
    }
  }
  const least = SHORTEST_LINE_MM * perMm
  for (const line of all.toSorted((a, b) => b.length - a.length)) {
    if (line.length < least) break
    const free = line.map(
      (point) => !taken[cell(point)] && fromArea[cell(point)] > NEAR_AREA_MM * perMm * STRAIGHT,
    )
    passOver(free, CROSSING * pitch)
    const found: Line[] = []
    for (let from = 0; from < line.length; from++) {
      if (!free[from]) continue
      let to = from
      while (to < line.length && free[to]) to++
      // a line that begins at another or at an area touches it
      const begin = from <= CROSSING * pitch ? 0 : from
      const end = line.length - to <= CROSSING * pitch ? line.length : to
      if (to - from > least / 2 && end - begin > least) found.push(line.slice(begin, end))
      from = to
    }
    for (const piece of found) {
      kept.push(piece)
      for (let i = 0; i < piece.length; i += 2) take(piece[i])
    }
  }
  return kept
}

/** Lines cross each other. */
function passOver(free: boolean[], most: number): void {
  for (let from = 1; from < free.length; from++) {
    if (free[from] || !free[from - 1]) continue
    let to = from
    while (to < free.length && !free[to]) to++
    if (to < free.length && to - from <= most) free.fill(true, from, to)
    from = to
  }
}
