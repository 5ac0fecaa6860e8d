/*
 * Builds small drawings, mostly out of boxes, and checks how their parts are sewn once their
 * neighbours have been taken into account. A drawing is a list in sewing order, so a later region
 * lies on an earlier one. The last test goes through bandsAlike, which compares parts by colour,
 * width and area; the others go through partsAlike.
 */
import { expect, it } from 'vitest'
import type { Point } from '../../geometry/point'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'
import { sewingOf } from '../regions/sewn-parts'
import { bandsAlike } from './alike-bands'
import { partsAlike } from './alike-parts'

const RED = '#be1e2d'
const DARKER_RED = '#a81a27'
const ORANGE = '#d94a2a'
const BLUE = '#00a8e0'

/**
 * The corners start at the smallest x and y and go along x first; the hand further down picks them
 * by their place.
 */
const box = (x: number, y: number, width: number, height: number): Point[] => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
]

/**
 * The role goes to the object alone: the whole stays a fill even where a column is planned for it.
 */
function part(color: string, points: Point[], role: 'fill' | 'column' = 'fill'): PlannedRegion {
  const entry = { type: 'curvedBlock', color, points, closed: true } as const
  const whole: PlannedObject = { entry, sewn: { role: 'fill', outline: points } }
  return { objects: [{ entry, sewn: { role, outline: points } }], whole }
}

const WALL = part(RED, box(0, 0, 600, 400))
const SMILE: Point[] = [
  { x: 280, y: 90 },
  { x: 310, y: 115 },
  { x: 340, y: 115 },
  { x: 370, y: 90 },
  { x: 370, y: 115 },
  { x: 340, y: 135 },
  { x: 310, y: 135 },
  { x: 280, y: 115 },
]
/**
 * The upright and the foot are two columns that share a corner of 28 by 28, while the whole is the
 * upright alone.
 */
const LETTER_L = {
  ...part(BLUE, box(200, 90, 28, 200)),
  objects: [box(200, 90, 28, 200), box(200, 262, 80, 28)].flatMap(
    (points) => part(BLUE, points, 'column').objects,
  ),
}
const WINDOWS = part(BLUE, box(100, 100, 400, 200))

/**
 * A region with two satin objects reads "satin,satin", so a plain "satin" also means that there is
 * one object.
 */
const waysToSew = (regions: PlannedRegion[]) =>
  partsAlike(regions).map(({ objects }) => objects.map(({ sewn }) => sewingOf(sewn).sewType).join())

// The last region of a row is the one in question, and those before it are its surroundings. The
// first post, for example, runs from 90 to 310 across windows that run from 100 to 300, so it
// reaches the wall by 10 at both ends.
it.each<[string, PlannedRegion[], 'fill' | 'satin']>([
  ['a post of the wall between its windows', [WALL, WINDOWS, part(RED, box(280, 90, 40, 220))], 'fill'],
  ['the shade along a side', [WALL, part(DARKER_RED, box(560, 0, 40, 400))], 'fill'],
  [
    'one half of a pair',
    [WALL, part(BLUE, box(700, 0, 90, 300)), part(BLUE, box(900, 0, 90, 300), 'column')],
    'fill',
  ],
  [
    'what is left of a shirt beside its brace',
    [WALL, part(BLUE, box(600, 0, 50, 400)), part(RED, box(650, 0, 50, 400))],
    'fill',
  ],
  [
    'a shade that lies on the other half of a heart, too',
    [WALL, part(ORANGE, box(0, 0, 100, 400)), part(ORANGE, box(560, 0, 40, 400))],
    'fill',
  ],
  ['a thin spot of shade on an area', [WALL, part(DARKER_RED, box(280, 90, 22, 80))], 'fill'],
  ['a long fold that begins at the edge', [WALL, part(DARKER_RED, box(0, 180, 300, 36))], 'fill'],
  [
    'a thin fold beside a broad one',
    [WALL, part(DARKER_RED, box(560, 0, 40, 400)), part(DARKER_RED, box(200, 90, 22, 200))],
    'fill',
  ],
  ['an eye', [WALL, part(BLUE, box(280, 90, 50, 60))], 'fill'],
  ['a crease', [WALL, part(DARKER_RED, box(280, 90, 40, 220))], 'fill'],
  [
    'letters in nearly the colour of what they lie on',
    [WALL, ...[200, 260].map((x) => part(DARKER_RED, box(x, 90, 30, 220)))],
    'satin',
  ],
  [
    'a short letter of a word in the colour of a flat area',
    [WALL, part(BLUE, box(700, 0, 300, 300)), LETTER_L, part(BLUE, box(150, 90, 28, 150))],
    'satin',
  ],
  [
    'a broad stripe beside a flat one',
    [WALL, part(BLUE, box(100, 50, 400, 120)), part(BLUE, box(100, 220, 400, 60), 'column')],
    'fill',
  ],
  ['a post that is a thin stroke', [WALL, WINDOWS, part(RED, box(290, 90, 20, 220))], 'satin'],
  ['a short one', [WALL, WINDOWS, part(RED, box(290, 90, 80, 20))], 'fill'],
  ['a smile', [WALL, WINDOWS, part(RED, SMILE)], 'satin'],
  [
    'a small triangle',
    [
      WALL,
      part(RED, [
        { x: 290, y: 110 },
        { x: 360, y: 110 },
        { x: 325, y: 180 },
      ]),
    ],
    'fill',
  ],
  ['a tail, which is as flat as the body', [WALL, part(RED, box(598, 200, 300, 40))], 'fill'],
  ['a bar in another colour', [WALL, part(BLUE, box(560, 0, 40, 400))], 'satin'],
])('sews %s as it is seen', (_, regions, sewType) => {
  expect(waysToSew(regions).at(-1)).toBe(sewType)
})

function lineRound(color: string, outline: Point[], hole: Point[]): PlannedRegion {
  const { whole } = part(color, outline)
  const sewn = { ...whole.sewn, holes: [hole] }
  return { objects: [{ ...whole, sewn: { ...sewn, role: 'column' } }], whole: { ...whole, sewn } }
}

it('sews the line round a hand in satin, though it is twice as wide between two fingers', () => {
  // The hand gets a notch 26 deep from x = 200 to 400. The line round it is 26 wide elsewhere, and
  // 52 there.
  const [left, right, ...bottom] = box(0, 0, 600, 400)
  const between = box(200, 0, 200, 26)
  const hand = [left, between[0], between[3], between[2], between[1], right, ...bottom]
  expect(waysToSew([WALL, lineRound(BLUE, box(-26, -26, 652, 452), hand)])).toEqual(['fill', 'satin'])
})

it('sews the craters of a moon in rows beside its broad rim, and small ones at least in straight stitches', () => {
  // The rim is 40 wide on all sides, as wide as the larger crater.
  const rim = lineRound(DARKER_RED, box(0, 0, 600, 400), box(40, 40, 520, 320))
  const craters = [box(280, 90, 40, 220), box(400, 90, 20, 30)].map((points) =>
    part(DARKER_RED, points, 'column'),
  )
  // Roles are compared here, since a part whose role is fill may still be sewn in satin.
  const sewn = partsAlike([WALL, rim, ...craters]).map(({ objects: [{ sewn }] }) => sewn.role)
  expect(sewn).toEqual(['fill', 'column', 'fill', 'fill'])
})

it('sews a neck in rows, whose outline runs on beneath the chin', () => {
  const face = part(RED, box(0, 0, 300, 300))
  // The face comes later and covers the neck down to 300, so only 40 of its 140 units show.
  expect(waysToSew([part(DARKER_RED, box(100, 200, 100, 140)), face])).toEqual(['fill', 'fill'])
})

it.each([
  [400, 'satin'],
  [200, 'fill'],
])('sews a shade and a stroke of its colour that is %d long alike', (length, sewType) => {
  // The second stroke starts 20 inside the lower edge of the wall and runs 380 or 180 beyond it.
  // The first is the same in both cases, so the length of its neighbour decides how it is sewn.
  const strokes = [part(DARKER_RED, box(560, 0, 40, 400)), part(DARKER_RED, box(100, 380, 40, length))]
  expect(waysToSew([WALL, ...strokes])).toEqual(['fill', sewType, sewType])
})

it('sews the bands of one colour that are equally wide as most of them are sewn', () => {
  // Equally wide, but 900 and 500 long: they count as like bands, though not as twins, whose areas
  // may differ by a tenth at most.
  const [long, short] = [box(0, 0, 66, 900), box(200, 0, 66, 500)]
  const flat = (points: Point[]) => {
    const { whole } = part(BLUE, points)
    const object: PlannedObject = { ...whole, sewn: { ...whole.sewn, isNoSatin: true } }
    return { objects: [object], whole: object }
  }
  const sewn = (regions: PlannedRegion[]) =>
    bandsAlike(regions).map(({ objects }) => sewingOf(objects[0].sewn).sewType)
  const column = (points: Point[]) => part(BLUE, points, 'column')
  // One against one is a tie, and a tie goes to rows.
  expect(sewn([flat(short), column(long)])).toEqual(['fill', 'fill'])
  // Two satin bands outnumber the flat one, and a single flat twin is too few to turn the short
  // column.
  expect(sewn([flat(short), column(short), column(long)])).toEqual(['fill', 'satin', 'satin'])
  // Four in satin outnumber two in rows, yet two flat twins are enough to turn all the others.
  const rays = [flat(short), flat(short), ...Array.from({ length: 4 }, () => column(short))]
  expect(new Set(sewn(rays))).toEqual(new Set(['fill']))
})
