// The rings of a letter parted along its cuts, so that each ring that is left runs round one piece without holes.
import { pointBetween, pointDistance } from '../../src/shared/geometry/point'
import { ringContains, ringSignedArea } from '../../src/shared/geometry/ring'
import type { Cut } from './cuts'
import type { Node } from './nodes'

export type Piece = readonly Node[]

/** The two sides of a cut stand apart by twice this, in units, so that a ring never touches itself. */
const LIP = 0.01

export function cutPieces(outline: readonly (readonly Node[])[], cuts: readonly Cut[]): Piece[] {
  let rings: Node[][] = outline.map((ring) => [...ring])
  const cutBetween = (from: Node, to: Node) => {
    const a = rings.find((ring) => ring.includes(from))
    const b = rings.find((ring) => ring.includes(to))
    if (!a || !b || from === to) return
    const parted = a === b ? ringParted(a, a.indexOf(from), a.indexOf(to)) : [ringsJoined(a, b, from, to)]
    rings = [...rings.filter((ring) => ring !== a && ring !== b), ...parted]
  }
  for (const [from, to] of cuts) cutBetween(outline[from.ring][from.node], outline[to.ring][to.node])

  // A hole that no cut has opened is the eye of a closed stroke, like that of an O: the stroke needs a start.
  for (;;) {
    const hole = rings.find((ring) => ringSignedArea(ring) < 0)
    if (!hole) return rings
    // of rings within rings the nearest
    const [around] = rings
      .filter((ring) => ring !== hole && ringSignedArea(ring) > 0 && ringContains(ring, hole[0]))
      .sort((a, b) => ringSignedArea(a) - ringSignedArea(b))
    if (!around) return rings.filter((ring) => ringSignedArea(ring) > 0)
    cutBetween(...seam(hole, around))
  }
}

/** Cut from one node of a ring to another, it falls into two. */
export function ringParted(ring: readonly Node[], from: number, to: number): [Node[], Node[]] {
  const [a, b] = from < to ? [from, to] : [to, from]
  const first = ring.slice(a, b + 1)
  const second = [...ring.slice(b), ...ring.slice(0, a + 1)]
  for (const part of [first, second]) part[part.length - 1] = { ...part[part.length - 1], cut: true }
  return [first, second]
}

/** Cut from a hole to the ring round it, both become one ring, which runs along the cut on its way in and out. */
function ringsJoined(a: readonly Node[], b: readonly Node[], from: Node, to: Node): Node[] {
  const roundFrom = (ring: readonly Node[], start: Node) => {
    const at = ring.indexOf(start)
    const next = ring[(at + 1) % ring.length]
    const last = ring[(at + ring.length - 1) % ring.length]
    return [
      { ...apart(start, next), cut: start.cut },
      ...ring.slice(at + 1),
      ...ring.slice(0, at),
      { ...apart(start, last), cut: true },
    ]
  }
  return [...roundFrom(a, from), ...roundFrom(b, to)]
}

const apart = (from: Node, towards: Node) =>
  pointBetween(from, towards, Math.min(0.3, LIP / Math.max(LIP, pointDistance(from, towards))))

/** How much thicker a place may be that lies where a pen would start: at the top. */
const AT_THE_TOP = 1

/** Across the thinnest place of the stroke round a hole, best at its top. */
function seam(hole: readonly Node[], around: readonly Node[]): [Node, Node] {
  const middle = {
    x: hole.reduce((sum, { x }) => sum + x, 0) / hole.length,
    y: hole.reduce((sum, { y }) => sum + y, 0) / hole.length,
  }
  let best: [Node, Node] = [hole[0], around[0]]
  let least = Infinity
  for (const from of hole) {
    const up = (middle.y - from.y) / Math.max(1e-6, pointDistance(middle, from))
    const wrongSide = (1 - up) / 2
    for (const to of around) {
      const cost = pointDistance(from, to) * (1 + AT_THE_TOP * wrongSide)
      if (cost >= least) continue
      least = cost
      best = [from, to]
    }
  }
  return best
}
