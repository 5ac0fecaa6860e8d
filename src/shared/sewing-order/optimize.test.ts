import { describe, expect, it } from 'vitest'
import { sampleShape, square } from '../document/design-fixtures'
import { defaultBorderSewAttributes } from '../document/settings/border-attributes'
import { defaultConnectorSettings } from '../document/settings/connector-settings'
import { defaultPuffAttributes } from '../document/settings/puff-attributes'
import { defaultSewAttributes } from '../document/settings/sew-attributes'
import type { Shape } from '../document/shape'
import { boxRing } from '../geometry/box'
import { type Point, pointDistance } from '../geometry/point'
import { circleRing } from '../geometry/ring'
import { lettersStayTogether } from './colour-runs'
import { coverageConstraints } from './coverage'
import { exactRun } from './exact-run'
import { fewestColourRunSequences } from './fewest-colours'
import { longRun, neighbours } from './long-run'
import { mergeColourRuns } from './merge-runs'
import { gatheredOrder, optimizeSewingOrder } from './optimize'
import { PEN, RunGaps } from './run-gaps'

const colours = { r: '#ff0000', b: '#0000ff', g: '#00ff00' }

/** A square named by its colour and a number, in a row of squares that don't touch. */
const object = (id: string, column: number, more: Partial<Shape> = {}) =>
  sampleShape({
    id,
    color: colours[id[0] as 'r'],
    points: square(100, column * 1000),
    ...more,
  })

const row = (ids: string) => ids.split(' ').map((id, column) => object(id, column))
const order = (shapes: readonly Shape[], ...more: [strategy?: 'centreOut', fewestColours?: boolean]) =>
  optimizeSewingOrder(shapes, defaultConnectorSettings(), undefined, more[0], { fewestColours: more[1] })
    .map(({ id }) => id)
    .join(' ')

it('gathers colours, and leaves all else in the order that it has', () => {
  const gathered = (shapes: readonly Shape[]) =>
    gatheredOrder({ shapes, settings: defaultConnectorSettings() })
      .map((place) => shapes[place].id)
      .join(' ')
  // Another way through the red ones would be shorter.
  const shapes = row('r1 r2 r3 b4 r5 b6')
  expect(gathered([2, 0, 1, 3, 5, 4].map((place) => shapes[place]))).toMatch(/^r3 r1 r2 r5 b4 b6$/)
  expect(gathered(row('r1 r2 b3'))).toBe('r1 r2 b3')
})

describe('which objects are sewn after others', () => {
  const line = { type: 'runningPattern' } as const
  const bordered = (widthMm: number): Partial<Shape> => ({
    points: square(400),
    borderAttributes: { ...defaultBorderSewAttributes(), enabled: true, widthMm },
  })
  const frame: Partial<Shape> = {
    points: square(400),
    sewAttributes: { ...defaultSewAttributes('straightBlock'), sewType: 'notSewn' },
    borderAttributes: { ...defaultBorderSewAttributes(), enabled: true },
  }
  const withHole = (shape: Partial<Shape>, size: number, from: number): Partial<Shape> => ({
    ...shape,
    holes: [square(size, from, from)],
    borderAttributes: { ...shape.borderAttributes!, holeBorders: true },
  })
  const steil: Partial<Shape> = {
    ...line,
    sewAttributes: { ...defaultSewAttributes('runningPattern'), sewType: 'steil', widthMm: 3 },
  }
  const strip = boxRing({ minX: 400, minY: 0, maxX: 420, maxY: 400 })
  const long = [-50, 2000].map((x) => ({ x, y: 20 }))
  /** Rows of stitches as a machine file has them. */
  const raw = (size = 100, from = 0) => ({
    ...line,
    manualStitches: true as const,
    points: Array.from({ length: size / 2 }, (_, i) => ({ x: from + (i % 2) * size, y: from + i * 2 })),
  })
  it.each<[string, boolean, Partial<Shape>, Partial<Shape>]>([
    ['one on the other', true, {}, {}],
    ['side by side', false, {}, { points: square(100, 100) }],
    ['a twelfth of the small one covered', true, { points: square(48) }, { points: square(500, 44) }],
    ['a twenty-fourth of it', false, { points: square(48) }, { points: square(500, 46) }],
    [
      'small neighbours that were drawn side by side',
      false,
      { points: square(20) },
      { points: square(20, 17.5, 0) },
    ],
    ['a thin one that the other would bury', true, { points: square(20) }, { points: square(8, 17.5, 0) }],
    ['a tip of 1 mm on a broad one', true, { points: square(400) }, { points: square(400, 390) }],
    ['a seam along their edges', false, { points: square(400) }, { points: square(400, 397.5, 0) }],
    [
      'a broad seam, beneath which one goes on',
      true,
      { points: square(400) },
      { points: square(400, 394, 0) },
    ],
    ['a long thin one beside it', true, { points: square(400) }, { points: strip }],
    [
      'a piece of a broad outline beside it',
      true,
      { points: square(400) },
      { type: 'satinColumn', points: boxRing({ minX: 400, minY: 0, maxX: 435, maxY: 120 }) },
    ],
    [
      'an outline of satin beside a narrow shade',
      true,
      { points: square(400).map(({ x, y }) => ({ x, y: y / 30 })) },
      { type: 'satinColumn', points: boxRing({ minX: 0, minY: 13, maxX: 400, maxY: 35 }) },
    ],
    [
      'a short line that ends on others',
      true,
      { points: square(400) },
      {
        type: 'satinColumn',
        color: colours.b,
        points: boxRing({ minX: 400, minY: 0, maxX: 419, maxY: 60 }),
      },
    ],
    ['a long thin one that it was drawn beside', false, { points: strip }, { points: square(400) }],
    ['one in the hole of the other', false, { holes: [square(60, 20, 20)] }, { points: square(40, 30, 30) }],
    [
      'one in the hole of a spiral, which sews across it',
      true,
      {
        holes: [square(60, 20, 20)],
        sewAttributes: { ...defaultSewAttributes('straightBlock'), sewType: 'spiral' },
      },
      { points: square(40, 30, 30) },
    ],
    ['one that fills it', true, { holes: [square(60, 20, 20)] }, { points: square(62, 19, 19) }],
    [
      'a piece of an outline beside a small area',
      true,
      { points: square(24) },
      { type: 'satinColumn', points: boxRing({ minX: 24, minY: -20, maxX: 41, maxY: 40 }) },
    ],
    ['one within a mere border', false, frame, { points: square(100, 150, 150) }],
    ['a line within it', false, { ...line, points: square(100, 150, 150) }, frame],
    ['one that reaches its border', true, frame, { points: square(100, 10, 150) }],
    ['the wide border of one on the other', true, bordered(4), { points: square(400, 400, 0) }],
    [
      'the border of a hole on what lies in it',
      true,
      withHole(bordered(4), 200, 100),
      { points: square(180, 110, 110) },
    ],
    ['one on the border of a hole', true, withHole(frame, 40, 180), { points: square(200, 100, 100) }],
    ['a narrow border on a neighbour', false, bordered(1.5), { points: square(400, 400, 0) }],
    ['two lines', false, line, line],
    ['a line on a satin that is sewn along a line', true, steil, line],
    ['a line beside it', false, steil, { ...line, points: square(100, 0, 200) }],
    ['all that a basting box holds the cloth for', true, { ...line, id: 'baste-1' }, line],
    ['all that its copy does', true, { ...line, id: 'dup-2-0-baste-1' }, line],
    ['stitches of a machine file on others', true, raw(), raw(40, 30)],
    ['stitches of a machine file beside others', false, raw(), raw(40, 130)],
    ['a line on stitches of a machine file', true, raw(), line],
    ['a small area on many of them', true, raw(600), { points: square(40, 200, 200) }],
    [
      'a line across an area',
      true,
      {},
      {
        ...line,
        points: [
          { x: -50, y: 50 },
          { x: 150, y: 50 },
        ],
      },
    ],
    [
      'a long line across a small area',
      true,
      { points: square(40) },
      { ...line, points: long, color: colours.b },
    ],
    ['a long line across one of its colour', false, { points: square(40) }, { ...line, points: long }],
    [
      'a line that barely reaches it',
      false,
      {},
      {
        ...line,
        points: [
          { x: 98, y: 50 },
          { x: 300, y: 50 },
        ],
      },
    ],
    [
      'where a curve bulges over its nodes',
      true,
      { points: square(16, 942, 246) },
      { type: 'curvedBlock', cornersExplicit: true, points: circleRing({ x: 0, y: 0 }, 1000, 12) },
    ],
  ])('%s: %s', (_, expected, under, over) => {
    const pair = [sampleShape(under), sampleShape(over)]
    expect(coverageConstraints(pair)).toEqual(expected ? [{ lower: 0, upper: 1 }] : [])
  })
})

describe('the best order', () => {
  it('sews one colour after another, and what is still being drawn last', () => {
    const shapes = [...row('r1 b1 r2 b2 r3'), object('g1', 9, { closed: false }), object('b3', 2)]
    expect(order(shapes)).toMatch(/^(r\d ){3}(b\d ){3}g1$|^(b\d ){3}(r\d ){3}g1$/)
  })

  it('keeps on top what covers others, even when that costs a colour', () => {
    const shapes = [object('r1', 0), object('b1', 0), object('r2', 0), object('b2', 5)]
    expect(order(shapes)).toBe('r1 b1 b2 r2')
  })

  it('sews neighbours as they were painted, though the upper one is nearer', () => {
    const shapes = [object('r1', 0, { points: square(100, 100) }), object('b1', 0), object('g1', 5)]
    expect(order(shapes)).toMatch(/r1.*b1/)
  })

  it('leaves the details of a machine file on top of what they were sewn on', () => {
    const rows = Array.from({ length: 50 }, (_, i) => ({ x: (i % 2) * 100, y: i * 2 }))
    const file = ['r1', 'b1', 'r2'].map((id) =>
      object(id, 0, { type: 'runningPattern', manualStitches: true, points: rows }),
    )
    expect(order(file)).toBe('r1 b1 r2')
  })

  it('carries nothing over a halt, and saves what changes of thread it can between two', () => {
    const line = (id: string) => object(id, 12, { haltAfter: 'layFabric' })
    const shapes = [
      object('r1', 0),
      object('b1', 5),
      object('r2', 10),
      line('g1'),
      line('g2'),
      object('r3', 15),
    ]
    expect(order(shapes)).toMatch(/(r1 r2 b1|b1 r. r.) g1 g2 r3/)
  })

  it('sews the letters of a word one after another as they are read', () => {
    const letter = (id: string, column: number, glyphIndex: number) =>
      object(id, column, { textGroupId: 'word', glyphIndex })
    const shapes = [
      letter('r1', 0, 0),
      object('r2', 1),
      letter('r3', 2, 2),
      object('r4', 3),
      letter('r5', 4, 1),
    ]
    expect(order(shapes)).toContain('r1 r5 r3')
  })

  it('keeps the strokes of a letter in the order in which one thread runs through them', () => {
    const stroke = (id: string, column: number) => object(id, column, { textGroupId: 'word', glyphIndex: 0 })
    const shapes = [object('r1', 5), stroke('r2', 4), stroke('r3', 0), stroke('r4', 2), object('r5', 6)]
    expect(order(shapes)).toContain('r2 r3 r4')
  })

  it('sews over foam last, whatever the strategy', () => {
    const puff = {
      sewAttributes: { ...defaultSewAttributes('straightBlock'), sewType: 'satin' },
      puffAttributes: defaultPuffAttributes(),
    } as const
    const shapes = [object('r1', 1, puff), object('r2', 0), object('r3', 2)]
    expect(order(shapes).endsWith('r1')).toBe(true)
    expect(order(shapes, 'centreOut').endsWith('r1')).toBe(true)
  })

  it('follows every change', () => {
    const [a, b, c, d] = row('r1 b1 r2 b2')
    expect(order([a, b, c, d])).not.toBe('r1 b1 r2 b2')
    expect(order([a, b, { ...c, color: colours.b }, d])).toBe('r1 b1 r2 b2')
  })
})

it('sews a cap from its centre outward and from the bottom up', () => {
  const at = (id: string, x: number, y: number) => object(id, 0, { points: square(20, x, y) })
  const shapes = [
    at('r1', 300, 300),
    at('r2', 150, 100),
    at('r3', 0, 0),
    at('r4', 150, 200),
    at('r5', 150, 150),
  ]
  expect(order(shapes, 'centreOut')).toBe('r5 r4 r2 r1 r3')
  // So are letters that were drawn, the strokes of each together; typed words stay whole.
  const strokes = (more: Partial<Shape>) =>
    [0, 0, 1, 2, 3, 4, 4].map((letter, i) =>
      object(`r${i + 1}`, 0, { points: square(20, letter * 60 + (i % 6 ? 0 : 20), 0), ...more }),
    )
  const drawn = strokes({ type: 'runningPattern', provenance: 'auto' })
  expect(order(drawn, 'centreOut')).toBe('r4 r3 r5 r1 r2 r6 r7')
  expect(order(strokes({ textGroupId: 'word' }), 'centreOut')).toBe('r1 r2 r3 r4 r5 r6 r7')
  // Where that would change the thread more often, only the objects of each colour are rearranged.
  const covered = [at('r1', 0, 0), at('b1', 150, 150), at('b2', 0, 0), at('b3', 300, 300)]
  expect(order(covered, 'centreOut')).toBe('r1 b1 b3 b2')
  // The thread stays on the machine over a halt, and a ground that isn't sewn needs none.
  const ground = at('b2', 150, 150)
  const onFabric = [
    { ...at('r1', 150, 150), haltAfter: 'layFabric' as const },
    { ...ground, sewAttributes: { ...ground.sewAttributes, sewType: 'notSewn' as const } },
    ...[at('r3', 300, 300), at('r4', 0, 0), at('b5', 150, 150)],
  ]
  expect(order(onFabric, 'centreOut')).toBe('r1 b2 r3 r4 b5')
})

it.each<[string, string, [number, number][], number, string[] | null]>([
  ['either colour first', 'rbr', [], 3, ['rb', 'br']],
  ['what covers another colour later', 'rbr', [[1, 2]], 4, ['br']],
  ['none below the number of colours', 'rbr', [], 2, null],
  [
    'a colour twice',
    'rbr',
    [
      [0, 1],
      [1, 2],
    ],
    4,
    ['rbr'],
  ],
  [
    'no better one',
    'rbr',
    [
      [0, 1],
      [1, 2],
    ],
    3,
    null,
  ],
])('finds the fewest colour runs: %s', (_, keys, covers, bound, sequences) => {
  const constraints = covers.map(([lower, upper]) => ({ lower, upper }))
  const found = fewestColourRunSequences([...keys], constraints, bound)
  expect(found?.map((sequence) => sequence.join('')) ?? null).toEqual(sequences)
})

it('gathers scattered colours where that saves a change', () => {
  const merged = (text: string, isLegal = (_: readonly string[]) => true) =>
    mergeColourRuns([...text], (item) => item.toLowerCase(), isLegal).join('')
  expect(merged('rbrb')).toBe('rrbb')
  expect(merged('rrbb')).toBe('rrbb')
  expect(merged('rbRg', (order) => order.indexOf('b') < order.indexOf('R'))).toBe('brRg')
})

it('knows when the letters of a word stay together', () => {
  const letters = (text: string) =>
    [...text].map((glyph) => (glyph === '-' ? {} : { textGroupId: 'word', glyphIndex: Number(glyph) }))
  expect(['0112', '-012-', '02-1', '0-1', '021'].map((text) => lettersStayTogether(letters(text)))).toEqual([
    true,
    true,
    false,
    false,
    false,
  ])
})

describe('the order inside a run', () => {
  /** Objects on a line; a travel reaches at most 100. */
  const gaps = (...objects: [entry: number, exit: number, reversible?: boolean][]) =>
    new RunGaps(
      objects.map(([entry, exit, reversible = false]) => ({
        entry: { x: entry, y: 0 },
        exit: { x: exit, y: 0 },
        reversible,
      })),
      { x: 0, y: 0 },
      (from, to) => (Math.abs(to.x - from.x) <= 100 ? Math.abs(to.x - from.x) : null),
    )

  it('needs as few trims as possible, and turns objects round for it', () => {
    expect(exactRun(gaps([300, 400], [0, 90], [500, 600], [100, 200]))).toEqual([1, 3, 0, 2])
    expect(exactRun(gaps([0, 90], [900, 1000], [800, 190, true]))).toEqual([0, 2, 1])
  })

  it('is as good in a run that is too long to try every order', () => {
    // Ten objects one after another, given crosswise.
    const line = [7, 2, 9, 0, 5, 3, 8, 1, 6, 4]
    const order = longRun(gaps(...line.map((i): [number, number] => [i * 150, i * 150 + 90])))
    expect(order.map((place) => line[place])).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9])
  })

  it('turns every stretch of a long run round that saves a trim', () => {
    for (let seed = 1; seed <= 30; seed++) {
      let state = seed
      const random = () => {
        state = (state * 48271) % 2147483647
        return (state % 400) + 1
      }
      const objects = Array.from({ length: 12 }, () => ({
        entry: { x: random(), y: random() },
        exit: { x: random(), y: random() },
        reversible: random() > 200,
      }))
      const reach = (from: Point, to: Point) => (pointDistance(from, to) <= 100 ? 1 : null)
      const run = new RunGaps(objects, { x: 0, y: 0 }, reach)
      expect(trimsOf(run, longRun(run))).toBe(trimsOf(run, turnedOneByOne(run)))
    }
  })
})

/** The trims when each object is sewn in the direction that needs the fewer. */
function trimsOf(run: RunGaps, order: readonly number[]): number {
  let pen = PEN
  let trims = 0
  for (const object of order) {
    const [best] = run.visits(object).toSorted((a, b) => run.cost(pen, a).trims - run.cost(pen, b).trims)
    trims += run.cost(pen, best).trims
    pen = best
  }
  return trims
}

/** The same search, with every order walked whole. */
function turnedOneByOne(run: RunGaps): number[] {
  let best = neighbours(run)
  for (let pass = 0; pass < 3; pass++) {
    for (let i = 0; i < best.length - 1; i++) {
      for (let j = i + 1; j < best.length; j++) {
        const turned = [...best.slice(0, i), ...best.slice(i, j + 1).reverse(), ...best.slice(j + 1)]
        if (trimsOf(run, turned) < trimsOf(run, best)) best = turned
      }
    }
  }
  return best
}
