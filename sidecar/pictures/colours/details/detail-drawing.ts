// A detail drawn in a few plain colours, and how unlike the picture that is once it is blurred.
import type { Channels } from '../pixels/colour-distance'
import { blurred } from './detail-blur'
import type { SeenDetail } from './seen-detail'

/** What a border costs across a corner of a pixel, for what it does along a side. */
const CORNER = 0.7
const SWEEPS = 6

export class DetailDrawing {
  /** In squared levels, less what all drawings of the detail have in common. */
  cost = 0
  /** For each level, by how much it is too high at each pixel, blurred twice. */
  readonly excess: readonly Float64Array[]

  /** `levels` are those of all colours, by their labels; `border` is what a pixel's side of border costs. */
  constructor(
    private readonly seen: SeenDetail,
    private readonly levels: readonly Channels[],
    private readonly border: number,
    readonly labels: Uint8Array,
  ) {
    this.excess = seen.blurred.map((picture, level) => {
      const shown = Float64Array.from(levels, (colour) => colour[level])
      const drawn = new Float64Array(labels.length)
      for (let i = 0; i < drawn.length; i++) drawn[i] = shown[labels[i]]
      const excess = blurred(drawn, seen.width, seen.bells[level].twice)
      for (let i = 0; i < excess.length; i++) {
        excess[i] -= picture[i]
        this.cost += drawn[i] * (excess[i] - picture[i])
      }
      return excess
    })
    // each side is counted from both pixels
    for (const i of seen.places) this.cost += (border / 2) * this.#borderAt(i, labels[i])
  }

  /** By how much it would gain if a pixel, and this share of those round it, had another colour. */
  gainAt(i: number, colour: number, share: number): number {
    const [to, from] = [this.levels[colour], this.levels[this.labels[i]]]
    let gain = 0
    for (let level = 0; level < 3; level++) {
      const step = to[level] - from[level]
      gain -= step * (2 * this.excess[level][i] + share * step)
    }
    return gain
  }

  /** Gives single pixels other colours as long as that is better. */
  settle(colours: readonly number[]): void {
    const { seen, levels, labels, excess } = this
    const { places, width } = seen
    const isSettled = new Uint8Array(labels.length)
    const alone = seen.bells.map(({ reach, twice }) => twice[reach] ** 2)
    for (let sweep = 0, changed = 1; sweep < SWEEPS && changed; sweep++) {
      changed = 0
      for (let k = 0; k < places.length; k++) {
        // to and fro, or upright edges would lean
        const i = places[sweep % 2 === 0 ? k : places.length - 1 - k]
        if (isSettled[i]) continue
        isSettled[i] = 1
        const from = levels[labels[i]]
        const border = this.#borderAt(i, labels[i])
        let least = 0
        let best = -1
        for (const colour of colours) {
          if (colour === labels[i]) continue
          const to = levels[colour]
          let cost = this.border * (this.#borderAt(i, colour) - border)
          for (let level = 0; level < 3; level++) {
            const step = to[level] - from[level]
            cost += step * (2 * excess[level][i] + step * alone[level])
          }
          if (cost >= least) continue
          least = cost
          best = colour
        }
        if (best < 0) continue
        changed++
        this.cost += least
        this.#paint(i, best)
        for (let row = i - 2 * width; row <= i + 2 * width; row += width) isSettled.fill(0, row - 2, row + 3)
      }
    }
  }

  /** The border of a pixel if it had this colour, in sides. */
  #borderAt(i: number, colour: number): number {
    const { labels } = this
    const above = i - this.seen.width
    const below = i + this.seen.width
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

  #paint(i: number, colour: number): void {
    const [to, from] = [this.levels[colour], this.levels[this.labels[i]]]
    this.labels[i] = colour
    this.seen.bells.forEach(({ reach, twice }, level) => {
      const step = to[level] - from[level]
      if (step === 0) return
      const excess = this.excess[level]
      for (let y = -reach; y <= reach; y++) {
        const share = step * twice[y + reach]
        for (let k = 0, at = i + y * this.seen.width - reach; k < twice.length; k++, at++)
          excess[at] += share * twice[k]
      }
    })
  }
}
