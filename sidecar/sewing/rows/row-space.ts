// How rows lie on the cloth. In row space every row is a straight line: u runs along it, v counts across the rows, both
// in document units. Wavy, zigzag and turning rows are straight ones seen through another row space.

import type { FlatRing } from '../region'

export interface RowSpace {
  /** The place on the cloth that `place` found last. */
  x: number
  y: number
  place(u: number, v: number): void
  /** A contour of the cloth in row space: u0, v0, u1, v1 … */
  ringInRows(ring: FlatRing): FlatRing
}

/** Straight rows at an angle, clockwise on screen from the x axis. */
export class StraightRows implements RowSpace {
  x = 0
  y = 0
  readonly #cos: number
  readonly #sin: number

  constructor(degrees: number) {
    // Whole quarters are exact, so that upright edges stay upright.
    const quarter = degrees / 90
    if (Number.isInteger(quarter)) {
      this.#cos = [1, 0, -1, 0][((quarter % 4) + 4) % 4]
      this.#sin = [0, 1, 0, -1][((quarter % 4) + 4) % 4]
    } else {
      this.#cos = Math.cos((degrees * Math.PI) / 180)
      this.#sin = Math.sin((degrees * Math.PI) / 180)
    }
  }

  place(u: number, v: number): void {
    this.x = u * this.#cos - v * this.#sin
    this.y = u * this.#sin + v * this.#cos
  }

  ringInRows(ring: FlatRing): FlatRing {
    const cos = this.#cos
    const sin = this.#sin
    const turned = new Float64Array(ring.length)
    for (let i = 0; i < ring.length; i += 2) {
      const x = ring[i]
      const y = ring[i + 1]
      turned[i] = x * cos + y * sin
      turned[i + 1] = y * cos - x * sin
    }
    return turned
  }
}
