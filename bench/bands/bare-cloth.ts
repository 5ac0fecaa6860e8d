// How much cloth a satin leaves open between its stitches.
import { Cells } from '../../sidecar/lettering/measure/cells'
import { boxExpanded, pointsBox } from '../../src/shared/geometry/box'
import { flatPoints } from '../../src/shared/geometry/flat-points'
import { polylineLength, polylinePart } from '../../src/shared/geometry/polyline'
import { THREAD_COVER } from '../../src/shared/threads/thread-width'
import type { Band } from './measure'

/** What isn't looked at along the edges of the band, in document units. */
const EDGE = 5

/** In square millimetres. */
export function bareCloth({ line, closed, half, needles }: Band): number {
  if (half <= EDGE) return 0
  const box = boxExpanded(pointsBox(line)!, half)
  const band = new Cells(box)
  // Thread ends round, a satin doesn't.
  const looked = closed ? line : polylinePart(line, half, polylineLength(line) - half)
  band.addThread(flatPoints(looked), 2 * (half - EDGE))
  const thread = new Cells(box)
  thread.addThread(flatPoints(needles), THREAD_COVER)
  const { columns, counts } = band
  const isOpen = (cell: number) => counts[cell] > 0 && thread.counts[cell] === 0
  let bare = 0
  // A hole is at least three cells wide and high.
  for (let cell = columns; cell < counts.length - columns; cell++) {
    if (isOpen(cell) && [-1, 1, -columns, columns].every((beside) => isOpen(cell + beside))) bare++
  }
  return bare / 100
}
