// The learnt weights as the convolution reads them.
import { once } from '../../../src/shared/remembered'
import { convolution, VALUES_AT_ONCE } from './convolution'
import learnt from './learnt.json'

/**
 * Values are whole numbers, so that twice as many are dealt with at once. So many are one level of a colour; the largest is four
 * times the brightest colour.
 */
export const LEVEL = 32
const BRIGHTEST = 255 * LEVEL

/** A dozen values come first with two floats each, what their sums are multiplied by and what is added; then their weights. */
const FLOATS = 2 * VALUES_AT_ONCE
const FIRST_WEIGHT = 2 * FLOATS
export const dozenSize = (from: number) => FIRST_WEIGHT + from * 9 * VALUES_AT_ONCE

/** The weights of all layers, where those of each begin, and what works it out. */
export const learntLayers = once(() => {
  const numbers = learnt.layers.map(layerNumbers)
  const weights = new Int16Array(numbers.reduce((sum, { length }) => sum + length, 0))
  const [{ from, to }] = learnt.layers
  const first = convolution(from, to)
  const other = convolution(to, to)
  let next = 0
  const layers = numbers.map((layer, i) => {
    const start = next
    weights.set(layer, start)
    next += layer.length
    return { weights: start, convolution: i === 0 ? first : other }
  })
  return { from, to, layers, weights }
})

/** A learnt weight is a byte: its part of the value's largest one. Those of a dozen values lie side by side. */
function layerNumbers({ from, to, starts, scales, weights }: (typeof learnt.layers)[number]): Int16Array {
  const learntWeights = new Int8Array(Buffer.from(weights, 'base64'))
  const numbers = new Int16Array((dozenSize(from) * to) / VALUES_AT_ONCE)
  for (let value = 0, at = 0, read = 0; value < to; value += VALUES_AT_ONCE, at += dozenSize(from)) {
    const dozen = [value, value + VALUES_AT_ONCE] as const
    const floats = [...scales.slice(...dozen), ...starts.slice(...dozen).map((start) => start * BRIGHTEST)]
    new Float32Array(numbers.buffer, at * numbers.BYTES_PER_ELEMENT, FLOATS).set(floats)
    for (let i = 0; i < from * 9; i++) {
      // the convolution takes two weights of a value at a time
      const pair = at + FIRST_WEIGHT + (i >> 1) * 2 * VALUES_AT_ONCE + (i % 2)
      for (let j = 0; j < VALUES_AT_ONCE; j++, read++) numbers[pair + 2 * j] = learntWeights[read]
    }
  }
  return numbers
}
