import { JUMP_BREAK, THREAD_WIDTH_BODY } from './thread-run'

/** The side of a cell of cover, and the distance between the places where a stitch is looked at. */
const CELL = 1.6
const STEP = 1.4
const EDGE = THREAD_WIDTH_BODY / 2

/** For each needle point of a run, 1 when the stitch to it shows, 0 when later stitches of the run hide it. */
export function computeVisibleMask(needles: Float64Array): Uint8Array {
  const count = needles.length / 2
  const visible = new Uint8Array(count)
  const cover = new CoverGrid(needles)
  for (let i = count - 1; i > 0; i--) {
    const x = needles[i * 2 - 2]
    const y = needles[i * 2 - 1]
    const dx = needles[i * 2] - x
    const dy = needles[i * 2 + 1] - y
    const length = Math.hypot(dx, dy)
    if (length > JUMP_BREAK) continue
    const steps = Math.max(1, Math.ceil(length / STEP))
    const sideX = length < 1e-6 ? 0 : (-dy / length) * EDGE
    const sideY = length < 1e-6 ? 0 : (dx / length) * EDGE

    let shows = false
    for (let step = 0; step <= steps && !shows; step++) {
      const atX = x + (dx * step) / steps
      const atY = y + (dy * step) / steps
      shows = !(
        cover.has(atX, atY) &&
        cover.has(atX + sideX, atY + sideY) &&
        cover.has(atX - sideX, atY - sideY)
      )
    }
    if (!shows) continue
    visible[i] = 1
    for (let step = 0; step <= steps; step++) cover.add(x + (dx * step) / steps, y + (dy * step) / steps)
  }
  return visible
}

/** The cells under stitches that have been looked at, one bit each. */
class CoverGrid {
  private readonly bits: Uint8Array
  private readonly left: number
  private readonly top: number
  private readonly width: number

  constructor(needles: Float64Array) {
    let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity]
    for (let i = 0; i < needles.length; i += 2) {
      left = Math.min(left, needles[i])
      right = Math.max(right, needles[i])
      top = Math.min(top, needles[i + 1])
      bottom = Math.max(bottom, needles[i + 1])
    }
    // Room for the cells round a needle point and for the edges of its thread.
    this.left = cellOf(left) - 3
    this.top = cellOf(top) - 3
    this.width = cellOf(right) - this.left + 4
    this.bits = new Uint8Array(needles.length && this.width * (cellOf(bottom) - this.top + 4))
  }

  has(x: number, y: number): boolean {
    return this.bits[(cellOf(y) - this.top) * this.width + cellOf(x) - this.left] === 1
  }

  /** Covers the cell of a place and the eight round it. */
  add(x: number, y: number): void {
    const at = (cellOf(y) - this.top) * this.width + cellOf(x) - this.left
    for (const row of [at - this.width, at, at + this.width]) this.bits.fill(1, row - 1, row + 2)
  }
}

const cellOf = (place: number) => Math.floor(place / CELL + 0.5)
