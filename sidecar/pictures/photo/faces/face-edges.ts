// Which parts of a photo may be faces, by the way their edges run: brows, eyes and lips lie across, the sides of the nose and of
// the head upright. The light that falls on a face hardly changes that.

/** Rows and columns of numbers from 0 to 1. */
export interface Lightness {
  readonly width: number
  readonly height: number
  readonly values: Float32Array
}

/** A square from the middle of the forehead to the chin, in pixels. */
export interface FaceSquare {
  readonly x: number
  readonly y: number
  readonly size: number
  /** The more, the likelier. */
  readonly likeness: number
}

/** A square is looked at in so many cells along each side, each of so many pixels along its own. */
const CELLS = 8
const CELL_PIXELS = 3
const SQUARE_PIXELS = CELLS * CELL_PIXELS
/** Edges are told apart by so many directions. */
const WAYS = 6
/** Edges count by how they stand out among those round them, up to so much. */
export const MOST_EDGE = 0.4
const NOISE = 0.02
const GROWTH = 1.12

/**
 * What an edge says for a face: for each cell of the left half, its directions from upright over falling and level to rising.
 * Fitted to 125 faces from the front and from three quarters, each turned until its edges agree best, against 125 photos without
 * any: the widest margin between them, found anew three times with the squares that were taken for faces.
 */
const LEFT_HALF = [
  [-9, 28, -12, -28, -23, -35, 16, 33, 2, -23, -16, -15, 4, 10, 7, -8, -7, -29, -23, -36, 5, 1, -17, -29],
  [13, 1, -10, -19, -7, 7, 17, -6, 11, 5, -4, 16, 4, -4, -19, 11, 24, 6, -10, -23, -20, 5, 7, 4],
  [13, -6, -1, 8, -10, -8, -8, 21, 17, -8, 6, 4, 3, -1, 11, 33, 29, 16, 13, 46, -2, -7, 7, 13],
  [11, 2, -12, -2, -9, -17, 8, 16, 9, 15, 22, -6, 2, 4, 18, 32, 29, 2, 5, 15, 9, -19, 6, -13],
  [6, -22, -9, 1, -12, 9, 8, -9, -13, -15, -11, 12, 1, 14, 13, 4, -19, -1, 7, 13, -7, -4, 3, 0],
  [-6, -11, -4, -5, -24, -9, -11, -9, -6, -19, -23, 14, 1, -8, -9, 10, 25, 0, 3, 11, 8, 14, 6, 7],
  [-8, 4, 3, 4, -14, -14, -13, 7, -6, -10, -11, 11, -18, -11, 8, 4, -17, 17, 8, 8, 14, 12, 10, -16],
  [-7, 4, 0, -15, -18, -11, 8, -6, -3, -14, 0, 23, 16, -13, -12, -22, 13, 29, 7, -1, -8, 28, 46, -3],
]
const HALF = (CELLS / 2) * WAYS
/** For whole rows of cells; on the right, rising and falling edges change places. */
const SAYS = Float32Array.from({ length: CELLS * CELLS * WAYS }, (_, i) => {
  const row = LEFT_HALF[Math.floor(i / (2 * HALF))]
  const at = i % (2 * HALF)
  const [cell, way] = [Math.floor(at / WAYS), at % WAYS]
  return (at < HALF ? row[at] : row[(CELLS - 1 - cell) * WAYS + ((WAYS - way) % WAYS)]) / 40
})
/** How likely a square without edges is to be a face; what its edges say is added to this. */
const USUAL = -3.35
/** Squares less likely than this aren't looked at any closer. */
const LEAST_LIKENESS = -3

/** Cells on each side beyond the square that are shown too: hair, ears, neck. */
const ROUND = 1
const SHOWN = CELLS + 2 * ROUND
export const SHOWN_EDGES = SHOWN * SHOWN * WAYS

/** Calls back for every square that may be a face, with the edges of its cells and of those round it, which are only lent. */
export function eachLikelySquare(
  photo: Lightness,
  smallest: number,
  largest: number,
  see: (square: FaceSquare, edges: Float32Array) => void,
): void {
  const shown = new Float32Array(SHOWN_EDGES)
  for (let size = smallest; size <= largest; size *= GROWTH) {
    const scale = SQUARE_PIXELS / size
    const cells = edgeCells(resized(photo, Math.floor(photo.width * scale), Math.floor(photo.height * scale)))
    const middle = (place: number) => ((place + CELLS / 2) * CELL_PIXELS) / scale
    for (let row = 0; row + CELLS <= cells.rows; row++) {
      for (let column = 0; column + CELLS <= cells.columns; column++) {
        const likeness = likenessAt(cells, row, column)
        if (likeness < LEAST_LIKENESS) continue
        show(cells, row - ROUND, column - ROUND, shown)
        see({ x: middle(column), y: middle(row), size, likeness }, shown)
      }
    }
  }
}

/** There are no edges beyond the photo. */
function show({ rows, columns, edges }: EdgeCells, top: number, left: number, shown: Float32Array): void {
  shown.fill(0)
  const [first, last] = [Math.max(0, left), Math.min(columns, left + SHOWN)]
  for (let row = Math.max(0, top); row < Math.min(rows, top + SHOWN); row++) {
    const line = edges.subarray((row * columns + first) * WAYS, (row * columns + last) * WAYS)
    shown.set(line, ((row - top) * SHOWN + first - left) * WAYS)
  }
}

interface EdgeCells {
  readonly rows: number
  readonly columns: number
  readonly edges: Float32Array
}

function likenessAt({ columns, edges }: EdgeCells, row: number, column: number): number {
  const line = CELLS * WAYS
  let sum = 0
  for (let i = 0; i < CELLS; i++) {
    const from = ((row + i) * columns + column) * WAYS
    for (let k = 0; k < line; k++) sum += SAYS[i * line + k] * edges[from + k]
  }
  return USUAL + sum
}

function edgeCells({ width, height, values }: Lightness): EdgeCells {
  const rows = Math.floor(height / CELL_PIXELS)
  const columns = Math.floor(width / CELL_PIXELS)
  const sums = new Float32Array(rows * columns * WAYS)
  for (let y = 0; y < rows * CELL_PIXELS; y++) {
    for (let x = 0; x < columns * CELL_PIXELS; x++) {
      const at = y * width + x
      const across = x > 0 && x < width - 1 ? values[at + 1] - values[at - 1] : 0
      const down = y > 0 && y < height - 1 ? values[at + width] - values[at - width] : 0
      const strength = Math.hypot(across, down)
      if (strength === 0) continue
      const way = ((Math.atan2(down, across) / Math.PI + 1) * WAYS) % WAYS
      const first = Math.floor(way)
      const cell = (Math.floor(y / CELL_PIXELS) * columns + Math.floor(x / CELL_PIXELS)) * WAYS
      sums[cell + first] += strength * (first + 1 - way)
      sums[cell + ((first + 1) % WAYS)] += strength * (way - first)
    }
  }
  const energy = new Float32Array(rows * columns)
  for (let i = 0; i < sums.length; i++) energy[Math.floor(i / WAYS)] += sums[i] ** 2
  const within = (place: number, count: number) => Math.max(0, Math.min(count - 1, place))
  const edges = new Float32Array(sums.length)
  for (let row = 0, cell = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++, cell++) {
      let around = NOISE
      for (let i = -1; i <= 1; i++) {
        for (let k = -1; k <= 1; k++) {
          around += energy[within(row + i, rows) * columns + within(column + k, columns)]
        }
      }
      const share = 1 / Math.sqrt(around)
      for (let at = cell * WAYS; at < (cell + 1) * WAYS; at++)
        edges[at] = Math.min(MOST_EDGE, sums[at] * share)
    }
  }
  return { rows, columns, edges }
}

function resized({ width, height, values }: Lightness, toWidth: number, toHeight: number): Lightness {
  const columns = resizedLines(values, width, height, toWidth)
  return { width: toWidth, height: toHeight, values: resizedLines(columns, height, toWidth, toHeight) }
}

/** Rows come out as columns: done twice, both sides have their new length and lie as before. */
function resizedLines(values: Float32Array, length: number, lines: number, toLength: number): Float32Array {
  const result = new Float32Array(toLength * lines)
  const step = length / toLength
  const reach = Math.max(1, step)
  for (let i = 0; i < toLength; i++) {
    const centre = (i + 0.5) * step - 0.5
    const first = Math.max(0, Math.ceil(centre - reach))
    const last = Math.min(length - 1, Math.floor(centre + reach))
    let total = 0
    for (let k = first; k <= last; k++) {
      const weight = 1 - Math.abs(k - centre) / reach
      total += weight
      for (let line = 0; line < lines; line++) {
        result[i * lines + line] += weight * values[line * length + k]
      }
    }
    for (let line = 0; line < lines; line++) result[i * lines + line] /= total
  }
  return result
}
