import { describe, expect, it } from 'vitest'
import { planOutline } from './row-ends'
import { planRows } from './row-plan'

type Points = [x: number, y: number][]
const needles = (points: Points) => Float64Array.from(points.flat())

/** Rows that run to and fro over the same places, with a step to the next one between them. */
function rows(places: number[], count: number, pitch = 2.2, shift = 0): Points {
  return Array.from({ length: count }, (_, row) => {
    const points = places.map((x): [number, number] => [x + row * shift, row * pitch])
    return row % 2 ? points.reverse() : points
  }).flat()
}

const satin = (parts: number, width = 60): Points =>
  Array.from({ length: 30 }, (_, i) => {
    const from = i % 2 ? width : 0
    const to = width - from
    return Array.from({ length: parts }, (_, part): [number, number] => [
      from + ((to - from) * part) / parts,
      i * 1.7 + (1.7 * part) / parts,
    ])
  }).flat()

/** Rows of two stitches, each with a bend in its middle. */
const bent = (degrees: number): Points => {
  const aside = 30 * Math.tan((degrees * Math.PI) / 360)
  return Array.from({ length: 41 }, (_, i) => [[0, 30, 60, 30][i % 4], i * 1.1 + (i % 2 ? aside : 0)])
}

it.each<[string, Points, 'fill' | 'strands']>([
  ['a fill of long rows', rows([0, 35, 70, 105, 140], 10), 'fill'],
  ['a satin', satin(1), 'strands'],
  ['a satin split into halves', satin(2), 'strands'],
  ['a wide satin split into thirds', satin(3, 150), 'strands'],
  ['narrow rows that bend a little', bent(10), 'fill'],
  ['narrow rows that bend a lot', bent(40), 'strands'],
])('knows %s by its needle points', (_name, points, kind) => {
  const plan = planRows(needles(points))
  expect(plan.length).toBeGreaterThan(8)
  expect(new Set(plan.map((row) => (row.isFill ? 'fill' : 'strands')))).toEqual(new Set([kind]))
})

it('counts the step to the next row to the row before it', () => {
  const plan = planRows(needles(rows([0, 35, 70, 105], 3)))
  expect(plan.map(({ first, last }) => [first, last])).toEqual([
    [1, 4],
    [5, 8],
    [9, 11],
  ])
})

it.each<[string, Points, number]>([
  [
    'a stitch of no length',
    [
      [0, 0],
      [30, 0],
      [30, 0],
      [60, 0],
    ],
    1,
  ],
  [
    'a jump',
    [
      [0, 0],
      [30, 0],
      [231, 0],
      [260, 0],
    ],
    2,
  ],
  [
    'the longest stitch',
    [
      [0, 0],
      [30, 0],
      [230, 0],
      [260, 0],
    ],
    1,
  ],
])('%s makes rows in one direction %#', (_name, points, count) => {
  expect(planRows(needles(points))).toHaveLength(count)
})

describe('the outline at the ends of rows', () => {
  const slants = (points: Points) => {
    const plan = planRows(needles(points))
    const slants = planOutline(needles(points), plan)
    return plan.map((_, row) => [slants[row * 2], slants[row * 2 + 1]])
  }
  it('leans with the rows, seen from each row’s own direction', () => {
    const [even, odd] = slants(rows([0, 35, 70, 105], 8, 2, 2)).slice(3, 5)
    for (const slant of [...even, ...odd]) expect(Math.abs(slant)).toBeCloseTo(1, 0)
    expect(Math.sign(even[0])).toBe(Math.sign(odd[0]))
  })
  it('is not known for one or two rows', () => {
    expect(slants(rows([0, 35, 70, 105], 2, 2, 2)).flat()).toEqual([0, 0, 0, 0])
  })
  it('leans on as before where a row has fewer stitches', () => {
    const points = rows([0, 6, 12, 18], 12, 2.2, 0.5)
    points.splice(5 * 4 + 1, 2)
    const steepest = Math.max(...slants(points).flat().map(Math.abs))
    expect(steepest).toBeGreaterThan(0.1)
    expect(steepest).toBeLessThan(0.6)
  })
  it('is not taken from another part of the fill', () => {
    const part = (x: number, y: number) =>
      Array.from({ length: 10 }, (_, i): Points[0] => [x + i * 2, y + (i % 2 ? 0 : 16)])
    const points = needles([...part(0, 45), [30, 45], [12, 30], ...part(-8, 13)])
    const steepest = Math.max(...planOutline(points, planRows(points, 'rows')).map(Math.abs))
    expect(steepest).toBeLessThan(0.5)
  })
})

it('has the stitches of a narrow satin lie side by side, however far aslant they turn back', () => {
  const narrow = Array.from({ length: 20 }, (_, i): Points[0] => [i % 2 ? 8 : 0, i * 3.5])
  for (const laid of ['satin', undefined] as const) {
    expect(planRows(needles(narrow), laid).every(({ hasNeighbour }) => hasNeighbour)).toBe(true)
  }
})

it('takes thread that runs back on its own line for no row beside another', () => {
  const comb = Array.from(
    { length: 10 },
    (_, i): Points => [
      [i * 25, 0],
      [i * 25, 30],
      [i * 25, 0],
    ],
  )
  expect(planRows(needles(comb.flat())).some(({ hasNeighbour }) => hasNeighbour)).toBe(false)
})
