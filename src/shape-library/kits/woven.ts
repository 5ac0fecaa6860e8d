// Bands that pass over and under one another, and bands that turn at right angles, as in Greek keys.
import { type Point, pointDistance } from '../../shared/geometry/point'
import { polylineCrossings, polylinePart, polylineStations } from '../../shared/geometry/polyline'
import { ringIsClockwise } from '../../shared/geometry/ring'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorRight,
  vectorSum,
  vectorUnit,
} from '../../shared/geometry/vector'
import {
  band,
  behind,
  fused,
  inset,
  joined,
  k,
  type Node,
  type Piece,
  single,
  strip,
  stroke,
} from '../drawing'

/** A band with its middle line. */
export interface Band {
  readonly piece: Piece
  readonly line: readonly Point[]
  readonly width: number
  readonly isLoop: boolean
}

/** A band that closes: a link, a heart, one side of a knot. */
export function loopBand(outline: Piece, width: number): Band {
  const middle = fused(outline)
  return { piece: band(width, inset(middle, -width / 2)), line: middle.nodes, width, isLoop: true }
}

export function openBand(way: Piece, width: number): Band {
  return { piece: stroke(width, way, 'butt'), line: way.nodes, width, isLoop: false }
}

/** Where two bands cross, and the ways in which they do. */
export interface BandCrossing extends Point {
  readonly first: Vector
  readonly second: Vector
}

/**
 * What is seen of bands that cross one another: at each crossing one of two is cut, with a gap on either side of the
 * other.
 * @param isOver whether the band that stands first in the list passes over
 */
export function woven(
  bands: readonly Band[],
  isOver: (crossing: BandCrossing) => boolean,
  gap = 2.4,
): Piece[] {
  const bridges = bands.map((): Piece[] => [])
  bands.forEach((first, a) => {
    bands.slice(a + 1).forEach((second, i) => {
      const lines = [closedLine(first), closedLine(second)]
      for (const { point, alongLine, alongPath } of polylineCrossings(lines[0], lines[1])) {
        const crossing = {
          ...point,
          first: heading(lines[0], alongLine),
          second: heading(lines[1], alongPath),
        }
        const [over, under, place] = isOver(crossing) ? [first, a + 1 + i, alongLine] : [second, a, alongPath]
        bridges[under].push(bridge(over, place, 1.25 * (over.width + gap)))
      }
    })
  })
  return bands.flatMap(({ piece }, i) => behind(piece, bridges[i], { gap }))
}

const closedLine = ({ line, isLoop }: Band): readonly Point[] => (isLoop ? [...line, line[0]] : line)

function heading(line: readonly Point[], place: number): Vector {
  const before = Math.floor(place)
  return vectorUnit(vectorBetween(line[before], line[before + 1]))
}

/** The stretch of a band that reaches so far to either side of a place on it. */
function bridge({ line, width, isLoop }: Band, place: number, reach: number): Piece {
  const before = Math.floor(place)
  const whole = isLoop ? [...line, ...line, ...line] : line
  const from = isLoop ? before + line.length : before
  const stations = polylineStations(whole)
  const at = stations[from] + (place - before) * pointDistance(whole[from], whole[from + 1])
  const end = stations[whole.length - 1]
  return stroke(width, polylinePart(whole, Math.max(0, at - reach), Math.min(end, at + reach)), 'butt')
}

const TURNS = { u: [0, -1], r: [1, 0], d: [0, 1], l: [-1, 0] } as const

/** The way of a key: keyWay(0, 'u3 r3 d2 l2', 8) goes up by three steps of 8, then to the right, down and back. */
export function keyWay(x: number, turns: string, step: number): Node[] {
  const way: Node[] = [{ x, y: 0 }]
  for (const turn of turns.split(' ')) {
    const [across, down] = TURNS[turn[0] as keyof typeof TURNS]
    const length = Number(turn.slice(1)) * step
    const last = way[way.length - 1]
    way.push({ x: last.x + across * length, y: last.y + down * length })
  }
  return way
}

/** A band along a way with right angles, its ends squared so that it joins others. */
export const bar = (width: number, way: Iterable<Node>): Piece => strip(width, way, 'square')

/** Straight-edged pieces that overlap, as one; what they run round stays open. */
export const lattice = (...pieces: readonly (Piece | readonly Piece[])[]): Piece =>
  single(joined(...pieces.flat()))

/** A polygon with each side moved inwards by its own distance: the windows between bars. */
export function barredWindow(polygon: Piece, ...distances: readonly number[]): Piece {
  const { nodes } = polygon
  const side = ringIsClockwise(nodes) ? 1 : -1
  const moved = nodes.map((from, i) => {
    const ahead = vectorUnit(vectorBetween(from, nodes[(i + 1) % nodes.length]))
    const inwards = vectorRight(ahead)
    const distance = side * distances[i % distances.length]
    return { ahead, start: vectorSum(from, { x: inwards.x * distance, y: inwards.y * distance }) }
  })
  return k`${moved.map(({ ahead, start }, i): Node => {
    const before = moved[(i + moved.length - 1) % moved.length]
    const share = vectorCross(vectorBetween(before.start, start), ahead) / vectorCross(before.ahead, ahead)
    return { x: before.start.x + before.ahead.x * share, y: before.start.y + before.ahead.y * share }
  })}`.cornered()
}
