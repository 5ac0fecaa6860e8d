/*
 * Checks the geometry of layouts on small grids: where joins run, which hooping sews a place, what
 * the fields cover, how places reach the machine, and the order and naming of hoopings. Unless a
 * test changes them, fields are 1000 units wide and begin 800 apart, so neighbours share 200 units
 * and the wished joins at 900, 1700 and so on lie in the middle of these bands.
 */
import { expect, it, test } from 'vitest'
import { pointTransformed } from '../geometry/transform'
import { cellOf, effectiveJoins, joinBands, occupiedHoopings, routingBands, territoryCentre } from './joins'
import { hoopingsField, layoutArea, partTransform, translateLayout } from './layout'
import { grid } from './layout-fixtures'
import { type HoopingOrder, orderOf, withOrder } from './order'
import { layoutFrame, layoutSummary } from './summary'

/**
 * The numbers are x and y in turn.
 */
const flat = (...numbers: number[]) => Float64Array.from(numbers)

// The bands are 800–1000 and 1600–1800. The last case has a wish that is no number and none at all
// for the second join.
it.each([
  ['within its band', [850, 1700], [850, 1700]],
  ['outside its band, at the nearer edge', [500, 2000], [800, 1800]],
  ['missing, or no number, in the middle', [Number.NaN], [900, 1700]],
])('reads a join that is %s', (_, joinX, joins) => {
  expect(effectiveJoins(grid(1, 3, { joinX })).x).toEqual(joins)
})

it('lets no join go back before the one ahead of it', () => {
  // Starts 100 apart give the bands 100–1000 and 200–1100. The second wish of 300 is within its
  // band, yet it is raised to 900 to keep the joins in order.
  const hoopings = [0, 100, 200].map((x, col) => ({ x, y: 0, row: 0, col }))
  expect(effectiveJoins(grid(1, 3, { hoopings, joinX: [900, 300] })).x).toEqual([900, 900])
})

it('has no band where fields do not meet, and sews nothing past a join without a place', () => {
  // Margins of 100 units leave 100–900 and 900–1700, which only touch: a band without width counts
  // as none. With no wish either, the join is NaN, and the point at 1500 still falls to the first
  // hooping. A wished join counts even without a band.
  const apart = grid(1, 2, { marginMm: 10, joinX: [] })
  expect(joinBands(apart).x).toEqual([null])
  expect(occupiedHoopings(apart, flat(50, 50, 1500, 50))).toEqual([0])
  expect(effectiveJoins({ ...apart, joinX: [900] }).x).toEqual([900])
})

it('gives a place on a join to the hooping before it', () => {
  const layout = grid(2, 2)
  const joins = effectiveJoins(layout)
  expect(cellOf(joins, { x: 900, y: 900 })).toEqual({ row: 0, col: 0 })
  expect(cellOf(joins, { x: 900.1, y: 5000 })).toEqual({ row: 1, col: 1 })
  // The last point, on the column join but past the row join, belongs to row 1, column 0, like the
  // second point.
  expect(occupiedHoopings(layout, flat(1000, 0, 0, 1000, 900, 901))).toEqual([1, 2])
})

it('keeps a join clear of a design that lies on one side of it', () => {
  const layout = grid(1, 2)
  expect(routingBands(layout, flat()).x).toEqual([[800, 1000]])
  // All points fall to the first hooping, so the join keeps 15 beyond the design: 850 + 15 = 865.
  // Below, 890 + 200 is past the band's end at 1000, and no band is left.
  expect(routingBands(layout, flat(0, 0, 850, 0)).x).toEqual([[865, 1000]])
  expect(routingBands(layout, flat(0, 0, 890, 0), 200).x).toEqual([null])
})

it('puts a number in the middle of what a hooping sews, also beside a join at zero', () => {
  expect(territoryCentre(grid(1, 1), grid(1, 1).hoopings[0])).toEqual({ x: 500, y: 500 })
  // The join moves to 0, which must count as a join: if it were taken as missing, the field edges
  // would give -400 and 400.
  const moved = translateLayout(grid(1, 2), -900, 0)
  expect(moved.hoopings.map((hooping) => territoryCentre(moved, hooping).x)).toEqual([-450, 450])
})

it.each([
  ['as it is held', {}, {}, { x: 10, y: 0 }],
  ['turned on the fabric', { turned: true }, {}, { x: 0, y: 10 }],
  ['half round in its frame', {}, { rotated180: true }, { x: -10, y: 0 }],
] as const)("gives the machine a part's places for a hoop %s", (_, layout, hooping, expected) => {
  // The point lies 10 units to the right of the field's middle.
  const one = { ...grid(1, 1).hoopings[0], ...hooping }
  const { x, y } = pointTransformed({ x: 510, y: 500 }, partTransform(grid(1, 1, layout), one))
  expect(x).toBeCloseTo(expected.x)
  expect(y).toBeCloseTo(expected.y)
})

it('covers with its area also the positions that are left out', () => {
  // Position 2 belongs at y 1600; its correction of 4 and -12 units puts it at 54, 1588, so the
  // frame begins at 50, 0. Four positions reach 3 × 800 + 1000 = 3400 down, and the moved field
  // widens the area to 1054.
  const layout = grid(1, 1, {
    kind: 'multiPosition',
    hoopings: [{ x: 54, y: 1588, row: 0, col: 0, position: 2 }],
    positions: { field: { width: 100, height: 100 }, count: 4, axis: 'vertical', stepMm: 80 },
    corrections: [0, 0, 1].map((part) => ({ dx: 0.4 * part, dy: -1.2 * part })),
  })
  // The position was moved by its correction, and the frame was not.
  expect(layoutArea(layout)).toEqual({ x: 50, y: 0, w: 1004, h: 3400 })
})

it('says whether a place can be sewn, edges and slack included', () => {
  const layout = grid(1, 2, { marginMm: 3 })
  // The margin leaves 30 to 1770 across both fields; a slack of 1 lets 29 in.
  const reached = (x: number, slack?: number) => hoopingsField(layout, slack)(x, 500)
  expect([reached(30), reached(29), reached(29, 1), reached(900), reached(1771)]).toEqual([
    true,
    false,
    true,
    true,
    false,
  ])
})

const cells = (order: HoopingOrder, rows: number, cols: number) =>
  withOrder(grid(rows, cols), order)
    .hoopings.map(({ row, col }) => `${row}${col}`)
    .join(' ')

// From the centre, hoopings equally far from it follow row by row. Each order must also be
// recognised again from the list it made.
test.each([
  ['rows', 2, 3, '00 01 02 10 11 12'],
  ['columns', 2, 3, '00 10 01 11 02 12'],
  ['centre', 2, 3, '01 11 00 02 10 12'],
  ['centre', 3, 3, '11 01 10 12 21 00 02 20 22'],
] as const)('the order "%s" of %i rows and %i columns', (order, rows, cols, expected) => {
  expect(cells(order, rows, cols)).toBe(expected)
  expect(orderOf(withOrder(grid(rows, cols), order))).toBe(order)
})

test('an order of their own is known, and a grid that lacks a hooping keeps its order', () => {
  const [first, second, third, last] = grid(2, 2).hoopings
  expect(orderOf(grid(2, 2, { hoopings: [last, first, second, third] }))).toBe('custom')
  const lacking = grid(2, 2, { hoopings: [first, second, third] })
  // The very same object is expected, not an equal copy.
  expect(withOrder(lacking, 'columns')).toBe(lacking)
})

test('a layout is named by its hoopings', () => {
  const hoop = { width: 126.54, height: 180 }
  expect(layoutFrame(grid(2, 3, { hoop })).name).toBe('Multi-Hoop: 6 hoopings of 126.5 × 180 mm')
  // A count that is given replaces the layout's own six and also picks the singular.
  expect(layoutSummary(grid(2, 3, { hoop }), 1)).toBe('1 hooping of 126.5 × 180 mm')
})
