// What a small learnt network sees in squares round a face, an eye and a mouth. `bench/photo/learning` tells how it is learnt.
import { once } from '../../../src/shared/remembered'
import learnt from './learnt-face-parts.json'

/** A square is looked at in so many cells along each side. */
export const LOOK_CELLS = { face: 48, eye: 32, lips: 32 }
export type LookName = keyof typeof LOOK_CELLS

/** How light and how red each cell is, one plane after the other. */
export type Planes = Float32Array

/** Places of the marks in the square, x and y in turns, from -1 to 1. */
export function look(name: LookName, seen: Planes): Float32Array {
  const { steps, values, marks } = layers()[name]
  let cells = LOOK_CELLS[name]
  let planes = seen
  for (const step of steps) {
    planes = halved(step, planes, cells)
    cells /= 2
  }
  return answers(marks, positive(answers(values, planes)))
}

interface Layer {
  readonly starts: readonly number[]
  /** Those of each answer lie side by side. */
  readonly weights: Float32Array
}

const layers = once(() => {
  const all = ({ steps, values, marks }: typeof learnt.face) => ({
    steps: steps.map(layer),
    values: layer(values),
    marks: layer(marks),
  })
  return { face: all(learnt.face), eye: all(learnt.eye), lips: all(learnt.lips) }
})

/** A learnt weight is a byte: its part of the largest one of its answer. */
function layer({ starts, scales, weights }: typeof learnt.face.values): Layer {
  const bytes = new Int8Array(Buffer.from(weights, 'base64'))
  const each = bytes.length / scales.length
  return { starts, weights: Float32Array.from(bytes, (weight, i) => weight * scales[Math.floor(i / each)]) }
}

function answers({ starts, weights }: Layer, values: Float32Array): Float32Array {
  return Float32Array.from(starts, (start, answer) => {
    let sum = start
    for (let i = 0, at = answer * values.length; i < values.length; i++, at++) sum += values[i] * weights[at]
    return sum
  })
}

function positive(values: Float32Array): Float32Array {
  return values.map((value) => Math.max(0, value))
}

/** A cell of the answer sees this many cells along each side, two of them its own and one round them. */
const SEEN = 4

/** Planes with half as many cells along each side: one for each answer. */
function halved({ starts, weights }: Layer, planes: Planes, cells: number): Planes {
  const half = cells / 2
  const before = planes.length / cells ** 2
  const result = new Float32Array(starts.length * half ** 2)
  for (const [answer, start] of starts.entries()) {
    const own = result.subarray(answer * half ** 2, (answer + 1) * half ** 2).fill(start)
    for (let i = 0; i < before * SEEN ** 2; i++) {
      const weight = weights[answer * before * SEEN ** 2 + i]
      const [right, down] = [(i % SEEN) - 1, (Math.floor(i / SEEN) % SEEN) - 1]
      const plane = Math.floor(i / SEEN ** 2) * cells ** 2
      const [first, last] = [right < 0 ? 1 : 0, right > 1 ? half - 1 : half]
      for (let y = down < 0 ? 1 : 0; y < (down > 1 ? half - 1 : half); y++) {
        const from = plane + (2 * y + down) * cells + right
        for (let x = first; x < last; x++) own[y * half + x] += weight * planes[from + 2 * x]
      }
    }
  }
  return positive(result)
}
