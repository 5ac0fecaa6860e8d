import { describe, expect, it } from 'vitest'
import { type ConnectorSettings, defaultConnectorSettings } from '../document/settings/connector-settings'
import type { Point } from '../geometry/point'
import type { ConnectorBlock, LeadIn } from './connector-plan'
import { type CoverQuery, NO_COVER } from './cover-query'
import { planConnectors } from './plan'

const at = (x: number, y = 0): Point => ({ x, y })
const ALL_HIDDEN: CoverQuery = { ...NO_COVER, hidden: () => true }

/** A line from one place to another on the x axis. */
const block = (from: number, to: number, more: Partial<ConnectorBlock> = {}): ConnectorBlock => ({
  entry: at(from),
  exit: at(to),
  color: '#ff0000',
  ...more,
})

const plan = (
  blocks: ConnectorBlock[],
  settings: Partial<ConnectorSettings> = {},
  cover: CoverQuery = ALL_HIDDEN,
) => planConnectors(blocks, { ...defaultConnectorSettings(), ...settings }, cover)

/** Between two objects, the second one `gap` after the first. */
const join = (
  gap: number,
  second: Partial<ConnectorBlock> = {},
  settings: Partial<ConnectorSettings> = {},
  first: Partial<ConnectorBlock> = {},
  cover = ALL_HIDDEN,
) => plan([block(0, 100, first), block(100 + gap, 300, second)], settings, cover)

const trim: LeadIn = { kind: 'trim', colorChange: false }
const colourChange: LeadIn = { kind: 'trim', colorChange: true }
const manual = { manual: true } as const

describe('from one object to the next', () => {
  it.each<[string, LeadIn | 'travel', Parameters<typeof join>]>([
    ['another colour is cut', colourChange, [0, { color: '#0000ff' }]],
    ['the same colour in other letters is the same', 'travel', [50, { color: ' #FF0000' }]],
    ['a gap up to the threshold is sewn over', 'travel', [250]],
    ['a longer one is cut', trim, [250.1]],
    ['a gap that would show is cut', trim, [50, {}, {}, {}, NO_COVER]],
    ['nothing travels where travels are off', trim, [50, {}, { travelRuns: false }]],
    ['without tie-offs a tiny gap is cut', trim, [3, {}, { tieOff: false }]],
    ['the user may ask for a cut', trim, [0, { leadKind: 'trim' }]],
    [
      'stitches of a machine file go on',
      { kind: 'continue' },
      [0, { ...manual, leadKind: 'continue' }, {}, manual],
    ],
    ['or jump', { kind: 'jump' }, [0, { ...manual, leadKind: 'jump' }, {}, manual]],
    ['or stop', { kind: 'stop' }, [0, { ...manual, leadKind: 'stop' }, {}, manual]],
    ['or are cut', trim, [0, manual, {}, manual]],
    ['after drawn objects they are reached like any other', 'travel', [50, { ...manual, leadKind: 'jump' }]],
    ['but the machine still stops', { kind: 'stop', cut: true }, [50, { ...manual, leadKind: 'stop' }]],
    ['so it does where they were rebuilt', { kind: 'stop', cut: true }, [0, { leadKind: 'stop' }]],
    [
      'in another colour too',
      { ...colourChange, stop: true },
      [0, { ...manual, leadKind: 'stop', color: '#0000ff' }, {}, manual],
    ],
  ])('%s', (_, expected, question) => {
    const { leadIn } = join(...question).perBlock[1]
    if (expected === 'travel') expect(leadIn.kind).toBe('travel')
    else expect(leadIn).toEqual(expected)
  })

  it('lays even travel stitches up to the next object, between a knot and a knot', () => {
    const { perBlock, summary } = join(50)
    expect(perBlock[1].leadIn).toEqual({
      kind: 'travel',
      stitches: [100 + 50 / 3, 100 + 100 / 3, 150].map((x) =>
        expect.objectContaining({ x: expect.closeTo(x) }),
      ),
    })
    expect([perBlock[0].tieOff.length, perBlock[1].tieIn.length]).toEqual([3, 3])
    expect(summary).toEqual({ tieStitches: 12, travelStitches: 3, connectorStitchTotal: 15, trimCount: 0 })
  })

  it('lays no travel stitch that is needlessly short', () => {
    const { leadIn } = join(10.2, {}, { travelStitchLengthMm: 1 }).perBlock[1]
    expect(leadIn).toHaveProperty('stitches', [at(110.2)])
  })

  it('turns a star whose last point lies where the travel begins', () => {
    // The last point of three lies at 240 degrees: up and to the left.
    const towards = (x: number, y: number) =>
      plan([block(0, 100), { ...block(0, 0), entry: at(x, y) }]).perBlock[0]
    expect(towards(97, -6).tieOff.at(-1)!.y).toBeGreaterThan(0)
    expect(towards(150, 0).tieOff.at(-1)!.y).toBeLessThan(0)
  })

  it('ends the knot where the travel comes by', () => {
    const rows = [at(98, 9), at(95, 0), at(93, 13), at(91, -4), at(89, 15), at(87, -3)]
    const { tieOff } = join(65, {}, {}, { tail: rows }).perBlock[0]
    expect(Math.abs(tieOff.at(-1)!.y)).toBeLessThan(4)
  })

  it('follows the corners of a detour', () => {
    const cover: CoverQuery = { ...NO_COVER, route: (_from, to) => [at(120, 40), to] }
    const { perBlock, summary } = join(40, {}, {}, {}, cover)
    expect(perBlock[1].leadIn).toMatchObject({ kind: 'travel', routed: true })
    expect(perBlock[1].leadIn).toHaveProperty('stitches', expect.arrayContaining([at(120, 40), at(140)]))
    expect(summary.routedTravels).toBe(1)
  })

  it.each<[string, number, number, boolean]>([
    ['goes round what would show', 8, 40, true],
    ['but not a long way round a little cloth', 2, 40, false],
    ['nor for what nobody sees', 1, 2, false],
  ])('%s', (_, bare, away, isRouted) => {
    const cover: CoverQuery = {
      ...ALL_HIDDEN,
      bareLength: (_from, corners) => (corners.length > 1 ? 0 : bare),
      detour: (_from, to) => [at(120, away), to],
    }
    expect(join(40, {}, {}, {}, cover).summary.routedTravels).toBe(isRouted ? 1 : undefined)
  })
})

describe('stitches of a machine file through which the thread ran uncut', () => {
  /** The first one went on to x = 105; the second one's thread came from the place. */
  const cameFrom = (x: number, more: Partial<ConnectorBlock> = {}) =>
    join(
      5,
      { ...manual, leadKind: 'continue', uncutThread: { from: at(x) }, ...more },
      {},
      { ...manual, uncutThread: { to: at(105) } },
    )

  it.each<[string, LeadIn, number, Parameters<typeof cameFrom>]>([
    ['go on as they were', { kind: 'continue' }, 0, [100]],
    ['also after a nudge', { kind: 'continue' }, 0, [110]],
    ['are cut and tied after a stranger', trim, 3, [400]],
    ['are tied where their colour was changed', colourChange, 3, [100, { color: '#0000ff' }]],
    ['are tied where the user wants a cut', trim, 3, [100, { leadKind: 'trim' }]],
    ['hold the thread over a stop', { kind: 'stop' }, 0, [100, { leadKind: 'stop' }]],
    ['are cut at the stop after a stranger', { kind: 'stop', cut: true }, 3, [400, { leadKind: 'stop' }]],
  ])('%s', (_, leadIn, ties, question) => {
    const [first, second] = cameFrom(...question).perBlock
    expect(second.leadIn).toEqual(leadIn)
    expect([first.tieOff.length, second.tieIn.length]).toEqual([ties, ties])
  })
})

describe('strokes of one letter', () => {
  const stroke = { letter: 'word#0' }
  const near = { ...stroke, lead: [at(104), at(112), at(120)] }

  it.each<[string, Point[] | null, Parameters<typeof join>]>([
    ['sew on with one direct stitch', [], [20, stroke, {}, stroke]],
    ['go out to a needle point when they lie too near', [at(112)], [3, near, { tieOff: false }, stroke]],
    ['are not joined across too much cloth', null, [20, stroke, {}, stroke, NO_COVER]],
    ['are other letters when their glyphs differ', null, [20, { letter: 'word#1' }, {}, stroke]],
  ])('%s', (_, stitches, question) => {
    const [first, second] = join(...question).perBlock
    if (stitches) {
      expect(second.leadIn).toEqual({ kind: 'travel', stitches })
      expect([first.tieOff, second.tieIn]).toEqual([[], []])
    } else expect(second.tieIn.length).toBeGreaterThan(0)
  })
})

describe('objects tied on their own stitches', () => {
  const own = { lockOnStitch: true, lead: [at(115)], tail: [at(85)] } as const

  it('go out and back', () => {
    const [only] = plan([{ ...block(100, 100), ...own }]).perBlock
    expect([only.tieIn, only.tieOff]).toEqual([
      [at(100), at(115)],
      [at(85), at(100)],
    ])
  })

  it('keep those ties when both sides of a travel have them, else get stars', () => {
    const tieOffBefore = (next: Partial<ConnectorBlock>) => join(50, next, {}, own).perBlock[0].tieOff
    expect(tieOffBefore({ ...own, lead: [at(165)] })).toEqual([at(85), at(100)])
    expect(tieOffBefore({})).toHaveLength(3)
  })
})

describe('from the body to the border', () => {
  const inner = (
    gap: number,
    more: Partial<ConnectorBlock> = {},
    settings: Partial<ConnectorSettings> = {},
  ) =>
    plan([block(0, 100, { inner: { from: at(0), to: at(gap), lead: [] }, ...more })], settings).perBlock[0]
      .inner!

  it.each<[string, string, Parameters<typeof inner>]>([
    ['on the spot', 'travel', [0]],
    ['nearer than two safe holes', 'trim', [4]],
    ['one travel stitch away', 'travel', [20]],
    ['farther', 'trim', [21]],
    ['without travels', 'trim', [20, {}, { travelRuns: false }]],
    ['on the spot without travels', 'travel', [0, {}, { travelRuns: false }]],
    ['in a letter, always', 'travel', [80, { letter: 'word#0' }, { travelRuns: false }]],
  ])('%s: %s', (_, kind, question) => {
    expect(inner(...question).kind).toBe(kind)
  })

  it('ties both sides of each cut, but not of stitches that have their own ties', () => {
    const cuts = [{ index: 3, from: at(10), to: at(90) }]
    const borderCuts = (more: Partial<ConnectorBlock>) =>
      plan([block(0, 100, { borderCuts: cuts, ownTrims: 2, ...more })])
    const { perBlock, summary } = borderCuts({})
    expect(perBlock[0].borderCuts).toEqual([
      {
        index: 3,
        tieOff: expect.objectContaining({ length: 3 }),
        tieIn: expect.objectContaining({ length: 3 }),
      },
    ])
    expect(summary).toMatchObject({ trimCount: 3, bareTrims: 3, tieStitches: 12 })
    expect(borderCuts({ ownLocks: true }).summary.tieStitches).toBe(0)
  })
})

it('counts the trims that no other order could save', () => {
  const { summary } = join(50, {}, {}, {}, NO_COVER)
  expect(summary).toMatchObject({ trimCount: 1, bareTrims: 1 })
  expect(join(300).summary.bareTrims).toBeUndefined()
  expect(join(50, { leadKind: 'trim' }).summary).toMatchObject({ trimCount: 1, bareTrims: 1 })
  expect(plan([]).summary).toEqual({
    tieStitches: 0,
    travelStitches: 0,
    connectorStitchTotal: 0,
    trimCount: 0,
  })
})
