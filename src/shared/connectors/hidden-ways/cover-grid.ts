// Knows which object was sewn last at each place of a design, and whether its surface is finished there. That tells
// where a travel stays unseen: under what is sewn later, or along the edge of earlier stitches of its colour.
import { colourKey } from '../../threads/colour'
import { type CoverStamp, INNER } from './cover-stamp'
import { DesignRaster } from './design-raster'

export const HIDDEN = 0
export const BARE = 1
/** Across the finished surface of an earlier object of the travel's colour. */
export const WALL = 2
export type CellVerdict = typeof HIDDEN | typeof BARE | typeof WALL

/** Who covers a place. */
export interface CoverOwner {
  /** The place in the sewing order. */
  readonly block: number
  readonly color: string
  /** Without lanes no travel runs over any part of the object, not even its edge. */
  readonly lane: boolean
}

/** Where a travel may look. Colours have numbers, equal for those that are sewn with one thread. */
export interface SewnGround extends DesignRaster {
  colourNumber(color: string): number
  /** What a travel in a colour finds at a cell once block `after` is sewn and all later ones are still to come. */
  verdict(cell: number, after: number, colour: number): CellVerdict
  /** Whether a cell will be sewn over by a later block. */
  isToCome(cell: number, after: number): boolean
}

export class CoverGrid extends DesignRaster implements SewnGround {
  /** One more than the block sewn last over each cell; 0 is bare cloth. */
  readonly #last: Int32Array
  /** 1 where the surface of that block is finished: a travel over it would show. */
  readonly #inner: Uint8Array
  /** The colour of each block, by its number. */
  readonly #colours: number[] = []
  readonly #colourNumbers = new Map<string, number>()

  constructor({ x0, y0, columns, rows }: DesignRaster) {
    super(x0, y0, columns, rows)
    this.#last = new Int32Array(columns * rows)
    this.#inner = new Uint8Array(columns * rows)
  }

  colourNumber(color: string): number {
    const key = colourKey(color)
    const number = this.#colourNumbers.get(key) ?? this.#colourNumbers.size
    this.#colourNumbers.set(key, number)
    return number
  }

  verdict(cell: number, after: number, colour: number): CellVerdict {
    const block = cell < 0 ? -1 : this.#last[cell] - 1
    if (block < 0) return BARE
    if (block > after) return HIDDEN
    if (this.#colours[block] !== colour) return BARE
    return this.#inner[cell] === 1 ? WALL : HIDDEN
  }

  isToCome(cell: number, after: number): boolean {
    return this.#last[cell] - 1 > after
  }

  /** Lays the cells of a block over those of all earlier ones. */
  lay({ column0, row0, width, height, cells }: CoverStamp, { block, color, lane }: CoverOwner): void {
    this.#colours[block] = this.colourNumber(color)
    const { columns, rows } = this
    const last = this.#last
    const inner = this.#inner
    for (let y = Math.max(0, -row0); y < Math.min(height, rows - row0); y++) {
      const to = (row0 + y) * columns + column0
      for (let x = Math.max(0, -column0); x < Math.min(width, columns - column0); x++) {
        const depth = cells[y * width + x]
        if (depth === 0 || last[to + x] > block + 1) continue
        last[to + x] = block + 1
        inner[to + x] = lane && depth < INNER ? 0 : 1
      }
    }
  }
}
