// Drawings that repeat along a line. Each stretch between two corners holds a whole number of them.
import type { Point } from '../../../src/shared/geometry/point'
import { ringLength } from '../../../src/shared/geometry/ring'
import type { Line } from '../body'
import { BAND_STEP } from '../columns/band'
import { SHORTEST_STITCH } from '../thread'
import { BendRoom } from './bend-room'
import { LegRoom } from './leg-room'
import { NarrowLeg } from './narrow-leg'
import { type TrackLeg, trackLegs } from './track'

/** A needle point of a drawing: how far along, in repeats, and how far to the right of the line, in document units. */
export type StampPoint = readonly [along: number, beside: number]

export interface Repeat {
  /** Counted along the whole line. */
  index: number
  /** Whether it is the first or the last one between two corners. */
  first: boolean
  last: boolean
  /** How many repeats lie between it and the corners at either end of its leg. */
  sinceCorner: number
  toCorner: number
  /** Drawn smaller than usual: with fewer needle points. */
  small: boolean
  /** It really has less room than usual, and isn't just small to look like the others. */
  narrow: boolean
}

export interface Drawing {
  /** The length of one repeat; it is stretched or squeezed until a whole number fits. */
  length: number
  needles: (repeat: Repeat) => readonly StampPoint[]
  /** Set for long figures: on curves they are so much shorter that the line turns no more than this along each, in radians. */
  turn?: number
  /** Where in a repeat the drawing crosses the line: a closed line begins and ends there, so that no stitch shows. */
  seam?: number
}

export interface Pattern {
  /** How far the drawings reach beside the line. */
  reach: number
  /** Their places beside the line meet on the diagonals of corners; else they stay square to the line. */
  mitred?: true
  /** Where the thread ends that leaves the line for a place beside it; absent, it always reaches the place. */
  reached?: (from: Point, place: Point) => Point
  /** Small drawings look so different that they don't mix with others: either nearly all are small or nearly none. */
  alike?: true
  /** All drawings are finer where most of the line leaves no room for them: among teeth as large as they are they would be a tangle. */
  finer?: true
  /** Sewn one after another, each along the whole line. */
  drawings: readonly Drawing[]
}

/** A small contour has at least so many figures, if need be smaller ones. Bands get narrower on its inside instead. */
const LEAST_REPEATS = 6
const SMALLEST_SCALE = 0.6
/** Fine drawings have this share of the usual size. */
const FINE = 0.5
/** On bands that are narrower than this share drawings are small. */
const SMALL = 0.9
/** Drawings that should look alike are all small where more than this share of the line is narrow, else only on bands narrower than that. */
const MOSTLY = 0.5
const SMALL_ALONE = 0.75
/** No curve makes repeats shorter than this, in document units. */
const SHORTEST_ON_BEND = 8

export function sewPattern(line: Line, { reach, mitred, reached, alike, finer, drawings }: Pattern): void {
  const { points, closed, thread } = line
  const longest = Math.max(...drawings.map(({ length }) => length))
  const room = closed && !mitred ? ringLength(points) / longest / LEAST_REPEATS : 1
  const usual = Math.min(1, Math.max(SMALLEST_SCALE, room))
  const usualLegs = trackLegs(line, reach * usual, mitred)
  const isFine = finer && narrowShare(usualLegs) > MOSTLY
  const scale = isFine ? usual * FINE : usual
  const legs = isFine ? trackLegs(line, reach * scale, mitred) : usualLegs
  const evenRooms = legs.map((leg) => {
    const room = new LegRoom(leg, mitred ? reach * scale : 0)
    return leg.narrows ? new NarrowLeg(room, leg) : room
  })
  const leastWidth = alike ? SMALL_ALONE : SMALL
  const allSmall = scale < SMALL || (alike && narrowShare(legs) > MOSTLY)
  for (const { length, needles, turn, seam = 0 } of drawings) {
    const rooms = turn ? legs.map((leg) => new BentLeg(leg, length, turn)) : evenRooms
    let index = 0
    legs.forEach((leg, i) => {
      const from = i === 0 && !leg.start ? seam : 0
      const to = i === legs.length - 1 && !leg.end ? seam : 0
      const count = Math.max(1, Math.round(rooms[i].whole / length / scale + from - to))
      const repeat = rooms[i].whole / (count - from + to)
      for (let k = 0; k < count + to; k++) {
        const narrow = leg.narrows && leg.widthAt(rooms[i].along((k + 0.5) * repeat)) < leastWidth
        const which: Repeat = {
          index: index++,
          first: k === 0,
          last: k === count - 1,
          sinceCorner: leg.start ? k : Number.MAX_SAFE_INTEGER,
          toCorner: leg.end ? count - k : Number.MAX_SAFE_INTEGER,
          small: allSmall || narrow,
          narrow,
        }
        for (const [along, beside] of needles(which)) {
          if (seam > 0 && (k + along < from || k + along > count + to)) continue
          const station = rooms[i].along((k + along - from) * repeat)
          const place = placeOn(legs, i, station, beside * scale, closed)
          const { x, y } =
            reached && beside !== 0 ? reached(placeOn(legs, i, station, 0, closed), place) : place
          // Squeezed drawings do without needle points that would lie in a heap.
          const dx = x - thread.x
          const dy = y - thread.y
          if (dx * dx + dy * dy < SHORTEST_STITCH * SHORTEST_STITCH) continue
          thread.to(x, y)
        }
      }
    })
  }
  if (!closed) thread.to(points[points.length - 1].x, points[points.length - 1].y)
}

/** How much of a line has no room for drawings of the usual size. */
function narrowShare(legs: readonly TrackLeg[]): number {
  let narrow = 0
  let whole = 0
  for (const leg of legs) {
    const steps = Math.max(1, Math.round(leg.length / BAND_STEP))
    whole += steps
    if (!leg.narrows) continue
    for (let i = 0; i < steps; i++) if (leg.widthAt(((i + 0.5) * leg.length) / steps) < SMALL) narrow++
  }
  return narrow / whole
}

/** A leg whose room is told in lengths, and is larger on curves. */
class BentLeg {
  readonly whole: number
  readonly #bends: BendRoom

  constructor(
    leg: TrackLeg,
    private readonly length: number,
    turn: number,
  ) {
    this.#bends = new BendRoom(leg, length, SHORTEST_ON_BEND, turn)
    this.whole = this.#bends.whole * length
  }

  along(room: number): number {
    return this.#bends.at(room / this.length).along
  }
}

/** What reaches beyond the end of a leg lies on the next one. */
function placeOn(
  legs: readonly TrackLeg[],
  leg: number,
  along: number,
  beside: number,
  closed: boolean,
): Point {
  const { length } = legs[leg]
  if (along > length && (closed || leg < legs.length - 1)) {
    return legs[(leg + 1) % legs.length].at(along - length, beside)
  }
  if (along < 0 && (closed || leg > 0)) {
    const before = legs[(leg || legs.length) - 1]
    return before.at(before.length + along, beside)
  }
  return legs[leg].at(along, beside)
}
