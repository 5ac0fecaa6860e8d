import { expect, it } from 'vitest'
import { CoverRaster } from '../../../bench/sewing/cover-raster'
import { sampleBlock } from '../../../bench/sewing/sample-shapes'
import { regionOf } from '../flat-region'
import { Ground } from '../ground'
import { sewObject } from '../sew-object'
import { rowCells } from './cells'
import { hiddenWay } from './hidden-way'
import type { Passage } from './route'
import { StraightRows } from './row-space'
import type { Rows } from './rows'

const star = (tips: number, radius: number) =>
  Array.from({ length: 2 * tips }, (_, i) => {
    const reach = i % 2 ? radius / 2 : radius
    const angle = (Math.PI * i) / tips - Math.PI / 2
    return { x: reach * Math.cos(angle), y: reach * Math.sin(angle) }
  })

it.each([7, 9])('ways between the %i tips of a corduroy star cross its grooves at the edge', (tips) => {
  const points = star(tips, 250)
  const { body } = sewObject(sampleBlock({ points }, 'corduroy'))
  const raster = new CoverRaster(regionOf(points, []))
  let deepest = 0
  for (let i = 2; i < body.length; i += 2) {
    const [x, y, toX, toY] = body.subarray(i - 2, i + 2)
    // Rows run from left to right.
    if (Math.abs(toY - y) > 5) deepest = Math.max(deepest, raster.depth((x + toX) / 2, (y + toY) / 2))
  }
  expect(deepest).toBeGreaterThan(0)
  expect(deepest).toBeLessThan(30)
})

it('a run from an arm to the tooth beside it turns below both without a way back beneath the arm', () => {
  const outline = [
    0, 0, 110, 0, 110, 100, 140, 100, 140, 40, 160, 40, 160, 120, 0, 120, 0, 100, 90, 100, 90, 20, 0, 20,
  ]
  const points = Array.from({ length: outline.length / 2 }, (_, i) => ({
    x: outline[2 * i],
    y: outline[2 * i + 1],
  }))
  const way = new Ground(regionOf(points, [])).wayBetween({ x: 5, y: 10 }, { x: 150, y: 50 })
  expect(Math.min(...way.slice(1).map(({ x }) => x))).toBeGreaterThan(20)
})

it.each([101, 109])('from a column into the beam below it a run leaves neither, down to y = %i', (y) => {
  const outline = [90, 0, 110, 0, 110, 100, 300, 100, 300, 112, 0, 112, 0, 100, 90, 100]
  const points = Array.from({ length: outline.length / 2 }, (_, i) => ({
    x: outline[2 * i],
    y: outline[2 * i + 1],
  }))
  const region = regionOf(points, [])
  const way = new Ground(region).wayBetween({ x: 100, y: 98 }, { x: 280, y })
  const needles = Float64Array.from(way.flatMap(({ x, y }) => [x, y]))
  expect(new CoverRaster(region).farthestOutside(needles)).toBeLessThan(1)
})

it('a run from beside a hole goes on behind it, and not through it', () => {
  const rows: Rows = {
    space: new StraightRows(0),
    v: Float64Array.of(0, 5, 10),
    first: Int32Array.of(0, 2, 3, 5),
    from: Float64Array.of(0, 60, 0, 0, 140),
    to: Float64Array.of(30, 200, 200, 100, 200),
    atHole: new Uint8Array(5),
  }
  const cells = rowCells(rows)
  const [behind, beyond] = [2, 4].map((span) => cells.findIndex(({ spans }) => spans[0] === span))
  const way: Passage[] = [
    { cell: behind, enter: 'first', leave: 'last' },
    { cell: beyond, enter: 'first', leave: 'first' },
  ]
  const line = hiddenWay(rows, cells, way, { u: 15, v: 0 }, { u: 170, v: 10 })
  expect(line.slice(0, 2)).toEqual([15, 5])
  expect(line.filter((_, i) => i % 2)).not.toContain(0)
})

it('a run to rows beside the last one of its cell stays on that row to its end', () => {
  const rows: Rows = {
    space: new StraightRows(0),
    v: Float64Array.of(0, 5, 10),
    first: Int32Array.of(0, 1, 2, 3),
    from: Float64Array.of(450, 0, 0),
    to: Float64Array.of(480, 420, 420),
    atHole: new Uint8Array(3),
  }
  const cells = rowCells(rows)
  const [beside, cell] = [0, 1].map((span) => cells.findIndex(({ spans }) => spans[0] === span))
  const way: Passage[] = [
    { cell, enter: 'last', leave: 'first' },
    { cell: beside, enter: 'last', leave: 'first', gap: 30 },
  ]
  const line = hiddenWay(rows, cells, way, { u: 15, v: 10 }, { u: 465, v: 0 })
  const left = line.findIndex((v, i) => i % 2 === 1 && v <= 5)
  expect(line[left - 1]).toBeGreaterThan(400)
  expect(line[left]).toBe(5)
})
