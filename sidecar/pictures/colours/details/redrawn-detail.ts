// One small detail, drawn anew so that it looks like the picture once it is blurred as that is.
import type { Raster } from '../../picture-file'
import type { Channels } from '../pixels/colour-distance'
import type { Blur } from './detail-blur'
import { DetailDrawing } from './detail-drawing'
import type { Detail } from './found-details'
import { SeenDetail } from './seen-detail'

/** In pixels: no smaller part gets a colour of its own. */
export const SMALLEST_PART = 6
/** Of the colours that the picture has, so many are tried for each reason to do so. */
const TRIED = 4
/** Of a pixel's colour, what is seen of it when those round it have it, too: in a thin part, and in a broad one. */
const THIN = 0.4
const BROAD = 1

/** How a picture is blurred, and how much of what it shows is to be dirt. */
export interface Redrawing extends Blur {
  /** In squared levels: what a pixel's side of border costs, and one more colour. */
  readonly border: number
  readonly colour: number
}

export class RedrawnDetail {
  readonly seen: SeenDetail
  readonly levels: Channels[]
  readonly #given: DetailDrawing
  readonly #distances = new Map<number, Float64Array>()
  #best: DetailDrawing
  #colours: readonly number[]

  /** `levels` are those of all colours, by their labels. */
  constructor(
    raster: Raster,
    labels: Uint8Array,
    private readonly detail: Detail,
    levels: readonly Channels[],
    private readonly costs: Redrawing,
  ) {
    this.seen = new SeenDetail(raster, labels, detail, costs)
    this.levels = levels.map((own, label) => (label === detail.ground ? this.seen.groundLevels(own) : own))
    this.#given = this.#drawing(this.seen.labels)
    this.#best = this.#given
    this.#colours = this.seen.around
  }

  get best(): DetailDrawing {
    return this.#best
  }

  get colours(): readonly number[] {
    return this.#colours
  }

  /** Draws it in as few of these colours as will do. Those that its twin has count for nothing. */
  draw(palette: readonly number[], ofTwin: readonly number[] = []): void {
    const { around } = this.seen
    this.#colours = around
    this.#best = this.#drawnIn(around)
    for (;;) {
      const [found] = this.#likest(palette)
        .map((colour) => {
          const colours = [...this.#colours, colour]
          // eyes only: letters in two colours have clearer edges when they are drawn anew
          const isEye = this.#colours.length >= around.length + 2
          const drawing = isEye ? this.#drawnWith(colour) : this.#drawnIn(colours)
          return { colours, drawing, cost: drawing.cost + (ofTwin.includes(colour) ? 0 : this.costs.colour) }
        })
        .sort((a, b) => a.cost - b.cost)
      if (!found || found.cost >= this.#best.cost) return
      this.#best = found.drawing
      this.#colours = found.colours
    }
  }

  /** As it would be with a colour that the picture lacks: its label comes after all others. */
  drawnWithNew(levels: Channels): DetailDrawing {
    const colour = this.levels.length
    this.levels.push(levels)
    const drawing = this.#drawnWith(colour)
    this.levels.pop()
    this.#distances.delete(colour)
    return drawing
  }

  /** Writes it, if it is more like the picture than what was given. */
  write(labels: Uint8Array): void {
    const { places, ground } = this.seen
    // a faint stroke has more border than it is worth
    const isGone = places.every((i) => this.#best.labels[i] === ground)
    if (isGone || this.#best.cost >= this.#given.cost) return
    this.detail.pixels.forEach((pixel, k) => {
      labels[pixel] = this.#best.labels[places[k]]
    })
  }

  #drawing(labels: Uint8Array): DetailDrawing {
    return new DetailDrawing(this.seen, this.levels, this.costs.border, labels)
  }

  /** Each pixel in the colour that it's most like, and then as its neighbours need it. */
  #drawnIn(colours: readonly number[]): DetailDrawing {
    const labels = this.seen.labels.slice()
    const distances = colours.map((colour) => this.#distancesTo(colour))
    this.seen.places.forEach((i, k) => {
      let nearest = 0
      for (let c = 1; c < colours.length; c++) if (distances[c][k] < distances[nearest][k]) nearest = c
      labels[i] = colours[nearest]
    })
    const drawing = this.#drawing(labels)
    drawing.settle(colours)
    return drawing
  }

  /** Draws with one colour more, from the pixels on or from what is drawn already: whichever is better. */
  #drawnWith(colour: number): DetailDrawing {
    const colours = [...this.#colours, colour]
    const anew = this.#drawnIn(colours)
    const asking = this.seen.places.filter((i) => this.#best.gainAt(i, colour, THIN) > 0)
    if (asking.length < SMALLEST_PART) return anew
    const labels = this.#best.labels.slice()
    for (const i of asking) labels[i] = colour
    const added = this.#drawing(labels)
    added.settle(colours)
    return added.cost < anew.cost ? added : anew
  }

  /** Those that some pixels are like, and those that thin parts and broad ones ask for. */
  #likest(palette: readonly number[]): number[] {
    const { places } = this.seen
    const nearest = new Float64Array(places.length).fill(Infinity)
    for (const colour of this.#colours)
      this.#distancesTo(colour).forEach((distance, k) => {
        if (distance < nearest[k]) nearest[k] = distance
      })
    const nearer = (colour: number) =>
      this.#distancesTo(colour).reduce((sum, distance, k) => sum + Math.max(0, nearest[k] - distance), 0)
    const asked = (share: number) => (colour: number) =>
      places.reduce((sum, i) => sum + Math.max(0, this.#best.gainAt(i, colour, share)), 0)
    const others = palette.filter((colour) => !this.#colours.includes(colour))
    const likest = [nearer, asked(THIN), asked(BROAD)].flatMap((gainOf) =>
      others
        .map((colour) => ({ colour, gain: gainOf(colour) }))
        .filter(({ gain }) => gain > 0)
        .sort((a, b) => b.gain - a.gain)
        .slice(0, TRIED)
        .map(({ colour }) => colour),
    )
    return [...new Set(likest)]
  }

  /** How unlike a colour the detail's pixels are. */
  #distancesTo(colour: number): Float64Array {
    const known = this.#distances.get(colour)
    if (known) return known
    const [light, blue, red] = this.levels[colour]
    const [lights, blues, reds] = this.seen.picture
    const distances = Float64Array.from(
      this.seen.places,
      (i) => (light - lights[i]) ** 2 + (blue - blues[i]) ** 2 + (red - reds[i]) ** 2,
    )
    this.#distances.set(colour, distances)
    return distances
  }
}
