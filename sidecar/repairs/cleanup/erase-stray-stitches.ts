import type { Shape } from '../../../src/shared/document/shape'
import { isRegionShape } from '../../../src/shared/document/shape-types'
import { type Box, boxDiagonal, boxExpanded, boxesMeet, pointsBox } from '../../../src/shared/geometry/box'
import type { Point } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import { ringContains } from '../../../src/shared/geometry/ring'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { sewnOutline, sewnPath } from '../../../src/shared/outlines/shape-outline'
import { inLetteringSet } from '../../../src/shared/repairs/lettering-sets'
import type { Repair } from '../repair'
import { applied, refused, say, told } from '../say'

/** An object of more stitches is no accident. */
const MOST_STITCHES = 12
/** Nor is a larger one, of however few stitches. */
const LARGEST_MM = 8
const ALONE_MM = 10

interface Placed {
  readonly shape: Shape
  readonly line: readonly Point[]
  readonly box: Box
}

/** Removes specks that are sewn far from everything else. */
export const eraseStrayStitches: Repair = ({ targets, shapes, stitchCounts }) => {
  const placed = shapes.flatMap((shape): Placed[] => {
    const line = isRegionShape(shape.type) ? sewnOutline(shape) : sewnPath(shape)
    const box = pointsBox(line)
    return shape.closed && box ? [{ shape, line, box }] : []
  })
  const ids = new Set(targets.map(({ id }) => id))
  const small = placed.filter(({ shape, box }) => {
    // An object that was not measured may be large, and one that sews nothing leaves no stitch.
    const { [shape.id]: count = 0 } = stitchCounts
    const isSmall = count > 0 && count <= MOST_STITCHES && boxDiagonal(box) <= LARGEST_MM * UNITS_PER_MM
    return isSmall && ids.has(shape.id) && !shape.manualStitches
  })
  const alone = small.filter((one) => placed.length > 1 && isAlone(one, placed))
  const strays = alone.filter(({ shape }) => !inLetteringSet(shape))
  if (!strays.length) {
    const count = small.filter(({ shape }) => inLetteringSet(shape)).length
    return refused(
      count ? say('noStraysLettering', { count }) : say('noStrayStitches', { mm: told(ALONE_MM) }),
    )
  }
  const stitches = strays.reduce((sum, { shape }) => sum + stitchCounts[shape.id], 0)
  return applied(
    strays.map(({ shape }) => ({ kind: 'delete', shapeId: shape.id })),
    say('removedStrays', {
      detail: say('clauses.strays', {
        objects: say('clauses.strayObjects', { count: strays.length }),
        stitches: say('clauses.stitches', { count: stitches }),
        mm: told(ALONE_MM),
      }),
    }),
  )
}

function isAlone(one: Placed, all: readonly Placed[]): boolean {
  const reach = ALONE_MM * UNITS_PER_MM
  const around = boxExpanded(one.box, reach)
  return all.every((other) => {
    if (other === one || !boxesMeet(other.box, around)) return true
    const closed = isRegionShape(other.shape.type)
    if (closed && one.line.some((point) => ringContains(other.line, point))) return false
    return (
      one.line.every((point) => polylineNearest(other.line, point, closed)!.distance > reach) &&
      other.line.every((point) => polylineNearest(one.line, point)!.distance > reach)
    )
  })
}
