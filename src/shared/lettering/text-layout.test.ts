/*
 * Runs whole wordings through `textLayout` and measures the shapes that come out: their gaps,
 * angles, carets and the thread between them. The wordings are made of plain bars with known
 * sizes, so the expected numbers follow from simple sums. Plans, arcs and drawn lines are in
 * millimetres, while shapes, carets and the position come in tenths of them; the helpers divide by
 * ten before they compare.
 */
import { expect, it } from 'vitest'
import { TEXT_TRANSFORM_KINDS, type TextArc, type TextTransformKind } from '../document/text-object'
import { degrees } from '../geometry/angle'
import { pointsBox } from '../geometry/box'
import { type Point, pointDistance } from '../geometry/point'
import { ringSetClearance } from './ring-clearance'
import { textLayout } from './text-layout'
import type { PlanPoint, TextColumn, TextPlan } from './text-plan'
import type { TextSettings } from './text-request'

/** Letters of 4 by 7 mm, a millimetre apart, each one column of two stations. */
function bars(text: string): TextPlan {
  const glyphs = [...text].map((char, i) => {
    const [left, right] = [i * 5, i * 5 + 4]
    const railA: PlanPoint[] = [
      [left, -7],
      [left, 0],
    ]
    const railB: PlanPoint[] = [
      [right, -7],
      [right, 0],
    ]
    // A blank has nothing to sew, but it keeps its index, so the letters after it stand 5 mm
    // further on.
    if (char === ' ') return { char, advance_mm: 5, contours: [] }
    const contours = [{ tag: 'outer' as const, points: [...railA, ...railB.toReversed()] }]
    return { char, advance_mm: 5, contours, columns: [{ railA, railB }] }
  })
  return { glyphs, total_width_mm: glyphs.length * 5 }
}

/**
 * The height is 10 although the bars are only 7 tall; the step between lines goes by the height.
 */
const settings: TextSettings = {
  text: '',
  fontFamily: 'Bars',
  fontPath: 'bars.ttf',
  faceIndex: 0,
  heightMm: 10,
  letterSpacingMm: 0,
  sewStyle: 'satinColumns',
  color: '#000000',
  position: { x: 0, y: 0 },
}
const lay = (text: string, more: Partial<TextSettings> = {}) =>
  textLayout({ ...settings, ...more }, text.split('\n').map(bars))

const ring = ({ points }: { points: readonly Point[] }) => [
  points.map(({ x, y }): PlanPoint => [x / 10, y / 10]),
]
/** The least distance between neighbours, in millimetres. */
const leastGap = ({ shapes }: ReturnType<typeof lay>) =>
  Math.min(...shapes.slice(1).map((shape, i) => ringSetClearance(ring(shapes[i]), ring(shape), 0, 100)))

it('bends straight stems, and keeps the sides of a column paired', () => {
  for (const kind of TEXT_TRANSFORM_KINDS) {
    const { shapes } = lay('MILL', { transform: { kind, intensity: 100 } })
    expect(shapes).toHaveLength(4)
    // A bend may add stations, but each has a point on both rails, so the first rail is half of
    // the ring.
    for (const { points, railSplit } of shapes) expect(points).toHaveLength(2 * railSplit!)
  }
  // This style sews the outline of a letter instead of its columns, so the bending of contours is
  // tested here.
  const box = (kind: 'none' | 'wave') =>
    pointsBox(
      lay('MILLSTONES', { sewStyle: 'satinBorder', transform: { kind, intensity: 100 } }).shapes.flatMap(
        ({ points }) => points,
      ),
    )!
  // The crest of the wave lies between two corners of a letter.
  expect(box('none').minY - box('wave').minY).toBeCloseTo(21, 0)
  expect(box('wave').maxY - box('none').maxY).toBeCloseTo(21, 0)
})

it('reports neighbours that a transform brings into contact', () => {
  // Without a transform nothing is reported, not even an empty list. In the last case the spacing
  // is added after the clearance is kept, so the gap of 1 mm shrinks to 0.4 before the hourglass
  // bends the letters.
  const touches = (kind: TextTransformKind) => lay('KEY BOX', { transform: { kind, intensity: 100 } }).touches
  expect(touches('none')).toBeUndefined()
  expect(touches('circleBottom')).toEqual([])
  expect(
    lay('KEYS', { letterSpacingMm: -0.6, transform: { kind: 'hourglass', intensity: 100 } }).touches,
  ).toEqual(['EY'])
})

const arc: TextArc = { centerX: 50, centerY: 50, radiusMm: 40, startDeg: -60, endDeg: 60, side: 'outside' }
/** Where the middle of each letter's foot stands, clockwise from 12 o'clock. */
const anglesOf = ({ shapes }: ReturnType<typeof lay>) =>
  shapes.map(({ points }) => {
    // The ring runs down railA and back up railB, so points 1 and 2 are the two corners on the
    // baseline. That holds only for columns of two stations.
    const [a, b] = [points[1], points[2]]
    return degrees(Math.atan2((a.x + b.x) / 2 - 500, 500 - (a.y + b.y) / 2))
  })

it('fits a wording between the angles of its arc, as near as its letters may stand', () => {
  // Half a letter, 2 mm, as an angle on a radius of 40: the outer edges of the wording meet the
  // ends of the arc, not the middles of its letters.
  const half = degrees(2 / 40)
  const [first, , , last] = anglesOf(lay('KEYS', { arc }))
  expect(first).toBeCloseTo(-60 + half)
  expect(last).toBeCloseTo(60 - half)

  // Ten degrees are about 7 mm here. Four letters and three gaps of 0.8 need 18.4 mm, or 26.4
  // degrees, so some 16.4 run over, shared evenly by both ends.
  const tight = lay('KEYS', { arc: { ...arc, startDeg: -5, endDeg: 5 } })
  expect(leastGap(tight)).toBeCloseTo(0.8, 1)
  expect(tight.arcOverrunDeg).toBeCloseTo(degrees((4 * 4 + 3 * 0.8) / 40) - 10, 0)
  const angles = anglesOf(tight)
  expect(angles[0]).toBeCloseTo(-angles[3])

  // Inside a circle, the heads of the letters lean together.
  const inside = lay('KEYS', { arc: { ...arc, radiusMm: 20, startDeg: 200, endDeg: 160, side: 'inside' } })
  expect(leastGap(inside)).toBeGreaterThan(0.79)
  // Lines beyond the middle of the circle don't turn inside out.
  expect(lay('A\nB\nC\nD', { arc: { ...arc, radiusMm: 15 } }).shapes).toHaveLength(4)
})

it('closes a whole circle with the gap that all its letters have', () => {
  // Four letters share 360 degrees, 90 each. The gap at the seam is like the others, so the first
  // stands at -135 and not at the start of the arc.
  const around = anglesOf(lay('KEYS', { arc: { ...arc, startDeg: -180, endDeg: 180 } }))
  for (const [place, angle] of [-135, -45, 45, 135].entries()) expect(around[place]).toBeCloseTo(angle)

  // Turned, its ends may differ by a rounding error.
  const turned = anglesOf(lay('KEYS', { arc: { ...arc, startDeg: 0.1, endDeg: 0.1 + 3e-14 } }))
  expect(turned[1] - turned[0]).toBeCloseTo(90)

  // Nor do its ends touch where hardly anything is missing of the circle.
  const { shapes } = lay('KEYS', { arc: { ...arc, startDeg: -179.9, endDeg: 179.9 } })
  // Only 0.2 degrees are missing, about 0.14 mm. Letters set flush with both ends would stand that
  // close to each other at the seam.
  expect(ringSetClearance(ring(shapes[3]), ring(shapes[0]), 0, 100)).toBeGreaterThan(0.9)
})

it('sets letters along a line as clear of each other as they stood, and tells how far they run past it', () => {
  const valley = [
    { x: 10, y: 10 },
    { x: 50, y: 50 },
    { x: 90, y: 10 },
  ]
  const path = { points: valley, side: 'above', align: 'center' } as const
  const letters = lay('ALEXANDER', { path })
  // Above a valley the heads lean together at the bend, and the letters there have to move on to
  // stay clear.
  expect(leastGap(letters)).toBeGreaterThan(0.79)
  expect(letters.pathOverrunMm).toBe(0)

  const short = {
    ...path,
    points: [
      { x: 40, y: 50 },
      { x: 60, y: 50 },
    ],
  }
  const over = lay('ALEXANDER', { path: short })
  const box = pointsBox(over.shapes.flatMap(({ points }) => points))!
  // Nine letters of 5 mm less the last gap make 44 mm on a line of 20. Centred on 50, they reach
  // from 28 to 72.
  expect(over.pathOverrunMm).toBeCloseTo(44 - 20)
  expect([box.minX, box.maxX, box.maxY]).toEqual([280, 720, 500].map((place) => expect.closeTo(place)))
  // Below the line the tops of the first row hang on it, at 500, and the next row follows 12 mm
  // further down.
  const below = lay('A\nB', { path: { ...short, side: 'below', align: 'start' } }).shapes
  expect(below.map(({ points }) => points[0])).toEqual([
    { x: expect.closeTo(400), y: expect.closeTo(500) },
    { x: expect.closeTo(400), y: expect.closeTo(620) },
  ])
})

it('answers the places of the caret for every line', () => {
  // The shifts are 0, 1 and 4 mm, as the letter after the blank gets both spacings. The carets
  // stand at 0, 6, 14 and 19 mm from the position, and the empty second line still has one.
  const { carets } = lay('A B\n', { letterSpacingMm: 1, wordSpacingMm: 2, position: { x: 100, y: 200 } })
  expect(carets).toEqual([
    [
      { x: 100, y: 200 },
      { x: 160, y: 200 },
      { x: 240, y: 200 },
      { x: 290, y: 200 },
    ],
    [{ x: 100, y: 320 }],
  ])
})

it('keeps letters that are one stroke together, on a line, an arc and a path', () => {
  const [first, second, third] = bars('abc').glyphs
  // Makes a level stroke 2 mm high, from the left edge of the bar to `to`.
  const stroke = (column: TextColumn, to: number): TextColumn => ({
    railA: [column.railA[0], [to, -7]].map(([x]): PlanPoint => [x, -2]),
    railB: [column.railA[0], [to, -7]].map(([x]): PlanPoint => [x, 0]),
  })
  // The stroke of the first letter ends at 5, where that of the second begins, and its outline
  // reaches 0.2 into the next one, so that the two can be united. The third letter stands alone.
  const joined: TextPlan = {
    glyphs: [
      {
        ...first,
        contours: [
          {
            tag: 'outer',
            points: [
              [0, -7],
              [5.2, -7],
              [5.2, 0],
              [0, 0],
            ],
          },
        ],
        columns: [stroke(first.columns![0], 5)],
        joinsNext: { exit: null, from: null, reversed: false, contact: true, strokeY: -1 },
      },
      { ...second, columns: [stroke(second.columns![0], 9)] },
      third,
    ],
    total_width_mm: 15,
  }
  const curves: Partial<TextSettings>[] = [
    {},
    { arc: { centerX: 0, centerY: 0, radiusMm: 20, startDeg: -90, endDeg: 90, side: 'outside' } },
    {
      path: {
        points: [
          { x: 0, y: 0 },
          { x: 8, y: 4 },
          { x: 20, y: 0 },
        ],
        side: 'above',
        align: 'center',
      },
    },
  ]
  for (const curve of curves) {
    // The spacing of 3 mm would tear the stroke apart if it were put between joined letters, too.
    const { shapes } = textLayout({ ...settings, letterSpacingMm: 3, ...curve }, [joined])
    // A column begins at the first and last points of its ring, and ends at the two on either side
    // of the split.
    const [left, right, apart] = shapes.map(({ points, railSplit }) => ({
      start: [points[0], points.at(-1)!],
      end: [points[railSplit! - 1], points[railSplit!]],
    }))
    for (const side of [0, 1]) expect(pointDistance(left.end[side], right.start[side])).toBeLessThan(1)
    expect(pointDistance(right.end[1], apart.start[1])).toBeGreaterThan(30)

    // whole outlines are one area, round which a border runs
    const whole = textLayout({ ...settings, ...curve, sewStyle: 'fillSatinBorder' }, [joined])
    // The united area goes by the index of its first letter; the second sews nothing, and the
    // third keeps its own index.
    expect(whole.shapes.map(({ glyphIndex }) => glyphIndex)).toEqual([0, 2])
  }
})

/** Where thread leaves each object and comes to it, in millimetres; null where it is cut. */
const threadOf = ({ shapes }: ReturnType<typeof lay>) =>
  shapes.map(({ points, entryPointIndex, exitPointIndex }) =>
    [entryPointIndex, exitPointIndex].map((index) =>
      index === undefined ? null : [points[index].x / 10, points[index].y / 10],
    ),
  )

it('leads one thread along the foot of a word, and cuts it at blanks and wide gaps', () => {
  // A leaves at its right foot and B is entered at its left one, 1 mm away. The blank before C
  // cuts the thread.
  expect(threadOf(lay('AB C'))).toEqual([
    [null, [4, 0]],
    [[5, 0], null],
    [null, null],
  ])
  // The gap is now 3 mm, too wide for the thread to run on.
  expect(threadOf(lay('AB', { letterSpacingMm: 2 }))).toEqual([
    [null, null],
    [null, null],
  ])
})

const bar = (left: number, top: number, right: number, bottom: number): TextColumn => ({
  railA: [
    [left, top],
    [left, bottom],
  ],
  railB: [
    [right, top],
    [right, bottom],
  ],
})

it('cuts the thread beside an apostrophe, where letters as near are joined', () => {
  // All three columns lie at 0 to 1 in the plan. The clearance pushes them 0.8 mm apart, through
  // 0.8 and 1.6 to 1.8, so both cases have equal gaps and differ only in the height of the middle
  // column.
  const cutsBeside = (char: string, column: TextColumn) => {
    const glyphs = [bar(0, -5, 1, 0), column, bar(0, -5, 1, 0)].map((column, i) => ({
      ...{ char: i === 1 ? char : 'l', advance_mm: 2.5, columns: [column] },
      contours: [{ tag: 'outer' as const, points: [...column.railA, ...column.railB.toReversed()] }],
    }))
    return textLayout(settings, [{ glyphs, total_width_mm: 7.5 }]).shapes.map(
      ({ stitchLeadKind }) => stitchLeadKind === 'trim',
    )
  }
  expect(cutsBeside('l', bar(0, -5, 1, 0))).toEqual([false, false, false])
  // The cut is noted on the object that the thread comes to: the apostrophe itself, and the letter
  // after it.
  expect(cutsBeside('’', bar(0, -5, 1, -3.5))).toEqual([false, true, true])
})

it('never runs from dot to dot', () => {
  const stems = [bar(0, -5, 1, 0), bar(1, -1, 2, 0), bar(2, -5, 3, 0)]
  const dots = [bar(0, -7, 1, -6), bar(2, -7, 3, -6)]
  // The contour only marks the glyph as one with ink; the columns are what is sewn.
  const glyph = { char: 'ü', advance_mm: 4, contours: [{ tag: 'outer' as const, points: stems[0].railA }] }
  const plan = { glyphs: [{ ...glyph, columns: [...dots, ...stems] }], total_width_mm: 4 }
  const { shapes } = textLayout(settings, [plan])
  // The stems reach up to -50 exactly, so only the dots lie wholly above it.
  const isDot = shapes.map(({ points }) => points.every(({ y }) => y < -50))
  expect(isDot.filter(Boolean)).toHaveLength(2)
  shapes.forEach(({ exitPointIndex }, i) => {
    // Dots may follow each other in the order of sewing, but then the first has no exit for the
    // thread.
    if (isDot[i] && isDot[i + 1]) expect(exitPointIndex).toBeUndefined()
  })
})

it('cuts the thread on both sides of the dot of a letter that is sewn as areas', () => {
  const [first, second, ...rest] = bars('lilll').glyphs
  const dot = second.contours[0].points.map(([x, y]): PlanPoint => [x, y - 9])
  const dotted = { ...second, contours: [{ tag: 'outer' as const, points: dot }, ...second.contours] }
  const plan = { glyphs: [first, dotted, ...rest], total_width_mm: 25 }
  for (const sewStyle of ['satinBorder', 'fillSatinBorder'] as const) {
    const { shapes } = textLayout({ ...settings, sewStyle }, [plan])
    // Five letters make six objects, as the dotted one has two areas. Places 1 and 2 are these
    // areas and place 3 is the letter after them; the plain letters that follow are joined again.
    expect(shapes.map(({ stitchLeadKind }) => stitchLeadKind === 'trim')).toEqual([
      false,
      true,
      true,
      true,
      false,
      false,
    ])
  }
})
