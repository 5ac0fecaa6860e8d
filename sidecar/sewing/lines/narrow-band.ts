// Bands of figures are narrower where their line has little room beside it: on thin legs, among the teeth of a gear.
import { BAND_STEP } from '../columns/band'
import type { LegRoom } from './leg-room'
import { LineRoom } from './line-room'
import type { TrackLeg, TrackLine } from './track'

/** A band has its whole width where there is so many times its reach of room. */
const ROOMY = 1.2
/** Nowhere is it narrower than this share of it. */
const NARROWEST = 0.4

/** The share of its width that a band keeps at a place. */
export type Narrowed = (along: number) => number

/** What a band that reaches so far keeps along its line; nothing where it has room everywhere. */
export const narrowedBand = (line: TrackLine, reach: number): Narrowed | null =>
  new LineRoom(line, ROOMY * reach).shares(NARROWEST)

/** The same for each leg. */
export function narrowedLegs(narrowed: Narrowed, legs: readonly TrackLeg[]): Narrowed[] {
  let start = 0
  return legs.map(({ length }) => {
    const from = start
    start += length
    return (along) => narrowed(from + along)
  })
}

/** A leg whose repeats are shorter where its band is narrower. */
export class NarrowLeg {
  readonly whole: number
  readonly #sums = [0]
  readonly #step: number

  constructor(
    private readonly room: LegRoom,
    length: number,
    narrowed: Narrowed,
  ) {
    const steps = Math.max(1, Math.round(length / BAND_STEP))
    this.#step = room.whole / steps
    for (let i = 0; i < steps; i++) {
      this.#sums.push(this.#sums[i] + this.#step / Math.sqrt(narrowed(room.along((i + 0.5) * this.#step))))
    }
    this.whole = this.#sums[steps]
  }

  along(room: number): number {
    const sums = this.#sums
    const last = sums.length - 1
    if (room <= 0) return this.room.along((room * this.#step) / sums[1])
    let i = 1
    while (i < last && sums[i] < room) i++
    return this.room.along(this.#step * (i - 1 + (room - sums[i - 1]) / (sums[i] - sums[i - 1])))
  }
}
