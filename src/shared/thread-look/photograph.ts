// Takes a picture of a relief of thread: light from the upper left on round, twisted, shining thread.
import { clothLight, weaveSeen } from './cloth'
import { LIGHT, SHINE } from './light'
import { BARE, type Frame, Relief, type ReliefPart, SEEN, SINK_DEPTH, SINK_LENGTH, TAPER_LENGTH, taper } from './relief'
import { castShadows } from './shadows'
import { ACROSS, ALONG, PATTERN_LENGTH, surfaceFromAfar, surfaceNearBy } from './thread-surface'

/** How many samples are taken for a pixel, each way. */
const FINER = 2

/** Single fibres are seen when the thread is so many pixels wide. */
const NEAR_BY = 26

/** Light as a share of white, and the sRGB channel that shows it. */
const STEPS = 4096
const channelOf = Uint8Array.from({ length: STEPS + 1 }, (_, step) => {
  const share = step / STEPS
  return Math.round(255 * (share <= 0.0031308 ? share * 12.92 : 1.055 * share ** (1 / 2.4) - 0.055))
})
const channel = (light: number) => channelOf[light >= 1 ? STEPS : (light * STEPS) | 0]

const relief = new Relief()

/**
 * Red, green, blue and opacity of every pixel. Where there is only a shadow, it is black and half clear. Each colour is
 * three shares of light that thread of it sends back.
 */
export function photograph(
  parts: readonly ReliefPart[],
  colours: ArrayLike<number>,
  frame: Frame,
  lastNeedle?: number,
): Uint8ClampedArray<ArrayBuffer> {
  const { width, height, scale, left, top } = frame
  relief.lay(
    parts,
    { left, top, scale: scale * FINER, width: width * FINER, height: height * FINER },
    lastNeedle,
  )
  const { dark, frame: shadowFrame } = castShadows(parts, frame, lastNeedle)
  const { ids, seen, fabricColours } = relief
  // Gloss is nearly white on light thread, and much weaker on dark thread.
  const sheens = Float32Array.from(colours, (colour) => 0.05 + 0.53 * Math.sqrt(colour))
  const pixels = new Uint8ClampedArray(width * height * 4)
  const samplesWide = width * FINER
  const samples = FINER * FINER
  const shadowStep = shadowFrame.scale / scale
  const shadowLeft = (left - shadowFrame.left) * shadowFrame.scale - 0.5
  const shadowTop = (top - shadowFrame.top) * shadowFrame.scale - 0.5

  // Small thread is flat: what can't be seen would only flicker.
  const threadPixels = 3.8 * scale
  const detail = share((threadPixels - 4) / 8)
  const surface = threadPixels < NEAR_BY ? surfaceFromAfar : surfaceNearBy
  const round = Math.max(0.25, share((threadPixels - 0.5) / 3))

  const weave = weaveSeen(scale)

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
      // Where all samples see the same stitch, the one in their middle does for all.
      const first = row * FINER * samplesWide + column * FINER
      const isEven =
        ids[first] === ids[first + 1] &&
        ids[first] === ids[first + samplesWide] &&
        ids[first] === ids[first + samplesWide + 1]
      const taken = isEven ? 1 : samples
      for (let sample = 0; sample < taken; sample++) {
        const id = ids[first + (sample >> 1) * samplesWide + (sample & 1)]
        if (id === BARE) continue
        covered++
        const x = column * FINER + (isEven ? FINER / 2 : (sample & 1) + 0.5)
        const y = row * FINER + (isEven ? FINER / 2 : (sample >> 1) + 0.5)
        if (id < BARE) {
          const colour = fabricColours[BARE - 1 - id] * 3
          const light = lit * clothLight(left + x / FINER / scale, top + y / FINER / scale, weave)
          red += channel(colours[colour] * light)
          green += channel(colours[colour + 1] * light)
          blue += channel(colours[colour + 2] * light)
          continue
        }
        const stitch = id * SEEN.fields
        const wayX = seen[stitch + SEEN.wayX]
        const wayY = seen[stitch + SEEN.wayY]
        const length = seen[stitch + SEEN.length]
        const step = seen[stitch + SEEN.step]
        const isFree = seen[stitch + SEEN.isFree]
        const dx = (x - seen[stitch]) * step
        const dy = (y - seen[stitch + 1]) * step
        const along = dx * wayX + dy * wayY
        let side = dy * wayX - dx * wayY
        const fromStart = along - seen[stitch + SEEN.startSlant] * side
        const fromEnd = length - along + seen[stitch + SEEN.endSlant] * side
        const inside = Math.min(fromStart, fromEnd)
        if (isFree && inside < TAPER_LENGTH) side /= taper(inside)
        side = Math.min(0.98, Math.max(-0.98, side))

        // How the thread rises along the stitch, and how its surface falls off to the sides.
        let rise = (4 * seen[stitch + SEEN.arch] * (length - 2 * along)) / (length * length)
        if (inside < SINK_LENGTH) {
          const sinks =
            ((2 * (isFree ? SINK_DEPTH.free : SINK_DEPTH.fill)) / SINK_LENGTH) * (1 - inside / SINK_LENGTH)
          rise += fromStart < fromEnd ? sinks : -sinks
        }
        rise = Math.min(1.2, Math.max(-1.2, rise))
        const up = Math.sqrt(1 - side * side)
        let fall = (-side / (up + 0.25)) * round
        let own = 1 + seen[stitch + SEEN.tone]
        if (detail > 0) {
          const place =
            (((side + 1) * (ACROSS / 2)) | 0) * ALONG +
            (((along + 8) * (ALONG / PATTERN_LENGTH) + seen[stitch + SEEN.turn] * ALONG) & (ALONG - 1))
          const ply = detail * surface[place * 2]
          fall += ply
          rise += ply * 0.6
          own += detail * surface[place * 2 + 1]
        }

        // Matt light by how far the surface faces it, and gloss where thread lies across it.
        const steep = 1 / Math.sqrt(1 + rise * rise + fall * fall)
        const lightAlong = wayX * LIGHT.x + wayY * LIGHT.y
        const lightAcross = wayX * LIGHT.y - wayY * LIGHT.x
        const facing = Math.max(0, (LIGHT.z - rise * lightAlong - fall * lightAcross) * steep + 0.1)
        const shineAlong = wayX * SHINE.x + wayY * SHINE.y + rise * SHINE.z
        const shineAcross = wayX * SHINE.y - wayY * SHINE.x + fall * SHINE.z
        const narrow = isFree ? 60 : 12
        const away = 1 + narrow * shineAlong * shineAlong + 3.3 * shineAcross * shineAcross
        const gloss = ((isFree ? 1 : 0.25) * lit * own) / (away * away)

        // In the hollows between threads, light comes from thread to thread and takes on their colour.
        const hollow = round * (1 - up) + (inside < 1 ? (isFree ? 0.4 : 0.2) * (1 - Math.max(0, inside)) : 0)
        const open = Math.max(0, 1 - 0.75 * hollow) * (0.3 + 0.7 * lit)
        const direct = (0.2 + 0.95 * facing) * own * open
        const passedOn = 0.5 * (1 - open)
        const colour = seen[stitch + SEEN.colour] * 3
        const ownRed = colours[colour]
        const ownGreen = colours[colour + 1]
        const ownBlue = colours[colour + 2]
        red += channel(ownRed * (direct + passedOn * ownRed) + gloss * sheens[colour])
        green += channel(ownGreen * (direct + passedOn * ownGreen) + gloss * sheens[colour + 1])
        blue += channel(ownBlue * (direct + passedOn * ownBlue) + gloss * sheens[colour + 2])
      }

      const cover = covered / taken
      const opacity = cover + (1 - cover) * shadow * 0.8
      const to = (row * width + column) * 4
      if (covered > 0) {
        const each = 1 / (taken * opacity)
        pixels[to] = red * each
        pixels[to + 1] = green * each
        pixels[to + 2] = blue * each
      }
      pixels[to + 3] = opacity * 255
    }
  }
  return pixels
}

const share = (value: number) => Math.min(1, Math.max(0, value))
