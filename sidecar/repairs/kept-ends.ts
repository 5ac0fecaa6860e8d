// Where thread comes to an object and leaves it stays where it was, whatever else is mended: the letters of a word are sewn on
// from one to the next there.
import { columnRails } from '../../src/shared/document/satin-column'
import type { Shape } from '../../src/shared/document/shape'
import { type Point, pointBetween, pointDistance } from '../../src/shared/geometry/point'
import { polylineNearest } from '../../src/shared/geometry/polyline'
import type { ChangeOf, RepairChange } from '../../src/shared/repairs/change'

/** A node this near, in document units, is the same place. */
const SAME = 0.5
/** An outline has its ends at its nodes; one farther away is another place. */
const NEAR = 10

export function withEndsKept(shape: Shape, change: RepairChange): RepairChange {
  const ends = [shape.entryPointIndex, shape.exitPointIndex]
  if (ends.every((end) => end === undefined)) return change
  if (change.kind === 'rails') return onRails(shape, change, ends)
  return change.kind === 'geometry' ? onOutline(shape, change, ends) : change
}

type Ends = readonly (number | undefined)[]

const endFields = ([entryPointIndex, exitPointIndex]: Ends) => ({
  ...(entryPointIndex !== undefined && { entryPointIndex }),
  ...(exitPointIndex !== undefined && { exitPointIndex }),
})

function onOutline(shape: Shape, change: ChangeOf<'geometry'>, ends: Ends): RepairChange {
  const { points } = change
  const found = ends.map((end) => {
    const place = end === undefined ? undefined : shape.points[end]
    if (!place) return undefined
    const nearest = points.reduce(
      (best, point, i) => (pointDistance(point, place) < pointDistance(points[best], place) ? i : best),
      0,
    )
    return pointDistance(points[nearest], place) <= NEAR ? nearest : undefined
  })
  return { ...change, ...endFields(found) }
}

/** A column gets a station where it has none any more. */
function onRails(shape: Shape, change: ChangeOf<'rails'>, ends: Ends): RepairChange {
  const old = columnRails(shape)
  if (!old) return change
  const rails = { railA: [...change.railA], railB: [...change.railB] }
  const isPaired = rails.railA.length === rails.railB.length
  const nodes = ends.map((end): Point | undefined => {
    const place = end === undefined ? undefined : shape.points[end]
    if (!place) return undefined
    const [own, other] = end! < shape.railSplit! ? [rails.railA, rails.railB] : [rails.railB, rails.railA]
    const same = own.find((point) => pointDistance(point, place) <= SAME)
    if (same) return same
    const { index, share } = polylineNearest(own, place)!
    const node = pointBetween(own[index], own[index + 1], share)
    own.splice(index + 1, 0, node)
    if (isPaired) other.splice(index + 1, 0, pointBetween(other[index], other[index + 1], share))
    return node
  })
  const points = [...rails.railA, ...rails.railB.toReversed()]
  const found = nodes.map((node) => (node ? points.indexOf(node) : undefined))
  return { ...change, ...rails, ...endFields(found) }
}
