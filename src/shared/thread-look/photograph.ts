// Takes a picture of thread on cloth: light from the upper left on round, twisted, shining thread.
import { linearToSrgb } from '../threads/colour'
import { THREAD_WIDTH_BODY } from '../threads/thread-width'
import { clothLight, weaveSeen } from './cloth'
import { BARE_CLOTH, Relief, type ReliefPart, SEEN, type Viewport } from './relief'
import { SAMPLES, sampled } from './samples'
import { type Between, castShadows, colourNear, shadowAt, shadowMargin } from './shadows'
import { lightThread, sightOf, threadLight } from './thread-light'

/** How dark the cloth gets in the shadow of thread. */
const SHADOW = 0.8
/** How much of their colour threads give to the shadow between them. */
const PASSED_ON = 0.3

/** Half a level of the 255 that a screen shows: less shadow isn't seen. */
const NO_SHADOW = 1 / 510

/** Light as a share of white, and the sRGB channel that shows it. */
const STEPS = 4096
const channelOf = Uint8Array.from({ length: STEPS + 1 }, (_, step) =>
  Math.round(255 * linearToSrgb(step / STEPS)),
)
const channel = (light: number) => channelOf[light >= 1 ? STEPS : (light * STEPS) | 0]

const relief = new Relief()
/** What the samples of one pixel see. */
const around = new Int32Array(SAMPLES)
/** The sRGB channels of the last place that was looked at. */
const shown = new Float64Array(3)

/**
 * Red, green, blue and opacity of every pixel. Where there is only a shadow, it is half clear: black, and between threads
 * in a dark tone of their colour. Each colour is three shares of light that thread of it sends back.
 */
export function photograph(
  parts: readonly ReliefPart[],
  colours: ArrayLike<number>,
  viewport: Viewport,
  lastNeedle?: number,
  pixels = new Uint8ClampedArray(viewport.width * viewport.height * 4),
): Uint8ClampedArray<ArrayBuffer> {
  const { width, height, scale, left, top } = viewport
  const margin = shadowMargin(scale)
  const { samples, step } = sampled(viewport, margin)
  relief.lay(parts, samples, lastNeedle)
  const shadows = castShadows(parts, viewport, relief, step, lastNeedle)
  const { ids, heights, surfaces, seen, fabricColours } = relief
  const sight = sightOf(THREAD_WIDTH_BODY * scale)
  const weave = weaveSeen(scale)
  // Gloss is nearly white on light thread, and much weaker on dark thread.
  const sheens = Float32Array.from(colours, (colour) => 0.05 + 0.53 * Math.sqrt(colour))
  const shade = [0, 0, 0]
  const lattice = shadows.viewport
  const between: Between = { at: 0, shareX: 0, shareY: 0 }
  /** The colour of the shadow at the pixel. */
  const shadeThere = () => {
    const colour = colourNear(shadows, between) * 3
    const share = colour < 0 ? 0 : PASSED_ON * shadowAt(shadows.fromThread, lattice, between)
    for (let i = 0; i < 3; i++) shade[i] = share > 0 ? channel(colours[colour + i] * share) : 0
  }

  const lookAtFabric = (id: number, x: number, y: number) => {
    const lit =
      1 -
      Math.max(
        shadowAt(shadows.onThread, lattice, between),
        shadowAt(shadows.onCloth, lattice, between) * SHADOW,
      )
    const colour = fabricColours[BARE_CLOTH - 1 - id] * 3
    const light = lit * clothLight(samples.left + x / samples.scale, samples.top + y / samples.scale, weave)
    for (let i = 0; i < 3; i++) shown[i] = channel(colours[colour + i] * light)
  }
  const lookAtThread = (id: number, x: number, y: number, lit: number, place: number) => {
    const stitch = id * SEEN.fields
    lightThread(seen, stitch, x, y, lit, surfaces[place] > heights[place], sight)
    const { own, passedOn, gloss } = threadLight
    const colour = seen[stitch + SEEN.colour] * 3
    const red = colours[colour]
    const green = colours[colour + 1]
    const blue = colours[colour + 2]
    shown[0] = channel(red * (own + passedOn * red) + gloss * sheens[colour])
    shown[1] = channel(green * (own + passedOn * green) + gloss * sheens[colour + 1])
    shown[2] = channel(blue * (own + passedOn * blue) + gloss * sheens[colour + 2])
  }

  const paintRow = (row: number) => {
    const latticeY = margin ? row + margin : (top + (row + 0.5) / scale - lattice.top) * lattice.scale - 0.5
    const latticeRow = Math.floor(latticeY)
    between.shareY = latticeY - latticeRow
    for (let column = 0, to = row * width * 4; column < width; column++, to += 4) {
      const latticeX = margin
        ? column + margin
        : (left + (column + 0.5) / scale - lattice.left) * lattice.scale - 0.5
      const latticeColumn = Math.floor(latticeX)
      between.shareX = latticeX - latticeColumn
      between.at = latticeRow * lattice.width + latticeColumn

      const sampleX = (column + margin) * step
      const sampleY = (row + margin) * step
      const first = sampleY * samples.width + sampleX
      const id = ids[first]
      around[0] = id
      around[1] = ids[first + 1]
      around[2] = ids[first + samples.width]
      around[3] = ids[first + samples.width + 1]
      const isAlike = around[1] === id && around[2] === id && around[3] === id
      if (isAlike && id === BARE_CLOTH) {
        const dark = shadowAt(shadows.onCloth, lattice, between) * SHADOW
        if (dark < NO_SHADOW) continue
        shadeThere()
        pixels[to] = shade[0]
        pixels[to + 1] = shade[1]
        pixels[to + 2] = shade[2]
        pixels[to + 3] = dark * 255
        continue
      }
      const lit = 1 - shadowAt(shadows.onThread, lattice, between)
      if (isAlike && id > BARE_CLOTH) {
        lookAtThread(id, sampleX + 1, sampleY + 1, lit, first)
        pixels[to] = shown[0]
        pixels[to + 1] = shown[1]
        pixels[to + 2] = shown[2]
        pixels[to + 3] = 255
        continue
      }

      let red = 0
      let green = 0
      let blue = 0
      let covered = 0
      for (let sample = 0; sample < SAMPLES; sample++) {
        const id = around[sample]
        if (id === BARE_CLOTH) continue
        // Samples that see the same stitch are lit as one, in their middle.
        let count = 0
        let x = 0
        let y = 0
        for (let same = sample; same < SAMPLES; same++) {
          if (around[same] !== id) continue
          around[same] = BARE_CLOTH
          count++
          x += same & 1
          y += same >> 1
        }
        x = sampleX + x / count + 0.5
        y = sampleY + y / count + 0.5
        if (id < BARE_CLOTH) lookAtFabric(id, x, y)
        else lookAtThread(id, x, y, lit, first + (sample & 1) + (sample >> 1) * samples.width)
        red += count * shown[0]
        green += count * shown[1]
        blue += count * shown[2]
        covered += count
      }

      const cover = covered / SAMPLES
      // Cloth shows between the threads, in their shadow.
      const dark = cover < 1 ? shadowAt(shadows.onCloth, lattice, between) * SHADOW : 0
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
  for (let row = 0; row < height; row++) paintRow(row)
  return pixels
}
