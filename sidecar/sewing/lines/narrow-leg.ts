/*
 * Sums up a leg's room in small steps, counting more where the band is narrow, and finds places by
 * searching those sums backwards.
 */
import { BAND_STEP } from '../columns/band'
import type { LegRoom } from './leg-room'
import type { TrackLeg } from './track'

/** The room on a leg whose band is narrower in places, and has shorter repeats there. */
export class NarrowLeg {
  readonly whole: number
  readonly #sums: Float64Array
  readonly #step: number

  constructor(
    private readonly room: LegRoom,
    leg: TrackLeg,
  ) {
    const steps = Math.max(1, Math.round(leg.length / BAND_STEP))
    this.#step = room.whole / steps
    this.#sums = new Float64Array(steps + 1)
    for (let i = 0; i < steps; i++) {
      const share = leg.widthAt(room.along((i + 0.5) * this.#step))
      // A quarter of the width counts double, 1 / √0.25 = 2, so repeats are half as long there.
      this.#sums[i + 1] = this.#sums[i] + this.#step / Math.sqrt(share)
    }
    this.whole = this.#sums[steps]
  }

  along(room: number): number {
    const sums = this.#sums
    // Room before the start runs on at the first step's rate.
    if (room <= 0) return this.room.along((room * this.#step) / sums[1])
    let i = 1
    for (let last = sums.length - 1; i < last; ) {
      const middle = (i + last) >> 1
      if (sums[middle] < room) i = middle + 1
      else last = middle
    }
    // Room beyond the whole leaves i at the last step, whose rate then carries on past the end.
    return this.room.along(this.#step * (i - 1 + (room - sums[i - 1]) / (sums[i] - sums[i - 1])))
  }
}
