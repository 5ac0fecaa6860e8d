// Paints thread on cloth as a photograph would show it.

import type { Point } from '../geometry/point'
import { hexToRgb } from '../threads/colour'
import type { LaidThread } from './laid-thread'
import { LIGHT, SHINE } from './light'
import { BARE, type Frame, Relief, type ReliefPart, SEEN, SINK_DEPTH, SINK_LENGTH } from './relief'
import { castShadows } from './shadows'
import { ACROSS, ALONG, PATTERN_LENGTH, threadSurface } from './thread-surface'

export interface PicturePart {
  readonly thread: LaidThread
  readonly colour: string
  readonly fabric?: { readonly rings: readonly (readonly Point[])[]; readonly colour: string }
}

/** How many samples are taken for a pixel, each way. */
const FINER = 2

const relief = new Relief()
const toLinear = Float32Array.from({ length: 256 }, (_, value) => {
  const share = value / 255
  return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4
})
const STEPS = 4096
const fromLinear = Uint8Array.from({ length: STEPS + 1 }, (_, step) => {
  const share = step / STEPS
  return Math.round(255 * (share <= 0.0031308 ? share * 12.92 : 1.055 * share ** (1 / 2.4) - 0.055))
})
const encoded = (light: number) => fromLinear[light >= 1 ? STEPS : (light * STEPS) | 0]

/** Red, green, blue and opacity of every pixel. Where there is only a shadow, it is black and half clear. */
export function paintThread(
  parts: readonly PicturePart[],
  view: Frame,
  lastNeedle?: number,
): Uint8ClampedArray<ArrayBuffer> {
  const pixels = new Uint8ClampedArray(view.width * view.height * 4)
  const colours: number[] = []
  const colourNumber = (hex: string) => {
    const { r, g, b } = hexToRgb(hex)
    return colours.push(toLinear[r], toLinear[g], toLinear[b]) / 3 - 1
  }
  const reliefParts: ReliefPart[] = parts.map(({ thread, colour, fabric }) => ({
    thread,
    colour: colourNumber(colour),
    fabric: fabric && { rings: fabric.rings, colour: colourNumber(fabric.colour) },
  }))
  const frame = {
    left: view.left,
    top: view.top,
    scale: view.scale * FINER,
    width: view.width * FINER,
    height: view.height * FINER,
  }
  relief.lay(reliefParts, frame, lastNeedle)
  const { dark, frame: shadowFrame } = castShadows(reliefParts, view, lastNeedle)
  shade(view, colours, pixels, dark, shadowFrame)
  return pixels
}

function shade(
  { width, height, scale, left, top }: Frame,
  colours: readonly number[],
  pixels: Uint8ClampedArray,
  dark: Float32Array,
  shadowFrame: Frame,
): void {
  const { ids, seen } = relief
  const { tilt, lean, tone } = threadSurface
  const samplesWide = width * FINER
  const samples = FINER * FINER
  const shadowStep = shadowFrame.scale / scale
  const shadowLeft = (left - shadowFrame.left) * shadowFrame.scale - 0.5
  const shadowTop = (top - shadowFrame.top) * shadowFrame.scale - 0.5
  const pixelsWide = 3.8 * scale
  const detail = Math.max(0, Math.min(1, (pixelsWide - 4) / 8))
  const round = Math.max(0.25, Math.min(1, (pixelsWide - 0.5) / 3))

  for (let row = 0; row < height; row++) {
    const shadowY = shadowTop + (row + 0.5) * shadowStep
    const shadowRow = Math.floor(shadowY)
    const shareY = shadowY - shadowRow
    for (let column = 0; column < width; column++) {
      const shadowX = shadowLeft + (column + 0.5) * shadowStep
      const shadowColumn = Math.floor(shadowX)
      const shareX = shadowX - shadowColumn
      const at = shadowRow * shadowFrame.width + shadowColumn
      const below = at + shadowFrame.width
      const shadow =
        (dark[at] * (1 - shareX) + dark[at + 1] * shareX) * (1 - shareY) +
        (dark[below] * (1 - shareX) + dark[below + 1] * shareX) * shareY
      const lit = 1 - shadow

      let red = 0
      let green = 0
      let blue = 0
      let covered = 0
      for (let sample = 0; sample < samples; sample++) {
        const x = column * FINER + (sample % FINER)
        const y = row * FINER + ((sample / FINER) | 0)
        const id = ids[y * samplesWide + x]
        if (id === BARE) continue
        covered++
        if (id < BARE) {
          const colour = relief.fabricColours[BARE - 1 - id] * 3
          red += encoded(colours[colour] * lit)
          green += encoded(colours[colour + 1] * lit)
          blue += encoded(colours[colour + 2] * lit)
          continue
        }
        const stitch = id * SEEN.fields
        const wayX = seen[stitch + SEEN.wayX]
        const wayY = seen[stitch + SEEN.wayY]
        const length = seen[stitch + SEEN.length]
        const step = seen[stitch + SEEN.step]
        const isFree = seen[stitch + SEEN.isFree]
        const dx = (x + 0.5 - seen[stitch]) * step
        const dy = (y + 0.5 - seen[stitch + 1]) * step
        const along = dx * wayX + dy * wayY
        let side = dy * wayX - dx * wayY
        side = Math.min(0.98, Math.max(-0.98, side))
        const fromStart = along - seen[stitch + SEEN.startSlant] * side
        const fromEnd = length - along + seen[stitch + SEEN.endSlant] * side
        const inside = Math.min(fromStart, fromEnd)

        // How the thread rises along the stitch, and how its surface falls off to the sides.
        let rise = (4 * seen[stitch + SEEN.arch] * (length - 2 * along)) / (length * length)
        if (inside < SINK_LENGTH) {
          const sinks = ((2 * SINK_DEPTH) / SINK_LENGTH) * (1 - inside / SINK_LENGTH)
          rise += fromStart < fromEnd ? sinks : -sinks
        }
        rise = Math.min(1.2, Math.max(-1.2, rise))
        const up = Math.sqrt(1 - side * side)
        let fall = (-side / (up + 0.25)) * round
        let leaning = 0
        let own = 1 + seen[stitch + SEEN.tone]
        if (detail > 0) {
          const place =
            (((side + 1) * (ACROSS / 2)) | 0) * ALONG +
            (((along + 8) * (ALONG / PATTERN_LENGTH) + seen[stitch + SEEN.turn] * ALONG) & (ALONG - 1))
          fall += detail * tilt[place]
          leaning = detail * lean[place]
          own += detail * tone[place]
        }

        const lightAlong = wayX * LIGHT.x + wayY * LIGHT.y
        const lightAcross = wayX * LIGHT.y - wayY * LIGHT.x
        const steep = 1 / Math.sqrt(1 + rise * rise + fall * fall)
        const facing = (LIGHT.z - rise * lightAlong - fall * lightAcross) * steep + 0.12
        const shineAlong = wayX * SHINE.x + wayY * SHINE.y + rise * SHINE.z + leaning
        const shineAcross = wayX * SHINE.y - wayY * SHINE.x + fall * SHINE.z
        const narrow = isFree ? 5.9 : 3.3
        const away = 1 + narrow * narrow * shineAlong * shineAlong + 3.3 * shineAcross * shineAcross
        const gloss = ((isFree ? 0.5 : 0.2) * lit * own) / (away * away)
        const hollow = 1 - round * (0.55 - 0.55 * up)
        let body = (0.22 + 0.95 * Math.max(0, facing)) * hollow * own * (0.35 + 0.65 * lit)
        if (inside < 1) body *= inside > 0 ? 0.62 + 0.38 * inside : 0.62

        const colour = seen[stitch + SEEN.colour] * 3
        const white = gloss * 0.5
        const tinted = body + gloss * 0.35
        red += encoded(colours[colour] * tinted + white)
        green += encoded(colours[colour + 1] * tinted + white)
        blue += encoded(colours[colour + 2] * tinted + white)
      }

      const cover = covered / samples
      const opacity = cover + (1 - cover) * shadow * 0.75
      const to = (row * width + column) * 4
      if (covered > 0) {
        const share = 1 / (samples * opacity)
        pixels[to] = red * share
        pixels[to + 1] = green * share
        pixels[to + 2] = blue * share
      }
      pixels[to + 3] = opacity * 255
    }
  }
}
