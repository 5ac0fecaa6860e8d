// The borders between parts, cut into pieces where three parts meet. Each piece is followed once, for both neighbours.
import type { Point } from '../../../../src/shared/geometry/point'
import { GROUND, type Parts } from '../parts/parts'
import type { EdgePlace } from './edge-place'
import { EAST, pixelBorders, STEP_X, STEP_Y, WEST } from './pixel-borders'

export interface BorderPiece {
  /** The parts on either side of someone who walks along the piece. */
  readonly left: number
  readonly right: number
  /** Corners of pixels, counted row by row. A closed piece has no ends. */
  readonly from: number | null
  readonly to: number | null
  /** One place for each pixel edge, where the two colours meet. */
  readonly places: Point[]
}

/** A piece as it is walked: backward, its sides and ends change places. */
export interface Walk {
  readonly piece: number
  readonly backward: boolean
}

export interface Borders {
  readonly pieces: readonly BorderPiece[]
  /** The rings of walks that keep a part on their right-hand side, one list for each part. */
  readonly rings: ReadonlyMap<number, readonly Walk[][]>
}

export function traceBorders(parts: Parts, placeOf: EdgePlace): Borders {
  const { pieces, walks, next } = cutPieces(parts, placeOf)
  const rings = new Map<number, Walk[][]>()
  const walked = new Set<Walk>()
  for (const first of walks) {
    const { left, right } = pieces[first.piece]
    const part = first.backward ? left : right
    if (part === GROUND || walked.has(first)) continue
    const ring: Walk[] = []
    let walk = first
    do {
      ring.push(walk)
      walked.add(walk)
      walk = next(walk)
    } while (walk !== first)
    rings.set(part, [...(rings.get(part) ?? []), ring])
  }
  return { pieces, rings }
}

/** All pieces, each forward and backward, and how one leads to the next round the part on its right. */
function cutPieces(parts: Parts, placeOf: EdgePlace) {
  const { columns, corners, junctions, leftOf, rightOf, hasBorder, onward } = pixelBorders(parts)
  const pieces: BorderPiece[] = []
  const walks: Walk[] = []
  /** The walks by the way in which they leave a junction: four for each pixel corner. */
  const walksOut = new Map<number, Walk>()
  /** The way that leads back from where a walk arrives. */
  const waysBack = new Map<Walk, number>()
  /** The left ends of all edges that were followed east or west: every closed piece has some. */
  const isFollowed = new Uint8Array(columns * (parts.height + 1))

  const follow = (start: number, startWay: number, closed: boolean) => {
    const [startX, startY] = [start % columns, Math.floor(start / columns)]
    const places: Point[] = []
    let [x, y, way, corner] = [startX, startY, startWay, start]
    for (;;) {
      if (way === EAST || way === WEST) isFollowed[way === EAST ? corner : corner - 1] = 1
      places.push(placeOf(x, y, way))
      x += STEP_X[way]
      y += STEP_Y[way]
      corner = y * columns + x
      if (!closed && junctions.has(corner)) break
      way = onward(x, y, way)
      if (closed && corner === start && way === startWay) break
    }
    const ends = closed ? { from: null, to: null } : { from: start, to: corner }
    const [forward, backward] = [false, true].map((backward) => ({ piece: pieces.length, backward }))
    pieces.push({
      left: leftOf(startX, startY, startWay),
      right: rightOf(startX, startY, startWay),
      ...ends,
      places,
    })
    walks.push(forward, backward)
    if (closed) return
    const [wayOut, wayBack] = [start * 4 + startWay, corner * 4 + ((way + 2) % 4)]
    walksOut.set(wayOut, forward).set(wayBack, backward)
    waysBack.set(forward, wayBack).set(backward, wayOut)
  }

  for (const corner of junctions) {
    const [x, y] = [corner % columns, Math.floor(corner / columns)]
    for (let way = 0; way < 4; way++)
      if (hasBorder(x, y, way) && !walksOut.has(corner * 4 + way)) follow(corner, way, false)
  }
  for (const corner of corners) {
    const [x, y] = [corner % columns, Math.floor(corner / columns)]
    if (hasBorder(x, y, EAST) && !isFollowed[corner]) follow(corner, EAST, true)
  }

  /** The first way out, counted from the right-hand side. */
  const next = (walk: Walk): Walk => {
    const back = waysBack.get(walk)
    if (back === undefined) return walk
    for (const turn of [3, 2, 1]) {
      const found = walksOut.get(back - (back % 4) + ((back + turn) % 4))
      if (found) return found
    }
    throw new Error('A border ends without a way on.')
  }
  return { pieces, walks, next }
}
