// A built monogram as it is drawn.
import type { BuiltMonogram, MonogramAnswer } from '../../bridge/monogram'
import { appliqueFabricColor } from '../../shared/document/settings/applique-attributes'
import { isAppliqueShape, type Shape } from '../../shared/document/shape'
import { type Box, boxCentre, boxExpanded } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { type MonogramSize, sizePreset } from '../../shared/monogram/sizes'
import { remembered } from '../../shared/remembered'
import { needlePointCount } from '../../shared/stitches/object-stitches'
import { shapesBox } from '../stage/objects/boxes'
import type { SewnObject } from '../stage/thread/sewn-object'

export interface SewnMonogram {
  readonly objects: readonly SewnObject[]
  /** Round the outlines of its objects. */
  readonly box: Box
  readonly stitchCount: number
}

const EDGE_MM = 2

const sewn = remembered(({ payload: { shapes }, stitches }: BuiltMonogram): SewnMonogram => {
  return {
    objects: shapes.flatMap((shape, i): SewnObject[] => {
      const sewn = stitches[i]
      return sewn ? [{ color: shape.color, stitches: sewn, fabric: fabricOf(shape) }] : []
    }),
    box: boxExpanded(shapesBox(shapes)!, EDGE_MM * UNITS_PER_MM),
    stitchCount: stitches.reduce((sum, one) => sum + (one ? needlePointCount(one) : 0), 0),
  }
})

/** The cover hides the edge of the fabric, so its corners need no rounding. */
function fabricOf(shape: Shape): SewnObject['fabric'] {
  if (!isAppliqueShape(shape)) return undefined
  const { points, holes = [], color, appliqueAttributes } = shape
  return { colour: appliqueFabricColor(color, appliqueAttributes!), rings: [points, ...holes] }
}

export const sewnMonogram = (answer: MonogramAnswer | null): SewnMonogram | null =>
  answer?.ok ? sewn(answer) : null

/** The field of the hoop that the monogram is made for, round its middle; null for a width that was typed. */
export function hoopField(box: Box, size: MonogramSize): Box | null {
  const hoop = sizePreset(size)?.hoop
  if (!hoop) return null
  const { x, y } = boxCentre(box)
  const halfWidth = (hoop.width * UNITS_PER_MM) / 2
  const halfHeight = (hoop.height * UNITS_PER_MM) / 2
  return { minX: x - halfWidth, minY: y - halfHeight, maxX: x + halfWidth, maxY: y + halfHeight }
}
