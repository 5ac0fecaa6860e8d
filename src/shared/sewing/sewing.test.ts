/*
 * Checks the rules that decide how an object is sewn when its sew type, its border or its source
 * of settings changes, and the geometry those rules lean on. Small builders make blocks, lines and
 * a ring in document units, ten to the millimetre. Most expectations name just the settings that a
 * case is about, so other defaults can change without breaking them.
 */
import { expect, it, test } from 'vitest'
import { sampleShape } from '../document/design-fixtures'
import { type BorderSewAttributes, defaultBorderSewAttributes } from '../document/settings/border-attributes'
import { defaultSewAttributes } from '../document/settings/sew-attributes'
import type { SewType } from '../document/settings/sew-types'
import type { Shape } from '../document/shape'
import type { ShapeType } from '../document/shape-types'
import type { Point } from '../geometry/point'
import { circleRing } from '../geometry/ring'
import { BORDER_NOT_SEWN, type BorderChoice, borderSewTypePatch, DEFAULT_BORDER } from './borders'
import { directionLinesCross } from './direction-lines'
import { inscribedRadius } from './inscribed-radius'
import { nextRegionAttributes } from './next-object'
import { punchHolePair } from './punch-hole'
import { regionHoldsBandMm } from './satin-fit'
import { sewTypeSteps, withSewingOf, withSewType } from './sew-type-change'

const box = (width: number, height: number, x = 0): Point[] => [
  { x, y: 0 },
  { x: x + width, y: 0 },
  { x: x + width, y: height },
  { x, y: height },
]

/**
 * The given attributes lie over the defaults of the type, so a case spells out just what departs
 * from them.
 */
const object = (type: ShapeType, points: Point[], sewAttributes: Partial<Shape['sewAttributes']> = {}) =>
  sampleShape({ type, points, sewAttributes: { ...defaultSewAttributes(type), ...sewAttributes } })

/**
 * 30 mm across, but the band between its edges is 150 - 130 = 20 units, or 2 mm.
 */
const ring = { points: circleRing({ x: 0, y: 0 }, 150, 64), holes: [circleRing({ x: 0, y: 0 }, 130, 64)] }

// Under-sew follows the width of the sewn band: zigzag at 6 mm, center up to and including 5 mm,
// and center for the ring despite its size. A density that was the old type's default gives way to
// the new one, as 3 does to 4.5, while a chosen 6 stays. A width of 5 also outlives the change
// from steil to triple.
test.each<[string, Shape, SewType, Partial<Shape['sewAttributes']>]>([
  ['a wide area', object('straightBlock', box(400, 60)), 'satin', { density: 3, underSewPattern: 'zigzag' }],
  ['a narrow one', object('straightBlock', box(400, 40)), 'satin', { density: 3, underSewPattern: 'center' }],
  ['exactly 5 mm', object('straightBlock', box(400, 50)), 'satin', { underSewPattern: 'center' }],
  ['a ring', { ...object('straightBlock', []), ...ring }, 'satin', { underSewPattern: 'center' }],
  ['its own density', object('straightBlock', box(400, 60), { density: 6 }), 'waveFill', { density: 6 }],
  ['no under-sew', object('straightBlock', box(9, 9), { underSew: false }), 'satin', { underSew: false }],
  ['a satin', object('straightBlock', box(9, 9), { sewType: 'satin', density: 3 }), 'fill', { density: 4.5 }],
  ['to a spiral', object('straightBlock', box(9, 9)), 'spiral', { density: 2.5 }],
  [
    'a line',
    object('runningPattern', box(9, 9)),
    'steil',
    { density: 1.6, widthMm: 3, underSew: true, underSewPattern: 'center' },
  ],
  [
    'a steil',
    object('runningPattern', box(9, 9), { sewType: 'steil', density: 1.6, widthMm: 5, underSew: true }),
    'triple',
    { density: 0.4, widthMm: 5, underSew: false },
  ],
])('%s takes the settings of its new sew type', (_, shape, sewType, expected) => {
  expect(withSewType(shape, sewType)).toMatchObject({ sewType, ...expected })
})

test('a pattern lies alike in all parts of a drawing, whose rows had directions of their own', () => {
  const [left, right, rim] = [{ direction: 90 }, {}, {}].map((own) => object('straightBlock', box(9, 9), own))
  const line = { a: { x: 0, y: 0 }, b: { x: 9, y: 9 } }
  const directionsAfter = (sewType: SewType, ...shapes: Shape[]) => {
    // The first step has to be the one that updates attributes; what follows it is listed by type
    // alone.
    const [{ payload }, ...cleared] = sewTypeSteps(shapes, sewType)
    const updates = 'updates' in payload ? payload.updates : []
    return [
      ...updates.map(({ sewAttributes }) => sewAttributes.direction),
      ...cleared.map(({ type }) => type),
    ]
  }
  // Directions of 90 and none disagree, so both are cleared and the pattern runs on from one part
  // to the next.
  expect(directionsAfter('brickwork', left, right)).toEqual([null, null])
  expect(directionsAfter('herringbone', left, right)).toEqual([null, null])
  // These two agree on their direction, but lines drawn on one of them would still bend its
  // pattern, so a further step removes them.
  expect(directionsAfter('gradientFill', right, { ...rim, directionLines: [line, line] })).toEqual([
    null,
    null,
    'SetDirectionLines',
  ])
  // Rows of a wave fill need not match from part to part, so each keeps its own.
  expect(directionsAfter('waveFill', left, right)).toEqual([90, null])
  // A direction that the parts share, or that a single part has, does no harm and is kept.
  expect(directionsAfter('brickwork', left, left)).toEqual([90, 90])
  expect(directionsAfter('brickwork', left)).toEqual([90])
})

// A default density changes with the type and a chosen 2 stays. Choosing not sewn just switches
// the border off: type, density and width remain, so switching it on again brings them back.
test.each<[Partial<BorderSewAttributes>, BorderChoice, Partial<BorderSewAttributes>]>([
  [{}, 'running', { density: 0.45 }],
  [{ density: 2 }, 'running', { density: 2 }],
  [{ widthMm: 1 }, 'ropelock', { density: 0.45, widthMm: 3, cornerStyle: 'sharp' }],
  [{ density: 2, widthMm: 4 }, BORDER_NOT_SEWN, { enabled: false, sewType: 'satin', density: 2, widthMm: 4 }],
  [{ enabled: false, density: 2, widthMm: 4 }, 'satin', { enabled: true, density: 2, widthMm: 4 }],
])('a border %j takes the type %s', (border, choice, expected) => {
  expect(borderSewTypePatch({ ...DEFAULT_BORDER, ...border }, choice)).toMatchObject(expected)
})

it('gives a new object the stitch and the border that were chosen', () => {
  const made = (stitch: 'fill' | 'satin' | 'run', border: boolean) =>
    nextRegionAttributes({ stitch, border }, 'straightBlock', { points: box(400, 40) })
  // The exact match matters here: a fill brings no sew attributes of its own, leaving the defaults
  // in force.
  expect(made('fill', false)).toEqual({ borderAttributes: null })
  expect(made('satin', true)).toMatchObject({
    sewAttributes: { sewType: 'satin', density: 3, underSewPattern: 'center' },
    borderAttributes: { ...defaultBorderSewAttributes(), enabled: true },
  })
  // A run is a border without a body, so the border is on although none was asked for.
  expect(made('run', false)).toMatchObject({
    sewAttributes: { sewType: 'notSewn' },
    borderAttributes: { enabled: true, sewType: 'running', density: 0.45 },
  })
})

// In the L the circle touches both outer sides and the inner corner at (40, 30): (40 - r)² + (30 -
// r)² = r² gives r = 21.0, more than half of either arm.
test.each([
  ['a square', box(100, 100), 50],
  ['a ring', ring.points, 10],
  ['an L', [...box(100, 30).slice(0, 3), { x: 40, y: 30 }, { x: 40, y: 100 }, { x: 0, y: 100 }], 21],
  ['a line', box(100, 0), 0],
])('the largest circle in %s', (_, points, radius) => {
  // The other shapes get a hole of two points, which encloses nothing and must leave the radius
  // alone. The search may miss by less than 0.6 units.
  const holes = points === ring.points ? ring.holes : [box(1, 1).slice(0, 2)]
  expect(Math.abs(inscribedRadius(points, holes) - radius)).toBeLessThan(0.6)
})

// The box is 7 mm high, but just over the last 2 mm of its length; elsewhere the area measures 6
// mm. A band of 6.1 mm therefore finds no room.
it('finds the wide place of an area whose middle is just as wide as the band', () => {
  const outline = [
    ...box(200, 60).slice(0, 2),
    { x: 200, y: 70 },
    { x: 180, y: 70 },
    { x: 180, y: 60 },
    { x: 0, y: 60 },
  ]
  expect([4.9, 5, 6.1].map((widthMm) => regionHoldsBandMm(outline, [], widthMm))).toEqual([true, true, false])
})

// A sew type that the target cannot take leaves it with its own type and density, so the source's
// 5 arrives only where satin does. Pull compensation is taken over either way.
it.each<[string, ShapeType, ShapeType, SewType, [SewType, number]]>([
  ['a fill for a column', 'satinColumn', 'straightBlock', 'fill', ['satin', 3]],
  ['a body that is not sewn for a column', 'satinColumn', 'straightBlock', 'notSewn', ['satin', 3]],
  ['a satin area for a column', 'satinColumn', 'straightBlock', 'satin', ['satin', 5]],
  ['a column for an area', 'straightBlock', 'satinColumn', 'satin', ['satin', 5]],
  ['a line for an area', 'straightBlock', 'runningPattern', 'triple', ['fill', 4.5]],
])('%s gives what can be sewn', (_, type, sourceType, sewType, expected) => {
  const source = object(sourceType, box(9, 9), { sewType, density: 5, pullCompensation: 0.4 })
  const taken = withSewingOf(object(type, box(9, 9)), source)
  expect([taken.sewType, taken.density]).toEqual(expected)
  expect(taken.pullCompensation).toBe(0.4)
})

it('cuts the smaller of two areas out of the larger', () => {
  const [small, large] = [object('straightBlock', box(10, 10)), object('curvedBlock', box(20, 20))]
  const pair = punchHolePair([
    { ...small, id: 'small' },
    { ...large, id: 'large' },
  ])
  // The larger area comes second here, so size decides and not order. Between equals the first is
  // the outer one, and a column makes no pair.
  expect(pair).toEqual({ outerShapeId: 'large', innerShapeId: 'small' })
  expect(punchHolePair([{ ...small, id: 'first' }, small])?.outerShapeId).toBe('first')
  expect(punchHolePair([small, object('satinColumn', box(20, 20))])).toBeNull()
})

it('tells lines that cross from lines that touch', () => {
  const line = (x0: number, y0: number, x1: number, y1: number) => ({
    a: { x: x0, y: y0 },
    b: { x: x1, y: y1 },
  })
  // The first and third lines cross at (4.5, 4.5), so comparing neighbours alone would miss them.
  // Below, one line ends on the other without passing through.
  expect(directionLinesCross([line(0, 0, 9, 9), line(20, 0, 20, 9), line(0, 9, 9, 0)])).toBe(true)
  expect(directionLinesCross([line(0, 0, 9, 0), line(5, 0, 5, 9)])).toBe(false)
})
