// A line object: sewn from its first point to its last, or between its pins.
import { LINE_DENSITY_MAX } from '../../src/shared/document/settings/densities'
import type { Point } from '../../src/shared/geometry/point'
import {
  polylineLength,
  polylineNearest,
  polylinePart,
  polylineStations,
} from '../../src/shared/geometry/polyline'
import { bodyOutline } from '../../src/shared/outlines/corners/shaped-outline'
import type { SewnRecord } from '../../src/shared/stitches/sewn-record'
import { EngineError } from '../protocol/engine-error'
import type { Body, Line } from './body'
import { type BodySettings, lineSettings } from './body-settings'
import { lineCorners } from './contour'
import { isLineType, lineFamilies } from './families'
import { runningPoints } from './lines/running'
import { HIDDEN_STITCH, RUNNING_STITCH } from './run-stitches'
import type { Thread } from './thread'

export function sewLineShape(
  shape: SewnRecord,
  settings: BodySettings,
  thread: Thread,
  pins: { entry?: Point; exit?: Point },
): Body['found'] {
  const outline = bodyOutline(shape)
  const drawn = outline.points
  const length = polylineLength(drawn)
  if (length === 0) throw new EngineError('tooThin')
  const from = pins.entry ? placeOnLine(drawn, pins.entry) : 0
  const to = pins.exit ? placeOnLine(drawn, pins.exit) : length
  const backwards = from > to
  const points = backwards ? [...drawn].reverse() : drawn
  const last = points.length - 1
  const corners = lineCorners(outline)
  const type = isLineType(settings.sewType) ? settings.sewType : null
  const found: Body['found'] = {}
  const line: Line = {
    points,
    closed: false,
    corners: backwards
      ? corners.map((corner) => ({ ...corner, index: last - corner.index })).reverse()
      : corners,
    settings: {
      ...lineSettings(settings),
      // A region type sews a line as a run; its density would make the stitches far too short.
      ...(!type && settings.density > LINE_DENSITY_MAX && { pitch: RUNNING_STITCH }),
    },
    thread,
    found,
  }

  // From pins along the way the thread first runs to the line's beginning, and last back from its end.
  if (pins.entry) thread.to(pins.entry.x, pins.entry.y)
  const start = backwards ? length - from : from
  const finish = backwards ? length - to : to
  if (start > 0) run(thread, polylinePart(points, 0, start).reverse())
  lineFamilies[type ?? 'running'](line)
  if (finish < length) run(thread, polylinePart(points, finish, length).reverse())
  if (pins.exit) thread.to(pins.exit.x, pins.exit.y)
  return found
}

function placeOnLine(points: readonly Point[], pin: Point): number {
  const place = polylineNearest(points, pin)!
  const stations = polylineStations(points)
  const next = stations[Math.min(points.length - 1, place.index + 1)]
  return stations[place.index] + (next - stations[place.index]) * place.share
}

function run(thread: Thread, line: readonly Point[]): void {
  if (line.length < 2) return
  for (const { x, y } of runningPoints(line, false, HIDDEN_STITCH)) thread.to(x, y)
}
