// Where on the raster the stitches of one object lie.
import type { ThreadRaster } from '../thread-raster'

export class ObjectPlaces {
  /** The entry of the object at each place of the raster; entries of others are left over from them. */
  private readonly entries: Int32Array
  /** Its entries run from the first to before the end. */
  first = 0
  end = 0

  constructor(private readonly raster: ThreadRaster) {
    this.entries = new Int32Array(raster.columns * raster.rows).fill(-1)
  }

  turnTo(object: number): void {
    const { places, starts } = this.raster
    this.first = starts[object]
    this.end = starts[object + 1]
    for (let entry = this.first; entry < this.end; entry++) this.entries[places[entry]] = entry
  }

  /** -1 where it has no thread. */
  entryAt(x: number, y: number): number {
    const { box, step, columns, rows } = this.raster
    const column = Math.floor((x - box.minX) / step)
    const row = Math.floor((y - box.minY) / step)
    if (column < 0 || row < 0 || column >= columns || row >= rows) return -1
    return this.entryOf(row * columns + column)
  }

  entryOf(place: number): number {
    const entry = this.entries[place]
    return entry >= this.first && entry < this.end ? entry : -1
  }

  /** @param ends of all stitches, x, y, x, y for each */
  eachEntry(ends: Float64Array, stitch: number, tell: (entry: number) => void): void {
    const ax = ends[stitch * 4]
    const ay = ends[stitch * 4 + 1]
    const dx = ends[stitch * 4 + 2] - ax
    const dy = ends[stitch * 4 + 3] - ay
    const samples = Math.ceil(Math.sqrt(dx * dx + dy * dy) / this.raster.step) + 1
    for (let sample = 0; sample < samples; sample++) {
      const share = (sample + 0.5) / samples
      const entry = this.entryAt(ax + dx * share, ay + dy * share)
      if (entry >= 0) tell(entry)
    }
  }
}
