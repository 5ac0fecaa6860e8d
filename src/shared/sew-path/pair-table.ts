/** Numbers that belong to two others, read several times as fast as from a `Map`. */
export class PairTable {
  #firsts = new Int32Array(1024).fill(-1)
  #seconds = new Int32Array(1024)
  #values = new Float64Array(1024)
  #size = 0

  /** Not a number where none was set. The two are whole and not negative. */
  get(first: number, second: number): number {
    const at = this.#placeOf(first, second)
    return this.#firsts[at] < 0 ? Number.NaN : this.#values[at]
  }

  set(first: number, second: number, value: number): void {
    const at = this.#placeOf(first, second)
    this.#values[at] = value
    if (this.#firsts[at] >= 0) return
    this.#firsts[at] = first
    this.#seconds[at] = second
    if (++this.#size * 3 > this.#firsts.length) this.#grow()
  }

  #placeOf(first: number, second: number): number {
    const firsts = this.#firsts
    const seconds = this.#seconds
    const last = firsts.length - 1
    let at = (Math.imul(first, 0x9e3779b1) ^ Math.imul(second, 0x85ebca6b)) >>> 7
    for (at &= last; firsts[at] >= 0; at = (at + 1) & last) {
      if (firsts[at] === first && seconds[at] === second) break
    }
    return at
  }

  #grow(): void {
    const [firsts, seconds, values] = [this.#firsts, this.#seconds, this.#values]
    this.#firsts = new Int32Array(firsts.length * 2).fill(-1)
    this.#seconds = new Int32Array(firsts.length * 2)
    this.#values = new Float64Array(firsts.length * 2)
    this.#size = 0
    for (let i = 0; i < firsts.length; i++) if (firsts[i] >= 0) this.set(firsts[i], seconds[i], values[i])
  }
}
