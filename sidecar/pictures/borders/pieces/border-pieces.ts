// The borders between parts, cut into pieces where three parts meet. Each piece is followed once, for both neighbours.
import type { Point } from '../../../../src/shared/geometry/point'
import { GROUND, type Parts } from '../parts/parts'
import type { EdgePlace } from './edge-place'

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

const EAST = 0
const SOUTH = 1
const WEST = 2
const NORTH = 3
const STEP_X = [1, 0, -1, 0]
const STEP_Y = [0, 1, 0, -1]

export function traceBorders(parts: Parts, placeOf: EdgePlace): Borders {
  const { width, height, pixels, threads, joinsBefore } = parts
  const columns = width + 1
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

  // Pixel corners with a border: not all four pixels round them are of one part.
  const corners: number[] = []
  const junctions = new Set<number>()
  for (let y = 0; y <= height; y++) {
    let a: number = GROUND
    let c: number = GROUND
    for (let x = 0; x <= width; x++) {
      const b = x < width && y > 0 ? pixels[(y - 1) * width + x] : GROUND
      const d = x < width && y < height ? pixels[y * width + x] : GROUND
      if (a !== b || a !== c || a !== d) {
        const corner = y * columns + x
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

  const pieces: BorderPiece[] = []
  /** Ways out of junctions that begin or end a piece: four for each pixel corner. */
  const walksOut = new Map<number, Walk>()
  const seen = new Uint8Array(columns * (height + 1))
  /** Edges are known by the corner above or left of them. */
  const edgeSeen = (x: number, y: number, way: number): boolean => {
    const corner =
      way === WEST ? y * columns + x - 1 : way === NORTH ? (y - 1) * columns + x : y * columns + x
    const bit = way === EAST || way === WEST ? 1 : 2
    if (seen[corner] & bit) return true
    seen[corner] |= bit
    return false
  }

  const follow = (startX: number, startY: number, startWay: number, closed: boolean) => {
    if (edgeSeen(startX, startY, startWay)) return
    const places: Point[] = []
    const start = startY * columns + startX
    let [x, y, way] = [startX, startY, startWay]
    for (;;) {
      places.push(placeOf(x, y, way))
      x += STEP_X[way]
      y += STEP_Y[way]
      const corner = y * columns + x
      if (closed ? corner === start && onward(x, y, way) === startWay : junctions.has(corner)) break
      way = onward(x, y, way)
      edgeSeen(x, y, way)
    }
    const piece = pieces.length
    const end = y * columns + x
    pieces.push({
      left: leftOf(startX, startY, startWay),
      right: rightOf(startX, startY, startWay),
      from: closed ? null : start,
      to: closed ? null : end,
      places,
    })
    if (closed) return
    walksOut.set(start * 4 + startWay, { piece, backward: false })
    walksOut.set(end * 4 + ((way + 2) % 4), { piece, backward: true })
    arrivals.set(piece * 2, way)
    arrivals.set(piece * 2 + 1, (startWay + 2) % 4)
  }
  /** The way in which each walk arrives at its end. */
  const arrivals = new Map<number, number>()

  for (const corner of junctions) {
    const [x, y] = [corner % columns, Math.floor(corner / columns)]
    for (let way = 0; way < 4; way++) if (hasBorder(x, y, way)) follow(x, y, way, false)
  }
  for (const corner of corners) {
    const [x, y] = [corner % columns, Math.floor(corner / columns)]
    if (hasBorder(x, y, EAST)) follow(x, y, EAST, true)
  }

  /** The next walk round the part on the right: the first way out, counted from the right-hand side. */
  const next = ({ piece, backward }: Walk): Walk => {
    const { from, to } = pieces[piece]
    const corner = (backward ? from : to) as number
    const way = arrivals.get(piece * 2 + (backward ? 1 : 0)) as number
    for (const turn of [1, 0, 3]) {
      const walk = walksOut.get(corner * 4 + ((way + turn) % 4))
      if (walk) return walk
    }
    throw new Error('A border ends without a way on.')
  }

  const rings = new Map<number, Walk[][]>()
  const walked = new Set<number>()
  pieces.forEach(({ left, right, from }, piece) => {
    for (const backward of [false, true]) {
      const part = backward ? left : right
      if (part === GROUND || walked.has(piece * 2 + (backward ? 1 : 0))) continue
      const ring: Walk[] = []
      let walk: Walk = { piece, backward }
      do {
        ring.push(walk)
        walked.add(walk.piece * 2 + (walk.backward ? 1 : 0))
        if (from === null) break
        walk = next(walk)
      } while (walk.piece !== piece || walk.backward !== backward)
      rings.set(part, [...(rings.get(part) ?? []), ring])
    }
  })
  return { pieces, rings }
}
