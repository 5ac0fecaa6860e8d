// The two plain looks of stitches, on a canvas whose transform maps document units to pixels.
import type { Box } from '../../../shared/geometry/box'
import { JUMP_BREAK } from '../../../shared/machine-files/needle-points'
import { shadeHex } from '../../../shared/thread-look/shade'
import { THREAD_WIDTH_BODY } from '../../../shared/threads/thread-width'

type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D

const NEEDLE_RADIUS = 0.34 * THREAD_WIDTH_BODY
const LEAST_NEEDLE_PX = 0.55
const SOLID_GAIN = 1.35
const LEAST_LINE_PX = 1.4
/** What a thin line leaves free at each needle point. */
const GAP_PX = 0.9

const shows = (from: number, to: number, least: number, most: number) =>
  (from >= least || to >= least) && (from <= most || to <= most)

/**
 * Thin lines with a dot at every needle point. `scale` is the pixels of a document unit on the screen; what lies outside
 * the box is left out.
 */
export function drawStitchRun(
  context: Context,
  needles: Float64Array,
  colour: string,
  scale: number,
  widthPx: number,
  { minX, minY, maxX, maxY }: Box,
): void {
  context.lineWidth = widthPx / scale
  context.lineCap = 'round'
  context.strokeStyle = colour
  context.beginPath()
  for (let i = 2; i < needles.length; i += 2) {
    const x = needles[i - 2]
    const y = needles[i - 1]
    if (!shows(x, needles[i], minX, maxX) || !shows(y, needles[i + 1], minY, maxY)) continue
    const dx = needles[i] - x
    const dy = needles[i + 1] - y
    const length = Math.sqrt(dx * dx + dy * dy)
    if (length < 1e-6 || length > JUMP_BREAK) continue
    const gap = Math.min(GAP_PX / scale / length, 0.25)
    context.moveTo(x + dx * gap, y + dy * gap)
    context.lineTo(x + dx * (1 - gap), y + dy * (1 - gap))
  }
  context.stroke()

  const radius = Math.max(NEEDLE_RADIUS, LEAST_NEEDLE_PX / scale)
  context.fillStyle = shadeHex(colour, 0.5)
  context.beginPath()
  for (let i = 0; i < needles.length; i += 2) {
    const x = needles[i]
    const y = needles[i + 1]
    if (x < minX || x > maxX || y < minY || y > maxY) continue
    context.moveTo(x + radius, y)
    context.arc(x, y, radius, 0, 2 * Math.PI)
  }
  context.fill()
}

/** Thick flat lines. */
export function drawSolidRun(
  context: Context,
  needles: Float64Array,
  colour: string,
  scale: number,
  threadWidth: number,
  { minX, minY, maxX, maxY }: Box,
): void {
  context.lineWidth = Math.max(threadWidth * SOLID_GAIN, LEAST_LINE_PX / scale)
  context.lineCap = 'round'
  context.lineJoin = 'round'
  context.strokeStyle = colour
  context.beginPath()
  for (let i = 2; i < needles.length; i += 2) {
    const x = needles[i - 2]
    const y = needles[i - 1]
    const toX = needles[i]
    const toY = needles[i + 1]
    if (!shows(x, toX, minX, maxX) || !shows(y, toY, minY, maxY)) continue
    if (Math.hypot(toX - x, toY - y) > JUMP_BREAK) continue
    context.moveTo(x, y)
    context.lineTo(toX, toY)
  }
  context.stroke()
}
