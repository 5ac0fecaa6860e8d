// Takes a picture of thread on cloth: light from the upper left on round, twisted, shining thread.
import { clothLight, weaveSeen } from './cloth'
import { BARE, type Frame, Relief, type ReliefPart, SEEN } from './relief'
import { type Between, castShadows, colourNear, shadowAt, shadowMargin } from './shadows'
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
/** What the samples of one pixel see. */
const around = new Int32Array(SAMPLES)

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
  const margin = shadowMargin(scale)
  const samplesWide = (width + 2 * margin) * FINER
  const samples = {
    left: left - margin / scale,
    top: top - margin / scale,
    scale: scale * FINER,
    width: samplesWide,
    height: (height + 2 * margin) * FINER,
  }
  relief.lay(parts, samples, lastNeedle)
  const shadows = castShadows(parts, frame, relief, FINER, lastNeedle)
  const { ids, seen, fabricColours } = relief
  const sight = sightOf(THREAD_WIDTH_BODY * scale)
  const weave = weaveSeen(scale)
  // Gloss is nearly white on light thread, and much weaker on dark thread.
  const sheens = Float32Array.from(colours, (colour) => 0.05 + 0.53 * Math.sqrt(colour))
  const pixels = new Uint8ClampedArray(width * height * 4)
  const shade = [0, 0, 0]
  const lattice = shadows.frame
  const between: Between = { at: 0, shareX: 0, shareY: 0 }
  /** The colour of the shadow at the pixel. */
  const shadeThere = () => {
    const colour = colourNear(shadows, between) * 3
    const share = colour < 0 ? 0 : PASSED_ON * shadowAt(shadows.fromThread, lattice, between)
    for (let i = 0; i < 3; i++) shade[i] = share > 0 ? channel(colours[colour + i] * share) : 0
  }

  for (let row = 0, to = 0; row < height; row++) {
    const latticeY = margin ? row + margin : (top + (row + 0.5) / scale - lattice.top) * lattice.scale - 0.5
    const latticeRow = Math.floor(latticeY)
    between.shareY = latticeY - latticeRow
    for (let column = 0; column < width; column++, to += 4) {
      const latticeX = margin
        ? column + margin
        : (left + (column + 0.5) / scale - lattice.left) * lattice.scale - 0.5
      const latticeColumn = Math.floor(latticeX)
      between.shareX = latticeX - latticeColumn
      between.at = latticeRow * lattice.width + latticeColumn

      const sampleX = (column + margin) * FINER
      const sampleY = (row + margin) * FINER
      const first = sampleY * samplesWide + sampleX
      around[0] = ids[first]
      around[1] = ids[first + 1]
      around[2] = ids[first + samplesWide]
      around[3] = ids[first + samplesWide + 1]
      let covered = 0
      for (let sample = 0; sample < SAMPLES; sample++) if (around[sample] !== BARE) covered++
      if (!covered) {
        const dark = shadowAt(shadows.onCloth, lattice, between) * SHADOW
        if (dark < NO_SHADOW) continue
        shadeThere()
        pixels[to] = shade[0]
        pixels[to + 1] = shade[1]
        pixels[to + 2] = shade[2]
        pixels[to + 3] = dark * 255
        continue
      }
      const shadow = shadowAt(shadows.onThread, lattice, between)

      let red = 0
      let green = 0
      let blue = 0
      for (let sample = 0; sample < SAMPLES; sample++) {
        const id = around[sample]
        if (id === BARE) continue
        // Samples that see the same stitch are lit as one, in their middle.
        let count = 0
        let x = 0
        let y = 0
        for (let same = sample; same < SAMPLES; same++) {
          if (around[same] !== id) continue
          around[same] = BARE
          count++
          x += same & 1
          y += same >> 1
        }
        x = sampleX + x / count + 0.5
        y = sampleY + y / count + 0.5
        if (id < BARE) {
          const colour = fabricColours[BARE - 1 - id] * 3
          const weft = clothLight(samples.left + x / samples.scale, samples.top + y / samples.scale, weave)
          const light = (1 - shadow) * weft
          red += count * channel(colours[colour] * light)
          green += count * channel(colours[colour + 1] * light)
          blue += count * channel(colours[colour + 2] * light)
          continue
        }
        const stitch = id * SEEN.fields
        lightThread(seen, stitch, x, y, 1 - shadow, sight)
        const { own, passedOn, gloss } = threadLight
        const colour = seen[stitch + SEEN.colour] * 3
        const ownRed = colours[colour]
        const ownGreen = colours[colour + 1]
        const ownBlue = colours[colour + 2]
        red += count * channel(ownRed * (own + passedOn * ownRed) + gloss * sheens[colour])
        green += count * channel(ownGreen * (own + passedOn * ownGreen) + gloss * sheens[colour + 1])
        blue += count * channel(ownBlue * (own + passedOn * ownBlue) + gloss * sheens[colour + 2])
      }

      const cover = covered / SAMPLES
      if (cover === 1) {
        pixels[to] = red / SAMPLES
        pixels[to + 1] = green / SAMPLES
        pixels[to + 2] = blue / SAMPLES
        pixels[to + 3] = 255
        continue
      }
      const dark = shadowAt(shadows.onCloth, lattice, between) * SHADOW
      const opacity = cover + (1 - cover) * dark
      const each = 1 / (SAMPLES * opacity)
      const shaded = ((1 - cover) * dark) / opacity
      if (shaded > 0) shadeThere()
      pixels[to] = red * each + shaded * shade[0]
      pixels[to + 1] = green * each + shaded * shade[1]
      pixels[to + 2] = blue * each + shaded * shade[2]
      pixels[to + 3] = opacity * 255
    }
  }
  return pixels
}
