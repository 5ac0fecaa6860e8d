// The cloth under an object as a raster of 0.1 mm: where the object lies, and where thread covers it.

import type { FlatRegion } from '../../sidecar/sewing/flat-region'
import { StraightRows } from '../../sidecar/sewing/rows/row-space'
import { cutRows, regionInRows } from '../../sidecar/sewing/rows/rows'
import { THREAD_COVER } from '../../src/shared/threads/thread-width'

const MARGIN = 60

export class CoverRaster {
  readonly #left: number
  readonly #top: number
  readonly #columns: number
  readonly #lines: number
  readonly #inside: Uint8Array
  readonly #covered: Uint8Array
  #outside: Float32Array | null = null
  #depth: Float32Array | null = null

  constructor(region: FlatRegion) {
    const inRows = regionInRows(region, new StraightRows(0))
    let left = Infinity
    let right = -Infinity
    for (const ring of region.outlines) {
      for (let i = 0; i < ring.length; i += 2) {
        left = Math.min(left, ring[i])
        right = Math.max(right, ring[i])
      }
    }
    this.#left = Math.floor(left) - MARGIN
    this.#top = Math.floor(inRows.lowest) - MARGIN
    this.#columns = Math.ceil(right) + MARGIN - this.#left
    this.#lines = Math.ceil(inRows.highest) + MARGIN - this.#top
    this.#inside = new Uint8Array(this.#columns * this.#lines)
    this.#covered = new Uint8Array(this.#columns * this.#lines)

    // A cell belongs to the object when its middle does.
    const middles = Float64Array.from({ length: this.#lines }, (_, line) => this.#top + line + 0.5)
    const rows = cutRows(inRows, middles)
    for (let line = 0; line < this.#lines; line++) {
      for (let span = rows.first[line]; span < rows.first[line + 1]; span++) {
        const from = Math.ceil(rows.from[span] - this.#left - 0.5)
        const to = Math.ceil(rows.to[span] - this.#left - 0.5)
        if (to > from) this.#inside.fill(1, line * this.#columns + from, line * this.#columns + to)
      }
    }
  }

  /** Lays the thread of stitches one after another: x0, y0, x1, y1 … */
  cover(needles: Float64Array, from = 0, to = needles.length / 2): void {
    for (let i = from + 1; i < to; i++) {
      this.#coverStitch(needles[i * 2 - 2], needles[i * 2 - 1], needles[i * 2], needles[i * 2 + 1])
    }
  }

  /** Draws a round brush of the thread's width along a stitch. */
  #coverStitch(x0: number, y0: number, x1: number, y1: number): void {
    const half = THREAD_COVER / 2
    const steps = Math.max(1, Math.ceil(Math.hypot(x1 - x0, y1 - y0)))
    for (let k = 0; k <= steps; k++) {
      const x = x0 + ((x1 - x0) * k) / steps - this.#left
      const y = y0 + ((y1 - y0) * k) / steps - this.#top
      const last = Math.min(this.#lines - 1, Math.floor(y + half - 0.5))
      for (let line = Math.max(0, Math.ceil(y - half - 0.5)); line <= last; line++) {
        const reach = Math.sqrt(Math.max(0, half * half - (line + 0.5 - y) ** 2))
        const begin = Math.max(0, Math.ceil(x - reach - 0.5))
        const end = Math.min(this.#columns - 1, Math.floor(x + reach - 0.5))
        for (let column = begin; column <= end; column++) this.#covered[line * this.#columns + column] = 1
      }
    }
  }

  /**
   * The share of the object's cells that belong to bare spots of at least `gap` cells each way. Single bare cells are
   * thread's own width measured on a raster.
   */
  bareShare(gap = 3): number {
    const columns = this.#columns
    let inside = 0
    let bare = 0
    const open = (cell: number) => this.#inside[cell] === 1 && this.#covered[cell] === 0
    for (let line = 0; line < this.#lines - gap; line++) {
      for (let column = 0; column < columns - gap; column++) {
        const cell = line * columns + column
        inside += this.#inside[cell]
        if (!open(cell)) continue
        let spot = true
        for (let dy = 0; spot && dy < gap; dy++) {
          for (let dx = 0; spot && dx < gap; dx++) spot = open(cell + dy * columns + dx)
        }
        if (spot) bare++
      }
    }
    return inside > 0 ? bare / inside : 0
  }

  /** How far the middle of the thread leaves the object at most, in document units. */
  farthestOutside(needles: Float64Array, from = 0, to = needles.length / 2): number {
    this.#outside ??= this.#distancesFrom(1)
    let farthest = 0
    for (let i = from; i < to; i++) {
      const x1 = needles[i * 2]
      const y1 = needles[i * 2 + 1]
      const x0 = i > from ? needles[i * 2 - 2] : x1
      const y0 = i > from ? needles[i * 2 - 1] : y1
      const steps = Math.max(1, Math.ceil(Math.hypot(x1 - x0, y1 - y0) / 2))
      for (let k = 1; k <= steps; k++) {
        const column = Math.floor(x0 + ((x1 - x0) * k) / steps - this.#left)
        const line = Math.floor(y0 + ((y1 - y0) * k) / steps - this.#top)
        const on = column >= 0 && line >= 0 && column < this.#columns && line < this.#lines
        farthest = Math.max(farthest, on ? this.#outside[line * this.#columns + column] : MARGIN)
      }
    }
    return farthest
  }

  /** How deep inside the object a place lies; 0 outside it. */
  depth(x: number, y: number): number {
    this.#depth ??= this.#distancesFrom(0)
    const column = Math.floor(x - this.#left)
    const line = Math.floor(y - this.#top)
    const on = column >= 0 && line >= 0 && column < this.#columns && line < this.#lines
    return on ? this.#depth[line * this.#columns + column] : 0
  }

  /** For each cell its distance from the inside (1) or the outside (0), walked in straight and slanted steps. */
  #distancesFrom(side: 0 | 1): Float32Array {
    const columns = this.#columns
    const inside = this.#inside
    const distances = new Float32Array(inside.length)
    for (let cell = 0; cell < inside.length; cell++) if (inside[cell] !== side) distances[cell] = MARGIN
    const walk = (from: number, to: number, step: 1 | -1) => {
      const line = step * columns
      for (let cell = from; cell !== to; cell += step) {
        if (distances[cell] === 0) continue
        const straight = Math.min(distances[cell - step], distances[cell - line]) + 1
        const slanted = Math.min(distances[cell - line - 1], distances[cell - line + 1]) + Math.SQRT2
        distances[cell] = Math.min(distances[cell], straight, slanted)
      }
    }
    walk(columns + 1, distances.length, 1)
    walk(distances.length - columns - 2, -1, -1)
    return distances
  }
}
