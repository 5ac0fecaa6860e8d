/*
 * Works the learnt layers out again in plain floating-point sums and expects the vector code to
 * make the same of random places. The plain path takes its weights straight from the JSON, so
 * their rearranging for the convolution is checked as well.
 */
import { expect, it } from 'vitest'
import { seededChance } from '../../../src/shared/sew-path/seeded-chance'
import learnt from './learnt.json'
import { LEVEL } from './learnt-layers'
import { throughNetwork } from './network'

/** The values of each place, row by row. */
type Rows = readonly (readonly number[])[]

/** One layer in plain sums; beyond the picture all is 0. */
function summed(rows: Rows, width: number, layer: (typeof learnt.layers)[number]): Rows {
  const weights = new Int8Array(Buffer.from(layer.weights, 'base64'))
  const none = new Array<number>(layer.from).fill(0)
  return rows.map((_, place) => {
    const seen = [-1, 0, 1].flatMap((down) =>
      [-1, 0, 1].flatMap((along) => {
        const x = (place % width) + along
        // Without the test of x, the last place of a row would see the first of the next; rows
        // above and below are undefined and become zeros.
        return (x >= 0 && x < width && rows[place + down * width + along]) || none
      }),
    )
    return layer.starts.map((start, value) => {
      // With 108 numbers seen, value 14 has its first weight at 1 * 12 * 108 + 2 = 1298 and the
      // next at 1310.
      const first = Math.floor(value / 12) * 12 * seen.length + (value % 12)
      return (
        start + layer.scales[value] * seen.reduce((sum, part, i) => sum + part * weights[first + i * 12], 0)
      )
    })
  })
}

const kept = (rows: Rows): Rows => rows.map((values) => values.map((value) => Math.max(0, value)))

function plainly(read: Rows, width: number): Rows {
  const [first, ...others] = learnt.layers
  const last = others.pop()!
  let main = kept(summed(read, width, first))
  for (let i = 0; i < others.length; i += 2) {
    // The correction keeps its negative values, so it can lower what it is added to.
    const correction = summed(kept(summed(main, width, others[i])), width, others[i + 1])
    main = main.map((values, place) => values.map((value, at) => value + correction[place][at]))
  }
  return summed(main, width, last)
}

// Three places are made in one go: only a row of 3 ends exactly, the others are written past their
// end.
it.each([1, 3, 5, 10])('makes of rows of %i places what plain sums make of them', (width) => {
  const random = seededChance(width)
  const levels = Array.from({ length: width * 4 }, () =>
    Array.from({ length: 12 }, () => Math.floor(256 * random())),
  )
  const at = (place: number) => [place % width, Math.floor(place / width)] as const
  // Zeros for `far` leave no place out.
  const made = throughNetwork(width, 4, new Uint8Array(levels.length), (read) => {
    for (const [place, values] of levels.entries())
      read.numbers.set(
        values.map((level) => level * LEVEL),
        read.at(...at(place)),
      )
  })
  // Plain sums count colours from 0 to 1; closeness to 0 digits allows less than half a level.
  for (const [place, values] of plainly(
    levels.map((each) => each.map((level) => level / 255)),
    width,
  ).entries())
    for (const [i, value] of values.entries())
      expect(made.numbers[made.at(...at(place)) + i] / LEVEL).toBeCloseTo(value * 255, 0)
})
