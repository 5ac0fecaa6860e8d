// The pictures that Brother machines show: one bit a pixel, the leftmost pixel in the lowest bit.
import {
  designBox,
  lead,
  type MachineDesign,
  threadSteps,
} from '../../../src/shared/machine-files/machine-design'

export const pictureSize = { rowBytes: 6, rows: 38 }
const WIDTH = pictureSize.rowBytes * 8
const HEIGHT = pictureSize.rows
/** The room for the design, in the middle of the frame. */
const ROOM = { width: 40, height: 30 }

/** The whole design, then the part of each thread. */
export function displayPictures(design: MachineDesign): Uint8Array[] {
  const steps = threadSteps(design)
  return [{ from: 0, to: design.count }, ...steps].map(({ from, to }) => {
    const picture = framed()
    drawStitches(picture, design, from, to)
    return picture
  })
}

const setPixel = (picture: Uint8Array, x: number, y: number) => {
  picture[y * pictureSize.rowBytes + (x >> 3)] |= 1 << (x & 7)
}

/** A thin frame with cut corners. The first row stays empty: readers look for it behind the stitches. */
function framed(): Uint8Array {
  const picture = new Uint8Array(pictureSize.rowBytes * HEIGHT)
  const [left, top, right, bottom, corner] = [1, 1, WIDTH - 2, HEIGHT - 2, 3]
  for (let x = left + corner; x <= right - corner; x++) {
    setPixel(picture, x, top)
    setPixel(picture, x, bottom)
  }
  for (let y = top + corner; y <= bottom - corner; y++) {
    setPixel(picture, left, y)
    setPixel(picture, right, y)
  }
  for (let i = 1; i < corner; i++) {
    for (const y of [top + corner - i, bottom - corner + i]) {
      setPixel(picture, left + i, y)
      setPixel(picture, right - i, y)
    }
  }
  return picture
}

function drawStitches(picture: Uint8Array, design: MachineDesign, from: number, to: number) {
  const { x, y, leads } = design
  const { minX, minY, maxX, maxY } = designBox(design)
  const scale = Math.min((ROOM.width - 1) / (maxX - minX || 1), (ROOM.height - 1) / (maxY - minY || 1), 1)
  const pixelX = (at: number) => (x[at] - (minX + maxX) / 2) * scale + (WIDTH - 1) / 2
  const pixelY = (at: number) => (y[at] - (minY + maxY) / 2) * scale + (HEIGHT - 1) / 2
  for (let i = from; i < to; i++) {
    const sewn = i > from && leads[i] === lead.sewn
    const [startX, startY] = sewn ? [pixelX(i - 1), pixelY(i - 1)] : [pixelX(i), pixelY(i)]
    const [dx, dy] = [pixelX(i) - startX, pixelY(i) - startY]
    const steps = Math.ceil(Math.max(Math.abs(dx), Math.abs(dy))) || 1
    for (let step = 0; step <= steps; step++) {
      setPixel(picture, Math.round(startX + (dx * step) / steps), Math.round(startY + (dy * step) / steps))
    }
  }
}
