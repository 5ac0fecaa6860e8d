// One small detail, drawn anew so that it looks like the picture once it is blurred as that is.
import type { Raster } from '../picture-file'
import type { Channels } from './colour-distance'
import type { Detail } from './found-details'
import { NO_COLOUR } from './growing'
import { seenLevels, shownColour } from './seen-levels'

/** An edge across a corner is shorter. */
const CORNER = 0.7
/** Of the colours that the picture has, so many are tried for each reason to do so. */
const TRIED = 4
const SWEEPS = 6
const SMALLEST = 6
/** Of a pixel's colour, what is seen of it when those round it have it, too. */
const ASKED = 0.4
/** A colour is measured the better, the better the drawing is that it is measured in. */
const MEASURED = 3
/** Parts that seem to have a wrong colour. */
const GUESSES = 2
/** In levels of light: what is hardly darker or lighter than pale ground was not drawn on it. */
const PALE = 150
const TINGE = 25

/** How a picture is blurred, and how much of what it shows is to be dirt. */
export interface Blur {
  /** How far its light and its hues reach, as a standard deviation in pixels. */
  readonly light: number
  readonly hue: number
  /** In squared levels: what a pixel's edge of border costs, and one more colour. */
  readonly border: number
  readonly colour: number
}

/** A bell of weights, and the same blur done twice: so much two pixels of a drawing have in common in the picture. */
interface Bell {
  readonly reach: number
  readonly once: Float64Array
  readonly twice: Float64Array
}

function bellOf(deviation: number): Bell {
  const reach = Math.ceil(3 * deviation)
  const weights = (width: number) => {
    const bell = Float64Array.from({ length: 2 * reach + 1 }, (_, i) =>
      Math.exp(-((i - reach) ** 2) / (2 * width ** 2)),
    )
    const sum = bell.reduce((sum, weight) => sum + weight, 0)
    return bell.map((weight) => weight / sum)
  }
  return { reach, once: weights(deviation), twice: weights(Math.SQRT2 * deviation) }
}

interface Drawing {
  readonly labels: Uint8Array
  /** For each level, by how much it is too high at each pixel, blurred twice. */
  readonly off: readonly Float64Array[]
  cost: number
}

export interface MissedColour {
  readonly channels: Channels
  /** By how much the detail would be more like the picture. */
  readonly gain: number
  readonly weight: number
}

export class RedrawnDetail {
  readonly #width: number
  readonly #bells: readonly Bell[]
  /** The levels of the picture, as they are and blurred once more. */
  readonly #picture: readonly Float64Array[]
  readonly #blurred: readonly Float64Array[]
  /** The places of the detail's pixels among those that its blur reaches. */
  readonly #places: Int32Array
  readonly #given: Drawing
  readonly #around: readonly number[]
  readonly #distances = new Map<number, Float64Array>()
  #best: Drawing
  #colours: readonly number[]

  /** `levels` are those of all colours, by their labels. */
  constructor(
    { width, height, pixels }: Raster,
    labels: Uint8Array,
    private readonly detail: Detail,
    private readonly levels: Channels[],
    private readonly blur: Blur,
  ) {
    const light = bellOf(blur.light)
    const hue = bellOf(blur.hue)
    this.#bells = [light, hue, hue]
    const reach = 2 * Math.max(light.reach, hue.reach)
    const columns = detail.pixels.map((pixel) => pixel % width)
    const left = columns.reduce((least, x) => Math.min(least, x)) - reach
    const right = columns.reduce((most, x) => Math.max(most, x)) + reach
    const top = Math.floor(detail.pixels[0] / width) - reach
    const bottom = Math.floor(detail.pixels[detail.pixels.length - 1] / width) + reach
    this.#width = right - left + 1
    const size = this.#width * (bottom - top + 1)
    this.#picture = this.#bells.map(() => new Float64Array(size))
    const start = new Uint8Array(size)
    for (let y = top, i = 0; y <= bottom; y++) {
      const row = Math.max(0, Math.min(height - 1, y)) * width
      for (let x = left; x <= right; x++, i++) {
        const pixel = row + Math.max(0, Math.min(width - 1, x))
        const at = pixel * 4
        const seen = seenLevels(pixels[at], pixels[at + 1], pixels[at + 2])
        for (let level = 0; level < 3; level++) this.#picture[level][i] = seen[level]
        start[i] = labels[pixel] === NO_COLOUR ? detail.ground : labels[pixel]
      }
    }
    this.#places = Int32Array.from(
      detail.pixels,
      (pixel, i) => (Math.floor(pixel / width) - top) * this.#width + columns[i] - left,
    )
    const own = new Set(this.#places)
    const around = new Set([detail.ground])
    for (const i of own)
      for (const next of [i - 1, i + 1, i - this.#width, i + this.#width])
        if (!own.has(next)) around.add(start[next])
    this.#around = [...around]
    this.#blurred = this.#picture.map((levels, level) => this.#spread(levels, this.#bells[level].once))
    this.#given = this.#drawingOf(start)
    this.#best = this.#given
    this.#colours = this.#around
  }

  #spread(levels: Float64Array, weights: Float64Array): Float64Array {
    const reach = weights.length >> 1
    const along = (from: Float64Array, step: number) => {
      const to = new Float64Array(from.length)
      for (let i = reach * step; i < from.length - reach * step; i++) {
        let sum = 0
        for (let k = 0, at = i - reach * step; k < weights.length; k++, at += step)
          sum += weights[k] * from[at]
        to[i] = sum
      }
      return to
    }
    return along(along(levels, 1), this.#width)
  }

  /** The border of a pixel if it had this colour. */
  #edges(labels: Uint8Array, i: number, colour: number): number {
    const above = i - this.#width
    const below = i + this.#width
    let sides = 0
    if (labels[i - 1] !== colour) sides++
    if (labels[i + 1] !== colour) sides++
    if (labels[above] !== colour) sides++
    if (labels[below] !== colour) sides++
    let corners = 0
    if (labels[above - 1] !== colour) corners++
    if (labels[above + 1] !== colour) corners++
    if (labels[below - 1] !== colour) corners++
    if (labels[below + 1] !== colour) corners++
    return sides + CORNER * corners
  }

  #drawingOf(labels: Uint8Array): Drawing {
    let cost = 0
    const off = this.#blurred.map((picture, level) => {
      const drawn = new Float64Array(labels.length)
      const levels = Float64Array.from(this.levels, (colour) => colour[level])
      for (let i = 0; i < drawn.length; i++) drawn[i] = levels[labels[i]]
      const off = this.#spread(drawn, this.#bells[level].twice)
      for (let i = 0; i < off.length; i++) {
        off[i] -= picture[i]
        cost += drawn[i] * (off[i] - picture[i])
      }
      return off
    })
    // each edge is counted from both its sides
    for (const i of this.#places) cost += (this.blur.border / 2) * this.#edges(labels, i, labels[i])
    return { labels, off, cost }
  }

  /** How unlike a colour the detail's pixels are. */
  #distancesTo(colour: number): Float64Array {
    let distances = this.#distances.get(colour)
    if (!distances) {
      const [light, blue, red] = this.levels[colour]
      const [lights, blues, reds] = this.#picture
      distances = new Float64Array(this.#places.length)
      for (let k = 0; k < distances.length; k++) {
        const i = this.#places[k]
        distances[k] = (light - lights[i]) ** 2 + (blue - blues[i]) ** 2 + (red - reds[i]) ** 2
      }
      this.#distances.set(colour, distances)
    }
    return distances
  }

  #drawnIn(colours: readonly number[]): Drawing {
    const labels = this.#given.labels.slice()
    const distances = colours.map((colour) => this.#distancesTo(colour))
    for (let k = 0; k < this.#places.length; k++) {
      let nearest = 0
      for (let c = 1; c < colours.length; c++) if (distances[c][k] < distances[nearest][k]) nearest = c
      labels[this.#places[k]] = colours[nearest]
    }
    const drawing = this.#drawingOf(labels)
    this.#settle(drawing, colours)
    return drawing
  }

  /** Draws with one colour more, from the pixels on or from what is drawn already: whichever is better. */
  #drawnWith(colour: number): Drawing {
    const colours = [...this.#colours, colour]
    const anew = this.#drawnIn(colours)
    const added = this.#added(colour)
    if (!added) return anew
    this.#settle(added, colours)
    return added.cost < anew.cost ? added : anew
  }

  /** The best drawing with this colour wherever the picture asks for it. */
  #added(colour: number): Drawing | null {
    const labels = this.#best.labels.slice()
    let count = 0
    for (const i of this.#places) {
      if (this.#asksFor(colour, i, ASKED) <= 0) continue
      labels[i] = colour
      count++
    }
    return count < SMALLEST ? null : this.#drawingOf(labels)
  }

  /** Gives single pixels other colours as long as that is better. */
  #settle(drawing: Drawing, colours: readonly number[]): void {
    const { labels, off } = drawing
    const isSettled = new Uint8Array(labels.length)
    const alone = this.#bells.map(({ reach, twice }) => twice[reach] ** 2)
    for (let sweep = 0, changed = 1; sweep < SWEEPS && changed; sweep++) {
      changed = 0
      for (let k = 0; k < this.#places.length; k++) {
        // to and fro, or upright edges would lean
        const i = this.#places[sweep % 2 === 0 ? k : this.#places.length - 1 - k]
        if (isSettled[i]) continue
        isSettled[i] = 1
        const from = this.levels[labels[i]]
        const edges = this.#edges(labels, i, labels[i])
        let least = 0
        let best = -1
        for (const colour of colours) {
          if (colour === labels[i]) continue
          const to = this.levels[colour]
          let cost = this.blur.border * (this.#edges(labels, i, colour) - edges)
          for (let level = 0; level < 3; level++) {
            const step = to[level] - from[level]
            cost += step * (2 * off[level][i] + step * alone[level])
          }
          if (cost >= least) continue
          least = cost
          best = colour
        }
        if (best < 0) continue
        changed++
        drawing.cost += least
        this.#paint(drawing, i, best)
        for (let row = i - 2 * this.#width; row <= i + 2 * this.#width; row += this.#width)
          isSettled.fill(0, row - 2, row + 3)
      }
    }
  }

  #paint({ labels, off }: Drawing, i: number, colour: number): void {
    const [to, from] = [this.levels[colour], this.levels[labels[i]]]
    labels[i] = colour
    this.#bells.forEach(({ reach, twice }, level) => {
      const step = to[level] - from[level]
      if (step === 0) return
      const levels = off[level]
      for (let y = -reach; y <= reach; y++) {
        const share = step * twice[y + reach]
        for (let k = 0, at = i + y * this.#width - reach; k < twice.length; k++, at++)
          levels[at] += share * twice[k]
      }
    })
  }

  get colours(): readonly number[] {
    return this.#colours
  }

  /** Draws it in as few of these colours as will do. Those that its twin has count for nothing. */
  draw(palette: readonly number[], ofTwin: readonly number[] = []): void {
    this.#colours = this.#around
    this.#best = this.#drawnIn(this.#colours)
    for (;;) {
      const [found] = this.#likest(palette)
        .map((colour) => {
          const colours = [...this.#colours, colour]
          // eyes only: letters in two colours have clearer edges when they are drawn anew
          const isEye = this.#colours.length >= this.#around.length + 2
          const drawing = isEye ? this.#drawnWith(colour) : this.#drawnIn(colours)
          return { colours, drawing, cost: drawing.cost + (ofTwin.includes(colour) ? 0 : this.blur.colour) }
        })
        .sort((a, b) => a.cost - b.cost)
      if (!found || found.cost >= this.#best.cost) return
      this.#best = found.drawing
      this.#colours = found.colours
    }
  }

  /** Those that some pixels are like, and those that thin parts and broad ones ask for. */
  #likest(palette: readonly number[]): number[] {
    const nearest = new Float64Array(this.#places.length).fill(Infinity)
    for (const colour of this.#colours)
      this.#distancesTo(colour).forEach((distance, k) => {
        if (distance < nearest[k]) nearest[k] = distance
      })
    const asked = (share: number) => (colour: number) =>
      this.#places.reduce((sum, i) => sum + Math.max(0, this.#asksFor(colour, i, share)), 0)
    const nearer = (colour: number) =>
      this.#distancesTo(colour).reduce((sum, distance, k) => sum + Math.max(0, nearest[k] - distance), 0)
    const others = palette.filter((colour) => !this.#colours.includes(colour))
    const likest = [nearer, asked(ASKED), asked(1)].flatMap((gainOf) =>
      others
        .map((colour) => ({ colour, gain: gainOf(colour) }))
        .filter(({ gain }) => gain > 0)
        .sort((a, b) => b.gain - a.gain)
        .slice(0, TRIED)
        .map(({ colour }) => colour),
    )
    return [...new Set(likest)]
  }

  /** By how much the best drawing would gain if this pixel and those round it had the colour. */
  #asksFor(colour: number, i: number, share: number): number {
    const { labels, off } = this.#best
    const [to, from] = [this.levels[colour], this.levels[labels[i]]]
    let gain = 0
    for (let level = 0; level < 3; level++) {
      const step = to[level] - from[level]
      gain -= step * (2 * off[level][i] + share * step)
    }
    return gain
  }

  /** The colour that the drawing lacks most. */
  missedColour(): MissedColour | null {
    return this.#guesses()
      .flatMap((guess) => this.#missedNear(guess) ?? [])
      .filter(({ channels, weight }) => weight >= SMALLEST && !this.#isTinge(channels))
      .reduce<MissedColour | null>((most, one) => (most && most.gain >= one.gain ? most : one), null)
  }

  /** Compression lets hues run into pale ground. */
  #isTinge(channels: Channels): boolean {
    const [ground] = this.levels[this.detail.ground]
    return ground > PALE && Math.abs(ground - seenLevels(...channels)[0]) < TINGE
  }

  #missedNear(guess: Channels): MissedColour | null {
    const colour = this.levels.length
    let own = guess
    let found: MissedColour | null = null
    for (let turn = 0; turn < MEASURED; turn++) {
      this.levels.push(own)
      const drawing = this.#drawnWith(colour)
      this.levels.pop()
      this.#distances.delete(colour)
      const part = this.#places.filter((i) => drawing.labels[i] === colour)
      if (part.length < SMALLEST) return found
      const { level, weight } = this.#measured(part, drawing, own)
      const gain = this.#best.cost - drawing.cost
      if (!found || gain > found.gain) found = { channels: shownColour(own), gain, weight }
      own = level
    }
    return found
  }

  /** What the parts show that were drawn in a wrong colour, and the pixel that is most unlike the drawing. */
  #guesses(): Channels[] {
    const { labels, off } = this.#best
    const { ground } = this.detail
    const wrong = this.#colours
      .map((colour) => ({
        colour,
        part: colour === ground ? this.#groundWithin() : this.#places.filter((i) => labels[i] === colour),
      }))
      .filter(({ part }) => part.length >= SMALLEST)
      .map(({ colour, part }) => this.#measured(part, this.#best, this.levels[colour]))
      .sort((a, b) => b.gain - a.gain)
      .slice(0, GUESSES)
      .map(({ level }) => level)
    const error = (i: number) => off[0][i] ** 2 + off[1][i] ** 2 + off[2][i] ** 2
    const worst = this.#places.reduce((most, i) => (error(i) > error(most) ? i : most))
    return [...wrong, [this.#picture[0][worst], this.#picture[1][worst], this.#picture[2][worst]]]
  }

  /** Such as an iris between the white and the pupil that was taken for skin. */
  #groundWithin(): Int32Array {
    const { labels } = this.#best
    const { ground } = this.detail
    const ends = new Map<number, [number, number]>()
    for (const i of this.#places) {
      if (labels[i] === ground) continue
      const row = Math.floor(i / this.#width)
      const found = ends.get(row)
      if (found) found[1] = i
      else ends.set(row, [i, i])
    }
    return this.#places.filter((i) => {
      const found = ends.get(Math.floor(i / this.#width))
      return found !== undefined && labels[i] === ground && i > found[0] && i < found[1]
    })
  }

  /** The colour that a part of the drawing has in the picture, and how much more like that it would be. */
  #measured(part: Int32Array, { off }: Drawing, own: Channels) {
    let weight = 0
    let gain = 0
    const level = this.#bells.map(({ twice }, level) => {
      const inPart = new Float64Array(off[level].length)
      for (const i of part) inPart[i] = 1
      const spread = this.#spread(inPart, twice)
      const sum = part.reduce((sum, i) => sum + off[level][i], 0)
      weight = part.reduce((sum, i) => sum + spread[i], 0)
      gain += sum ** 2 / weight
      return own[level] - sum / weight
    })
    return { level: seenLevels(...shownColour([level[0], level[1], level[2]])), weight, gain }
  }

  /** Writes it, if it is more like the picture than what was given. */
  write(labels: Uint8Array): void {
    // a faint stroke has more border than it is worth
    const isGone = this.#places.every((i) => this.#best.labels[i] === this.detail.ground)
    if (isGone || this.#best.cost >= this.#given.cost) return
    this.detail.pixels.forEach((pixel, k) => {
      labels[pixel] = this.#best.labels[this.#places[k]]
    })
  }
}
