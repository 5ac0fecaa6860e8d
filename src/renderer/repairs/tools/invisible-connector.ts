/*
 * Looks for entry and exit nodes on one object whose straight travel to the sewn neighbour is
 * covered by objects later in the order. Each end with a neighbour gets its best node from
 * bestNode, and ends hidden well enough are moved in a single change. The refusals run from a
 * missing object to a route that is already in place, and say which condition failed.
 */
import { resolveShapeEndpoints } from '../../../shared/connectors/shape-ends'
import { defaultConnectorSettings } from '../../../shared/document/settings/connector-settings'
import { type Shape, sewsSomething } from '../../../shared/document/shape'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { applied, refused } from '../../../shared/repairs/change'
import { canHide, hiddenShare } from '../../../shared/repairs/hidden-travel'
import type { OwnRepair } from '../own-repair'
import { sentences, text } from '../words'

/** A travel that shows for more than a tenth is not hidden. */
const HIDDEN_MIN = 0.9
/**
 * Limits how many nodes are tested for cover. An outline of 127 nodes is tried at every second
 * one, 0, 2, 4 up to 126, so the first and last are included.
 */
const MOST_TRIED = 64

/** Nodes spread evenly over an outline. */
const nodesToTry = (count: number): number[] =>
  count <= MOST_TRIED
    ? Array.from({ length: count }, (_, i) => i)
    : [
        ...new Set(
          Array.from({ length: MOST_TRIED }, (_, i) => Math.round((i * (count - 1)) / (MOST_TRIED - 1))),
        ),
      ]

const isSewn = (shape: Shape) => shape.closed && sewsSomething(shape)

/** Moves an object's entry and exit to nodes from which the way to its neighbours runs under later objects. */
export const invisibleConnector: OwnRepair = ({ targets: [shape], design }) => {
  const { shapes, connectorSettings } = design
  const place = shapes.findIndex(({ id }) => id === shape.id)
  if (place < 0) return refused(text('connector.gone'))
  if (shape.type === 'satinColumn' || shape.manualStitches) return refused(text('connector.noBoundary'))
  // Shapes that sew nothing or are not closed are skipped, so the neighbour may lie several places
  // away.
  const before = shapes.slice(0, place).findLast(isSewn)
  const after = shapes.slice(place + 1).find(isSewn)
  if (!before && !after) return refused(text('connector.onlyObject'))
  // Only objects after this one in the order are taken as cover for the travel.
  const later = shapes.slice(place + 1).filter(canHide)
  if (!later.length) return refused(text('connector.nothingAfter'))

  const { travelThresholdMm: max } = connectorSettings ?? defaultConnectorSettings()
  // An end without a neighbour is dropped, so the first sewn object can only have its exit moved
  // and the last only its entry.
  const ends = [
    {
      end: 'entry' as const,
      field: 'entryPointIndex' as const,
      anchor: before && resolveShapeEndpoints(before).exit,
    },
    {
      end: 'exit' as const,
      field: 'exitPointIndex' as const,
      anchor: after && resolveShapeEndpoints(after).entry,
    },
  ].flatMap(({ anchor, ...end }) => (anchor ? { ...end, ...bestNode(shape, anchor, later, max) } : []))

  const hidden = ends.filter(({ share }) => share >= HIDDEN_MIN)
  if (!hidden.length) {
    // The entry is named first if both ends are out of reach. When nodes were in reach but too
    // exposed, the other explanation is given.
    const tooLong = ends.find(({ isInReach }) => !isInReach)
    const why = tooLong ? text(`connector.tooLong.${tooLong.end}`, { max }) : text('connector.trimAnswer')
    return refused(sentences(text('connector.noCover'), why))
  }
  const moved = hidden.filter(({ field, node }) => shape[field] !== node)
  if (!moved.length) return refused(text('connector.alreadyRouted'))
  const detail = moved
    .map(({ end, share }) =>
      text(end === 'entry' ? 'connector.movedEntry' : 'connector.movedExit', {
        pct: Math.round(share * 100),
      }),
    )
    .join(', ')
  // Only ends that move are written; the index of an end that stays is left out of the change.
  const indices = Object.fromEntries(moved.map(({ field, node }) => [field, node]))
  return applied(
    [{ kind: 'entryExit', shapeId: shape.id, ...indices }],
    text('connector.rerouted', { detail }),
  )
}

function bestNode({ points }: Shape, anchor: Point, later: readonly Shape[], maxMm: number) {
  // The limit is in millimetres and the points are in document units, hence the conversion.
  const near = nodesToTry(points.length).filter(
    (node) => pointDistance(anchor, points[node]) <= maxMm * UNITS_PER_MM,
  )
  // Node -1 stands for no find. Its share of 0 is below HIDDEN_MIN, so it never gets into a
  // change. On equal shares the node tried first is kept.
  let best = { node: -1, share: 0 }
  for (const node of near) {
    const share = hiddenShare([anchor, points[node]], later)
    if (share > best.share) best = { node, share }
  }
  return { ...best, isInReach: near.length > 0 }
}
