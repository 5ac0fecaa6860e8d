// What a JPEG makes of a few pixels: the dirt that it leaves beside edges is the same every time.
import type { JpegSteps } from './jpeg-steps'

const SIDE = 8
/** Light and hues of pixels, row by row, from 0 to 255. Both sides are multiples of 16. */
export interface Levels {
  readonly width: number
  readonly light: Float64Array
  readonly hues: readonly [blue: Float64Array, red: Float64Array]
}

export function compressedAgain({ width, light, hues }: Levels, steps: JpegSteps): Levels {
  const hue = (levels: Float64Array) => {
    if (steps.hueSide === 1) return throughSteps(levels, width, steps.hue)
    const halved = throughSteps(halvedLevels(levels, width), width / 2, steps.hue)
    return doubledLevels(halved, width / 2)
  }
  return { width, light: throughSteps(light, width, steps.light), hues: [hue(hues[0]), hue(hues[1])] }
}

/** The waves of a block of 8 by 8 levels: row by row, how high each is at each place. */
const WAVES = Float64Array.from({ length: SIDE * SIDE }, (_, i) => {
  const [wave, place] = [i >> 3, i % SIDE]
  return (wave ? 0.5 : Math.SQRT1_2 / 2) * Math.cos(((2 * place + 1) * wave * Math.PI) / 16)
})

function throughSteps(levels: Float64Array, width: number, steps: readonly number[]): Float64Array {
  const result = new Float64Array(levels.length)
  const [block, half] = [new Float64Array(64), new Float64Array(64)]
  for (let top = 0; top < levels.length; top += SIDE * width) {
    for (let left = 0; left < width; left += SIDE) {
      for (let i = 0; i < 64; i++) block[i] = levels[top + (i >> 3) * width + left + (i & 7)] - 128
      turned(block, half, false)
      turned(half, block, false)
      for (let i = 0; i < 64; i++) block[i] = Math.round(block[i] / steps[i]) * steps[i]
      turned(block, half, true)
      turned(half, block, true)
      for (let i = 0; i < 64; i++) result[top + (i >> 3) * width + left + (i & 7)] = block[i] + 128
    }
  }
  return result
}

/** Each row as waves, or back, written down as a column: done twice, the block stands as it did. */
function turned(from: Float64Array, to: Float64Array, isBack: boolean) {
  for (let row = 0; row < SIDE; row++) {
    for (let i = 0; i < SIDE; i++) {
      let sum = 0
      for (let k = 0; k < SIDE; k++) sum += from[row * SIDE + k] * WAVES[isBack ? k * SIDE + i : i * SIDE + k]
      to[i * SIDE + row] = sum
    }
  }
}

function halvedLevels(levels: Float64Array, width: number): Float64Array {
  const half = width / 2
  return Float64Array.from({ length: levels.length / 4 }, (_, i) => {
    const at = 2 * Math.floor(i / half) * width + 2 * (i % half)
    return (levels[at] + levels[at + 1] + levels[at + width] + levels[at + width + 1]) / 4
  })
}

/** Each level lies between the nearest four. */
function doubledLevels(levels: Float64Array, width: number): Float64Array {
  const height = levels.length / width
  const result = new Float64Array(4 * levels.length)
  const held = (place: number, count: number) => Math.max(0, Math.min(count - 1, place))
  for (let y = 0, i = 0; y < 2 * height; y++) {
    const [row, nextRow] = [y >> 1, held((y >> 1) + (y % 2 ? 1 : -1), height)].map((place) => place * width)
    for (let x = 0; x < 2 * width; x++, i++) {
      const [column, next] = [x >> 1, held((x >> 1) + (x % 2 ? 1 : -1), width)]
      result[i] =
        (9 * levels[row + column] +
          3 * (levels[row + next] + levels[nextRow + column]) +
          levels[nextRow + next]) /
        16
    }
  }
  return result
}
