/** Things by their numbers, joined two by two: tells which of them hang together. */
export class JoinedSets {
  readonly #parents: Int32Array

  constructor(count: number) {
    this.#parents = Int32Array.from({ length: count }, (_, i) => i)
  }

  /** The one that stands for all that hang together with it. */
  root(of: number): number {
    const parents = this.#parents
    let at = of
    while (parents[at] !== at) {
      parents[at] = parents[parents[at]]
      at = parents[at]
    }
    return at
  }

  /** Answers whether the two were apart. */
  join(a: number, b: number): boolean {
    const from = this.root(a)
    const to = this.root(b)
    this.#parents[from] = to
    return from !== to
  }
}
