// Parts a net in two where that costs least: as much water as its pipes hold flows from one end to the other, always on the shortest
// ways that are left, and what the first end still reaches then is its side.

/** Less than this is a full pipe. */
const FULL = 1e-9

export class LeastCut {
  /** Of each node its last pipe, and of each pipe the one before. A pipe and its way back are neighbours. */
  readonly #last: Int32Array
  readonly #before: Int32Array
  readonly #to: Int32Array
  readonly #room: Float64Array
  #pipes = 0
  readonly #steps: Int32Array
  readonly #reached: Int32Array

  constructor(nodes: number, mostJoined: number) {
    this.#last = new Int32Array(nodes).fill(-1)
    this.#before = new Int32Array(2 * mostJoined)
    this.#to = new Int32Array(2 * mostJoined)
    this.#room = new Float64Array(2 * mostJoined)
    this.#steps = new Int32Array(nodes)
    this.#reached = new Int32Array(nodes)
  }

  /** What it costs to part two nodes when the first is on the first end's side, and when the second is. */
  join(one: number, other: number, price: number, back: number): void {
    this.#add(one, other, price)
    this.#add(other, one, back)
  }

  #add(from: number, to: number, room: number): void {
    this.#before[this.#pipes] = this.#last[from]
    this.#to[this.#pipes] = to
    this.#room[this.#pipes] = room
    this.#last[from] = this.#pipes++
  }

  /** 1 for each node on the first end's side. */
  sideOf(end: number, other: number): Uint8Array {
    while (this.#reaches(end, other)) this.#fill(end, other)
    return Uint8Array.from(this.#steps, (steps) => (steps < 0 ? 0 : 1))
  }

  /** Counts the steps to each node over pipes that aren't full. */
  #reaches(end: number, other: number): boolean {
    const [steps, reached, before, to, room] = [
      this.#steps,
      this.#reached,
      this.#before,
      this.#to,
      this.#room,
    ]
    steps.fill(-1)
    steps[end] = 0
    reached[0] = end
    for (let i = 0, count = 1; i < count; i++) {
      const at = reached[i]
      for (let pipe = this.#last[at]; pipe >= 0; pipe = before[pipe]) {
        const next = to[pipe]
        if (room[pipe] <= FULL || steps[next] >= 0) continue
        steps[next] = steps[at] + 1
        reached[count++] = next
      }
    }
    return steps[other] >= 0
  }

  /** Sends water over all ways that are as short. */
  #fill(end: number, other: number): void {
    const untried = this.#last.slice()
    const way: number[] = []
    for (let at = end; ; ) {
      if (at === other) {
        at = this.#flow(way)
        continue
      }
      let pipe = untried[at]
      while (pipe >= 0 && !this.#leadsOn(at, pipe)) pipe = this.#before[pipe]
      untried[at] = pipe
      if (pipe >= 0) {
        way.push(pipe)
        at = this.#to[pipe]
        continue
      }
      const back = way.pop()
      if (back === undefined) return
      this.#steps[at] = -1
      at = this.#to[back ^ 1]
    }
  }

  #leadsOn(at: number, pipe: number): boolean {
    return this.#room[pipe] > FULL && this.#steps[this.#to[pipe]] === this.#steps[at] + 1
  }

  /** As much as a way holds; answers where its first full pipe begins, and the way ends there. */
  #flow(way: number[]): number {
    const flow = way.reduce((least, pipe) => Math.min(least, this.#room[pipe]), Infinity)
    for (const pipe of way) {
      this.#room[pipe] -= flow
      this.#room[pipe ^ 1] += flow
    }
    const full = way.findIndex((pipe) => this.#room[pipe] <= FULL)
    const at = this.#to[way[full] ^ 1]
    way.length = full
    return at
  }
}
