// The other ways to sew an object. The sew path chooses among them by pinning the vertices that they name.
import { columnRails } from '../../src/shared/document/satin-column'
import { isOpenFill } from '../../src/shared/document/settings/sew-types'
import { isBlockType } from '../../src/shared/document/shape-types'
import { pointList } from '../../src/shared/geometry/flat-points'
import type { Point } from '../../src/shared/geometry/point'
import { polylineNearest } from '../../src/shared/geometry/polyline'
import { borderOutline } from '../../src/shared/outlines/corners/shaped-outline'
import type { SewnRecord } from '../../src/shared/stitches/sewn-record'
import type { OtherWay, StitchAnswer } from '../../src/shared/stitches/stitch-answer'
import { bodySettings } from './body-settings'
import { outerContour } from './contour'
import { isLineType } from './families'
import { pinnedPlace } from './pinned-place'
import { fillDirection } from './rows/fill'
import { StraightRows } from './rows/row-space'
import type { SewnObject } from './sewn-object'

export function sewOptions(
  shape: SewnRecord,
  sewn: SewnObject,
): Pick<StitchAnswer, 'sew_options' | 'sew_loop'> {
  const { points } = shape
  const needles = sewn.body.length > 0 ? sewn.body : sewn.border?.needles
  if (!needles || shape.manualStitches || shape.needlePoints) return { sew_options: [] }
  const last = sewn.border?.needles ?? needles
  const place = (list: Float64Array, at: number): Point => ({ x: list[at * 2], y: list[at * 2 + 1] })
  const asSewn = { entry: place(needles, 0), exit: place(last, last.length / 2 - 1) }
  const { sewType } = shape.sewAttributes
  // What leaves cloth bare begins and ends on its own thread.
  const open = isOpenFill(sewType) ? pointList(needles) : null
  const pinned = (node: number): Point => {
    const place = pinnedPlace(shape, node)
    return open ? polylineNearest(open, place)!.point : place
  }
  const between = ([entry, exit]: readonly [number, number]): OtherWay => ({
    entry: pinned(entry),
    exit: pinned(exit),
    entryPointIndex: entry,
    exitPointIndex: exit,
  })

  const end = points.length - 1
  if (shape.type === 'satinColumn' && columnRails(shape)) {
    // The other way round, and out with the under-sew and back with the satin from either end.
    const split = shape.railSplit!
    return { sew_options: [asSewn, between([split - 1, 0]), between([0, end]), between([split - 1, split])] }
  }
  if (!isBlockType(shape.type)) return { sew_options: [asSewn, between([end, 0])] }

  // A stippling is one closed curve.
  const bare = sewn.body.length === 0 || isLineType(sewType) || sewType === 'stippling'
  if (bare || sewn.border) {
    const loop = sewn.border || !open ? outerContour(shape, borderOutline).points : open
    const sew_loop = points.map((point) => polylineNearest(loop, point, true)!.point)
    if (bare) return { sew_options: [asSewn, { loopOnly: true }], sew_loop }
    const bodyEnd = place(sewn.body, sewn.body.length / 2 - 1)
    const loops = rowCorners(shape).map(
      (entry): OtherWay => ({
        loop: true,
        entry: pinned(entry),
        entryPointIndex: entry,
        bodyEnd,
      }),
    )
    return { sew_options: [asSewn, ...loops], sew_loop }
  }
  // From each corner of the rows to the opposite one, and to the other end of the same rows.
  const [a, b, c, d] = rowCorners(shape)
  const ways = [
    [a, d],
    [d, a],
    [b, c],
    [c, b],
    [a, c],
    [c, a],
    [b, d],
    [d, b],
  ] as const
  return { sew_options: [asSewn, ...ways.filter(([entry, exit]) => entry !== exit).map(between)] }
}

/** The vertices nearest to the four corners of a block's rows: both ends of the first row, then of the last. */
function rowCorners(shape: SewnRecord): number[] {
  const rows = new StraightRows(fillDirection({ shape, settings: bodySettings(shape) }))
  const places = shape.points.map(({ x, y }) => rows.ringInRows(Float64Array.of(x, y)))
  return [
    [-1, -1],
    [1, -1],
    [-1, 1],
    [1, 1],
  ].map(([along, across]) =>
    places.reduce((best, [u, v], i) => {
      const [bestU, bestV] = places[best]
      return u * along + v * across > bestU * along + bestV * across + 1e-6 ? i : best
    }, 0),
  )
}
