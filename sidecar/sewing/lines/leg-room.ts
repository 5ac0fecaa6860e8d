// How much room the repeats of a pattern have on a leg of its track.
import type { TrackCorner, TrackLeg } from './track'

/** The tangent of half the turn, which is 1 at a right angle: inside sharper corners than this there is little room. */
const SHARP = 1.2
/** The share of the usual room for repeats that there is in a sharp corner, and on the mean beside it. */
const ROOM_AT_CORNER = 0.35
const MEAN_ROOM = (1 + ROOM_AT_CORNER) / 2

/** Next to a sharp corner a band shares its inside with the leg beyond, and repeats lie further apart. */
export class LegRoom {
  readonly whole: number
  readonly #start: number
  readonly #end: number

  constructor(
    private readonly leg: TrackLeg,
    reach: number,
  ) {
    const shared = (corner: TrackCorner | null) =>
      corner && corner.slant > SHARP ? Math.min(leg.length / 2, reach * corner.slant) : 0
    this.#start = shared(leg.start)
    this.#end = shared(leg.end)
    this.whole = leg.length - (1 - MEAN_ROOM) * (this.#start + this.#end)
  }

  /** How far along the leg lies the place up to which there is so much room. */
  along(room: number): number {
    const left = this.whole - room
    if (room >= 0 && room < MEAN_ROOM * this.#start) return fromCorner(room, this.#start)
    if (left >= 0 && left < MEAN_ROOM * this.#end) return this.leg.length - fromCorner(left, this.#end)
    if (room < 0) return room
    return room + (1 - MEAN_ROOM) * this.#start + (left < 0 ? (1 - MEAN_ROOM) * this.#end : 0)
  }
}

/** The room grows evenly from the share at a corner to the whole of it. */
const fromCorner = (room: number, zone: number): number => {
  const grows = (1 - ROOM_AT_CORNER) / zone
  return (Math.sqrt(ROOM_AT_CORNER ** 2 + 2 * grows * room) - ROOM_AT_CORNER) / grows
}
