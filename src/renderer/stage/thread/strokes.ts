// A picture of strokes with round ends, as a pen would draw them.
//
// Each pixel is looked at in sixteen places, and each place shows the stroke that was laid last. A canvas lays soft edges
// over each other instead: wherever two strokes meet, a little of the ground shines through, and dense thread gets light lines.
import type { Viewport } from '../../../shared/thread-look/relief'
import type { Rgb } from '../../../shared/threads/colour'

/** The places of a pixel lie in so many rows, one in each: how far from its left side. */
const ACROSS = Float64Array.from(
  [0, 8, 4, 12, 2, 10, 6, 14, 1, 9, 5, 13, 3, 11, 7, 15],
  (place) => (place + 0.5) / 16,
)
const ROWS = ACROSS.length

/** Half of a circle's width, so far above or below its middle. */
const halfChord = (radius: number, away: number) => Math.sqrt(Math.max(0, radius * radius - away * away))

export class Strokes {
  /** What each place shows, as a pixel of the picture would: 0 where nothing lies. One row of places after another. */
  private places = new Uint32Array(0)
  private viewport: Viewport = { left: 0, top: 0, scale: 1, width: 0, height: 0 }
  private colour = 0

  begin(viewport: Viewport): void {
    this.viewport = viewport
    const size = viewport.width * viewport.height * ROWS
    if (this.places.length < size) this.places = new Uint32Array(size)
    else this.places.fill(0, 0, size)
  }

  dye({ r, g, b }: Rgb): void {
    this.colour = ((255 << 24) | (b << 16) | (g << 8) | r) >>> 0
  }

  /** From one place of the document to another. */
  lay(fromX: number, fromY: number, toX: number, toY: number, lineWidth: number): void {
    const { left, top, scale, width, height } = this.viewport
    const reach = lineWidth / 2
    const right = left + width / scale + reach
    const bottom = top + height / scale + reach
    if ((fromX < left - reach && toX < left - reach) || (fromX > right && toX > right)) return
    if ((fromY < top - reach && toY < top - reach) || (fromY > bottom && toY > bottom)) return

    const isDown = fromY <= toY
    const startX = ((isDown ? fromX : toX) - left) * scale
    const startY = ((isDown ? fromY : toY) - top) * scale
    const endX = ((isDown ? toX : fromX) - left) * scale
    const endY = ((isDown ? toY : fromY) - top) * scale
    const radius = reach * scale
    const { places, colour } = this
    const dx = endX - startX
    const dy = endY - startY
    const length = Math.sqrt(dx * dx + dy * dy)
    const slope = dy > 0 ? dx / dy : 0
    // From the middle of an end to where its round goes over into the straight sides.
    const asideX = length > 0 ? (dy / length) * radius : 0
    const asideY = length > 0 ? (dx / length) * radius : 0
    const firstRow = Math.max(0, Math.ceil((startY - radius) * ROWS - 0.5))
    const lastRow = Math.min(height * ROWS - 1, Math.floor((endY + radius) * ROWS - 0.5))
    for (let row = firstRow; row <= lastRow; row++) {
      const down = (row + 0.5) / ROWS - startY
      let from: number
      let to: number
      if (down < asideY) from = startX - halfChord(radius, down)
      else if (down > dy + asideY) from = endX - halfChord(radius, down - dy)
      else from = startX - asideX + (down - asideY) * slope
      if (down < -asideY) to = startX + halfChord(radius, down)
      else if (down > dy - asideY) to = endX + halfChord(radius, down - dy)
      else to = startX + asideX + (down + asideY) * slope

      const across = ACROSS[row % ROWS]
      const start = row * width
      const first = start + Math.max(0, Math.ceil(from - across))
      const last = start + Math.min(width - 1, Math.floor(to - across))
      // For a few places, the call would take longer than the work.
      if (last - first > 24) places.fill(colour, first, last + 1)
      else for (let place = first; place <= last; place++) places[place] = colour
    }
  }

  /** Red, green, blue and opacity of every pixel. */
  develop(pixels: Uint8ClampedArray): void {
    const { width, height } = this.viewport
    const whole = new Uint32Array(pixels.buffer, pixels.byteOffset, width * height)
    for (let row = 0; row < height; row++) this.developRow(row, width, whole)
  }

  private developRow(row: number, width: number, whole: Uint32Array): void {
    const { places } = this
    const below = width * ROWS
    for (let column = 0; column < width; column++) {
      const first = row * below + column
      const end = first + below
      const colour = places[first]
      let place = first + width
      while (place < end && places[place] === colour) place += width
      whole[row * width + column] = place < end ? this.mixed(first, end) : colour
    }
  }

  /** What the places of a pixel show on the whole. */
  private mixed(first: number, end: number): number {
    const { places, viewport } = this
    let red = 0
    let green = 0
    let blue = 0
    let covered = 0
    for (let place = first; place < end; place += viewport.width) {
      const colour = places[place]
      if (colour === 0) continue
      red += colour & 255
      green += (colour >> 8) & 255
      blue += (colour >> 16) & 255
      covered++
    }
    const channel = (sum: number) => Math.round(sum / covered)
    const opacity = Math.round((255 * covered) / ROWS)
    return ((opacity << 24) | (channel(blue) << 16) | (channel(green) << 8) | channel(red)) >>> 0
  }
}
