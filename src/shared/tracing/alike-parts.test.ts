/*
 * Runs small drawings made of boxes through partsAlike and compares how their regions end up sewn.
 * Later regions lie on earlier ones, so the wall comes first and the part in question last.
 */
import { expect, it } from 'vitest'
import type { Point } from '../geometry/point'
import { partsAlike } from './alike-parts'
import type { PlannedObject, PlannedRegion } from './region-objects'
import { sewingOf } from './sewn-parts'

const RED = '#be1e2d'
const DARKER_RED = '#a81a27'
const BLUE = '#00a8e0'

const box = (x: number, y: number, width: number, height: number): Point[] => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
]

/**
 * `role` changes only the object that is sewn now. `whole` is a fill of the same outline in either
 * case, so a column carries its version as a fill, too.
 */
function part(color: string, points: Point[], role: 'fill' | 'column' = 'fill'): PlannedRegion {
  const entry = { type: 'curvedBlock', color, points, closed: true } as const
  const whole: PlannedObject = { entry, sewn: { role: 'fill', outline: points } }
  return { objects: [{ entry, sewn: { role, outline: points } }], whole }
}

const WALL = part(RED, box(0, 0, 600, 400))
const WINDOWS = part(BLUE, box(100, 100, 400, 200))

const waysToSew = (regions: PlannedRegion[]) =>
  partsAlike(regions).map(({ objects }) => objects.map(({ sewn }) => sewingOf(sewn).sewType).join())

// The halves of the pair both measure 90 by 300, so they match in area and width, and the column
// takes on the rows of the other one.
it.each<[string, PlannedRegion[], 'fill' | 'satin']>([
  ['a post of the wall between its windows', [WALL, WINDOWS, part(RED, box(280, 90, 40, 220))], 'fill'],
  ['the shade along a side', [WALL, part(DARKER_RED, box(560, 0, 40, 400))], 'fill'],
  [
    'one half of a pair',
    [WALL, part(BLUE, box(700, 0, 90, 300)), part(BLUE, box(900, 0, 90, 300), 'column')],
    'fill',
  ],
  ['a stroke on an area in nearly its colour', [WALL, part(DARKER_RED, box(280, 90, 40, 220))], 'satin'],
  ['a post that is a thin stroke', [WALL, WINDOWS, part(RED, box(290, 90, 20, 220))], 'satin'],
  ['a tail, which touches with one end', [WALL, part(RED, box(598, 200, 300, 40))], 'satin'],
  ['a bar in another colour', [WALL, part(BLUE, box(560, 0, 40, 400))], 'satin'],
])('sews %s as it is seen', (_, regions, sewType) => {
  expect(waysToSew(regions).at(-1)).toBe(sewType)
})

// Both strokes cover 40 × 400 = 16000. The first counts for rows as a shade, the second lies apart
// from the wall and counts against them: 16000 − 16000 = 0, and only a sum above 0 gives rows.
it('keeps the strokes of one colour alike where not all of them lie along a shaded area', () => {
  const strokes = [part(DARKER_RED, box(560, 0, 40, 400)), part(DARKER_RED, box(700, 0, 40, 400))]
  expect(waysToSew([WALL, ...strokes])).toEqual(['fill', 'satin', 'satin'])
})
