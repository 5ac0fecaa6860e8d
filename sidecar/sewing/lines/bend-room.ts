// How many figures there is room for along a leg: on small curves they lie nearer together, so that the curve can be seen.
import type { TrackLeg } from './track'

/** Curves are looked at in steps of this length, in document units, so many together. */
const STEP = 3
const TOGETHER = 4

export class BendRoom {
  readonly whole: number
  readonly #step: number
  /** Up to each step. */
  readonly #sums = [0]

  /**
   * @param pitch how far apart figures lie where the line runs straight
   * @param nearest how far on the tightest curve
   * @param turn the most that the line turns from one to the next, in radians
   */
  constructor(leg: TrackLeg, pitch: number, nearest: number, turn: number) {
    const steps = Math.max(1, Math.round(leg.length / STEP))
    this.#step = leg.length / steps
    // How far the line has turned at each place.
    const turned = new Float64Array(steps + 1)
    let { x, y } = leg.at(0)
    let intoX = 0
    let intoY = 0
    for (let i = 1; i <= steps; i++) {
      const next = leg.at(i * this.#step)
      const outX = next.x - x
      const outY = next.y - y
      const cross = intoX * outY - intoY * outX
      if (i > 1) {
        const turn = Math.abs(cross) > 1e-9 ? Math.atan2(cross, intoX * outX + intoY * outY) : 0
        turned[i - 1] = turned[i - 2] + turn
      }
      x = next.x
      y = next.y
      intoX = outX
      intoY = outY
    }
    for (let i = 0; i < steps; i++) {
      const from = Math.max(0, i - TOGETHER)
      const to = Math.min(steps, i + 1 + TOGETHER)
      const curved = Math.abs(turned[to - 1] - turned[from]) / Math.max(1, to - from - 1) / turn
      this.#sums.push(this.#sums[i] + Math.min(this.#step / nearest, Math.max(this.#step / pitch, curved)))
    }
    this.whole = this.#sums[steps]
  }

  /** The place up to which there is room for so many, and how far apart they are there. */
  at(count: number): { along: number; apart: number } {
    const sums = this.#sums
    let i = 1
    for (let last = sums.length - 1; i < last; ) {
      const middle = (i + last) >> 1
      if (sums[middle] < count) i = middle + 1
      else last = middle
    }
    // A line shorter than a step has no room at all.
    const room = sums[i] - sums[i - 1] || 1
    return { along: this.#step * (i - 1 + (count - sums[i - 1]) / room), apart: this.#step / room }
  }
}
