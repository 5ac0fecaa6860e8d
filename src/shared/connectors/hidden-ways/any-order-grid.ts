import { colourKey } from '../../threads/colour'
import { BARE, type CellVerdict, type CoverOwner, HIDDEN, type SewnGround, WALL } from './cover-grid'
import { type CoverStamp, INNER } from './cover-stamp'
import { DesignRaster } from './design-raster'

/** An object as it lies on the cloth, whenever it is sewn. */
export interface LaidObject {
  readonly stamp: CoverStamp
  readonly owner: Pick<CoverOwner, 'color' | 'lane'>
}

/** The cover of objects that may be sewn in any order: each cell knows all that lie over it. */
export class AnyOrderGrid extends DesignRaster implements SewnGround {
  /** The place of each object in the order that is looked at. */
  places: ArrayLike<number> = []
  /** The objects over cell i are those from starts[i] to starts[i + 1]: their numbers times two, plus one for a wall. */
  readonly #starts: Int32Array
  readonly #objects: Int32Array
  readonly #colours: readonly number[]
  readonly #colourNumbers = new Map<string, number>()
  /** Two objects that share a cell, as one number. */
  #touching: Set<number> | null = null

  constructor({ x0, y0, columns, rows }: DesignRaster, objects: readonly LaidObject[]) {
    super(x0, y0, columns, rows)
    this.#colours = objects.map(({ owner }) => this.colourNumber(owner.color))
    this.#starts = new Int32Array(columns * rows + 1)
    this.#eachCell(objects, (cell) => this.#starts[cell + 1]++)
    for (let i = 1; i < this.#starts.length; i++) this.#starts[i] += this.#starts[i - 1]
    this.#objects = new Int32Array(this.#starts[this.#starts.length - 1])
    const next = this.#starts.slice()
    this.#eachCell(objects, (cell, object, isWall) => {
      this.#objects[next[cell]++] = object * 2 + (isWall ? 1 : 0)
    })
  }

  colourNumber(color: string): number {
    const key = colourKey(color)
    const number = this.#colourNumbers.get(key) ?? this.#colourNumbers.size
    this.#colourNumbers.set(key, number)
    return number
  }

  verdict(cell: number, after: number, colour: number): CellVerdict {
    if (cell < 0) return BARE
    const { places } = this
    const objects = this.#objects
    let last = -1
    let lastPlace = -1
    for (let i = this.#starts[cell]; i < this.#starts[cell + 1]; i++) {
      const place = places[objects[i] >> 1]
      if (place > after) return HIDDEN
      if (place > lastPlace) {
        lastPlace = place
        last = objects[i]
      }
    }
    if (last < 0 || this.#colours[last >> 1] !== colour) return BARE
    return (last & 1) === 1 ? WALL : HIDDEN
  }

  isToCome(cell: number, after: number): boolean {
    for (let i = this.#starts[cell]; i < this.#starts[cell + 1]; i++) {
      if (this.places[this.#objects[i] >> 1] > after) return true
    }
    return false
  }

  /** Whether two objects have a cell in common. */
  touch(a: number, b: number): boolean {
    this.#touching ??= this.#neighbours()
    return this.#touching.has(Math.min(a, b) * this.#colours.length + Math.max(a, b))
  }

  #neighbours(): Set<number> {
    const pairs = new Set<number>()
    const objects = this.#objects
    for (let cell = 0; cell + 1 < this.#starts.length; cell++) {
      const end = this.#starts[cell + 1]
      for (let i = this.#starts[cell]; i < end; i++) {
        for (let j = i + 1; j < end; j++)
          pairs.add((objects[i] >> 1) * this.#colours.length + (objects[j] >> 1))
      }
    }
    return pairs
  }

  #eachCell(
    objects: readonly LaidObject[],
    tell: (cell: number, object: number, isWall: boolean) => void,
  ): void {
    const { columns, rows } = this
    objects.forEach(({ stamp: { column0, row0, width, height, cells }, owner: { lane } }, object) => {
      for (let y = Math.max(0, -row0); y < Math.min(height, rows - row0); y++) {
        const to = (row0 + y) * columns + column0
        for (let x = Math.max(0, -column0); x < Math.min(width, columns - column0); x++) {
          const depth = cells[y * width + x]
          if (depth > 0) tell(to + x, object, !lane || depth === INNER)
        }
      }
    })
  }
}
