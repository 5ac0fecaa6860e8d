// What a small learnt network sees in squares round a face, an eye and a mouth. `bench/photo/learning` tells how it is learnt.
import { once } from '../../../../src/shared/remembered'
import learnt from './learnt-face-parts.json'

/** A square is looked at in so many cells along each side. */
export const LOOK_CELLS = { face: 48, eye: 32, lips: 32 }
export type LookName = keyof typeof LOOK_CELLS

/** Places of the marks in the square, x and y in turns, from -1 to 1. Told is how light and how red each cell is, in turns. */
export function look(name: LookName, seen: Float32Array): Float32Array {
  const { steps, values, marks } = layers()[name]
  let cells = LOOK_CELLS[name]
  let told = seen
  for (const step of steps) {
    told = halved(step, told, cells)
    cells /= 2
  }
  return answers(marks, positive(answers(values, told)))
}

interface Layer {
  readonly starts: readonly number[]
  /** Those of all answers for a value lie side by side. */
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
  return { starts, weights: Float32Array.from(bytes, (weight, i) => weight * scales[i % scales.length]) }
}

function answers({ starts, weights }: Layer, values: Float32Array): Float32Array {
  const sums = Float32Array.from(starts)
  addAnswers(weights, 0, values, 0, values.length, sums)
  return sums
}

/** What some of the values say, from one on, with the weights from a place on. */
function addAnswers(
  weights: Float32Array,
  place: number,
  values: Float32Array,
  from: number,
  count: number,
  sums: Float32Array,
): void {
  const each = sums.length
  for (let i = 0, at = place; i < count; i++, at += each) {
    const value = values[from + i]
    if (value === 0) continue
    for (let k = 0; k < each; k++) sums[k] += value * weights[at + k]
  }
}

function positive(values: Float32Array): Float32Array {
  return values.map((value) => Math.max(0, value))
}

/** A cell of the answer sees this many cells along each side: two of its own, and one round them. */
const SEEN = 4

/** Half as many cells along each side, each with all answers. */
function halved({ starts, weights }: Layer, values: Float32Array, cells: number): Float32Array {
  const half = cells / 2
  const each = values.length / cells ** 2
  const result = new Float32Array(half ** 2 * starts.length)
  for (let cell = 0; cell < half ** 2; cell++) {
    const sums = result.subarray(cell * starts.length, (cell + 1) * starts.length)
    sums.set(starts)
    const left = 2 * (cell % half) - 1
    const top = 2 * Math.floor(cell / half) - 1
    const [first, last] = [Math.max(0, left), Math.min(cells, left + SEEN)]
    for (let y = Math.max(0, top); y < Math.min(cells, top + SEEN); y++) {
      const place = ((y - top) * SEEN + first - left) * each * starts.length
      addAnswers(weights, place, values, (y * cells + first) * each, (last - first) * each, sums)
    }
  }
  return positive(result)
}
