// A compressed picture shows its drawing blurred: the light a little, the hues more.

export interface Blur {
  /** How far light and hues reach, as a standard deviation in pixels. */
  readonly light: number
  readonly hue: number
}

/** A bell of weights, and the same blur done twice: so much two pixels of a drawing have in common in the picture. */
export interface Bell {
  readonly reach: number
  readonly once: Float64Array
  readonly twice: Float64Array
}

export function bellOf(deviation: number): Bell {
  const reach = Math.ceil(3 * deviation)
  const weights = (width: number) => {
    const bell = Float64Array.from({ length: 2 * reach + 1 }, (_, i) =>
      Math.exp(-((i - reach) ** 2) / (2 * width ** 2)),
    )
    const sum = bell.reduce((sum, weight) => sum + weight, 0)
    return bell.map((weight) => weight / sum)
  }
  return { reach, once: weights(deviation), twice: weights(Math.SQRT2 * deviation) }
}

/** Blurs rows of `width` levels, but for the margin that the weights reach across. */
export function blurred(levels: Float64Array, width: number, weights: Float64Array): Float64Array {
  const reach = weights.length >> 1
  const along = (from: Float64Array, step: number) => {
    const to = new Float64Array(from.length)
    for (let i = reach * step; i < from.length - reach * step; i++) {
      let sum = 0
      for (let k = 0, at = i - reach * step; k < weights.length; k++, at += step) sum += weights[k] * from[at]
      to[i] = sum
    }
    return to
  }
  return along(along(levels, 1), width)
}
