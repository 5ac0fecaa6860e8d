let between = new Float32Array(0)
let sums = new Float32Array(0)

/** Evens out over a square that reaches so many places to each side: twice, for a soft edge, or once where nobody sees that. */
export function blur(field: Float32Array, width: number, height: number, reach: number, times = 2): void {
  if (between.length < field.length) between = new Float32Array(field.length)
  if (sums.length < width) sums = new Float32Array(width)
  if (reach < 1) {
    blurNarrowly(field, width, height, reach)
    return
  }
  for (let pass = 0; pass < times; pass++) {
    for (let row = 0; row < height; row++) blurRow(field, between, row * width, width, reach)
    blurColumns(between, field, width, height, reach)
  }
}

/** Both times in one go, since no more than two places to each side count. */
function blurNarrowly(field: Float32Array, width: number, height: number, reach: number): void {
  const beside = reach / (1 + 2 * reach)
  const own = 1 - 2 * beside
  const far = beside * beside
  const near = 2 * beside * own
  const middle = own * own + 2 * far
  for (let row = 0; row < height; row++) weighRow(field, row * width, width, middle, near, far)
  const last = height - 1
  for (let row = 0; row <= last; row++) {
    const before = Math.max(0, row - 2) * width
    const above = Math.max(0, row - 1) * width
    const below = Math.min(last, row + 1) * width
    const after = Math.min(last, row + 2) * width
    weighRows(field, row * width, width, before, above, below, after, middle, near, far)
  }
}

function weighRow(
  field: Float32Array,
  start: number,
  width: number,
  middle: number,
  near: number,
  far: number,
): void {
  const end = start + width - 1
  let before = field[start]
  let left = before
  let here = before
  let right = field[Math.min(end, start + 1)]
  for (let at = start; at <= end; at++) {
    const after = at + 2 <= end ? field[at + 2] : field[end]
    between[at] = middle * here + near * (left + right) + far * (before + after)
    before = left
    left = here
    here = right
    right = after
  }
}

/** A row from the two above it and the two below it. */
function weighRows(
  field: Float32Array,
  to: number,
  width: number,
  before: number,
  above: number,
  below: number,
  after: number,
  middle: number,
  near: number,
  far: number,
): void {
  for (let i = 0; i < width; i++) {
    field[to + i] =
      middle * between[to + i] +
      near * (between[above + i] + between[below + i]) +
      far * (between[before + i] + between[after + i])
  }
}

function blurRow(from: Float32Array, to: Float32Array, first: number, width: number, reach: number): void {
  const side = Math.floor(reach)
  // The outermost places count as far as it reaches into them.
  const outermost = reach - side
  const share = 1 / (2 * reach + 1)
  const last = first + width - 1
  let sum = from[first] * side
  for (let i = 0; i < side; i++) sum += from[Math.min(last, first + i)]
  for (let at = first; at <= last; at++) {
    sum += from[Math.min(last, at + side)]
    const outer = from[Math.max(first, at - side - 1)] + from[Math.min(last, at + side + 1)]
    to[at] = (sum + outermost * outer) * share
    sum -= from[Math.max(first, at - side)]
  }
}

/** All columns at once, row by row, since the places of a column lie far apart. */
function blurColumns(
  from: Float32Array,
  to: Float32Array,
  width: number,
  height: number,
  reach: number,
): void {
  const side = Math.floor(reach)
  const outermost = reach - side
  const share = 1 / (2 * reach + 1)
  const last = height - 1
  for (let i = 0; i < width; i++) sums[i] = from[i] * side
  const enter = (entering: number) => {
    for (let i = 0; i < width; i++) sums[i] += from[entering + i]
  }
  const sumRow = (start: number, entering: number, leaving: number, above: number, below: number) => {
    for (let i = 0; i < width; i++) {
      const sum = sums[i] + from[entering + i]
      to[start + i] = (sum + outermost * (from[above + i] + from[below + i])) * share
      sums[i] = sum - from[leaving + i]
    }
  }
  for (let row = 0; row < side; row++) enter(Math.min(last, row) * width)
  for (let row = 0; row < height; row++) {
    const entering = Math.min(last, row + side)
    const leaving = Math.max(0, row - side)
    const above = Math.max(0, row - side - 1)
    const below = Math.min(last, row + side + 1)
    sumRow(row * width, entering * width, leaving * width, above * width, below * width)
  }
}
