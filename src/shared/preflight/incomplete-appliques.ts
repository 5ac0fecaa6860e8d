// Fabric is laid on the line that shows its place and cut back along another, before its border is sewn. Nobody can be kept from
// deleting one of the lines or its halt, or from sewing something in another order.
import {
  haveSameMiddle,
  holdsOutline,
  isBorderOutline,
  isPlacement,
  tackDownsOnFabric,
} from '../document/edits/fabric-lines'
import { outlineId } from '../document/edits/smart-trace'
import { laysFabric } from '../document/halt-record'
import { isAppliqueShape, type Shape, sewsSomething } from '../document/shape'
import { boxCentre, boxesMeet, pointsBox } from '../geometry/box'
import { ringContains } from '../geometry/ring'
import { sewnHoles, sewnOutline } from '../outlines/shape-outline'

/** In a machine file, several lines may be one, and only part of them is known for what they are. */
const areOfOneFabric = (line: Shape, other: Shape): boolean =>
  outlineId(line.id) || outlineId(other.id)
    ? haveSameMiddle(line, other)
    : boxesMeet(pointsBox(line.points)!, pointsBox(other.points)!)

interface IncompleteAppliques {
  /** They cut or hold fabric that is never laid. */
  readonly notLaid: readonly Shape[]
  /** Fabric is laid on them that isn't cut back in time. */
  readonly notCut: readonly Shape[]
  /** Sewn before fabric is laid over them. */
  readonly buried: readonly Shape[]
}

export function incompleteAppliques(design: readonly Shape[]): IncompleteAppliques {
  const shapes = design.filter((shape) => shape.closed && sewsSomething(shape))
  const places = shapes.filter(({ haltAfter }) => laysFabric(haltAfter))
  const cuts = shapes.filter(({ haltAfter }) => haltAfter === 'cutFabric')
  const fabrics = shapes.filter(
    (shape) => isAppliqueShape(shape) || (places.includes(shape) && outlineId(shape.id)),
  )
  const turn = new Map(shapes.map((shape, i) => [shape, i]))
  const isBefore = (one: Shape, other: Shape) => turn.get(one)! < turn.get(other)!
  const isLaid = (shape: Shape) => places.some((line) => isBefore(line, shape) && areOfOneFabric(line, shape))
  const isCut = (line: Shape) => {
    const isEdge = (shape: Shape) => shape.haltAfter === 'cutFabric' || isBorderOutline(shape)
    const next = shapes.find((shape) => isBefore(line, shape) && isEdge(shape) && areOfOneFabric(shape, line))
    return next?.haltAfter === 'cutFabric'
  }
  // Without its cut-line, only what holds the fabric tells of it.
  const held = tackDownsOnFabric(shapes).filter((shape) => !cuts.some((line) => haveSameMiddle(line, shape)))
  return {
    notLaid: [...cuts, ...held].filter((shape) => !isLaid(shape)),
    notCut: places.filter((line) => line.haltAfter === 'layFabric' && !isCut(line)),
    buried: shapes.filter(
      (shape) =>
        !shape.haltAfter &&
        !isPlacement(shape) &&
        fabrics.some((fabric) => isBefore(shape, fabric) && liesWithin(shape, fabric)),
    ),
  }
}

function liesWithin({ points }: Shape, fabric: Shape): boolean {
  const middle = boxCentre(pointsBox(points)!)
  const edges = [sewnOutline(fabric), ...sewnHoles(fabric)]
  return holdsOutline(fabric, points) && edges.filter((edge) => ringContains(edge, middle)).length === 1
}
