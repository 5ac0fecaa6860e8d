// Appliqués that older versions made of outlines have no halt: a plain run shows where the fabric goes, and a band along the same
// edge holds it there.
import { haltEntry, haltIdOf } from '../../shared/document/halts'
import { isBandBorder } from '../../shared/document/settings/sew-types'
import { isAppliqueShape, isBorderObject, type Shape } from '../../shared/document/shape'
import { type Box, pointsBox } from '../../shared/geometry/box'

/** The edges of what follows one line lie this near to each other, in document units. */
const SAME_EDGE = 10

const SIDES = ['minX', 'minY', 'maxX', 'maxY'] as const

/** The objects of such a design with the halts for fabric. One is enough for all pieces whose place is shown by then. */
export function withFabricHalts(shapes: readonly Shape[]): readonly Shape[] {
  let shown: (Box | null)[] = []
  return shapes.flatMap((shape) => {
    if (!isBorderObject(shape) || isAppliqueShape(shape)) return shape
    const { sewType } = shape.borderAttributes!
    const edge = pointsBox(shape.points)
    if (sewType === 'running') shown.push(edge)
    if (!isBandBorder(sewType) || !shown.some((line) => isSameEdge(line, edge))) return shape
    shown = []
    return [haltEntry({ id: haltIdOf(shape.id), halt: 'layFabric', groupId: shape.groupId }), shape]
  })
}

const isSameEdge = (one: Box | null, other: Box | null): boolean =>
  one !== null && other !== null && SIDES.every((side) => Math.abs(one[side] - other[side]) <= SAME_EDGE)
