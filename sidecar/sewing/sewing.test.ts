/*
 * Sews sample shapes with sewObject and checks the needle points that come out, often by way of
 * sewingQuality, whose figures qualityFaults turns into a list that has to be empty. Coordinates
 * are in tenths of a millimetre, as the sizes in the test titles show, while figures whose names
 * end in Mm are in millimetres. The samples are shared between tests, so the helpers copy a shape
 * instead of changing it. Later groups pin the entry and exit vertices, split borders into runs at
 * their breaks and sew the alternatives from sewOptions again. The last group feeds in degenerate
 * shapes, which must either sew or be refused with a readable message.
 */
import { describe, expect, it } from 'vitest'
import { qualityFaults, sewingQuality } from '../../bench/sewing/quality'
import {
  sampleApplique,
  sampleBlock,
  sampleBorder,
  sampleColumn,
  sampleLine,
  samplePuff,
} from '../../bench/sewing/sample-shapes'
import {
  columnAround,
  everydayOutlines,
  outlineOfSize,
  type SampleOutline,
  sampleColumns,
  sampleLines,
  sampleOutlines,
} from '../../bench/sewing/samples'
import {
  BORDER_SEW_TYPES,
  type BorderSewType,
  fancyBorder,
  isSewnInRows,
  LINE_SEW_TYPES,
  REGION_SEW_TYPES,
} from '../../src/shared/document/settings/sew-types'
import type { Shape } from '../../src/shared/document/shape'
import { angleVector } from '../../src/shared/geometry/angle'
import { pointList } from '../../src/shared/geometry/flat-points'
import { pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import { circleRing } from '../../src/shared/geometry/ring'
import { regionTypes } from './families'
import { sewObject } from './sew-object'
import { sewOptions } from './sew-options'
import type { SewnObject } from './sewn-object'

/**
 * The shape is both what is sewn and what the result is measured against. Tests compare the list
 * with an empty one instead of its length with 0, so that a failure prints the faults themselves.
 */
const faults = (shape: Shape) => qualityFaults(shape, sewingQuality(shape, sewObject(shape)))

/**
 * The given settings win over those of the sample, and the others stay. Both levels are copied:
 * writing into sewAttributes directly would change the sample for the tests that run after.
 */
const withSewing = (shape: Shape, sewing: Partial<Shape['sewAttributes']>): Shape => ({
  ...shape,
  sewAttributes: { ...shape.sewAttributes, ...sewing },
})

/** Its holes have the border, too. */
const bordered = (outline: SampleOutline, type: BorderSewType): Shape => {
  // The border settings are spread below with a non-null assertion, so this relies on sampleBorder
  // having set them.
  const shape = sampleBorder(outline, type)
  return { ...shape, borderAttributes: { ...shape.borderAttributes!, holeBorders: true } }
}

/**
 * Reads the first and the last coordinate pair of the flat array: [0, 0, 5, 1, 9, 2] gives (0, 0)
 * and (9, 2). An empty body would give undefined coordinates, so a test of a border without a body
 * hands in the border's needles as the body.
 */
const ends = ({ body }: SewnObject) => [
  { x: body[0], y: body[1] },
  { x: body[body.length - 2], y: body[body.length - 1] },
]

/**
 * The order of the corners matters, because tests pick them by index: 0 is the origin, 1 lies
 * along x, 2 is opposite the origin and 3 lies along y. A side of 0 is allowed and makes corners
 * coincide. In tenths of a millimetre, box(4000, 20) is 400 mm by 2 mm.
 */
const box = (width: number, height: number) => [
  { x: 0, y: 0 },
  { x: width, y: 0 },
  { x: width, y: height },
  { x: 0, y: height },
]

describe('every shape is sewn as a professional would', () => {
  // Taken from the keys of the table, so that a type added there is tested here without a change.
  // The cast is needed because Object.keys is typed as plain strings.
  const types = Object.keys(regionTypes) as (keyof typeof regionTypes)[]
  it.each(types)('as a region of the type %s', (type) => {
    for (const [name, outline] of Object.entries(sampleOutlines)) {
      expect(faults(sampleBlock(outline, type)), name).toEqual([])
    }
  })

  it.each(['edges', 'grid', 'center'] as const)('over the under-sew %s', (underSewPattern) => {
    for (const [name, outline] of Object.entries(sampleOutlines)) {
      for (const type of ['fill', 'satin'] as const) {
        expect(
          faults(withSewing(sampleBlock(outline, type), { underSewPattern })),
          `${type} ${name}`,
        ).toEqual([])
      }
    }
  })

  // The undefined entry covers a column for which no corner style is passed at all.
  it.each([undefined, 'auto', 'mitred', 'autoTurn', 'lapped', 'open'] as const)(
    'as a satin column with the corner style %s',
    (style) => {
      for (const [name, column] of Object.entries(sampleColumns)) {
        expect(faults(sampleColumn(column, style)), name).toEqual([])
      }
    },
  )

  it.each(LINE_SEW_TYPES)('as a line of the type %s', (type) => {
    for (const [name, line] of Object.entries(sampleLines)) {
      expect(faults(sampleLine(line, type)), name).toEqual([])
    }
  })
})

// The title uses up the first value of a row only; the size and the settings go to the test. The
// sizes are 0.8 mm and 4 mm, and the low density of the second sets its rows farther apart than
// the area is wide.
it.each([
  ['a speck', 8, {}],
  ['an area narrower than its row pitch', 40, { density: 0.2 }],
])('sews %s in every region type that fits in', (_, size, sewing) => {
  for (const type of ['fill', 'satin', 'piping', 'concentricCircle', 'spiral', 'radial'] as const) {
    const { body } = sewObject(withSewing(sampleBlock({ points: box(size, size) }, type), sewing))
    // x and y can share one range because the box is square and starts at the origin. The margin
    // of 2 allows 0.2 mm beyond the edge, and a body without needle points meets the condition as
    // well.
    expect(
      body.every((place) => place >= -2 && place <= size + 2),
      type,
    ).toBe(true)
  }
})

/**
 * Satin is let in by name, whatever isSewnInRows says of it.
 */
const COVERING_TYPES = REGION_SEW_TYPES.filter((type) => type === 'satin' || isSewnInRows(type))

it.each(COVERING_TYPES)('leaves needle points room in small letters of the type %s', (type) => {
  for (const letter of ['capitalS', 'smallA', 'ampersand']) {
    for (const mm of [6, 7, 8]) {
      const shape = sampleBlock(outlineOfSize(everydayOutlines[letter], mm), type)
      expect(sewingQuality(shape, sewObject(shape)).density, `${letter} of ${mm} mm`).toBeLessThan(3.74)
    }
  }
})

it.each(['fill', 'satin', 'herringbone', 'gradientFill', 'longShort'] as const)(
  'sews small shapes of the type %s without crumbs of stitches',
  (type) => {
    // Where both sets have an outline of the same name, the everyday one replaces the other in
    // this loop.
    for (const [name, outline] of Object.entries({ ...sampleOutlines, ...everydayOutlines })) {
      const shape = sampleBlock(outlineOfSize(outline, 12), type)
      expect(sewingQuality(shape, sewObject(shape)).shortPct, name).toBeLessThan(4.11)
    }
  },
)

it('long satin stitches lean only at their ends, so that no cloth shows between them', () => {
  const { body, underSewn } = sewObject(
    withSewing(sampleBlock({ points: box(400, 200) }, 'satin'), { direction: 0 }),
  )
  // Leaves out 8 mm at either end of the 40 mm box, where the stitches may lean.
  const isWithin = (x: number) => x > 80 && x < 320
  let stitches = 0
  // Starts at the second point of the cover, so that no stitch from the under-sew into the cover
  // is judged. With underSewn at 3 the cover begins at index 6 and i at 8, which makes body[i - 2]
  // the x of the first cover point.
  for (let i = underSewn * 2 + 2; i < body.length; i += 2) {
    if (!isWithin(body[i - 2]) || !isWithin(body[i])) continue
    stitches++
    // The direction is 0, so a stitch that does not lean keeps its y exactly; the comparison has
    // no tolerance.
    expect(body[i + 1]).toBe(body[i - 1])
  }
  // Without this the test would pass if the loop had skipped every stitch.
  expect(stitches).toBeGreaterThan(100)
})

it('cuts long satin stitches where no seam shows', () => {
  const [a, b, c, d] = box(200, 300)
  // The same rectangle twice, as a region and as a column. For the column the corners are
  // reordered so that the first two points form the rail at x = 0 and the last two, running back,
  // the rail at x = 200.
  const satins = [
    sampleBlock({ points: [a, b, c, d] }, 'satin'),
    sampleColumn({ points: [a, d, c, b], railSplit: 2 }),
  ]
  for (const { body, underSewn } of satins.map(sewObject)) {
    const cover = Array.from(body.subarray(underSewn * 2))
    // The even places of the flat list are the x values, which holds because the under-sew is cut
    // off by whole pairs. Points within 30 of either edge are the turns of the satin; what remains
    // between them are the places where a long stitch was divided.
    const cuts = cover.filter((x, i) => i % 2 === 0 && x > 30 && x < 170)
    // For each cut, the number of cuts within 0.3 mm of its x, itself included. Cuts stacked at
    // one x would form a visible seam: of 100 cuts, fewer than 20 may share such a strip.
    const inLine = cuts.map((x) => cuts.filter((other) => Math.abs(other - x) < 3).length)
    expect(cuts.length).toBeGreaterThan(50)
    expect(Math.max(...inLine)).toBeLessThan(cuts.length / 5)
  }
})

it.each(['fill', 'satin', 'corduroy'] as const)(
  'a run beneath the edges of a %s stays inside where its density fades, and where its holes meet',
  (type) => {
    const disc = withSewing(sampleBlock(sampleOutlines.circle, type), { gradation: true })
    // A quarter-size copy of the circle, moved by x. The holes at 60 and 110 are therefore only 50
    // apart, while the one at 260 stands well away from them.
    const hole = (x: number) =>
      sampleOutlines.circle.points.map((point) => ({ x: x + point.x / 4, y: 110 + point.y / 4 }))
    const pierced = sampleBlock({ ...sampleOutlines.circle, holes: [hole(60), hole(110), hole(260)] }, type)
    // Its densest end is cut away.
    const notched = { ...disc, holes: [hole(110).map(({ x, y }) => ({ x, y: y - 130 }))] }
    for (const shape of [disc, pierced, notched]) {
      const sewn = sewObject(withSewing(shape, { underSewPattern: 'edges' }))
      expect(sewingQuality(shape, sewn).outsideMm).toBeLessThan(0.35)
    }
  },
)

it.each(['center', 'edges', 'zigzag'] as const)(
  'under-sews the bends of a narrow column within it: %s',
  (pattern) => {
    const lines: Record<string, [number, number][]> = {
      wave: Array.from({ length: 40 }, (_, i) => [i * 2, 15 * Math.sin(i / 4)]),
      corners: [
        [0, 0],
        [30, 0],
        [15, 26],
        [45, 26],
      ],
    }
    for (const [name, line] of Object.entries(lines)) {
      // Pull compensation is set to 0 so that no widening of the satin beyond the rails counts as
      // thread outside; what is left to measure comes from the under-sew and the bends.
      const column = withSewing(
        sampleColumn(
          columnAround(line, () => 5),
          'auto',
        ),
        { pullCompensation: 0 },
      )
      const sewn = sewObject(withSewing(column, { underSewPattern: pattern }))
      expect(sewingQuality(column, sewn).outsideMm, name).toBeLessThan(0.35)
    }
  },
)

it('runs along a rough edge without a stitch for each of its nodes', () => {
  // The radius alternates between 100 and 101.5, a saw of 0.15 mm, and neighbouring nodes are
  // about 0.9 apart along the circle. A run that stopped at each node would need some 700 points,
  // far above the 60 allowed below.
  const points = Array.from({ length: 700 }, (_, i) => {
    const angle = (i * 2 * Math.PI) / 700
    return { x: (100 + 1.5 * (i % 2)) * Math.cos(angle), y: (100 + 1.5 * (i % 2)) * Math.sin(angle) }
  })
  const shape = withSewing(sampleBlock({ points }, 'fill'), { underSewPattern: 'edges' })
  expect(sewObject(shape).underSewn).toBeLessThan(60)
  expect(faults(sampleBlock({ points }, 'honeycomb'))).toEqual([])
})

it('under-sews a comb without a thread beside its teeth', () => {
  const points = sampleOutlines.comb.points.map(({ x, y }) => ({ x: x * 0.64, y: y * 0.64 }))
  expect(faults(sampleBlock({ points }, 'fill'))).toEqual([])
})

it.each([
  ['fill', 1],
  ['satin', 1.2],
  ['waveFill', 2],
  ['spiral', 1],
] as const)('sews nothing but its rows where these let the cloth show: %s at %f', (type, density) => {
  const shape = withSewing(sampleBlock(sampleOutlines.circle, type), { density })
  // The same shape with the under-sew turned off serves as the yardstick: equal results mean that
  // the under-sew was left out because of the density, although the setting asks for it.
  const bare = sewObject(withSewing(shape, { underSew: false }))
  expect(sewObject(shape)).toEqual(bare)
  // The counter-check: at a high density the same shape does get an under-sew, so the equality
  // above is not due to a type that has none.
  expect(sewObject(withSewing(shape, { density: 4.5 })).underSewn).toBeGreaterThan(0)
})

it.each(COVERING_TYPES)('rows of a %s that lie far apart lead round the notches of an edge', (type) => {
  for (const density of [0.2, 0.6, 1.3]) {
    for (const [name, outline] of Object.entries(sampleOutlines)) {
      const shape = withSewing(sampleBlock(outline, type), { density })
      expect(sewingQuality(shape, sewObject(shape)).outsideMm, `${name}, ${density}`).toBeLessThan(0.6)
    }
  }
})

it('lays the innermost ring of a piping along a curled stroke, not across it', () => {
  const points = sampleOutlines.letterS.points.map(({ x, y }) => ({ x: x * 0.95, y: y * 0.95 }))
  const shape = withSewing(sampleBlock({ points }, 'piping'), { density: 1 })
  expect(sewingQuality(shape, sewObject(shape)).outsideMm).toBeLessThan(0.35)
})

it('keeps the arms of a wide stippling inside of narrow regions', () => {
  for (const name of ['comb', 'slantedBar', 'bar'] as const) {
    for (const density of [2, 0.5]) {
      const shape = withSewing(sampleBlock(sampleOutlines[name], 'stippling'), { density })
      expect(sewingQuality(shape, sewObject(shape)).outsideMm, name).toBeLessThan(0.35)
    }
  }
})

it.each(['spiral', 'concentricCircle'] as const)(
  'the ways between the open lines of a %s stay inside',
  (type) => {
    // A right-angled triangle of 42 by 60 mm, whose slanted side and sharp tips leave open rings
    // in separate pieces to be joined.
    const corner = {
      points: [
        { x: 0, y: 600 },
        { x: 420, y: 0 },
        { x: 420, y: 600 },
      ],
    }
    for (const outline of [corner, outlineOfSize(sampleOutlines.star, 60)]) {
      // The under-sew is off, so that what is measured outside belongs to the pattern and the ways
      // between its lines.
      const shape = withSewing(sampleBlock(outline, type), { density: 0.5, underSew: false })
      expect(sewingQuality(shape, sewObject(shape)).outsideMm).toBeLessThan(0.5)
    }
  },
)

describe('where sewing begins and ends', () => {
  // Pins are indices into the points of the shape, not places, so they hold good only for the
  // outline that they were chosen for.
  const pinned = (shape: Shape, entryPointIndex: number, exitPointIndex: number): Shape => ({
    ...shape,
    entryPointIndex,
    exitPointIndex,
  })
  it.each([
    ['a fill', sampleBlock(sampleOutlines.letterB, 'fill')],
    ['a satin region', sampleBlock(sampleOutlines.star, 'satin')],
    ['a column', sampleColumn(sampleColumns.wave)],
    ['a curve', sampleLine(sampleLines.curve, 'running')],
    ['a satin along a line', sampleLine(sampleLines.corners, 'steil')],
    ['a column over foam', samplePuff(sampleColumn(sampleColumns.wave))],
    ['an appliqué', sampleApplique(sampleOutlines.letterB)],
  ])('%s keeps to its pins', (_, shape) => {
    const last = shape.points.length - 1
    // Three cases: from the first vertex to the last, from the middle back to the second, and in
    // and out at the same vertex. The shift keeps the middle a whole index: with 9 points last is
    // 8 and the entry 4.
    for (const [entry, exit] of [
      [0, last],
      [last >> 1, 1],
      [2, 2],
    ]) {
      const sewn = sewObject(pinned(shape, entry, exit))
      const [first, end] = ends(sewn)
      // One unit is 0.1 mm, which leaves room for needle points that are rounded.
      expect(pointDistance(first, shape.points[entry])).toBeLessThanOrEqual(1)
      expect(pointDistance(end, shape.points[exit])).toBeLessThanOrEqual(1)
      expect(qualityFaults(shape, sewingQuality(shape, sewn))).toEqual([])
    }
  })

  it.each(['fill', 'eStitchFill'] as const)(
    'no thread of a %s leads to a pin that a hole has cut away',
    (type) => {
      // The hole spans 240 to 360 both ways and so swallows vertex 2 at (300, 300). Pinning both
      // ends there asks for a place without cloth, and the thread must not follow.
      const hole = box(120, 120).map(({ x, y }) => ({ x: x + 240, y: y + 240 }))
      const shape = sampleBlock({ points: box(300, 300), holes: [hole] }, type)
      expect(sewingQuality(shape, sewObject(pinned(shape, 2, 2))).outsideMm).toBeLessThan(0.5)
      // Vertices 0 and 1 lie clear of the hole, so here the pins are met exactly.
      expect(ends(sewObject(pinned(shape, 0, 1)))).toEqual([shape.points[0], shape.points[1]])
    },
  )

  it.each(['satin', 'running'] as const)('a body ends well under a %s border', (type) => {
    for (const [name, outline] of Object.entries(sampleOutlines)) {
      const shape = bordered(outline, type)
      expect(qualityFaults(shape, sewingQuality(shape, sewObject(shape))), name).toEqual([])
    }
  })

  it.each(BORDER_SEW_TYPES)(
    'a %s border begins where the body ends, and sews each contour cleanly',
    (type) => {
      // Serves only as the yardstick: each run of a border is judged by the rules for a running
      // line, not by those for the region that it surrounds.
      const line = sampleLine(sampleLines.straight, 'running')
      for (const [name, outline] of Object.entries(sampleOutlines)) {
        const { border, body } = sewObject(bordered(outline, type))
        const { needles, breaks } = border!
        // The body's last point is repeated as the border's first, so the thread passes from one
        // to the other without a jump. Changing either end alone breaks this.
        expect([...needles.subarray(0, 2)], name).toEqual([...body.subarray(-2)])
        // Fancy borders are expected in a single run. The others start a new one for each hole, so
        // two holes give two breaks and three runs.
        expect(breaks.length, name).toBe(fancyBorder(type) ? 0 : (outline.holes?.length ?? 0))
        for (const [i, from] of [0, ...breaks].entries()) {
          // Breaks count points, hence the doubling. With breaks [40, 70] the runs are 0 to 40, 40
          // to 70 and 70 to the end; for the last one breaks[i] is undefined, the product is NaN,
          // and the fallback to undefined makes subarray read on to the end.
          const run = needles.subarray(from * 2, breaks[i] * 2 || undefined)
          expect(qualityFaults(line, sewingQuality(line, { body: run, underSewn: 0 })), name).toEqual([])
        }
      }
    },
  )
})

it('lines beneath a band turn a corner as it does, and begin apart from one another', () => {
  // Twenty-eight nodes from 45° to 315° on a circle of radius 100. The tip, at 100 times the root
  // of 2, is where the tangents at both ends meet, so the outline is a drop with one right-angled
  // corner.
  const round = Array.from({ length: 28 }, (_, i) => angleVector(45 + i * 10, 100))
  const tip = { x: 100 * Math.SQRT2, y: 0 }
  // The same drop three times, with its list of points starting at another node: the tip stays
  // between the last and the first node of the round. Only the place where the outline begins
  // differs.
  const begins = [0, 7, 14].map((first) => {
    const points = [...round.slice(first), tip, ...round.slice(0, first)]
    const shape = withSewing(sampleBorder({ points }, 'running'), { sewType: 'notSewn' })
    const borderAttributes = { ...shape.borderAttributes!, underBand: true, widthMm: 6 } as const
    const needles = pointList(sewObject({ ...shape, borderAttributes }).border!.needles)
    // No needle comes within 1.5 mm of the sharp tip, so the line does not run out into the corner
    // of the outline.
    expect(Math.min(...needles.map((needle) => pointDistance(needle, tip)))).toBeGreaterThan(15)
    return needles[0]
  })
  expect(pointDistance(begins[0], begins[1])).toBeGreaterThan(50)
  expect(pointDistance(begins[1], begins[2])).toBeGreaterThan(50)
})

it.each(['ropelock', 'simOverlock', 'blanket', 'ladder', 'scallop'] as const)(
  'a %s border closes on its inner edge, with no stitch across it to the outline',
  (type) => {
    const ring = withSewing(sampleBorder(sampleOutlines.circle, type), { sewType: 'notSewn' })
    const { needles } = sewObject(ring).border!
    // The first and the last needle point have to lie more than 0.5 mm from each node of the
    // outline. A closing stitch out to the outline would bring one of them close to a node.
    for (const end of [needles.subarray(0, 2), needles.subarray(-2)]) {
      const away = ring.points.map((node) => pointDistance(node, { x: end[0], y: end[1] }))
      expect(Math.min(...away)).toBeGreaterThan(5)
    }
  },
)

it('a border that begins on its inner edge is cut where a hole parts the object in two', () => {
  // Reaches 10 beyond both sides and spans y from 100 to 300, which leaves two strips, each 300 by
  // 100, with 200 between them.
  const gap = box(320, 200).map(({ x, y }) => ({ x: x - 10, y: y + 100 }))
  const { border } = sewObject(sampleBorder({ points: box(300, 400), holes: [gap] }, 'ropelock'))
  const needles = pointList(border!.needles)
  const steps = needles.slice(1).map((needle, i) => pointDistance(needles[i], needle))
  // Step i leads from needle i to needle i + 1, so i + 1 is the point where a new run begins,
  // which is also how breaks counts. A step of more than 10 mm can only be the jump between the
  // strips.
  expect(steps.flatMap((step, i) => (step > 100 ? i + 1 : []))).toEqual(border!.breaks)
})

it('the needle points round a small eye keep apart however much a border is widened', () => {
  // An eye only 1.2 mm across. The wider the border, the more its inner needle points crowd
  // together, which is why several widths are tried with pull compensation on top.
  const eye = Array.from({ length: 16 }, (_, i) => ({
    x: 150 + 6 * Math.cos((i * Math.PI) / 8),
    y: 150 + 6 * Math.sin((i * Math.PI) / 8),
  }))
  for (const widthMm of [1, 1.5, 2]) {
    const shape = bordered({ points: box(300, 300), holes: [eye] }, 'satin')
    const borderAttributes = { ...shape.borderAttributes!, widthMm, pullCompensation: 0.5 }
    const { needles, breaks } = sewObject({ ...shape, borderAttributes }).border!
    const points = pointList(needles.subarray(0, 2 * breaks[0]))
    // Each point counts itself too, so a limit below 7 allows at most five others within 0.15 mm.
    const inHole = points.map((one) => points.filter((other) => pointDistance(one, other) <= 1.5).length)
    expect(Math.max(...inHole), `${widthMm} mm`).toBeLessThan(7)
  }
})

it('a border leaves out holes that thread closes', () => {
  // The hole is 0.2 mm wide. No break means that it got no run of its own, although bordered asks
  // for borders round holes.
  const dot = box(2, 2).map(({ x, y }) => ({ x: x + 150, y: y + 150 }))
  for (const type of ['satin', 'stem'] as const) {
    const { border } = sewObject(bordered({ points: box(300, 300), holes: [dot] }, type))
    expect(border!.breaks).toEqual([])
  }
})

it.each([
  ['a border', (outline: SampleOutline) => sampleBorder(outline, 'satin')],
  [
    'a border without a body',
    (outline: SampleOutline) => withSewing(sampleBorder(outline, 'satin'), { sewType: 'notSewn' }),
  ],
  ['an appliqué', (outline: SampleOutline) => sampleApplique(outline)],
  ['a running line', (outline: SampleOutline) => sampleBlock(outline, 'running')],
])('%s leads round a hole that is open at the edge, not across it', (_, objectOf) => {
  // Covers x from 200 to 350 in an object that ends at 300, so the hole is open on the right, with
  // its mouth between y = 80 and y = 200.
  const bay = box(150, 120).map(({ x, y }) => ({ x: x + 200, y: y + 80 }))
  const { body, border } = sewObject(objectOf({ points: box(300, 300), holes: [bay] }))
  const needles = pointList(border ? border.needles : body)
  // Middles rather than needle points, because a stitch straight across the mouth has both ends on
  // the edge: from (300, 80) to (300, 200) only its middle, (300, 140), falls into the forbidden
  // zone.
  const middles = needles.slice(1).map((needle, i) => pointMiddle(needles[i], needle))
  expect(middles.filter(({ x, y }) => x > 220 && y > 105 && y < 175)).toEqual([])
  // The other half of the proof: some stitch runs along the back wall at x = 200. Leaving the bay
  // out altogether would satisfy the check above.
  expect(middles.some(({ x, y }) => Math.abs(x - 200) < 10 && y > 120 && y < 160)).toBe(true)
})

it('sews a letter as before when its word is ungrouped', () => {
  for (const loose of [
    sampleColumn(sampleColumns.letterStroke),
    sampleBlock(sampleOutlines.letterB, 'fill'),
  ]) {
    // Belonging to a word must not influence the sewing, so the whole result is compared, not just
    // the body.
    const letter: Shape = { ...loose, textGroupId: 'word', glyphIndex: 0 }
    expect(sewObject(letter)).toEqual(sewObject(loose))
  }
})

it('sews the round of a letter of 2 mm in stitches as short as it asks for', () => {
  const line = { points: circleRing({ x: 0, y: 0 }, 9, 16) }
  // Counts coordinates, two for each needle point, so the minimum of 8 below stands for four
  // points.
  const round = (density: number) =>
    sewObject(withSewing(sampleLine(line, 'running'), { density })).body.length
  expect(round(1.5)).toBeGreaterThan(round(1))
  expect(round(1.5)).toBeGreaterThanOrEqual(8)
})

it('has no tiny stitch where a line turns back', () => {
  // Gives (0, 0), (100, 1), (101.5, 2) and (2, 0). The turn lies about 1.8 from the node before
  // it, so needle points on both would leave a stitch far below the 5 asked for.
  const places = [0, 100, 101.5, 2].map((x, i) => ({ x, y: i % 3 }))
  const needles = pointList(sewObject(sampleLine({ points: places }, 'running')).body)
  expect(Math.min(...needles.slice(1).map((needle, i) => pointDistance(needles[i], needle)))).toBeGreaterThan(
    5,
  )
})

const at = (x: number, y: number) => ({ x, y })

it('keeps the shoulders of an outline that are less than a stitch wide', () => {
  // The edge steps out by 4, or 0.4 mm, halfway up. Each corner of this shoulder must be a needle
  // point exactly; arrayContaining ignores their order and the other needles.
  const right = [at(100, 0), at(100, 50), at(104, 50), at(104, 100)]
  const outline = { points: [at(0, 0), ...right, at(0, 100)] }
  const { needles } = sewObject(sampleBorder(outline, 'running')).border!
  expect(pointList(needles)).toEqual(expect.arrayContaining(right))
})

describe('other ways to sew an object', () => {
  it.each([
    ['a fill', sampleBlock(sampleOutlines.letterS, 'fill')],
    ['a satin region', sampleBlock(sampleOutlines.leaf, 'satin')],
    ['a fill with a border', sampleBorder(sampleOutlines.square, 'satin')],
    ['a border alone', withSewing(sampleBorder(sampleOutlines.star, 'running'), { sewType: 'notSewn' })],
    ['an outline', sampleBlock(sampleOutlines.circle, 'fill'), 'running'],
    ['a column', sampleColumn(sampleColumns.wave)],
    ['a line', sampleLine(sampleLines.curve, 'running')],
    ['a cross stitch', sampleBlock(sampleOutlines.star, 'crossStitch')],
    ['a stippling', sampleBlock(sampleOutlines.star, 'stippling')],
  ] as [string, Shape, Shape['sewAttributes']['sewType']?][])(
    '%s is sewn as they say',
    (_, sample, sewType) => {
      const shape = sewType ? withSewing(sample, { sewType, density: 0.45 }) : sample
      const { sew_options: options = [], sew_loop: loop } = sewOptions(shape, sewObject(shape))
      expect(options.length).toBeGreaterThan(1)
      // The first option describes the object as it is already sewn, so only the ones after it are
      // tried.
      for (const option of options.slice(1)) {
        // Ways round a loop leave the place on it open. Vertex 2 is picked as a sample, and
        // sew_loop[2] is then the place on the loop where the thread has to end.
        const vertex = option.loop || option.loopOnly ? 2 : option.exitPointIndex
        const sewn = sewObject({ ...shape, entryPointIndex: option.entryPointIndex, exitPointIndex: vertex })
        // Thread begins in the body where there is one, and in the border otherwise. The end below
        // goes the other way about: the border, if any, is sewn last.
        const [first] = ends(sewn.body.length > 0 ? sewn : { ...sewn, body: sewn.border!.needles })
        const [, last] = ends(sewn.border ? { ...sewn, body: sewn.border.needles } : sewn)
        // A way with loopOnly names no entry: a closed line begins and ends at the same place, so
        // both ends are compared with the loop.
        expect(pointDistance(first, option.entry ?? loop![2])).toBeLessThanOrEqual(1)
        expect(pointDistance(last, option.exit ?? loop![2])).toBeLessThanOrEqual(1)
      }
    },
  )
})

describe('difficult shapes sew, or say in one sentence why not', () => {
  const ring = (count: number, radius: (i: number) => number) =>
    Array.from({ length: count }, (_, i) => {
      const angle = (i * 2 * Math.PI) / count
      return { x: 500 + radius(i) * Math.cos(angle), y: 500 + radius(i) * Math.sin(angle) }
    })
  // The last two points are not in running-back order: the second rail is read from its far end,
  // so (0, 0) faces (300, 60) and (300, 0) faces (0, 60), and the rails cross.
  const crossedRails = {
    points: [...box(300, 0).slice(0, 2), { x: 0, y: 60 }, { x: 300, y: 60 }],
    railSplit: 2,
  }
  // Here 0 faces 50 and 100 faces 150, all at y = 0, so the column has a length but no width
  // across it.
  const railsOnOneLine = { points: [0, 100, 150, 50].map((x) => ({ x, y: 0 })), railSplit: 2 }
  it.each<[string, Shape]>([
    ['a region of 2 × 400 mm', sampleBlock({ points: box(4000, 20) }, 'fill')],
    ['a region of 10 km', sampleBlock({ points: box(1e8, 1e8) }, 'fill')],
    ['a sliver', sampleBlock({ points: box(300, 2) }, 'fill')],
    ['a region without width', sampleBlock({ points: box(300, 0) }, 'satin')],
    ['a net over a region without width', sampleBlock({ points: box(300, 0) }, 'netFill')],
    ['one place three times', sampleBlock({ points: box(0, 0) }, 'fill')],
    ['an appliqué on one place', sampleApplique({ points: box(0, 0) })],
    ['20,000 nodes', sampleBlock({ points: ring(20000, (i) => 400 + 8 * Math.sin(i / 7)) }, 'fill')],
    ['a saw of spikes', sampleBlock({ points: ring(1500, (i) => (i % 2 ? 400 : 300)) }, 'fill')],
    [
      'tiles in hundreds of tips',
      sampleBlock({ points: ring(600, (i) => (i % 2 ? 400 : 150)) }, 'herringbone'),
    ],
    [
      'a winding curve in a sun of 28 cm',
      sampleBlock({ points: ring(32, (i) => (i % 2 ? 1400 : 700)) }, 'stippling'),
    ],
    [
      'circles in a ring of bristles',
      sampleBlock({ points: ring(3000, (i) => (i % 2 ? 65 : 50)) }, 'spiral'),
    ],
    [
      'a band with thousands of corners',
      sampleLine({ points: ring(3000, (i) => (i % 2 ? 400 : 150)) }, 'steil'),
    ],
    ['no density', withSewing(sampleBlock({ points: box(300, 300) }, 'fill'), { density: 0 })],
    [
      'holes that touch, overlap and reach over the edge',
      sampleBlock(
        {
          points: box(300, 300),
          holes: [box(150, 150), box(200, 100), box(150, 300).map(({ x, y }) => ({ x: x + 200, y }))],
        },
        'fill',
      ),
    ],
    ['a hole as large as the region', sampleBlock({ points: box(300, 300), holes: [box(300, 300)] }, 'fill')],
    ['crossed rails', sampleColumn(crossedRails, 'auto')],
    ['rails on one line', { ...sampleColumn(railsOnOneLine, 'auto'), exitPointIndex: 1 }],
    ['a column without length', sampleColumn({ points: [...box(0, 50), ...box(0, 50)], railSplit: 4 })],
    ['places that are nowhere', sampleBlock({ points: [...box(300, 300), { x: Number.NaN, y: 4 }] }, 'fill')],
    ['a stem round a dot', sampleBlock({ points: ring(8, () => 1) }, 'stem')],
    ['a line on one spot', sampleLine({ points: [box(5, 5)[0], box(5, 5)[0]] }, 'running')],
    ['a chain on one spot', sampleLine({ points: [box(5, 5)[0], box(5, 5)[0]] }, 'chain')],
    [
      'a chain that the cuts of its corners use up',
      {
        ...sampleLine({ points: box(50, 100).slice(0, 3) }, 'chain'),
        corners: { shape: 'bevel', radiusMm: 5 },
      },
    ],
  ])('%s', (_, shape) => {
    let sewn: SewnObject
    try {
      // Only the sewing stands inside the try. An expectation in there would have its own failure
      // caught and judged as if it were a refusal.
      sewn = sewObject(shape)
    } catch (error) {
      // A refusal passes if its message speaks of "this object" and ends with a full stop; an
      // error such as a TypeError from the runtime does not fit that pattern.
      expect((error as Error).message).toMatch(/\bthis object\b.*\.$/i)
      return
    }
    // Whatever is not refused must have been sewn: an empty body may not pass silently.
    expect(sewn.body.length).toBeGreaterThan(0)
    // Also rules out NaN and infinity, which a node without a place could otherwise carry into the
    // needles.
    expect(sewn.body.every(Number.isInteger)).toBe(true)
    const { longestMm, coincident, shortStreak } = sewingQuality(shape, sewn)
    // The figures are compared as one object, so that a failure shows all three at once.
    expect({ longest: longestMm <= 12.1, coincident, stutters: shortStreak > 2 }).toEqual({
      longest: true,
      coincident: 0,
      stutters: false,
    })
  })
})
