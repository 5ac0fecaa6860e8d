// What was learnt from drawings and their compressed pictures, applied to one picture. Two by two pixels are one place of 12
// values; each layer makes new values of those of 3 × 3 places, and the last layer's are the pixels of the new picture.

import { once } from '../../../src/shared/remembered'
import { type Convolve, convolution, PLACES_AT_ONCE, VALUES_AT_ONCE } from './convolution'
import learnt from './learnt.json'

const FLOAT = 4
const PAGE = 65_536

/** Places in rows, with an empty one round all of them, and all values of a place side by side. */
export class Places {
  readonly #row: number

  constructor(
    readonly floats: Float32Array,
    readonly start: number,
    readonly values: number,
    readonly width: number,
    readonly height: number,
  ) {
    this.#row = rowValues(values, width)
  }

  /** Of a place's first value in `floats`. */
  at(x: number, y: number): number {
    return this.start + (y + 1) * this.#row + (x + 1) * this.values
  }

  /** Places past the end of a row may have been written to. */
  clearEnds(y: number) {
    this.floats.fill(0, this.at(this.width, y), this.at(-1, y + 1))
  }
}

const rowValues = (values: number, width: number) =>
  (Math.ceil(width / PLACES_AT_ONCE) * PLACES_AT_ONCE + 2) * values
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
  const { layers } = learnt
  const [first, last] = [layers[0], layers[layers.length - 1]]
  const sizes = [first.from, first.to, first.to, last.to]
  const weights = learntWeights()
  const needed = sizes.reduce((sum, values) => sum + placeValues(values, width, height), weights.length)
  const memory = new WebAssembly.Memory({ initial: Math.ceil((needed * FLOAT) / PAGE) })
  const floats = new Float32Array(memory.buffer)
  floats.set(weights)
  let start = weights.length
  const [read, main, between, made] = sizes.map((values) => {
    const places = new Places(floats, start, values, width, height)
    start += placeValues(values, width, height)
    return places
  })
  fill(read)

  const { kept, added } = convolution(memory)
  let at = 0
  layers.forEach((layer, i) => {
    const isLast = i === layers.length - 1
    // each second layer corrects what the two before it began with
    const isCorrection = i > 0 && i % 2 === 0
    const from = i === 0 ? read : isCorrection ? between : main
    const to = isLast ? made : i === 0 || isCorrection ? main : between
    const reach = layers.length - 1 - i
    convolveAll(isCorrection || isLast ? added : kept, from, to, at, far, reach)
    at += (layer.from * 9 + 1) * layer.to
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
  const blockWeights = (from.values * 9 + 1) * VALUES_AT_ONCE
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x += PLACES_AT_ONCE) {
      let isNeeded = false
      for (let place = y * width + x, i = 0; i < PLACES_AT_ONCE && x + i < width; i++)
        if (far[place + i] <= reach) isNeeded = true
      if (!isNeeded) continue
      for (
        let value = 0, block = weights;
        value < to.values;
        value += VALUES_AT_ONCE, block += blockWeights
      ) {
        convolve(
          from.at(x - 1, y - 1) * FLOAT,
          row * FLOAT,
          3 * from.values * FLOAT,
          from.values * FLOAT,
          block * FLOAT,
          (to.at(x, y) + value) * FLOAT,
          to.values * FLOAT,
        )
      }
    }
    to.clearEnds(y)
  }
}

type LearntLayer = (typeof learnt.layers)[number]

const learntWeights = once(() => Float32Array.from(learnt.layers.flatMap(weightsOf)))

/** For each dozen of values what they start with, then their weights. A weight is kept in a byte, as a part of the largest one. */
function weightsOf({ from, to, starts, scales, weights }: LearntLayer): number[] {
  const parts = new Int8Array(Buffer.from(weights, 'base64'))
  const result: number[] = []
  for (let value = 0, at = 0; value < to; value += VALUES_AT_ONCE) {
    result.push(...starts.slice(value, value + VALUES_AT_ONCE))
    for (let i = 0; i < from * 9 * VALUES_AT_ONCE; i++, at++)
      result.push(parts[at] * scales[value + (i % VALUES_AT_ONCE)])
  }
  return result
}
