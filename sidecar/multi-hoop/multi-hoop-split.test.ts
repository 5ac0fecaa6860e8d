import { expect, it } from 'vitest'
import { columnAround } from '../../bench/sewing/samples'
import { sampleShape } from '../../src/shared/document/design-fixtures'
import type { SplitObject, SplitRequest } from '../../src/shared/multi-hoop/split'
import { generateStitches } from '../sewing/generate-stitches'
import { multiHoopSplit } from './multi-hoop-split'

/** Two hoopings side by side that overlap by 200 units, without a margin. */
const sideBySide: SplitRequest = {
  cells: [0, 800].map((x, col) => ({
    x,
    y: 0,
    w: 1000,
    h: 1000,
    ux: x,
    uy: 0,
    uw: 1000,
    uh: 1000,
    row: 0,
    col,
  })),
  joinX: [900],
  joinY: [],
  bandsX: [[800, 1000]],
  bandsY: [],
  route: true,
  pieceOverlap: 10,
  marks: true,
  markSize: 80,
  objects: [],
}

const line = (
  id: string,
  from: number,
  to: number,
  y: number,
  more: Partial<SplitObject> = {},
): SplitObject => ({
  id,
  kind: 'stitches',
  body: Array.from({ length: (to - from) / 20 + 1 }, (_, i) => [from + i * 20, y]).flat(),
  border: [],
  ...more,
})

const split = (...objects: SplitObject[]) => multiHoopSplit({ ...sideBySide, objects })

it.each([
  ['that fits stays whole', line('a', 840, 960, 500), { fate: 'whole' }],
  ['that is too long is cut', line('a', 100, 1700, 500), { fate: 'stitches' }],
  ['that may not be cut is refused', line('a', 100, 1700, 500, { kind: 'whole' }), { fate: 'refused' }],
  ['goes where it is pinned to', line('a', 820, 880, 500, { pin: 1 }), { fate: 'whole', cell: 1 }],
  [
    'whose position is left out is sewn nowhere',
    line('a', 100, 200, 500, { pin: -1 }),
    { fate: 'stitches', runs: [] },
  ],
])('an object %s', (_, object, outcome) => {
  expect(split(object).objects).toEqual([expect.objectContaining({ id: 'a', ...outcome })])
})

it.each([
  ['after what it lies on', [line('a', 1100, 1700, 500), line('long', 100, 1200, 500, { kind: 'whole' })], 1],
  ['before what lies on it', [line('long', 600, 1700, 500, { kind: 'whole' }), line('a', 100, 700, 500)], 0],
])('what no hooping holds is sewn %s', (_, objects, cell) => {
  expect(split(...objects).objects).toContainEqual({ id: 'long', fate: 'refused', cell })
})

it('what only the hooping in the middle holds is sewn there, though both joins lie in one place', () => {
  const [cell] = sideBySide.cells
  const reply = multiHoopSplit({
    ...sideBySide,
    cells: [0, 400, 800].map((x, col) => ({ ...cell, x, ux: x, col })),
    joinX: [900, 900],
    route: false,
    marks: false,
    objects: [line('ground', 100, 1700, 500), line('badge', 700, 1200, 500, { kind: 'whole' })],
  })
  expect([reply.objects[1], reply.problems]).toEqual([{ id: 'badge', fate: 'whole', cell: 1 }, []])
})

it('says what it could not do', () => {
  const { problems } = split(
    line('long', 100, 1700, 500, { kind: 'whole' }),
    line('left out', 100, 200, 300, { pin: -1 }),
    line('beyond', 1700, 1900, 300),
  )
  expect(problems).toEqual([
    { message: 'sewn by a position the layout leaves out', id: 'left out' },
    { message: 'too big to fit one hooping and may not be cut', id: 'long', hoopings: [0, 1] },
    { message: 'outside its hooping', id: 'beyond', hooping: 1 },
  ])
})

it('a thread that ran on from one hooping to another is cut and tied', () => {
  const object = line('a', 100, 1700, 500, { breaks: [{ index: 60, kind: 'jump' }] })
  const [outcome] = split(object).objects
  expect(outcome).toMatchObject({
    runs: [
      { cell: 0, segments: [{ tieEnd: true }] },
      { cell: 1, segments: [{ tieStart: true }, { lead: 'jump' }] },
    ],
  })
})

it('the rows of a fill are parted with a single cut', () => {
  const there = Array.from({ length: 41 }, (_, i) => 100 + i * 40)
  const rows = Array.from({ length: 30 }, (_, row) =>
    (row % 2 ? there.toReversed() : there).flatMap((x) => [x, 500 + row * 2]),
  )
  const [outcome] = split(line('a', 0, 0, 0, { body: rows.flat() })).objects
  expect('runs' in outcome && outcome.runs.map(({ cell, segments }) => [cell, segments.length])).toEqual([
    [0, 1],
    [1, 1],
  ])
})

it('a hooping that holds all of a design needs no join to be wished', () => {
  const reply = multiHoopSplit({
    ...sideBySide,
    joinX: [null],
    bandsX: [null],
    objects: [line('a', 100, 200, 500)],
  })
  expect(reply).toMatchObject({
    sewn: [0],
    marks: [],
    joinsX: [
      [
        [900, 0],
        [900, 500],
        [900, 1000],
      ],
    ],
  })
})

it('a satin column that bulges past the reach of both hoopings is parted along its middle', () => {
  const { points, railSplit } = columnAround(
    [
      [600, 100],
      [900, 500],
      [1200, 900],
    ],
    (share) => 20 + 380 * Math.sin(Math.PI * share),
  )
  const shape = sampleShape({ type: 'satinColumn', points, railSplit, railsPaired: true })
  const body = generateStitches({ shape }).stitches.flatMap(({ x, y }) => [x, y])
  const [outcome] = split({ id: 'a', kind: 'native', shape, body, border: [] }).objects
  const runs = 'runs' in outcome ? outcome.runs : []
  const reached = runs.map(({ cell, segments }) => {
    const x = segments.flatMap((segment) => segment.points.map(([x]) => x))
    return [cell, Math.min(...x) >= cell * 800 && Math.max(...x) <= 1000 + cell * 800]
  })
  expect(reached).toEqual([
    [0, true],
    [1, true],
  ])
})
