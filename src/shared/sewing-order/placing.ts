// Places objects one after another, each only when everything that it covers is placed.
import { type Point, pointDistance } from '../geometry/point'
import type { SewObjects } from './sew-objects'

export class Placing {
  readonly order: number[] = []
  /** How many objects each one still waits for. */
  readonly #waits: Int32Array
  readonly #isPlaced: Uint8Array
  /** The objects that wait for none, as they were painted. */
  readonly #free: number[]
  /** The letters of each word as they are read. */
  readonly #words = new Map<string, number[]>()
  #word: string | undefined
  #pen: Point = { x: 0, y: 0 }

  constructor(private readonly objects: SewObjects) {
    const { shapes, covers } = objects
    this.#waits = new Int32Array(shapes.length)
    this.#isPlaced = new Uint8Array(shapes.length)
    for (const { upper } of covers) this.#waits[upper]++
    this.#free = shapes.flatMap((_, object) => (this.#waits[object] === 0 ? object : []))
    const glyph = (object: number) => shapes[object].glyphIndex ?? 0
    const letters = shapes.flatMap(({ textGroupId }, object) => (textGroupId ? object : []))
    for (const letter of letters.sort((a, b) => glyph(a) - glyph(b))) {
      const word = shapes[letter].textGroupId!
      this.#words.set(word, [...(this.#words.get(word) ?? []), letter])
    }
  }

  get isDone(): boolean {
    return this.order.length === this.objects.shapes.length
  }

  /** The objects that may be placed now, as they were painted. A word begins with its first stroke, unless that has to wait for others. */
  free(): number[] {
    const inTurn = this.#free.filter((object) => this.#isInTurn(object))
    return inTurn.length > 0 ? inTurn : [...this.#free]
  }

  #isInTurn(object: number): boolean {
    const word = this.objects.shapes[object].textGroupId
    return !word || this.#nextOf(word) === object
  }

  #nextOf(word: string): number | undefined {
    return this.#words.get(word)!.find((letter) => !this.#isPlaced[letter])
  }

  #isFree(object: number): boolean {
    return !this.#isPlaced[object] && this.#waits[object] === 0
  }

  /** The next letter of the word that was begun, when it may be placed now; otherwise the word rests. */
  nextLetter(isWanted: (object: number) => boolean = () => true): number | undefined {
    const next = this.#word === undefined ? undefined : this.#nextOf(this.#word)
    if (next !== undefined && this.#isFree(next) && isWanted(next)) return next
    this.#word = undefined
    return undefined
  }

  /** The object whose start lies nearest to where the thread is. */
  nearest(objects: readonly number[]): number {
    let nearest = objects[0]
    let least = Number.POSITIVE_INFINITY
    for (const object of objects) {
      const distance = pointDistance(this.#pen, this.objects.ends[object].entry)
      if (distance < least) [nearest, least] = [object, distance]
    }
    return nearest
  }

  place(object: number): void {
    this.order.push(object)
    this.#isPlaced[object] = 1
    this.#word = this.objects.shapes[object].textGroupId || undefined
    this.#pen = this.objects.ends[object].exit
    this.#free.splice(placeIn(this.#free, object), 1)
    for (const upper of this.objects.uppers[object]) {
      if (--this.#waits[upper] === 0) this.#free.splice(placeIn(this.#free, upper), 0, upper)
    }
  }
}

/** Where a number stands in an ascending list, or would stand. */
function placeIn(list: readonly number[], number: number): number {
  let [first, last] = [0, list.length]
  while (first < last) {
    const middle = (first + last) >> 1
    if (list[middle] < number) first = middle + 1
    else last = middle
  }
  return first
}
