// Draws stitches as thread that lies on cloth, each stitch over the ones before it, on a transparent ground.
import { type Canvas, createCanvas, ImageData } from '@napi-rs/canvas'
import type { Point } from '../../src/shared/geometry/point'
import { hexToRgb, type Rgb } from '../../src/shared/threads/colour'
import { ACROSS, directionPlace, type ThreadLight, TURN, threadLight } from './thread-light'

/** One colour's thread from needle point to needle point, in tenths of a millimetre. */
export interface ThreadRun {
  color: string
  stitches: readonly Point[]
}

export interface ThreadView {
  width: number
  height: number
  /** Pixels for a tenth of a millimetre. */
  scale: number
  /** The place of the design at the picture's upper left corner. */
  left: number
  top: number
}

const THREAD_WIDTH = 4
/** A longer step is a move without thread. */
const LONGEST_STITCH = 200
/** Thread is never drawn thinner than this many pixels, or it would break up. */
const THINNEST = 1.1
/** The plies go once round the thread in this length, in thread widths. They are seen from so many pixels on. */
const TURN_LENGTH = 2.2
const TURNS_SEEN_FROM = 4.5

/** A picture that needs more pixels than this to be shaded leaves out stitches evenly. */
const MOST_SHADED = 25_000_000

/** Drawn larger and scaled down, thread has smooth edges and an even sheen. */
export function threadPicture(runs: readonly ThreadRun[], view: ThreadView, finer = 2): Canvas {
  const [width, height, scale] = [view.width * finer, view.height * finer, view.scale * finer]
  const fine = createCanvas(width, height)
  const pixels = threadPixels(runs, { ...view, width, height, scale })
  fine.getContext('2d').putImageData(new ImageData(pixels, width, height), 0, 0)
  if (finer === 1) return fine
  const canvas = createCanvas(view.width, view.height)
  const context = canvas.getContext('2d')
  context.imageSmoothingQuality = 'high'
  context.drawImage(fine, 0, 0, view.width, view.height)
  return canvas
}

/** The picture as red, green, blue and opacity of each pixel. */
export function threadPixels(runs: readonly ThreadRun[], view: ThreadView): Uint8ClampedArray {
  const { width, height, scale, left, top } = view
  const pixels = new Uint8ClampedArray(width * height * 4)
  const radius = Math.max(THREAD_WIDTH * scale, THINNEST) / 2
  const twist = Math.min(0.25, Math.max(0, (2 * radius - TURNS_SEEN_FROM) * 0.08))
  const sheet: Sheet = { pixels, width, height, radius, light: threadLight(twist) }

  let shaded = 0
  eachSeenStitch(runs, view, (from, to) => {
    const length = Math.min(width + height, Math.hypot(to.x - from.x, to.y - from.y) * scale)
    shaded += (length + 2 * radius) * (2 * radius + 2)
  })
  const every = Math.ceil(shaded / MOST_SHADED) || 1
  eachSeenStitch(runs, view, (from, to, stitch, colour) => {
    if (stitch % every) return
    const [fromX, fromY] = [(from.x - left) * scale, (from.y - top) * scale]
    const [toX, toY] = [(to.x - left) * scale, (to.y - top) * scale]
    // Plies that began alike at every needle point would make a pattern.
    layStitch(sheet, colour, fromX, fromY, toX, toY, (stitch % 89) * 0.618 * TURN)
  })
  return pixels
}

function eachSeenStitch(
  runs: readonly ThreadRun[],
  { width, height, scale, left, top }: ThreadView,
  take: (from: Point, to: Point, stitch: number, colour: Rgb) => void,
) {
  const edge = THREAD_WIDTH + 1 / scale
  const right = left + width / scale + edge
  const bottom = top + height / scale + edge
  let stitch = 0
  for (const { color, stitches } of runs) {
    const colour = hexToRgb(color)
    // The thread of a single needle point shows as a knot.
    for (let i = Math.min(1, stitches.length - 1); i < stitches.length; i++) {
      const from = stitches[Math.max(0, i - 1)]
      const to = stitches[i]
      if (Math.max(from.x, to.x) < left - edge || Math.min(from.x, to.x) > right) continue
      if (Math.max(from.y, to.y) < top - edge || Math.min(from.y, to.y) > bottom) continue
      if (Math.hypot(to.x - from.x, to.y - from.y) <= LONGEST_STITCH) take(from, to, stitch++, colour)
    }
  }
}

interface Sheet {
  pixels: Uint8ClampedArray
  width: number
  height: number
  radius: number
  light: ThreadLight
}

/** `turned` is how far round the plies are where the stitch begins. */
function layStitch(
  sheet: Sheet,
  { r, g, b }: Rgb,
  fromX: number,
  fromY: number,
  toX: number,
  toY: number,
  turned: number,
) {
  const { pixels, width, height, radius, light } = sheet
  const length = Math.hypot(toX - fromX, toY - fromY)
  const alongX = length > 0 ? (toX - fromX) / length : 1
  const alongY = length > 0 ? (toY - fromY) / length : 0
  const surface = directionPlace(alongX, alongY)
  const acrossSteps = ACROSS / 2 / radius
  const turnSteps = TURN / (TURN_LENGTH * 2 * radius)
  /** Towards its needle points the thread sinks into the cloth and gets darker. */
  const sinks = 1 / (2.5 * radius)

  // Each row of pixels meets the stitch between two places.
  const reach = radius + 0.5
  const firstRow = Math.max(0, Math.floor(Math.min(fromY, toY) - reach))
  const lastRow = Math.min(height - 1, Math.floor(Math.max(fromY, toY) + reach))
  const leftEnd = Math.min(fromX, toX) - reach
  const rightEnd = Math.max(fromX, toX) + reach
  const steep = Math.abs(alongY) > 0.01
  const slant = steep ? alongX / alongY : 0
  const halfRow = steep ? reach / Math.abs(alongY) : width

  for (let row = firstRow; row <= lastRow; row++) {
    const y = row + 0.5 - fromY
    const middle = fromX + y * slant
    const first = Math.max(0, Math.floor(steep ? Math.max(leftEnd, middle - halfRow) : leftEnd))
    const last = Math.min(width - 1, Math.floor(steep ? Math.min(rightEnd, middle + halfRow) : rightEnd))
    for (let column = first; column <= last; column++) {
      const x = column + 0.5 - fromX
      const along = x * alongX + y * alongY
      const side = y * alongX - x * alongY
      const beyond = along < 0 ? -along : along > length ? along - length : 0
      const distance = beyond > 0 ? Math.sqrt(beyond * beyond + side * side) : side < 0 ? -side : side
      if (distance >= reach) continue
      const cover = distance > reach - 1 ? reach - distance : 1

      const across = Math.min(ACROSS - 1, Math.max(0, ((side + radius) * acrossSteps) | 0))
      const turn = ((along + reach) * turnSteps + turned) & (TURN - 1)
      const place = surface + across * TURN + turn
      const depth = Math.max(0, Math.min(along, length - along)) * sinks
      const sunk = depth < 1 ? 0.8 + 0.2 * depth : 1
      const own = light.body[place] * sunk
      const white = light.gloss[place] * sunk

      const at = (row * width + column) * 4
      const opacity = cover < 1 ? cover * 255 + pixels[at + 3] * (1 - cover) : 255
      const share = cover < 1 ? (cover * 255) / opacity : 1
      pixels[at] += (r * own + white - pixels[at]) * share
      pixels[at + 1] += (g * own + white - pixels[at + 1]) * share
      pixels[at + 2] += (b * own + white - pixels[at + 2]) * share
      pixels[at + 3] = opacity
    }
  }
}
