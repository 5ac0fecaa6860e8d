// A move of −121 to 121 along an axis is a sum of the weights 1, 3, 9, 27 and 81, each added, taken away or left out.
// The bits of the weights lie scattered over the three bytes of a record; here each byte from its lowest bit.
const X_WEIGHTS = [
  [1, -1, 9, -9, 0, 0, 0, 0],
  [3, -3, 27, -27, 0, 0, 0, 0],
  [0, 0, 81, -81, 0, 0, 0, 0],
]
const Y_WEIGHTS = [
  [0, 0, 0, 0, -9, 9, -1, 1],
  [0, 0, 0, 0, -27, 27, -3, 3],
  [0, 0, 0, 0, -81, 81, 0, 0],
]
const FARTHEST = 121

/** For each value of a byte, what its bits add to the move. */
const sums = (weights: number[]) =>
  Int16Array.from({ length: 256 }, (_, byte) =>
    weights.reduce((sum, weight, bit) => sum + (byte & (1 << bit) ? weight : 0), 0),
  )
const [x1, x2, x3] = X_WEIGHTS.map(sums)
const [y1, y2, y3] = Y_WEIGHTS.map(sums)

export const moveX = (first: number, second: number, third: number) => x1[first] + x2[second] + x3[third]
export const moveY = (first: number, second: number, third: number) => y1[first] + y2[second] + y3[third]

/** For each move, the three bytes as one number, the first byte highest. */
const patterns = (weights: number[][]) =>
  Int32Array.from({ length: 2 * FARTHEST + 1 }, (_, place) => {
    let left = place - FARTHEST
    let pattern = 0
    for (const size of [81, 27, 9, 3, 1]) {
      if (Math.abs(left) <= (size - 1) / 2) continue
      const weight = left > 0 ? size : -size
      const byte = weights.findIndex((bits) => bits.includes(weight))
      pattern |= (1 << weights[byte].indexOf(weight)) << (8 * (2 - byte))
      left -= weight
    }
    return pattern
  })
const xPatterns = patterns(X_WEIGHTS)
const yPatterns = patterns(Y_WEIGHTS)

export const moveBytes = (dx: number, dy: number) => xPatterns[dx + FARTHEST] | yPatterns[dy + FARTHEST]
