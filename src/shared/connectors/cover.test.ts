/*
 * Checks which travels between objects count as hidden and which detours are found in place of
 * those that show. Small fields of parallel rows are laid as stitches, or square outlines as
 * regions, and then asked about ways between points that lie on, beside or far from them. The
 * number given as `after` is the moment of the travel: objects up to that place are already sewn,
 * later ones will still come to lie over it, and -1 is before everything. Ten units are one
 * millimetre.
 */
import { expect, it } from 'vitest'
import { sampleShape, square } from '../document/design-fixtures'
import { defaultConnectorSettings } from '../document/settings/connector-settings'
import { defaultSewAttributes } from '../document/settings/sew-attributes'
import type { Shape } from '../document/shape'
import { pointsBox } from '../geometry/box'
import { flatPoints } from '../geometry/flat-points'
import { type Point, pointDistance } from '../geometry/point'
import { coverOwner } from './cover-owner'
import type { LaidObject } from './hidden-ways/any-order-grid'
import { HiddenWays } from './hidden-ways/hidden-ways'
import { type CoverRegion, regionStamp } from './hidden-ways/region-stamp'
import { type CoverRuns, travelCover } from './hidden-ways/travel-cover'

const RED = '#ff0000'
const BLUE = '#0000ff'
const at = (x: number, y: number): Point => ({ x, y })

/** An area sewn in rows of 0.2 mm, from its top left corner on. */
function rows(x: number, y: number, width: number, height: number): Point[] {
  // Every second row runs backwards, so that the stitch to the next row is a short step down the
  // side and not a diagonal across the area. A height of 100 gives 51 rows, as both edges are
  // sewn.
  const points: Point[] = []
  for (let row = 0; row <= height; row += 2) {
    const ends = [at(x, y + row), at(x + width, y + row)]
    points.push(...(row % 4 === 0 ? ends : ends.reverse()))
  }
  return points
}

interface Sewn {
  stitches: Point[]
  color?: string
  lane?: boolean
}

/**
 * The place in the argument list is the sewing order. What isn't said is red, the colour of the
 * travels asked for, and may be travelled along.
 */
const cover = (...objects: Sewn[]) =>
  travelCover(
    objects.map(
      ({ stitches, color = RED, lane = true }, block): CoverRuns => ({
        owner: { block, color, lane },
        runs: [flatPoints(stitches)],
      }),
    ),
  )

/** 200 by 100 units, with an object far below it, so that the cloth between them belongs to the raster. */
const area = rows(0, 0, 200, 100)
const below = { stitches: rows(0, 400, 200, 10), color: BLUE }

// Each travel is given as from, to, after and, where it matters, the bare units allowed. With 0
// the object is already sewn and only `below` comes later, which is too far away to hide anything.
// The pairs differ in one thing: 19 units over another colour show by default but pass with 20
// allowed, while the way from y 98 to 140 leaves the area at 100 and has about 40 bare units, too
// many even then.
it.each<[string, boolean, Sewn, [Point, Point, number, number?]]>([
  [
    'under what is sewn later, in any colour',
    true,
    { stitches: area, color: BLUE },
    [at(5, 50), at(195, 50), -1],
  ],
  [
    'across the middle of earlier stitches of its colour',
    false,
    { stitches: area },
    [at(5, 50), at(195, 50), 0],
  ],
  ['along their edge', true, { stitches: area }, [at(5, 4), at(195, 4), 0]],
  ['along the edge of a finished one', false, { stitches: area, lane: false }, [at(5, 4), at(195, 4), 0]],
  [
    'across the edge of one of another colour',
    false,
    { stitches: area, color: BLUE },
    [at(5, 4), at(195, 4), 0],
  ],
  ['a little way over another colour', false, { stitches: area, color: BLUE }, [at(5, 50), at(24, 50), 0]],
  ['the same where it may show', true, { stitches: area, color: BLUE }, [at(5, 50), at(24, 50), 0, 20]],
  ['a little way over bare cloth', false, { stitches: area }, [at(100, 98), at(100, 118), 0]],
  ['no farther than thread is wide', true, { stitches: area }, [at(100, 98), at(100, 107), 0]],
  ['far over bare cloth where it may show', false, { stitches: area }, [at(100, 98), at(100, 140), 0, 20]],
  ['nowhere', true, { stitches: area }, [at(100, 200), at(100, 200), 0]],
  ['outside everything', false, { stitches: area }, [at(-300, 0), at(-200, 0), 0]],
])('a travel %s: hidden %s', (_, expected, object, [from, to, after, bare]) => {
  expect(cover(object, below).hidden(from, to, after, RED, bare)).toBe(expected)
})

it('has a finished surface only deeper than 0.8 mm', () => {
  // Rows of 0.2 mm, whose thread takes a cell more on each side: 8 and 9 cells high.
  const alongMiddle = (height: number) =>
    cover({ stitches: rows(0, 0, 200, height) }, below).hidden(
      at(20, height / 2),
      at(180, height / 2),
      0,
      RED,
    )
  // The middle is the farthest from both edges, so a surface that is open there is open everywhere
  // along its length. Between 10 and 12 units of height it closes.
  expect([alongMiddle(10), alongMiddle(12)]).toEqual([true, false])
})

it('knows the edges that may not be sewn over', () => {
  const lane = (more: Partial<Shape>) => coverOwner(sampleShape(more), 0).lane
  const border = { enabled: true, sewType: 'satin', density: 1.6, pullCompensation: 0 } as const
  const open = { sewAttributes: { ...defaultSewAttributes('straightBlock'), sewType: 'honeycomb' } } as const
  expect(lane({ type: 'runningPattern', sewAttributes: defaultSewAttributes('runningPattern') })).toBe(true)
  // A border counts only while it is enabled; the next line has the same open pattern with its
  // satin border switched on, and the edge is closed.
  expect(lane({ ...open, borderAttributes: { ...border, enabled: false } })).toBe(true)
  expect(lane({ ...open, borderAttributes: border })).toBe(false)
  expect(lane({ sewAttributes: { ...open.sewAttributes, sewType: 'crossStitch' } })).toBe(false)
  expect(lane({})).toBe(false)
  expect(lane({ type: 'satinColumn' })).toBe(false)
  expect(lane({ sewAttributes: { ...defaultSewAttributes('straightBlock'), sewType: 'satin' } })).toBe(false)
  expect(lane({ textGroupId: 'text', glyphIndex: 0 })).toBe(false)
})

it('covers nothing without stitches, and where the raster would be endless', () => {
  for (const stitches of [
    [],
    [at(0, 0), at(1_000_000, 1_000_000)],
    [at(0, 0), at(Number.POSITIVE_INFINITY, 0)],
  ]) {
    // Even a travel of no length isn't hidden here, unlike the one on bare cloth in the table
    // above, where there was a raster to ask.
    const nothing = cover({ stitches })
    expect(nothing.hidden(at(0, 0), at(0, 0), -1, RED)).toBe(false)
    expect(nothing.route(at(0, 0), at(1, 0), -1, RED, 250)).toBeNull()
  }
})

const settings = { ...defaultConnectorSettings(), travelStitchLengthMm: 2 }

/** Outlines that may be sewn in any order. */
const hiddenWays = (regions: readonly CoverRegion[], owner: (k: number) => LaidObject['owner']) =>
  new HiddenWays(
    pointsBox(regions.flatMap(({ outer }) => outer)),
    (frame) => regions.map((region, k) => ({ stamp: regionStamp(frame, region), owner: owner(k) })),
    settings,
  )

it('counts the area of a region but for its holes, and only the outline of an open one', () => {
  const region = { outer: square(200), holes: [square(80, 60, 60)] }
  const length = (area: boolean, y: number) => {
    const ways = hiddenWays([{ ...region, area }], () => ({ color: RED, lane: true }))
    return ways.units(ways.gap(at(20, y), at(180, y), RED), [0], -1)
  }
  // At y 30 the way passes above the hole, which reaches from 60 to 140 both ways, and is as long
  // as the straight line: 180 - 20 = 160. At y 100 the hole is in between and the way has to bend
  // round it. With only the outline covered there is no way at all, which is answered by null.
  expect(length(true, 30)).toBe(160)
  expect(length(true, 100)).toBeGreaterThan(165)
  expect(length(false, 30)).toBeNull()
})

const route = (objects: Sewn[], from: Point, to: Point, after: number, maxUnits = 250) => {
  const query = cover(...objects, below)
  const corners = query.route(from, to, after, RED, maxUnits)
  // Whatever the way is, the machine can sew it and nobody sees it.
  corners?.reduce((start, corner) => {
    expect(query.hidden(start, corner, after, RED)).toBe(true)
    // Legs shorter than 5 units are refused, except for a way that is a single stitch, whose ends
    // are given.
    if (corners.length > 1) expect(pointDistance(start, corner)).toBeGreaterThanOrEqual(5)
    return corner
  }, from)
  // Null passes through without any check, so a test that expects a way has to look for it itself.
  return corners
}

/** Two fields with bare cloth between them, and a bridge below that joins them. */
const fields = [rows(0, 0, 60, 160), rows(120, 0, 60, 160), rows(0, 120, 180, 40)].map((stitches) => ({
  stitches,
  color: BLUE,
}))

it('finds a way under what is sewn later where the straight one shows', () => {
  const corners = route(fields, at(40, 60), at(140, 60), -1)!
  expect(corners.at(-1)).toEqual(at(140, 60))
  expect(Math.max(...corners.map(({ y }) => y))).toBeGreaterThan(120)
  // The bridge begins at y 120, so the shortest way by its upper corners is about 63 + 60 + 63 =
  // 186 units: within the usual 250, but not within 150.
  expect(route(fields, at(40, 60), at(140, 60), -1, 150)).toBeNull()
})

it('goes round a finished surface along its edge', () => {
  const corners = route([{ stitches: rows(0, 0, 100, 100) }], at(50, 0), at(50, 100), 0)!
  // The surface has the travel's own colour and is sewn already, so only its margins are open.
  // Along a side the way is about 50 + 100 + 50 = 200 units, which the limit of 250 still allows.
  expect(corners.length).toBeGreaterThan(2)
  expect(corners.some(({ x }) => x < 10 || x > 90)).toBe(true)
})

it('crosses bare cloth only next to its ends', () => {
  const islands = [rows(0, 0, 60, 40), rows(100, 0, 60, 40)].map((stitches) => ({ stitches, color: BLUE }))
  // The 40 units of cloth between the islands lie in the middle of the way. In the next case both
  // ends are 5 units below one island, and the way may leave the cloth and come back to it there.
  expect(route(islands, at(30, 20), at(130, 20), -1)).toBeNull()
  expect(route(islands, at(30, 45), at(5, 45), -1)).not.toBeNull()
})

it.each<[string, Sewn[], Point, Point]>([
  [
    'beneath a line that is hardly wider than the thread',
    [{ stitches: [at(0, 60), at(150, 60)] }],
    at(5, 68),
    at(145, 68),
  ],
  [
    'out from among finished rows',
    [
      { stitches: rows(0, 0, 100, 60), lane: false },
      { stitches: rows(0, 66, 100, 60), color: BLUE },
    ],
    at(90, 58),
    at(10, 90),
  ],
])('looks longer for a detour, %s', (_, objects, from, to) => {
  const query = cover(...objects, below)
  // `below` isn't in `objects`, so this is the moment right before the last object listed: -1 for
  // the single line, which then covers the travel, and 0 for the two fields, of which the second
  // is still to come.
  const after = objects.length - 2
  expect(query.route(from, to, after, RED, 250)).toBeNull()
  const detour = query.detour(from, to, after, RED, 250, 20)
  // A missing detour fails here too, as null is no number below 20.
  expect(detour && query.bareLength(from, detour, after, RED)).toBeLessThan(20)
})

it('answers for many moments as it would if it were asked for one way only', () => {
  // Scatters the places over about 300 by 290 units, the same in every run.
  const place = (k: number) => at((k * 137) % 300, (k * 71) % 290)
  const regions = Array.from({ length: 14 }, (_, k) => {
    const { x, y } = place(k)
    return { outer: square(50 + 3 * k, x, y), area: true }
  })
  // Every third object is blue and every fourth one finished, so that colours and closed edges mix
  // in all combinations.
  const owner = (k: number) => ({ color: k % 3 ? RED : BLUE, lane: k % 4 > 0 })
  const places = regions.map((_, k) => k)
  const all = hiddenWays(regions, owner)
  let [ways, cuts, wrong] = [0, 0, 0]
  for (let k = 0; k < 40; k++) {
    const gap = all.gap(place(k), place(k + (k % 4) + 1), RED)
    // The moments jump back and forth on purpose: `all` keeps what it learned at one of them when
    // it is asked for the next, while `one` is built anew for each question and can't remember
    // anything.
    for (const after of [3, 12, -1, 7]) {
      const one = hiddenWays(regions, owner)
      const isCut = one.units(one.gap(gap.from, gap.to, RED), places, after) === null
      if (isCut) cuts++
      else ways++
      // Only whether there is a way is compared, not its length.
      if ((all.units(gap, places, after) === null) !== isCut) wrong++
    }
  }
  // Of the 160 answers, more than 15 must be ways and more than 15 cuts; otherwise agreement would
  // prove little.
  expect(Math.min(ways, cuts)).toBeGreaterThan(15)
  expect(wrong).toBe(0)
})
