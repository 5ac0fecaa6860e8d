import { expect, it } from 'vitest'
import { sampleShape } from '../document/design-fixtures'
import { objectsAfterHalts } from '../document/halts'
import { defaultConnectorSettings } from '../document/settings/connector-settings'
import { defaultPuffAttributes } from '../document/settings/puff-attributes'
import { defaultSewAttributes } from '../document/settings/sew-attributes'
import type { Shape } from '../document/shape'
import { flatPoints } from '../geometry/flat-points'
import type { Point } from '../geometry/point'
import { borderRuns } from './border-cuts'
import { connectorRuns } from './connector-runs'
import { planConnectorsForBlocks } from './plan-blocks'
import { isReversibleBlock, ownTrimCount, type SewnBlock } from './sewn-block'

const at = (x: number, y = 0): Point => ({ x, y })
const settings = defaultConnectorSettings()
const line = (more: Partial<Shape> = {}) => sampleShape({ type: 'runningPattern', ...more })
const sewn = (shape: Shape, body: Point[], border: Point[] = []): SewnBlock => ({
  shape,
  body: flatPoints(body),
  border: flatPoints(border),
})

const satin = { ...defaultSewAttributes('straightBlock'), sewType: 'satin' } as const
const bare = { ...satin, underSew: false }

it.each<[string, boolean, Partial<Shape>]>([
  ['a line', true, { type: 'runningPattern' }],
  ['a line with a pinned entry', false, { type: 'runningPattern', entryPointIndex: 0 }],
  ['stitches of a machine file', false, { type: 'runningPattern', manualStitches: true }],
  ['a fill, which is sewn in sections', false, {}],
  ['a satin without under-sew', true, { sewAttributes: bare }],
  ['a satin with under-sew', false, { sewAttributes: satin }],
  ['a satin over foam', false, { sewAttributes: bare, puffAttributes: defaultPuffAttributes() }],
])('%s may be sewn from either end: %s', (_, expected, more) => {
  const shape = sampleShape(more)
  expect(isReversibleBlock(sewn(shape, [at(0), at(20)]))).toBe(expected)
  expect(isReversibleBlock(sewn(shape, [at(0)]))).toBe(false)
  expect(isReversibleBlock(sewn(shape, [at(0), at(20)], [at(0), at(20)]))).toBe(false)
})

it('turns an object round where that saves a trim, and only there', () => {
  const first = sewn(line({ id: 'first' }), [at(0), at(100)])
  const directions = (...body: Point[]) =>
    planConnectorsForBlocks([first, sewn(line({ id: 'second' }), body)], settings).reversed
  expect(directions(at(500), at(110))).toEqual([false, true])
  expect(directions(at(110), at(500))).toEqual([false, false])
  expect(directions(at(100, 50), at(100, -50))).toEqual([false, false])
})

it('cuts a thread that would be seen between two objects, however long travel stitches are', () => {
  const leadIn = (gap: number, glyphIndex?: number, covers: SewnBlock[] = []) => {
    const letter = (index: number) =>
      glyphIndex === undefined ? {} : { textGroupId: 'word', glyphIndex: index }
    const blocks = [
      sewn(line(letter(0)), [at(0), at(100)]),
      sewn(line(letter(1)), [at(100 + gap), at(200)]),
      ...covers,
    ]
    const longStitches = { ...settings, travelStitchLengthMm: 4 }
    return planConnectorsForBlocks(blocks, longStitches).plan.perBlock[1].leadIn.kind
  }
  const over = sewn(line({ color: '#0000ff' }), [at(90), at(130)])
  expect([leadIn(10), leadIn(15), leadIn(15, 1), leadIn(15, undefined, [over])]).toEqual([
    'travel',
    'trim',
    'travel',
    'travel',
  ])
})

it('leads thread well under what is sewn later, not along its edge', () => {
  const area = Array.from({ length: 61 }, (_, row) => [at(0, row * 4), at(300, row * 4)]).flat()
  const over = sewn(line({ color: '#0000ff' }), area)
  const blocks = [sewn(line(), [at(40, -60), at(40, -2)]), sewn(line(), [at(200, -2), at(200, -60)]), over]
  const { leadIn } = planConnectorsForBlocks(blocks, settings).plan.perBlock[1]
  const stitches = leadIn.kind === 'travel' ? leadIn.stitches : []
  const deep = stitches.filter(({ y }) => y > 2)
  expect(deep.length).toBeGreaterThan(stitches.length / 2)
})

it('cuts the thread before foam is laid, also where the puff starts close by', () => {
  const puff = (foamStop: boolean) =>
    sampleShape({ sewAttributes: satin, puffAttributes: { ...defaultPuffAttributes(), foamStop } })
  const leadIn = (shape: Shape) =>
    planConnectorsForBlocks([sewn(line(), [at(0), at(100)]), sewn(shape, [at(110), at(200)])], settings).plan
      .perBlock[1].leadIn.kind
  expect([leadIn(puff(true)), leadIn(puff(false))]).toEqual(['trim', 'travel'])
})

it('leads no thread over the foam between two objects', () => {
  const leadIn = (more: Partial<Shape>, gap: number) => {
    const shape = sampleShape({ sewAttributes: satin, ...more })
    const blocks = [sewn(shape, [at(0), at(100)]), sewn(shape, [at(100 + gap), at(200)])]
    return planConnectorsForBlocks(blocks, settings).plan.perBlock[1].leadIn.kind
  }
  const foam = { puffAttributes: defaultPuffAttributes() }
  expect([leadIn({}, 10), leadIn(foam, 10), leadIn(foam, 0)]).toEqual(['travel', 'trim', 'travel'])
})

it('never travels over the gap of a cut border', () => {
  const rail = (y: number) => [at(0, y), at(60, y), at(0, y + 2), at(60, y + 2)]
  const hidden = (borderBreaks?: number[]) => {
    const border = [...rail(0), ...rail(100)]
    const over = { ...sewn(line({ color: '#0000ff' }), [], border), borderBreaks }
    const [a, b] = [sewn(line(), [at(60, -20), at(60, 2)]), sewn(line(), [at(0, 100), at(0, 120)])]
    return planConnectorsForBlocks([a, b, over], settings).plan.perBlock[1].leadIn.kind
  }
  expect([hidden(), hidden([4])]).toEqual(['travel', 'trim'])
})

it('cuts a border at the places that are inside it', () => {
  const border = flatPoints(Array.from({ length: 12 }, (_, x) => at(x)))
  expect(borderRuns(border, [9, 0, 3, 3, 7.5, 12]).map((run) => run.length / 2)).toEqual([3, 6, 3])
  expect(borderRuns(border)).toEqual([border])
})

it('counts the trims inside the stitches of a machine file', () => {
  const stitchBreaks = [
    { index: 5, kind: 'trim' },
    { index: 5, kind: 'jump' },
    { index: 9, kind: 'trim' },
    { index: 10, kind: 'trim' },
  ] as const
  expect(ownTrimCount(line({ manualStitches: true, stitchBreaks }), 10)).toBe(1)
  expect(ownTrimCount(line({ stitchBreaks }), 10)).toBe(0)
})

it('ties stitches of a machine file behind a halt only where their thread came from elsewhere', () => {
  const before = line({ id: 'before', haltAfter: 'wait' })
  const tieIn = (uncutThread?: Shape['uncutThread']) => {
    const imported = line({ id: 'imported', manualStitches: true, uncutThread })
    const objects = [sewn(before, [at(0), at(100)]), sewn(imported, [at(500), at(600)])]
    const halted = objectsAfterHalts(objects)
    return planConnectorsForBlocks(halted, settings).plan.perBlock[1].tieIn.length
  }
  expect([tieIn(), tieIn({ from: at(300) })]).toEqual([0, 3])
})

it('tells what is drawn between objects', () => {
  const blocks = [sewn(line({ id: 'a' }), [at(0), at(40)]), sewn(line({ id: 'b' }), [at(50), at(100)])]
  const drawn = (more = {}) => {
    const planned = planConnectorsForBlocks(blocks, { ...settings, ...more })
    const runs = Object.entries(connectorRuns(blocks, planned)).map(([id, { before, after }]) => [
      id,
      before.map((run) => [...run]),
      after.length,
    ])
    return { summary: planned.plan.summary, runs }
  }
  const { summary, runs } = drawn({ tieIn: false, tieOff: false })
  expect(summary).toMatchObject({ travelStitches: 1, trimCount: 0 })
  expect(runs).toEqual([['b', [[40, 0, 50, 0]], 0]])

  const tied = drawn()
  expect(tied.runs[1].slice(0, 1)).toEqual(['b'])
  // The travel starts where the tie-off ended; a star round the entry ends on it.
  const [travel, tieIn] = tied.runs[1][1] as number[][]
  expect(travel.slice(-2)).toEqual([50, 0])
  expect([tieIn.slice(0, 2), tieIn.slice(-2)]).toEqual([
    [50, 0],
    [50, 0],
  ])
})
