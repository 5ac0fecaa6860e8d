// What was learnt from drawings and their compressed pictures, applied to one picture. Two by two pixels are one place of 12
// values; each layer makes new values of those of 3 × 3 places, and the last layer's are the pixels of the new picture.
import { type Convolve, PLACES_AT_ONCE, VALUES_AT_ONCE } from './convolution'
import { dozenSize, learntLayers } from './learnt-layers'

const VALUE_BYTES = 2
const PAGE = 65_536

/** Places in rows, with an empty one round all of them, and all values of a place side by side. */
export class Places {
  readonly #row: number

  constructor(
    readonly numbers: Int16Array,
    readonly start: number,
    readonly values: number,
    readonly width: number,
    readonly height: number,
  ) {
    this.#row = rowValues(values, width)
  }

  /** Of a place's first value in `numbers`. */
  at(x: number, y: number): number {
    return this.start + (y + 1) * this.#row + (x + 1) * this.values
  }

  /** Places past the end of a row may have been written to. */
  clearEnd(y: number) {
    this.numbers.fill(0, this.at(this.width, y), this.at(-1, y + 1))
  }
}

const rowValues = (values: number, width: number) => (width + 1 + PLACES_AT_ONCE) * values
const placeValues = (values: number, width: number, height: number) => rowValues(values, width) * (height + 2)

/**
 * Fills `read`, and gives what was made of it. `far` tells for each place how far it is from the next one that is asked for:
 * others are left out.
 */
export function throughNetwork(
  width: number,
  height: number,
  far: Uint8Array,
  fill: (read: Places) => void,
): Places {
  const { from, to, layers, weights } = learntLayers()
  const sizes = [from, to, to, to]
  const needed = sizes.reduce((sum, values) => sum + placeValues(values, width, height), weights.length)
  const memory = new WebAssembly.Memory({ initial: Math.ceil((needed * VALUE_BYTES) / PAGE) })
  const numbers = new Int16Array(memory.buffer)
  numbers.set(weights)
  let start = weights.length
  const [read, main, between, made] = sizes.map((values) => {
    const places = new Places(numbers, start, values, width, height)
    start += placeValues(values, width, height)
    return places
  })
  fill(read)

  layers.forEach((layer, i) => {
    const { kept, added } = layer.convolution(memory)
    const reach = layers.length - 1 - i
    const work = (convolve: Convolve, from: Places, to: Places) =>
      convolveAll(convolve, from, to, layer.weights, far, reach)
    // two layers at a time correct what the first one began with
    if (i === 0) work(kept, read, main)
    else if (reach === 0) work(added, main, made)
    else if (i % 2) work(kept, main, between)
    else work(added, between, main)
  })
  return made
}

function convolveAll(
  convolve: Convolve,
  from: Places,
  to: Places,
  weights: number,
  far: Uint8Array,
  reach: number,
) {
  const { width, height } = from
  const row = from.at(0, 1) - from.at(0, 0)
  const starts: number[] = []
  for (let y = 0; y < height; y++) {
    starts.length = 0
    for (let x = 0; x < width; x++) {
      const isDone = x < starts[starts.length - 1] + PLACES_AT_ONCE
      if (!isDone && far[y * width + x] <= reach) starts.push(x)
    }
    // the weights of a dozen values stay at hand for a whole row
    for (let value = 0, at = weights; value < to.values; value += VALUES_AT_ONCE) {
      for (const x of starts) {
        convolve(
          from.at(x - 1, y - 1) * VALUE_BYTES,
          row * VALUE_BYTES,
          at * VALUE_BYTES,
          (to.at(x, y) + value) * VALUE_BYTES,
        )
      }
      at += dozenSize(from.values)
    }
    if (starts[starts.length - 1] > width - PLACES_AT_ONCE) to.clearEnd(y)
  }
}
