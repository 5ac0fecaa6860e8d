// Places objects one after another, each only when everything that it covers is placed.
import { gathered } from '../gathered'
import { NearestPoints } from '../geometry/nearest-points'
import { type Point, pointDistance } from '../geometry/point'
import type { SewObjects } from './sew-objects'

/** The objects of one colour that are in no word: which of them may be placed now. */
interface Colour {
  readonly objects: readonly number[]
  readonly free: NearestPoints
}

export class Placing {
  readonly order: number[] = []
  /** How many objects each one still waits for. */
  readonly #waits: Int32Array
  readonly #isPlaced: Uint8Array
  readonly #colours = new Map<string, Colour>()
  /** Where each object stands among those of its colour. */
  readonly #places: Int32Array
  /** The letters that wait for no object, as they were painted. */
  readonly #freeLetters: number[] = []
  /** The letters of each word as they are read. */
  readonly #words = new Map<string, number[]>()
  #word: string | undefined
  #pen: Point = { x: 0, y: 0 }

  /** @param colours of the objects: what is asked for by its colour is named by one of these */
  constructor(
    private readonly objects: SewObjects,
    private readonly colours: readonly string[],
  ) {
    const { shapes, covers, ends } = objects
    this.#waits = new Int32Array(shapes.length)
    this.#isPlaced = new Uint8Array(shapes.length)
    this.#places = new Int32Array(shapes.length)
    for (const { upper } of covers) this.#waits[upper]++
    const others = [...shapes.keys()].filter((object) => !shapes[object].textGroupId)
    for (const [colour, members] of gathered(others, (object) => colours[object])) {
      members.forEach((object, place) => {
        this.#places[object] = place
      })
      const free = new NearestPoints(members.map((object) => ends[object].entry))
      this.#colours.set(colour, { objects: members, free })
    }
    for (const object of shapes.keys()) if (this.#waits[object] === 0) this.#setFree(object)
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

  /**
   * Of the objects that may be placed now, in one colour or in any, the one whose start lies nearest to where the thread is;
   * undefined when there is none. A word begins with its first stroke, unless that has to wait for others.
   */
  nearest(colour?: string): number | undefined {
    const isWanted = (object: number) => colour === undefined || this.colours[object] === colour
    const inTurn = this.#freeLetters.filter((letter) => this.#isInTurn(letter))
    const hasOthers = inTurn.length > 0 || [...this.#colours.values()].some(({ free }) => !free.isEmpty)
    const found = (hasOthers ? inTurn : this.#freeLetters).filter(isWanted)
    for (const [name, { objects, free }] of this.#colours) {
      const place = colour === undefined || colour === name ? free.nearest(this.#pen) : undefined
      if (place !== undefined) found.push(objects[place])
    }
    // As they were painted: of equally near ones the first is taken.
    found.sort((a, b) => a - b)
    let nearest = found[0] as number | undefined
    let least = Number.POSITIVE_INFINITY
    for (const object of found) {
      const distance = pointDistance(this.#pen, this.objects.ends[object].entry)
      if (distance < least) [nearest, least] = [object, distance]
    }
    return nearest
  }

  #isInTurn(letter: number): boolean {
    return this.#nextOf(this.objects.shapes[letter].textGroupId!) === letter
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

  place(object: number): void {
    this.order.push(object)
    this.#isPlaced[object] = 1
    this.#word = this.objects.shapes[object].textGroupId || undefined
    this.#pen = this.objects.ends[object].exit
    if (this.#word) this.#freeLetters.splice(placeIn(this.#freeLetters, object), 1)
    else this.#colours.get(this.colours[object])!.free.remove(this.#places[object])
    for (const upper of this.objects.uppers[object]) if (--this.#waits[upper] === 0) this.#setFree(upper)
  }

  #setFree(object: number): void {
    const isLetter = !!this.objects.shapes[object].textGroupId
    if (isLetter) this.#freeLetters.splice(placeIn(this.#freeLetters, object), 0, object)
    else this.#colours.get(this.colours[object])!.free.add(this.#places[object])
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
