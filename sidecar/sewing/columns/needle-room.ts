// Where needle points may still stand: too many in one spot cut the cloth and break needles.

/** So many needle points are remembered; those before them lie elsewhere. */
const REMEMBERED = 64
/** They are counted in circles of this radius, in document units. */
const RADIUS = 5

export class NeedleRoom {
  readonly #x = new Float64Array(REMEMBERED).fill(Infinity)
  readonly #y = new Float64Array(REMEMBERED).fill(Infinity)
  /** How many stand in the circle round each. */
  readonly #around = new Uint8Array(REMEMBERED)
  #next = 0
  /** The place that was looked at last, and the needle points in the circle round it. */
  #lookedX = 0
  #lookedY = 0
  readonly #near = new Uint8Array(REMEMBERED)
  #nearCount = 0

  /** How full the fullest circle would be with a needle point at a place. */
  fullestWith(x: number, y: number): number {
    this.#lookedX = x
    this.#lookedY = y
    let near = 0
    let fullest = 0
    for (let i = 0; i < REMEMBERED; i++) {
      const dx = this.#x[i] - x
      if (dx > RADIUS || dx < -RADIUS) continue
      const dy = this.#y[i] - y
      if (dx * dx + dy * dy > RADIUS * RADIUS) continue
      this.#near[near++] = i
      if (this.#around[i] > fullest) fullest = this.#around[i]
    }
    this.#nearCount = near
    return Math.max(near, fullest) + 1
  }

  /** Puts a needle point where it was looked last. */
  take(): void {
    for (let i = 0; i < this.#nearCount; i++) this.#around[this.#near[i]]++
    this.#x[this.#next] = this.#lookedX
    this.#y[this.#next] = this.#lookedY
    this.#around[this.#next] = this.#nearCount + 1
    this.#next = (this.#next + 1) % REMEMBERED
  }
}
