/*
 * Checks which parts of the canvas are painted again after objects change, move or are sewn in
 * part, and how the squares of a plane follow. Objects are compared by identity, so a row that
 * repeats a, b or c means "unchanged", while a copy counts as new. The last two tests work on a
 * plane alone, without objects.
 */
import { expect, it } from 'vitest'
import type { SewnObject } from './sewn-object'
import { changedParts, commonMove, type ShownStitches, sceneWithin } from './shown-stitches'
import { isFinished, TILE, TilePlane } from './tiles'

/** Ten needle points in a row, each object a metre from the next. */
const object = (place: number): SewnObject => ({
  color: '#ff0000',
  stitches: {
    stitches: Float64Array.from({ length: 20 }, (_, i) => (i % 2 ? 0 : place * 10_000 + i * 10)),
    borderStitches: new Float64Array(0),
    underlayCount: 0,
  },
})
/**
 * Each holds 10 needle points, 20 apart: a runs from 0 to 180, b from 10 000 to 10 180.
 */
const [a, b, c] = [0, 1, 2].map(object)
const again = { ...b, color: '#00ff00' }
const shown = (objects: SewnObject[], sewn = Number.POSITIVE_INFINITY): ShownStitches => ({
  objects,
  look: 'stitch',
  sewn,
})

it.each<[string, SewnObject[], SewnObject[], number[]]>([
  ['nothing', [a, b, c], [a, b, c], []],
  ['a new colour', [a, b, c], [a, again, c], [1, 1]],
  ['one more, underneath', [b, c], [a, b, c], [0]],
  ['one less', [a, b, c], [a, c], [1]],
  ['another order', [a, b, c], [a, c, b], [1, 2]],
])('paints anew only what changed: %s', (_name, before, after, places) => {
  const parts = changedParts(shown(before), shown(after))
  // The margin puts minX a little below the object's start, so 100 is added before the division. A
  // new colour gives 1 twice, for the old record and the new.
  expect(parts.map(({ minX }) => Math.floor((minX + 100) / 10_000)).sort()).toEqual(places)
})

// From 3 to 5 the stitch begins at the point before, so points 2 to 4 count: 40 to 80. From 9 to
// 11 it crosses into b.
it.each([
  [3, 5, [40, 80]],
  [5, 3, [40, 80]],
  [9, 11, [160, 10_000]],
  [Number.POSITIVE_INFINITY, 3, [40, 10_180]],
])('paints what the player sews between needle points %i and %i', (before, after, [from, to]) => {
  // A machine file is the same objects in another list when the player takes it up.
  const [part] = changedParts(shown([a, b], before), shown([a, b], after))
  expect(part.minX).toBeLessThanOrEqual(from)
  expect(part.minX).toBeGreaterThan(from - 30)
  expect(part.maxX).toBeGreaterThanOrEqual(to)
  expect(part.maxX).toBeLessThan(to + 30)
})

it('gives a part of the canvas the objects in it, as far as they are sewn', () => {
  const viewport = { left: 10_000, top: 0, scale: 1, width: 100, height: 100 }
  // With 14 sewn, 10 belong to a, so the last needle within b is 14 - 10 - 1 = 3. With 10, b has
  // not begun.
  const scenes = [Number.POSITIVE_INFINITY, 14, 10].map((sewn) =>
    sceneWithin(shown([a, b, c], sewn), viewport),
  )
  expect(scenes.map(({ objects, lastNeedle }) => [objects, lastNeedle])).toEqual([
    [[b], Number.POSITIVE_INFINITY],
    [[b], 3],
    [[], Number.POSITIVE_INFINITY],
  ])
})

const moved = (sewn: SewnObject, by: number): SewnObject => ({
  ...sewn,
  stitches: { ...sewn.stitches, stitches: sewn.stitches.stitches.map((v, i) => (i % 2 ? v : v + by)) },
})

it.each<[string, SewnObject[], number | undefined]>([
  ['all of it moves', [moved(a, 50), moved(b, 50)], 50],
  ['an object stays', [moved(a, 50), b], undefined],
  ['they part', [moved(a, 50), moved(b, 60)], undefined],
  ['colours change', [{ ...a, color: '#0000ff' }, again], undefined],
])('moves the whole picture only when %s', (_name, after, x) => {
  expect(commonMove([a, b], after)?.x).toBe(x)
})

it('takes the pictures along to the nearest pixel', () => {
  const plane = new TilePlane(2, 'stitch')
  const [tile] = plane.within({ x: 0, y: 0, width: TILE, height: TILE })
  plane.move({ x: 50.2, y: -1000 })
  expect(plane.within({ x: 100, y: -2000, width: TILE, height: TILE })).toEqual([tile])
  expect(tile).toMatchObject({ x: 100, y: -2000 })
})

it('soils only the squares that a change meets, and only there', () => {
  const plane = new TilePlane(2, 'stitch')
  const tiles = plane.within({ x: 0, y: 0, width: 2 * TILE, height: TILE })
  for (const tile of tiles) tile.dirty = null
  plane.soil({ minX: 10, minY: 10, maxX: 20, maxY: 15 })
  plane.soil({ minX: 30, minY: 10, maxX: 31, maxY: 12 })
  // At scale 2 the changes cover 20 to 40 and 60 to 62 across; one rectangle round both is 42
  // wide.
  expect(tiles.map(isFinished)).toEqual([false, true])
  expect(tiles[0].dirty).toEqual({ x: 20, y: 20, width: 42, height: 10 })
})
