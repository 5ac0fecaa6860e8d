/** A running mean along rows and columns, done twice: near enough to a soft lens. Radii are counted in cells. */
export function blurred(
  values: Float32Array,
  width: number,
  height: number,
  along: number,
  across: number,
): Float32Array {
  let from = values
  for (let pass = 0; pass < 2; pass++) {
    from = meanAlong(from, width, height, 1, width, along)
    from = meanAlong(from, height, width, width, 1, across)
  }
  return from
}

function meanAlong(
  values: Float32Array,
  length: number,
  lines: number,
  step: number,
  lineStep: number,
  radius: number,
): Float32Array {
  const means = new Float32Array(values.length)
  for (let line = 0; line < lines; line++) {
    const start = line * lineStep
    let sum = 0
    let count = 0
    for (let i = -radius; i < length; i++) {
      if (i + radius < length) {
        sum += values[start + (i + radius) * step]
        count++
      }
      if (i - radius > 0) {
        sum -= values[start + (i - radius - 1) * step]
        count--
      }
      if (i >= 0) means[start + i * step] = sum / count
    }
  }
  return means
}
