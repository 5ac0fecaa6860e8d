/*
 * Builds small faces from flat ovals and checks which of them come back with a border, and how the
 * thread is led between small eyes. The helpers set neither a border nor a lead, so whatever the
 * tests read there was added by `withEyeRims`.
 */
import { expect, it } from 'vitest'
import type { Point } from '../../geometry/point'
import type { PlannedRegion } from '../regions/region-objects'
import { withEyeRims } from './eye-rims'

/**
 * `width` and `height` are full extents, halved here; without a height it is a circle.
 */
const oval = (x: number, y: number, width: number, height = width): Point[] =>
  Array.from({ length: 24 }, (_, i) => ({
    x: x + (width / 2) * Math.cos((i * Math.PI) / 12),
    y: y + (height / 2) * Math.sin((i * Math.PI) / 12),
  }))

function area(color: string, points: Point[]): PlannedRegion {
  const whole = {
    entry: { type: 'curvedBlock' as const, color, points, closed: true },
    sewn: { role: 'fill' as const, outline: points },
  }
  return { objects: [whole], whole }
}

const isRimmed = (regions: readonly PlannedRegion[]): boolean[] =>
  withEyeRims(regions).map(({ objects: [{ entry }] }) => entry.borderAttributes?.enabled === true)

it('rims the two dark eyes of a simple face, and no row of dots', () => {
  const dots = (xs: readonly number[]) => xs.map((x) => area('#25333a', oval(x, 100, 20, 26)))
  // The pair is repeated below with a third dot at the same spacing, which takes the rim from all
  // three.
  expect(isRimmed(dots([80, 140]))).toEqual([true, true])
  expect(isRimmed(dots([80, 140, 200]))).toEqual([false, false, false])
})

it('leads no thread from one eye to the other, however small they are', () => {
  const cuts = (xs: readonly number[]) =>
    withEyeRims(xs.map((x) => area('#25333a', oval(x, 100, 11, 14)))).map(
      ({ objects: [{ entry }] }) => entry.stitchLeadKind,
    )
  expect(cuts([80, 110])).toEqual(['trim', 'trim'])
  expect(cuts([80, 110, 140])).toEqual([undefined, undefined, undefined])
})

// The order is from the bottom up. The black oval shows 2 beyond the white at either side and 3
// above it, as lashes do. White and black each occur with and without a rim, so colour alone can't
// decide.
it('rims the lashes, the white, the iris and the pupil of a small eye, and neither its light nor a label with a bar', () => {
  const regions = [
    area('#ffc83d', oval(100, 100, 400)),
    area('#000000', oval(100, 97, 54, 30)),
    area('#ffffff', oval(100, 100, 50, 30)),
    area('#7d4533', oval(105, 102, 26)),
    area('#000000', oval(105, 103, 15)),
    area('#ffffff', oval(101, 99, 5)),
    area('#ffffff', oval(200, 100, 60, 30)),
    area('#000000', oval(200, 100, 50, 4)),
  ]
  expect(isRimmed(regions)).toEqual([false, true, true, true, true, false, false, false])
})
