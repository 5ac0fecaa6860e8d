/*
 * Checks how far the letters of a line are pushed apart, and in which order the parts of one
 * letter are sewn. Small builders make glyphs out of plain boxes and columns, so that each
 * expected push can be worked out by hand. The tests share nothing but these builders.
 */
import { expect, it } from 'vitest'
import { glyphShapes } from './glyph-shapes'
import { clearancePushes } from './letter-clearance'
import type { GlyphJoin, PlanRing, TextColumn, TextPlanGlyph } from './text-plan'

const box = (left: number, right: number, top = -10, bottom = 0): PlanRing => [
  [left, top],
  [right, top],
  [right, bottom],
  [left, bottom],
]
const letter = (left: number, right: number, more: Partial<TextPlanGlyph> = {}): TextPlanGlyph => ({
  char: 'x',
  advance_mm: 5,
  contours: [{ tag: 'outer', points: box(left, right) }],
  ...more,
})
const blank = (advance_mm: number): TextPlanGlyph => ({ char: ' ', advance_mm, contours: [] })
/**
 * Each x is one station: railA lies 2 mm above the baseline, railB on it.
 */
const column = (...xs: number[]): TextColumn => ({
  railA: xs.map((x) => [x, -2]),
  railB: xs.map((x) => [x, 0]),
})
const joined = (join: Partial<GlyphJoin>) => ({
  joinsNext: { exit: null, from: null, reversed: false, contact: false, ...join },
})

// From 4 to 4.5 is 0.5, so 0.3 is missing to the clearance of 0.8. In the last case column 1 is
// skipped as the exit. Column 0 ends at 4.4, and steps of 0.05 from 4.2 stop at 0.25, since a mere
// touch at 0.2 still counts as contact.
it.each<[string, TextPlanGlyph[], number[]]>([
  ['letters that stand clear stay', [letter(0, 4), letter(5, 9)], [0, 0]],
  [
    'letters too near move apart, with all that follow',
    [letter(0, 4), letter(4.5, 9), letter(10, 12)],
    [0, 0.3, 0.3],
  ],
  ['a blank is held open, too', [letter(0, 4), blank(2), letter(6, 9)], [0, 0, 0.8]],
  ['letters in contact keep their places', [letter(0, 5, joined({ contact: true })), letter(4, 9)], [0, 0]],
  [
    'an exit stroke runs into the next letter, and nothing else does',
    [
      letter(0, 5, { columns: [column(0, 2, 4.4), column(2, 5)], ...joined({ exit: 1, from: 0 }) }),
      letter(4.2, 9),
    ],
    [0, 0.25],
  ],
])('%s', (_, glyphs, pushes) => {
  clearancePushes(glyphs, true).forEach((push, i) => {
    expect(push).toBeCloseTo(pushes[i], 2)
  })
})

it('sews the areas of a letter in their places between its columns', () => {
  const area = (left: number, after?: number) => ({
    outer: box(left, left + 1),
    ...(after !== undefined && { after }),
  })
  const glyph = letter(0, 9, {
    columns: [column(0, 3), column(3, 6), { ...column(6, 9), butt: [true, false] }],
    fallbackRegions: [area(20), area(21, -1), area(22, 0), area(23, 2)],
  })
  const style = { sewStyle: 'satinColumns', heightMm: 10 } as const
  const place = ([x, y]: readonly [number, number]) => ({ x: x * 10, y: y * 10 })
  const firstX = (inContact: boolean) =>
    glyphShapes(glyph, style, { place, inContact }).map(({ points }) => points[0].x)
  // An area follows the column that its `after` names, -1 being before the first; one without it
  // waits for the last column. In contact, all areas go first, in their own order.
  expect(firstX(false)).toEqual([210, 0, 220, 30, 60, 200, 230])
  expect(firstX(true)).toEqual([200, 210, 220, 230, 0, 30, 60])
  expect(glyphShapes(glyph, style, { place }).at(4)).toMatchObject({ buttEnds: [true, false], railSplit: 2 })

  const filled = glyphShapes(glyph, { ...style, sewStyle: 'fillSatinBorder' }, { place })
  expect(filled).toMatchObject([
    { type: 'straightBlock', sewAttributes: { sewType: 'fill' }, borderAttributes: { sewType: 'triple' } },
  ])
})
