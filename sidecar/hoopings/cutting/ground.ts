// What each hooping would do to the layering if it sewed a stitch of an object that is cut.
import type { Box } from '../../../src/shared/geometry/box'
import type { Parts } from '../layering/parts'
import type { ThreadMap } from '../thread-map'

/** The costs of sewing a stitch. One that is out of reach, or out of order, is only sewn when there is no other way. */
const OUT_OF_REACH = 1000
const OUT_OF_ORDER = 40
/** For a stitch, and for every document unit of it, on the ground of another hooping: so that cuts lie on the joins. */
const ASTRAY = 0.02
const ASTRAY_LENGTH = 0.002

export class Ground {
  /** The entry of the object in the map at each place; entries of others are left over from them. */
  private readonly entries: Int32Array
  private first = 0
  private end = 0

  constructor(
    private readonly map: ThreadMap,
    private readonly parts: Parts,
    private readonly sewnBy: Int32Array,
    private readonly usable: readonly Box[],
  ) {
    this.entries = new Int32Array(map.columns * map.rows).fill(-1)
  }

  /** Turns to the object whose stitches are to be shared out. */
  turnTo(object: number): void {
    const { places, starts } = this.map
    this.first = starts[object]
    this.end = starts[object + 1]
    for (let i = this.first; i < this.end; i++) this.entries[places[i]] = i
  }

  /**
   * @param home the hooping whose ground it is
   * @param onBody of a border: it lies on the body of its own object
   */
  cost(
    hooping: number,
    home: number,
    ax: number,
    ay: number,
    bx: number,
    by: number,
    onBody: boolean,
  ): number {
    const { minX, minY, maxX, maxY } = this.usable[hooping]
    let cost = 0
    if (
      ax < minX ||
      ay < minY ||
      ax > maxX ||
      ay > maxY ||
      bx < minX ||
      by < minY ||
      bx > maxX ||
      by > maxY
    ) {
      cost += OUT_OF_REACH
    }
    if (hooping !== home) {
      cost += ASTRAY + ASTRAY_LENGTH * Math.sqrt((bx - ax) ** 2 + (by - ay) ** 2)
    }
    if (
      this.breaksOrder(hooping, ax, ay, onBody) ||
      this.breaksOrder(hooping, bx, by, onBody) ||
      this.breaksOrder(hooping, (ax + bx) / 2, (ay + by) / 2, onBody)
    ) {
      cost += OUT_OF_ORDER
    }
    return cost
  }

  /** Whether the object has thread there. */
  isCovered(x: number, y: number): boolean {
    return this.entryAt(x, y) >= 0
  }

  private entryAt(x: number, y: number): number {
    const { box, step, columns, rows } = this.map
    const column = Math.floor((x - box.minX) / step)
    const row = Math.floor((y - box.minY) / step)
    if (column < 0 || row < 0 || column >= columns || row >= rows) return -1
    const entry = this.entries[row * columns + column]
    return entry >= this.first && entry < this.end ? entry : -1
  }

  private breaksOrder(hooping: number, x: number, y: number, onBody: boolean): boolean {
    const entry = this.entryAt(x, y)
    if (entry < 0) return false
    const { partOf, beneath, over } = this.parts
    const below = onBody ? entry : beneath[entry]
    const above = over[entry]
    return (
      (below >= 0 && this.sewnBy[partOf[below]] > hooping) ||
      (above >= 0 && this.sewnBy[partOf[above]] < hooping)
    )
  }
}
