import type { CoverConstraint } from './coverage'

/** Items that are sewn run after run: a run sews everything in its colour that is free, and what becomes free by that. */
export class ColourBoard {
  /** How many items each one still waits for. */
  readonly #waits: Uint16Array
  readonly #uppers: readonly (readonly number[])[]
  /** How many items of each colour are left. */
  readonly #left: Uint16Array
  /** Which items are sewn, sixteen a number. */
  readonly #sewn: Uint16Array
  /** The items of each colour. */
  readonly #items: readonly (readonly number[])[]
  readonly #run: number[] = []
  /** How many colours are left. */
  coloursLeft = 0

  constructor(
    private readonly colours: readonly number[],
    private readonly covers: readonly CoverConstraint[],
  ) {
    this.#waits = new Uint16Array(colours.length)
    const items = Array.from({ length: Math.max(...colours) + 1 }, (): number[] => [])
    colours.forEach((colour, item) => {
      items[colour].push(item)
    })
    this.#items = items
    this.#left = new Uint16Array(items.length)
    this.#sewn = new Uint16Array(Math.ceil(colours.length / 16))
    const uppers = colours.map((): number[] => [])
    for (const { lower, upper } of covers) uppers[lower].push(upper)
    this.#uppers = uppers
  }

  /** Which items are sewn: equal texts for equal boards. */
  get place(): string {
    return String.fromCharCode(...this.#sewn)
  }

  /** Goes to a place where the board has been before; the empty one is where nothing is sewn. */
  goTo(place: string): void {
    for (let i = 0; i < this.#sewn.length; i++) this.#sewn[i] = place === '' ? 0 : place.charCodeAt(i)
    this.#waits.fill(0)
    for (const { lower, upper } of this.covers) if (!this.#isSewn(lower)) this.#waits[upper]++
    this.#items.forEach((items, colour) => {
      this.#left[colour] = items.filter((item) => !this.#isSewn(item)).length
    })
    this.coloursLeft = this.#left.reduce((count, left) => count + (left > 0 ? 1 : 0), 0)
  }

  /** The colours in which a run can begin, those of the lowest items first. */
  openColours(): number[] {
    const first = this.#items.map((items) => items.find((item) => this.#isFree(item)) ?? -1)
    return first
      .filter((item) => item >= 0)
      .sort((a, b) => a - b)
      .map((item) => this.colours[item])
  }

  sewRun(colour: number): void {
    const run = this.#run
    run.length = 0
    for (const item of this.#items[colour]) if (this.#isFree(item)) run.push(item)
    for (let i = 0; i < run.length; i++) {
      this.#turn(run[i])
      for (const upper of this.#uppers[run[i]]) {
        if (--this.#waits[upper] === 0 && this.colours[upper] === colour) run.push(upper)
      }
    }
    this.#left[colour] -= run.length
    if (this.#left[colour] === 0) this.coloursLeft--
  }

  /** Takes back the run that was sewn last. */
  unpickRun(): void {
    const colour = this.colours[this.#run[0]]
    if (this.#left[colour] === 0) this.coloursLeft++
    this.#left[colour] += this.#run.length
    for (const item of this.#run) {
      this.#turn(item)
      for (const upper of this.#uppers[item]) this.#waits[upper]++
    }
  }

  #isFree(item: number): boolean {
    return this.#waits[item] === 0 && !this.#isSewn(item)
  }

  #isSewn(item: number): boolean {
    return ((this.#sewn[item >> 4] >> (item & 15)) & 1) === 1
  }

  #turn(item: number): void {
    this.#sewn[item >> 4] ^= 1 << (item & 15)
  }
}
