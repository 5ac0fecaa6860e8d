// The two plain looks of stitches, on a canvas whose transform maps document units to pixels.
import { shadeHex } from '../../../shared/thread-look/shade'
import { JUMP_BREAK, THREAD_WIDTH_BODY } from '../../../shared/thread-look/thread-run'

type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D

const NEEDLE_RADIUS = 0.34 * THREAD_WIDTH_BODY
const LEAST_NEEDLE_PX = 0.55
const SOLID_GAIN = 1.35
const LEAST_LINE_PX = 1.4
/** What a thin line leaves free at each needle point. */
const GAP_PX = 0.9

/** Thin lines with a dot at every needle point. `scale` is the pixels of a document unit on the screen. */
export function drawStitchRun(
  context: Context,
  needles: Float64Array,
  colour: string,
  scale: number,
  widthPx: number,
): void {
  if (needles.length < 4) return
  context.lineWidth = widthPx / scale
  context.lineCap = 'round'
  context.strokeStyle = colour
  context.beginPath()
  for (let i = 2; i < needles.length; i += 2) {
    const [x, y] = [needles[i - 2], needles[i - 1]]
    const [dx, dy] = [needles[i] - x, needles[i + 1] - y]
    const length = Math.hypot(dx, dy)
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
    context.moveTo(needles[i] + radius, needles[i + 1])
    context.arc(needles[i], needles[i + 1], radius, 0, 2 * Math.PI)
  }
  context.fill()
}

/** Thick flat lines, without the stitches that later ones hide. */
export function drawSolidRun(
  context: Context,
  needles: Float64Array,
  colour: string,
  scale: number,
  threadWidth: number,
  visible?: Uint8Array,
): void {
  if (needles.length < 4) return
  context.lineWidth = Math.max(threadWidth * SOLID_GAIN, LEAST_LINE_PX / scale)
  context.lineCap = 'round'
  context.lineJoin = 'round'
  context.strokeStyle = colour
  context.beginPath()
  for (let i = 1; i < needles.length / 2; i++) {
    const [x, y, toX, toY] = needles.subarray(i * 2 - 2, i * 2 + 2)
    if (visible?.[i] === 0 || Math.hypot(toX - x, toY - y) > JUMP_BREAK) continue
    context.moveTo(x, y)
    context.lineTo(toX, toY)
  }
  context.stroke()
}
