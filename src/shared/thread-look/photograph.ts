// Takes a picture of thread on cloth: light from the upper left on round, twisted, shining thread.
import { clothLight, weaveSeen } from './cloth'
import { BARE, type Frame, Relief, type ReliefPart, SEEN } from './relief'
import { castShadows, colourNear, shadowAt } from './shadows'
import { lightThread, sightOf, threadLight } from './thread-light'
import { THREAD_WIDTH_BODY } from './thread-run'

/** How many samples are taken for a pixel, each way. */
const FINER = 2
const SAMPLES = FINER * FINER
/** How dark the cloth gets in the shadow of thread. */
const SHADOW = 0.8
/** How much of their colour threads give to the shadow between them. */
const PASSED_ON = 0.3

/** Too little to be seen. */
const NO_SHADOW = 1 / 510

/** Light as a share of white, and the sRGB channel that shows it. */
const STEPS = 4096
const channelOf = Uint8Array.from({ length: STEPS + 1 }, (_, step) => {
  const share = step / STEPS
  return Math.round(255 * (share <= 0.0031308 ? share * 12.92 : 1.055 * share ** (1 / 2.4) - 0.055))
})
const channel = (light: number) => channelOf[light >= 1 ? STEPS : (light * STEPS) | 0]

const relief = new Relief()

/**
 * Red, green, blue and opacity of every pixel. Where there is only a shadow, it is half clear: black, and between threads
 * in a dark tone of their colour. Each colour is three shares of light that thread of it sends back.
 */
export function photograph(
  parts: readonly ReliefPart[],
  colours: ArrayLike<number>,
  frame: Frame,
  lastNeedle?: number,
): Uint8ClampedArray<ArrayBuffer> {
  const { width, height, scale, left, top } = frame
  const samplesWide = width * FINER
  const samples = { left, top, scale: scale * FINER, width: samplesWide, height: height * FINER }
  relief.lay(parts, samples, lastNeedle)
  const shadows = castShadows(parts, frame, lastNeedle)
  const { ids, seen, fabricColours } = relief
  const sight = sightOf(THREAD_WIDTH_BODY * scale)
  const weave = weaveSeen(scale)
  // Gloss is nearly white on light thread, and much weaker on dark thread.
  const sheens = Float32Array.from(colours, (colour) => 0.05 + 0.53 * Math.sqrt(colour))
  const pixels = new Uint8ClampedArray(width * height * 4)
  const shade = [0, 0, 0]
  /** The colour of the shadow at a place. */
  const shadeAt = (x: number, y: number) => {
    const colour = colourNear(shadows, x, y) * 3
    const share = colour < 0 ? 0 : PASSED_ON * shadowAt(shadows.fromThread, shadows.frame, x, y)
    for (let i = 0; i < 3; i++) shade[i] = share > 0 ? channel(colours[colour + i] * share) : 0
  }

  for (let row = 0, to = 0; row < height; row++) {
    for (let column = 0; column < width; column++, to += 4) {
      const first = (row * samplesWide + column) * FINER
      // Where all samples see the same stitch, the one in their middle does for all.
      const isEven =
        ids[first] === ids[first + 1] &&
        ids[first] === ids[first + samplesWide] &&
        ids[first] === ids[first + samplesWide + 1]
      const x = left + (column + 0.5) / scale
      const y = top + (row + 0.5) / scale
      if (isEven && ids[first] === BARE) {
        const dark = shadowAt(shadows.onCloth, shadows.frame, x, y) * SHADOW
        if (dark < NO_SHADOW) continue
        shadeAt(x, y)
        pixels[to] = shade[0]
        pixels[to + 1] = shade[1]
        pixels[to + 2] = shade[2]
        pixels[to + 3] = dark * 255
        continue
      }
      const shadow = shadowAt(shadows.onThread, shadows.frame, x, y)

      let red = 0
      let green = 0
      let blue = 0
      let covered = 0
      const taken = isEven ? 1 : SAMPLES
      for (let sample = 0; sample < taken; sample++) {
        const id = ids[first + (sample >> 1) * samplesWide + (sample & 1)]
        if (id === BARE) continue
        covered++
        const x = column * FINER + (isEven ? FINER / 2 : (sample & 1) + 0.5)
        const y = row * FINER + (isEven ? FINER / 2 : (sample >> 1) + 0.5)
        if (id < BARE) {
          const colour = fabricColours[BARE - 1 - id] * 3
          const light = (1 - shadow) * clothLight(left + x / samples.scale, top + y / samples.scale, weave)
          red += channel(colours[colour] * light)
          green += channel(colours[colour + 1] * light)
          blue += channel(colours[colour + 2] * light)
          continue
        }
        const stitch = id * SEEN.fields
        lightThread(seen, stitch, x, y, 1 - shadow, sight)
        const { own, passedOn, gloss } = threadLight
        const colour = seen[stitch + SEEN.colour] * 3
        const ownRed = colours[colour]
        const ownGreen = colours[colour + 1]
        const ownBlue = colours[colour + 2]
        red += channel(ownRed * (own + passedOn * ownRed) + gloss * sheens[colour])
        green += channel(ownGreen * (own + passedOn * ownGreen) + gloss * sheens[colour + 1])
        blue += channel(ownBlue * (own + passedOn * ownBlue) + gloss * sheens[colour + 2])
      }

      const cover = covered / taken
      const dark = cover < 1 ? shadowAt(shadows.onCloth, shadows.frame, x, y) * SHADOW : 0
      const opacity = cover + (1 - cover) * dark
      const each = 1 / (taken * opacity)
      const shaded = ((1 - cover) * dark) / opacity
      if (shaded > 0) shadeAt(x, y)
      pixels[to] = red * each + shaded * shade[0]
      pixels[to + 1] = green * each + shaded * shade[1]
      pixels[to + 2] = blue * each + shaded * shade[2]
      pixels[to + 3] = opacity * 255
    }
  }
  return pixels
}
