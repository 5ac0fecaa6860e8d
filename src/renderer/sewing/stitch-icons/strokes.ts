// What the pictures of stitches are built of: path data on a grid of 24 by 16.

/** Region pictures lie in this box, inside the outline of a block. */
export const INNER = { left: 3.6, right: 20.4, top: 3.6, bottom: 12.4 }

type Place = readonly [x: number, y: number]

const short = (value: number) => String(Math.round(value * 100) / 100)

export const path = (places: readonly Place[], closed = false): string =>
  `M${places.map(([x, y]) => `${short(x)} ${short(y)}`).join('L')}${closed ? 'Z' : ''}`

export const line = (x0: number, y0: number, x1: number, y1: number): string =>
  path([
    [x0, y0],
    [x1, y1],
  ])

/** The same small mark at several places. */
export const each = (places: readonly Place[], mark: (x: number, y: number) => string): string =>
  places.map(([x, y]) => mark(x, y)).join('')

/** `count` numbers from the first on, one step apart. */
export const steps = (count: number, first: number, step: number): number[] =>
  Array.from({ length: count }, (_, i) => first + i * step)

export const ellipse = (x: number, y: number, rx: number, ry = rx): string => {
  const arc = (to: number) => `A${short(rx)} ${short(ry)} 0 1 0 ${short(to)} ${short(y)}`
  return `M${short(x - rx)} ${short(y)}${arc(x + rx)}${arc(x - rx)}`
}

/** Legs of equal width from one height to the other and back. */
export const zig = (x0: number, x1: number, yA: number, yB: number, count: number): string =>
  path(steps(count + 1, x0, (x1 - x0) / count).map((x, i) => [x, i % 2 ? yB : yA]))

export const sine = (y: number, amplitude: number, wavelength: number, phase = 0): string =>
  path(
    steps(29, INNER.left, 0.6).map((x) => [
      x,
      y + amplitude * Math.sin(((x - INNER.left) / wavelength) * 2 * Math.PI + phase),
    ]),
  )

export function star(x: number, y: number, radius: number, inner: number): string {
  const corners = steps(10, -Math.PI / 2, Math.PI / 5).map((angle, i): Place => {
    const reach = i % 2 ? inner : radius
    return [x + reach * Math.cos(angle), y + reach * Math.sin(angle)]
  })
  return path(corners, true)
}

/** Rows spread over the box, broken where `gaps` tells for each row. */
export function rows(count: number, gaps: (row: number) => readonly number[] = () => [], gap = 1.3): string {
  return steps(count, 4.1, 7.8 / (count - 1))
    .map((y, row) => {
      const breaks = gaps(row)
        .filter((x) => x > INNER.left && x < INNER.right)
        .sort((a, b) => a - b)
      const starts = [INNER.left, ...breaks.map((x) => x + gap / 2)]
      const ends = [...breaks.map((x) => x - gap / 2), INNER.right]
      return starts.map((from, i) => (ends[i] > from ? line(from, y, ends[i], y) : '')).join('')
    })
    .join('')
}

/** Two sets of slanting lines, cut off at the edges of the box. */
export function lattice(step: number, phase = 0): string {
  const { left, right, top, bottom } = INNER
  const slants = (sign: 1 | -1) => {
    // Along each line x − sign · y stays the same.
    const [first, last] = sign > 0 ? [left - bottom, right - top] : [left + top, right + bottom]
    return steps(Math.floor((last - first - phase) / step) + 1, first + phase, step).map((at) => {
      const xs = [top, bottom]
        .map((y) => Math.min(right, Math.max(left, at + sign * y)))
        .sort((a, b) => a - b)
      return xs[1] - xs[0] > 1 ? line(xs[0], (xs[0] - at) * sign, xs[1], (xs[1] - at) * sign) : ''
    })
  }
  return [...slants(1), ...slants(-1)].join('')
}
