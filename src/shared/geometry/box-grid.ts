import type { Box } from './box'

/** Fresh memory costs more than a small grid takes to be filled: who makes many of them in turn keeps one. */
export class GridMemory {
  private numbers = new Int32Array(0)
  private list = new Int32Array(0)

  cleared(count: number): Int32Array {
    if (count > this.numbers.length) this.numbers = new Int32Array(Math.max(count, this.numbers.length * 2))
    else this.numbers.fill(0, 0, count)
    return this.numbers.subarray(0, count)
  }

  members(count: number): Int32Array {
    if (count > this.list.length) this.list = new Int32Array(Math.max(count, this.list.length * 2))
    return this.list
  }
}

/** Finds which of many boxes meet a place, without looking at all of them. */
export class BoxGrid {
  private readonly columns: number
  private readonly rows: number
  private readonly cellWidth: number
  private readonly cellHeight: number
  private readonly minX: number
  private readonly minY: number
  private readonly maxX: number
  private readonly maxY: number
  /** the boxes of cell i are members[starts[i]] to members[starts[i + 1] - 1] */
  private readonly starts: Int32Array
  private readonly members: Int32Array
  /** the first column and row and the last ones that each box lies in */
  private readonly reach: Int32Array
  private readonly seen: Int32Array
  private search = 0
  /** the cells that are searched */
  private firstColumn = 0
  private firstRow = 0
  private lastColumn = 0
  private lastRow = 0
  private found: Int32Array | null = null

  /**
   * @param bounds minX, minY, maxX, maxY of each box in turn; one that is not finite meets nothing
   * @param memory for a grid that is done with before the next one takes the same memory
   */
  constructor(
    private readonly bounds: Float64Array,
    memory: GridMemory = new GridMemory(),
  ) {
    const count = bounds.length / 4
    let minX = Infinity
    let minY = Infinity
    let maxX = -Infinity
    let maxY = -Infinity
    let widths = 0
    let heights = 0
    for (let i = 0; i < bounds.length; i += 4) {
      if (!boundsAreFinite(bounds, i)) continue
      minX = Math.min(minX, bounds[i])
      minY = Math.min(minY, bounds[i + 1])
      maxX = Math.max(maxX, bounds[i + 2])
      maxY = Math.max(maxY, bounds[i + 3])
      widths += bounds[i + 2] - bounds[i]
      heights += bounds[i + 3] - bounds[i + 1]
    }
    const width = Math.max(0, maxX - minX)
    const height = Math.max(0, maxY - minY)

    // about one box a cell, and no cells much smaller than the boxes are: for the teeth of a comb they are high and narrow
    const crowd = Math.max(1, count)
    const area = (width * height) / crowd
    const widthAt = (cellHeight: number) => Math.max(area / cellHeight || 0, width / crowd, widths / crowd)
    const heightAt = (cellWidth: number) => Math.max(area / cellWidth || 0, height / crowd, heights / crowd)
    this.cellHeight = heightAt(widthAt(Math.sqrt(area))) || 1
    this.cellWidth = widthAt(this.cellHeight) || 1
    this.minX = Number.isFinite(minX) ? minX : 0
    this.minY = Number.isFinite(minY) ? minY : 0
    this.maxX = maxX
    this.maxY = maxY
    this.columns = Math.floor(width / this.cellWidth) + 1
    this.rows = Math.floor(height / this.cellHeight) + 1

    // count the members of each cell, then lay them one cell after another, from the last to the first
    const { columns } = this
    const cells = columns * this.rows + 1
    const numbers = memory.cleared(cells + count * 5)
    const starts = numbers.subarray(0, cells)
    const reach = numbers.subarray(cells, cells + count * 4)
    for (let box = 0, at = 0; box < count; box++, at += 4) {
      if (!boundsAreFinite(bounds, at)) {
        reach[at] = 1
        continue
      }
      reach[at] = this.column(bounds[at])
      reach[at + 1] = this.row(bounds[at + 1])
      reach[at + 2] = this.column(bounds[at + 2])
      reach[at + 3] = this.row(bounds[at + 3])
      for (let row = reach[at + 1]; row <= reach[at + 3]; row++) {
        for (let column = reach[at]; column <= reach[at + 2]; column++) starts[row * columns + column]++
      }
    }
    let total = 0
    for (let cell = 0; cell < starts.length; cell++) {
      total += starts[cell]
      starts[cell] = total
    }
    const members = memory.members(total)
    for (let box = count - 1, at = box * 4; box >= 0; box--, at -= 4) {
      for (let row = reach[at + 1]; row <= reach[at + 3]; row++) {
        for (let column = reach[at]; column <= reach[at + 2]; column++) {
          members[--starts[row * columns + column]] = box
        }
      }
    }
    this.starts = starts
    this.members = members
    this.reach = reach
    this.seen = numbers.subarray(cells + count * 4)
  }

  static of(boxes: readonly (Box | null)[]): BoxGrid {
    const bounds = new Float64Array(boxes.length * 4).fill(Number.NaN)
    boxes.forEach((box, i) => {
      if (box) bounds.set([box.minX, box.minY, box.maxX, box.maxY], i * 4)
    })
    return new BoxGrid(bounds)
  }

  /** Tells each box that meets this one; boxes that only touch do. */
  eachMeeting(minX: number, minY: number, maxX: number, maxY: number, tell: (index: number) => void): void {
    this.found ??= new Int32Array(this.seen.length)
    const { found } = this
    const count = this.listMeeting(minX, minY, maxX, maxY, found)
    for (let i = 0; i < count; i++) tell(found[i])
  }

  /** Lists the boxes that meet this one, and answers how many do. The list has room for all. */
  listMeeting(minX: number, minY: number, maxX: number, maxY: number, list: Int32Array): number {
    if (minX > this.maxX || maxX < this.minX || minY > this.maxY || maxY < this.minY) return 0
    this.firstColumn = this.column(minX)
    this.firstRow = this.row(minY)
    this.lastColumn = this.column(maxX)
    this.lastRow = this.row(maxY)
    return this.listAfter(-1, minX, minY, maxX, maxY, list)
  }

  /** Lists the boxes after this one of its own that meet it, and answers how many do. */
  listLater(box: number, list: Int32Array): number {
    const { bounds, reach } = this
    const at = box * 4
    this.firstColumn = reach[at]
    this.firstRow = reach[at + 1]
    this.lastColumn = reach[at + 2]
    this.lastRow = reach[at + 3]
    return this.listAfter(box, bounds[at], bounds[at + 1], bounds[at + 2], bounds[at + 3], list)
  }

  private listAfter(after: number, minX: number, minY: number, maxX: number, maxY: number, list: Int32Array) {
    const { bounds, members, starts, seen, columns, firstColumn, lastColumn, lastRow } = this
    const search = ++this.search
    let count = 0
    for (let row = this.firstRow; row <= lastRow; row++) {
      const end = starts[row * columns + lastColumn + 1]
      // the cells of a row lie one after another
      for (let i = starts[row * columns + firstColumn]; i < end; i++) {
        const box = members[i]
        if (box <= after || seen[box] === search) continue
        seen[box] = search
        const at = box * 4
        if (bounds[at] > maxX || bounds[at + 2] < minX || bounds[at + 1] > maxY || bounds[at + 3] < minY)
          continue
        list[count++] = box
      }
    }
    return count
  }

  /** The boxes that meet this one, in their order. */
  meeting(box: Box): number[] {
    this.found ??= new Int32Array(this.seen.length)
    const count = this.listMeeting(box.minX, box.minY, box.maxX, box.maxY, this.found)
    // Plans for large designs ask this all the time: a typed array sorts several times as fast, and a loop copies it fastest.
    const sorted = this.found.subarray(0, count).sort()
    const meeting = new Array<number>(count)
    for (let i = 0; i < count; i++) meeting[i] = sorted[i]
    return meeting
  }

  private column(x: number): number {
    return Math.min(this.columns - 1, Math.max(0, Math.floor((x - this.minX) / this.cellWidth)))
  }

  private row(y: number): number {
    return Math.min(this.rows - 1, Math.max(0, Math.floor((y - this.minY) / this.cellHeight)))
  }
}

const boundsAreFinite = (bounds: Float64Array, at: number): boolean =>
  Number.isFinite(bounds[at] + bounds[at + 1] + bounds[at + 2] + bounds[at + 3])
