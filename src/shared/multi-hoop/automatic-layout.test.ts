/*
 * Runs `autoLayout` on made-up designs and judges the layout it returns, by its grid, its hoopings
 * and its joins. Hoops and settings are given in millimetres, but points, boxes and hoopings count
 * in tenths of one, hence the factors of 10 and 50. The later cases check properties that must
 * hold whichever candidate wins, so a change in scoring need not break them.
 */
import { expect, it } from 'vitest'
import { MultiHoopLayoutSchema } from '../document/multi-hoop-layout'
import { pointList } from '../geometry/flat-points'
import { autoLayout } from './automatic-layout'
import { joinBands } from './joins'
import { hoopingsField } from './layout'

/** A needle point every 5 mm over a rectangle of millimetres. */
function filled(width: number, height: number): Float64Array {
  const columns = Math.floor(width / 5) + 1
  const rows = Math.floor(height / 5) + 1
  // Even indices hold x and odd ones y. With 13 columns, indices 26 and 27 are point 13, the first
  // of the second row: x 0, y 50.
  return Float64Array.from({ length: 2 * columns * rows }, (_, index) => {
    const point = index >> 1
    return 50 * (index % 2 ? Math.floor(point / columns) : point % columns)
  })
}

const small = { width: 100, height: 100 }
const long = { width: 130, height: 180 }

// The 300 × 200 design takes 2 × 2 turned hoops, while upright ones of 130 would need three
// columns.
it.each([
  ['fits', filled(90, 90), long, '1 × 1'],
  ['fits once it has some of the margin', filled(95, 95), small, '1 × 1'],
  ['fits only with the hoop turned', filled(170, 110), long, '1 × 1 turned'],
  ['is larger than the hoop', filled(300, 200), long, '2 × 2 turned'],
  ['has no stitches yet', new Float64Array(), small, '1 × 1'],
])('lays out a design that %s', (_, points, hoop, expected) => {
  const layout = autoLayout({ hoop, points })!
  expect(`${layout.cols} × ${layout.rows}${layout.turned ? ' turned' : ''}`).toBe(expected)
})

it('has the hoop round the middle of a design that fits', () => {
  const { hoopings } = autoLayout({ hoop: long, points: filled(60, 40) })!
  // The design's middle is (300, 200), and half the hoop is 650 × 900. A hooping's x and y are the
  // field's corner with the margin included.
  expect(hoopings).toMatchObject([{ x: 300 - 650, y: 200 - 900 }])
})

it('has no layout when the overlap fills the hoop', () => {
  expect(autoLayout({ hoop: { width: 20, height: 20 }, points: filled(50, 50) })).toBeNull()
})

it('keeps a word whole and clear of the joins, and lays the design out though one object is too long', () => {
  const word = { minX: 600, minY: 0, maxX: 800, maxY: 200 }
  // At 150 mm it fits no hooping of 100 mm, so every layout must cut it; that may worsen the score
  // but must not end in null.
  const tooLong = { minX: 0, minY: 300, maxX: 1500, maxY: 400 }
  const { hoopings, joinX } = autoLayout({
    hoop: small,
    points: filled(150, 90),
    keepWhole: [word, tooLong],
  })!
  expect(joinX.some((x) => x > word.minX && x < word.maxX)).toBe(false)
  // One hooping has to hold the word's whole width with 6 units to spare, counted 30 units in from
  // both edges of the 1000 wide field.
  expect(hoopings.some(({ x }) => x + 30 <= word.minX - 6 && x + 970 >= word.maxX + 6)).toBe(true)
})

it('covers any design, with the overlap that was asked for', () => {
  const sides = [60, 130, 210, 390, 575]
  for (const [index, width] of sides.entries()) {
    for (const height of sides) {
      const points = filled(width, height)
      const settings = { minOverlapMm: 5 + 7 * index, marginMm: 2 * index }
      const layout = autoLayout({ hoop: long, points, settings })!
      const told = `${width} × ${height} mm, ${JSON.stringify(settings)}`
      expect(MultiHoopLayoutSchema.safeParse(layout).error, told).toBeUndefined()
      const holds = hoopingsField(layout)
      expect(
        pointList(points).every(({ x, y }) => holds(x, y)),
        told,
      ).toBe(true)
      const { x, y } = joinBands(layout)
      // A band is where two neighbouring hoopings overlap. A single hooping has none, and the
      // minimum stays Infinity and passes.
      const overlaps = [...x, ...y].map((band) => band![1] - band![0])
      expect(Math.min(Infinity, ...overlaps), told).toBeGreaterThanOrEqual(settings.minOverlapMm * 10 - 1e-6)
    }
  }
})

it('answers at once whatever is asked', { timeout: 20_000 }, () => {
  // Steps of 37 and 53 modulo 1900 scatter the boxes the same way on each run, within 0 to 2000.
  const keepWhole = Array.from({ length: 1000 }, (_, index) => {
    const [minX, minY] = [(index * 37) % 1900, (index * 53) % 1900]
    return { minX, minY, maxX: minX + 100, maxY: minY + 80 }
  })
  // The last design is far too long for the permitted number of hoopings, so the count is capped
  // and a layout must still come back.
  const asked = [
    { hoop: { width: 2000, height: 2000 }, points: filled(200, 200), rows: 10, cols: 10 },
    { hoop: { width: 400, height: 400 }, points: filled(200, 200), rows: 10, cols: 10 },
    { hoop: { width: 1000, height: 1000 }, points: filled(1900, 1900) },
    { hoop: small, points: Float64Array.of(0, 0, 1e9, 1e9) },
  ]
  for (const input of asked) {
    expect(autoLayout({ ...input, keepWhole })).not.toBeNull()
  }
})
