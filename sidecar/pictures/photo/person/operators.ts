// The steps that the network consists of. Numbers of a picture have four sides: one picture, its rows, its columns, and the values
// of each place, which lie side by side.
import type { Numbers } from './model-file'

type Operator = (sides: readonly number[], from: readonly Numbers[]) => Float32Array

/** By their numbers in the file. */
export const OPERATORS: Readonly<Record<number, Operator>> = {
  0: (_, [one, other]) => added(one.values, other.values),
  1: (_, [picture]) => means(picture),
  3: (sides, [picture, weights, starts]) => mixed(windows(picture, weights, sides), weights, starts),
  4: (sides, [picture, weights, starts]) => eachMixed(picture, weights, starts, sides),
  // learnt numbers have been read as 32 bits already
  6: (_, [{ values }]) => values,
  14: (_, [{ values }]) => values.map((value) => 1 / (1 + Math.exp(-value))),
  18: (_, [picture, factors]) => multiplied(picture, factors),
  19: (_, [{ values }]) => positive(values),
  23: (sides, [picture]) => enlarged(picture, sides),
  32: (sides, [picture, weights, starts]) => unfolded(picture, weights, starts, sides),
  117: (_, [{ values }]) => softlyPositive(values),
}

function added(one: Float32Array, other: Float32Array): Float32Array {
  const sums = new Float32Array(one.length)
  for (let i = 0; i < sums.length; i++) sums[i] = one[i] + other[i]
  return sums
}

/** No other step reads what these two change. */
function positive(values: Float32Array): Float32Array {
  for (let i = 0; i < values.length; i++) values[i] = Math.max(0, values[i])
  return values
}

function softlyPositive(values: Float32Array): Float32Array {
  for (let i = 0; i < values.length; i++) values[i] *= Math.max(0, Math.min(1, values[i] / 6 + 0.5))
  return values
}

/** Of each value over the whole picture. */
function means({ sides, values }: Numbers): Float32Array {
  const each = sides[3]
  const sums = new Float64Array(each)
  for (let at = 0; at < values.length; at += each) {
    for (let k = 0; k < each; k++) sums[k] += values[at + k]
  }
  return Float32Array.from(sums, (sum) => (sum * each) / values.length)
}

function multiplied({ values }: Numbers, factors: Numbers): Float32Array {
  const each = factors.values.length
  const result = new Float32Array(values.length)
  for (let at = 0; at < values.length; at += each) {
    for (let k = 0; k < each; k++) result[at + k] = values[at + k] * factors.values[k]
  }
  return result
}

/** Where the windows of a row or a column begin. They reach as far over its start as over its end, or by one less. */
function windowStarts(from: number, to: number, size: number): number[] {
  const step = from / to
  const over = Math.floor(Math.max(0, size - step) / 2)
  return Array.from({ length: to }, (_, i) => i * step - over)
}

/** All values that each place of the result sees, side by side; outside the picture they are 0. */
function windows({ sides, values }: Numbers, weights: Numbers, [, toRows, toColumns]: readonly number[]) {
  const [, rows, columns, each] = sides
  const [, high, wide] = weights.sides
  if (high * wide === 1) return values
  const line = wide * each
  const result = new Float32Array(toRows * toColumns * high * line)
  let at = 0
  for (const top of windowStarts(rows, toRows, high)) {
    for (const left of windowStarts(columns, toColumns, wide)) {
      const [first, last] = [Math.max(0, left), Math.min(columns, left + wide)]
      for (let y = top; y < top + high; y++, at += line) {
        if (y < 0 || y >= rows) continue
        const from = (y * columns + left) * each
        for (let i = (first - left) * each; i < (last - left) * each; i++) result[at + i] = values[from + i]
      }
    }
  }
  return result
}

/** Each new value is a sum of all that are seen from its place. Four at a time, so that a number that was read serves four times. */
function mixed(seen: Float32Array, { values: weights }: Numbers, { values: starts }: Numbers): Float32Array {
  const count = starts.length
  const each = weights.length / count
  const result = new Float32Array((seen.length / each) * count)
  for (let from = 0, to = 0; from < seen.length; from += each) {
    for (let k = 0; k < count; k += 4, to += 4) {
      let a = starts[k]
      let b = starts[k + 1]
      let c = starts[k + 2]
      let d = starts[k + 3]
      for (let i = from, weight = k * each; i < from + each; i++, weight++) {
        const value = seen[i]
        a += value * weights[weight]
        b += value * weights[weight + each]
        c += value * weights[weight + 2 * each]
        d += value * weights[weight + 3 * each]
      }
      result[to] = a
      result[to + 1] = b
      result[to + 2] = c
      result[to + 3] = d
    }
  }
  return result
}

/** Each new value is a sum of the same value of the places round it. */
function eachMixed(
  { sides, values }: Numbers,
  { sides: [, high, wide], values: weights }: Numbers,
  { values: starts }: Numbers,
  [, toRows, toColumns]: readonly number[],
): Float32Array {
  const [, rows, columns, each] = sides
  const result = new Float32Array(toRows * toColumns * each)
  let to = 0
  for (const top of windowStarts(rows, toRows, high)) {
    for (const left of windowStarts(columns, toColumns, wide)) {
      const [first, last] = [Math.max(0, left), Math.min(columns, left + wide)]
      for (let k = 0; k < each; k += 4, to += 4) {
        let a = starts[k]
        let b = starts[k + 1]
        let c = starts[k + 2]
        let d = starts[k + 3]
        for (let y = Math.max(0, top); y < Math.min(rows, top + high); y++) {
          let from = (y * columns + first) * each + k
          let weight = ((y - top) * wide + first - left) * each + k
          for (let x = first; x < last; x++, from += each, weight += each) {
            a += values[from] * weights[weight]
            b += values[from + 1] * weights[weight + 1]
            c += values[from + 2] * weights[weight + 2]
            d += values[from + 3] * weights[weight + 3]
          }
        }
        result[to] = a
        result[to + 1] = b
        result[to + 2] = c
        result[to + 3] = d
      }
    }
  }
  return result
}

/** Values between the middles of the places. */
function enlarged({ sides, values }: Numbers, [, toRows, toColumns]: readonly number[]): Float32Array {
  const [, rows, columns, each] = sides
  const result = new Float32Array(toRows * toColumns * each)
  const across = between(columns, toColumns)
  let to = 0
  for (const down of between(rows, toRows)) {
    const upper = down.first * columns
    const lower = down.second * columns
    for (const { first, second, share } of across) {
      for (let k = 0; k < each; k++, to++) {
        const left = mix(values[(upper + first) * each + k], values[(lower + first) * each + k], down.share)
        const right = mix(
          values[(upper + second) * each + k],
          values[(lower + second) * each + k],
          down.share,
        )
        result[to] = mix(left, right, share)
      }
    }
  }
  return result
}

const mix = (one: number, other: number, share: number) => one + (other - one) * share

/** The two places that each new one lies between, and the second one's share. */
function between(from: number, to: number) {
  return Array.from({ length: to }, (_, i) => {
    const place = Math.max(0, ((i + 0.5) * from) / to - 0.5)
    const first = Math.floor(place)
    return { first, second: Math.min(from - 1, first + 1), share: place - first }
  })
}

/** Each place becomes several with one value each, as many as there are weights for. */
function unfolded(
  { sides, values }: Numbers,
  weights: Numbers,
  starts: Numbers,
  [, toRows, toColumns]: readonly number[],
): Float32Array {
  const [, , columns, each] = sides
  const [, high, wide] = weights.sides
  const result = new Float32Array(toRows * toColumns)
  for (let y = 0, to = 0; y < toRows; y++) {
    for (let x = 0; x < toColumns; x++, to++) {
      const from = (Math.floor(y / high) * columns + Math.floor(x / wide)) * each
      const weight = ((y % high) * wide + (x % wide)) * each
      let sum = starts.values[0]
      for (let k = 0; k < each; k++) sum += values[from + k] * weights.values[weight + k]
      result[to] = sum
    }
  }
  return result
}
