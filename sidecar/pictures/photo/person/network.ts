// The learnt network that tells a person from what is behind.
import file from '@mediapipe/selfie_segmentation/selfie_segmentation.tflite'
import { once } from '../../../../src/shared/remembered'
import { readModel } from './model-file'
import { OPERATORS } from './operators'

/** The network sees a square of so many pixels along each side. */
export const SIDE = 256

const network = once(() => readModel(file))

/** How much of each pixel is a person, from 0 to 1. Red, green and blue are screen values from 0 to 1. */
export function personPixels(picture: Float32Array): Float32Array {
  const { numbers, steps, input, output } = network()
  const known = [...numbers]
  known[input] = { ...numbers[input], values: picture }
  for (const { operator, from, to } of steps) {
    const { sides } = numbers[to]
    const read = from.map((place) => known[place])
    known[to] = { sides, values: OPERATORS[operator](sides, read) }
  }
  return known[output].values
}
